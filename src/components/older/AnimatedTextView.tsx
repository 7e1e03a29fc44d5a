import { Animated } from 'react-native';

import { TextView } from '@/components/texts/TextView';

/** A text whose `style` may hold animated values. */
export const AnimatedTextView = Animated.createAnimatedComponent(TextView);
