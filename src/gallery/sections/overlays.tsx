import { ScrollView, StyleSheet } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { RootBottomModal } from '@/components/overlays/RootBottomModal';
import { RootModal } from '@/components/overlays/RootModal';
import { SpinnerModal } from '@/components/overlays/SpinnerModal';
import { VideoLoader } from '@/components/overlays/VideoLoader';
import { AppActions } from '@/store/appSlice';
import { showErrorSheet } from '@/store/showErrorSheet';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';

const showError = (record: object) => () => showErrorSheet(record);

function spin() {
  AppActions.showSpinner({ spinnerModal: { show: true } });
  setTimeout(() => AppActions.showSpinner({ spinnerModal: { show: false } }), 3000);
}

function load() {
  AppActions.showVideoLoader();
  setTimeout(AppActions.hideVideoLoader, 3000);
}

const overlays = {
  'Alerta con un botón': () => Message.current?.show('Información', 'Tu tarjeta ya está en camino.'),
  'Alerta con acción': () =>
    Message.current?.show(
      '¿Eliminar contacto?',
      'Se borrarán los datos de la cuenta de Cliente Demo.',
      noop,
      () => undefined,
      false,
      'Eliminar',
    ),
  'Alerta sin cancelar': () =>
    Message.current?.show('Sesión vencida', 'Volvé a ingresar.', noop, () => undefined, true),
  'Error sin datos': showError({}),
  'Error con botón': showError({ buttonText: 'Reintentar' }),
  'Error con enlace': showError({
    title: 'No pudimos validar tu identidad',
    subtitle: 'Revisá que la foto del DNI sea nítida y esté completa, y volvé a intentarlo.',
    didi: 'errorGenerico',
    linkText: { text: 'Hablar con el banco', onPress: noop },
    buttonText: 'Aceptar',
  }),
  'Error sin dibujo': showError({ hasDidi: false, showGreyHeader: false, buttonText: 'Aceptar' }),
  Espera: spin,
  Ingreso: load,
};

export default function Section() {
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        {Object.entries(overlays).map(([label, show]) => (
          <MyButton key={label} inverted label={label} onPressButton={show} />
        ))}
      </ScrollView>
      <RootModal />
      <RootBottomModal />
      <SpinnerModal />
      <VideoLoader />
    </>
  );
}

const styles = StyleSheet.create({ page: { padding: 16 } });
