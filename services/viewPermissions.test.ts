/*
 * Checks that a flag of 1, as number or string, grants a view whatever the case of its name, and
 * that a missing menu or contract refuses it.
 */
import { setValueToAsyncStorage } from '@/core/store';

import { verificarPermisoVista } from './viewPermissions';

test.each([
  [{ menu: { CitasMedicas: 1 } }, true],
  [{ menu: { citasMedicas: '1' } }, true],
  [{ menu: { citasMedicas: 0 } }, false],
  [{ menu: { misDatos: 1 } }, false],
  [{}, false],
  [null, false],
])('the contract %j grants "citasMedicas": %p', async (contract, granted) => {
  await setValueToAsyncStorage('contratoSeleccionado', contract);
  expect(await verificarPermisoVista('citasMedicas')).toBe(granted);
});
