import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SvgDocument } from '@/components/drawings/SvgDocument';
import { Colors } from '@/theme/Colors';

const LINES = 26;
const ripples = Array.from({ length: LINES }, (_, index) => {
  const bend = index % 2 ? 22 : -22;
  return `<path d="M-10 ${index * 9 - 10}q40 ${bend} 84 0t84 0 84 0 84 0 84 0 84 0"/>`;
}).join('');

const paper = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 358 168" preserveAspectRatio="xMidYMid slice">
  <linearGradient id="light" x2="1" y2="1"><stop stop-color="#F3F8FE"/><stop offset="1" stop-color="#CBDDF5"/></linearGradient>
  <rect width="358" height="168" fill="url(#light)"/>
  <g fill="none" stroke="${Colors.dodgerBlue}" stroke-opacity=".12">${ripples}</g>
</svg>`;

/** A background that looks like an identity document, so that applicants compare the data on it with their own. */
export const DocumentPaper = ({ children }: { children: ReactNode }) => (
  <View style={styles.paper}>
    <View style={StyleSheet.absoluteFill}>
      <SvgDocument source={paper} width="100%" height="100%" />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  paper: {
    gap: 8,
    padding: 16,
    borderTopWidth: 12,
    borderTopColor: '#BACFEE',
    borderRadius: 8,
    overflow: 'hidden',
  },
});
