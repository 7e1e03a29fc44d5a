import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { ActionCard } from '@/components/layout/ActionCard';
import { BorderRadiusCard } from '@/components/layout/BorderRadiusCard';
import { ContainerParent } from '@/components/layout/ContainerParent';
import { DoneCard } from '@/components/layout/DoneCard';
import { ErrorCard } from '@/components/layout/ErrorCard';
import { InitialCharactersCircle } from '@/components/layout/InitialCharactersCircle';
import { Score } from '@/components/layout/Score';
import { Separator } from '@/components/layout/Separator';
import { Space } from '@/components/layout/Space';
import { CardComponent } from '@/components/older/CardComponent';
import { RightCross } from '@/components/older/RightCross';
import { TabBarDidi } from '@/components/older/TabBarDidi';
import { Environment } from '@/components/status/Environment';
import { NetworkInfo } from '@/components/status/NetworkInfo';
import { Version } from '@/components/status/Version';
import { SecondLine } from '@/components/texts/SecondLine';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

export default function Section() {
  const [last, setLast] = useState('Nada');
  const [loading, setLoading] = useState(false);

  function load() {
    setLoading(true);
    setTimeout(() => setLoading(false), 2000);
  }

  return (
    <ContainerParent loading={loading} testID="Layout">
      <View style={styles.header}>
        <Version />
        <RightCross navigation={{ navigate: setLast }} />
      </View>
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <Environment />
          <ActionCard
            action="PAGAR"
            onPress={() => setLast('Tarjeta')}
            onPressAction={() => setLast('Pagar')}
            onPressDots={() => setLast('Menú')}
          >
            <TextView
              semiBold
              size={FontSizes.fontSubTitle}
              text="Distribuidora Demo de Energía y Gas del Sur"
            />
            <SecondLine text="Vence el 10/03/25" />
            <TextView bold text="$ 12.400,00" />
          </ActionCard>
          <TextView size={FontSizes.fontMin} text={`Lo último que tocaste: ${last}`} />
          <View style={styles.row}>
            {['juan carlos pérez', 'Ana', 'Ñandú Álvarez', ''].map((name) => (
              <InitialCharactersCircle key={name} name={name} />
            ))}
          </View>
          <Separator />
          <ErrorCard visible />
          <DoneCard visible title="Listo" subtitle="Tu alias ya es cliente.demo.lumo" />
          <ErrorCard />
          <View style={styles.green}>
            <Score title="Comprar" value="$ 1.234.567,89" />
            <Score disabled title="Vender" value="$ 0,00" />
          </View>
          <CardComponent cardSize={{ width: 240, height: 96 }} onPressCard={() => setLast('Tarjeta alta')}>
            <Space />
            <TextView align="center" text="Una tarjeta" />
          </CardComponent>
          <View style={styles.row}>
            <TabBarDidi
              nameDidi="finger_print"
              colorDidi={Colors.dodgerBlue}
              text="Inicio"
              colorText={Colors.dodgerBlue}
              onPressTab={() => {}}
            />
            <TabBarDidi nameDidi="eye_on" text="Explorar" colorText={Colors.warmGray} />
          </View>
          <Separator fullWidth height={4} />
          <TextInput placeholder="Un campo abajo de todo" style={styles.field} />
        </ScrollView>
        <View style={styles.foot}>
          <MyButton label="Continuar" onPressButton={load} />
        </View>
      </BorderRadiusCard>
      <NetworkInfo />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
    backgroundColor: Colors.dodgerBlue,
  },
  page: { gap: 16, padding: 16 },
  row: { flexDirection: 'row', gap: 12 },
  green: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    paddingVertical: 16,
    backgroundColor: Colors.newGreen,
  },
  field: { padding: 12, backgroundColor: Colors.inputBackgroundGray, fontSize: 16 },
  foot: { padding: 16, paddingTop: 0 },
});
