import { type Ref, use, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { ViewProps } from 'react-native';

import { prefersReducedMotion } from '@/platform/reducedMotion';

import { ModalContext } from './ModalContext';
import { Movable } from './Movable';
import { HOME, type MovableHandle, type Place } from './MovableHandle';

type Way = { outside: Place; enter: number; leave: number };

const ways = {
  sheet: { outside: { y: 'height', opacity: 1 }, enter: 300, leave: 300 },
  /** For the card below a confirmation, slow enough to be noticed. */
  foot: { outside: { y: 'height', opacity: 1 }, enter: 500, leave: 300 },
  card: { outside: { y: 24, opacity: 0 }, enter: 250, leave: 250 },
  /** Leaves as slowly as the sheet: without the veil, a white sheet couldn't be told from a white page. */
  veil: { outside: { y: 0, opacity: 0 }, enter: 250, leave: 300 },
} satisfies Record<string, Way>;

const fade: Way = { outside: { y: 0, opacity: 0 }, enter: 150, leave: 150 };

type Props = ViewProps & { way: keyof typeof ways; handle?: Ref<MovableHandle> };

/** A view that moves in when its modal or page opens, and moves out when it closes. */
export function Glide({ way, handle, ...view }: Props) {
  const { shown } = use(ModalContext);
  const mover = useRef<MovableHandle>(null);
  const { outside, enter, leave } = prefersReducedMotion() ? fade : ways[way];
  useImperativeHandle(handle, () => mover.current as MovableHandle, []);
  useLayoutEffect(() => {
    if (shown) mover.current?.travel(HOME, enter, 'enter');
    else mover.current?.travel(outside, leave, 'leave');
  }, [shown, outside, enter, leave]);
  return <Movable {...view} handle={mover} start={outside} />;
}
