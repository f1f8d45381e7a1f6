/*
 * Checks the permission for the view misDatos and, if it is refused, shows a message that leads to
 * Home; the result tells the calling screen whether to go on.
 */
import { PermisoDenegado } from '@/app/message';
import type { Navigation } from '@/app/routes';
import type { useMessage } from '@/app/screen';
import { verificarPermisoVista } from '@/services/viewPermissions';

export async function mayOpenMyData(
  navigation: Navigation,
  { showMessageAndLeave }: Pick<ReturnType<typeof useMessage>, 'showMessageAndLeave'>,
): Promise<boolean> {
  const isGranted = await verificarPermisoVista('misDatos');
  if (!isGranted)
    showMessageAndLeave('permiso_denegado', () => navigation.replace('Home'), { children: <PermisoDenegado /> });
  return isGranted;
}
