import { StyleSheet, View } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { Heading } from '@/components/texts/Heading';
import { noop } from '@/utils/noop';

import { ModalWithClose } from './ModalWithClose';

type Props = { visible?: boolean | undefined; title?: string | undefined };

/** A message that something has succeeded. Only its parent closes it. */
export const SuccessModal = ({ visible, title }: Props) => (
  <ModalWithClose hideCloseButton visible={visible} onPressClose={noop} styles={styles.card}>
    <View style={styles.content}>
      <AppPicture name="check" size={48} />
      <Heading align="center" text={title} />
    </View>
  </ModalWithClose>
);

const styles = StyleSheet.create({
  card: { alignSelf: 'center', justifyContent: 'center', minWidth: 240, minHeight: 240 },
  content: { alignItems: 'center', gap: 16 },
});
