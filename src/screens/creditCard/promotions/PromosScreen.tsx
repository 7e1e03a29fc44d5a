import { ScrollView } from 'react-native';

import { BorderRadiusCard, CollapsibleTabs, ContainerParent } from '@/components';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import { DebitPromotionsService } from '@/services/DebitPromotionsService';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

import type { RequestScreenProps } from '../RequestCreditCardStackParams';
import { CreditPromotionsList } from './CreditPromotionsList';
import { DebitPromotionsList } from './DebitPromotionsList';
import { PromotionsPage } from './PromotionsPage';
import { segments } from './segments';

const { APPROVED, IN_PROGRESS, PENDING_ACTIVATION, AVAILABLE } = EnumCreditCardStatus;
const WITH_CREDIT: readonly EnumCreditCardStatus[] = [APPROVED, IN_PROGRESS, PENDING_ACTIVATION, AVAILABLE];

const trackPage = (page: number) =>
  Analytics.track(
    page === 0 ? Events.DEBITO.VER_PROMOS_TD_LISTA : Events.TARJETA_DE_CREDITO.VER_PROMOS_TC_LISTA,
  );

/** The promotions of the debit card, and those of the credit card if the customer has one or can request it. */
export function PromosScreen({ route }: RequestScreenProps<'PromosScreen'>) {
  const { card, showTabTC = false } = route.params ?? {};
  const own = useStore(({ app }) => app.creditCards)?.[0];
  const active = useStore(({ app }) => app.cardsActive);
  const debit = useAnswer({ isFixed: true, ask: DebitPromotionsService.getPromos });
  const credit = useAnswer({ isOptional: true, isFixed: true, ask: CreditCardsService.getPromos });
  const hasTabs = card !== undefined || (own && WITH_CREDIT.includes(own.status));
  // After a link, `card` may be a debit card, which has no segment.
  const [tier] = [card, own, ...(active ?? [])].flatMap((each) => each?.segment ?? []);

  const debitPage = (
    <PromotionsPage promotions={debit} failure="serviceErrorMessagePromosDebit">
      {(promotions) => <DebitPromotionsList debitPromos={promotions} />}
    </PromotionsPage>
  );
  const creditPage = (
    <PromotionsPage promotions={credit} failure="serviceErrorMessagePromosCredit">
      {(promotions) => (
        <CreditPromotionsList
          creditPromos={promotions}
          initialSegment={segments.find(({ type }) => type === tier) ?? segments[0]}
        />
      )}
    </PromotionsPage>
  );
  return (
    <ContainerParent withPaddingBottom={false} loading={hasTabs && credit.loading} testID="PromosScreen">
      {hasTabs ? (
        <CollapsibleTabs
          collapsibleContent={null}
          tabIndexInitialize={showTabTC ? 1 : 0}
          onChangeTabPromos={trackPage}
          tabs={[
            { label: getText('cardPromos.debitTab'), component: debitPage },
            { label: getText('cardPromos.creditTab'), component: creditPage },
          ]}
        />
      ) : (
        <BorderRadiusCard>
          <ScrollView>{debitPage}</ScrollView>
        </BorderRadiusCard>
      )}
    </ContainerParent>
  );
}
