import { useState } from 'react';

/** The value while `on`, and after that the last one: what leaves the screen stays drawn until it is gone. */
export function useLastWhile<Value>(on: boolean, value: Value): Value {
  const [last, setLast] = useState(() => value);
  if (on && last !== value) setLast(() => value);
  return on ? value : last;
}
