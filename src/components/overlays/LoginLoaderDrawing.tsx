import { StyleSheet, View } from 'react-native';

import { PictogramShapes } from '@/components/drawings/PictogramShapes';
import { Glide } from '@/components/modals/Glide';
import { getText } from '@/i18n/getText';
import { prefersReducedMotion } from '@/platform/reducedMotion';
import { Colors } from '@/theme/Colors';

import { Looping } from './Looping';
import { breathingPoint, glowingPoint, runningLight } from './loginLight';

const SIZE = 144;
const LIGHT = 14;
const ROUND_MS = 2000;

const letter = [
  {
    d: 'M49 36L88.6 36L88.6 118.8A57.6 57.6 0 0 0 146.2 176.4L214.6 176.4L214.6 216L146.2 216A97.2 97.2 0 0 1 49 118.8Z',
  },
];
const light = runningLight(SIZE);

/** The logo on a white page: a light runs along its L and makes its dot glow. */
export function LoginLoaderDrawing() {
  const still = prefersReducedMotion();
  return (
    <Glide
      way="veil"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={getText('spoken.loading')}
      style={styles.page}
    >
      <View style={styles.mark}>
        <PictogramShapes shapes={letter} tint={Colors.dodgerBlue} width={SIZE} height={SIZE} />
        <Looping moments={still ? breathingPoint : glowingPoint} duration={ROUND_MS} style={styles.point} />
        {!still && <Looping moments={light} duration={ROUND_MS} style={styles.light} />}
      </View>
    </Glide>
  );
}

const dot = (x: number, y: number, size: number) => ({
  position: 'absolute' as const,
  left: x - size / 2,
  top: y - size / 2,
  width: size,
  height: size,
  borderRadius: size / 2,
});

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  mark: { width: SIZE, height: SIZE },
  point: {
    ...dot((146.2 * SIZE) / 256, (118.8 * SIZE) / 256, (64.8 * SIZE) / 256),
    backgroundColor: Colors.mintyGreen,
  },
  light: { ...dot(0, 0, LIGHT), backgroundColor: Colors.mintyGreen },
});
