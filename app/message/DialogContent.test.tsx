/*
 * Feeds the sizes and the scroll position to `DialogContent` by hand, as no layout is measured in
 * a test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';

import { PressArea } from '@/design-system/PressArea';

import { DialogContent } from './DialogContent';

test('a dialog whose content does not fit shows a scroll button until the end is visible', () => {
  render(
    <DialogContent>
      <Text>Acepto</Text>
    </DialogContent>,
  );
  const scroller = screen.UNSAFE_getByType(ScrollView);
  const hasScrollButton = () => screen.UNSAFE_queryByType(PressArea) !== null;
  fireEvent(scroller, 'layout', { nativeEvent: { layout: { height: 300 } } });
  // With 300 visible, content of 300 fits. Content of 500 does not, since 300 is less than 500 -
  // 25. Scrolled by 200, the view ends at 500 and the button goes.
  const results = [300, 500].map((height) => {
    act(() => scroller.props.onContentSizeChange(300, height));
    return hasScrollButton();
  });
  fireEvent.scroll(scroller, { nativeEvent: { contentOffset: { y: 200 } } });
  expect([...results, hasScrollButton()]).toEqual([false, true, false]);
});
