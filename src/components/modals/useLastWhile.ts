import { useState } from 'react';

/** Returns `value` while `on` is true, and its last value afterwards: a closing modal keeps its content. */
export function useLastWhile<Value>(on: boolean, value: Value): Value {
  const [last, setLast] = useState(() => value);
  if (on && last !== value) setLast(() => value);
  return on ? value : last;
}
