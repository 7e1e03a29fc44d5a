import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { CodeCamera } from '@/components/cameras/CodeCamera';
import { TextView } from '@/components/texts/TextView';

export default function Section() {
  const [seen, setSeen] = useState('');
  const [readsEveryKind, setReadsEveryKind] = useState(false);
  const [isLit, setIsLit] = useState(false);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.camera}>
        <CodeCamera
          key={String(readsEveryKind)}
          onCode={setSeen}
          readsEveryKind={readsEveryKind}
          isLit={isLit}
          refused={<TextView text="Sin acceso a la cámara" />}
        />
      </View>
      <TextView testID="seen" text={seen} />
      <MyButton label="Linterna" onPressButton={() => setIsLit(!isLit)} />
      <MyButton
        inverted
        label={readsEveryKind ? 'Solo QR' : 'Todos los códigos'}
        onPressButton={() => setReadsEveryKind(!readsEveryKind)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, padding: 16 }, camera: { aspectRatio: 1 } });
