import { setTimeout as pause } from 'node:timers/promises';
import { inspect } from 'node:util';

import { type FindCallableModule, startApp } from './engine';
import { Files } from './files';
import { type NativeFunction, NativeModules } from './modules';
import { Network } from './network';
import { controlsCalled, fieldCalled, isSwitch, matches, routeOn, type TextMatcher, textsOn } from './screen';
import { type View, Views } from './views';
import { WebPages } from './webPages';

/** Data that stays on the phone when the app closes. */
interface PhoneData {
  store: Map<string, string>;
  files: Map<string, Buffer>;
  keychain: Map<string, unknown>;
}

export interface StartOptions {
  /** To reopen the app on the same phone, pass the `data` of the closed `Phone`. */
  data?: Partial<PhoneData>;
  /** Native functions to replace from the start, such as 'ExpoLocation.getCurrentPositionAsync'. */
  answers?: Record<string, NativeFunction>;
  isOnline?: boolean;
}

interface PhoneOptions extends StartOptions {
  platform: 'android' | 'ios';
  codeFile: string;
  sandbox: { url: string };
}

interface DayRange {
  minimumDate?: number;
  maximumDate?: number;
}

interface Dialog {
  title?: string;
  message?: string;
  buttons: { text: string; press(): void }[];
  days?: DayRange & { turnTo(time: number): void };
}

const WAIT_TIMEOUT_MS = 30_000;
const TOUCH_DURATION_MS = 50;
const PAUSE_AFTER_ACTION_MS = 200;

export class Phone {
  readonly isAndroid: boolean;
  readonly sandbox: PhoneOptions['sandbox'];
  readonly data: PhoneData;
  readonly files: Files;
  readonly calls: { name: string; args: unknown[] }[] = [];
  /** Open system dialogs. The last one is in front. */
  readonly dialogs: Dialog[] = [];
  /** Printed if a test fails. */
  readonly eventLog: string[] = [];
  /** Exceptions and console errors. */
  readonly errors: Error[] = [];
  isClosed = false;
  isInBackground = false;
  /** Timers that were due in the background, where Android stops them. They fire when the app returns. */
  readonly overdueTimers = new Map<NodeJS.Timeout, () => void>();
  isOnline: boolean;

  readonly network = new Network(this);
  readonly pages = new WebPages(this);
  readonly views = new Views(this);
  readonly modules: NativeModules;
  private findCallableModule: FindCallableModule;
  private started = Date.now();
  private lastScreen = '';
  private changes = 0;

  constructor({ platform, codeFile, sandbox, data, answers = {}, isOnline = true }: PhoneOptions) {
    this.isAndroid = platform === 'android';
    this.sandbox = sandbox;
    this.isOnline = isOnline;
    this.data = { store: new Map(data?.store), files: new Map(data?.files), keychain: new Map(data?.keychain) };
    this.files = new Files(this.data.files);
    this.modules = new NativeModules(this);
    for (const [name, answer] of Object.entries(answers)) this.answer(name, answer);
    this.findCallableModule = startApp(this, codeFile);
  }

  close() {
    this.isClosed = true;
  }

  note(kind: string, text = '') {
    const seconds = ((Date.now() - this.started) / 1000).toFixed(1);
    this.eventLog.push(`${seconds.padStart(6)}  ${kind.padEnd(8)} ${text}`);
  }

  fail = (where: string, error: unknown) => {
    const text = `${where}: ${typeof error === 'string' ? error : inspect(error)}`;
    this.note('ERROR', text);
    this.errors.push(Object.assign(new Error(text), { stack: text }));
  };

  /** All visible strings in the dialog, modal or screen in front. */
  get texts(): string[] {
    const dialog = this.dialogs.at(-1);
    if (!dialog) return textsOn(this.views);
    return [dialog.title, dialog.message, ...dialog.buttons.map(({ text }) => text)].filter(
      (text) => text !== undefined,
    );
  }

  get route() {
    return routeOn(this.views);
  }

  private screen = () => `${this.route}: ${this.texts.join(' | ')}`;

  private async find<Found>(search: () => Found | undefined | false, wanted: string): Promise<Found> {
    const end = Date.now() + WAIT_TIMEOUT_MS;
    for (;;) {
      if (this.errors[0]) throw this.errors[0];
      const found = search();
      if (found) {
        const screen = this.screen();
        if (screen !== this.lastScreen) this.note('screen', screen);
        this.lastScreen = screen;
        return found;
      }
      if (Date.now() > end) throw new Error(`Timed out waiting for ${wanted}. On the screen: ${this.screen()}`);
      await pause(30);
    }
  }

  /** Waits until a string is on the screen, or until a function returns a value. */
  until<Found>(wanted: TextMatcher | (() => Found | undefined)): Promise<Found | true> {
    const isThere = () => this.texts.some((text) => matches(text, wanted as TextMatcher));
    return this.find<Found | true>(typeof wanted === 'function' ? wanted : isThere, String(wanted));
  }

  at = (route: string) => this.find(() => this.route === route, `the route ${route}`);

  /** Presses a control by its label or text, or a button in a system dialog. */
  async press(name: TextMatcher, index = 0) {
    const press = await this.find(() => this.pressOf(name, index), `a control "${name}"`);
    this.note('press', String(name));
    await press();
    await pause(PAUSE_AFTER_ACTION_MS);
  }

  private pressOf(name: TextMatcher, index: number): (() => unknown) | undefined {
    const dialog = this.dialogs.at(-1);
    if (dialog) {
      const button = dialog.buttons.find(({ text }) => matches(text, name));
      return button && (() => this.dialogs.pop() && button.press());
    }
    const control = controlsCalled(this.views, name)[index];
    return control && (() => this.touch(control));
  }

  private async touch(control: View) {
    if (isSwitch(control)) {
      const { on, value = on } = control.props;
      return this.views.send(control, 'topChange', { value: !value });
    }
    const send = (type: string, isDown: boolean) => {
      const place = { pageX: 9, pageY: 9, locationX: 9, locationY: 9 };
      const touch = { identifier: 0, target: control.tag, timestamp: performance.now(), ...place };
      const touches = isDown ? [touch] : [];
      this.views.send(control, type, { ...touch, changedTouches: [touch], touches, targetTouches: touches });
    };
    send('topTouchStart', true);
    await pause(TOUCH_DURATION_MS);
    send('topTouchEnd', false);
  }

  async type(name: TextMatcher, text: string) {
    const field = await this.find(() => fieldCalled(this.views, name), `a field "${name}"`);
    this.note('type', `${name}: ${text}`);
    const typed = { text: text.slice(0, field.props.maxLength ?? undefined) };
    this.views.send(field, 'topFocus');
    this.views.send(field, 'topChange', { ...typed, eventCount: (this.changes += 1) });
    this.views.send(field, 'topEndEditing', typed);
    this.views.send(field, 'topBlur', typed);
    await pause(PAUSE_AFTER_ACTION_MS);
  }

  /** Selects a day such as '1990-05-12' in the system's date picker. Press "Confirmar" afterwards. */
  async pickDay(day: string) {
    const { minimumDate, maximumDate, turnTo } = await this.find(() => this.dayPicker(), 'a picker of a day');
    const [begin, end] = ['00:00', '23:59'].map((time) => new Date(`${day}T${time}`).getTime()) as [number, number];
    const isOffered = end >= (minimumDate ?? end) && begin <= (maximumDate ?? begin);
    if (!isOffered) throw new Error(`The picker does not offer ${day}.`);
    this.note('pick', day);
    turnTo(begin);
    await pause(PAUSE_AFTER_ACTION_MS);
  }

  private dayPicker(): Dialog['days'] {
    if (this.isAndroid) return this.dialogs.at(-1)?.days;
    const wheel = this.views.all().find(({ name }) => name === 'RNDateTimePicker');
    const turnTo = (timestamp: number) => this.views.send(wheel!, 'topChange', { timestamp });
    return wheel && { ...(wheel.props as DayRange), turnTo };
  }

  /** Sends a native view's event that no other function covers, such as 'topPress' of an 'RNMapsMarker'. */
  async send(viewName: string, type: string, event: object = {}, index = 0) {
    const find = () => this.views.all().filter(({ name }) => name === viewName)[index];
    const view = await this.find(find, `a view "${viewName}"`);
    this.note('send', `${type} of ${viewName}`);
    this.views.send(view, type, event);
    await pause(PAUSE_AFTER_ACTION_MS);
  }

  /** Sends an event that doesn't belong to a view. */
  emit = (name: string, event?: unknown) => {
    if (!this.isClosed) this.findCallableModule('RCTDeviceEventEmitter').emit!(name, event);
  };

  async back() {
    this.note('back');
    // System dialogs only close when a button is pressed.
    if (this.dialogs.length > 0) return;
    const modal = [...this.views.openModals.values()].at(-1);
    if (!this.isAndroid) await this.swipe();
    else if (modal) this.views.send(modal, 'topRequestClose');
    else this.emit('hardwareBackPress');
    await pause(PAUSE_AFTER_ACTION_MS);
  }

  /** If no modal is open, iOS removes the screen in front, and reports it to the app afterwards. */
  private async swipe() {
    const { openModals } = this.views;
    // A modal that is still closing also blocks the swipe.
    if (openModals.size > 0) await pause(2 * PAUSE_AFTER_ACTION_MS);
    const screens = this.views.all().filter(({ name }) => name === 'RNSScreen');
    const front = screens.at(-1)!;
    const mayGo = openModals.size === 0 && screens.length > 1 && front.props.gestureEnabled;
    if (mayGo) this.views.send(front, 'topDismissed', { dismissCount: 1 });
  }

  toBackground = () => this.changeState('background');

  toForeground = () => this.changeState('active');

  private async changeState(state: string) {
    this.note('app', state);
    this.isInBackground = state === 'background';
    this.emit('appStateDidChange', { app_state: state });
    for (const [timer, fire] of this.overdueTimers) setTimeout(() => this.overdueTimers.delete(timer) && fire());
    await pause(PAUSE_AFTER_ACTION_MS);
  }

  async setOnline(isOnline: boolean) {
    this.note('network', isOnline ? 'there' : 'gone');
    this.isOnline = isOnline;
    this.emit('netInfo.networkStatusDidChange', this.network.state());
    await pause(PAUSE_AFTER_ACTION_MS);
  }

  /** Replaces a native function, such as 'ExpoLocation.getCurrentPositionAsync'. */
  answer = (name: string, answer: NativeFunction) => this.modules.answer(name, answer);
}
