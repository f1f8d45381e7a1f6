import { useRef, useState } from 'react';

/** Does one thing at a time: a second tap can come before the first has locked its button. */
export function useBusy() {
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);

  async function run(work: () => Promise<unknown>): Promise<void> {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    await work().finally(() => {
      isRunning.current = false;
      setBusy(false);
    });
  }

  return { isBusy, run };
}
