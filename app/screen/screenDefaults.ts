import { dedupeInFlight } from '@/core/dedupeInFlight';
import { getStringConstants, GlobalData, type StringConstants } from '@/core/store';
import { type LoadedParameters, loadParameters } from '@/services/parameters';

/**
 * What every screen is given. `stringConstants` holds the server's parameters alone, as they were last loaded or
 * saved, and nothing before: `useParameters` puts the built-in values behind them.
 */
export let ScreenDefaultProps: { readonly stringConstants: StringConstants } = { stringConstants: {} };

/** Reaches the screens that are created from now on. */
export function setStringConstants(stringConstants: StringConstants): void {
  ScreenDefaultProps = { stringConstants };
}

/** Has the screens to come begin with what an earlier start has saved. Answers whether there is something. */
export async function takeSavedParameters(): Promise<boolean> {
  const saved = await getStringConstants();
  if (Object.keys(saved).length === 0) return false;
  GlobalData.addStringConstants(saved);
  setStringConstants(saved);
  return true;
}

const load = dedupeInFlight(async () => {
  const loaded = await loadParameters();
  if (loaded) setStringConstants(loaded.parameters);
  return loaded;
});

/** Of the load that began last. One that failed has brought nothing. */
let latest: Promise<LoadedParameters | undefined> | undefined;

/** Fetches the insurer's parameters for the screens to come. Without an answer these go by what there was before. */
export function refreshParameters() {
  latest = load();
  return latest;
}

/**
 * The server's parameters for a screen that goes by its switches, as they are today. They are fetched now if they could
 * not be before: one answer that was lost would otherwise keep the screen closed until the next sign-in.
 */
export async function serverParameters(): Promise<StringConstants> {
  if (!(await latest)) await refreshParameters();
  return ScreenDefaultProps.stringConstants;
}
