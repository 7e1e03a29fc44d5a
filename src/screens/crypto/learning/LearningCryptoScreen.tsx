import { useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ContainerParent, MyButton } from '@/components';
import { Movable } from '@/components/modals/Movable';
import { HOME, type MovableHandle } from '@/components/modals/MovableHandle';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import type { CryptoScreenProps } from '../CryptoStackParams';
import { fadeTime, unseen } from './fade';
import { LearningNoteBody } from './LearningNoteBody';
import { LearningNoteHeader } from './LearningNoteHeader';

/** The page to read a note. */
export function LearningCryptoScreen({ navigation, route }: CryptoScreenProps<'LearningCryptoScreen'>) {
  const { item } = route.params;
  const text = useRef<MovableHandle>(null);
  useLayoutEffect(() => text.current?.travel(HOME, fadeTime(), 'enter'), []);
  return (
    <ContainerParent testID="LearningCryptoScreen">
      <ScrollView showsVerticalScrollIndicator={false}>
        <View nativeID={`item.${item.id}.image`}>
          <LearningNoteHeader note={item} height={250} />
        </View>
        <Movable handle={text} start={unseen} style={styles.text}>
          <LearningNoteBody content={item.content} />
          <MyButton
            label={getText('back')}
            backgroundColor={Colors.white}
            borderColor={Colors.newGreen}
            fontColor={Colors.greenGoal2}
            onPressButton={() => navigation.goBack()}
            styles={styles.back}
          />
        </Movable>
      </ScrollView>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ text: { padding: 16 }, back: { marginTop: 24, marginBottom: 16 } });
