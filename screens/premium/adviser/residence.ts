/*
 * Matches the member's recorded address with the department and town lists, to fill in a form in
 * advance. The address may be absent, and its codes may be numbers or strings.
 */
import type { residenceOf } from '@/services/personalData';
import { type DaneTownRow, isSameCode } from '@/services/towns';

type Residence = ReturnType<typeof residenceOf>;

const isHomeDepartment = ({ DptoCode }: DaneTownRow, residence: Residence) =>
  isSameCode(DptoCode, residence?.codDeptoDir);

export const homeDepartment = (departments: readonly DaneTownRow[], residence: Residence) =>
  departments.find((department) => isHomeDepartment(department, residence));

export function preselectedTown(department: DaneTownRow, towns: readonly DaneTownRow[], residence: Residence) {
  const code = residence?.codCiudadDir;
  // The recorded town must also contain the department's code, as 76520 contains "76".
  if (isHomeDepartment(department, residence) && String(code).includes(department.DptoCode)) {
    // If the member's own town is not in the list, nothing is preselected, even if one other town
    // is.
    return towns.find(({ TownCode }) => isSameCode(TownCode, code));
  }
  // With a single town there is nothing to choose.
  return towns.length === 1 ? towns[0] : undefined;
}
