import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';

/**
 * A screen that begins its work when the customer first sees it. Under the end of an operation it would load what may
 * fail, and the error would lie over the good news.
 */
export const whenSeen = <Props extends object>(Screen: ComponentType<Props>) =>
  function SeenScreen(props: Props) {
    const isFocused = useIsFocused();
    const [isSeen, setSeen] = useState(isFocused);
    if (isFocused && !isSeen) setSeen(true);
    return isSeen ? <Screen {...props} /> : null;
  };
