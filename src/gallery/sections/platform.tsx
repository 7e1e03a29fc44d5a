import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { DocumentViewer } from '@/components/overlays/DocumentViewer';
import { ToastHost } from '@/components/overlays/ToastHost';
import { TextView } from '@/components/texts/TextView';
import { showSystemAlert } from '@/platform/alert';
import { onAppState } from '@/platform/appState';
import { onBack, setStepBack } from '@/platform/back';
import { isSensorAvailable } from '@/platform/biometrics';
import { chat } from '@/platform/chat';
import { copy, paste } from '@/platform/clipboard';
import * as device from '@/platform/device';
import * as deviceCredential from '@/platform/deviceCredential';
import { engagement } from '@/platform/engagement';
import { exitApp } from '@/platform/exitApp';
import { write } from '@/platform/files';
import * as keychain from '@/platform/keychain';
import { initialLink } from '@/platform/links';
import { getPosition } from '@/platform/location';
import { getNetworkState, onNetworkChange } from '@/platform/network';
import { openMailChooser, openSettings, openUrl } from '@/platform/open';
import { showPdf } from '@/platform/pdf';
import { getToken } from '@/platform/push';
import { shareFile, shareText } from '@/platform/share';
import { show } from '@/platform/toast';
import { runningUpdate } from '@/platform/updates';
import { noop } from '@/utils/noop';

const PAGE = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 400]/Contents 4 0 R/Resources<</Font<</F 5 0 R>>>>>>endobj
4 0 obj<</Length 41>>stream
BT /F 24 Tf 40 340 Td (Comprobante) Tj ET
endstream endobj
5 0 obj<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>endobj
trailer<</Root 1 0 R>>`;

const receipt = () => write('Comprobante.pdf', btoa(PAGE));
const mailTexts = { title: 'Abrir e-mail app', message: 'Elegí una', cancel: 'Cancelar' };

/** The phone's facilities to try, by the label of their button. The page shows what each function returns. */
const trials: Record<string, () => unknown> = {
  Teléfono: () => ({ ...device }),
  Identificador: device.uniqueId,
  'Guardar un secreto': () => keychain.setItem('prueba', 'muy secreto'),
  'Leer el secreto': () => keychain.getItem('prueba'),
  Conexión: getNetworkState,
  Sensor: isSensorAvailable,
  'Bloqueo de pantalla': () => deviceCredential.requestCredential('Confirma para continuar', ''),
  'Token push': getToken,
  'Enlace de inicio': initialLink,
  Actualización: runningUpdate,
  Ubicación: getPosition,
  'Aviso corto': () => show('Pago pausado exitosamente.'),
  'Aviso a media altura': () => show('Copiado!', false, 180),
  'Ver documento': async () => showPdf(await receipt()),
  'Compartir documento': async () => shareFile(await receipt(), 'Lumo'),
  'Compartir texto': () => shareText('mi.alias.lumo'),
  Copiar: () => copy('mi.alias.lumo'),
  Pegar: paste,
  'Abrir página': () => openUrl('https://example.com'),
  'Abrir ajustes': openSettings,
  'Abrir mails': () => openMailChooser(mailTexts),
  Chat: () => chat.open(),
  Mensajes: () => new Promise((done) => engagement.getAllMessages((error, list) => done(error ?? list))),
  'Alerta del sistema': () => showSystemAlert('Información', 'Sólo se cierra con su botón.', 'OK'),
  'Terminar la app': exitApp,
};

const written = (answer: unknown) => (typeof answer === 'string' ? answer : JSON.stringify(answer));

export default function Section() {
  const [answer, setAnswer] = useState<unknown>('');
  const [takesBack, setTakesBack] = useState(false);

  useEffect(() => {
    setStepBack(() => false); // Back leaves the page, as on the app's first screen
    const ends = [onNetworkChange(setAnswer), onAppState(setAnswer)];
    return () => ends.forEach((end) => void end());
  }, []);
  useEffect(() => (takesBack ? onBack(() => setAnswer('Atrás')) : noop), [takesBack]);

  const run = async (trial: () => unknown) => setAnswer(await Promise.resolve(trial()).catch(String));
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TextView text={written(answer)} testID="answer" />
      <MyButton
        label={takesBack ? 'Soltar Atrás' : 'Tomar Atrás'}
        onPressButton={() => setTakesBack(!takesBack)}
      />
      {Object.entries(trials).map(([name, trial]) => (
        <MyButton inverted key={name} label={name} onPressButton={() => void run(trial)} />
      ))}
      <DocumentViewer />
      <ToastHost />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { gap: 8, padding: 16 } });
