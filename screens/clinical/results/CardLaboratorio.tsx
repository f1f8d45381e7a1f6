import { DownloadCard } from '@/app/cards';

import { shownDate } from '../shownDate';
import type { LabOrderRecord } from './resultsService';

interface CardLaboratorioProps {
  order: LabOrderRecord;
  onDownload: () => void;
}

export const CardLaboratorio = ({ order, onDownload }: CardLaboratorioProps) => (
  <DownloadCard
    title={order.nombremodulo}
    fields={[
      ['Orden No.', order.ordnumero],
      ['Fecha de orden', shownDate(order.Fecha)],
    ]}
    onDownload={onDownload}
  />
);
