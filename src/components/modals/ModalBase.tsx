import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePressGuard } from '@/components/buttons/usePressGuard';
import { NetworkBanner } from '@/components/status/NetworkBanner';
import { useConnection } from '@/components/status/networkState';
import { isInBackground } from '@/platform/appState';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';

import { Glide } from './Glide';
import { ModalContext } from './ModalContext';
import { ModalWindow } from './ModalWindow';
import { addOpenModal } from './openModals';
import { TapAway } from './TapAway';
import { useLastWhile } from './useLastWhile';

/** Taps on the veil are ignored for this long: they may belong to the double tap that opened the modal. */
const ARRIVING_MS = 300;
/** Duration of the longest closing animation, and a little more for a busy phone. */
const LEAVING_MS = 330;

export type ModalBaseProps = {
  /** Set by the parent, which turns it off in `onClose`. */
  visible: boolean;
  /** Called once by the system's back, Escape or a tap on the veil. Without it, only the parent can close the modal. */
  onClose?: (() => void) | undefined;
  /** Called in place of `onClose` when a link is about to open another page. */
  onLink?: (() => void) | undefined;
  veilCloses?: boolean | undefined;
  veilColor?: string | undefined;
  /** Whether the page can be used while the modal closes. Not if a tap closes it: a double tap would hit the page. */
  freesEarly?: boolean | undefined;
  /** Called when the modal has left the screen. */
  onGone?: (() => void) | undefined;
  /** The modal's name for screen readers. */
  label?: string | undefined;
  testID?: string | undefined;
  /** Fills the screen above the veil. Put what should move in and out into a `Glide`. */
  children: ReactNode;
};

/** The base of every modal in the app. It is mounted only while open, so the latest one is on top. */
export function ModalBase({
  visible,
  onClose,
  onLink,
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

  const makeWay = useEffectEvent(() => (visible && onLink ? onLink() : close()));
  const isLeaving = useEffectEvent(() => !visible);
  useEffect(() => {
    if (gone) return;
    // A link that brings the customer back must not close it: it may say that an order was refused meanwhile.
    const isUnread = isInBackground() && Boolean(SessionStore.user.token);
    return addOpenModal({ close: isUnread ? noop : () => makeWay(), isLeaving: () => isLeaving() });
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
      <ModalContext
        value={{ isModal: true, shown: visible, close, tapAway: closable && veilCloses ? tapAway : noop }}
      >
        <Glide way="veil" style={[StyleSheet.absoluteFill, { backgroundColor: veilColor }]}>
          <TapAway style={styles.fill} />
        </Glide>
        <View
          collapsable={false} // otherwise Android rebuilds the content when the modal closes
          pointerEvents={visible ? 'box-none' : 'none'}
          style={styles.fill}
          testID={testID}
        >
          {content}
        </View>
        {offline ? <NetworkBanner /> : null}
      </ModalContext>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
