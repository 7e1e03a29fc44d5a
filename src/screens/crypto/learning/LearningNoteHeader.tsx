import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Image, TextView, useLargeLetters } from '@/components';
import { Colors } from '@/theme/Colors';

import type { OpenedNote } from '../CryptoStackParams';
import { NoteBackdrop } from './NoteBackdrop';
import { ReadingTime } from './ReadingTime';

type Props = { note: OpenedNote; height: number };

/** The title of a note in large letters, above its text. */
export function LearningNoteHeader({ note, height }: Props) {
  const width = useLargeLetters() ? '65%' : '50%'; // so that no word of the title breaks
  return (
    <View style={[styles.header, { minHeight: height }]}>
      <NoteBackdrop />
      <Svg
        viewBox="0 0 410 90"
        preserveAspectRatio="xMaxYMax meet"
        width="100%"
        height={90}
        style={styles.wave}
      >
        <Path d="M0 90C70 86 120 44 200 46S330 40 410 0V90Z" fill={note.backgroundColor} />
      </Svg>
      <View style={[styles.words, { width }]}>
        <TextView bold accessibilityRole="header" size={26} color={Colors.white} text={note.title} />
        <ReadingTime minutes={note.readingTime} />
      </View>
      <View style={[styles.picture, { left: width }]}>
        <Image name={note.imageUrl} width="100%" height="100%" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', overflow: 'hidden' },
  wave: { position: 'absolute', right: 0, bottom: 0 },
  words: {
    justifyContent: 'flex-end',
    gap: 40,
    paddingTop: 16,
    paddingLeft: 16,
    paddingBottom: 28,
  },
  picture: { position: 'absolute', top: '20%', right: 0, bottom: 0, paddingHorizontal: '5%' },
});
