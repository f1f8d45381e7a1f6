/*
 * Checks the page and the link handling that VideoPlayer gives its web view, by reading the props
 * of a mocked one and calling its handlers directly.
 */
import { render, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import * as links from './links';
import { VideoPlayer } from './videoPlayer';

// A string renders as a plain element that keeps its props, so no native view is needed.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue(true);

test('the player is embedded in a page of the insurer, and its links open outside the app', () => {
  render(<VideoPlayer url="https://videos.example/embed/a?&autoplay=0" title="Registro" site="https://portal.example" />);
  const { source, onLoad, onShouldStartLoadWithRequest: mayLoad } = screen.UNSAFE_getByType(WebView).props;
  expect(source.baseUrl).toBe('https://portal.example');
  expect(source.html).toContain('src="https://videos.example/embed/a?&autoplay=0"');

  expect(mayLoad({ url: 'https://portal.example/', isTopFrame: true })).toBe(true);
  // The order matters: before the page has loaded, a request of the top frame is the page itself
  // and is let through. Afterwards it is a link the member has followed, which is refused here and
  // passed to openUrl, while inner frames may still load.
  onLoad();
  expect(mayLoad({ url: 'https://videos.example/next', isTopFrame: false })).toBe(true);
  expect(openUrl).not.toHaveBeenCalled();
  expect(mayLoad({ url: 'https://videos.example/watch', isTopFrame: true })).toBe(false);
  expect(openUrl).toHaveBeenCalledWith('https://videos.example/watch');
});
