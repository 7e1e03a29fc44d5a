import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { noteColors } from './noteColors';

/** The dark ground of a note. Words stay on its left side, where they can be read. */
export const NoteBackdrop = ({ children }: { children?: ReactNode }) => (
  <Svg
    viewBox="0 0 344 160"
    preserveAspectRatio="none"
    width="100%"
    height="100%"
    style={StyleSheet.absoluteFill}
  >
    <Path d="M0 0H344V160H0Z" fill={noteColors.base} />
    <Path d="M96 0H236L140 160H0Z" fill={noteColors.band} />
    {children}
  </Svg>
);
