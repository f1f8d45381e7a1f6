/*
 * Gives a card the photo of a person, and requests a portrait only if the caller has no photo.
 * Cards that ask for the same document share one entry in `requests`, which counts the cards that
 * are still waiting. When the count falls to zero, a timer is started that aborts the request,
 * unless another card joins in time.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { constantesLocales } from '@/core/constants';
import { dataOrThrow } from '@/services/answer';
import { documentNumberValue, personKey } from '@/services/labels';
import { getPortraits } from '@/services/portraits';
import { signedInMember } from '@/services/signedInMember';

import { ObserverPhoto } from '../observers';

const { URL_PHOTO_DEFAULT } = constantesLocales;

interface PortraitRequest {
  portrait: Promise<string | undefined>;
  waitingCards: number;
  abortTimer?: ReturnType<typeof setTimeout>;
  /** Undefined once the portrait has loaded. */
  abort?: () => void;
}

/** Gives the next screen time to request the same portrait. */
const ABORT_DELAY_MS = 500;

/** Kept until the next sign-in: consecutive screens show the same people, and portraits can be large downloads. */
const requests = new Map<string, PortraitRequest>();

// Cards that are already waiting hold their own request object, so they still get its result after
// the map is emptied.
ObserverPhoto.subscribe(() => requests.clear(), 'usePortrait');

async function fetchPortrait(documentType: string, documentNumber: string | number, abortSignal: AbortSignal) {
  const self = await signedInMember();
  // The signed-in member's own photo comes from `ObserverPhoto`, without a download.
  if (personKey(documentType, documentNumber) === personKey(self.documentType, self.documentNumber)) {
    return ObserverPhoto.getPhoto();
  }
  const person = { documentType, documentNumber: documentNumberValue(documentNumber) };
  const answer = await dataOrThrow((callback) => getPortraits([person], callback, abortSignal));
  const picture = answer?.data?.[0]?.urlPhoto;
  return picture ? `data:image/jpg;base64,${picture}` : undefined;
}

function requestPortrait(documentType: string, documentNumber: string | number): PortraitRequest {
  const key = `${documentType} ${documentNumber}`;
  const existing = requests.get(key);
  if (existing) return existing;
  const controller = new AbortController();
  // After `requests.clear()`, the key may belong to a newer request, which an older one must not
  // delete.
  const forget = () => requests.get(key) === request && requests.delete(key);
  const request: PortraitRequest = {
    portrait: fetchPortrait(documentType, documentNumber, controller.signal),
    waitingCards: 0,
    abort() {
      forget();
      controller.abort();
    },
  };
  requests.set(key, request);
  // A loaded portrait stays in the map and loses `abort`, so a late timer can't drop it. A failed
  // one is forgotten, so that the next card tries again.
  request.portrait.then(() => delete request.abort, forget);
  return request;
}

/** A pending request is aborted soon after its last card disappears, because it would slow down the next screen. */
export function usePortrait(photo: string | undefined, documentType: string, documentNumber: string | number) {
  const [portrait, setPortrait] = useState<string>();
  const isInFront = useIsFocused();
  // Becomes false once a portrait is set. The effect's cleanup then takes this card out of the
  // count.
  const isMissing = !photo && !portrait;

  useEffect(() => {
    if (!isMissing || !isInFront) return undefined;
    const request = requestPortrait(documentType, documentNumber);
    request.waitingCards += 1;
    // A card that arrives within 500 ms of the last one leaving keeps the download alive.
    clearTimeout(request.abortTimer);
    let isShown = true;
    const show = (url?: string) => isShown && setPortrait(url);
    request.portrait.then(show, () => show(URL_PHOTO_DEFAULT));
    return () => {
      // Keeps a late answer from being shown after the person has changed or the screen has lost
      // the focus.
      isShown = false;
      request.waitingCards -= 1;
      if (request.waitingCards === 0) request.abortTimer = setTimeout(() => request.abort?.(), ABORT_DELAY_MS);
    };
  }, [isMissing, isInFront, documentType, documentNumber]);

  return photo ?? portrait;
}
