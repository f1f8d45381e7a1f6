import type { ScreenProps } from '@/app/routes';
import { useParameters } from '@/app/screen';
import { PageScreen } from '@/app/webPages';

import { useSession } from '../useSession';

/** The outside page on which a new contract is paid for the first time. */
export function MiPrimerPago({ navigation }: ScreenProps<'MiPrimerPago'>) {
  const parameter = useParameters();
  useSession(navigation);
  const leave = () => navigation.replace('PlanPremium');
  return <PageScreen title="Pago Contrato Nuevo" url={parameter('URL_MI_PRIMER_PAGO')} onBack={leave} onFail={leave} />;
}
