import type { ScreenProps } from '@/app/routes';
import { PageScreen } from '@/app/webPages';

/** The app does not learn whether the member has paid. */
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
