/*
 * Plays the part of the phone's location service in a browser. `askForLocation` shows a dialog,
 * whose answer decides both the permission and, through `nextOutcome`, how the next
 * `currentPosition` call ends.
 */
import type { LocationAnswer } from './location';
import type { Position } from './position';
import { ask } from './standInDialog.web';

/** "denied" is not saved, so that the app can ask again, as on a phone. */
let savedAnswer: 'granted' | 'never_ask_again' | undefined;
/**
 * Applies to one call of `currentPosition`, which sets it back to 'found'.
 */
let nextOutcome: 'found' | 'failure' | 'silence' = 'found';

export async function askForLocation({ mayAsk = true } = {}): Promise<LocationAnswer> {
  // An answer preset in `window.standInAnswers` takes priority over the saved one, so it goes
  // through `ask` again.
  if (savedAnswer && !window.standInAnswers?.location) return savedAnswer;
  if (!mayAsk) return 'denied';
  const answer = await ask({
    name: 'location',
    title: '¿Permitir que la aplicación acceda a la ubicación de este dispositivo?',
    text: 'Recibirá una posición de prueba.',
    answers: [
      ['granted', 'Permitir'],
      ['denied', 'No permitir'],
      ['never_ask_again', 'No permitir y no volver a preguntar'],
    ],
    outcomes: [
      ['failure', 'Permitir, sin encontrar la posición'],
      ['silence', 'Permitir, sin respuesta'],
    ],
    dismissed: 'denied',
  });
  if (answer === 'denied') return answer;
  // 'failure' and 'silence' also grant the permission; they differ only in what the search does
  // afterwards.
  nextOutcome = answer === 'failure' || answer === 'silence' ? answer : 'found';
  savedAnswer = answer === 'never_ask_again' ? answer : 'granted';
  return savedAnswer;
}

/** In a browser, location is always on. */
export async function offerLocation(): Promise<void> {}

export async function currentPosition(): Promise<Position> {
  const outcome = nextOutcome;
  // Reset before the error or the endless wait below, so that a second attempt finds the position.
  nextOutcome = 'found';
  if (outcome === 'failure') throw new Error('There is no position.');
  // This promise never resolves, like a phone that doesn't answer.
  if (outcome === 'silence') await new Promise(() => {});

  // The variable holds latitude, then longitude: "4.6,-74.1" becomes 4.6 and -74.1.
  const [latitude, longitude] = process.env.EXPO_PUBLIC_EMULATOR_POSITION!.split(',').map(Number) as [number, number];
  const coords = {
    latitude,
    longitude,
    accuracy: 20,
    altitude: null,
    altitudeAccuracy: null,
    heading: null,
    speed: null,
  };
  return { coords, timestamp: Date.now() };
}
