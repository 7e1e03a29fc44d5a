/** A phone's own stack: pages slide in, and a swipe from the edge goes back. */
export { createNativeStackNavigator } from '@react-navigation/native-stack';
