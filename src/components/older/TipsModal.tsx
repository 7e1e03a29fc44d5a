import { Image, StyleSheet } from 'react-native';

import { MyModal } from '@/components/modals/MyModal';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';

type Props = {
  visible: boolean;
  /** One line each. */
  tips: readonly string[];
  text: string;
  /** URL of a picture that shows how to take the photo. */
  uri: string;
  handleCancel: () => void;
};

/** A modal with tips for a good photo. */
export const TipsModal = ({ visible, tips, text, uri, handleCancel }: Props) => (
  <MyModal visible={visible} handleCancel={handleCancel} closeLabel={getText('close')} testID="TipsModal">
    <Heading align="center" accessibilityRole="header" text={text} />
    <Image accessible={false} source={{ uri }} resizeMode="contain" style={styles.picture} />
    {tips.map((tip) => (
      <BodyText key={tip} text={`• ${tip}`} />
    ))}
  </MyModal>
);

const styles = StyleSheet.create({ picture: { height: 160, marginVertical: 16 } });
