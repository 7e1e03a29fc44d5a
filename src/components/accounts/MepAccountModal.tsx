import { StyleSheet, View } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { MyModal } from '@/components/modals/MyModal';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import type { MepAccountState } from '@/services/DollarMepService.types';
import type { PictureName } from '@/theme/drawings/DrawingName';

type Props = {
  title: string;
  subtitle: string;
  /** Label of the only button. */
  label: string;
  /** The name of an illustration. */
  didi: PictureName;
  show: boolean;
  mep: MepAccountState;
  /** Called when the button or the system's back button is pressed. */
  onPress: () => void;
};

/** Tells how the opening of an investment account went. Stays hidden for customers who have one. */
export function MepAccountModal({ title, subtitle, label, didi, show, mep, onPress }: Props) {
  return (
    <MyModal
      visible={show && mep.hasMepAccount !== true}
      closeLabel={label}
      myInverted={false}
      handleCancel={onPress}
      testID="MepAccountModal"
    >
      <View style={styles.content}>
        <AppPicture name={didi} width={300} height={161} />
        <Heading align="center" accessibilityRole="header" text={title} />
        <BodyText align="center" text={subtitle} />
      </View>
    </MyModal>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 12, marginBottom: 24 } });
