import { PermisoDenegado } from '@/app/message';
import type { Navigation } from '@/app/routes';
import type { useMessage } from '@/app/screen';
import { verificarPermisoVista } from '@/services/viewPermissions';

/** Whether the selected contract shows its members their data. Where it does not, a message says so and leads out. */
export async function mayOpenMyData(
  navigation: Navigation,
  { leaveAfter }: Pick<ReturnType<typeof useMessage>, 'leaveAfter'>,
): Promise<boolean> {
  const isGranted = await verificarPermisoVista('misDatos');
  if (!isGranted) leaveAfter('permiso_denegado', () => navigation.replace('Home'), { children: <PermisoDenegado /> });
  return isGranted;
}
