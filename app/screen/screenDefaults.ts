import type { StringConstants } from '@/core/store';
import { loadParameters } from '@/services/parameters';

/**
 * What every screen is given. `stringConstants` holds the server's parameters alone, as they were last loaded,
 * and nothing before: `useParameters` puts the built-in values behind them.
 */
export let ScreenDefaultProps: { readonly stringConstants: StringConstants } = { stringConstants: {} };

/** Reaches the screens that are created from now on. */
export function setStringConstants(stringConstants: StringConstants): void {
  ScreenDefaultProps = { stringConstants };
}

async function load() {
  const loaded = await loadParameters();
  if (loaded) setStringConstants(loaded.parameters);
  return loaded;
}

let underway: ReturnType<typeof load> | undefined;

/** Fetches the insurer's parameters for the screens to come. Without an answer these go by what there was before. */
export function refreshParameters() {
  underway ??= load().finally(() => {
    underway = undefined;
  });
  return underway;
}

/**
 * The server's parameters for a screen that goes by its switches. They are fetched now if they could not be before:
 * one answer that was lost at the start would otherwise keep the screen closed until the next one.
 */
export async function serverParameters(): Promise<StringConstants> {
  if (Object.keys(ScreenDefaultProps.stringConstants).length === 0) await refreshParameters();
  return ScreenDefaultProps.stringConstants;
}
