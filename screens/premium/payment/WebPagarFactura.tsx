import type { ScreenProps } from '@/app/routes';
import { PageScreen } from '@/app/webPages';

/** The outside page of the chosen way of paying. What happens there stays between the member and that page. */
export function WebPagarFactura({ navigation, route }: ScreenProps<'WebPagarFactura'>) {
  const { nombre, url } = route.params.item;
  const close = () => navigation.replace('PlanPremium');
  return (
    <PageScreen
      title={nombre}
      url={url}
      onBack={() => navigation.replace('PagarFacturaP')}
      onClose={close}
      onFail={close}
    />
  );
}
