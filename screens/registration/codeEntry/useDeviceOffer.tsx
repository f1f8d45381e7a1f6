import { useRef, useState } from 'react';

import type { Navigation } from '@/app/routes';
import { useTimers } from '@/app/screen';
import { NoEntryFingerprintModal, RegisterDeviceSecureModal, useLocationQuestion } from '@/app/security';
import type { CodeDeliveryParams } from '@/app/session';
import type { Position } from '@/platform/position';

import { saveReminderChoice, shouldOfferRegistration } from './deviceReminder';

export interface OfferAnswer {
  /** Missing if the member doesn't want to register this phone. */
  position?: Position;
  /** Set if "Home" should not offer biometric sign-in. */
  withoutBiometrics?: boolean;
}

interface DeviceOfferOptions {
  navigation: Navigation;
  params: CodeDeliveryParams;
  /** Called even if there is nothing to ask, but not if the member opens the terms: the screen then starts again. */
  onAnswer: (answer: OfferAnswer) => void;
}

export function useDeviceOffer({ navigation, params, onAnswer }: DeviceOfferOptions) {
  const [question, setQuestion] = useState<'offer' | 'warning'>();
  const { locate, questions } = useLocationQuestion();
  const { delayOnIos } = useTimers();
  /** The second tap of a double tap can still reach a dialog that is closing. */
  const isAnswered = useRef(false);

  async function answer(decide: () => Promise<OfferAnswer>) {
    if (isAnswered.current) return;
    isAnswered.current = true;
    setQuestion(undefined);
    onAnswer(await decide());
  }

  const skip = () => answer(async () => ({}));

  const register = () =>
    answer(async () => {
      const position = await locate();
      if (position === 'refused') return {};
      return position === 'unavailable' ? { withoutBiometrics: true } : { position };
    });

  const refuse = () =>
    answer(async () => {
      await saveReminderChoice(params).catch((error: Error) => console.log('saveReminderChoice:', error.name));
      return { withoutBiometrics: true };
    });

  async function ask() {
    const isDue =
      params.metodo === 'Login' && !params.inSecureDevice && (await shouldOfferRegistration(params).catch(() => false));
    if (isDue) setQuestion('offer');
    else await skip();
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
        onBack={skip}
      />
      <NoEntryFingerprintModal
        visible={question === 'warning'}
        handleAllow={register}
        handleCancel={refuse}
        onBack={skip}
      />
      {questions}
    </>
  );
  return { ask, isAsking: Boolean(question ?? questions), dialogs };
}
