import { StyleSheet, View } from 'react-native';

import { MyModal } from '@/components/modals/MyModal';
import { modalsGone } from '@/components/modals/openModals';
import { Detail } from '@/components/texts/Detail';
import { Heading } from '@/components/texts/Heading';
import { SecondLine } from '@/components/texts/SecondLine';
import { getText } from '@/i18n/getText';
import { shareText } from '@/platform/share';
import { useHelp } from '@/store/useHelp';

import { type AccountDataRow, accountDataText } from './accountData';

type Props = { visible: boolean; details: readonly AccountDataRow[]; onClose: () => void };

/** A sheet with what others need to pay into an account. The customer can share all of it, or a single value. */
export function AccountDataSheet({ visible, details, onClose }: Props) {
  const { transfersHelp } = useHelp();

  async function shareAll() {
    onClose();
    await modalsGone();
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
      <Heading align="center" accessibilityRole="header" text={getText('share')} />
      <View style={styles.details}>
        {details.map(({ label, value, shareable }) => (
          <Detail
            key={label}
            label={label}
            value={value}
            {...(shareable && {
              didi: 'share',
              action: getText('share'),
              onPress: (text: string) => void shareText(text),
            })}
          />
        ))}
      </View>
      <SecondLine align="center" text={transfersHelp} style={styles.help} />
    </MyModal>
  );
}

const styles = StyleSheet.create({
  details: { gap: 16, marginTop: 16 },
  help: { marginTop: 24, marginBottom: 16 },
});
