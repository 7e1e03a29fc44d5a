import { StyleSheet, View } from 'react-native';

import { MyModal } from '@/components/modals/MyModal';
import { Detail } from '@/components/texts/Detail';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { shareText } from '@/platform/share';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { timeout } from '@/utils/wait';

import { type AccountDataRow, accountDataText } from './accountData';

type Props = { visible: boolean; details: readonly AccountDataRow[]; onClose: () => void };

/** What somebody needs to pay into an account, to be sent whole or value by value. */
export function AccountDataSheet({ visible, details, onClose }: Props) {
  async function shareAll() {
    onClose();
    await timeout(1000);
    await shareText(accountDataText(details));
  }

  return (
    <MyModal
      visible={visible}
      handleCancel={onClose}
      confirmButtonLabel={getText('share')}
      confirmButtonAction={() => void shareAll()}
      testID="AccountDataModal"
    >
      <TextView
        semiBold
        align="center"
        accessibilityRole="header"
        color={Colors.mineShaft}
        text={getText('share')}
      />
      <View style={styles.details}>
        {details.map(({ label, value, shareable }) => (
          <Detail
            key={label}
            label={label}
            value={value}
            {...(shareable && { didi: 'share', onPress: (text: string) => void shareText(text) })}
          />
        ))}
      </View>
      <TextView
        align="center"
        size={FontSizes.fontMin}
        color={Colors.newGray}
        text={SessionStore.help.transfersHelp}
        style={styles.help}
      />
    </MyModal>
  );
}

const styles = StyleSheet.create({
  details: { gap: 16, marginTop: 16 },
  help: { marginTop: 24, marginBottom: 16 },
});
