/** A phone's own tabs, which put away the pages that nobody sees. */
export { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
