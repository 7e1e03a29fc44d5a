import { Animated } from 'react-native';

import { TextView } from './TextView';

/** A text whose `style` may hold animated values. */
export const AnimatedTextView = Animated.createAnimatedComponent(TextView);
