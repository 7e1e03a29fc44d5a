import { Image, StyleSheet, View } from 'react-native';

import { SecondLine, Title, Touchable, Zivu } from '@/components';
import { StepCircle } from '@/components/progress/StepCircle';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

type PhotoStatus = 'inProgress' | 'pending' | 'finished';

type Props = {
  step?: string;
  title: string;
  description: string;
  /** The photo, once it is taken. */
  image?: string | undefined;
  status?: PhotoStatus;
  shape?: 'square' | 'circle';
  onPress: () => void;
};

/** A card for one of the photos to take. It can only be pressed when it is that photo's turn. */
export function PhotoStepCard({
  step = '1',
  title,
  description,
  image,
  status = 'inProgress',
  shape = 'square',
  onPress,
}: Props) {
  const isOpen = status === 'inProgress';
  return (
    <Touchable
      disabled={!isOpen}
      onPress={onPress}
      style={[
        styles.card,
        isOpen ? GlobalStyles.card : styles.flat,
        status === 'finished' && styles.finished,
      ]}
      testID={`PhotoStepCard.${step}`}
    >
      <View style={styles.row}>
        <StepCircle
          step={Number(step)}
          size={36}
          disabled={status === 'pending'}
          checked={status === 'finished'}
        />
        <Title text={title} style={styles.title} />
        {image ? <Image source={{ uri: image }} style={styles[shape]} /> : null}
      </View>
      {isOpen ? (
        <>
          <SecondLine text={description} />
          <View style={styles.take}>
            <Zivu name="camera" size={20} color={Colors.dodgerBlue} />
            <Title color={Colors.dodgerBlue} text={`  ${getText('openingHelp.takePhoto')}`} />
          </View>
        </>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, backgroundColor: Colors.white },
  flat: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: Colors.borderGrey },
  finished: { opacity: 0.8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 46 },
  title: { flex: 1 },
  square: { width: 73.6, height: 46, borderRadius: 4 },
  circle: { width: 46, height: 46, borderRadius: 23 },
  take: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
});
