import { useRef, useState } from 'react';
import { type GestureResponderEvent, PanResponder, type ViewInstance } from 'react-native';

import type { MapMover } from './createMapMover';
import { dragged, type Hold, holdOf } from './fingers';
import type { FlatPoint, FlatView } from './mercator';

/** Points that a finger may move during a press: Android's own limit. */
const TREMBLE = 8;
/** A finger that rests this long before it is lifted doesn't flick the map. */
const REST_MS = 80;
const DOUBLE_TAP_MS = 300;

/** Lets fingers and mouse drag a map, two fingers zoom it, and a double tap zoom in. */
export function useMapTouch(mover: MapMover) {
  const host = useRef<ViewInstance>(null);
  const [touch] = useState(() => {
    let middle: FlatPoint = { x: 0, y: 0 };
    let start: { view: FlatView; hold: Hold } | undefined;
    let hasMoved = false;
    let lastMove = 0;
    let lastTap = 0;

    /** Moves the map with the fingers. Starts afresh whenever one is added or lifted. */
    function take(event: GestureResponderEvent) {
      const hold = holdOf(event.nativeEvent.touches);
      if (!hold) return;
      if (start?.hold.fingers !== hold.fingers) start = { view: mover.view(), hold };
      else mover.place(dragged(start.view, start.hold, hold, middle));
    }

    const responder = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onStartShouldSetPanResponderCapture({ nativeEvent }) {
        mover.stop();
        hasMoved = false;
        host.current?.measureInWindow((x, y, width, height) => {
          middle = { x: x + width / 2, y: y + height / 2 };
        });
        return nativeEvent.touches.length > 1;
      },
      onMoveShouldSetPanResponderCapture(_, { dx, dy }) {
        hasMoved ||= Math.hypot(dx, dy) > TREMBLE;
        return hasMoved;
      },
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: take,
      onPanResponderMove(event, { dx, dy }) {
        if (!hasMoved && Math.hypot(dx, dy) <= TREMBLE && event.nativeEvent.touches.length < 2) return;
        hasMoved = true;
        lastMove = performance.now();
        take(event);
      },
      onPanResponderRelease({ nativeEvent }, { vx, vy }) {
        const now = performance.now();
        start = undefined;
        if (hasMoved) return now - lastMove > REST_MS ? mover.rest() : mover.release(vx, vy);
        const isSecond = now - lastTap < DOUBLE_TAP_MS;
        lastTap = isSecond ? 0 : now;
        if (isSecond) mover.zoomBy(1, { x: nativeEvent.pageX - middle.x, y: nativeEvent.pageY - middle.y });
        else mover.rest();
      },
      onPanResponderTerminate() {
        start = undefined;
        mover.rest();
      },
    });
    return {
      handlers: responder.panHandlers,
      /** Returns whether a drag has just ended. A mouse that dragged the map by a marker also clicks the marker. */
      hasJustDragged: () => performance.now() - lastMove < 100,
    };
  });
  return { host, ...touch };
}
