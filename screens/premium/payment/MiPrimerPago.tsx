/*
 * Opens the payment page for a new contract, whose address is a configured parameter.
 */
import type { ScreenProps } from '@/app/routes';
import { useParameters } from '@/app/screen';
import { PageScreen } from '@/app/webPages';

import { useSignedInPerson } from '../useSignedInPerson';

export function MiPrimerPago({ navigation }: ScreenProps<'MiPrimerPago'>) {
  const parameter = useParameters();
  // Called for its sign-in check alone; the page doesn't wait for the result.
  useSignedInPerson(navigation);
  // Going back and a failing page both end at "PlanPremium".
  const leave = () => navigation.replace('PlanPremium');
  return <PageScreen title="Pago Contrato Nuevo" url={parameter('URL_MI_PRIMER_PAGO')} onBack={leave} onFail={leave} />;
}
