/*
 * Draws a download card for each contract and hands the pressed contract back through
 * `onDownload`. The role on the card tells whether the holder is also one of the beneficiaries.
 */
import { DownloadCard } from '@/app/cards';
import type { HeldContract } from '@/services/types';

interface ListaCertificadosTributariosProps {
  contracts: HeldContract[];
  onDownload: (contract: HeldContract) => void;
}

/**
 * Compares as strings, so 70 and '70' match. A missing list gives undefined, which reads as "sin
 * beneficios".
 */
const coversHolder = ({ titularFamilia }: HeldContract) =>
  titularFamilia.informacionBeneficiarios?.some(
    ({ numIdentificacionBeneficiario }) =>
      String(numIdentificacionBeneficiario) === String(titularFamilia.numIdentificacionTitularFamilia),
  );

export const ListaCertificadosTributarios = ({ contracts, onDownload }: ListaCertificadosTributariosProps) =>
  contracts.map((contract) => (
    <DownloadCard
      key={contract.caratula.numContrato}
      title="Plan Familiar Arvelia"
      fields={[
        ['Contrato', contract.caratula.numContrato],
        ['Rol', coversHolder(contract) ? 'Titular con beneficios' : 'Titular sin beneficios'],
      ]}
      onDownload={() => onDownload(contract)}
    />
  ));
