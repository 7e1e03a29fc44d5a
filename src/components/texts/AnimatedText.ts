import Animated from 'react-native-reanimated';

/** In a file of its own, so that a page without moving letters doesn't load the animation library for them. */
export const AnimatedText = Animated.Text;
