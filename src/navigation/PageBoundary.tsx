import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { Boundary } from '@/components/layout/Boundary';
import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';
import { navigationRef } from '@/utils/navigationRef';

import { goHome } from './goHome';
import { RetryPage } from './RetryPage';

/**
 * Replaces a page that can't be drawn, so that the customer stays logged in. Leads home rather than back, where the
 * confirmation of an order may be that has just been made.
 */
export const PageBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary instead={(retry) => <BrokenPage onRetry={retry} />}>{children}</Boundary>
);

function leaveForHome() {
  goHome();
  // The broken page may be part of the home, which would open as the customer left it.
  const accounts = { screen: 'Account', params: { screen: 'Account' } };
  navigationRef.dispatch(CommonActions.navigate('HomeStack', accounts));
}

function BrokenPage({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  const isHome = useRoute().name === 'Account';
  const home = { label: getText('crash.goHome'), onPress: leaveForHome };
  const back = { label: getText('back'), onPress: navigation.goBack };
  const exit = SessionStore.user.token ? !isHome && home : navigation.canGoBack() && back;
  return (
    <RetryPage
      title={getText('upps')}
      text={getText('crash.checkMovements')}
      exit={exit || undefined}
      onRetry={onRetry}
      testID="BrokenPage"
    />
  );
}
