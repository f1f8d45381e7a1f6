import { useState } from 'react';

import type { MenuButtonEntry } from '@/app/cards';
import { menuIcons, SectionHomeScreen } from '@/app/layout';
import { ObserverContracts } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useParameters, useSubscription } from '@/app/screen';
import { PREMIUM } from '@/core/constants';
import { GlobalData } from '@/core/store';

import { icons } from './icons';
import { findPremiumAccess, type PremiumAccess } from './premiumAccess';

export function PlanPremium({ navigation }: ScreenProps<'PlanPremium'>) {
  const parameter = useParameters(GlobalData.StringConstants);
  const { message, showMessageAndLeave, requireNetwork } = useMessage();
  const [contract, setContract] = useState(ObserverContracts.selectedContract);
  useSubscription(
    (listener) => ObserverContracts.subscribe(listener, 'PlanPremium-12345678sh8327qynkjcnk'),
    setContract,
  );

  const { data: access, isLoading } = useLoad(
    async () => (await requireNetwork()) && findPremiumAccess(),
    () => showMessageAndLeave('error_interno', () => navigation.replace('Home')),
  );

  const openInvoices = ({ member, contratosPremium }: PremiumAccess) => {
    if (contratosPremium.length > 0) return navigation.replace('ConsultarFactura', { contratosPremium });
    const { documentType: tipoIdentificacion, documentNumber: identificacion } = member;
    navigation.replace('FormularioConsultarFactura', {
      propsFormularioConsultarFactura: { tipoIdentificacion, identificacion },
    });
  };

  function entriesFor(known: PremiumAccess): MenuButtonEntry[] {
    const { isPremium, isSubsidised } = known;
    const title = isSubsidised ? 'Conoce Plan Premium' : 'Conoce Plan Premium y afíliate';
    const showPayInvoice =
      parameter('SHOW_OPTION_CONSULT_INVOICE') === 'true' && Number(contract?.idProduct) === PREMIUM;
    return [
      {
        label: title.replace(' y', '\n y'),
        icon: menuIcons.star,
        action: () => navigation.replace('ConocePlanPremium', { title }),
        visible: true,
      },
      {
        label: 'Pago contrato nuevo',
        icon: icons.handWithCoin,
        action: () => navigation.replace('MiPrimerPago'),
        visible: !isSubsidised,
      },
      {
        label: 'Pagar factura',
        icon: icons.receipt,
        action: () => navigation.replace('PagarFacturaP'),
        visible: isPremium,
      },
      {
        label: 'Consultar factura',
        icon: icons.sheetWithGlass,
        action: () => openInvoices(known),
        visible: isPremium && showPayInvoice,
      },
    ];
  }

  return (
    <SectionHomeScreen
      navigation={navigation}
      name="PlanPremium"
      title="Plan Premium"
      {...{ isLoading, message }}
      entries={access && entriesFor(access)}
    />
  );
}
