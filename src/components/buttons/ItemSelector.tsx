import { StyleSheet } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { ListItem2 } from '@/components/lists/ListItem2';
import { Colors } from '@/theme/Colors';

type Props = {
  title: string;
  onPress: () => void;
  disabled?: boolean | undefined;
  testID?: string | undefined;
};

/** A row that opens a list to choose from. New code takes `ChoiceBox`. */
export function ItemSelector({ title, onPress, disabled = false, testID }: Props) {
  const tint = disabled ? Colors.grayAlto : Colors.mineShaft;
  return (
    <ListItem2
      title={title}
      onPress={onPress}
      disabled={disabled}
      right={<AppPicture name="down" size={24} tintColor={tint} />}
      style={styles.row}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ row: { backgroundColor: Colors.veryLightGrey, borderRadius: 8 } });
