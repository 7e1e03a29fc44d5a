import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { BottomModal } from '@/components/modals/BottomModal';
import { BottomModalMultiple } from '@/components/modals/BottomModalMultiple';
import { BottomSheetModal } from '@/components/modals/BottomSheetModal';
import { ModalWithClose } from '@/components/modals/ModalWithClose';
import { MyModal } from '@/components/modals/MyModal';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

const words =
  'Podés operar de lunes a viernes de 10 a 17 h. Lo que envíes después se acredita al día siguiente. ';

function Message({ times = 1, children }: { times?: number; children?: ReactNode }) {
  return (
    <View style={styles.message}>
      <TextView semiBold align="center" color={Colors.mineShaft} text="Transferencia programada" />
      <TextView
        align="center"
        color={Colors.mineShaft}
        size={FontSizes.fontSubTitle}
        text={words.repeat(times)}
      />
      {children}
    </View>
  );
}

export default function Section() {
  const [open, setOpen] = useState('');
  const [closings, setClosings] = useState(0);
  function close() {
    setOpen('');
    setClosings((before) => before + 1);
  }
  const show = (name: string) => (
    <MyButton inverted key={name} label={name} onPressButton={() => setOpen(name)} />
  );
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TextView size={FontSizes.fontMin} text={`Cierres: ${closings}`} testID="closings" />
      {[
        'MyModal',
        'MyModal largo',
        'ModalWithClose',
        'BottomModal',
        'BottomModal con título',
        'BottomModal largo',
        'BottomModalMultiple',
        'BottomModalMultiple largo',
        'BottomModalMultiple alto',
        'BottomSheetModal',
        'Uno tras otro',
      ].map(show)}

      <MyModal
        visible={open === 'MyModal'}
        handleCancel={close}
        confirmButtonLabel="Programar"
        confirmButtonAction={close}
      >
        <Message />
      </MyModal>
      <MyModal visible={open === 'MyModal largo'} handleCancel={close}>
        <Message times={12} />
      </MyModal>
      <ModalWithClose visible={open === 'ModalWithClose'} onPressClose={close}>
        <Message />
      </ModalWithClose>
      <BottomModal showGreyHeader visible={open === 'BottomModal'} onClose={close}>
        <Message>
          <TextInput placeholder="Referencia" style={styles.field} />
          <MyButton label="Aceptar" onPressButton={close} />
        </Message>
      </BottomModal>
      <BottomModal title="Detalle" visible={open === 'BottomModal con título'} onClose={close}>
        <Message />
      </BottomModal>
      <BottomModal showGreyHeader visible={open === 'BottomModal largo'} onClose={close}>
        <Message times={12}>
          <MyButton label="Aceptar" onPressButton={close} />
        </Message>
      </BottomModal>
      <BottomModalMultiple visible={open === 'BottomModalMultiple'} onClose={close}>
        <Message>
          <MyButton label="Aceptar" onPressButton={close} />
        </Message>
      </BottomModalMultiple>
      <BottomModalMultiple title="Condiciones" visible={open === 'BottomModalMultiple largo'} onClose={close}>
        <Message times={12} />
      </BottomModalMultiple>
      <BottomModalMultiple fullHeight visible={open === 'BottomModalMultiple alto'} onClose={close}>
        <Message />
      </BottomModalMultiple>
      <BottomSheetModal show={open === 'BottomSheetModal'}>
        <Message>
          <MyButton label="Ver mis transferencias" onPressButton={close} />
        </Message>
      </BottomSheetModal>
      <BottomModalMultiple visible={open === 'Uno tras otro'} onClose={() => setOpen('BottomModal')}>
        <Message />
      </BottomModalMultiple>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 4 },
  message: { gap: 8, padding: 16, alignSelf: 'stretch' },
  field: { borderBottomWidth: 1, borderColor: Colors.borderGrey, paddingVertical: 12 },
});
