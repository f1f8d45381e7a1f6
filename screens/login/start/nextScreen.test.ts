import AsyncStorage from '@react-native-async-storage/async-storage';

import { findNextScreen } from './nextScreen';

const NOW = Date.parse('2027-01-01T10:00:00-05:00');
const known = { persona: '{"a":1}', contratosLogin: '[]' };
const entered = { KEY_HAS_ENTERED_BEFORE: 'true' };
const inactive = { name: 'Login', params: { showMessage: true } };
const left = { name: 'Login', params: { showMessage: false } };
const home = { name: 'Home' };
const secondsAgo = (seconds: number) => ({ lastTime: JSON.stringify(new Date(NOW - seconds * 1000)) });

test.each([
  ['nothing is stored', {}, undefined],
  ['the portrait is missing', { ...known, ...secondsAgo(60) }, undefined],
  ['the slides were never left, but somebody signed in', { ...known, foto_user: '"x"', ...secondsAgo(60) }, home],
  ['nobody has signed in', { ...entered, ...secondsAgo(60) }, inactive],
  ['the contracts are missing', { ...entered, persona: known.persona, ...secondsAgo(60) }, inactive],
  ['the sign-in was 4:59 ago', { ...entered, ...known, ...secondsAgo(299) }, home],
  ['the sign-in was 5:00 ago', { ...entered, ...known, ...secondsAgo(300) }, inactive],
  ['the sign-in lies 1:00 ahead', { ...entered, ...known, ...secondsAgo(-60) }, home],
  ['the sign-in lies 1:01 ahead', { ...entered, ...known, ...secondsAgo(-61) }, inactive],
  ['the app was used later than now', { ...entered, ...known, ...secondsAgo(60), lastUse: `${NOW + 61000}` }, inactive],
  ['the member has left', { ...entered, ...known }, left],
  ['the time is unreadable', { ...entered, ...known, lastTime: '"ayer"' }, inactive],
])('when %s', async (_case, stored, next) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  await AsyncStorage.clear();
  await AsyncStorage.multiSet(Object.entries(stored));
  expect(await findNextScreen()).toEqual(next);
});
