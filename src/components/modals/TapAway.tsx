import { use } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { getText } from '@/i18n/getText';
import { noop } from '@/utils/noop';

import { ModalContext } from './ModalContext';

/** Empty room in a modal: a tap on it closes, where the modal lets it. */
export function TapAway({ style }: { style?: StyleProp<ViewStyle> }) {
  const { tapAway } = use(ModalContext);
  const closes = tapAway !== noop;
  return (
    <Pressable
      accessibilityRole={closes ? 'button' : 'none'}
      accessibilityLabel={closes ? getText('close') : undefined}
      accessible={closes}
      focusable={false}
      onPress={tapAway}
      style={style}
    />
  );
}
