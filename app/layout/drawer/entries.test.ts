import type { ContractRecord } from '@/services/types';

import { drawerEntries } from './entries';

const inForce = {
  namePlan: 'Plan PREMIUM familiar',
  idProduct: '31',
  nameStateContract: 'LIQUIDADO',
  fechaFinVigencia: '2999-12-31',
} as ContractRecord;
const ended = { ...inForce, fechaFinVigencia: '2020-12-31' };
const unnamed = { ...inForce, namePlan: undefined };

const CARD = { MOSTRAR_OPCION_MI_CARNE: 'true' };

test.each([
  ['nothing switched on', {}, [inForce], []],
  ['the card of a plan in force', CARD, [unnamed, inForce, ended], ['Mi carné']],
  ['only the first plan has ended', CARD, [ended, inForce], ['Mi carné']],
  ['every plan has ended', CARD, [ended], []],
  ['no premium plan', CARD, [unnamed], []],
  ['a switch of another text', { MOSTRAR_OPCION_MI_CARNE: 'TRUE' }, [inForce], []],
  [
    'the others, one without a name of its own',
    { MOSTRAR_OPCION_ORDENES_MEDICAS: 'true', SHOW_MODULE_SECURE_DEVICES: 'true' },
    [],
    ['Órdenes médicas', 'Mis dispositivos seguros'],
  ],
])('entries that are not for everybody: %s', (_case, stringConstants, contracts, expected) => {
  const always = drawerEntries({}, []).map(({ label }) => label);
  expect(always).toContain('Autorizaciones');
  const labels = drawerEntries(stringConstants, contracts).map(({ label }) => label);
  expect(labels.filter((label) => !always.includes(label))).toEqual(expected);
});
