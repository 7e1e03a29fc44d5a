/** The library's tabs, for phones. They detach hidden pages from the screen. */
export { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
