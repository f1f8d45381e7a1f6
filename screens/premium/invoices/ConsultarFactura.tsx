/*
 * Lists the member's contracts and downloads the invoice of the one that is pressed. The contracts
 * come as a route parameter. `useDownload` drives each download: it calls `fetchInvoice` for the
 * Base64 text, shows the document, and calls back with the outcome, which goes to `reportInvoice`.
 * Messages and the network check are shared through `useMessage`.
 */
import { StyleSheet, View } from 'react-native';

import { DownloadCard } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useDownload, useMessage, useOnMount, useParameters } from '@/app/screen';
import { colores, Heading } from '@/app/ui';
import { ReportEvent } from '@/core/analytics';
import { capitalizeLetters } from '@/core/requests';
import { dataOrThrow } from '@/services/answer';
import type { PrepaidPlan } from '@/services/types';

import { planOf } from '../premiumAccess';
import { consultarFactura, getFechaInicioFinMes } from '../servicioFacturaPremium';
import { useSignedInPerson } from '../useSignedInPerson';
import { reportInvoice } from './reportInvoice';

/**
 * Gives the Base64 text of the document. A failed request rejects, while a response without an
 * invoice gives undefined; the member sees an error in both cases.
 */
async function fetchInvoice({ producto, codigoPlan, numContrato }: PrepaidPlan): Promise<string | undefined> {
  // The period depends on today's date: on 15 January 2025 it runs from 01-10-2024 to 31-01-2025.
  const [fechainiperiodofactura, fechafinperiodofactura] = getFechaInicioFinMes(new Date());
  const query = {
    producto,
    codigoplan: codigoPlan,
    numcontrato: numContrato,
    fechainiperiodofactura,
    fechafinperiodofactura,
  };
  // Turns the callback of the service into a promise, so that an error response becomes an
  // exception.
  const { factura } = await dataOrThrow((callback) => consultarFactura(query, callback));
  return factura?.archivo;
}

/**
 * The keys are the stages that `useDownload` names when a download fails: getting the document or
 * showing it. The texts go to analytics, not to the member.
 */
const failures = {
  fetch: 'El servicio de consultar factura falló',
  view: 'Ocurrió un nerror al descargar la factura en PDF',
};

export function ConsultarFactura({ navigation, route }: ScreenProps<'ConsultarFactura'>) {
  const parameter = useParameters();
  const { message, showMessage, requireNetwork } = useMessage();
  const { isDownloading, download } = useDownload({ requireNetwork, showMessage });
  const { isLoading } = useSignedInPerson(navigation);
  useOnMount(() => void ReportEvent.reportarFirebase(42));

  const downloadFile = (plan: PrepaidPlan) =>
    download({
      fetch: () => fetchInvoice(plan),
      name: `factura-${plan.numContrato}`,
      // Reports successes only; failures go through `onFailureRead`, so one attempt isn't reported
      // twice.
      onShown: (isShown) => {
        if (isShown) void reportInvoice(plan.numContrato, true, 'El usuario descargó su factura');
      },
      // Runs when the member closes the error message.
      onFailureRead: (failed) => reportInvoice(plan.numContrato, false, failures[failed]),
    });

  return (
    <InnerScreen
      title="Consultar factura"
      onBack={() => navigation.replace('PlanPremium')}
      {...{ message, isLoading, isDownloading }}
    >
      <View style={styles.heading}>
        <Heading>{parameter('MSG_TOP_CONSULTAR_FACTURA')}</Heading>
      </View>
      {route.params.contratosPremium.map((contract) => {
        // The assertion relies on contracts from `findPremiumAccess`, which drops those without a
        // plan. A contract with neither plan field would fail on the next use of `plan`.
        const plan = planOf(contract)!;
        return (
          <DownloadCard
            key={plan.numContrato}
            title={capitalizeLetters(plan.nombrePlan)}
            fields={[['Contrato No.', plan.numContrato]]}
            onDownload={() => downloadFile(plan)}
          />
        );
      })}
    </InnerScreen>
  );
}

const styles = StyleSheet.create({
  heading: { paddingBottom: 8, borderBottomWidth: 1, borderBottomColor: colores.gris.grisMedio },
});
