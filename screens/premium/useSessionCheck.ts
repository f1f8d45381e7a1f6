import type { Navigation } from '@/app/routes';
import { useLoad } from '@/app/screen';
import { signedInPerson } from '@/services/signedInPerson';

/** Leads to "Login" when nobody is signed in. Answers whether that is still being found out. */
export function useSessionCheck(navigation: Navigation): boolean {
  const { isLoading } = useLoad(
    async () => {
      const person = await signedInPerson();
      if (!person) throw new Error('Nobody is signed in.');
      return person;
    },
    () => navigation.replace('Login'),
  );
  return isLoading;
}
