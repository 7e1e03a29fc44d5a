import { StyleSheet, View } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { ListItem2, type ListItem2Props } from '@/components/lists/ListItem2';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { noop } from '@/utils/noop';

import { Switch } from './Switch';

type Props = Omit<ListItem2Props, 'right' | 'title'> & {
  title: string;
  active?: boolean | undefined;
  onToogle?: (() => void) | undefined;
  /** A picture at the left. */
  didi?: PictureName | undefined;
};

/** A row of a list that turns something on and off. */
export function SwitchItem({ active = false, onToogle = noop, didi, title, left, ...row }: Props) {
  return (
    <ListItem2
      {...row}
      title={title}
      left={
        didi ? (
          <View style={styles.picture}>
            <AppPicture name={didi} size={24} />
          </View>
        ) : (
          left
        )
      }
      right={<Switch accessibilityLabel={title} active={active} onToogle={onToogle} />}
    />
  );
}

const styles = StyleSheet.create({ picture: { margin: 6 } });
