import { getText } from '@/i18n/getText';

type Reason = { annualRenewal?: boolean | undefined; voluntaryRenewal?: boolean | undefined };

/** Returns the texts that say why the customer should take the test. */
export function introTexts({ annualRenewal = false, voluntaryRenewal = false }: Reason) {
  const update = getText('dolarMep.investorProfile.update');
  if (voluntaryRenewal)
    return {
      title: getText('dolarMep.investorProfile.introTitleVoluntary'),
      lines: [getText('dolarMep.investorProfile.introDescriptionVoluntary')],
      button: update,
    };
  if (annualRenewal)
    return {
      title: getText('dolarMep.investorProfile.introTitleAnnual'),
      lines: [getText('dolarMep.investorProfile.introDescriptionAnnual')],
      button: update,
    };
  return {
    title: getText('dolarMep.investorProfile.introTitle'),
    lines: [
      getText('dolarMep.investorProfile.introDescription1'),
      getText('dolarMep.investorProfile.introDescription2'),
    ],
    button: getText('dolarMep.investorProfile.goToTest'),
  };
}
