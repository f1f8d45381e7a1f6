import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { constantesLocales } from '@/core/constants';
import { dataOrThrow } from '@/services/answer';
import { documentNumberValue, personKey } from '@/services/labels';
import { getPortraits } from '@/services/portraits';
import { signedInMember } from '@/services/signedInMember';

import { ObserverPhoto } from '../observers';

const { URL_PHOTO_DEFAULT } = constantesLocales;

interface Asked {
  portrait: Promise<string | undefined>;
  /** How many cards in front wait for it. */
  viewers: number;
  /** Runs once the last of them has gone. */
  leaving?: ReturnType<typeof setTimeout>;
  /** Nothing once it has come. */
  giveUp?: () => void;
}

/** How long the next screen has to ask for the same person, in milliseconds. */
const CHANGEOVER = 500;

/**
 * Those that were asked for since the sign-in. One picture can weigh more than all else that a screen fetches, and the same
 * persons stand on one screen after the other.
 */
const known = new Map<string, Asked>();

ObserverPhoto.subscribe(() => known.clear(), 'usePortrait');

async function fetchPortrait(documentType: string, documentNumber: string | number, abortSignal: AbortSignal) {
  const self = await signedInMember();
  if (personKey(documentType, documentNumber) === personKey(self.documentType, self.documentNumber)) {
    return ObserverPhoto.getPhoto();
  }
  const person = { documentType, documentNumber: documentNumberValue(documentNumber) };
  const answer = await dataOrThrow((callback) => getPortraits([person], callback, abortSignal));
  const picture = answer?.data?.[0]?.urlPhoto;
  return picture ? `data:image/jpg;base64,${picture}` : undefined;
}

function ask(documentType: string, documentNumber: string | number): Asked {
  const key = `${documentType} ${documentNumber}`;
  const before = known.get(key);
  if (before) return before;
  const call = new AbortController();
  // The next card asks again.
  const forget = () => known.get(key) === asked && known.delete(key);
  const asked: Asked = {
    portrait: fetchPortrait(documentType, documentNumber, call.signal),
    viewers: 0,
    giveUp() {
      forget();
      call.abort();
    },
  };
  known.set(key, asked);
  asked.portrait.then(() => delete asked.giveUp, forget);
  return asked;
}

/**
 * The given photo, or the portrait that the insurer has; nothing until it has answered. One on its way holds up what the
 * next screen asks for, so it is given up soon after nobody waits for it in front any more.
 */
export function usePortrait(photo: string | undefined, documentType: string, documentNumber: string | number) {
  const [portrait, setPortrait] = useState<string>();
  const isInFront = useIsFocused();
  const isMissing = !photo && !portrait;

  useEffect(() => {
    if (!isMissing || !isInFront) return undefined;
    const asked = ask(documentType, documentNumber);
    asked.viewers += 1;
    clearTimeout(asked.leaving);
    let isShown = true;
    const show = (address?: string) => isShown && setPortrait(address);
    asked.portrait.then(show, () => show(URL_PHOTO_DEFAULT));
    return () => {
      isShown = false;
      asked.viewers -= 1;
      if (asked.viewers === 0) asked.leaving = setTimeout(() => asked.giveUp?.(), CHANGEOVER);
    };
  }, [isMissing, isInFront, documentType, documentNumber]);

  return photo ?? portrait;
}
