import { RefreshControl } from 'react-native';

import { Colors } from '@/theme/Colors';

import type { RefreshAreaProps } from './RefreshArea.types';

/** Reloads a list when it is pulled down. The control's spinner disappears at once, because the list has a loader. */
export const RefreshArea = ({ onRefresh, children }: RefreshAreaProps) =>
  children(<RefreshControl refreshing={false} onRefresh={onRefresh} colors={[Colors.dodgerBlue]} />);
