import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import type { CryptoLearningNote } from '@/services/CryptoService.types';
import { Colors } from '@/theme/Colors';

import { CryptoLearningCard } from './CryptoLearningCard';

const STEP = 3;

/** The cards of the notes: a few at first, more on request. */
export function CryptoLearningList({ notes }: { notes: readonly CryptoLearningNote[] }) {
  const [shown, setShown] = useState(STEP);
  return (
    <View style={styles.list} testID="CryptoMainScreen.listLearning">
      {notes.slice(0, shown).map((note, position) => (
        <CryptoLearningCard key={note.learningType} note={note} position={position} />
      ))}
      {notes.length > shown ? (
        <MyButton
          label={getText('account.seeMore')}
          backgroundColor={Colors.white}
          borderColor={Colors.newGreen}
          fontColor={Colors.greenGoal2}
          onPressButton={() => setShown(shown + STEP)}
          styles={styles.more}
          testID="CryptoMainScreen.buttonSeeMore"
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 16 }, more: { marginTop: 0 } });
