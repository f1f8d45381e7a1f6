import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';

import { PressArea } from '@/design-system/PressArea';

import { DialogContent } from './DialogContent';

test('a dialog that is too long for the window says so until its end is in sight', () => {
  render(
    <DialogContent>
      <Text>Acepto</Text>
    </DialogContent>,
  );
  const scroller = screen.UNSAFE_getByType(ScrollView);
  const saysSo = () => screen.UNSAFE_queryByType(PressArea) !== null;
  fireEvent(scroller, 'layout', { nativeEvent: { layout: { height: 300 } } });
  const seen = [300, 500].map((height) => {
    act(() => scroller.props.onContentSizeChange(300, height));
    return saysSo();
  });
  fireEvent.scroll(scroller, { nativeEvent: { contentOffset: { y: 200 } } });
  expect([...seen, saysSo()]).toEqual([false, true, false]);
});
