/*
 * Checks that an image that has failed once keeps its fallback.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Image } from './Image';

test('the fallback replaces a picture that fails to load, and stays even if the source changes', () => {
  const onError = jest.fn();
  const image = (uri: string) => (
    <Image src={{ uri }} onErrorSource={{ uri: 'fallback' }} alt="Foto" onError={onError} />
  );
  render(image('broken'));

  // The test renderer loads no pictures, so the failure is fired by hand.
  fireEvent(screen.getByLabelText('Foto'), 'error', {});
  // The failure is remembered apart from `src`, so a new source doesn't clear it.
  screen.rerender(image('another'));

  expect(screen.getByLabelText('Foto')).toHaveProp('source', { uri: 'fallback' });
  expect(onError).toHaveBeenCalledTimes(1);
});
