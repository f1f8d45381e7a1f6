import { useRef, useState } from 'react';

import type { Navigation } from '@/app/routes';
import { useTimers } from '@/app/screen';
import { NoEntryFingerprintModal, RegisterDeviceSecureModal, useLocationQuestion } from '@/app/security';
import type { CodeDeliveryParams } from '@/app/session';
import type { Position } from '@/platform/position';

import { keepReminder, mayOffer } from './deviceReminder';

export interface OfferAnswer {
  /** Where the phone is that the member wants to register. Without it the sign-in is made with the code alone. */
  position?: Position;
  /** The member has chosen to do without finger or face. */
  withoutBiometrics?: boolean;
}

interface DeviceOfferOptions {
  navigation: Navigation;
  params: CodeDeliveryParams;
  /** Called once, also when there is nothing to ask. Whoever goes to read the terms is asked again afterwards. */
  onAnswer: (answer: OfferAnswer) => void;
}

/** Asks at a sign-in whether the phone is to become one of the member's secure devices. */
export function useDeviceOffer({ navigation, params, onAnswer }: DeviceOfferOptions) {
  const [question, setQuestion] = useState<'offer' | 'warning'>();
  const { locate, questions } = useLocationQuestion();
  const { delayOnIos } = useTimers();
  /** The second half of a double tap can still reach a window that is closing. */
  const isAnswered = useRef(false);

  async function answer(decide: () => Promise<OfferAnswer>) {
    if (isAnswered.current) return;
    isAnswered.current = true;
    setQuestion(undefined);
    onAnswer(await decide());
  }

  const notNow = () => answer(async () => ({}));

  const register = () =>
    answer(async () => {
      const position = await locate();
      if (position === 'refused') return {};
      return position === 'unavailable' ? { withoutBiometrics: true } : { position };
    });

  const refuse = () =>
    answer(async () => {
      await keepReminder(params).catch((error: Error) => console.log('keepReminder:', error.name));
      return { withoutBiometrics: true };
    });

  async function ask() {
    const isDue = params.metodo === 'Login' && !params.inSecureDevice && (await mayOffer(params).catch(() => false));
    if (isDue) setQuestion('offer');
    else await notNow();
  }

  function readTerms() {
    setQuestion(undefined);
    delayOnIos(() => navigation.replace('Terminos', { isTermAndConditionsBiometrics: true, codeEntry: params }));
  }

  const dialogs = (
    <>
      <RegisterDeviceSecureModal
        visible={question === 'offer'}
        handleAllow={register}
        handleCancel={() => setQuestion('warning')}
        handleTermsAndConditions={readTerms}
        onBack={notNow}
      />
      <NoEntryFingerprintModal
        visible={question === 'warning'}
        handleAllow={register}
        handleCancel={refuse}
        onBack={notNow}
      />
      {questions}
    </>
  );
  return { ask, isAsking: Boolean(question ?? questions), dialogs };
}
