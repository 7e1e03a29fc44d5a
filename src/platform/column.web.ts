import { Dimensions, type ScaledSize } from 'react-native';

/** In a wide window the app is one column in the middle; `public/index.html` says how wide. */
const column = () => document.getElementById('root');

/** The distance from the window's left edge to the column, for positions that were measured in the window. */
export const columnLeft = () => column()?.offsetLeft ?? 0;

/** Makes React Native report the column's size as that of the window. */
export function keepToColumn(): void {
  const narrow = ({ window }: { window: ScaledSize }) => {
    window.width = column()?.clientWidth ?? window.width;
  };
  narrow({ window: Dimensions.get('window') });
  Dimensions.addEventListener('change', narrow); // added before any component's listener, so it runs first
}
