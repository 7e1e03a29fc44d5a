import { Animated } from 'react-native';

import { prefersReducedMotion } from '@/platform/reducedMotion';

import type { MapCamera, MapRegion, Size } from './MapView.types';
import { type FlatPoint, type FlatView, flatten, regionOf, worldSize } from './mercator';

/** A rendered part of the map. A finger only shifts and scales it, until it no longer covers the window. */
export type MapScene = {
  view: FlatView;
  shift: Animated.ValueXY;
  scale: Animated.Value;
  /** The inverse of `scale`, which keeps markers at their size. */
  unscale: Animated.AnimatedInterpolation<number>;
};

/** How much is rendered beyond each edge of the window, as a share of its size. */
export const SPARE = 0.4;

export const CLOSEST = 18;
const FARTHEST = 3;
/** How long the map glides on after a flick. */
const GLIDE_MS = 450;
/** Minimum speed of a flick, in points per millisecond. */
const THROW = 0.15;

export function sceneOf(view: FlatView): MapScene {
  const scale = new Animated.Value(1);
  return { view, scale, shift: new Animated.ValueXY(), unscale: Animated.divide(1, scale) };
}

export const viewOf = (camera: MapCamera): FlatView => ({ ...flatten(camera), zoom: camera.zoom });

const between = (least: number, value: number, most: number) => Math.min(most, Math.max(least, value));

const bounded = ({ x, y, zoom }: FlatView): FlatView => ({
  x: between(0, x, 1),
  y: between(0, y, 1),
  zoom: between(FARTHEST, zoom, CLOSEST),
});

const slowingDown = (time: number) => 1 - (1 - time) ** 3;

/** Returns the view after a part of the way. The destination stays in view while the zoom changes. */
function onTheWay(from: FlatView, to: FlatView, part: number): FlatView {
  const zoom = from.zoom + (to.zoom - from.zoom) * part;
  const extent = (at: number) => 2 ** -at;
  const left =
    Math.abs(from.zoom - to.zoom) < 0.01
      ? 1 - part
      : (extent(zoom) - extent(to.zoom)) / (extent(from.zoom) - extent(to.zoom));
  return { x: to.x + (from.x - to.x) * left, y: to.y + (from.y - to.y) * left, zoom };
}

type Owner = {
  draw: (scene: MapScene) => void;
  onRest: (region: MapRegion) => void;
};

/** Moves a map, and renders it again only when needed. */
export function createMapMover(first: MapScene, { draw, onRest }: Owner) {
  let scene = first;
  let view = first.view;
  let size: Size = { width: 0, height: 0 };
  let frame: number | undefined;
  /** The destination of the current animation. */
  let goal: FlatView | undefined;

  function redraw() {
    if (scene.view === view) return;
    scene = sceneOf(view);
    draw(scene);
  }

  function place(next: FlatView) {
    const { zoom } = view;
    view = bounded(next);
    const scale = 2 ** (view.zoom - scene.view.zoom);
    const world = worldSize(view.zoom);
    const shift = { x: (scene.view.x - view.x) * world, y: (scene.view.y - view.y) * world };
    const isCovered =
      scale > 0.7 &&
      scale < 1.5 &&
      Math.abs(shift.x) < (size.width * SPARE) / 2 &&
      Math.abs(shift.y) < (size.height * SPARE) / 2;
    if (!isCovered) return redraw();
    scene.shift.setValue(shift);
    if (view.zoom !== zoom) scene.scale.setValue(scale); // moves every marker
  }

  function stop() {
    if (frame !== undefined) cancelAnimationFrame(frame);
    frame = undefined;
    goal = undefined;
  }

  function rest() {
    stop();
    redraw();
    if (size.width > 0) onRest(regionOf(view, size));
  }

  function travel(to: FlatView, duration = 300) {
    stop();
    const from = view;
    const end = bounded(to);
    goal = end;
    const start = performance.now();
    const step = () => {
      const time = prefersReducedMotion() ? 1 : Math.min(1, (performance.now() - start) / duration);
      place(onTheWay(from, end, slowingDown(time)));
      if (time < 1) frame = requestAnimationFrame(step);
      else rest();
    };
    step();
  }

  return {
    view: () => view,
    place,
    stop,
    rest,
    travel,

    resize(window: Size) {
      size = window;
      if (!goal) rest(); // an animation calls `rest` itself at its end
    },

    /** Moves the view by this many points. */
    travelBy(x: number, y: number) {
      const from = goal ?? view;
      const world = worldSize(from.zoom);
      travel({ ...from, x: from.x + x / world, y: from.y + y / world });
    },

    /** Zooms in or out. The place at `at`, in points from the centre, doesn't move. */
    zoomBy(steps: number, at: FlatPoint = { x: 0, y: 0 }) {
      const from = goal ?? view;
      const zoom = between(FARTHEST, from.zoom + steps, CLOSEST);
      const nearer = 1 / worldSize(from.zoom) - 1 / worldSize(zoom);
      travel({ x: from.x + at.x * nearer, y: from.y + at.y * nearer, zoom });
    },

    /** Lets the map glide on when a finger leaves it at this speed, in points per millisecond. */
    release(x: number, y: number) {
      if (Math.hypot(x, y) < THROW || prefersReducedMotion()) return rest();
      const way = GLIDE_MS / 3 / worldSize(view.zoom);
      travel({ ...view, x: view.x - x * way, y: view.y - y * way }, GLIDE_MS);
    },
  };
}

export type MapMover = ReturnType<typeof createMapMover>;
