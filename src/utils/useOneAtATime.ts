import { useRef, useState } from 'react';

/** Guards against double presses: `runAlone` does nothing while earlier work is still running. */
export function useOneAtATime() {
  const [running, setRunning] = useState(false);
  const isRunning = useRef(false); // a second press can come before the state is drawn

  async function runAlone(work: () => Promise<unknown>): Promise<void> {
    if (isRunning.current) return;
    isRunning.current = true;
    setRunning(true);
    await work().finally(() => {
      isRunning.current = false;
      setRunning(false);
    });
  }

  return { running, runAlone };
}
