import { StyleSheet } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { Glide } from './Glide';
import { ModalBase } from './ModalBase';
import { type Stories, StoriesPage } from './StoriesPage';

type Props = Stories & {
  visible: boolean;
  onPressButton?: (() => void) | undefined;
  /** Whether to leave out the button. */
  isMep?: boolean | undefined;
  /** Whether the button shows only on the last card, and leads to the tutorial. */
  hasButtonOnlyLastStep?: boolean | undefined;
};

/** Stories over the whole screen, which the cross and the system's back close. */
export function StoriesModal({
  visible,
  onPressButton = noop,
  isMep = false,
  hasButtonOnlyLastStep = false,
  ...stories
}: Props) {
  const last = stories.cards.length - 1;
  const renderFoot = (card: number) =>
    hasButtonOnlyLastStep && card !== last ? null : (
      <MyButton
        label={getText(hasButtonOnlyLastStep ? 'dolarMep.watchTutorial' : 'request')}
        onPressButton={onPressButton}
      />
    );
  return (
    <ModalBase visible={visible} onClose={stories.handleCancel} veilCloses={false} veilColor={Colors.white}>
      <Glide way="card" style={styles.fill}>
        <StoriesPage alwaysTurns {...stories} renderFoot={isMep ? undefined : renderFoot} />
      </Glide>
    </ModalBase>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
