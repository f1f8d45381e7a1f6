/*
 * Home of the affiliation section, whose entries depend on the member's role in the selected
 * contract. The contract starts from the shared observer and follows its later changes, and each
 * new one goes through the same entry check as the first. Role and product are derived again on
 * every render, so the visible entries match the contract in state. The actions check the network
 * themselves or leave it to the screen they open.
 */
import { useState } from 'react';

import { menuIcons, SectionHomeScreen } from '@/app/layout';
import { accessDeniedContent } from '@/app/message';
import { ObserverContracts } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useBusy, useMessage, useOnMount, useSubscription } from '@/app/screen';
import { EPS } from '@/core/constants';
import { roleInContract } from '@/services/membership';
import type { ContractRecord } from '@/services/types';

import { findAffiliation } from './consultation';
import { icons } from './icons';
import { PortalNote } from './PortalNote';

export function InicioMiAfiliacion({ navigation }: ScreenProps<'InicioMiAfiliacion'>) {
  const [contract, setContract] = useState(ObserverContracts.selectedContract);
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const { isBusy, run } = useBusy();
  const goHome = () => navigation.replace('Home');

  // Checks the network first, then the role. Both failures are given `goHome`, since the section
  // has nothing to offer without a connection or a role.
  async function enter(selected?: ContractRecord) {
    if (!(await requireNetwork(goHome))) return;
    if (!roleInContract(selected)) showMessageAndLeave('sin_autorización_de_acceso', goHome, accessDeniedContent());
  }

  // Runs once for the contract already selected at mount; later selections come through the
  // subscription.
  useOnMount(() => enter(contract));
  useSubscription(
    (listener: (selected: ContractRecord) => void) => ObserverContracts.subscribe(listener, 'InicioMiAfiliacion'),
    (selected) => {
      setContract(selected);
      // The check takes the new contract as an argument, because `contract` in this closure still
      // holds the former one until the next render.
      void enter(selected);
    },
  );

  const role = roleInContract(contract);
  // Arrears and the portal note are for holders of an EPS contract only. Beneficiaries and holders
  // of other products have the other two entries.
  const isEpsHolder = role === 'holder' && Number(contract?.idProduct) === EPS;

  // Has three outcomes: a message if nothing is found, the detail screen if the result holds a
  // single `beneficiario`, and otherwise the list to choose from. The result itself becomes the
  // route parameters, so its shape must fit the screen it leads to.
  async function consult() {
    if (!contract || !(await requireNetwork())) return;
    const found = await findAffiliation(contract, role === 'beneficiary');
    if (!found) showMessage('no_resultados_centros_medicos');
    else if ('beneficiario' in found) navigation.replace('ConsultaMiAfiliacion', found);
    else navigation.replace('ListaBeneficiariosMiAfiliacion', found);
  }

  async function openArrears() {
    if (await requireNetwork()) navigation.replace('ConsultaPeriodosMora');
  }

  return (
    <SectionHomeScreen
      navigation={navigation}
      name="InicioMiAfiliacion"
      title="Mi Afiliación"
      isLoading={isBusy}
      message={message}
      entries={[
        {
          label: 'Consulta afiliación',
          icon: icons.affiliation,
          // The catch sits inside `run`, so the busy state covers the whole consultation and `run`
          // receives a promise whose failure has already been turned into a message.
          action: () => run(() => consult().catch(() => showMessage('error_interno'))),
          visible: role !== undefined,
        },
        {
          label: 'Mi centro médico y odontológico',
          icon: menuIcons.hospital,
          // No network check is made here before navigating, unlike in the other two entries.
          action: () => navigation.replace('MiCentroMedicoYOdontologico', { backScreen: 'InicioMiAfiliacion' }),
          visible: role !== undefined,
        },
        { label: 'Consulta periodos en mora', icon: icons.arrears, action: openArrears, visible: isEpsHolder },
      ]}
    >
      {isEpsHolder && <PortalNote requireNetwork={requireNetwork} />}
    </SectionHomeScreen>
  );
}
