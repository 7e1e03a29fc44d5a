import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { RadioGroup } from '@/components/older/RadioGroup';
import { Slider } from '@/components/older/Slider';
import { CheckBox } from '@/components/selection/CheckBox';
import { CheckRow } from '@/components/selection/CheckRow';
import { DropDown } from '@/components/selection/DropDown';
import { RadioButton } from '@/components/selection/RadioButton';
import { SliderTrack } from '@/components/selection/SliderTrack';
import { Switch } from '@/components/selection/Switch';
import { SwitchItem } from '@/components/selection/SwitchItem';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { TextView } from '@/components/texts/TextView';
import Formatter from '@/utils/Formatter';

const accounts = [
  'Caja de ahorro en pesos',
  'Caja de ahorro en dólares',
  'Cuenta inversión',
  'Otra',
  'Una más',
];

export default function Section() {
  const [on, setOn] = useState(true);
  const [loan, setLoan] = useState(250_050);
  const [told, setTold] = useState('');
  const flip = () => setOn(!on);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <DropDown
        items={accounts}
        selected={1}
        renderItem={(account) => <TextView text={account} />}
        onSelectItem={(account, index) => setTold(`${index} ${account}`)}
        testID="accounts"
      />
      <TextView text={told} testID="told" />
      <SectionTitle title="CheckBox" />
      <View style={styles.row}>
        <CheckBox accessibilityLabel="Acepto" isChecked={on} onClick={flip} />
        <CheckBox accessibilityLabel="Redondeada" rounded isChecked={!on} onClick={flip} />
        <CheckBox accessibilityLabel="Redonda" circle size={24} isChecked={on} onClick={flip} />
        <CheckBox
          accessibilityLabel="Gris"
          circle
          colorGrayCircleNoCheck
          size={24}
          isChecked={on}
          onClick={flip}
        />
      </View>
      <CheckRow text="Acepto los términos y condiciones" isChecked={on} onPress={flip} />
      <SectionTitle title="Switch" />
      <View style={styles.row}>
        <Switch accessibilityLabel="Recordar usuario" active={on} onToogle={flip} testID="switch" />
        <Switch accessibilityLabel="Al revés" active={!on} onToogle={flip} />
        <Switch accessibilityLabel="Grande" size={24} active={on} onToogle={flip} />
      </View>
      <SwitchItem title="Ingresar con huella" didi="finger_print" active={on} onToogle={flip} />
      <SectionTitle title="RadioButton" />
      <RadioGroup
        radioButtons={[
          { value: 'min', label: 'Pago mínimo' },
          { value: 'all', label: 'Pago total' },
          { value: 'other', label: 'Otro importe', disabled: true },
        ]}
        onPress={setTold}
      />
      <View style={styles.row}>
        <RadioButton column bold value={1} label="Debajo" selected={on} onPress={flip} />
        <RadioButton showLabel={false} value={1} label="Sin texto" selected={!on} onPress={flip} />
      </View>
      <SectionTitle title="Slider" />
      <Slider accessibilityLabel="Importe" onChange={(value) => setTold(String(value))} />
      <SliderTrack
        accessibilityLabel="Préstamo"
        min={1000}
        max={250_050}
        step={100}
        value={loan}
        valueText={Formatter.currency(loan)}
        onSlide={setLoan}
        onRelease={(value) => setTold(`Simular ${value}`)}
      />
      <TextView text={Formatter.currency(loan)} />
      <View style={styles.end} />
      <DropDown items={accounts} renderItem={(account) => <TextView text={account} />} testID="low" />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  end: { height: 120 },
});
