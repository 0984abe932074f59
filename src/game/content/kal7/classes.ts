// The five classes of KAL7: who they are, and how each strikes, dodges and ends a fight.

export type Kal7DamageChannel = 'physical' | 'magic';

export interface Kal7ClassDef {
  readonly classId: number;
  readonly key: string;
  readonly name: string;
  readonly weapon: string;
  readonly damageChannel: Kal7DamageChannel | 'hybrid';
  readonly rangeBand: 'melee' | 'melee-extended' | 'medium-range' | 'long-range';
  readonly combatRole: string;
  readonly rangeTiles: number;
  /** What he can from the start: slots 1 to 4 of his deck. */
  readonly initialSkillIds: readonly number[];
  readonly initialStageId: number;
  readonly initialPosition: readonly [number, number, number];
  readonly initialCostumeId: number;
  readonly initialWeaponItemId: number;
  readonly initialArmorTopItemId: number;
  readonly initialWeaponMeshIds: readonly number[];
  readonly questStartId: number;
  readonly initialVehicleId: number;
  readonly ultimateDisplayName: string;
}

const YARDS_PER_TILE = 2;

const sharedStart = {
  initialStageId: 100004010,
  initialPosition: [29722, 74350, 9065],
  questStartId: 100000000,
  initialVehicleId: 1011,
} as const;

export const kal7Classes: readonly Kal7ClassDef[] = [
  {
    classId: 1,
    key: 'warrior',
    name: 'Guerreiro',
    weapon: 'heavySword',
    damageChannel: 'physical',
    rangeBand: 'melee',
    combatRole: 'frontline-control',
    rangeTiles: 2,
    initialSkillIds: [1102, 1104, 1304, 1401],
    initialCostumeId: 103001,
    initialWeaponItemId: 200201000,
    initialArmorTopItemId: 301201000,
    initialWeaponMeshIds: [101111],
    ultimateDisplayName: 'Chama do Dragão',
    ...sharedStart,
  },
  {
    classId: 2,
    key: 'elementalist',
    name: 'Feiticeiro',
    weapon: 'largeStaff',
    damageChannel: 'magic',
    rangeBand: 'medium-range',
    combatRole: 'magic-artillery',
    rangeTiles: 4,
    initialSkillIds: [2101, 2111, 2501, 2301],
    initialCostumeId: 203001,
    initialWeaponItemId: 200202000,
    initialArmorTopItemId: 301202000,
    initialWeaponMeshIds: [121111],
    ultimateDisplayName: 'Tornado do Dragão',
    ...sharedStart,
  },
  {
    classId: 3,
    key: 'taoist',
    name: 'Taoista',
    weapon: 'shortStaff',
    damageChannel: 'hybrid',
    rangeBand: 'medium-range',
    combatRole: 'support-controller',
    rangeTiles: 4,
    initialSkillIds: [3506, 3101, 3301, 3104],
    initialCostumeId: 303001,
    initialWeaponItemId: 200203000,
    initialArmorTopItemId: 301203000,
    initialWeaponMeshIds: [141111],
    ultimateDisplayName: 'Raio de Luz',
    ...sharedStart,
  },
  {
    classId: 4,
    key: 'arbalist',
    name: 'Besteiro',
    weapon: 'arbalest',
    damageChannel: 'physical',
    rangeBand: 'long-range',
    combatRole: 'ranged-marksman',
    rangeTiles: 6,
    initialSkillIds: [4101, 4106, 4102, 4103],
    initialCostumeId: 403001,
    initialWeaponItemId: 200204000,
    initialArmorTopItemId: 301204000,
    initialWeaponMeshIds: [161101, 162101],
    ultimateDisplayName: 'Chuva de Flechas',
    ...sharedStart,
  },
  {
    classId: 5,
    key: 'lancer',
    name: 'Lanceiro',
    weapon: 'spear',
    damageChannel: 'hybrid',
    rangeBand: 'melee-extended',
    combatRole: 'mobile-controller',
    rangeTiles: 3,
    initialSkillIds: [5201, 5101, 5104, 5301],
    initialCostumeId: 503001,
    initialWeaponItemId: 200205000,
    initialArmorTopItemId: 301205000,
    initialWeaponMeshIds: [181103],
    ultimateDisplayName: 'Lança do Dragão',
    ...sharedStart,
  },
];

export const kal7ClassIds: readonly number[] = kal7Classes.map((row) => row.classId);

export function kal7ClassById(classId: number): Kal7ClassDef | undefined {
  return kal7Classes.find((row) => row.classId === classId);
}

export function kal7ClassByKey(key: string): Kal7ClassDef | undefined {
  return kal7Classes.find((row) => row.key === key);
}

export function kal7ClassRangeYards(row: Kal7ClassDef): number {
  return row.rangeTiles * YARDS_PER_TILE;
}

/** Coefficients are basis points of the attacker's power for each impact; times count from the start of the blow. */
export interface Kal7CombatProfile {
  readonly basic: {
    readonly channel: Kal7DamageChannel;
    readonly coefficient: number;
    readonly impactOffsetMs: readonly number[];
    readonly cadenceMs: number;
    readonly rangePx: number;
    readonly gaugeGainPerImpact: number;
  };
  readonly ultimate: {
    readonly channel: Kal7DamageChannel;
    readonly perImpactCoefficient: number;
    readonly impactOffsetMs: readonly number[];
    readonly cooldownMs: number;
    readonly rangePx: number;
    readonly requiredGauge: number;
  };
  readonly evade: {
    readonly distancePx: number;
    readonly durationMs: number;
    readonly cooldownMs: number;
    readonly windowMs: number;
  };
}

/** The first class's ultimate also restores this share of his health, in basis points. */
export const KAL7_ULTIMATE_HEAL_BPS = 1000;

export const kal7CombatProfiles: Readonly<Record<number, Kal7CombatProfile>> = {
  1: {
    basic: profileBasic('physical', 6000, 280, 650, 80, 12),
    ultimate: profileUltimate('physical', 12000, [520, 760, 1020], 30000, 96),
    evade: { distancePx: 96, durationMs: 320, cooldownMs: 4500, windowMs: 220 },
  },
  2: {
    basic: profileBasic('magic', 5200, 360, 750, 112, 10),
    ultimate: profileUltimate('magic', 10500, [460, 700, 940, 1180], 32000, 128),
    evade: { distancePx: 96, durationMs: 240, cooldownMs: 6000, windowMs: 110 },
  },
  3: {
    basic: profileBasic('physical', 4600, 420, 840, 96, 9),
    ultimate: profileUltimate('physical', 9500, [440, 760, 1080], 36000, 118),
    evade: { distancePx: 88, durationMs: 220, cooldownMs: 5400, windowMs: 120 },
  },
  4: {
    basic: profileBasic('physical', 4300, 300, 700, 138, 8),
    ultimate: profileUltimate('physical', 10800, [360, 640, 920], 34000, 154),
    evade: { distancePx: 104, durationMs: 180, cooldownMs: 4800, windowMs: 90 },
  },
  5: {
    basic: profileBasic('physical', 3900, 260, 760, 96, 7),
    ultimate: profileUltimate('physical', 12100, [320, 650], 36000, 112),
    evade: { distancePx: 88, durationMs: 170, cooldownMs: 5200, windowMs: 80 },
  },
};

function profileBasic(
  channel: Kal7DamageChannel,
  coefficient: number,
  impactMs: number,
  cadenceMs: number,
  rangePx: number,
  gaugeGainPerImpact: number,
): Kal7CombatProfile['basic'] {
  return { channel, coefficient, impactOffsetMs: [impactMs], cadenceMs, rangePx, gaugeGainPerImpact };
}

function profileUltimate(
  channel: Kal7DamageChannel,
  perImpactCoefficient: number,
  impactOffsetMs: number[],
  cooldownMs: number,
  rangePx: number,
): Kal7CombatProfile['ultimate'] {
  return { channel, perImpactCoefficient, impactOffsetMs, cooldownMs, rangePx, requiredGauge: 100 };
}

/** One without a profile fights like the first class. */
export function kal7CombatProfile(classId: number): Kal7CombatProfile {
  return kal7CombatProfiles[classId] ?? kal7CombatProfiles[1];
}
