import { StyleSheet, View } from 'react-native';

import { AppPicture, BottomModalMultiple, ListItem2 } from '@/components';
import { modalsGone } from '@/components/modals/openModals';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';

type Props = { visible: boolean; onClose: () => void; onSelf: () => void; onOther: () => void };

/** A sheet that asks whether customers withdraw the cash themselves, or somebody else does. */
export function WhoExtractsSheet({ visible, onClose, onSelf, onOther }: Props) {
  function choose(next: () => void) {
    onClose();
    void modalsGone().then(next);
  }
  const picture = (name: PictureName) => <AppPicture name={name} size={24} tintColor={Colors.dodgerBlue} />;
  return (
    <BottomModalMultiple visible={visible} onClose={onClose} title={getText('WOC.selectAction')}>
      <View style={styles.rows}>
        <ListItem2
          chevron
          title={getText('WOC.forMe')}
          left={picture('extraccion')}
          onPress={() => choose(onSelf)}
        />
        <ListItem2
          chevron
          title={getText('WOC.forOther')}
          left={picture('add_user')}
          onPress={() => choose(onOther)}
        />
      </View>
    </BottomModalMultiple>
  );
}

const styles = StyleSheet.create({ rows: { paddingTop: 8, paddingBottom: 24 } });
