import { StyleSheet, View } from 'react-native';

import { BodyText, TextView } from '@/components';
import { usePageStart } from '@/components/texts/usePageStart';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { greet } from './greet';

const firstWord = (name: string) => name.trimStart().split(' ')[0]?.slice(0, 30) ?? '';

export function Greeting() {
  return (
    <View style={styles.texts}>
      <TextView
        {...usePageStart()}
        size={FontSizes.ten}
        color={Colors.white}
        text={greet(new Date())}
        testID="Greeting"
      />
      <BodyText
        medium
        lines={1}
        color={Colors.white}
        text={firstWord(SessionStore.user.firstName)}
        testID="UserName"
      />
    </View>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1 } });
