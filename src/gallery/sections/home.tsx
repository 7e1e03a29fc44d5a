import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { SortableList } from '@/components/lists/SortableList';
import { Shortcuts } from '@/components/older/Shortcuts';
import { ActionGrid } from '@/screens/accounts/actions/ActionGrid';
import type { ActionItem } from '@/screens/accounts/actions/ActionItem';
import { MoreActionsItem } from '@/screens/accounts/actions/MoreActionsItem';
import { AccountDataModal } from '@/screens/accounts/alias/AccountDataModal';
import { ChangeAliasModal } from '@/screens/accounts/alias/ChangeAliasModal';
import type { SheetHandle } from '@/screens/accounts/alias/SheetHandle';
import { UnsubscribeAccountModal } from '@/screens/accounts/alias/UnsubscribeAccountModal';
import { BannerCarousel } from '@/screens/accounts/banners/BannerCarousel';
import type { ProductBannerItem } from '@/screens/accounts/banners/ProductBannerItem';
import { ProductBannerSkeleton } from '@/screens/accounts/banners/ProductBannerSkeleton';
import { ShortcutButton } from '@/screens/accounts/shortcuts/ShortcutButton';
import { ShortcutSortRow } from '@/screens/accounts/shortcuts/ShortcutSortRow';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { ShortcutItem } from '@/services/ShortcutsService.types';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

const account = {
  cbu: '9940001200030123456001',
  alias: 'cliente.demo.lumo',
  currency: 'ARS',
  symbol: '$',
  numberAccount: '1-0123456/1',
} as SavingAccount;

const actions: ActionItem[] = [
  { didi: 'modoQr', name: 'Escanear QR', greenLabel: 'Nuevo', didiHighlight: true, onPressItem: noop },
  { didi: 'insertMoney', name: 'Ingresar', onPressItem: noop },
  { didi: 'loadSUBEcard', name: 'SUBE', onPressItem: noop },
  { didi: 'servicePayment', name: 'Servicios', onPressItem: noop },
  { didi: 'investmentsWhite', name: 'Inversiones', onPressItem: noop },
  { didi: 'mep', name: 'Dólar MEP', onPressItem: noop },
  { didi: 'rechargeMobileCredit', name: 'Recargas', onPressItem: noop },
  { didi: 'moreActions', name: 'Más', onPressItem: noop },
];

const banners: ProductBannerItem[] = [
  {
    title: 'Pedí tu tarjeta de crédito',
    body: '¡Usala para financiar tu carrera y comprar todo lo que quieras!',
    image: 'siglo21',
    imageSize: 85,
    backgroundColorContainer: '#1F5C3E',
    colorText: true,
  },
  {
    title: 'CAMILA',
    body: 'Mirá que linda te queda ¿Qué esperas para pedirla?',
    image: 'creditCardGreenRequest',
    imageSize: 100,
    backgroundColorContainer: Colors.mintyGreen,
  },
  {
    title: 'ESTEBAN',
    body: '¿Sabías que podés ser DIDI?\nMás beneficios exclusivos, ¡Pedila!',
    image: 'creditCardBlackRequest',
    imageSize: 100,
    backgroundColorContainer: Colors.blackLight,
    colorText: true,
  },
  {
    title: 'Tus entradas de Los Faroles',
    body: 'Conocé cómo asegurar tu lugar\nen el show.',
    backgroundColorContainer: Colors.ticketBackground,
    isTicket: true,
    ticketType: 'AVAILABLE',
    singer: 'Los Faroles',
    date: '2027-03-15',
  },
  {
    title: 'Conocé tu perfil inversor',
    body: 'Completá el test y descubrí qué tipo de inversor sos.',
    image: 'investorProfile',
    imageSize: 100,
  },
  {
    title: 'Servicios',
    body: 'Agregá o pagá los servicios que quieras',
    image: 'servicePayments',
    imageSize: 70,
  },
];

const shortcuts = ['Transferir', 'Extracción\nsin tarjeta', 'Operaciones de\ncambio', 'Plazo fijo'].map(
  (description, positionIndex): ShortcutItem => ({
    positionIndex,
    actionType: description,
    description,
    imageUrl: '/sandbox/pictures/icon/money.svg',
    enabled: positionIndex < 3,
    newAction: positionIndex === 1,
  }),
);

/** The pieces of the home that a customer may never see all at once. */
export default function Section() {
  const data = useRef<SheetHandle>(null);
  const alias = useRef<SheetHandle>(null);
  const [open, setOpen] = useState('');
  const [list, setList] = useState(shortcuts);
  const close = () => setOpen('');
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {[8, 7, 5, 2, 1].map((count) => (
        <View key={count} style={styles.blue}>
          <ActionGrid items={actions.slice(-count)} />
        </View>
      ))}
      <ProductBannerSkeleton />
      <BannerCarousel banners={banners} />
      {banners.map((banner) => (
        <BannerCarousel key={banner.title} banners={[banner]} />
      ))}
      <MoreActionsItem didiRight item={{ didi: 'edit', name: 'Modificar alias', onPressItem: noop }} />
      <MoreActionsItem
        didiRight
        redColor
        item={{ didi: 'trash', name: 'Baja de cuenta', onPressItem: noop }}
      />
      <View style={styles.row}>
        {shortcuts.slice(0, 3).map((shortcut) => (
          <View key={shortcut.description} style={styles.third}>
            <ShortcutButton shortcut={shortcut} onPress={noop} />
          </View>
        ))}
      </View>
      <SortableList
        items={list}
        keyOf={({ description }) => description}
        nameOf={({ description }) => description}
        canMove={({ enabled }) => enabled}
        onSorted={setList}
        renderItem={(shortcut, handle, lifted) => (
          <ShortcutSortRow shortcut={shortcut} handle={handle} lifted={lifted} onToogle={noop} />
        )}
      />
      <MyButton inverted label="AccountDataModal" onPressButton={() => data.current?.show()} />
      <MyButton inverted label="ChangeAliasModal" onPressButton={() => alias.current?.show()} />
      <MyButton inverted label="UnsubscribeAccountModal" onPressButton={() => setOpen('unsubscribe')} />
      <MyButton inverted label="Shortcuts" onPressButton={() => setOpen('shortcuts')} />
      <AccountDataModal ref={data} account={account} />
      <ChangeAliasModal ref={alias} account={account} />
      <UnsubscribeAccountModal visible={open === 'unsubscribe'} onClose={close} />
      {open === 'shortcuts' ? (
        <Shortcuts
          onClose={close}
          actions={[
            { didi: 'transferencias', text: 'Transferir', func: noop },
            { didi: 'extraccion', text: 'Extracción sin tarjeta', func: noop },
            { didi: 'doc', text: 'Ver resúmenes', func: noop, disabled: true },
          ]}
        />
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingBottom: 32 },
  blue: { paddingVertical: 16, backgroundColor: Colors.dodgerBlue },
  row: { flexDirection: 'row' },
  third: { flex: 1 },
});
