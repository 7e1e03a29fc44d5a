import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import {
  BodyText,
  ContainerParent,
  FocusAwareStatusBar,
  Heading,
  ModalFooterContainer,
  MyButton,
} from '@/components';
import { CardPlate } from '@/components/cards/CardPlate';
import { usePageStart } from '@/components/texts/usePageStart';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { cardFace } from '@/theme/drawings/cardFace';

import { CardBack } from '../face/CardBack';
import type { ModoScreenProps } from '../ModoStackParams';
import { SampleCard } from './SampleCard';

const GROUP = 'modo.paymentMethodsAvailables';

/** Explains which payment methods each kind of QR code takes. */
export function TyCFaqsScreen({ navigation }: ModoScreenProps<'TyCFaqsScreen'>) {
  const width = useWindowDimensions().width / 2;
  const size = { width, height: width / 1.72 };
  return (
    <ContainerParent withPaddingTop withPaddingBottom={false} testID="TyCFaqsScreen">
      <FocusAwareStatusBar backgroundColor={Colors.white} />
      <ScrollView contentContainerStyle={styles.page}>
        <Heading
          {...usePageStart()}
          align="center"
          accessibilityRole="header"
          text={getText(`${GROUP}.title`)}
        />
        <BodyText align="center">
          {getText(`${GROUP}.subtitle11`)}
          <BodyText semiBold text={getText(`${GROUP}.subtitle12`)} />
          {getText(`${GROUP}.subtitle13`)}
        </BodyText>
        <View style={styles.samples}>
          <SampleCard look="green" caption={getText('modo.credit')} number="**** 4637" logo="amexSvg" />
          <SampleCard
            look="plain"
            caption={getText('modo.debit')}
            number="**** 5877"
            color={Colors.black}
            logo="visaDebitLogo"
          />
          <SampleCard
            look="blue"
            caption={getText('modo.moneyInAccount')}
            logo="logoLumoBlancoSvg"
            size={36}
          />
        </View>
        <BodyText align="center">
          <BodyText semiBold text={getText(`${GROUP}.subtitle21`)} />
          {getText(`${GROUP}.subtitle22`)}
          <BodyText semiBold text={getText(`${GROUP}.subtitle23`)} />
        </BodyText>
        <CardPlate face={cardFace('plain', size)} style={size}>
          <CardBack cvv="" />
        </CardPlate>
        <BodyText align="center">
          {getText(`${GROUP}.subtitle31`)}
          <BodyText semiBold text={getText(`${GROUP}.subtitle32`)} />
        </BodyText>
      </ScrollView>
      <ModalFooterContainer>
        <MyButton label={getText('back')} onPressButton={() => navigation.goBack()} />
      </ModalFooterContainer>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 24, padding: 16, paddingTop: 32 },
  samples: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'space-evenly' },
});
