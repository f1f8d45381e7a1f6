/*
 * Checks the font family and weight that a text gets on each platform.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { Text } from '.';

// Puts back `Platform.OS`, which each case replaces.
afterEach(() => jest.restoreAllMocks());

// `button` is bold even without `bold`. On Android the weight stays `normal`, because the family
// name already carries it; on the web the family is the same for all weights.
test.each([
  ['ios', { variant: 'h3', bold: true }, 'ProximaNova-Bold', 'bold'],
  ['ios', { variant: 'h3' }, 'ProximaNova-Regular', 'normal'],
  ['android', { variant: 'h3', bold: true }, 'ProximaNova-Bold', 'normal'],
  ['android', { variant: 'button' }, 'ProximaNova-Bold', 'normal'],
  ['web', { variant: 'body', bold: true }, 'Proxima Nova', 'bold'],
] as const)('on %s, text with %j has the right font', (os, props, fontFamily, fontWeight) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(<Text {...props}>texto</Text>);
  expect(screen.getByText('texto')).toHaveStyle({ fontFamily, fontWeight });
});
