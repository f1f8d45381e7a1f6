/*
 * Loads the signed-in person for a screen and replaces that screen with "Login" if loading throws,
 * as it does when nobody is signed in.
 */
import type { Navigation } from '@/app/routes';
import { useLoad } from '@/app/screen';
import { signedInPerson } from '@/services/signedInPerson';

export function useSignedInPerson(navigation: Navigation) {
  const { data: person, isLoading } = useLoad(
    async () => {
      const person = await signedInPerson();
      if (!person) throw new Error('Nobody is signed in.');
      return person;
    },
    () => navigation.replace('Login'),
  );
  return { person, isLoading };
}
