/*
 * Lets the signed-in member change the password. The load checks the permission and then gets the
 * document number and the password policy, which PasswordForm needs before it can render. The form
 * returns the typed passwords to save, which shows either a refusal or a success message that
 * leads to MisDatos. The picture can be changed here as well, through the same message state.
 */
import { useState } from 'react';

import { CargarArchivo } from '@/app/files';
import { InnerScreen } from '@/app/layout';
import { loadPasswordPolicy, PasswordRules } from '@/app/password';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useBusy, useLoad, useMessage, useOnMount, useParameters } from '@/app/screen';
import { BackgroundDenegado, colores } from '@/app/ui';
import { AutenticacionAPIManager } from '@/services/publicToken';
import { signedInMember } from '@/services/signedInMember';

import { mayOpenMyData } from '../mayOpenMyData';
import { ProfilePicture } from '../photo/ProfilePicture';
import { usePhotoChange } from '../photo/usePhotoChange';
import { changePassword } from './changePassword';
import type { PasswordChange } from './passwordErrors';
import { PasswordForm } from './PasswordForm';

export function EditarPassword({ navigation, route }: ScreenProps<'EditarPassword'>) {
  const parameter = useParameters();
  const messages = useMessage();
  const { message, showMessage, showMessageAndLeave, requireNetwork } = messages;
  const { isBusy, run } = useBusy();
  const { photo, isSending, choose, picker } = usePhotoChange('EditarPassword', messages);
  // Kept apart from data, which is also undefined during loading and after a failure;
  // BackgroundDenegado must appear only for a refused permission.
  const [isRefused, setRefused] = useState(false);
  const toMyData = () => navigation.replace('MisDatos');
  // An empty backScreen counts as missing because of the ||, so it leads to Home too.
  const back = () => goBackOr(navigation, route.params?.backScreen || 'Home');

  useOnMount(AutenticacionAPIManager);

  const { data, isLoading } = useLoad(
    async () => {
      // Checked before anything else, so that neither the member nor the policy is loaded without
      // permission.
      if (!(await mayOpenMyData(navigation, messages))) {
        setRefused(true);
        return undefined;
      }
      // Neither result depends on the other, so they load at the same time.
      const [member, policy] = await Promise.all([signedInMember(), loadPasswordPolicy(parameter)]);
      // The form can't rate a password without the policy, so this ends in error_interno and not
      // in a form.
      if (policy === undefined) throw new Error('There is no policy for passwords.');
      // The form takes the number as text, whatever type the member record has.
      return { identification: String(member.documentNumber), policy };
    },
    () => showMessageAndLeave('error_interno', () => navigation.replace('Home')),
  );

  // The whole change happens inside run, so the screen shows that it is sending until the answer
  // is there.
  const save = (change: PasswordChange) =>
    run(async () => {
      const refusal = await changePassword(change);
      // A refusal is the key of a message. The form stays mounted behind it, so the typed
      // passwords are kept for another attempt.
      if (refusal) return showMessage(refusal);
      showMessageAndLeave('cambio_contrasena_exitoso', toMyData, {
        headerIcon: check,
        messageButtonDefault: 'ACEPTAR',
      });
    });

  // isSending joins two separate activities, saving the password and sending the picture. The form
  // gets the loaded data by spreading, so the names in data must match its props.
  return (
    <>
      <InnerScreen
        title="Editar Password"
        onBack={back}
        onClose={toMyData}
        message={message}
        isLoading={isLoading}
        isSending={isBusy || isSending}
      >
        {data && (
          <>
            <ProfilePicture photo={photo} onPress={choose} />
            <PasswordForm
              {...data}
              showRules={() => showMessage('fortalezaContrasena', undefined, { children: <PasswordRules /> })}
              requireNetwork={requireNetwork}
              onSave={save}
            />
          </>
        )}
      </InnerScreen>
      {isRefused && <BackgroundDenegado />}
      <CargarArchivo {...picker} />
    </>
  );
}

const DISC = colores.coloresDeServicio.verde100;
const RING = '#5b9331';

/**
 * The radius of 47 plus half of the stroke, 4, makes 51, which is half of the 102 wide view box:
 * the ring touches the edge without being cut off.
 */
const check = `<svg xmlns="http://www.w3.org/2000/svg" width="102" height="102" viewBox="0 0 102 102" fill="none"><circle cx="51" cy="51" r="47" fill="${DISC}" stroke="${RING}" stroke-width="8"/><path d="M30 53l14 14 29-31" stroke="#fff" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/></svg>`;
