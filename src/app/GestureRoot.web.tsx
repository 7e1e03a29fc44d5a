/** A plain view: browsers don't need the gesture library, which would be a quarter of the first download. */
export { View as GestureRoot } from 'react-native';
