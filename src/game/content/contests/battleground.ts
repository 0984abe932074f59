// Thornhollow Fields: who fights there, for how long, and what lies about. The ground itself is in `field`.
import { instanceOrigin } from '../instances/space';
import type { Point } from '../shared/geometry';

export type FieldTeam = 0 | 1;

export interface FieldTeamDef {
  readonly name: string;
  readonly color: number;
  /** From his keep towards the other. */
  readonly facing: number;
}
export const fieldTeams: readonly [FieldTeamDef, FieldTeamDef] = [
  { name: 'Crimson', color: 0xd8382e, facing: 0 },
  { name: 'Azure', color: 0x3a82e8, facing: Math.PI },
];

export const otherTeam = (team: FieldTeam): FieldTeam => (team === 0 ? 1 : 0);

export const RUNE_TYPES = ['sprint', 'damage', 'defense'] as const;
export type RuneType = (typeof RUNE_TYPES)[number];

/** A rune's object is known by its colour, its taker by the aura. */
export const bgRuneTypes = {
  sprint: { name: 'Sprint Rune', color: 0xff9a3c, aura: 'bg_sprint_rune' },
  damage: { name: 'Battle Rune', color: 0xff6a5a, aura: 'bg_battle_rune' },
  defense: { name: 'Ward Rune', color: 0x3ccfe8, aura: 'bg_ward_rune' },
} as const satisfies Record<RuneType, { name: string; color: number; aura: string }>;

/** The templates of the objects that a match puts on the field. */
export const FLAG_TEMPLATE = 'bg_flag';
export const RUNE_TEMPLATE = 'bg_rune';
/** Worn by who carries the other team's. */
export const CARRIED_FLAG_AURA = 'bg_carried_flag';

export const FIELD_SLOTS = 4;
const SLOT_PITCH = 600; // yards

export const battlegroundOrigin = (slot: number): Point => instanceOrigin('battleground', 0, slot);

export const battlegroundSlotAt = (z: number): number => Math.round(z / SLOT_PITCH);

export const FIELD_TEAM_SIZE = 5;
export const FIELD_LEVEL = 20;
export const CAPTURES_TO_WIN = 3;

/** Seconds. */
export const FIELD_TIMES = {
  countdown: 20,
  match: 720,
  goingHome: 12,
  offer: 30,
  lockout: 30,
  /** The first waves of the fallen, by team, and all that follow. */
  firstWaves: [10, 5],
  wave: 15,
  flagLies: 15,
  runeReturns: 60,
  /** How long a blow or a cure counts towards a kill. */
  assist: 10,
  /** With less than this left nobody is called in. */
  backfill: 120,
} as const;
/** Minutes before the end at which everybody is told. */
export const FIELD_WARNINGS = [5, 2, 1] as const;

/** Yards. */
export const FLAG_REACH = 2.5;
export const CAPTURE_REACH = 3;
export const RUNE_REACH = 2;

/** A carrier tires: after `from` seconds one stack, after every `every` more another. Each is a tenth more damage. */
export const FATIGUE = { from: 75, every: 15, value: 0.1 };

export const fatigueStacks = (carrySeconds: number): number =>
  carrySeconds < FATIGUE.from ? 0 : 1 + Math.floor((carrySeconds - FATIGUE.from) / FATIGUE.every);
