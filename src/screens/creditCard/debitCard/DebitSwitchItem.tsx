import { StyleSheet } from 'react-native';

import { ListItem2, Switch } from '@/components';
import type { PictureName } from '@/theme/drawings/DrawingName';

import { DebitCardActions } from './DebitCardActions';
import { PictureTile } from './PictureTile';

type Props = {
  title: string;
  didi: PictureName;
  /** Whether the switch is on. Its owner flips it. */
  hidden: boolean;
  onPress: () => void;
};

/** Something of a debit card that is on or off. */
export const DebitSwitchItem = ({ title, didi, hidden, onPress }: Props) => (
  <DebitCardActions>
    <ListItem2
      title={title}
      left={<PictureTile name={didi} />}
      right={<Switch accessibilityLabel={title} active={hidden} onToogle={onPress} />}
      style={styles.row}
    />
  </DebitCardActions>
);

const styles = StyleSheet.create({ row: { paddingLeft: 12 } });
