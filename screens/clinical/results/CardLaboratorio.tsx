/*
 * Maps a lab order to the shared download card, with its number and formatted date as fields, and
 * leaves the download itself to the parent.
 */
import { DownloadCard } from '@/app/cards';

import { formatDate } from '../formatDate';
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
      ['Fecha de orden', formatDate(order.Fecha)],
    ]}
    onDownload={onDownload}
  />
);
