/** On a computer, requests continue while the screen is off. */
export function useKeepScreenOn(): void {}
