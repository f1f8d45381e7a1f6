import type { StringConstants } from '@/core/store';

/**
 * What every screen is given. `stringConstants` holds the server's parameters alone, as they were last loaded,
 * and nothing when they could not be: `useParameters` puts the built-in values behind them.
 */
export let ScreenDefaultProps: { readonly stringConstants: StringConstants } = { stringConstants: {} };

/** Reaches the screens that are created from now on. */
export function setStringConstants(stringConstants: StringConstants): void {
  ScreenDefaultProps = { stringConstants };
}
