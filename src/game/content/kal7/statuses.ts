// All numbers of a KAL7 character go by status: 164 of them, whose ids are saved with gear and never change.

export type Kal7StatusCategory =
  'resource' | 'core-combat' | 'context-combat' | 'advanced-combat' | 'progression' | 'system' | 'control';

export interface Kal7StatusDef {
  readonly id: number;
  readonly key: string;
  readonly name: string;
  /** 0: a plain amount; 1 and 2: basis points; 3: a duration. */
  readonly valueFormat: number;
  readonly category: Kal7StatusCategory;
}

const STATUS_COUNT = 164;

/** `format|name`, in the order of the ids. */
const STATUS_LINES = `
0|HP
1|HP % Boost
0|HP REGEN (per 10 sec)
1|HP % REGEN (per 10 sec)
1|HP % REGEN (per 10 sec)
0|MP
1|MP % Boost
0|MP REGEN (per 10 sec)
1|MP % REGEN (per 10 sec)
1|MP % REGEN (per 10 sec)
0|Vitality
1|Vitality % Boost
0|Vitality REGEN (per 10 sec)
1|Vitality % REGEN (per 10 sec)
0|Fury
1|Fury REGEN Rate
1|Fury Auto Reduction Rate
0|HP/MP REGEN
0|MP Cost Criteria
0|PHYS ATK
1|PHYS ATK % Boost
0|Spell ATK
1|Spell ATK % Boost
0|PHYS DEF
1|PHYS DEF % Boost
0|Spell DEF
1|Spell DEF % Boost
0|Accuracy
0|EVA
0|CRIT
0|CRIT EVA
2|CRIT ATK DMG Boost
2|CRIT DMG Reduction
2|Bash ATK DMG Boost
2|Bash DMG Reduction
2|Antidemon Power
2|Darkness DMG Reduction
2|PvP ATK DMG Boost
2|PvP DMG Reduction
2|Monster ATK DMG Boost
2|Boss ATK DMG Boost
2|Monster DMG Reduction
2|Boss DMG Reduction
2|Skill ATK DMG Boost
2|Skill DMG Reduction
2|All ATK DMG Boost
2|All DMG Reduction
2|Stun Success Boost
2|Stun RES Boost
2|Debilitation Success Boost
2|Debilitation RES Boost
0|Silence Success Boost
0|Silence RES Boost
1|Normal ATK Boost
1|Skill ATK Boost
1|Skill ATK % Boost
1|Bash ATK % Boost
1|PHYS DMG Amplification Rate
1|Spell DMG Amplification Rate
1|Accuracy Rate
1|EVA Rate
1|CRIT Rate
1|CRIT EVA Rate
1|CRIT DMG Rate
1|CRIT DMG Reduction Rate
1|PvP DMG Rate
1|PvP DMG Reduction Rate
1|Skill DMG Rate
1|Skill DMG Reduction Rate
1|Monster DMG Rate
1|Boss DMG Rate
1|Monster DMG Reduction Rate
1|Boss DMG Reduction Rate
1|All DMG Boost Rate
1|All DMG Reduction Rate
0|Movement Spd.
1|Movement Spd. % Boost
0|Shock Lv. Boost
0|Armor Lv. Boost
1|HP Drain Rate on Attack
1|MP Drain Rate on Attack
1|Hunting EXP Boost
1|Reward EXP Boost
1|Hunting Copper Gain Boost
1|Reward Copper Gain Boost
1|Energy Gain Boost
1|Darksteel Gain Boost
1|Drop Chance Boost
1|Lucky Drop Chance Boost
1|Fortune Drop Rate Boost
1|Gathering Boost
1|Energy Gathering Boost
1|Mining Boost
1|Recovery Potion Boost
1|Skill Cool Reduction
1|Fury Gain Boost
1|MP Cost Reduction
0|Energy Storage Limit Boost
0|Bag Slot Expansion
0|Life
0|Action Point
0|Darksteel Storage Boost
0|Unsealed Slot Expansion
0|Remove Character Level Limit
0|Received Clan Support Count Boost
0|Repeatable Mission Count Boost
1|Cooperation Count Recharge Boost
1|Unsealing Boost
1|Clan Supply Boost
1|Weapon Enhance Success Rate Boost
1|Armor Enhance Success Rate Boost
1|Magic Stone Promotion Success Boost
1|Magic Stone Promotion Cost Reduction
1|Internal Injury Healing Cost Reduction
1|EXP Drop Rate Reduction
1|PK Alignment Drop Amount Rate
0|Magic Stone Slot Expansion
1|Market Tax Rate Reduction
2|Knockdown Success Boost
2|Knockdown RES Boost
2|PvP Stun Success Boost
2|PvP Stun RES Boost
2|PvP Debilitation Success Boost
2|PvP Debilitation RES Boost
2|PvP Silence Success Boost
2|PvP Silence RES Boost
2|PvP Knockdown Success Boost
2|PvP Knockdown RES Boost
2|Monster Stun Success Boost
2|Monster Stun RES Boost
2|Monster Debilitation Success Boost
2|Monster Debilitation RES Boost
2|Monster Silence Success Boost
2|Monster Silence RES Boost
2|Monster Knockdown Success Boost
2|Monster Knockdown RES Boost
2|Bash Success Boost
2|Bash RES Boost
2|PvP Bash Success Boost
2|PvP Bash RES Boost
0|Monster Bash Boost
0|Monster Bash Reduction
1|Normal ATK DMG Boost
0|Monster's DMG Boost
0|Monster's DMG Reduction
2|HP Potion Effect Boost
2|MP Potion Effect Boost
2|Skill HP Recovery Amount Boost
1|Recover MP by % of HP Recovery
2|Felon DMG Boost
2|Special Weapon DMG Boost
2|Kill Target DMG Boost
3|Stun Duration Boost
3|Debilitation Duration Boost
3|Silence Duration Boost
0|Silence Duration Boost
0|Life
0|Number of requests simultaneously in progress
2|Basic ATK DMG Boost
2|Basic DMG Reduction
1|Hunting EXP Boost
0|Accuracy When Attacking Kill Target
0|CRIT When Attacking Kill Target
0|Add Mystical Piece slot
`;

/** Each range ends at its number. */
const CATEGORY_ENDS: readonly (readonly [last: number, category: Kal7StatusCategory])[] = [
  [19, 'resource'],
  [33, 'core-combat'],
  [53, 'context-combat'],
  [81, 'advanced-combat'],
  [97, 'progression'],
  [118, 'system'],
  [142, 'control'],
  [155, 'advanced-combat'],
  [158, 'system'],
  [163, 'advanced-combat'],
];

export function kal7StatusCategory(id: number): Kal7StatusCategory {
  return CATEGORY_ENDS.find(([last]) => id <= last)?.[1] ?? 'system';
}

export const kal7Statuses: readonly Kal7StatusDef[] = buildStatuses();

function buildStatuses(): Kal7StatusDef[] {
  const lines = STATUS_LINES.trim().split('\n');
  if (lines.length !== STATUS_COUNT) {
    throw new Error('KAL7 status registry must contain all 164 extracted status rows');
  }
  return lines.map((line, index) => {
    const [format, name] = line.split('|');
    const id = index + 1;
    return Object.freeze({
      id,
      key: `kal7-status-${id}`,
      name,
      valueFormat: Number(format),
      category: kal7StatusCategory(id),
    });
  });
}

export function kal7StatusById(id: number): Kal7StatusDef | undefined {
  return kal7Statuses[Math.floor(id) - 1];
}

/** The statuses that gear, spirits, mounts and codex speak of by name, in the order in which they are added up. */
export const kal7StatKeyStatusIds = Object.freeze({
  maxHp: 1,
  maxMana: 6,
  physicalAttack: 20,
  magicAttack: 22,
  physicalDefense: 24,
  magicDefense: 26,
  accuracy: 28,
  dodge: 29,
  critical: 30,
  avoidCritical: 31,
  criticalOutcome: 32,
  criticalDamageReduction: 33,
  pvpDamage: 38,
  pvpDamageReduction: 39,
  monsterDamage: 40,
  bossDamage: 41,
  monsterDamageReduction: 42,
  bossDamageReduction: 43,
  skillDamage: 44,
  skillDamageReduction: 45,
  allDamage: 46,
  allDamageReduction: 47,
  stunSuccess: 48,
  stunResistance: 49,
  recoveryPotion: 94,
  skillCooldownReduction: 95,
  mpCostReduction: 97,
  knockdownSuccess: 119,
  knockdownResistance: 120,
  basicDamage: 159,
  basicDamageReduction: 160,
  huntingExperience: 161,
});

export type Kal7StatKey = keyof typeof kal7StatKeyStatusIds;
export type Kal7StatBonuses = Partial<Record<Kal7StatKey, number>>;

/** Those that combat asks for and that no stat key names. */
export const KAL7_STATUS = {
  manaCost: 19,
  normalAttackDamage: 143,
  skillHealing: 148,
  manaFromHealing: 149,
  healthDrain: 80,
  manaDrain: 81,
  energyGain: 86,
  darksteelGain: 87,
  huntingXp: 82,
  rewardXp: 83,
  huntingCopper: 84,
  rewardCopper: 85,
  dropChance: 88,
  weaponEnhancing: 110,
  armorEnhancing: 111,
} as const;
