import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { noteColors } from './noteColors';

/** The dark background of a note. Its left side is plain, for the text. */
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
