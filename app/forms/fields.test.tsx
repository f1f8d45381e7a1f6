/*
 * Exercises text fields, select fields, lists and the dropdown through what a member can see and
 * press. The tests render a component with mock callbacks, find its parts mainly by label, role or
 * text, and compare what reaches the callbacks. Where a field depends on its screen, a small
 * `field` helper builds the element, so that `rerender` can pass new props to the same mounted
 * component and keep its state. A `getBy` query throws unless exactly one element matches, so a
 * bare call is already an assertion.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { svgIcon, TouchShield } from '../ui';
import { ButtonSelectForm } from './ButtonSelectForm';
import { DropdownSelector } from './DropdownSelector';
import { eyeIcons } from './eyeIcons';
import { InputForm, type InputFormProps } from './InputForm';
import { cityPickerHeading } from './pickerHeadings';
import { SelectorField } from './SelectorField';
import { SelectTiposDocumentos } from './SelectTiposDocumentos';

/**
 * Changes the text without a focus event first, as autofill does. Tests that need the focus fire
 * it themselves.
 */
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const LABEL = 'Número de documento';

test('a text field validates each change, and shows later errors from its screen', () => {
  const setValueToUpdate = jest.fn();
  const field = (more: Partial<InputFormProps>) => (
    <InputForm defaultText={LABEL} paramsValidate={{ required: true, maxlength: 3 }} {...{ setValueToUpdate, ...more }} />
  );
  const { rerender } = render(field({ messageError: 'Del comienzo' }));
  // An error that is already there at the first render stays hidden until `messageError` changes.
  expect(screen.queryByText('Del comienzo')).toBeNull();

  // Four characters break `maxlength: 3`, and three are just allowed. Empty text breaks
  // `required`, which comes first in the rules.
  type(LABEL, '1234');
  screen.getByText('El numero de caracteres supera el limite permitido.');
  expect(screen.getByLabelText(LABEL)).toHaveProp('accessibilityHint', expect.stringContaining('limite'));
  type(LABEL, '123');
  expect(screen.queryByText(/limite/)).toBeNull();
  type(LABEL, '');
  screen.getByText('Campo requerido');
  // Invalid text reaches the form too: validation adds a message but does not hold the value back.
  expect(setValueToUpdate.mock.calls).toEqual([['1234'], ['123'], ['']]);

  rerender(field({ messageError: 'Revisa el número', textInput: '999' }));
  screen.getByText('Revisa el número');
  // `textInput` only gives the initial text, so a later '999' does not overwrite what the member
  // left in the field.
  expect(screen.getByLabelText(LABEL)).toHaveProp('value', '');
  // An emptied `messageError` counts as a change as well, and removes the message.
  rerender(field({ messageError: '' }));
  expect(screen.queryByText('Revisa el número')).toBeNull();

  rerender(field({ validateInput: false, messageError: '' }));
  type(LABEL, '12345');
  expect(screen.queryByText(/limite/)).toBeNull();
});

// Each row has the kind of field, the typed text and the expected result. For "tel", "(+57) 300
// 555-0198" loses its blanks, brackets, dash and prefix, which leaves ten digits. "6015550131-"
// ends in a dash and "601 5550131-32" has twelve digits, so these lose only their blanks and the
// member can still see the mistake. An address keeps its trailing space, because only line breaks
// and the blanks around them are replaced.
test.each([
  ['username', ' 1.020.304.104 ', '1020304104'],
  ['email', 'ana@correo.example ', 'ana@correo.example'],
  ['tel', '300 555 01 98', '3005550198'],
  ['tel', '(+57) 300 555-0198', '3005550198'],
  ['tel', '\u202a+57 300 555 0198\u202c', '3005550198'],
  ['tel', '6015550131-', '6015550131-'],
  ['tel', '601 5550131-32', '6015550131-32'],
  ['street-address', 'Cra. 7 # 1 - 20 ', 'Cra. 7 # 1 - 20 '],
  ['street-address', 'Cra. 7 # 1 - 20\r\nApto. 301', 'Cra. 7 # 1 - 20 Apto. 301'],
] as const)('a field for "%s" passes %j on as %j', (autoComplete, typed, taken) => {
  const setValueToUpdate = jest.fn();
  render(<InputForm defaultText={LABEL} {...{ autoComplete, setValueToUpdate }} />);
  type(LABEL, typed);
  expect(setValueToUpdate).toHaveBeenCalledWith(taken);
  // Without the focus, the field shows the cleaned text immediately.
  expect(screen.getByLabelText(LABEL)).toHaveProp('value', taken);
});

test('a field shows what is typed until the member leaves it, while its form receives the cleaned value', () => {
  const setValueToUpdate = jest.fn();
  render(<InputForm defaultText={LABEL} autoComplete="tel" textInput="300 555 0198" {...{ setValueToUpdate }} />);
  const field = screen.getByLabelText(LABEL);
  // A visit without a change must neither reformat the initial text nor report a value to the
  // form.
  fireEvent(field, 'focus');
  fireEvent(field, 'blur');
  expect(field).toHaveProp('value', '300 555 0198');
  expect(setValueToUpdate).not.toHaveBeenCalled();

  fireEvent(field, 'focus');
  type(LABEL, '300 555 0197');
  expect(setValueToUpdate).toHaveBeenLastCalledWith('3005550197');
  expect(field).toHaveProp('value', '300 555 0197');
  fireEvent(field, 'blur');
  expect(field).toHaveProp('value', '3005550197');
});

test('only a password field has a button to show its text', () => {
  render(
    <>
      <InputForm defaultText="Contraseña" secureText {...eyeIcons} />
      <InputForm defaultText="Ingresa institución" secondIcon={svgIcon('Pen')} />
    </>,
  );
  // This query would throw if the second field, which has an icon but no `secureText`, had a
  // switch too.
  const eye = screen.getByRole('switch', { checked: false });
  expect(screen.getByLabelText('Contraseña')).toHaveProp('secureTextEntry', true);
  fireEvent.press(eye);
  expect(screen.getByRole('switch', { checked: true })).toBe(eye);
  expect(screen.getByLabelText('Contraseña')).toHaveProp('secureTextEntry', false);
});

test('a select field shows the value and the errors from its screen', () => {
  const callbak = jest.fn();
  const field = (textInput: string, messageError: string) => (
    <ButtonSelectForm icon={svgIcon('Locationdot')} label="Ciudad" {...{ callbak, textInput, messageError }} />
  );
  const { rerender } = render(field('Selecciona', 'Del comienzo'));
  expect(screen.queryByText('Del comienzo')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /Ciudad/ }));
  // No arguments are expected, so the press event must not leak through to the screen.
  expect(callbak).toHaveBeenCalledWith();

  rerender(field('Cali', 'Campo requerido.'));
  screen.getByText('Cali');
  screen.getByText('Campo requerido.');
});

describe('the document type list', () => {
  const rows = [
    { Code: 'CC', Label: 'Cédula de Ciudadanía', IdTipoDocumento: 1 },
    { Code: 'TI', Label: 'Tarjeta de Identidad', IdTipoDocumento: 2 },
  ];

  // Each case has its title, its press and the expected calls. The press is a function because
  // nothing is rendered yet when the table is built.
  test.each<[string, () => void, unknown[][]]>([
    [
      'returns the code and name of the pressed type, even the current one, and closes',
      () => fireEvent.press(screen.getByRole('radio', { name: 'Cédula de Ciudadanía', checked: true })),
      [['code', 'CC'], ['label', 'Cédula de Ciudadanía'], ['closed']],
    ],
    ['closes without a choice on "Volver"', () => fireEvent.press(screen.getByRole('button', { name: 'Volver' })), [['closed']]],
    ['closes without a choice on "Cerrar"', () => fireEvent.press(screen.getByRole('button', { name: 'Cerrar' })), [['closed']]],
  ])('%s', (_case, press, expected) => {
    // One array records all three callbacks, so their order is checked too. The rest parameter
    // would reveal any argument passed on closing.
    const calls: unknown[][] = [];
    render(
      <SelectTiposDocumentos
        typesDocuments={rows}
        typeDocument="CC"
        changeDocumentType={(code) => calls.push(['code', code])}
        updateLabel={(label) => calls.push(['label', label])}
        updateShow={(...args: unknown[]) => calls.push(['closed', ...args])}
      />,
    );
    press();
    expect(calls).toEqual(expected);
  });
});

test('a list opens once it has loaded and mayOpen returns true, and closes after a choice', () => {
  const actionItem = jest.fn();
  // The first call returns false and later ones true, so the first press is refused and the second
  // opens the list.
  const mayOpen = jest.fn().mockReturnValue(true).mockReturnValueOnce(false);
  const cities = [{ nombreCiudad: 'CALI' }, { nombreCiudad: 'TULUÁ' }];
  const field = (listItems?: typeof cities) => (
    <SelectorField
      label="Ciudad"
      {...cityPickerHeading}
      field_label="nombreCiudad"
      currentSelected="CALI"
      {...{ listItems, mayOpen, actionItem }}
    />
  );
  const open = () => fireEvent.press(screen.getByRole('button', { name: /Ciudad/ }));
  const { rerender } = render(field());
  // Without `listItems` the list counts as not loaded, and the field can't be pressed.
  expect(screen.getByRole('button', { name: /Ciudad/ })).toBeDisabled();

  rerender(field(cities));
  open();
  expect(screen.queryByRole('radio')).toBeNull();
  open();
  screen.getByRole('radio', { name: 'CALI', checked: true });
  fireEvent.press(screen.getByRole('radio', { name: 'TULUÁ', checked: false }));
  // The callback receives the whole item, not just its label.
  expect(actionItem.mock.calls).toEqual([[cities[1]]]);
  expect(screen.queryByRole('radio')).toBeNull();
});

// The three flags are `isClosed`, `hasItems` and `isOpen`, the last being the expected result.
test.each([
  ['stays open if items arrive', false, true, true],
  ['closes if none arrive', false, false, false],
  ['stays closed if the member has closed it', true, true, false],
])('a list that is fetched when it opens shows a spinner, and %s', async (_case, isClosed, hasItems, isOpen) => {
  // Filled in when `fetchItems` is called, so that the test decides when the fetch ends.
  let resolveFetch = () => {};
  const fetchItems = () => new Promise<void>((resolve) => (resolveFetch = resolve));
  const field = (props: { listItems?: { nombreCiudad: string }[]; fetchItems?: typeof fetchItems }) => (
    <SelectorField label="Ciudad" {...cityPickerHeading} field_label="nombreCiudad" actionItem={jest.fn()} {...props} />
  );
  const { rerender } = render(field({ listItems: [], fetchItems }));
  fireEvent.press(screen.getByRole('button', { name: /Ciudad/ }));
  screen.getByRole('progressbar', { name: 'Cargando' });
  // Without `listItems`, the field is in its loading state while the fetch is still pending.
  rerender(field({ fetchItems }));
  if (isClosed) fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));

  // The items arrive before the promise resolves, so the field must judge by its latest props when
  // the fetch ends.
  rerender(field(hasItems ? { listItems: [{ nombreCiudad: 'CALI' }] } : { listItems: [], fetchItems }));
  await act(async () => resolveFetch());
  // The heading shows whether the list is open, and the radio buttons show whether it has items.
  expect(screen.queryByText('Selecciona tu ciudad') !== null).toBe(isOpen);
  expect(screen.queryByRole('radio') !== null).toBe(isOpen);
  // The second half of a double tap on the field must not choose an item that appears under the finger.
  if (isOpen) expect(screen.UNSAFE_getByType(TouchShield).findAllByType(View)).toHaveLength(1);
});

test('a dropdown returns the id as a string, hides its error while it is open, and stays closed without options', () => {
  const action = jest.fn();
  const field = (datosSelector: { id: number; valor: string }[], messageError = '') => (
    <DropdownSelector etiquetaSelector="Empleador" valueDropdown="los andes" {...{ datosSelector, action, messageError }} />
  );
  const press = (name: RegExp | string) => fireEvent.press(screen.getByRole('button', { name }));
  jest.useFakeTimers();
  const { rerender } = render(field([]));
  press(/Los Andes/);
  // The press on the empty dropdown must have no late effect: it may not open by itself once time
  // has passed and options arrive.
  jest.advanceTimersByTime(400);
  rerender(field([{ id: 7, valor: 'Arvelia' }], 'Campo requerido.'));
  expect(screen.queryByText('Arvelia')).toBeNull();

  screen.getByText('Campo requerido.');
  press(/Los Andes/);
  expect(screen.queryByText('Campo requerido.')).toBeNull();
  press('Arvelia');
  // The numeric id 7 comes back as '7'.
  expect(action.mock.calls).toEqual([['7']]);
  expect(screen.queryByText('Arvelia')).toBeNull();
  // The choice closes the dropdown, and the error returns because its screen still passes the same
  // `messageError`.
  screen.getByText('Campo requerido.');
});
