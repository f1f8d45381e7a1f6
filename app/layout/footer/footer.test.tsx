/*
 * Renders the footer with a given tab selected, presses a tab by its accessible name and compares
 * the recorded `replace` calls with the expected list.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { GlobalData } from '@/core/store';

import type { Navigation } from '../../routes';
import { FooterGeneral } from './FooterGeneral';

// The flag is case-sensitive: "TRUE" still opens `Citas`, while "true" opens `Citasnew` even from
// `Citas`.
test.each([
  ['Home', 'Inicio', 'false', []],
  ['Home', 'Citas', 'TRUE', [['Citas']]],
  ['Citas', 'Citas', 'false', []],
  ['Citas', 'Citas', 'true', [['Citasnew']]],
  ['Ayuda', 'Mis Datos', 'false', [['MisDatos']]],
  ['MisDatos', 'Mi Afiliación', 'false', [['InicioMiAfiliacion']]],
])('on "%s", the tab "%s" (with MOSTRAR_OPCION_CITAS_NUEVO = "%s") opens %j', (tabSelected, name, isNew, opened) => {
  GlobalData.addStringConstants({ MOSTRAR_OPCION_CITAS_NUEVO: isNew });
  const replace = jest.fn();
  render(<FooterGeneral navigation={{ replace } as unknown as Navigation} tabSelected={tabSelected} />);
  fireEvent.press(screen.getByRole('tab', { name }));
  expect(replace.mock.calls).toEqual(opened);
  // `Ayuda` can be the current screen without having its tab marked as selected.
  expect(screen.queryAllByRole('tab', { selected: true })).toHaveLength(tabSelected === 'Ayuda' ? 0 : 1);
});
