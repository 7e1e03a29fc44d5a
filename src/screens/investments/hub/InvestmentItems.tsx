import { useState } from 'react';

import { useSheets } from '@/components/modals/useSheets';
import { getText } from '@/i18n/getText';
import { useHelp } from '@/store/useHelp';

import { InvestmentItem, type InvestmentItemProps } from './InvestmentItem';
import { InvestmentsIntroItems } from './InvestmentsIntroItems';
import { InvestmentsIntroModal } from './InvestmentsIntroModal';
import { useIntroViewed } from './useIntroViewed';
import { RECENTLY_ONBOARDED, type useInvestmentDoors } from './useInvestmentDoors';

type Props = { doors: ReturnType<typeof useInvestmentDoors>; userReason: string; hasFunds: boolean };
type Intro = keyof typeof InvestmentsIntroItems;

/** Writes the trading hours. They only inform: the bank decides whether the customer may trade now. */
function writeHours(help: { minOperTime?: string; maxOperTime?: string } | undefined, opening: string) {
  const { minOperTime: from = opening, maxOperTime: to = '16.15' } = help ?? {};
  return getText('investments.availableSchedule', { from, to });
}

/** The list of investment products. Two of them show an introduction until the customer has once pressed its button. */
export function InvestmentItems({ doors, userReason, hasFunds }: Props) {
  const { introsViewed, setIntroViewed } = useIntroViewed();
  const [intro, setIntro] = useState<Intro>('OFICIAL');
  const sheets = useSheets<'intro'>();
  const { dolarMEP, fci } = useHelp();
  const isNewCustomer = userReason === RECENTLY_ONBOARDED;

  const open = { OFICIAL: doors.openOfficialDollar, FIXED_TERMS: doors.openFixedTerm };
  function introduce(product: Intro) {
    if (introsViewed[product]) return void open[product]();
    setIntro(product);
    sheets.show('intro');
  }
  function goOn() {
    setIntroViewed(intro);
    sheets.closeThen(() => void open[intro]());
  }

  const funds: InvestmentItemProps = {
    title: getText('fci.investmentFunds'),
    subtitle: writeHours(fci, '10.30'),
    didi: isNewCustomer ? 'fciDisabled' : 'fci',
    tag: getText('new'),
    greyed: isNewCustomer,
    onPress: () => void doors.openInvestmentFunds(),
    testID: 'investmentFunds',
  };
  const items: InvestmentItemProps[] = [
    {
      title: getText('dolarMep.dollarMep'),
      subtitle: writeHours(dolarMEP, '11.15'),
      didi: 'mep',
      tag: getText('notLimit'),
      isTagGreen: true,
      greyed: Boolean(userReason),
      onPress: () => void doors.openDollarMep(),
      testID: 'blueDollar',
    },
    ...(hasFunds ? [funds] : []),
    {
      title: getText('investments.officialDollar'),
      subtitle: getText('investments.availableTwentyfourHours'),
      didi: 'solidarityDollar',
      onPress: () => introduce('OFICIAL'),
      testID: 'officialDollar',
    },
    {
      title: getText('investments.fixedTerm'),
      subtitle: getText('investments.availableTwentyfourHours'),
      didi: 'fixedTerm',
      onPress: () => introduce('FIXED_TERMS'),
      testID: 'fixedTerm',
    },
  ];
  return (
    <>
      {items.map((item) => (
        <InvestmentItem key={item.testID} {...item} />
      ))}
      <InvestmentsIntroModal
        {...sheets.of('intro')}
        {...InvestmentsIntroItems[intro]}
        functionContinue={goOn}
      />
    </>
  );
}
