import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { DotsMenu } from '@/components/modals/DotsMenu';
import { type HelpHandle, HelpModal } from '@/components/modals/HelpModal';
import { StoriesModal } from '@/components/modals/StoriesModal';
import { StoriesWithImage } from '@/components/modals/StoriesWithImage';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

const cards = [
  {
    title: 'Pedí tu tarjeta',
    subtitle: 'Te llega a tu casa en pocos días, sin costo.',
    image: 'lu_switch' as const,
  },
  {
    title: 'Usala desde hoy',
    subtitle: 'La tarjeta virtual ya está en tu teléfono.',
    image: 'lu_switch' as const,
  },
  { title: 'Cuidala', subtitle: 'Podés pausarla cuando quieras.', image: 'lu_switch' as const },
].map((data) => ({ render: () => <StoriesWithImage data={data} /> }));

export default function Section() {
  const help = useRef<HelpHandle>(null);
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <View style={styles.fill}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.header}>
          <DotsMenu
            entries={['Preguntas frecuentes', 'Comprobantes'].map((label) => ({ label, onPress: noop }))}
          />
        </View>
        <MyButton
          inverted
          label="Ayuda"
          onPressButton={() => void help.current?.show('El límite diario se renueva a las 0 h. '.repeat(6))}
        />
        {['Historias', 'Historias sin botón', 'Historias con botón al final', 'Panel', 'Panel con barra'].map(
          (name) => (
            <MyButton inverted key={name} label={name} onPressButton={() => setOpen(name)} />
          ),
        )}
        <HelpModal ref={help} />
        <StoriesModal
          visible={open === 'Historias'}
          cards={cards}
          handleCancel={close}
          onPressButton={close}
        />
        <StoriesModal isMep visible={open === 'Historias sin botón'} cards={cards} handleCancel={close} />
        <StoriesModal
          hasButtonOnlyLastStep
          visible={open === 'Historias con botón al final'}
          cards={cards}
          handleCancel={close}
          onPressButton={close}
        />
      </ScrollView>
      {open.startsWith('Panel') ? (
        <BottomSheet
          key={open}
          title="Explorar"
          greyHeader={open === 'Panel con barra'}
          autoClose={open !== 'Panel con barra'}
        >
          <View style={styles.panel}>
            <MyButton label="Cerrar el panel" onPressButton={close} />
          </View>
        </BottomSheet>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { padding: 16, gap: 4 },
  header: { alignItems: 'flex-end', backgroundColor: Colors.dodgerBlue },
  panel: { height: 240, padding: 16 },
});
