// The spirits of KAL7: one at a time lends its strength, and now and then a blow of its own.
import { albumOf } from './album';
import { KAL7_GRADE_KEYS, type Kal7GradeKey } from './grades';

export interface Kal7SpiritDef {
  readonly id: string;
  readonly grade: number;
  readonly gradeKey: Kal7GradeKey;
  readonly name: string;
  readonly stats: {
    readonly physicalAttack: number;
    readonly magicAttack: number;
    readonly physicalDefense: number;
    readonly magicDefense: number;
    readonly accuracy: number;
    readonly critical: number;
    readonly penetrationBps: number;
  };
  readonly visualKey: string;
  readonly portraitMobId: string;
}

/** The word in the ids of each grade, then its spirits: body, portrait, name. */
const ROWS_BY_GRADE: readonly (readonly [word: string, rows: string])[] = [
  [
    'common',
    `mob_glimmerwisp glimmerwisp Lantern Wisp
     mob_duskwisp duskwisp Evening Wisp
     mob_ghost lily_wisp Lily Shade
     mob_glub sporeling_gatherer Spore Gatherer`,
  ],
  [
    'uncommon',
    `mob_emberkin emberkin Hearth Ember
     mob_mushroom_pixie mushroom_pixie Cap Pixie
     mob_treant orchard_treant Orchard Elder
     mob_spearjaw deepfen_spearjaw Fen Spearjaw`,
  ],
  [
    'rare',
    `mob_fox gloam_fox Gloaming Fox
     mob_gravewing necromancy_gravewing Grave Wing
     mob_dragonkin_whelp dragonkin_whelp Restless Whelp
     mob_water_elemental water_elemental Spring Tide`,
  ],
  [
    'epic',
    `mob_gloomshade gloomshade Gloomshade
     mob_demon_flying warlock_imp Cinder Imp
     mob_veiled_stag veiled_stag Veiled Stag
     skel_golem ancient_guardian Ancient Guardian
     mob_stag gilded_stag Gilded Stag
     mob_nightkin nightkin_stargazer Stargazer`,
  ],
  [
    'legendary',
    `mob_pyre_colossus pyre_colossus Pyre Colossus
     mob_dragonkin_matriarch cindraleth_maw_matriarch Cinder Matriarch
     mob_aurelhorn aurelhorn Aurelhorn
     skel_warrior barrow_king Barrow King
     rift_ritualist rift_boss_ritualist Rift Ritualist
     mob_yeti frostmane_yeti Frostmane`,
  ],
  [
    'mythical',
    `mob_dragonkin_broodlord drakemaw_broodlord Broodlord
     mob_dark_caster sister_nhalia Sister of the Bells
     skel_boss morthen First of the Crypt
     mob_demonalt warlock_voidwalker Walker of the Void
     mob_bull the_topiary_bull Evergreen Bull
     mob_stable_horse stable_horse Pale Courser`,
  ],
];

const numbered = (index: number): string => String(index + 1).padStart(2, '0');

export const kal7Spirits: readonly Kal7SpiritDef[] = ROWS_BY_GRADE.flatMap(([word, rows], gradeIndex) =>
  rows.split('\n').map((row, index) => {
    const [visualKey, portraitMobId, ...name] = row.trim().split(' ');
    const grade = gradeIndex + 1;
    const power = 6 * grade ** 2;
    return Object.freeze({
      id: `spirit-${word}-${numbered(index)}`,
      grade,
      gradeKey: KAL7_GRADE_KEYS[gradeIndex],
      name: name.join(' '),
      stats: {
        physicalAttack: power,
        magicAttack: power,
        physicalDefense: power,
        magicDefense: power,
        accuracy: 2 * grade,
        critical: 2 * grade,
        penetrationBps: 50 * grade,
      },
      visualKey,
      portraitMobId,
    });
  }),
);

const byId: ReadonlyMap<string, Kal7SpiritDef> = new Map(kal7Spirits.map((row) => [row.id, row]));

export function kal7SpiritDef(id: string): Kal7SpiritDef | undefined {
  return byId.get(id);
}

const SKILL_KINDS = ['bonus-damage', 'execute', 'life-siphon', 'mana-surge', 'armor-rend', 'critical-focus'] as const;

/** Shares are basis points. */
export interface Kal7SpiritSkill {
  readonly id: string;
  readonly name: string;
  readonly kind: (typeof SKILL_KINDS)[number];
  readonly cooldownMs: number;
  readonly chanceBps: number;
  readonly bonusDamageBps?: number;
  readonly targetHpThresholdBps?: number;
  readonly healMaxHpBps?: number;
  readonly restoreMaxMpBps?: number;
  readonly penetrationBps?: number;
  readonly forceCritical?: boolean;
}

const POWERS = [350, 500, 700, 950, 1250, 1650];
const CHANCES = [1200, 1400, 1600, 1800, 2000, 2300];
const skillNames = [
  'Lantern Flare, Last Light, Dew Sip, Still Water',
  'Hearth Spark, Cap Cull, Orchard Gift, Fen Draught',
  'Fox Pounce, Grave Swoop, Warm Breath, Spring Well',
  'Gloom Lash, Imp Mercy, Veiled Rest, Guardian Calm, Gilded Horn, Fixed Star',
  'Pyre Fist, Matriarch Verdict, Golden Rest, King Tithe, Rift Needle, White Stare',
  'Brood Fury, Last Bell, Crypt Feast, Void Well, Evergreen Horn, Pale Aim',
].map((names) => names.split(', '));

const skillKindFields: Record<Kal7SpiritSkill['kind'], (power: number) => Partial<Kal7SpiritSkill>> = {
  'bonus-damage': (power) => ({ bonusDamageBps: power }),
  execute: (power) => ({ targetHpThresholdBps: 3000, bonusDamageBps: power + 250 }),
  'life-siphon': (power) => ({ healMaxHpBps: Math.max(80, Math.floor(power / 5)) }),
  'mana-surge': (power) => ({ restoreMaxMpBps: Math.max(100, Math.floor(power / 4)) }),
  'armor-rend': (power) => ({ penetrationBps: Math.min(1200, power) }),
  'critical-focus': () => ({ forceCritical: true }),
};

const skills: ReadonlyMap<string, Kal7SpiritSkill> = new Map(
  kal7Spirits.map((spirit) => {
    const { grade } = spirit;
    const place = kal7Spirits.filter((row) => row.grade === grade).indexOf(spirit);
    const kind = SKILL_KINDS[place % SKILL_KINDS.length];
    const skill = {
      id: `spirit-skill-${grade}-${numbered(place)}`,
      name: skillNames[grade - 1][place] ?? spirit.name,
      kind,
      cooldownMs: Math.max(3500, 7000 - grade * 450),
      chanceBps: CHANCES[grade - 1],
      ...skillKindFields[kind](POWERS[grade - 1]),
    };
    return [spirit.id, Object.freeze(skill)];
  }),
);

export function kal7SpiritSkill(spiritId: string): Kal7SpiritSkill | undefined {
  return skills.get(spiritId);
}

export const kal7SpiritAlbum = albumOf(kal7Spirits, [
  'physicalAttack',
  'magicAttack',
  'accuracy',
  'critical',
  'maxMana',
]);
