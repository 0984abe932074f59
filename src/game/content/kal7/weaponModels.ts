// KAL7's weapons are models of their own. Whatever shows one has to know them first.
import { addWeaponModels } from '../models/weaponModels';
import { kal7TalismanModels, kal7VisualClasses } from './visuals';

const familyOf = (name: string): string => {
  if (name.includes('crossbow')) return '2H_Crossbow';
  if (name.includes('greatsword')) return '2H_Sword';
  if (name.includes('spear')) return 'VAR_POLEARM';
  return name.includes('staff') ? 'VAR_STAFF' : 'VAR_WAND';
};

export function addKal7WeaponModels(): void {
  const names = Object.values(kal7VisualClasses).flatMap(({ weaponItemIds }) => weaponItemIds);
  addWeaponModels(Object.fromEntries([...names, ...kal7TalismanModels].map((name) => [name, familyOf(name)])));
}
