import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';

import { BottomSheetModal, SearchableListModal } from '@/components';
import { MyButton } from '@/components/buttons/MyButton';
import { AlertModal } from '@/components/modals/AlertModal';
import { BottomModal } from '@/components/modals/BottomModal';
import { BottomModalMultiple } from '@/components/modals/BottomModalMultiple';
import { CenterModal } from '@/components/modals/CenterModal';
import { ListBottomModal } from '@/components/modals/ListBottomModal';
import { ListModal } from '@/components/modals/ListModal';
import { ModalWithClose } from '@/components/modals/ModalWithClose';
import { MyModal } from '@/components/modals/MyModal';
import { NewCenterModal } from '@/components/modals/NewCenterModal';
import { type SelectorHandle, SelectorModal } from '@/components/modals/SelectorModal';
import { SuccessModal } from '@/components/modals/SuccessModal';
import { ModalDelete } from '@/components/older/ModalDelete';
import { TipsModal } from '@/components/older/TipsModal';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

const words =
  'Podés operar de lunes a viernes de 10 a 17 h. Lo que envíes después se acredita al día siguiente. ';

function Message({ times = 1, children }: { times?: number; children?: ReactNode }) {
  return (
    <View style={styles.message}>
      <Heading align="center" text="Transferencia programada" />
      <BodyText align="center" text={words.repeat(times)} />
      {children}
    </View>
  );
}

const accounts = [
  { title: 'Caja de ahorro en pesos', subtitle: 'sol.rio.mar', alias: 'sol.rio.mar' },
  { title: 'Caja de ahorro en dólares', subtitle: 'luna.rio.mar', alias: 'luna.rio.mar' },
];

const people = [
  'José',
  'Ana',
  'Luz',
  'Iván',
  'Sofía',
  'Tomás',
  'Mía',
  'Bruno',
  'Inés',
  'Raúl',
  'Zoe',
  'Noé',
].map((name, index) => ({ name, city: index % 2 ? 'Córdoba' : 'Rosario' }));

const provinces = [
  'Buenos Aires,Catamarca,Chaco,Chubut,Córdoba,Corrientes,Entre Ríos,Formosa,Jujuy,La Pampa,La Rioja,Mendoza',
  'Misiones,Neuquén,Río Negro,Salta,San Juan,San Luis,Santa Cruz,Santa Fe,Santiago del Estero,Tucumán',
]
  .join()
  .split(',')
  .map((description, id) => ({ id, description }));

function Success({ visible, onDone }: { visible: boolean; onDone: () => void }) {
  useEffect(() => {
    if (visible) setTimeout(onDone, 1500);
  }, [visible, onDone]);
  return <SuccessModal visible={visible} title="¡Listo!" />;
}

export default function Section() {
  const selector = useRef<SelectorHandle>(null);
  const [chosen, setChosen] = useState('');
  const [open, setOpen] = useState('');
  const [above, setAbove] = useState(false);
  const [closings, setClosings] = useState(0);
  function close() {
    setOpen('');
    setClosings((before) => before + 1);
  }
  function choose(item: { name: string } | { description: string }) {
    setChosen('name' in item ? item.name : item.description);
    close();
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
        'Uno sobre otro',
        'AlertModal',
        'CenterModal',
        'NewCenterModal',
        'ModalDelete',
        'SuccessModal',
        'TipsModal',
        'ListModal',
        'SearchableListModal',
        'SearchableListModal corto',
        'ListBottomModal',
      ].map(show)}

      <MyButton
        inverted
        label="SelectorModal"
        onPressButton={() =>
          selector.current
            ?.select('Elegí una cuenta', accounts)
            .then(({ alias }) => setChosen(alias))
            .catch(() => setChosen('nada'))
        }
      />
      <TextView size={FontSizes.fontMin} text={`Elegido: ${chosen}`} testID="chosen" />
      <SelectorModal ref={selector} mainTitle="¿Desde qué cuenta?" />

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
      <MyModal visible={above} handleCancel={() => setAbove(false)}>
        <Message />
      </MyModal>
      <BottomModal showGreyHeader visible={open === 'Uno sobre otro'} onClose={close}>
        <Message>
          <MyButton label="Otro más" onPressButton={() => setAbove(true)} />
        </Message>
      </BottomModal>
      <AlertModal
        didi="alert_2"
        showAlertModal={open === 'AlertModal'}
        onClose={close}
        onPressButton={close}
      />
      <CenterModal visible={open === 'CenterModal'} onClose={close}>
        <Message />
      </CenterModal>
      <ModalDelete
        visible={open === 'ModalDelete'}
        title="Cerrá tu producto"
        subtitle="Hablá con nosotros por alguno de estos medios."
        data={[
          { label: 'Teléfono', value: '0800 555 0121', onPress: close },
          { label: 'E-mail', value: 'ayuda@lumonet.example', onPress: close },
        ]}
        onCancel={close}
      />
      <NewCenterModal visible={open === 'NewCenterModal'} onClose={close}>
        <Message />
      </NewCenterModal>
      <Success visible={open === 'SuccessModal'} onDone={close} />
      <TipsModal
        visible={open === 'TipsModal'}
        text="Para una buena foto"
        tips={['Buscá un lugar con luz.', 'Apoyá el documento sobre una mesa.']}
        uri="/sandbox/pictures/banner/Consejos.svg"
        handleCancel={close}
      />
      <ListModal
        visible={open === 'ListModal'}
        data={people}
        itemTitle={({ name }) => name}
        itemSubtitle={({ city }) => city}
        handleSelection={choose}
        handleCancel={close}
      />
      <SearchableListModal
        visible={open === 'SearchableListModal'}
        data={provinces}
        modalTitle="Provincia"
        handleSelection={choose}
        handleCancel={close}
      />
      <SearchableListModal
        visible={open === 'SearchableListModal corto'}
        data={provinces.slice(0, 4)}
        modalTitle="Provincia"
        handleSelection={choose}
        handleCancel={close}
      />
      <ListBottomModal
        visible={open === 'ListBottomModal'}
        items={provinces.slice(0, 4)}
        onPress={choose}
        onClose={close}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 4 },
  message: { gap: 8, padding: 16, alignSelf: 'stretch' },
  field: { borderBottomWidth: 1, borderColor: Colors.borderGrey, paddingVertical: 12 },
});
