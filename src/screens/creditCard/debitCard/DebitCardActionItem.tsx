import { StyleSheet } from 'react-native';

import { ListItem2 } from '@/components';
import type { PictureName } from '@/theme/drawings/DrawingName';

import { PictureTile } from './PictureTile';

type Props = {
  action: {
    title: string;
    didi: PictureName;
    /** Whether the action is disabled. */
    hidden?: boolean;
  };
  onPress: () => void;
};

/** A row with an action for the debit card. */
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
