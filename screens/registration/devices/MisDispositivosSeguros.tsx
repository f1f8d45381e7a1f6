/*
 * Loads the member's registered devices, shows them as cards and runs the dialogs for removing one
 * or adding this phone. A single `dialog` state names the open step, so two of these dialogs can't
 * show at once, and removal applies to the expanded card. After a change the screen does not edit
 * its list but replaces itself, which loads everything again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonPersonalized } from '@/app/buttons';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useTimers } from '@/app/screen';
import { parameter } from '@/core/store';
import { deletePass, findRegisteredUuidApp } from '@/services/credentials';
import { deleteSecureDevice, getInSecureDevice, type SecureDeviceRecord } from '@/services/secureDevices';
import { signedInPerson } from '@/services/signedInPerson';
import type { Persona } from '@/services/types';

import { AddDevice } from './AddDevice';
import { DeviceCard } from './DeviceCard';
import { RemoveDeviceModal } from './RemoveDeviceModal';
import { RemoveDeviceSuccessfully } from './RemoveDeviceSuccessfully';
import { SecurityCodeModal } from './SecurityCodeModal';

const documentOf = ({ datosBasicosGenericos }: Persona) => ({
  documentType: datosBasicosGenericos.tipoIdentificacion,
  documentNumber: datosBasicosGenericos.numIdentificacion,
});

/**
 * Serves for the whole list as well as for a single device. A failed lookup counts as "not this
 * phone", so it neither blocks the list nor deletes a password.
 */
const isThisPhone = async (persona: Persona, devices: readonly SecureDeviceRecord[]): Promise<boolean> => {
  const ids = devices.map(({ id }) => id);
  return Boolean(await findRegisteredUuidApp(documentOf(persona), ids).catch(() => undefined));
};

/** If the request fails, the device may still have been removed. */
async function removeDevice(persona: Persona, { id }: SecureDeviceRecord): Promise<boolean> {
  const company = parameter('COMPANY_REGISTER_DEVICE_SECURE');
  if (await deleteSecureDevice({ ...documentOf(persona), macDevice: id, company })) return true;
  const { dispositivos } = await getInSecureDevice(persona);
  // An empty list counts as removed, because `every` is true for it: that is the case after
  // deleting the last device. Without a list nothing confirms the removal, so the result is false.
  return dispositivos?.every((device) => device.id !== id) ?? false;
}

async function loadDevices() {
  const persona = await signedInPerson();
  const { dispositivos } = persona ? await getInSecureDevice(persona) : {};
  // Throwing makes `useLoad` report the failure, which shows the error message, instead of
  // presenting a missing list as an empty one.
  if (!persona || !dispositivos) throw new Error('There is no list of devices.');
  return { persona, dispositivos, isAlreadyRegisterDevice: await isThisPhone(persona, dispositivos) };
}

/** Lists the devices that the member can use to sign in without a one-time code. */
export function MisDispositivosSeguros({ navigation }: ScreenProps<'DispositivosSeguros'>) {
  const { after, delayOnIos } = useTimers();
  const { message, showMessage } = useMessage();
  const { data, isLoading } = useLoad(loadDevices, () => showMessage('error_interno'));
  const [isReopening, setReopening] = useState(false);
  const [expandedIndex, setExpandedIndex] = useState<number>();
  const [dialog, setDialog] = useState<'remove' | 'removed' | 'add' | 'code'>();

  const closeDialog = () => setDialog(undefined);

  function reopen() {
    closeDialog();
    // Keeps the loading state on during the 500 ms until the route is replaced.
    setReopening(true);
    after(500, () => navigation.replace('DispositivosSeguros'));
  }

  function openTerms() {
    closeDialog();
    // Uses `push`, so this screen stays beneath the terms and the member can return to it. The
    // dialog is closed first.
    delayOnIos(() => navigation.push('Terminos', { isTermAndConditionsBiometrics: true }));
  }

  async function remove(persona: Persona, device: SecureDeviceRecord) {
    if (!(await removeDevice(persona, device))) {
      closeDialog();
      showMessage('error_interno');
      return;
    }
    // The password goes only after the removal is confirmed, and only if the device is this phone;
    // otherwise a failed request would cost the member a password still in use.
    if (await isThisPhone(persona, [device])) await deletePass(documentOf(persona));
    setDialog('removed');
  }

  // Compared with `undefined` because index 0 is a valid card. Both removal dialogs need
  // `selected`, so the card must stay expanded until they close.
  const selected = expandedIndex === undefined ? undefined : data?.dispositivos[expandedIndex];
  return (
    <>
      <InnerScreen
        title={parameter('TITLE_MY_SECURE_DEVICES')}
        onBack={() => navigation.replace('Home')}
        message={message}
        isLoading={isLoading || isReopening}
      >
        {data?.dispositivos.map((device, index) => (
          <DeviceCard
            key={index}
            device={device}
            isExpanded={index === expandedIndex}
            toggleExpand={() => setExpandedIndex(index === expandedIndex ? undefined : index)}
            handleDeletePress={() => setDialog('remove')}
          />
        ))}
        <ButtonPersonalized
          title={parameter('MSG_BUTTON_ADD_REGISTER_DEVICE')}
          disabled={data?.isAlreadyRegisterDevice}
          onPress={() => setDialog('add')}
          style={styles.add}
        />
      </InnerScreen>

      {data && selected && dialog === 'remove' && (
        <RemoveDeviceModal handleAllow={() => remove(data.persona, selected)} handleCancel={closeDialog} />
      )}
      {selected && dialog === 'removed' && (
        <RemoveDeviceSuccessfully deviceName={selected.nombre} closeModal={reopen} />
      )}
      {dialog === 'add' && (
        <AddDevice handleAllow={() => setDialog('code')} handleCancel={closeDialog} openTerms={openTerms} />
      )}
      {dialog === 'code' && <SecurityCodeModal handleCancel={closeDialog} onEnd={reopen} />}
    </>
  );
}

const styles = StyleSheet.create({
  add: { marginTop: 'auto', marginBottom: 16 },
});
