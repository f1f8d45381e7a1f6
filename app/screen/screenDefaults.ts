import type { StringConstants } from '@/core/store';
import { loadParameters } from '@/services/parameters';

/**
 * What every screen is given. `stringConstants` holds the server's parameters alone, as they were last loaded,
 * and nothing when they could not be: `useParameters` puts the built-in values behind them.
 */
export let ScreenDefaultProps: { readonly stringConstants: StringConstants } = { stringConstants: {} };

/** Reaches the screens that are created from now on. */
export function setStringConstants(stringConstants: StringConstants): void {
  ScreenDefaultProps = { stringConstants };
}

/** Fetches the insurer's parameters for the screens to come. Without an answer these go by the built-in values. */
export async function refreshParameters() {
  const loaded = await loadParameters();
  setStringConstants(loaded?.parameters ?? {});
  return loaded;
}
