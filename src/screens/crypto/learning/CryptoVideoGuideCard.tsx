import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';

import { Touchable, Zivu } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { CryptoGuide } from '@/services/CryptoService.types';
import { Colors } from '@/theme/Colors';

import type { CryptoNavigation } from '../CryptoStackParams';

/** The preview picture of a video, which opens it. */
export function CryptoVideoGuideCard({ guide }: { guide: CryptoGuide }) {
  const navigation = useNavigation<CryptoNavigation>();
  const title = getText(`crypto.guides.${guide.type}`);

  function play() {
    Analytics.track({ ...Events.CRYPTO.TUTORIAL_VIDEO_CRIPTO, param: { nombre: guide.type } });
    navigation.navigate('CryptoVideoTutorialsScreen', { item: guide, title });
  }

  return (
    <Touchable
      accessibilityLabel={title}
      onPress={play}
      style={styles.card}
      testID={`CryptoMainScreen.button${guide.videoUrl}`}
    >
      <Image source={{ uri: guide.imageUrl }} style={StyleSheet.absoluteFill} />
      <View>
        <Zivu name="play" size={24} color={Colors.white} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    width: 128,
    height: 192,
    padding: 8,
    borderRadius: 8,
    backgroundColor: Colors.brandBlue,
    overflow: 'hidden',
  },
});
