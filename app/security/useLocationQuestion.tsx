/*
 * Finds the member's position and, where that fails, holds the caller until a dialog is answered.
 * `ask` puts a question into state together with the resolver of the promise it awaits. The
 * buttons rendered in `questions` call that resolver, which lets `locate` search again or give up.
 */
import { useState } from 'react';

import type { Position } from '@/platform/position';
import { getLocationBiometrics } from '@/services/location';

import { NeverAskAgainModal } from './notices';
import { NoAllowLocationModal } from './questions';

interface Question {
  canAskAgain: boolean;
  answer: (shouldRetry: boolean) => void;
}

/**
 * A rejection becomes an outcome: 'denied' can be retried after a question, while any other error
 * turns into undefined and ends as 'unavailable'.
 */
const findPosition = (): Promise<Position | 'denied' | false | undefined> =>
  getLocationBiometrics().catch(({ message }: Error) => (message === 'denied' ? message : undefined));

/** Render `questions`: if the location can't be found, `locate` waits until the member has answered these dialogs. */
export function useLocationQuestion() {
  const [question, setQuestion] = useState<Question>();

  const ask = async (canAskAgain: boolean): Promise<boolean> => {
    const shouldRetry = await new Promise<boolean>((answer) => setQuestion({ canAskAgain, answer }));
    setQuestion(undefined);
    return shouldRetry;
  };

  async function locate(): Promise<Position | 'refused' | 'unavailable'> {
    let outcome = await findPosition();
    while (outcome === 'denied') {
      if (!(await ask(true))) return 'refused';
      outcome = await findPosition();
    }
    if (outcome) return outcome;
    // The answer is not used here; waiting only holds the caller back until the dialog is closed.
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
