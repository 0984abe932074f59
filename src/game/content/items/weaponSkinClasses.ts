import { PLAYER_CLASSES, type PlayerClass } from '../shared/constants';
import { itemDefs } from './itemDefs';
import { weaponsByKind } from './tables/weaponKinds';
import type { WeaponSkinKind } from './weaponSkins';
import { canClassUseItem } from './wearing';

const answers = new Map<WeaponSkinKind, readonly PlayerClass[]>();

/** Who can use some weapon of that kind. Where some were made for a class, those tell whose kind it is. */
export function classesForWeaponKind(kind: WeaponSkinKind): readonly PlayerClass[] {
  let classes = answers.get(kind);
  if (!classes) {
    classes = kind === 'bow' || kind === 'crossbow' ? ['hunter'] : usersOf(kind);
    answers.set(kind, classes);
  }
  return classes;
}

function usersOf(kind: keyof typeof weaponsByKind): PlayerClass[] {
  const weapons = weaponsByKind[kind].flatMap((id) => itemDefs[id] ?? []);
  const restricted = weapons.filter(({ requiredClass }) => requiredClass);
  const telling = restricted.length > 0 ? restricted : weapons;
  return PLAYER_CLASSES.filter((cls) => telling.some((item) => canClassUseItem(cls, item)));
}
