import { hide } from 'expo-splash-screen';
import { Component, type ErrorInfo, type ReactNode } from 'react';

import { crashReports } from '@/platform/crashReports';
import { endSession } from '@/services/session/endSession';

import { CrashPage } from './CrashPage';

/**
 * Catches errors thrown while rendering, which unmount the whole app. Ends the session, which the customer can't see
 * any more, and shows a page from which they can start again.
 */
export class RootBoundary extends Component<{ children: ReactNode }, { crashed: boolean }> {
  override state = { crashed: false };

  static getDerivedStateFromError() {
    return { crashed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    hide(); // the splash screen, if it is still there
    endSession();
    // The message is left out: it may contain what the customer typed or the bank sent.
    crashReports.recordError(`${error.name}${componentStack ?? ''}`);
  }

  override render() {
    if (!this.state.crashed) return this.props.children;
    return <CrashPage onContinue={() => this.setState({ crashed: false })} />;
  }
}
