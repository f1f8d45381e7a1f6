import { useEffect, useState } from 'react';

import { constantesLocales } from '@/core/constants';
import { dataOf } from '@/services/answer';
import { documentNumberValue } from '@/services/labels';
import { getPortraits } from '@/services/portraits';

import { ObserverContracts, ObserverPhoto } from '../observers';

const { URL_PHOTO_DEFAULT } = constantesLocales;

type Portraits = Map<string, Promise<string | undefined>>;

/**
 * Those that were asked for since the sign-in, which brings a list of contracts of its own. One picture can weigh more
 * than all else that a screen fetches, and the same persons stand on one screen after the other.
 */
let known = new WeakMap<typeof ObserverContracts.contracts, Portraits>();

ObserverPhoto.subscribe(() => {
  known = new WeakMap();
}, 'usePortrait');

async function fetchPortrait(documentType: string, documentNumber: string | number) {
  const person = { documentType, documentNumber: documentNumberValue(documentNumber) };
  const answer = await dataOf((callback) => getPortraits([person], callback));
  const picture = answer?.data?.[0]?.urlPhoto;
  return picture ? `data:image/jpg;base64,${picture}` : undefined;
}

function portraitOf(documentType: string, documentNumber: string | number) {
  const { contracts } = ObserverContracts;
  const portraits: Portraits = known.get(contracts) ?? new Map();
  known.set(contracts, portraits);

  const key = `${documentType} ${documentNumber}`;
  const asked = portraits.get(key);
  if (asked) return asked;
  const portrait = fetchPortrait(documentType, documentNumber);
  portraits.set(key, portrait);
  // The next card asks again.
  portrait.catch(() => portraits.delete(key));
  return portrait;
}

/** The given photo, or the portrait that the insurer has; nothing until it has answered. */
export function usePortrait(photo: string | undefined, documentType: string, documentNumber: string | number) {
  const [portrait, setPortrait] = useState<string>();

  useEffect(() => {
    if (photo) return;
    let isShown = true;
    const show = (address?: string) => isShown && setPortrait(address);
    portraitOf(documentType, documentNumber).then(show, () => show(URL_PHOTO_DEFAULT));
    return () => {
      isShown = false;
    };
  }, [photo, documentType, documentNumber]);

  return photo ?? portrait;
}
