// What a stat is, who may grant it and which pieces may carry it. A catalogue: no rule reads it, and what comes up on a
// piece stands in `gear/affixes.ts`.

export type Kal7StatFamily =
  | 'resource'
  | 'power'
  | 'defense'
  | 'precision'
  | 'critical'
  | 'amplification'
  | 'penetration'
  | 'control'
  | 'tempo'
  | 'sustain';

/** A rating becomes a chance by the curves of the damage formula. */
export type Kal7ValueKind = 'flat' | 'rating' | 'basis-points';
export type Kal7StatSource = 'class' | 'level' | (typeof ACQUIRED)[number];
export type Kal7StatSlot = 'weapon' | 'accessory' | 'armor' | 'protection' | 'mount' | 'spirit' | 'codex' | 'training';

export interface Kal7StatDef {
  readonly key: string;
  /** None: the stat has no status of its own. */
  readonly canonicalStatusId?: number;
  readonly family: Kal7StatFamily;
  readonly valueKind: Kal7ValueKind;
  /** What one unit of the stat weighs against the others where a piece has a budget. */
  readonly budgetWeight: number;
  readonly budgetUnit: number;
  readonly sources: readonly Kal7StatSource[];
  readonly slots: readonly Kal7StatSlot[];
}

const ACQUIRED = ['equipment', 'mount', 'spirit', 'codex', 'training', 'collection'] as const;
const ALL_SOURCES: readonly Kal7StatSource[] = ['class', 'level', ...ACQUIRED];

const OFFENCE = 'weapon accessory spirit codex training';
const DEFENCE = 'armor protection mount codex training';

/** key | status | family | kind | weight | unit | slots */
const rows: readonly (readonly [string, number, Kal7StatFamily, Kal7ValueKind, number, number, string])[] = [
  ['max-health', 1, 'resource', 'flat', 1, 12, 'weapon accessory armor protection mount spirit codex training'],
  ['max-mana', 6, 'resource', 'flat', 0.75, 8, 'accessory armor spirit codex training'],
  ['physical-attack', 20, 'power', 'flat', 1, 1, OFFENCE],
  ['magic-attack', 22, 'power', 'flat', 1, 1, OFFENCE],
  ['physical-defense', 24, 'defense', 'flat', 0.9, 1, DEFENCE],
  ['magic-defense', 26, 'defense', 'flat', 0.9, 1, DEFENCE],
  ['accuracy', 28, 'precision', 'rating', 0.8, 1, OFFENCE],
  ['evasion', 29, 'precision', 'rating', 1, 1, DEFENCE],
  ['critical-chance', 30, 'critical', 'rating', 1, 1, OFFENCE],
  ['critical-evasion', 31, 'critical', 'rating', 1.1, 1, DEFENCE],
  ['critical-damage', 32, 'critical', 'rating', 1.25, 1, OFFENCE],
  ['critical-damage-protection', 33, 'critical', 'rating', 1.25, 1, DEFENCE],
  ['all-damage', 46, 'amplification', 'basis-points', 1.6, 10, OFFENCE],
  ['all-damage-reduction', 47, 'amplification', 'basis-points', 1.8, 10, DEFENCE],
  ['skill-damage', 44, 'amplification', 'basis-points', 1.2, 10, OFFENCE],
  ['skill-damage-reduction', 45, 'amplification', 'basis-points', 1.35, 10, DEFENCE],
  ['basic-damage', 159, 'amplification', 'basis-points', 1.1, 10, OFFENCE],
  ['basic-damage-reduction', 160, 'amplification', 'basis-points', 1.25, 10, DEFENCE],
  ['pvp-damage', 38, 'amplification', 'basis-points', 1.4, 10, OFFENCE],
  ['pvp-damage-reduction', 39, 'amplification', 'basis-points', 1.55, 10, DEFENCE],
  ['penetration', 0, 'penetration', 'basis-points', 1.4, 10, OFFENCE],
  ['penetration-protection', 0, 'penetration', 'basis-points', 1.5, 10, DEFENCE],
  ['control-success', 48, 'control', 'basis-points', 1.25, 10, OFFENCE],
  ['control-resistance', 49, 'control', 'basis-points', 1.25, 10, DEFENCE],
  ['control-duration', 153, 'control', 'basis-points', 1.35, 10, OFFENCE],
  ['tenacity', 0, 'control', 'rating', 1.5, 1, DEFENCE],
  ['attack-speed', 0, 'tempo', 'basis-points', 1.4, 10, 'weapon accessory mount spirit codex training'],
  ['cooldown-reduction', 95, 'tempo', 'basis-points', 1.7, 10, 'accessory spirit codex training'],
  ['health-drain', 80, 'sustain', 'basis-points', 1.8, 10, 'weapon accessory spirit codex'],
  ['mana-drain', 81, 'sustain', 'basis-points', 1.5, 10, 'weapon accessory spirit codex'],
];

export const kal7StatDefs: readonly Kal7StatDef[] = rows.map(
  ([key, statusId, family, valueKind, budgetWeight, budgetUnit, slots]) =>
    Object.freeze({
      key,
      ...(statusId > 0 && { canonicalStatusId: statusId }),
      family,
      valueKind,
      budgetWeight,
      budgetUnit,
      // What a class has from its level alone is health, mana, powers and defences.
      sources: family === 'resource' || family === 'power' || family === 'defense' ? ALL_SOURCES : ACQUIRED,
      slots: slots.split(' ') as Kal7StatSlot[],
    }),
);
