import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Zivu } from '@/components/drawings/Zivu';
import { ContainerParent } from '@/components/layout/ContainerParent';
import { PageTitle } from '@/components/texts/PageTitle';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { NewDoneFooter } from './NewDoneFooter';
import { ENewDoneScreenStatus, type NewDoneScreenParams } from './NewDoneScreen.types';

const { SUCCESS, NEUTRAL, ERROR } = ENewDoneScreenStatus;
const CARD_PICTURES = ['greenCardDone', 'blackCardDone'];

function background(status: NewDoneScreenParams['status']): string {
  if (status === SUCCESS) return Colors.darkGreen;
  return status === NEUTRAL ? Colors.newBackgroundGrey : Colors.redBackgroudError;
}

/** The last page of newer flows. Its colour shows the result, its footer what the customer can do next. */
export function NewDoneScreen({ route: { params = {} } }: { route: { params?: NewDoneScreenParams } }) {
  const { title, subtitle, status, didi, didiSize = 112 } = params;
  const { top } = useSafeAreaInsets();
  const ink = status === SUCCESS || status === ERROR ? Colors.white : Colors.mineShaft;

  const words = {
    bold: true,
    align: 'center',
    size: FontSizes.twenty,
    color: ink,
    maxFontSizeMultiplier: 1.5,
  } as const;

  return (
    <ContainerParent testID="NewDoneScreen" backgroundColor={background(status)} withPaddingBottom={false}>
      <ScrollView contentContainerStyle={[styles.page, { paddingTop: top + 16 }]} bounces={false}>
        <View style={styles.gap} />
        <PageTitle {...words} text={title} result={subtitle} />
        <View style={styles.gap} />
        {didi ? (
          <View style={CARD_PICTURES.includes(didi) && styles.shadow}>
            <Zivu name={didi} size={didiSize} color={ink} />
          </View>
        ) : null}
        <TextView {...words} text={subtitle} style={styles.subtitle} />
        <View style={styles.wideGap} />
        <NewDoneFooter params={params} />
      </ScrollView>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center' },
  gap: { flexGrow: 1, minHeight: 16 },
  wideGap: { flexGrow: 2, minHeight: 32 },
  subtitle: { marginTop: 16, paddingHorizontal: 32 },
  /** A shadow along the outline of the drawing, not around its box. */
  shadow: { filter: 'drop-shadow(0px 4px 8px rgba(53, 53, 53, 0.25))' },
});
