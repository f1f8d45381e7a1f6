/*
 * Shows the signed-in member's card together with the medical and dental centres assigned to them.
 * One load gathers the person, the photo, the relationship and the centres into a single object.
 * It stops early with only the first part when the phone is offline or the contract gives no
 * access, so the card still appears, just without centres.
 */
import { AssignedCentres, CardBeneficiario } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import { openMap } from '@/app/map';
import { accessDeniedContent } from '@/app/message';
import { ObserverContracts, ObserverPhoto } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage } from '@/app/screen';
import type { AssignedCentres as Centres } from '@/services/assignedCentres';
import { isOver, roleInContract } from '@/services/membership';
import { signedInPerson } from '@/services/signedInPerson';
import type { ContractRecord, Persona } from '@/services/types';

import { ownCentres, relationshipIn } from './ownCentres';

interface Shown {
  person: Persona;
  photo?: string;
  contract?: ContractRecord;
  relationship?: string;
  centres?: Centres;
}

export function MiCentroMedicoYOdontologico({ navigation, route }: ScreenProps<'MiCentroMedicoYOdontologico'>) {
  // The params may be absent altogether, and then back leads to Home.
  const { backScreen = 'Home' } = route.params ?? {};
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const back = () => navigation.replace(backScreen);

  const { data, isLoading } = useLoad(
    async (_query, isCurrent): Promise<Shown> => {
      const { selectedContract: contract, contracts } = ObserverContracts;
      const person = await signedInPerson();
      if (!person) throw new Error('Nobody is signed in.');
      const member = { contract, person, photo: await ObserverPhoto.getPhoto() };
      // From here on, every early return hands over member rather than nothing, because the card
      // is drawn only when data is set.
      if (!(await requireNetwork(back))) return member;
      if (!contract || isOver(contract, person)) {
        // Asked after the awaits, so that a load that is no longer current does not raise a
        // message.
        if (isCurrent()) showMessage('sin_autorización_de_acceso', undefined, accessDeniedContent());
        return member;
      }
      // Both lookups run together. A failed family request becomes undefined inside
      // relationshipIn, while a failure in ownCentres rejects the whole load and leads to the
      // error message and then Home.
      const [relationship, centres] = await Promise.all([
        relationshipIn(contract, person),
        ownCentres(contract, contracts, person),
      ]);
      // One centre is enough to keep quiet: with only odontologico set, the second test is false
      // and no message appears.
      if (!centres.medico && !centres.odontologico && isCurrent()) showMessage('no_resultados_centros_medicos');
      return { ...member, relationship, centres };
    },
    () => showMessageAndLeave('error_interno', () => navigation.replace('Home')),
  );

  return (
    <InnerScreen title="Mi centro médico y odontológico" onBack={back} message={message} isLoading={isLoading}>
      {data && (
        <>
          <CardBeneficiario
            urlPhoto={data.photo}
            nombre={data.person.datosBasicosGenericos.nombreCompleto ?? ''}
            tipoIdentificacion={data.person.datosBasicosGenericos.tipoIdentificacion}
            identificacion={data.person.datosBasicosGenericos.numIdentificacion}
            isBeneficiario={roleInContract(data.contract) === 'beneficiary'}
            parentesco={data.relationship}
            contratoSeleccionado={data.contract}
          />
          <AssignedCentres
            {...data.centres}
            onMap={async (destination) => {
              if (await requireNetwork()) await openMap(navigation, { destination, backScreen });
            }}
          />
        </>
      )}
    </InnerScreen>
  );
}
