import { StyleSheet, View } from 'react-native';

import { BottomModal, Heading } from '@/components';
import { getText } from '@/i18n/getText';
import { TelephonyRefillService } from '@/services/TelephonyRefillService';
import { useAnswer } from '@/utils/useAnswer';

import { AmountChoices } from '../../saved/AmountChoices';
import { ProviderLogo } from '../ProviderLogo';

type Props = {
  visible: boolean;
  onClose: () => void;
  phoneNumber: string;
  provider: string;
  onSelectAmount: (value: number) => void;
};

/** A sheet that asks for the amount of a top-up. */
export function TopUpAmountSheet({ phoneNumber, provider, onSelectAmount, ...sheet }: Props) {
  const amounts = useAnswer({ ask: TelephonyRefillService.getAvailableAmounts });
  return (
    <BottomModal showGreyHeader {...sheet}>
      <View style={styles.phone}>
        <ProviderLogo provider={provider} />
        <Heading text={phoneNumber} />
      </View>
      <AmountChoices
        title={getText('chargePhone.amountSelectorModal.title')}
        amounts={amounts}
        onSelect={onSelectAmount}
      />
    </BottomModal>
  );
}

const styles = StyleSheet.create({ phone: { alignItems: 'center', gap: 4, paddingTop: 8 } });
