/*
 * Loads what the member may get certificates for and offers it as a menu. One load collects the
 * selected contract, its family and holder, the premium contracts and the contribution regime; the
 * entries work only on that result, so there are none until it has arrived. The affiliation entry
 * downloads at once or passes the group on to the next screen, and the tax entry passes on the
 * contracts that reach the cut-off year. A change reported by ObserverContracts runs the load
 * again.
 */
import { SectionHomeScreen } from '@/app/layout';
import { ObserverContracts } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useSubscription, useTimers } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { EPS, PREMIUM } from '@/core/constants';
import { numberParameter, parameter } from '@/core/store';
import { withTimeout } from '@/core/withTimeout';
import { tipoRegimen } from '@/services/contracts';
import { fetchFamily } from '@/services/familyGroup';
import { isHolder, isSecondContributor } from '@/services/membership';
import { selectedContract } from '@/services/selectedContract';
import { signedInMember } from '@/services/signedInMember';
import { signedInPerson } from '@/services/signedInPerson';
import type { ContractRecord, HeldContract } from '@/services/types';

import { useAffiliationCertificate } from '../affiliation/useAffiliationCertificate';
import { MailText } from '../MailText';
import { hasTaxCertificate, premiumContracts, sinceCutOff } from '../tax/premiumContracts';
import { contractHolder, onlyCertificate } from './affiliationOrder';
import { icons } from './icons';

/**
 * Keyed by product number. For a product that is not listed, the lookup gives undefined and the
 * load reports no event.
 */
const ANALYTICS_EVENTS: Record<number, number> = { [EPS]: 2, [PREMIUM]: 3 };

const REGIME_TIMEOUT_MS = 3000;

/** Includes former contributors. */
const isContributor = (contract: ContractRecord) => isHolder(contract) || isSecondContributor(contract);

/** "Contributivo" or "Subsidiado". Null for members who pay no EPS contributions, and undefined after a failure. */
async function regimeOfContributor(selected: ContractRecord): Promise<string | null | undefined> {
  const { contracts } = ObserverContracts;
  if (contracts.some((contract) => Number(contract.idProduct) === EPS && isContributor(contract))) {
    // A failure becomes undefined instead of null, so the load can tell it from a member without
    // contributions and show an error message.
    return tipoRegimen(true).catch(() => undefined);
  }
  // An earlier EPS contract counts even if it is no longer listed. Few members have one, so don't wait long, and treat
  // a failure as if there were none.
  return isContributor(selected) ? withTimeout(tipoRegimen(), REGIME_TIMEOUT_MS, undefined).catch(() => null) : null;
}

export function InicioCertificados({ navigation }: ScreenProps<'InicioCertificados'>) {
  const messages = useMessage();
  const { showMessage, showMessageAndLeave, requireNetwork } = messages;
  const { isDownloading, descargarCertificado } = useAffiliationCertificate(navigation, messages);
  const { delayOnIos } = useTimers();
  const home = () => navigation.replace('Home');

  const { data, isLoading, reload } = useLoad(
    async (_query, isCurrent) => {
      const [contrato, person, member] = await Promise.all([selectedContract(), signedInPerson(), signedInMember()]);
      if (!contrato) throw new Error('No contract is selected.');
      const event = ANALYTICS_EVENTS[Number(contrato.idProduct)];
      if (event) void ReportEvent.reportarFirebase(event, person);
      // Without a network the load ends with undefined and no entries appear. The event above is
      // reported before this check, so it does not depend on the result.
      if (!(await requireNetwork(home))) return undefined;

      const self = { tipDoc: member.documentType, numDoc: String(member.documentNumber) };
      // Not awaited yet: the same promise goes to Promise.all and to contractHolder, so the family
      // is requested once and the other lookups start at the same time.
      const family = fetchFamily(contrato);
      const [listaBeneficiarios, titular, contratosMp, regime] = await Promise.all([
        family,
        contractHolder(contrato, family, self),
        premiumContracts().catch(() => undefined),
        regimeOfContributor(contrato),
      ]);
      // Only a missing list ends the load here; an empty one passes.
      if (!listaBeneficiarios) throw new Error('The contract has no users.');
      // These two failures cost only their own menu entry, so the rest stays usable. A regime of
      // null is a valid result and shows no message.
      if ((!contratosMp || regime === undefined) && isCurrent()) showMessage('error_interno');
      return { self, group: { contrato, titular, listaBeneficiarios }, contratosMp: contratosMp ?? [], regime };
    },
    () => showMessageAndLeave('error_interno', home),
  );
  useSubscription(
    (listener) => ObserverContracts.subscribe(listener, 'InicioCertificados-iuahd8732qedu'),
    () => reload(),
  );

  // There is an order when nothing is left to choose: the member is not the holder, or the
  // contract lists at most one user.
  async function openAffiliation({ group, self }: NonNullable<typeof data>) {
    const order = onlyCertificate(group, self);
    if (order) return descargarCertificado(order);
    if (await requireNetwork()) navigation.replace('CertificadoAfiliacion', group);
  }

  function openTax(contracts: HeldContract[]) {
    // With a cut-off year of 2018, a contract from 2015 to 2017 is dropped and one from 2015 to
    // 2018 stays.
    const contratosMp = sinceCutOff(contracts, numberParameter('ANIO_INICIO_CERT'));
    const open = () => navigation.replace('Tributario', { contratosMp });
    // The filter can only remove contracts, so equal lengths mean that none was dropped and no
    // notice is needed.
    if (contratosMp.length === contracts.length) return open();
    // The callback moves on only if a contract is left. Otherwise the member stays on this menu
    // after the notice.
    showMessage('cert_tributario_no_title', () => contratosMp.length > 0 && delayOnIos(open), {
      messageButtonDefault: 'ACEPTAR',
      children: (
        <MailText
          text={parameter('MSG_CERT_TRIBUTARIO_MODAL_EXCEPCION')}
          address={parameter('PARAM_DESTINATARIO_CORREO_CERT_TRIB')}
        />
      ),
    });
  }

  const entries = data && [
    {
      label: 'Certificado de afiliación',
      icon: icons.document,
      action: () => openAffiliation(data),
      visible: true,
    },
    {
      label: 'Certificado de aportes o paz y salvo',
      icon: icons.documentWithCoin,
      action: () => navigation.replace('Aportespazysalvos'),
      visible: data.regime === 'Contributivo',
    },
    {
      label: 'Certificado tributario',
      icon: icons.clipboard,
      // Takes the unfiltered list, because openTax compares lengths to see whether a contract was
      // dropped.
      action: () => openTax(data.contratosMp),
      visible: hasTaxCertificate(data.contratosMp),
    },
  ];

  return (
    <SectionHomeScreen
      navigation={navigation}
      name="InicioCertificados"
      title="Certificados"
      entries={entries}
      isLoading={isLoading}
      isDownloading={isDownloading}
      message={messages.message}
    />
  );
}
