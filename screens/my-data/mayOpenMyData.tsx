import { PermisoDenegado } from '@/app/message';
import type { Navigation } from '@/app/routes';
import type { useMessage } from '@/app/screen';
import { verificarPermisoVista } from '@/services/viewPermissions';

/** Whether the selected contract gives access to the member's data. If not, shows a message that leads to "Home". */
export async function mayOpenMyData(
  navigation: Navigation,
  { showMessageAndLeave }: Pick<ReturnType<typeof useMessage>, 'showMessageAndLeave'>,
): Promise<boolean> {
  const isGranted = await verificarPermisoVista('misDatos');
  if (!isGranted)
    showMessageAndLeave('permiso_denegado', () => navigation.replace('Home'), { children: <PermisoDenegado /> });
  return isGranted;
}
