import {
  type ComponentRef,
  type RefObject,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';

import { type Curve, HOME, type MovableHandle, type MovableProps, type Place } from './MovableHandle';

const curves: Record<Curve, string> = {
  enter: 'cubic-bezier(0.2, 0, 0, 1)',
  leave: 'cubic-bezier(0.4, 0, 1, 1)',
};

function put({ style }: HTMLElement, { y, opacity }: Place) {
  const distance = y === 'height' ? '100%' : `${y}px`;
  style.transform = y === 0 ? 'none' : `translateY(${distance})`;
  style.opacity = String(opacity);
}

/** Animates a view by CSS transitions, so that it moves smoothly while JavaScript is busy. */
const createMover = (host: RefObject<ComponentRef<typeof View> | null>): MovableHandle => ({
  place(at) {
    const element = host.current as unknown as HTMLElement;
    element.style.transition = 'none';
    put(element, at);
  },
  travel(to, duration, curve) {
    const element = host.current as unknown as HTMLElement;
    element.getBoundingClientRect(); // forces a layout, or the browser would skip the transition
    element.style.transition = `transform ${duration}ms ${curves[curve]}, opacity ${duration}ms ${curves[curve]}`;
    put(element, to);
  },
});

export function Movable({ handle, start = HOME, ...view }: MovableProps) {
  const host = useRef<ComponentRef<typeof View>>(null);
  const [mover] = useState(() => createMover(host));
  const [firstPlace] = useState(start);
  useImperativeHandle(handle, () => mover, [mover]);
  useLayoutEffect(() => mover.place(firstPlace), [mover, firstPlace]);
  return <View {...view} ref={host} />;
}
