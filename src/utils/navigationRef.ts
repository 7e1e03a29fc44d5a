import { createNavigationContainerRef } from '@react-navigation/native';

/** The root navigation, for code outside screens: the end of a session, links. */
export const navigationRef = createNavigationContainerRef();
