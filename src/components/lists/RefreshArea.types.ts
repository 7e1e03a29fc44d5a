import type { ReactElement, ReactNode } from 'react';
import type { RefreshControlProps } from 'react-native';

export type RefreshAreaProps = {
  onRefresh: () => void;
  /** Draws the list, and gives it the control where there is one. */
  children: (control: ReactElement<RefreshControlProps> | undefined) => ReactNode;
};
