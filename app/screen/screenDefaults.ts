import { dedupeInFlight } from '@/core/dedupeInFlight';
import { getStringConstants, GlobalData, type StringConstants } from '@/core/store';
import { type LoadedParameters, loadParameters } from '@/services/parameters';

/**
 * The insurer's parameters (texts and settings) for new screens. `stringConstants` only contains the server's values,
 * and is empty until they are loaded or read from the phone. `useParameters` falls back to the built-in values.
 */
export let ScreenDefaultProps: { readonly stringConstants: StringConstants } = { stringConstants: {} };

/** Only affects screens that are created afterwards. */
export function setStringConstants(stringConstants: StringConstants): void {
  ScreenDefaultProps = { stringConstants };
}

/** Makes new screens use the parameters saved by an earlier start of the app. Returns whether there are any. */
export async function loadSavedParameters(): Promise<boolean> {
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

/** The result of the latest load. Undefined if it has failed. */
let latestLoad: Promise<LoadedParameters | undefined> | undefined;

/** Fetches the insurer's parameters for new screens. If that fails, the previous ones stay in use. */
export function refreshParameters() {
  latestLoad = load();
  return latestLoad;
}

/**
 * Returns the server's current parameters, for screens that the insurer can switch on and off. If the latest load has
 * failed, they are fetched again. Otherwise, one lost response would keep such a screen off until the next sign-in.
 */
export async function serverParameters(): Promise<StringConstants> {
  if (!(await latestLoad)) await refreshParameters();
  return ScreenDefaultProps.stringConstants;
}
