/*
 * Checks that names and drawings match, and what an icon shows when the requested set lacks its
 * drawing. Renders are compared as JSON strings, so two icons are equal only if paths, sizes and
 * colours all agree. A silent spy stands in for `console.error`, so the tests can tell a logged
 * failure from a quiet one.
 */
import { render } from '@testing-library/react-native';

import { OstrivanProvider } from '../provider';
import { theme } from '../theme';
import { drawingSets } from './drawings';
import { DecorativeIcons, Icon, type IconName, type IconProps, IconTypes, RegularIcons, SolidIcons } from '.';

const { solid, regular, decorative } = IconTypes;

const renderToText = (props: IconProps) => JSON.stringify(render(<Icon {...props} />).toJSON());

let errors: jest.SpyInstance;
beforeEach(() => {
  errors = jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('every icon name has a drawing in its own set', () => {
  // Index 0 is the set searched first, so a name that only resolves through a fallback set doesn't
  // count.
  const own = (setKey: string) => Object.keys(drawingSets[setKey]?.[0] ?? {}).sort();
  expect(own('decorative/MP')).toEqual(Object.keys(DecorativeIcons).sort());
  expect(own('solid')).toEqual([...Object.keys(SolidIcons), 'Question'].sort());
  expect(own('regular')).toEqual(Object.keys(RegularIcons).sort());
});

test('a missing solid icon is replaced by the regular one and vice versa, but never by a decorative one', () => {
  // 'Check' has no solid drawing, so the default type ends up at the regular one.
  expect(renderToText({ name: 'Check' })).toBe(renderToText({ name: 'Check', type: regular }));
  expect(renderToText({ name: 'Question', type: regular })).toBe(renderToText({ name: 'Question', type: solid }));
  // 'Home' is drawn in both sets, so this shows that an icon's own set wins.
  expect(renderToText({ name: 'Home', type: regular })).not.toBe(renderToText({ name: 'Home', type: solid }));
  expect(errors).not.toHaveBeenCalled();

  expect(renderToText({ name: 'Check', type: decorative })).toBe('null');
  expect(renderToText({ name: 'LogoMariposa', type: regular })).toBe('null');
  expect(errors.mock.calls).toEqual([
    [expect.stringMatching(/^Error loading icon\ntype: decorative\/MP\nname: Check\nerror: ./)],
    [expect.stringMatching(/^Error loading icon\ntype: regular\nname: LogoMariposa\nerror: ./)],
  ]);
});

test('an icon with an unknown name keeps its previous drawing', () => {
  const { rerender, toJSON } = render(<Icon name="Lock" fill="red" />);
  const lock = JSON.stringify(toJSON());
  // The blue fill isn't applied either, because the old element is kept whole.
  rerender(<Icon name={'Nothing' as IconName} fill="blue" />);
  expect(JSON.stringify(toJSON())).toBe(lock);
  rerender(<Icon name="Lock" fill="blue" />);
  expect(JSON.stringify(toJSON())).not.toBe(lock);
});

test('an unknown set of decorative icons shows no icon and logs no error', () => {
  // The key becomes `decorative/EPS`, which `drawingSets` doesn't have, so no name is looked up.
  const config = { modulesIcons: { decorative: 'EPS' } };
  const { toJSON } = render(
    <OstrivanProvider config={config} theme={theme}>
      <Icon name="Home" type={decorative} />
    </OstrivanProvider>,
  );
  expect(toJSON()).toBeNull();
  expect(errors).not.toHaveBeenCalled();
});
