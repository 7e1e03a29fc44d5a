import { hide } from 'expo-splash-screen';
import { Component, type ErrorInfo, type ReactNode } from 'react';

import { crashReports } from '@/platform/crashReports';
import { endSession } from '@/services/session/endSession';

import { CrashPage } from './CrashPage';

/**
 * A fault while drawing takes down everything that is drawn. Then the session ends as well, since nobody sees any more
 * what it is doing, and the customer can begin anew.
 */
export class RootBoundary extends Component<{ children: ReactNode }, { crashed: boolean }> {
  override state = { crashed: false };

  static getDerivedStateFromError() {
    return { crashed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    hide(); // the splash, if the fault came first
    endSession();
    // Without its message, which may quote what the customer typed or the bank sent.
    crashReports.recordError(`${error.name}${componentStack ?? ''}`);
  }

  override render() {
    if (!this.state.crashed) return this.props.children;
    return <CrashPage onContinue={() => this.setState({ crashed: false })} />;
  }
}
