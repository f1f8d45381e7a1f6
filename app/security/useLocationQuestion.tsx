import { useState } from 'react';

import type { Position } from '@/platform/position';
import { getLocationBiometrics } from '@/services/location';

import { NeverAskAgainModal } from './notices';
import { NoAllowLocationModal } from './questions';

interface Question {
  canAskAgain: boolean;
  answer: (asksAgain: boolean) => void;
}

const findPosition = (): Promise<Position | 'denied' | false | undefined> =>
  getLocationBiometrics().catch(({ message }: Error) => (message === 'denied' ? message : undefined));

/**
 * Where the phone is, which has to be known before it is registered. `locate` answers once the member has dealt with
 * the dialogs that tell why there is no position; the owner draws them, as `questions`.
 */
export function useLocationQuestion() {
  const [question, setQuestion] = useState<Question>();

  const ask = async (canAskAgain: boolean): Promise<boolean> => {
    const asksAgain = await new Promise<boolean>((answer) => setQuestion({ canAskAgain, answer }));
    setQuestion(undefined);
    return asksAgain;
  };

  async function locate(): Promise<Position | 'refused' | 'unavailable'> {
    let outcome = await findPosition();
    while (outcome === 'denied') {
      if (!(await ask(true))) return 'refused';
      outcome = await findPosition();
    }
    if (outcome) return outcome;
    await ask(false);
    return 'unavailable';
  }

  const questions =
    question &&
    (question.canAskAgain ? (
      <NoAllowLocationModal
        visible
        handleAllow={() => question.answer(true)}
        handleCancel={() => question.answer(false)}
      />
    ) : (
      <NeverAskAgainModal visible closeModal={() => question.answer(false)} />
    ));
  return { locate, questions };
}
