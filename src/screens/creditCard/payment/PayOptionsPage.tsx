import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent, Heading } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { reloadAccounts } from '@/services/reloadAccounts';
import { END_ROOM } from '@/theme/endRoom';
import { FontSizes } from '@/theme/FontSizes';

import { CardsFailure } from '../CardsFailure';
import { useOwnCards } from '../useOwnCards';
import { PaymentOptionItem } from './PaymentOptionItem';
import type { PayOption } from './payOptions';
import { useDebtOfNow } from './useDebtOfNow';

type Props = {
  /** Whether the payment begins on this page. */
  isFirst?: boolean;
  /** The box with the statement's amounts. */
  children: ReactNode;
  title: string;
  options: readonly PayOption[];
  onChoose: (option: PayOption) => void;
  testID: string;
};

/**
 * A page with a statement's amounts, and a list of the ways to pay them. Waits for the amounts that hold after the last
 * payment, and reloads the balances, so that money which has just arrived can pay.
 */
export function PayOptionsPage({ isFirst = false, children, title, options, onChoose, testID }: Props) {
  const { answer, loading, askAgain } = useOwnCards({ mayLackParts: true });
  const debt = useDebtOfNow({ isFirst });
  useEffect(() => void reloadAccounts(), []);

  return (
    <ContainerParent loading={loading || debt.loading} withPaddingBottom={false} testID={testID}>
      <BorderRadiusCard>
        {answer ? (
          <ScrollView contentContainerStyle={styles.page}>
            {children}
            <Heading accessibilityRole="header" text={title} style={styles.title} />
            {options.map((option) => (
              <PaymentOptionItem
                key={option.event}
                title={option.title}
                subtitle={option.subtitle}
                styleSubtitle={option.isExplained && styles.explained}
                greenLabel={option.isRecommended ? getText('paymentCreditCard.recommended') : undefined}
                disabled={option.disabled ?? false}
                onClick={() => {
                  Analytics.track(Events.TARJETA_DE_CREDITO[option.event]);
                  onChoose(option);
                }}
              />
            ))}
          </ScrollView>
        ) : null}
        {answer || loading ? null : <CardsFailure onRetry={askAgain} />}
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, paddingTop: 8, paddingBottom: END_ROOM },
  title: { marginTop: 24 },
  explained: { fontSize: FontSizes.fontMin, lineHeight: 16 },
});
