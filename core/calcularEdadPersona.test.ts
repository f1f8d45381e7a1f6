import { calcularEdadPersona } from './calcularEdadPersona';

afterEach(() => jest.useRealTimers());

test('counts years of 365 days, in both directions, and no others', () => {
  jest.useFakeTimers({ now: new Date('2027-01-01T12:00:00Z') });
  const ages = ['2009-01-02', '2009-01-07', '2029-01-01', '', undefined].map(calcularEdadPersona);
  expect(ages).toEqual([18, 17, 2, undefined, undefined]);
});
