import type { AuraKind } from '../abilities/auraKind';
import type { School } from '../shared/constants';
import { primaryStatKeys } from './item';
import { thornpeakSets } from './tables/thornpeakSets';

const SUMMED = [
  ...primaryStatKeys,
  'ap',
  'sp',
  'crit',
  'critRating',
  'haste',
  'hasteRating',
  'hitRating',
  'pvpOffenseRating',
  'pvpDefenseRating',
] as const;
/** Fractions from 0 to 1. They don't add up over sets: the largest wins. */
const REDUCTIONS = ['ccDurationReduction', 'castPushbackReduction', 'knockbackResistance'] as const;
type SetNumbers = Record<(typeof SUMMED)[number] | (typeof REDUCTIONS)[number], number>;

export interface SetProc {
  id: string; // of its aura, and the key of its internal cooldown
  name: string;
  trigger: string;
  chance: number;
  icd?: number; // seconds
  applyTo?: 'target' | 'self';
  pvpOnly?: boolean;
  aura: AuraKind;
  value: number; // per stack
  maxStacks?: number;
  duration: number; // seconds
  tickInterval?: number;
  school?: School;
}
export type SetBonusEffect = Partial<SetNumbers> & { proc?: SetProc };
export interface SetBonusTier {
  pieces: number;
  effect: SetBonusEffect;
  text: string;
}
export interface ItemSetDef {
  name: string;
  bonuses: SetBonusTier[]; // by ascending `pieces`
}
export type SetBonusTotals = SetNumbers & { procs: SetProc[] };

/** All warfare sets share their first two tiers and differ in the last. */
export function warfareSetBonuses(proc: SetProc, text: string): SetBonusTier[] {
  return [
    { pieces: 2, effect: { pvpDefenseRating: 40 }, text: 'Increases Warfare Defense Rating by 40.' },
    {
      pieces: 4,
      effect: { pvpOffenseRating: 40, ccDurationReduction: 0.15 },
      text: 'Increases Warfare Offense Rating by 40, and crowd control cast on you by hostile players lasts 15% less.',
    },
    { pieces: 7, effect: { pvpOffenseRating: 80, pvpDefenseRating: 80, proc }, text },
  ];
}

function warfareProc(
  id: string,
  name: string,
  trigger: 'weaponCrit' | 'spellCrit',
  aura: AuraKind,
  value: number,
  duration: number,
): SetProc {
  return { id: `set_warfare_${id}`, name, trigger, chance: 1, icd: 30, pvpOnly: true, aura, value, duration };
}

const RATINGS = 'Increases Warfare Offense and Defense Rating by 80.';

const emberwardBonuses = warfareSetBonuses(
  warfareProc('emberward', 'Emberward', 'spellCrit', 'absorb', 120, 8),
  `${RATINGS} Your critical spells on players shield you from 120 damage for 8 s, at most once in 30 s.`,
);

export const itemSetDefs: Readonly<Record<string, ItemSetDef>> = {
  vale_arcanist: {
    name: "Vale Arcanist's Regalia",
    bonuses: [
      { pieces: 2, effect: { int: 2 }, text: 'Increases Intellect by 2.' },
      { pieces: 3, effect: { sp: 6 }, text: 'Increases Spell Power by 6.' },
    ],
  },
  greyjaw_stalker: {
    name: "Greyjaw Stalker's Kit",
    bonuses: [
      { pieces: 2, effect: { agi: 2 }, text: 'Increases Agility by 2.' },
      { pieces: 3, effect: { ap: 12 }, text: 'Increases Attack Power by 12.' },
    ],
  },
  boundstone_vanguard: {
    name: 'Boundstone Vanguard',
    bonuses: [
      { pieces: 2, effect: { sta: 4 }, text: 'Increases Stamina by 4.' },
      { pieces: 3, effect: { ap: 16 }, text: 'Increases Attack Power by 16.' },
    ],
  },
  ...thornpeakSets,
  warfare_furyforged: {
    name: 'Furyforged Battlegear',
    bonuses: warfareSetBonuses(
      warfareProc('unbroken_oath', 'Unbroken Oath', 'weaponCrit', 'absorb', 120, 8),
      `${RATINGS} Your critical weapon hits on players shield you from 120 damage for 8 s, at most once in 30 s.`,
    ),
  },
  warfare_stormbound: { name: 'Stormbound Vestments', bonuses: emberwardBonuses },
  warfare_ashstalker: {
    name: 'Ashstalker Kit',
    bonuses: warfareSetBonuses(
      warfareProc('ashen_step', 'Ashen Step', 'weaponCrit', 'buff_speed', 1.3, 4),
      `${RATINGS} Your critical weapon hits on players speed your steps by 30% for 4 s, at most once in 30 s.`,
    ),
  },
  warfare_cinderweave: { name: 'Cinderweave Regalia', bonuses: emberwardBonuses },
  warfare_thornhide: {
    name: 'Thornhide Garb',
    bonuses: warfareSetBonuses(
      warfareProc('thornguard', 'Thornguard', 'spellCrit', 'buff_dr', 0.1, 6),
      `${RATINGS} Your critical spells on players lower the damage that you take by 10% for 6 s, at most once in 30 s.`,
    ),
  },
};

export function setBonusTotals(
  wornPieces: Iterable<readonly [setId: string, count: number]>,
  sets: Readonly<Record<string, ItemSetDef>> = itemSetDefs,
): SetBonusTotals {
  const zeros = Object.fromEntries([...SUMMED, ...REDUCTIONS].map((key) => [key, 0])) as SetNumbers;
  const totals: SetBonusTotals = { ...zeros, procs: [] };
  for (const [setId, count] of wornPieces) {
    for (const { pieces, effect } of sets[setId]?.bonuses ?? []) {
      if (count < pieces) continue;
      for (const key of SUMMED) totals[key] += effect[key] ?? 0;
      for (const key of REDUCTIONS) totals[key] = Math.min(1, Math.max(totals[key], effect[key] ?? 0));
      if (effect.proc) totals.procs.push(effect.proc);
    }
  }
  return totals;
}
