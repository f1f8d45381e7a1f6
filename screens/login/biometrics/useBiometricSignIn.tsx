/*
 * Keeps the state of biometric sign-in for a login form, and hands the form both the controls to
 * show and the functions its submission calls. What the phone offers is read on mount and again
 * when the app state subscription fires, while the presence of a stored password is looked up per
 * document. The switch position and `hidesPassword` are derived from these at each render. An
 * unlock that fails refreshes the sources before its notice appears, and closing that notice moves
 * the switch.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useOnMount, useSubscription } from '@/app/screen';
import { usePreventDoubleTap } from '@/app/ui';
import { getValueFromAsyncStorage, parameter, setObjectFromAsyncStorage } from '@/core/store';
import { onAppState } from '@/platform/appState';
import { biometryType } from '@/platform/biometryType';
import { biometricKind, checkBiometryAvailability, getTypeBiometry } from '@/services/biometryType';
import { inKeychain, resetRefusedReads } from '@/services/credentials';
import { dropRefusedPass } from '@/services/passRenewal';

import { ActiveHint } from './ActiveHint';
import { BiometricNotice, type Notice } from './BiometricNotice';
import type { BiometricSignIn, BiometricSignInOptions, Unlock } from './BiometricSignIn';
import { CardBiometrics } from './CardBiometrics';
import { unlockPassword } from './unlockPassword';

async function readPhone() {
  const isFingerprint = await getTypeBiometry();
  // The notices read this to choose their wording.
  await setObjectFromAsyncStorage('is_biometry_touch', isFingerprint);
  const useBiometrics: boolean | null = await getValueFromAsyncStorage(parameter('KEY_USE_BIOMETRICS'));
  return { type: await biometryType(), useBiometrics, isFingerprint };
}

export function useBiometricSignIn({ form, member, typedPassword, retry }: BiometricSignInOptions): BiometricSignIn {
  const [phone, setPhone] = useState<Awaited<ReturnType<typeof readPhone>>>();
  // Keyed by document, so a look-up that ends after the member has typed another number lands
  // under its own key. A missing entry means "not looked up yet" and becomes null below.
  const [storedByDocument, setStoredByDocument] = useState<Record<string, boolean>>({});
  /** Undefined while the switch has its default position. */
  const [chosenPosition, setChosenPosition] = useState<boolean>();
  const [permanentlyLocked, setPermanentlyLocked] = useState(false);
  const [notice, setNotice] = useState<Notice>();
  const once = usePreventDoubleTap();

  // Until `readPhone` has answered, `useBiometrics` is null, which keeps `hidesPassword` false and
  // the password field visible.
  const { type = null, useBiometrics = null, isFingerprint = true } = phone ?? {};
  const documentKey = `${member.documentType} ${member.documentNumber}`;
  const userInKeyChain = storedByDocument[documentKey] ?? null;
  const canRead = biometricKind(type) !== undefined;
  // A chosen `false` wins over the default, because `??` replaces just null and undefined. Without
  // a choice, a stored password switches the 'returning' form on and leaves 'login' off.
  const active = canRead && (chosenPosition ?? (form === 'returning' && userInKeyChain === true));
  const hidesPassword = Boolean(useBiometrics && active && userInKeyChain);

  const noteStored = (isStored: boolean) => setStoredByDocument((others) => ({ ...others, [documentKey]: isStored }));
  const lookForPassword = () => inKeychain(member).then(noteStored);
  const onDocumentChange = useEffectEvent(lookForPassword);
  // Depends on the key rather than on `member`, so a new object with the same document starts no
  // further look-up.
  useEffect(() => void onDocumentChange(), [documentKey]);

  const load = () => readPhone().then(setPhone, (error: Error) => console.log('readPhone:', error.name));
  useOnMount(load);
  useOnMount(resetRefusedReads);
  useSubscription(onAppState, async () => {
    resetRefusedReads();
    // Both sources are refreshed before the choice is dropped, so the default position follows
    // from current data.
    await Promise.all([load(), lookForPassword()]);
    setPermanentlyLocked(false);
    if (form === 'returning') setChosenPosition(undefined);
  });

  const switchOver = () => once(toggle);

  function toggle() {
    setChosenPosition(!active);
    // On the 'login' form a document number is enough; a returning member needs a typed or a
    // stored password. The switch moves in either case.
    const lacksData = !typedPassword && (form === 'login' ? !member.documentNumber : !userInKeyChain);
    if (!active && lacksData) setNotice('inputsRequired');
  }

  function closeNotice() {
    setNotice(undefined);
    // `notice` still holds this render's value here, although it has just been cleared. A missing
    // input leaves the switch on.
    if (notice !== 'inputsRequired') setChosenPosition(false);
    if (notice === 'lockout') setPermanentlyLocked(true);
  }

  function tryAgain() {
    setNotice(undefined);
    retry();
  }

  async function authenticateWithBiometry(): Promise<Unlock> {
    if (!useBiometrics || !active) return { answer: 'NotUseBiometrics' };
    const { notice: reason, ...unlock } = await unlockPassword(member);
    if (unlock.answer !== 'success') {
      // Check again, because the stored password is removed if a fingerprint has been added to the phone.
      await lookForPassword();
      // Brings back the password field if the member has just denied access to Face ID.
      if (!reason) await load();
    }
    // Success and a cancelled prompt give undefined, which also clears an earlier notice.
    setNotice(reason);
    return unlock;
  }

  return {
    biometryData: { useBiometrics, active, type, permanentlyLocked, userInKeyChain },
    hidesPassword,
    checkBiometryAvailability,
    authenticateWithBiometry,
    turnOff: () => setChosenPosition(false),
    passwordRefused: async (password) => {
      // Comes before the waiting, so the password field is back while the stored password is being
      // dropped and looked up again.
      setChosenPosition(false);
      await dropRefusedPass({ ...member, password });
      await lookForPassword();
    },
    controls: (
      <>
        {hidesPassword && <ActiveHint isFingerprint={isFingerprint} />}
        {!permanentlyLocked && (
          <CardBiometrics biometryType={type} checked={active} onValueChange={switchOver} onPress={switchOver} />
        )}
        {notice && <BiometricNotice notice={notice} onClose={closeNotice} onRetry={tryAgain} />}
      </>
    ),
  };
}
