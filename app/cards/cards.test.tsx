/*
 * Tests the cards and the page bar through what they render, with spies in place of the portrait
 * service and the link opener. The portrait tests hold the callback that the card passes to
 * `getPortraits`, so they decide when and how a request ends. Portraits are cached across cards,
 * so those tests clear the cache first and then count the requests. Fake timers and a switchable
 * focus state imitate moves between screens.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';

import { constantesAmbiente, constantesLocales } from '@/core/constants';
import { clearAllAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';
import * as links from '@/platform/links';
import * as portraits from '@/services/portraits';
import type { AssignedCentreRecord } from '@/services/assignedCentres';
import type { ContractRecord } from '@/services/types';

import { ObserverPhoto } from '../observers';
import { CardBeneficiario, CardCentroMedico, openURLButton, Paginador } from '.';
import { getVisiblePages } from './getVisiblePages';

/**
 * Read each time `useIsFocused` runs, so a test can change it and render again. Jest moves
 * `jest.mock` above the imports and lets its factory use outer variables only if their names start
 * with `mock`.
 */
let mockIsInFront = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsInFront,
}));

const contract = (idProduct: string, idRol: string): ContractRecord => ({
  idProduct,
  idRol,
  idPlan: '1',
  numContrato: '1',
});
const secondContributor = contract('30', '10');

/**
 * The shown texts in render order. Comparing the whole list also catches a text that shouldn't be
 * there.
 */
const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);
const photo = () => screen.UNSAFE_queryByType(Image)?.props.source.uri;

describe('a card with a given photo', () => {
  // Product 30 with role 10 adds the words for a second contributor; changing either one removes
  // them. A row can override the default contract, even with undefined, because its properties are
  // spread last. The last row names no relationship, so only the name and document are expected.
  test.each([
    [{ parentesco: 'T' }, 'Segundo Cotizante Titular'],
    [{ parentesco: 'HI', isBeneficiario: true }, 'Beneficiario Segundo Cotizante Hijo(a)'],
    [{ parentesco: 'HI', isBeneficiario: true, contratoSeleccionado: contract('31', '10') }, 'Beneficiario Hijo(a)'],
    [{ parentesco: 'Conyuge', isParentescoConvertido: true, contratoSeleccionado: undefined }, 'Conyuge'],
    [{ parentesco: 'XX', contratoSeleccionado: contract('30', '6') }, 'Otros'],
    [{ isBeneficiario: true, contratoSeleccionado: contract('30', '6') }, 'Beneficiario'],
    [{ contratoSeleccionado: contract('30', '6') }],
  ])('shows %j as %s', (properties, ...relationship) => {
    render(
      <CardBeneficiario
        nombre="GOMEZ_RUIZ,ANA_MARIA"
        tipoIdentificacion={1}
        identificacion={1234567}
        contratoSeleccionado={secondContributor}
        {...properties}
      />,
    );
    expect(texts()).toEqual(['Ana Maria Gomez Ruiz', 'CC 1.234.567', ...relationship]);
  });

  // Leading zeros and letters must survive here, unlike the number above, which gets thousands
  // separators. Type 8 becomes TI, while PE is shown as it is.
  test.each([
    ['8', '0123', 'TI 0123'],
    ['PE', '12AB34', 'PE 12AB34'],
  ])('shows document %s %s as %s', (tipoIdentificacion, identificacion, document) => {
    render(<CardBeneficiario nombre="Ana" {...{ tipoIdentificacion, identificacion }} />);
    expect(screen.getByText(document)).toBeTruthy();
  });

  // The first photo arrives with quotation marks inside the string, which must be removed before
  // it can serve as a URI.
  test.each([
    ['"data:image/jpg;base64,AA"', 'data:image/jpg;base64,AA'],
    ['', constantesLocales.URL_PHOTO_DEFAULT],
    [null, constantesLocales.URL_PHOTO_DEFAULT],
  ])('with the photo %j, shows %s', (urlPhoto, shown) => {
    render(<CardBeneficiario nombre="Ana" tipoIdentificacion="CC" identificacion="1" urlPhoto={urlPhoto} />);
    expect(photo()).toBe(shown);
  });
});

describe('a card that fetches the portrait', () => {
  const beneficiario = { nombre: 'GOMEZ,ANA', parentesco: 'HI', numDoc: '0123', tipoDocumento: 'TI' };

  // Clears the cached portraits, as a sign-in does.
  beforeEach(() => ObserverPhoto.notify(''));

  test.each([
    ["shows the insurer's portrait", { data: [{ urlPhoto: 'AA' }] }, false, 'data:image/jpg;base64,AA'],
    ['shows an empty frame if there is no portrait', { data: [{ urlPhoto: null }] }, false, undefined],
    ['shows the default portrait after a failure', null, true, constantesLocales.URL_PHOTO_DEFAULT],
  ])('%s', async (_case, answer, isError, shown) => {
    // The promise resolves without the callback being called, so the card keeps waiting until the
    // test answers.
    const getPortraits = jest.spyOn(portraits, 'getPortraits').mockReset().mockResolvedValue();
    const card = render(<CardBeneficiario beneficiario={beneficiario} formatearNombre />);
    // Lets the card's effects and pending promises finish, so that the request exists before its
    // callback is read from the spy.
    await act(async () => {});
    expect(photo()).toBeUndefined();
    await act(async () => getPortraits.mock.calls[0]![1](answer, isError));
    // A new object for the same person must not start a second request, which the call list below
    // checks.
    card.rerender(<CardBeneficiario beneficiario={{ ...beneficiario }} formatearNombre />);
    expect(photo()).toBe(shown);
    expect(getPortraits.mock.calls.map(([persons]) => persons)).toEqual([[{ documentType: 'TI', documentNumber: '0123' }]]);
    expect(texts()).toEqual(['Ana Gomez', 'TI 0123', 'Hijo(a)']);
  });

  test('fetches the portrait once for all screens, and again after a failure, a sign-in or a new photo', async () => {
    const getPortraits = jest.spyOn(portraits, 'getPortraits').mockReset();
    // Each call renders one more card and returns the number of requests so far. The answer comes
    // at once; null stands for a failure.
    const show = async (answer: object | null = { data: [{ urlPhoto: 'AA' }] }) => {
      getPortraits.mockImplementation(async (_persons, callback) => callback(answer, !answer));
      render(<CardBeneficiario beneficiario={beneficiario} />);
      await act(async () => {});
      return getPortraits.mock.calls.length;
    };
    // The failure isn't cached, so the second card asks again; the third uses the cached portrait.
    expect([await show(null), await show(), await show()]).toEqual([1, 2, 2]);
    expect(photo()).toBe('data:image/jpg;base64,AA');
    // A new photo empties the cache: the next card makes request 3, and the one after it makes
    // none.
    await ObserverPhoto.notify('data:image/jpg;base64,BB');
    expect([await show(), await show()]).toEqual([3, 3]);
  });

  test('keeps the request for the next screen, and aborts it if that screen does not need it', async () => {
    jest.useFakeTimers();
    const getPortraits = jest.spyOn(portraits, 'getPortraits').mockReset().mockResolvedValue();
    const card = render(<CardBeneficiario beneficiario={beneficiario} />);
    const abortedRequests = () => getPortraits.mock.calls.map(([, , abortSignal]) => abortSignal!.aborted);
    const setInFront = async (isInFront: boolean, time = 0) => {
      mockIsInFront = isInFront;
      card.rerender(<CardBeneficiario beneficiario={{ ...beneficiario }} />);
      await act(() => jest.advanceTimersByTimeAsync(time));
    };
    // Two absences of 400 ms don't add up, because the return in between ends the first. The last
    // absence then goes on for another 100 ms, and after 500 ms in a row the request is aborted.
    // Coming back starts a second one.
    await setInFront(false, 400);
    await setInFront(true, 400);
    await setInFront(false, 400);
    expect(abortedRequests()).toEqual([false]);
    await setInFront(false, 100);
    await setInFront(true);
    expect(abortedRequests()).toEqual([true, false]);

    // The aborted first request does not affect the second one.
    await act(async () => getPortraits.mock.calls[0]![1](null, true));
    // Another card joins the open request, so one answer serves it and the count stays at 2.
    render(<CardBeneficiario beneficiario={beneficiario} />);
    await act(async () => getPortraits.mock.calls[1]![1]({ data: [{ urlPhoto: 'AA' }] }, false));
    expect(photo()).toBe('data:image/jpg;base64,AA');
    expect(getPortraits).toHaveBeenCalledTimes(2);
    jest.useRealTimers();
  });

  test('uses the stored portrait for the signed-in member', async () => {
    const getPortraits = jest.spyOn(portraits, 'getPortraits').mockReset();
    // The stored type and number equal those of the card's person, which makes this the signed-in
    // member.
    await setMultiValuesFromAsyncStorage({ tipoDocumento: 'TI', identificacion: '0123' });
    await ObserverPhoto.notify('data:own,BB');
    render(<CardBeneficiario beneficiario={beneficiario} />);
    await act(async () => {});
    expect(photo()).toBe('data:own,BB');
    expect(getPortraits).not.toHaveBeenCalled();
    // Otherwise later tests would still find this person stored as the signed-in member.
    await clearAllAsyncStorage();
  });

  test('leaves out a relationship that the insurer has not sent', () => {
    jest.spyOn(portraits, 'getPortraits').mockResolvedValue();
    render(<CardBeneficiario beneficiario={{ ...beneficiario, parentesco: null }} formatearNombre />);
    expect(texts()).toEqual(['Ana Gomez', 'TI 0123']);
  });
});

// Up to three buttons, with the current page in the middle unless it is at either end: index 9 of
// 10 pages gives 7, 8 and 9.
test.each([
  [2, 0, [0, 1]],
  [10, 1, [0, 1, 2]],
  [10, 5, [4, 5, 6]],
  [10, 8, [7, 8, 9]],
  [10, 9, [7, 8, 9]],
])('with %i pages, the buttons for page index %i are %j', (count, current, pages) => {
  expect(getVisiblePages(count, current)).toEqual(pages);
});

test('the page buttons request the right pages, and arrows are disabled at either end', () => {
  const change = jest.fn();
  const bar = (currentPage: number, length = 25) => (
    <Paginador
      entradaDatos={Array(length).fill(0)}
      quantityItems={10}
      currentPage={currentPage}
      cambiarPaginaActual={change}
    />
  );
  // Presses each control from left to right and returns the requested pages; a disabled arrow adds
  // nothing.
  const pressAll = () => {
    change.mockClear();
    screen.getAllByRole('button').forEach((control) => fireEvent.press(control));
    return change.mock.calls.flat();
  };
  const { rerender } = render(bar(0));
  // 25 items give three pages. On the first, both left arrows are disabled, so the numbers give 0,
  // 1, 2 and the right arrows give 1 and 2.
  expect(pressAll()).toEqual([0, 1, 2, 1, 2]);
  rerender(bar(1));
  expect(pressAll()).toEqual([0, 0, 0, 1, 2, 2, 2]);
  rerender(bar(2));
  expect(pressAll()).toEqual([0, 1, 0, 1, 2]);
  // Ten items fit on one page, so the bar disappears.
  rerender(bar(0, 10));
  expect(screen.queryAllByRole('button')).toEqual([]);
});

test('a URL that nothing can open is logged without its parameters', async () => {
  jest.spyOn(links, 'openUrl').mockResolvedValue(false);
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await openURLButton('x://sandbox.test/politica?documento=1020304050');
  // The text from the question mark on is cut, so the document number in the query doesn't reach
  // the log.
  expect(warn.mock.calls).toEqual([["Don't know how to open this URL: x://sandbox.test/politica"]]);
});

describe('a medical centre card', () => {
  const centre = { nombreIPS: 'CENTRO MEDICO', telefono: '601 555-0131 Ext 12' } as AssignedCentreRecord;
  const show = (changes: Partial<AssignedCentreRecord> = {}) =>
    render(<CardCentroMedico data={{ ...centre, ...changes }} irMapa={jest.fn()} />);

  test('shows the default photo if there is no valid URL or the photo does not load', () => {
    const defaultPhoto = constantesAmbiente.FOTO_DEFAULT_AFILIACION;
    // None of these starts with a scheme, so the card goes straight to the default photo.
    for (const fotoInstitucion of [undefined, '', 'foto.jpg']) {
      show({ fotoInstitucion });
      expect(photo()).toBe(defaultPhoto);
    }
    show({ fotoInstitucion: 'https://photos.example/1.jpg' });
    expect(photo()).toBe('https://photos.example/1.jpg');
    fireEvent(screen.UNSAFE_getByType(Image), 'error', {});
    expect(photo()).toBe(defaultPhoto);
  });

  test('dials the number without the extension', () => {
    jest.useFakeTimers();
    const open = jest.spyOn(links, 'openUrl').mockResolvedValue(true);
    show();
    fireEvent.press(screen.getByRole('button', { name: 'LLAMAR' }));
    act(() => jest.advanceTimersByTime(700));
    // The space is encoded as `%20`, and `Ext 12` is left out.
    expect(open).toHaveBeenLastCalledWith('tel:601%20555-0131');
  });

  test('has no call button without a number', () => {
    show({ telefono: '' });
    expect(screen.queryByRole('button', { name: 'LLAMAR' })).toBeNull();
  });
});
