import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';

import { Image, TextView, Touchable, useLargeLetters } from '@/components';
import { Movable } from '@/components/modals/Movable';
import { HOME, type MovableHandle } from '@/components/modals/MovableHandle';
import { CryptoLearning } from '@/constants/Constants';
import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import type { CryptoLearningNote } from '@/services/CryptoService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { CryptoNavigation } from '../CryptoStackParams';
import { fadeTime, unseen } from './fade';
import { NoteBackdrop } from './NoteBackdrop';
import { noteColors } from './noteColors';
import { ReadingTime } from './ReadingTime';

type Props = { note: CryptoLearningNote; position: number };

/** The card that opens a note. */
export function CryptoLearningCard({ note, position }: Props) {
  const navigation = useNavigation<CryptoNavigation>();
  const width = useLargeLetters() ? '65%' : '50%'; // so that no word of the title breaks
  const time = useRef<MovableHandle>(null);
  const { title, learningType, readingTime } = note;
  const { imageUrl } = CryptoLearning[learningType];
  const backgroundColor = noteColors.waves[position % 2 === 1 ? 1 : 0];

  useFocusEffect(() => {
    time.current?.travel(HOME, fadeTime(), 'enter');
    return () => time.current?.place(unseen);
  });

  function open() {
    Analytics.track({ ...Events.CRYPTO.NOTA_INF_CRIPTO, param: { tituloNota: title } });
    navigation.navigate('LearningCryptoScreen', {
      title,
      item: { ...note, id: position, backgroundColor, imageUrl },
    });
  }

  return (
    <Touchable onPress={open} style={styles.card} testID={`CryptoMainScreen.touch${learningType}`}>
      <View style={StyleSheet.absoluteFill} nativeID={`item.${position}.image`}>
        <NoteBackdrop>
          <Path d="M120 160C168 152 176 96 228 92S300 60 344 24V160Z" fill={backgroundColor} />
        </NoteBackdrop>
      </View>
      <View style={[styles.words, { width }]}>
        <TextView
          semiBold
          maxFontSizeMultiplier={1.5}
          size={FontSizes.fontBigMedium2}
          color={Colors.white}
          text={title}
        />
        <Movable handle={time} start={unseen}>
          <ReadingTime minutes={readingTime} />
        </Movable>
      </View>
      <View style={styles.picture}>
        <Image name={imageUrl} width="100%" height="100%" />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', minHeight: 160, borderRadius: 8, overflow: 'hidden' },
  words: { justifyContent: 'center', gap: 8, paddingVertical: 16, paddingLeft: 16 },
  picture: { flex: 1, height: 160, alignSelf: 'flex-end' },
});
