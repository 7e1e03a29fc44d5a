import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ContainerParent } from '@/components';
import { Colors } from '@/theme/Colors';

import type { CryptoScreenProps } from '../CryptoStackParams';
import { VideoReplayOverlay } from './VideoReplayOverlay';

/** Plays a video. At its end, the customer can play it again. */
export function CryptoVideoTutorialsScreen({ route }: CryptoScreenProps<'CryptoVideoTutorialsScreen'>) {
  const [hasEnded, setHasEnded] = useState(false);
  const player = useVideoPlayer(route.params.item.videoUrl);
  useEffect(() => player.play(), [player]); // browsers only play a video that is already on the page
  useEventListener(player, 'playToEnd', () => setHasEnded(true));

  function playAgain() {
    setHasEnded(false);
    player.replay();
  }

  return (
    <ContainerParent backgroundColor={Colors.brandBlue} testID="CryptoVideoTutorialsScreen">
      <VideoView nativeControls playsInline contentFit="contain" player={player} style={styles.film} />
      {hasEnded ? <VideoReplayOverlay onPress={playAgain} /> : null}
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ film: { flex: 1, width: '100%' } });
