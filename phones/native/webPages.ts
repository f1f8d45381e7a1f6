/*
 * Opens the web views of the app without a browser. `open` starts each view once, either running
 * the scripts of its HTML or fetching its address, and the results return to the app as events of
 * that view. Cookies are shared by the pages of one `WebPages` object.
 */
import type { Phone } from './phone';
import type { View } from './views';

/** Node.js can't import a script from a blob URL, so `PageURL` returns a data URL with the content. */
class PageBlob {
  readonly base64: string;
  constructor(parts: (string | ArrayBuffer)[]) {
    this.base64 = Buffer.concat(parts.map((part) => Buffer.from(part as string))).toString('base64');
  }
}
const PageURL = { createObjectURL: ({ base64 }: PageBlob) => `data:text/javascript;base64,${base64}` };

/** Scripts only run in pages that the app itself generates. External pages are only fetched. */
export class WebPages {
  private cookies = new Map<string, string>();
  private openedTags = new Set<number>();

  constructor(private phone: Phone) {}

  open(view: View) {
    if (view.name !== 'RNCWebView' || this.openedTags.has(view.tag)) return;
    // Renders replace views with copies that keep the tag, so the tag is what prevents a second
    // opening.
    this.openedTags.add(view.tag);
    const { html, baseUrl, uri } = view.props.newSource ?? view.props.source;
    const opened = html ? this.run(view, html, baseUrl) : this.load(view, uri);
    // `run` is async, so even a syntax error in a script arrives here as a rejection.
    opened.catch((error) => this.phone.fail('a web page', error));
  }

  private async run(view: View, html: string, url: string) {
    const { views, network } = this.phone;
    const postMessage = (data: string) => views.send(view, 'topMessage', { data, url, title: '', loading: false });
    const window: { ReactNativeWebView: object; onload?: () => unknown } = { ReactNativeWebView: { postMessage } };
    const globals = { window, document: this.document(), fetch: network.fetch, URL: PageURL, Blob: PageBlob };
    // Only tags without attributes match, so scripts with a `src` are left out.
    const scripts = [...html.matchAll(/<script>([\s\S]*?)<\/script>/g)].map(([, script]) => script);
    // The names become parameters that hide Node.js's own globals. The line break ends a trailing
    // comment, and the semicolon an unfinished statement.
    new Function(...Object.keys(globals), scripts.join('\n;'))(...Object.values(globals));
    await window.onload?.();
  }

  private document() {
    const { cookies } = this;
    return {
      get cookie() {
        return [...cookies].map((cookie) => cookie.join('=')).join('; ');
      },
      set cookie(text: string) {
        // Attributes are dropped: "a=1; path=/" stores "1" under "a".
        const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(text) ?? [];
        cookies.set(name, value);
      },
    };
  }

  private async load(view: View, url: string) {
    const { views, network } = this.phone;
    const page = { url, title: '', loading: false, canGoBack: false, canGoForward: false };
    const tell = (type: string, details: object) => views.send(view, type, { ...page, ...details });
    tell('topLoadingStart', { loading: true });
    try {
      const response = await network.fetch(url);
      const [, title = ''] = /<title>(.*?)<\/title>/s.exec(await response.text()) ?? [];
      // An error status is still followed by `topLoadingFinish`; only an exception leads to
      // `topLoadingError`.
      if (!response.ok) tell('topHttpError', { statusCode: response.status });
      tell('topLoadingFinish', { title });
    } catch (error) {
      tell('topLoadingError', { code: -2, description: String(error) });
    }
  }
}
