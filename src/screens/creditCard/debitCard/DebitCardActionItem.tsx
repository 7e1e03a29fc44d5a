import { StyleSheet } from 'react-native';

import { ListItem2 } from '@/components';
import type { PictureName } from '@/theme/drawings/DrawingName';

import { PictureTile } from './PictureTile';

type Props = {
  action: {
    title: string;
    didi: PictureName;
    /** It can't be done now. */
    hidden?: boolean;
  };
  onPress: () => void;
};

/** Something that can be done with a debit card. */
export const DebitCardActionItem = ({ action: { title, didi, hidden = false }, onPress }: Props) => (
  <ListItem2
    title={title}
    disabled={hidden}
    onPress={onPress}
    left={<PictureTile name={didi} faint={hidden} />}
    style={styles.row}
  />
);

const styles = StyleSheet.create({ row: { paddingLeft: 12 } });
