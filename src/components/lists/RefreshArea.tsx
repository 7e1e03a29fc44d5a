import { RefreshControl } from 'react-native';

import { Colors } from '@/theme/Colors';

import type { RefreshAreaProps } from './RefreshArea.types';

/** A list that a finger pulls down to have it anew. The loader shows the work, so the sign goes at once. */
export const RefreshArea = ({ onRefresh, children }: RefreshAreaProps) =>
  children(<RefreshControl refreshing={false} onRefresh={onRefresh} colors={[Colors.dodgerBlue]} />);
