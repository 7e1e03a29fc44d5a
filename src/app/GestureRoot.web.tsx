/** A browser needs no such view, and the gesture library would be a quarter of what the first screen loads. */
export { View as GestureRoot } from 'react-native';
