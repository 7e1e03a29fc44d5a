import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Notice, Title } from '@/components';
import type { FundRiskEnum } from '@/constants/EnumFunds';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { FciFund } from '@/services/FciService.types';
import { useStore } from '@/store/useStore';
import { END_ROOM } from '@/theme/endRoom';
import { GlobalStyles } from '@/theme/GlobalStyles';

import type { FciNavigation } from '../FciStackParams';
import { FciRiskFilter } from './FciRiskFilter';
import { FundRow } from './FundRow';
import { StartHint } from './StartHint';

/** The funds on offer. `visible` shows the hint to press the first one. */
export function FciFundList({ visible = false }: { visible?: boolean }) {
  const { navigate } = useNavigation<FciNavigation>();
  const funds = useStore(({ app }) => app.funds);
  const [risks, setRisks] = useState<FundRiskEnum[]>([]);
  const shown = risks.length === 0 ? funds : funds.filter(({ fundRisk }) => risks.includes(fundRisk));

  function open({ species, name }: FciFund) {
    Analytics.track({ ...Events.FCI.CLICK_VER_FCI, param: { id: species, nombre: name } });
    navigate('FciFundScreen', { title: name, fciSpecie: species });
  }

  if (funds.length === 0)
    return (
      <View style={[GlobalStyles.card, styles.none]}>
        <Notice title={getText('fci.withoutFundsMsg.title')} text={getText('fci.withoutFundsMsg.subtitle')} />
      </View>
    );
  return (
    <View style={styles.list}>
      <Title accessibilityRole="header" text={getText('fci.funds')} style={styles.title} />
      {funds.length > 1 ? <FciRiskFilter filter={risks} setFilter={setRisks} /> : null}
      <View style={styles.rows}>
        {shown.map((fund, index) => (
          <View key={fund.species} style={index === 0 && styles.first}>
            <FundRow fund={fund} onPress={() => open(fund)} />
            {visible && index === 0 ? <StartHint onPress={() => open(fund)} /> : null}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingTop: 16, paddingBottom: END_ROOM },
  title: { marginHorizontal: 16 },
  rows: { gap: 12, marginHorizontal: 16 },
  /** Draws the first row above the second, whose card its hint overlaps. Android needs the card's `elevation` for that. */
  first: { zIndex: 1, elevation: 4 },
  none: { margin: 16 },
});
