import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePressGuard } from '@/components/buttons/usePressGuard';
import { NetworkBanner } from '@/components/status/NetworkBanner';
import { useConnection } from '@/components/status/networkState';
import { noop } from '@/utils/noop';

import { Glide } from './Glide';
import { ModalContext } from './ModalContext';
import { ModalWindow } from './ModalWindow';
import { addOpenModal } from './openModals';
import { TapAway } from './TapAway';
import { useLastWhile } from './useLastWhile';

/** While it arrives, a second tap on what opened it lands on the veil. */
const ARRIVING_MS = 300;
/** The longest way out, and a little for a busy phone. */
const LEAVING_MS = 330;

export type ModalBaseProps = {
  /** Held by the owner, who turns it off in `onClose`. */
  visible: boolean;
  /** The system's back, Escape and a tap on the veil ask for it, once. Without it nobody but the owner closes. */
  onClose?: (() => void) | undefined;
  veilCloses?: boolean | undefined;
  veilColor?: string | undefined;
  /** What lies under it can be used as soon as it leaves. With a button inside, its second tap would land there. */
  freesEarly?: boolean | undefined;
  /** It has left the screen. */
  onGone?: (() => void) | undefined;
  /** What a screen reader calls it. */
  label?: string | undefined;
  testID?: string | undefined;
  /** Fills the screen over the veil. What comes and leaves stands in a `Glide`. */
  children: ReactNode;
};

/** What every modal of the app stands on. It is there only while it is open, so the latest stands on top. */
export function ModalBase({
  visible,
  onClose,
  veilCloses = true,
  veilColor = 'rgba(0, 0, 0, 0.2)',
  freesEarly = false,
  onGone = noop,
  label,
  testID,
  children,
}: ModalBaseProps) {
  const [gone, setGone] = useState(!visible);
  const offline = useConnection() !== 'fine';
  if (visible && gone) setGone(false);
  const content = useLastWhile(visible, children);
  const guardedClose = usePressGuard(onClose ?? noop);
  const close = visible ? guardedClose : noop;
  const closable = onClose !== undefined && onClose !== noop;

  const shownAt = useRef(0);
  useEffect(() => {
    if (visible) shownAt.current = performance.now();
  }, [visible]);
  const tapAway = () => {
    if (performance.now() - shownAt.current >= ARRIVING_MS) close();
  };

  const askToClose = useEffectEvent(() => close());
  const isLeaving = useEffectEvent(() => !visible);
  useEffect(() => {
    if (!gone) return addOpenModal({ close: () => askToClose(), isLeaving: () => isLeaving() });
  }, [gone]);

  const leave = useEffectEvent(() => {
    setGone(true);
    onGone();
  });
  useEffect(() => {
    if (visible || gone) return;
    const timer = setTimeout(leave, LEAVING_MS);
    return () => clearTimeout(timer);
  }, [visible, gone]);

  if (gone && !visible) return null;
  return (
    <ModalWindow onBack={closable ? close : undefined} label={label} shown={visible} freesEarly={freesEarly}>
      <ModalContext value={{ shown: visible, close, tapAway: closable && veilCloses ? tapAway : noop }}>
        <Glide way="veil" style={[StyleSheet.absoluteFill, { backgroundColor: veilColor }]}>
          <TapAway style={styles.fill} />
        </Glide>
        <View pointerEvents={visible ? 'box-none' : 'none'} style={styles.fill} testID={testID}>
          {content}
        </View>
        {offline ? <NetworkBanner /> : null}
      </ModalContext>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
