import { StyleSheet, View } from 'react-native';

import { BodyText, MyButton, Title } from '@/components';
import { Events } from '@/constants/Events';
import type { StatusCardData } from '@/navigation/investments/StatusCardData';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { openExternalUrl } from '@/utils/openExternalUrl';

type Props = { visible?: boolean | undefined; data?: StatusCardData | undefined };

/** Explains why the customer can't invest yet, and what they can do. */
export function YellowCardAlert({ visible = false, data }: Props) {
  if (!visible || !data) return null;
  const { title, body, moreInfo, button } = data;

  function openInfo(url: string) {
    Analytics.track(Events.MEP.INTENTION_SEEMORE_MEP);
    void openExternalUrl(url);
  }
  return (
    <View accessibilityLiveRegion="polite" style={styles.card} testID="yellowCardAlert">
      <Title text={title} />
      <BodyText text={body} />
      {moreInfo ? (
        <BodyText
          accessibilityRole="link"
          onPress={() => openInfo(moreInfo.url)}
          style={styles.link}
          text={moreInfo.label}
        />
      ) : null}
      {button?.onPress ? <MyButton label={button.label} onPressButton={button.onPress} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 4,
    padding: 16,
    marginBottom: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderYellow,
    backgroundColor: Colors.lightYellow,
  },
  link: { textDecorationLine: 'underline' },
});
