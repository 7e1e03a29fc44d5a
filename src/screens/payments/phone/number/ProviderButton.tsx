import { StyleSheet } from 'react-native';

import { AppPicture, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

import { ProviderLogo } from '../ProviderLogo';

type Props = { provider: string; onPress: () => void };

/** A button that shows the company of a phone, and opens the choice of another one. */
export const ProviderButton = ({ provider, onPress }: Props) => (
  <Touchable
    accessibilityLabel={`${getText('chargePhone.confirmScreen.companyTitle')}: ${provider}`}
    onPress={onPress}
    style={styles.button}
  >
    <ProviderLogo provider={provider} />
    <AppPicture name="down" tintColor={Colors.mineShaft} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    ...frame,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: Colors.white,
  },
});
