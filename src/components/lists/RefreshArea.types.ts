import type { ReactElement, ReactNode } from 'react';
import type { RefreshControlProps } from 'react-native';

export type RefreshAreaProps = {
  onRefresh: () => void;
  /** Renders the list with the control that reloads it, which is `undefined` in a browser. */
  children: (control: ReactElement<RefreshControlProps> | undefined) => ReactNode;
};
