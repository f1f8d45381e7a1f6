import { useRef, useState } from 'react';

/** `isBusy` alone is not enough, because a second tap can come before the next render. */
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
