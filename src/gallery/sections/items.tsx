import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { CollapsibleTabs } from '@/components/lists/CollapsibleTabs';
import { ListItem } from '@/components/lists/ListItem';
import { ListItem2 } from '@/components/lists/ListItem2';
import { Tabs } from '@/components/lists/Tabs';
import { CardsCarousel } from '@/components/older/CardsCarousel';
import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';

const Tile = ({ name }: { name: DrawingName }) => (
  <View style={styles.tile}>
    <Zivu name={name} size={22} color={Colors.mineShaft} />
  </View>
);

const Amount = ({ text }: { text: string }) => <BodyText medium align="right" text={text} />;

const Page = ({ rows, children }: { rows: number; children?: ReactNode }) => (
  <View style={styles.content}>
    {children}
    {Array.from({ length: rows }, (_, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no other key
      <ListItem2 key={row} title={`Movimiento ${row + 1}`} subtitle="Cliente Demo" />
    ))}
  </View>
);

export default function Section() {
  const [presses, setPresses] = useState(0);
  const [tab, setTab] = useState<string | number>('pesos');
  const [page, setPage] = useState(0);
  const count = () => setPresses((before) => before + 1);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TextView size={FontSizes.fontMin} text={`Pulsaciones: ${presses}`} testID="presses" />
      <ListItem2
        title="Supermercado"
        subtitle="Compra con débito"
        left={<Tile name="shopping" />}
        right={<Amount text="-$ 48.730,50" />}
        onPress={count}
      />
      <ListItem2
        underline
        title="Programar transferencia"
        greenLabel="nuevo"
        left={<Tile name="clock" />}
        chevron
        onPress={count}
        testID="row"
      />
      <ListItem2
        title="Un título muy largo que no entra en una sola línea del teléfono"
        lines={1}
        subtitle="Vence 12/11/26"
        subtitleRight="$ 36.412,80"
        chevron
        onPress={count}
      />
      <ListItem2 disabled chevron title="Sin saldo" subtitle="No disponible" onPress={count} />
      <ListItem2 subtitleRight="Sólo a la derecha" title="Sin subtítulo" />
      <ListItem label="Teléfono" text="0800 123 4567" didi="phoneCategory" onPress={count} />
      <ListItem underlineFullWidth label="Correo" text="hola@lumo.example" didi="right" />

      <Tabs
        tabs={[
          { label: 'Pesos', id: 'pesos' },
          { label: 'Dólares', id: 'dolares' },
        ]}
        selected={tab}
        onSelect={({ id }) => setTab(id)}
      />
      <Tabs
        scrollable
        tabs={['Enero', 'Febrero', 'Marzo', 'Abril', 'Mayo', 'Junio', 'Julio'].map((label) => ({
          label,
          id: label,
        }))}
        selected={tab === 'pesos' ? 'Mayo' : 'Enero'}
        style={{ width: 96 }}
      />

      <TextView size={FontSizes.fontMin} text={`Página: ${page}`} testID="page" />
      <View style={styles.screen}>
        <CollapsibleTabs
          collapsibleContent={
            <View style={styles.head}>
              <View style={GlobalStyles.card}>
                <ListItem2 title="Nueva transferencia" left={<Tile name="more" />} onPress={count} />
              </View>
            </View>
          }
          onChangeTabPromos={setPage}
          tabs={[
            { label: 'Historial', component: <Page rows={20} /> },
            { label: 'Contactos', component: <Page rows={2} /> },
            { label: 'Comprobantes', renderComponent: () => <Page rows={1} /> },
          ]}
        />
      </View>

      <CardsCarousel
        label="Tus tarjetas"
        cards={['Visa', null, 'Débito']}
        renderCard={(name) => (
          <View style={[GlobalStyles.card, styles.card]}>
            <TextView bold color={Colors.white} text={name} />
          </View>
        )}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingVertical: 16 },
  tile: {
    width: 36,
    height: 36,
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  screen: { height: 480 },
  head: { padding: 16, backgroundColor: Colors.dodgerBlue },
  content: { paddingVertical: 8 },
  card: { width: 320, height: 180, margin: 5, padding: 16, backgroundColor: Colors.dodgerBlue },
});
