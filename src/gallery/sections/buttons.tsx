import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ButtonGroup } from '@/components/buttons/ButtonGroup';
import { FadeInView } from '@/components/buttons/FadeInView';
import { ItemSelector } from '@/components/buttons/ItemSelector';
import { MyButton } from '@/components/buttons/MyButton';
import { RightHelp } from '@/components/buttons/RightHelp';
import { SelectButton } from '@/components/buttons/SelectButton';
import { Zivu } from '@/components/drawings/Zivu';
import { CircleButton } from '@/components/older/CircleButton';
import { CircleCheck } from '@/components/older/CircleCheck';
import { ConfirmButton } from '@/components/older/ConfirmButton';
import { DidiButton } from '@/components/older/DidiButton';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

export default function Section() {
  const [presses, setPresses] = useState(0);
  const [province, setProvince] = useState('');
  const count = () => setPresses((before) => before + 1);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TextView size={FontSizes.fontMin} text={`Pulsaciones: ${presses}`} testID="presses" />
      <MyButton label="Continuar" onPressButton={count} />
      <MyButton inverted label="Otra operación" onPressButton={count} />
      <MyButton disabled label="Continuar" />
      <MyButton disabled inverted label="Otra operación" />
      <MyButton lightDisabled label="Continuar" fontColor={Colors.grayAlto} borderColor={Colors.grayAlto} />
      <MyButton fullWidth={false} label="Aceptar" onPressButton={count} />
      <MyButton
        accessibilityLabel="Agregar contacto"
        component={<Zivu name="addContact" size={24} color={Colors.white} />}
        onPressButton={count}
      />

      <ConfirmButton onSlideEnd={count} testID="slide" />
      <ConfirmButton disabled onSlideEnd={count} />
      <ConfirmButton loading onSlideEnd={count} />

      <View style={styles.blue}>
        <ButtonGroup
          buttons={[
            { title: 'Nueva transferencia', didiSvg: 'more', onPress: count },
            {
              title: 'Programar transferencia',
              didiSvg: 'clock',
              labelTitle: <TextView size={FontSizes.ten} color={Colors.blueText} text="nuevo" />,
              onPress: count,
            },
            { title: 'Enviar a un contacto', didi: 'transferencias', onPress: count },
          ]}
        />
        <View style={styles.row}>
          <CircleButton accessibilityLabel="Transferir" didi="transferencias" onPress={count} />
          <CircleCheck accessibilityLabel="Recibir avisos" didi="thunder" />
        </View>
      </View>

      <View style={styles.row}>
        <RightHelp fieldName="transfer" />
        <RightHelp color={Colors.dodgerBlue} onPress={count} />
        <FadeInView onPress={count}>
          <TextView text="Aparece y se pulsa" />
        </FadeInView>
      </View>
      <DidiButton image="share" text="Compartir comprobante" onPress={count} />
      <SelectButton
        label="Provincia"
        text={province}
        onPress={() => setProvince(province ? '' : 'Tierra del Fuego, Antártida e Islas del Atlántico Sur')}
      />
      <ItemSelector title="Tipo de domicilio" onPress={count} />
      <ItemSelector disabled title="Localidad" onPress={count} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 12, backgroundColor: Colors.white },
  blue: { marginHorizontal: -16, padding: 16, backgroundColor: Colors.dodgerBlue },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
