import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Heading, Title, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import type { ModoInstallmentPlan } from '@/services/ModoService.types';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';

import { quotaLine } from './plans';
import { WithoutInterest } from './WithoutInterest';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** The plans of the chosen card; `undefined` when no payment method is chosen. */
  plans: readonly ModoInstallmentPlan[] | undefined;
  /** The price when paid at once. A plan with the same total is free of interest. */
  originalAmount: number;
  selected: ModoInstallmentPlan | undefined;
  onSelect: (plan: ModoInstallmentPlan) => void;
};

/** The sheet with a credit card's installment plans and the total of each. */
export const QuotasModal = ({ visible, onClose, plans, originalAmount, selected, onSelect }: Props) => (
  <BottomModal
    visible={visible}
    onClose={onClose}
    backgroundColor={Colors.newBackgroundGrey}
    testID="QuotasModal"
  >
    <Heading
      align="center"
      accessibilityRole="header"
      text={getText('modo.quotasAvailable')}
      style={styles.title}
    />
    <View accessibilityRole="radiogroup" style={styles.plans}>
      {plans?.map((plan) => (
        <Touchable
          key={quotaLine(plan)}
          accessibilityRole="radio"
          aria-checked={plan === selected}
          onPress={() => onSelect(plan)}
          style={[styles.plan, plan === selected && styles.selected]}
        >
          <Title text={quotaLine(plan)} style={styles.grow} />
          {plan.total_amount === originalAmount ? (
            <WithoutInterest />
          ) : (
            <BodyText color={Colors.newGray} text={Formatter.currencyWithSpace(plan.total_amount)} />
          )}
        </Touchable>
      ))}
      {plans ? null : <BodyText align="center" text={getText('modo.noQuotasAvailable')} />}
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  /** Leaves the room that a grab bar would take. */
  title: { marginTop: 28 },
  plans: { gap: 8, padding: 16, paddingBottom: 32 },
  plan: {
    ...frame,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    padding: 15,
    backgroundColor: Colors.white,
  },
  /** The padding shrinks by as much as the border grows, so that nothing moves. */
  selected: { padding: 14, borderWidth: 2, borderColor: Colors.dodgerBlue },
  grow: { flexGrow: 1 },
});
