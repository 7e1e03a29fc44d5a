import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Figures, Heading, ListItem2, SecondLine, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import type { SubeCard } from '@/services/SubeService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import { noop } from '@/utils/noop';

import type { SubeNavigation } from '../SubeStackParams';

type Props = {
  visible: boolean;
  onClose: () => void;
  amount: number;
  card: SubeCard;
  /** Balance of the account in pesos. */
  balance: number;
  /** Whether that balance pays the load. */
  isEnough: boolean;
  payHandler: () => void;
};

/** A sheet with the account that pays. A press on it makes the load, if the balance is high enough. */
export function SubeChargeSheet({ amount, card, balance, isEnough, payHandler, ...sheet }: Props) {
  const navigation = useNavigation<SubeNavigation>();

  function findTerminals() {
    sheet.onClose();
    navigation.navigate('SubeMap');
  }
  return (
    <BottomModal showGreyHeader {...sheet}>
      <View style={styles.sheet}>
        <View style={styles.load}>
          <Figures bold align="center" text={Formatter.currency(amount)} />
          <BodyText align="center" text={`${getText('sube.subeCard')}${card.cardNumber}`} />
        </View>
        <Heading align="center" accessibilityRole="header" text={getText('sube.modalTitle2')} />
        <ListItem2
          chevron
          disabled={!isEnough}
          title={getText('sube.arsSavingAccount')}
          titleStyle={!isEnough && styles.short}
          subtitle={getText(isEnough ? 'sube.amount' : 'sube.insufficientBalance', {
            amount: Formatter.currency(balance),
          })}
          subtitleStyle={isEnough ? styles.enough : styles.missing}
          onPress={isEnough ? payHandler : noop}
          style={styles.account}
          testID="SubeChargeSheet.account"
        />
        <SecondLine align="center">
          {getText('sube.subeChargingTextModal')}
          <TextView
            accessibilityRole="link"
            size={FontSizes.fontMin}
            color={Colors.dodgerBlue}
            text={getText('sube.subeChargingTextModal2')}
            onPress={findTerminals}
            style={styles.link}
          />
        </SecondLine>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 24, padding: 16, paddingBottom: 32 },
  load: { gap: 4 },
  account: { borderWidth: 1, borderColor: Colors.borderGrey, backgroundColor: Colors.white },
  short: { color: Colors.veryLightPink },
  enough: { color: Colors.greenGoal2 },
  missing: { color: Colors.banelcoRed },
  link: { textDecorationLine: 'underline' },
});
