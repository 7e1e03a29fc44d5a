import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { AmountComponent } from '@/components/texts/AmountComponent';
import { BodyText } from '@/components/texts/BodyText';
import { ConditionChecker } from '@/components/texts/ConditionChecker';
import { Detail } from '@/components/texts/Detail';
import { Figures } from '@/components/texts/Figures';
import { Heading } from '@/components/texts/Heading';
import { LinkText } from '@/components/texts/LinkText';
import { PageTitle } from '@/components/texts/PageTitle';
import { SecondLine } from '@/components/texts/SecondLine';
import { SectionTitle } from '@/components/texts/SectionTitle';
import { TextView } from '@/components/texts/TextView';
import { Title } from '@/components/texts/Title';
import { WarningMessage } from '@/components/texts/WarningMessage';
import { Font } from '@/constants/Font';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

export default function Section() {
  const [hidden, setHidden] = useState(false);
  const [copied, setCopied] = useState('');
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {[FontSizes.thirtyTwo, FontSizes.fontTitle, FontSizes.twenty, FontSizes.fontBigMedium].map((size) => (
        <TextView key={size} bold size={size} text={`${size} Enviaste $85.000,00`} />
      ))}
      {(Object.keys(Font) as (keyof typeof Font)[]).map((font) => (
        <TextView
          key={font}
          font={font}
          size={FontSizes.fontSubTitle}
          text={`${font}: ¿Cuánto querés enviar?`}
        />
      ))}
      <PageTitle text="PageTitle: Revisá tu e-mail" />
      <Heading text="Heading: ¿Cuánto querés enviar?" />
      <Title text="Title: Caja de ahorro" />
      <BodyText text="BodyText: Compartí tu CBU o tu alias." />
      <SecondLine text="SecondLine: 12/11/26" />
      <TextView lines={1} text="Un nombre demasiado largo para la línea que le toca termina así" />
      <LinkText text="LinkText: Enviar otro" onPress={() => setHidden(!hidden)} />
      <Figures bold text="$ 1.234.567.890.123,45" />

      <AmountComponent bold amount={1234567.89} symbol="$" fontSize={FontSizes.fontTitle} hidden={hidden} />
      <AmountComponent amount={-5} symbol="U$S" hidden={hidden} />
      <MyButton
        inverted
        fullWidth={false}
        label={hidden ? 'Mostrar importes' : 'Ocultar importes'}
        onPressButton={() => setHidden(!hidden)}
      />

      <View style={styles.section}>
        <SectionTitle title="Movimientos de marzo" />
      </View>
      <ConditionChecker enabled text="Entre 6 y 20 caracteres" />
      <ConditionChecker text="Solo letras, números, puntos y guiones, sin espacios ni acentos" />
      <WarningMessage text="El alias ya está en uso por otra persona" />
      <Detail label="CBU" value="9990001811000012345678" />
      <Detail label="Alias" value="cliente.demo.lumo" didi="copy" onPress={setCopied} />
      <TextView size={FontSizes.fontMin} text={copied ? `Copiado: ${copied}` : ' '} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 12, backgroundColor: Colors.white },
  section: { marginHorizontal: -16 },
});
