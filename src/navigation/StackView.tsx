/** A phone's own stack: pages slide in, and a swipe from the edge goes back. */
export { NativeStackView as StackView } from '@react-navigation/native-stack';
