import { dedupeInFlight } from '@/core/dedupeInFlight';
import { getStringConstants, GlobalData, type StringConstants } from '@/core/store';
import { type LoadedParameters, loadParameters } from '@/services/parameters';

/** Empty until the server's parameters are known. `useParameters` falls back to the built-in values. */
export let ScreenDefaultProps: { readonly stringConstants: StringConstants } = { stringConstants: {} };

/** Only affects screens that are created afterwards. */
export function setStringConstants(stringConstants: StringConstants): void {
  ScreenDefaultProps = { stringConstants };
}

/** Returns whether an earlier start of the app has saved parameters. */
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

let latestLoad: Promise<LoadedParameters | undefined> | undefined;

/** If this fails, the previous parameters stay in use. */
export function refreshParameters() {
  latestLoad = load();
  return latestLoad;
}

/** Loads again after a failure, or a screen that the insurer has switched on would stay off until the next sign-in. */
export async function serverParameters(): Promise<StringConstants> {
  if (!(await latestLoad)) await refreshParameters();
  return ScreenDefaultProps.stringConstants;
}
