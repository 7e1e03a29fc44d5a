import { NavigationContainer } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CrashPage } from '@/app/CrashPage';
import { MyButton } from '@/components/buttons/MyButton';
import { RootBottomModal } from '@/components/overlays/RootBottomModal';
import { AmountComponent } from '@/components/texts/AmountComponent';
import { TextView } from '@/components/texts/TextView';
import { Title } from '@/components/texts/Title';
import { Events } from '@/constants/Events';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import type { ConfirmDetail, ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import { createStack } from '@/navigation/createStack';
import { AnimatedDoneScreen } from '@/navigation/done/AnimatedDoneScreen';
import { CustomDoneScreen } from '@/navigation/done/CustomDoneScreen';
import type { CustomDoneScreenParams } from '@/navigation/done/CustomDoneScreen.types';
import { DoneScreen } from '@/navigation/done/DoneScreen';
import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import { NewDoneScreen } from '@/navigation/done/NewDoneScreen';
import {
  ENewDoneScreenStatus,
  ENewDoneScreenType,
  type NewDoneScreenParams,
} from '@/navigation/done/NewDoneScreen.types';
import { Themes } from '@/navigation/done/Themes';
import { ErrorScreen } from '@/navigation/ErrorScreen';
import { ExitScreen } from '@/navigation/ExitScreen';
import { CustomErrorScreen } from '@/navigation/error/CustomErrorScreen';
import { blueScreen } from '@/navigation/HeaderOptions';
import { TyCProductEnum } from '@/services/TermsService';
import { noop } from '@/utils/noop';
import { timeout } from '@/utils/wait';

const details: ConfirmDetail[] = [
  { title: 'Importe', value: '$85.000,00', kind: 'amount' },
  { title: 'Origen', value: 'Caja de ahorro' },
  { title: 'CBU', value: '9990001811000012345678', kind: 'number' },
  { title: 'Destino', value: 'María de los Ángeles Fernández Etcheverry', kind: 'recipient' },
  { title: 'Banco/Billetera', value: 'Banco Demo' },
  { title: 'CUIT/CUIL', value: '27301234567', kind: 'number' },
];

const confirmation = (more: ConfirmScreenParams): ConfirmScreenParams => ({
  title: 'Confirmar',
  ...more,
  dataScreen: {
    details,
    onPressAsyncBtn: async () => {
      await timeout(1500);
      throw new Error('refused');
    },
    ...more.dataScreen,
  },
});

const bigAmount = (
  <View style={{ alignItems: 'center', marginBottom: 16 }}>
    <Title text="Vas a pagar" />
    <AmountComponent amount={152340.5} />
  </View>
);

const confirmations = {
  'confirmar una transferencia': confirmation({ dataScreen: { isTransfer: true } }),
  'confirmar con términos': confirmation({
    dataScreen: {
      termSwitch: true,
      tycAction: () => timeout(1000),
      header: bigAmount,
      stepIndicator: { steps: 3, currentSteps: 3 },
    },
  }),
  'confirmar con declaración': confirmation({
    hasConfirmCheckbox: true,
    hasAfterConfirmScreen: true,
    dataScreen: { product: TyCProductEnum.LOAN_NEW },
  }),
} satisfies Record<string, ConfirmScreenParams>;

const { TRANSACTIONAL, PROCEDURAL } = ENewDoneScreenType;
const { SUCCESS, NEUTRAL, ERROR } = ENewDoneScreenStatus;

const newDone = {
  'operación lista': {
    status: SUCCESS,
    type: TRANSACTIONAL,
    title: 'Dólar MEP',
    subtitle: 'Tu compra está siendo procesada',
    didi: 'doneCircle',
    footerTitle: 'Compraste',
    footerSubtitle: 'Dólar MEP a contado inmediato',
    amount: 150,
    amountSign: 'USD',
    onFinish: noop,
    onOtherOperation: noop,
    onShareReceipt: noop,
    satisfactionSurvey: true,
    event: Events.MEP.CSAT_COMPRAR_MEP,
  },
  'monto grande': {
    status: SUCCESS,
    type: TRANSACTIONAL,
    title: 'Plazo fijo',
    subtitle: '¡Listo!',
    didi: 'doneCircle',
    footerTitle: 'Creaste un plazo fijo',
    amount: 1234567890.12,
    onFinish: noop,
    onShareReceipt: noop,
  },
  'trámite en revisión': {
    status: NEUTRAL,
    type: PROCEDURAL,
    title: 'Documentación',
    subtitle: 'Estamos revisando tus datos',
    didi: 'scheduleTransfer',
    footerTitle: 'Te avisamos por e-mail',
    footerSubtitle: 'Puede demorar hasta 48 horas hábiles.',
    onFinish: noop,
  },
  'trámite fallido': {
    status: ERROR,
    type: PROCEDURAL,
    title: 'Solicitud',
    subtitle: 'No pudimos completar tu solicitud',
    didi: 'warningCircle',
    footerTitle: 'Volvé a intentar',
    footerSubtitle: 'No se realizó ningún cargo.',
    onFinish: noop,
  },
  'contacto agregado': {
    status: SUCCESS,
    type: PROCEDURAL,
    title: 'Nuevo contacto',
    subtitle: 'Agregaste un contacto a tu agenda',
    didi: 'doneCircle',
    footerTitle: 'Contacto',
    contact: { name: 'María Fernández', bank: 'GALICIA', accountNumber: '0070001811000012345678' },
    onFinish: noop,
  },
} satisfies Record<string, NewDoneScreenParams>;

const done = {
  listo: {},
  'listo con comprobante': {
    legend: 'Puede demorar hasta 48 horas en acreditarse.',
    onPressAction: () => undefined,
  },
  'no salió': {
    theme: Themes.LIGHT,
    title: 'No pudimos recuperar tu usuario',
    image: 'error_cross',
    subtitle: 'Revisá los datos e intentá nuevamente en unos minutos.',
  },
} satisfies Record<string, DoneScreenParams>;

const customDone = {
  'recarga lista': {
    title: '¡Realizaste una recarga!',
    subtitle: 'El saldo puede demorar unos minutos en acreditarse.',
    actionButtonTitle: 'Ver comprobante',
    onPressAction: noop,
    preventNavigateAndExecute: noop,
  },
} satisfies Record<string, CustomDoneScreenParams>;

function Animated() {
  return (
    <AnimatedDoneScreen>
      <AnimatedDoneScreen.Header />
      <AnimatedDoneScreen.Body />
      <AnimatedDoneScreen.Footer>
        <TextView semiBold text="Transferiste a" />
        <TextView bold text="Cliente Demo" />
        <MyButton label="Finalizar" />
      </AnimatedDoneScreen.Footer>
    </AnimatedDoneScreen>
  );
}

const pages = {
  ConfirmScreen: confirmations,
  NewDoneScreen: newDone,
  DoneScreen: done,
  CustomDoneScreen: customDone,
  AnimatedDoneScreen: {
    'transferencia lista': {
      headerTitle: 'Transferencia',
      bodyTitle: '¡Se realizó tu transferencia!',
      bodySubtitle: 'Tené en cuenta que puede demorar hasta 48 horas en acreditarse.',
    },
  },
  CustomErrorScreen: { 'no se puede': { redirectScreen: noop } },
  ErrorScreen: { 'algo salió mal': {} },
  ExitScreen: { salir: {} },
  CrashPage: { 'la app falló': { onContinue: noop } },
};
type Page = { screen: string; name: string; params: object };
const all: Page[] = Object.entries(pages).flatMap(([screen, states]) =>
  Object.entries(states).map(([name, params]) => ({ screen, name, params })),
);

// biome-ignore lint/suspicious/noExplicitAny: each page has its own parameters
const screens: Record<string, ComponentType<any>> = {
  Contents,
  ConfirmScreen,
  NewDoneScreen,
  DoneScreen,
  CustomDoneScreen,
  AnimatedDoneScreen: Animated,
  CustomErrorScreen,
  ErrorScreen,
  ExitScreen,
  CrashPage: ({ route }) => <CrashPage {...route.params} />,
};
const headed = ['ConfirmScreen', 'ErrorScreen', 'ExitScreen'];

const Stack = createStack<Record<string, object | undefined>>();

function Contents({ navigation }: { navigation: { navigate(name: string, params: object): void } }) {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {all.map(({ screen, name, params }) => (
        <MyButton
          key={name}
          inverted
          label={name}
          onPressButton={() => navigation.navigate(screen, params)}
        />
      ))}
    </ScrollView>
  );
}

/** The shared pages for confirmations, results and errors. `&page=listo` opens one of them. */
export default function Section() {
  const wanted = new URLSearchParams(globalThis.location?.search).get('page');
  const page = all.find(({ name }) => name === wanted);
  const routes = [{ name: 'Contents' }, ...(page ? [{ name: page.screen, params: page.params }] : [])];
  return (
    <NavigationContainer initialState={{ index: routes.length - 1, routes }}>
      <Stack.Navigator>
        {Object.entries(screens).map(([name, component]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={(screen) => ({
              headerShown: headed.includes(name),
              ...(name === 'ConfirmScreen' && blueScreen(screen)),
            })}
          />
        ))}
      </Stack.Navigator>
      <RootBottomModal />
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({ list: { padding: 16 } });
