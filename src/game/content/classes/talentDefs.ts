import type { PlayerClass } from '../shared/constants';
import { druidTalents } from './tables/druid';
import { hunterTalents } from './tables/hunter';
import { mageTalents } from './tables/mage';
import { paladinTalents } from './tables/paladin';
import { priestTalents } from './tables/priest';
import { rogueTalents } from './tables/rogue';
import { shamanTalents } from './tables/shaman';
import { warlockTalents } from './tables/warlock';
import { warriorTalents } from './tables/warrior';
import type { SpecBonus, TalentTable } from './talentRows';

export const talentDefs: Readonly<Record<PlayerClass, TalentTable>> = Object.assign(Object.create(null), {
  warrior: warriorTalents,
  paladin: paladinTalents,
  hunter: hunterTalents,
  rogue: rogueTalents,
  priest: priestTalents,
  shaman: shamanTalents,
  mage: mageTalents,
  warlock: warlockTalents,
  druid: druidTalents,
});

export function specBonusFor(cls: PlayerClass, spec: string): SpecBonus | null {
  return talentDefs[cls]?.bonuses.get(spec) ?? null;
}
