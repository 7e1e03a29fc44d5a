import { StyleSheet, View } from 'react-native';

import { BodyText, MiniCardImage, SecondLine, Switch, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { cardLabel } from './cardLabel';
import type { CardRow } from './cardRows';

/** A card with the switch that links it to the wallet. */
export function CardPanel({ card, onToggle }: { card: CardRow; onToggle: () => void }) {
  const { active, card_type, last_numbers, segment } = card;
  const name = cardLabel(card_type);
  return (
    <View style={styles.panel}>
      <View style={styles.line}>
        <View accessible style={styles.name}>
          <Title text={name} />
          <BodyText text={`*${last_numbers}`} />
        </View>
        <MiniCardImage
          isCreditCard={card_type === 'CREDIT'}
          segment={segment}
          lastDigits={last_numbers}
          styleDisabled={!active}
        />
      </View>
      <View style={styles.line}>
        {active ? null : (
          <View style={styles.tag}>
            <SecondLine text={getText('modo.disabledCard')} />
          </View>
        )}
        <View style={styles.link}>
          <BodyText text={getText('modo.linkCard')} />
          <Switch
            active={active}
            size={18}
            accessibilityLabel={`${getText('modo.linkCard')}: ${name} ${last_numbers}`}
            onToogle={onToggle}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  name: { flexGrow: 1, flexBasis: 120 },
  tag: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 32,
    backgroundColor: Colors.inputBackgroundGray,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: 12, marginLeft: 'auto' },
});
