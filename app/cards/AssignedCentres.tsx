/*
 * Renders a card for each assigned centre, medical before dental, with a way to open it on the
 * map.
 */
import type { AssignedCentres as Centres } from '@/services/assignedCentres';

import type { MapDestination } from '../map/MapParams';
import { CardCentroMedico } from './CardCentroMedico';
import { CardGeneral } from './CardGeneral';

interface AssignedCentresProps extends Centres {
  onMap: (destination: MapDestination) => void;
}

export const AssignedCentres = ({ medico, odontologico, onMap }: AssignedCentresProps) =>
  Object.entries({ 'Centro médico': medico, 'Centro odontológico': odontologico }).map(([title, centre]) => {
    // Either centre can be missing, and the other one still gets its card.
    if (!centre) return null;
    // Renamed to the fields that `onMap` takes.
    const { nombreIPS: nombre, direccion, latitud: latitude, longitud: longitude } = centre;
    return (
      <CardGeneral key={title} title={title}>
        <CardCentroMedico data={centre} irMapa={() => onMap({ nombre, direccion, latitude, longitude })} />
      </CardGeneral>
    );
  });
