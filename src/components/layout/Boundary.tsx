import { Component, type ErrorInfo, type ReactNode } from 'react';

import { crashReports } from '@/platform/crashReports';
import { noop } from '@/utils/noop';

type Props = {
  children: ReactNode;
  /** What to show instead of children that can't be drawn. `retry` draws them anew. Default: nothing. */
  instead?: (retry: () => void) => ReactNode;
  onError?: () => void;
};

/** Keeps an error thrown while its children are drawn from taking the rest of the page, or of the app, with it. */
export class Boundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    const { onError = noop } = this.props;
    onError();
    // The message is left out: it may contain what the customer typed or the bank sent.
    crashReports.recordError(`${error.name}${componentStack ?? ''}`);
  }

  private retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.instead?.(this.retry) : this.props.children;
  }
}
