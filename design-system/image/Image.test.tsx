import { fireEvent, render, screen } from '@testing-library/react-native';

import { Image } from './Image';

test('a picture that fails is replaced by the fallback, and keeps it when the source changes', () => {
  const onError = jest.fn();
  const draw = (uri: string) => (
    <Image src={{ uri }} onErrorSource={{ uri: 'fallback' }} alt="Foto" onError={onError} />
  );
  render(draw('broken'));

  fireEvent(screen.getByLabelText('Foto'), 'error', {});
  screen.rerender(draw('another'));

  expect(screen.getByLabelText('Foto')).toHaveProp('source', { uri: 'fallback' });
  expect(onError).toHaveBeenCalledTimes(1);
});
