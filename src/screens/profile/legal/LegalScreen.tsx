import { ScrollView, StyleSheet, View } from 'react-native';

import {
  AppPicture,
  BorderRadiusCard,
  ContainerParent,
  RetryLink,
  SecondLine,
  Separator,
  TextView,
  Zivu,
} from '@/components';
import { getText } from '@/i18n/getText';
import { NeedHelp } from '@/navigation/help/NeedHelp';
import { TemplateService } from '@/services/TemplateService';
import { TooltipService } from '@/services/TooltipService';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { inTime } from '@/utils/inTime';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

import { TileRow } from '../TileRow';
import { itemsOf } from './itemsOf';
import type { LegalItem } from './LegalItem';
import type { LegalScreenProps } from './LegalStackParams';

async function loadItems(): Promise<LegalItem[]> {
  const [accepted, folder] = await Promise.all([
    TemplateService.getTemplates(),
    TemplateService.getDigitalDocuments(),
    // Includes the text for `DepositGuarantee`.
    inTime(TooltipService.loadTooltip).catch(noop),
  ]);
  return itemsOf(accepted, folder);
}

/** The list of legal documents, by product: those that the customer has accepted, and general rules. */
export function LegalScreen({ navigation, route }: LegalScreenProps<'LegalScreen'>) {
  const { type } = route.params;
  const {
    answer: items,
    loading,
    askAgain,
  } = useAnswer({
    ask: loadItems,
    onFirst(all) {
      const wanted = all.find((item) => 'types' in item && type && item.types.includes(type));
      if (wanted) open(wanted);
    },
  });

  function open(item: LegalItem) {
    if ('templates' in item) navigation.navigate('LegalPDFViewerScreen', item);
    else if (item.page === 'WOCTabStack') navigation.navigate('GenericStack', { screen: item.page });
    else navigation.navigate(item.page);
  }

  return (
    <ContainerParent loading={loading} backgroundColor={Colors.cardBackgroundGray} testID="LegalScreen">
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          <View style={[GlobalStyles.card, styles.card]}>
            <View style={styles.head}>
              <TextView
                bold
                align="center"
                accessibilityRole="header"
                color={Colors.mineShaft}
                text={getText('moreInformation.legals.headerTitle')}
              />
              <SecondLine align="center" text={getText('moreInformation.legals.headerSubtitle')} />
            </View>
            <Separator />
            {items || loading ? null : <RetryLink onPress={askAgain} />}
            {items?.map((item) => (
              <TileRow
                key={item.title}
                title={item.title}
                tileSize={32}
                drawing={
                  'didi' in item ? (
                    <Zivu name={item.didi} size={24} color={Colors.mineShaft} />
                  ) : (
                    <AppPicture name={item.img} size={24} />
                  )
                }
                onPress={() => open(item)}
              />
            ))}
          </View>
          <NeedHelp showRegretButton />
        </ScrollView>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingVertical: 16 },
  card: { marginHorizontal: 16, paddingBottom: 8 },
  head: { gap: 8, padding: 16 },
});
