import { Dimensions, type ScaledSize } from 'react-native';

/** In a wide window the app is one column in the middle; `public/index.html` says how wide. */
const column = () => document.getElementById('root');

/** For what is measured in the window and placed in the column. */
export const columnLeft = () => column()?.offsetLeft ?? 0;

/** From now on who asks for the size of the window gets that of the column. */
export function keepToColumn(): void {
  const narrow = ({ window }: { window: ScaledSize }) => {
    window.width = column()?.clientWidth ?? window.width;
  };
  narrow({ window: Dimensions.get('window') });
  Dimensions.addEventListener('change', narrow); // the first to hear of it, before any component
}
