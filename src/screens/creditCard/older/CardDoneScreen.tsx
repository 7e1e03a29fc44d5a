import { View } from 'react-native';

import { BodyText, Heading, MyButton, PageTitle, TextView, Zivu } from '@/components';
import { CreditCardLimitFace } from '@/components/cards/CreditCardLimitFace';
import { cardTierNames } from '@/constants/cardTierNames';
import { getText } from '@/i18n/getText';
import { leaveDone } from '@/navigation/done/leaveDone';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import type { RequestScreenProps } from '../RequestCreditCardStackParams';
import { ResultPage } from '../ResultPage';

type Props = RequestScreenProps<'CardDoneScreen'> & { onPress?: () => void };

const white = { align: 'center', color: Colors.white } as const;

/** The older done screen for the request of a card. */
export default function CardDoneScreen({ navigation, route, onPress = noop }: Props) {
  const params = { redirectScreen: 'HomeStack', ...route.params };
  const segment = params.cardType === 'STANDARD' ? 'STANDARD' : 'BLACK';

  function finish() {
    leaveDone(navigation, params);
    onPress();
  }
  return (
    <ResultPage
      color={Colors.darkGreen}
      loading={params.loading ?? false}
      result={
        params.children ?? (
          <>
            <Zivu name="checkSvg" size={110} color={Colors.white} />
            <PageTitle {...white} text={getText('creditCardRequest.yourCardOrderHasBeenPlaced')} />
            <TextView medium {...white} text={getText('creditCardRequest.tellYouAboutTheShipment')} />
          </>
        )
      }
      exit={
        <MyButton
          label={getText('dolarMep.doneScreen.finalize')}
          onPressButton={finish}
          testID="CardDoneScreen.buttonContinue"
        />
      }
      testID="CardDoneScreen"
    >
      <View>
        <BodyText text={getText('creditCardRequest.youOrderedYour')} />
        <Heading
          bold
          text={getText('creditCardRequest.creditCardCustom', { card: cardTierNames[segment] })}
        />
      </View>
      <CreditCardLimitFace segmentCard={segment} />
    </ResultPage>
  );
}
