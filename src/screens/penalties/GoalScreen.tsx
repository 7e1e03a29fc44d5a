import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppPicture, BodyText, ContainerParent, PageTitle, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { HoldBack } from '@/navigation/HoldBack';
import { Colors } from '@/theme/Colors';

import { useGoalShot } from './useGoalShot';

const SPOTS = [0, 1, 2, 3, 4, 5] as const;
/** The picture's aspect ratio: its width divided by its height. */
const GOAL = 340 / 220;

/** Asks where to kick. */
export function GoalScreen() {
  const { ballClicked, handleBallClicked } = useGoalShot();
  const window = useWindowDimensions();
  const height = Math.min(0.3 * window.height, (window.width - 32) / GOAL);
  return (
    <ContainerParent
      withPaddingTop
      withPaddingBottom={false}
      backgroundColor={Colors.dodgerBlue}
      testID="GoalScreen"
    >
      <HoldBack while={ballClicked !== undefined} />
      <View style={styles.sky}>
        <View style={styles.words}>
          <PageTitle color={Colors.white} text={getText('penalties.goal.title')} />
          <BodyText align="center" color={Colors.white} text={getText('penalties.goal.subtitle')} />
        </View>
        <View style={[styles.goal, { height, width: height * GOAL }]}>
          <View style={StyleSheet.absoluteFill}>
            <AppPicture name="arco" width="100%" height="100%" />
          </View>
          {SPOTS.map((spot) => {
            const isChosen = spot === ballClicked;
            return (
              <View key={spot} style={styles.third}>
                <Touchable
                  accessibilityRole="radio"
                  accessibilityLabel={getText(`penalties.goal.spot.${spot}`)}
                  aria-checked={isChosen}
                  onPress={() => void handleBallClicked(spot)}
                  style={[styles.spot, isChosen && styles.chosen]}
                  testID={`GoalScreen.spot.${spot}`}
                >
                  <Zivu name={isChosen ? 'soccerBallGreen' : 'soccerBall'} size={32} />
                </Touchable>
              </View>
            );
          })}
        </View>
      </View>
      <View style={styles.grass}>
        <AppPicture name="ball" width={65} height={65} />
      </View>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  /** Drawn over the grass, so that the grass doesn't hide the feet of the goalposts. */
  sky: { zIndex: 1, minHeight: '50%' },
  words: { flexGrow: 1, justifyContent: 'center', gap: 8, padding: 16 },
  goal: {
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginBottom: -24,
    padding: 8,
  },
  third: { width: '33.3%', height: '50%', alignItems: 'center', justifyContent: 'center' },
  spot: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: 28,
    borderColor: Colors.transparent,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.greenGoal2 },
  grass: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.greenGoal },
});
