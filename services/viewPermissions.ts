/*
 * Looks up in the selected contract's menu whether a view is granted.
 */
import { constantesLocales } from '@/core/constants';
import { getStringFromAsyncStorage } from '@/core/store';

/** View names vary in case between contracts. */
export async function verificarPermisoVista(vista: string): Promise<boolean> {
  const contract = await getStringFromAsyncStorage(constantesLocales.KEY_CONTRATO_SELECCIONADO);
  try {
    // Lowercasing the whole JSON makes its keys comparable: "CitasMedicas" and "citasMedicas" both
    // become "citasmedicas".
    return parseInt(JSON.parse(contract!.toLowerCase()).menu[vista.toLowerCase()], 10) === 1;
  } catch {
    // Reached if the contract or its menu is missing, or the JSON is broken.
    return false;
  }
}
