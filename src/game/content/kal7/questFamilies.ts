// To which family a quest's own creature belongs: it decides how it sounds, what it yields and whether it runs away.
import { own } from '../shared/records';
import { kal7MobNames, kal7MobRosters } from './mobTables';

/** By the beginning of its name; the first that fits counts. */
const beginnings: readonly (readonly [family: string, names: string])[] = [
  ['beast', 'lobo loba alfa javali urso raposa rato chacal caranguejo sapo yeti'],
  ['spider', 'aranha'],
  ['reptile', 'lagarto serpente'],
  ['dragonkin', 'serpe dragao'],
  ['undead', 'esqueleto espectro assombracao zumbi morto mumia osso coveiro rei_revenant alma sombra isabel'],
  ['undead', 'cavaleiro_da colosso_dos_ossos general_dos_ossos golem_de_costelas'],
  ['elemental', 'fogo golem colosso raiz_velha ancient_briar'],
  ['demon', 'diabo demonete abissal perseguidor goblin_de_magma goblin_do_gelo goblin_capataz'],
  ['demon', 'porteiro_das_trevas mae_das_trevas'],
  ['troll', 'troll'],
  ['ogre', 'ogro gigante'],
];

/** `name` as it stands in ids. */
export function kal7FamilyOfName(name: string): string {
  const kind = own<(typeof kal7MobNames)[string]>(kal7MobNames, name);
  if (kind) return kind.family;
  if (/wolf|boar/.test(name) || kal7MobRosters.some((roster) => roster.includes(name))) return 'beast';
  const row = beginnings.find(([, names]) => names.split(' ').some((beginning) => name.startsWith(beginning)));
  return row?.[0] ?? 'humanoid';
}
