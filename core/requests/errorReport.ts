/*
 * Posts a report about a failed request to the error service. `trackingSaveErrors` gathers the
 * request, the response or error, the step durations, the screens visited and a lasting tracking
 * id, while device and network details travel as headers. It calls `fetch` directly, so a report
 * that fails doesn't cause another report. Such a failure is only logged.
 */
import { Platform } from 'react-native';

import { deviceInfo } from '@/platform/deviceInfo';
import { networkState } from '@/platform/network';

import { configuracionAmbiente, settings, specialFeatures } from '../environment';
import { getStringFromAsyncStorage, setStringFromAsyncStorage, uuidv4 } from '../store';
import type { Headers } from './types';

/** Durations in milliseconds. Steps that were not reached are missing. */
export interface StepTimes {
  totalTimeST?: number;
  totalTimeJWE?: number;
  totalTimeFetch?: number;
}

/**
 * The request body has no field here, so it can't end up in a report. Whether `response` is set
 * decides the text of `saveIn`.
 */
interface FailedRequest {
  url: string;
  method: string;
  headers: Headers;
  times: StepTimes;
  response?: Response;
  error?: Partial<Error>;
}

const KEY_TRACKING = 'trackingSessionId';
/**
 * Entries must be in lower case, because header names are lowered before the comparison: `APIuser`
 * is matched as `apiuser`.
 */
const CREDENTIALS = ['authorization', 'apiuser', 'aplicationcod', 'codaplicacion', 'idpeticion'];

/**
 * Until a getter is set, reports have an empty navigation stack.
 */
let getRouteStack: () => string[] = () => [];

export function setRouteStackGetter(fn: () => string[]): void {
  getRouteStack = fn;
}

/**
 * The id is created for the first report and then stored, so later reports can be linked to it.
 */
async function getTrackingSession(): Promise<string> {
  const stored = await getStringFromAsyncStorage(KEY_TRACKING);
  if (stored) return stored;
  const session = uuidv4();
  await setStringFromAsyncStorage(KEY_TRACKING, session);
  return session;
}

async function deviceRecord() {
  const device = await deviceInfo();
  return {
    Mode: specialFeatures.mode,
    OS: Platform.OS,
    deviceName: device.name,
    systemVersion: device.systemVersion,
    buildId: device.buildId,
    product: device.product,
    version: device.appVersion,
    buildNumber: device.appBuild,
    brand: device.brand,
    deviceId: device.model,
    deviceType: device.type,
    firstInstallTime: device.firstInstallTime,
    manufacturer: device.manufacturer,
    version_text: configuracionAmbiente.VERSION_TEXT,
  };
}

/** Returns JSON for an HTTP header, which has to be ASCII. The phone's name can contain other characters. */
const headerJson = (value: unknown) =>
  JSON.stringify(value).replace(/[^ -~]/g, (char) => `\\u${char.charCodeAt(0).toString(16).padStart(4, '0')}`);

/**
 * Reads the text first, because a body can be read only once. An HTML error page is therefore kept
 * as a string.
 */
async function readBody(response: Response): Promise<unknown> {
  const text = await response.text();
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * Adds the total and converts to seconds: 120 ms and 1500 ms become "0.12 Seg" and "1.50 Seg",
 * with "1.62 Seg" as `totalTimeAll`.
 */
function formatSeconds(times: StepTimes) {
  const steps = { ...times, totalTimeAll: Object.values(times).reduce((sum, time) => sum + time, 0) };
  return Object.fromEntries(Object.entries(steps).map(([name, time]) => [name, `${(time / 1000).toFixed(2)} Seg`]));
}

export async function trackingSaveErrors({
  url,
  method,
  headers,
  times,
  response,
  error,
}: FailedRequest): Promise<void> {
  try {
    // Cloned before the first `await`, because the caller goes on to read the response.
    const copy = response?.clone();
    const trackingSessionId = await getTrackingSession();
    const safeHeaders = Object.entries(headers).filter(([name]) => !CREDENTIALS.includes(name.toLowerCase()));
    // `JSON.stringify` drops undefined fields, so a report without a response has no
    // `response_status`.
    const report = {
      url,
      configRequest: { method, headers: Object.fromEntries(safeHeaders) },
      errorResponse: copy ? await readBody(copy) : 'withoutResponse',
      trackingSessionId,
      navigationStack: getRouteStack(),
      userSessionId: await getStringFromAsyncStorage('userSessionId'),
      error: error && { name: error.name, message: error.message },
      times: formatSeconds(times),
      response_status: response?.status,
      saveIn: response
        ? 'fetchWithMiddleware try, invalid ResponseCode or response status'
        : 'fetchWithMiddleware catch error',
    };
    await fetch(`${settings.ERRORS_URL}/receiveErrors`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        trackingSessionId,
        typeApp: 'EPS',
        deviceInfo: headerJson(await deviceRecord()),
        networkData: headerJson(await networkState()),
      },
      body: JSON.stringify(report),
    });
  } catch (failure) {
    console.log('trackingSaveErrors:', (failure as Error).name);
  }
}
