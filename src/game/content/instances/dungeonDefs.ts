import type { DungeonDifficulty } from '../shared/constants';
import type { Point } from '../shared/geometry';
import { keyedById } from '../zones/keyedById';
import type { InteriorKind } from './interiors';

/** Something that stands in every copy from its claim on. */
export interface DungeonObject extends Point {
  /** Empty for a door. */
  itemId: string;
  name: string;
  templateId?: 'dungeon_door';
  /** Where that door leads. */
  dungeonId?: string;
  /** It is used, never taken. */
  interactOnly?: boolean;
}

/** `doorPos` is in the open world, every other place in the frame of the copy's origin. */
export interface DungeonDef {
  id: string;
  name: string;
  /** Its column in instance space: one that `space.ts` has room for, and that no other takes. */
  index: number;
  doorPos: Point;
  /** False: it is entered from elsewhere. */
  overworldDoor?: boolean;
  /** The entrance is a building's own door. */
  staticDoor?: boolean;
  /** Only a script leads in. */
  internalOnly?: boolean;
  entry: Point;
  exitOffset: Point;
  /** From the door to where one comes out. */
  leaveOffset?: Point;
  /** A second way out, open once the last boss is dead. */
  bossExitPortal?: Point;
  /** Whoever pulls the last boss pulls everybody. */
  bossChainPull?: boolean;
  interior: InteriorKind;
  tombDressing?: 'coffins' | 'cargo';
  spawns: (Point & { mobId: string })[];
  objects?: DungeonObject[];
  suggestedPlayers: number;
  enterText: string;
  leaveText: string;
}

type Spawn = [mobId: string, x: number, z: number];

function standing(...spawns: Spawn[]): DungeonDef['spawns'] {
  return spawns.map(([mobId, x, z]) => ({ mobId, x, z }));
}

/** What most halls share: one arrives at their low end, with the way out at his back. */
const HALL = { entry: { x: 0, z: -2 }, exitOffset: { x: 0, z: -6 }, suggestedPlayers: 5 };
const CASTLE = { entry: { x: 0, z: -5 }, exitOffset: { x: 0, z: -9 }, staticDoor: true, suggestedPlayers: 1 };
const ROYAL_CRYPT = { doorPos: { x: -152, z: 610 }, entry: { x: 0, z: 4 }, exitOffset: { x: 0, z: -6 } };

export const dungeonDefs = keyedById<DungeonDef>({
  hollow_crypt: {
    ...HALL,
    name: 'The Hollow Crypt',
    index: 0,
    doorPos: { x: 80, z: 90 },
    interior: 'crypt',
    tombDressing: 'coffins',
    // biome-ignore format: a table
    spawns: standing(
      ['crypt_shambler', -3, 18], ['crypt_shambler', 3, 19],
      ['crypt_shambler', -9, 38], ['hollow_acolyte', -5, 39],
      ['crypt_shambler', 9, 54], ['hollow_acolyte', 5, 55],
      ['bonechill_widow', -5, 68], ['bonechill_widow', -1, 70],
      ['sexton_marrow', -4, 82], ['hollow_acolyte', 1, 83],
      ['morthen', 0, 98], ['crypt_shambler', -4, 96], ['crypt_shambler', 4, 96],
    ),
    enterText: 'You go down into air that nobody has breathed for a long time.',
    leaveText: 'You climb out among the broken columns, and the birds have not stopped.',
  },
  sunken_bastion: {
    ...HALL,
    name: 'The Sunken Bastion',
    index: 1,
    doorPos: { x: 45, z: 515 },
    interior: 'crypt',
    tombDressing: 'cargo',
    // biome-ignore format: a table
    spawns: standing(
      ['bastion_revenant', -3, 18], ['bastion_revenant', 3, 19],
      ['bastion_revenant', -9, 38], ['tidebound_acolyte', -5, 39],
      ['tidebound_acolyte', 9, 54], ['bastion_revenant', 5, 55],
      ['bastion_revenant', -5, 68], ['tidebound_acolyte', -1, 70],
      ['knight_commander_olen', -4, 82], ['bastion_revenant', 1, 83],
      ['vael_the_mistcaller', 0, 98], ['tidebound_acolyte', -4, 96], ['bastion_revenant', 4, 96],
    ),
    enterText: 'You duck below the waterline, where the garrison is still keeping its watch.',
    leaveText: 'You come up into the fog of the marsh, and it feels almost dry.',
  },
  gravewyrm_sanctum: {
    ...HALL,
    name: 'Gravewyrm Sanctum',
    index: 2,
    doorPos: { x: 0, z: 858 },
    interior: 'sanctum',
    // biome-ignore format: a table
    spawns: standing(
      ['sanctum_boneguard', -3, 20], ['sanctum_boneguard', 3, 21],
      ['sanctum_boneguard', -8, 30], ['sanctum_drakonid', -4, 31],
      ['sanctum_drakonid', 7, 44], ['sanctum_boneguard', 3, 45],
      ['sanctum_boneguard', -6, 58], ['sanctum_drakonid', -2, 59],
      ['korgath_the_bound', 0, 72],
      ['sanctum_drakonid', -7, 86], ['sanctum_boneguard', -3, 87],
      ['sanctum_boneguard', 6, 100], ['sanctum_drakonid', 2, 101],
      ['grand_necromancer_velkhar', 0, 114], ['sanctum_boneguard', -4, 112], ['sanctum_boneguard', 4, 112],
      ['sanctum_drakonid', -5, 130], ['sanctum_drakonid', -1, 132],
      ['korzul_the_gravewyrm', 0, 146], ['sanctum_drakonid', -5, 144], ['sanctum_drakonid', 5, 144],
    ),
    enterText: 'You step out of the wind, and something under the stones draws a breath.',
    leaveText: 'You walk out under an open sky, and the cold up here is only cold.',
  },
  drowned_temple: {
    ...HALL,
    name: 'The Drowned Temple',
    index: 3,
    doorPos: { x: -70, z: 792 },
    interior: 'temple',
    // biome-ignore format: a table
    spawns: standing(
      ['drowned_templeguard', -3, 20], ['drowned_templeguard', 3, 21],
      ['drowned_templeguard', -9, 30], ['pale_choir_acolyte', -5, 31],
      ['glimmerscale_lurker', 9, 44], ['drowned_templeguard', 5, 45],
      ['pearlguard_sentinel', -5, 56], ['pale_choir_acolyte', -1, 57],
      ['choirmother_selthe', -4, 80], ['pale_choir_acolyte', 2, 81],
      ['glimmerscale_lurker', 9, 92], ['drowned_templeguard', -7, 93],
      ['pearlguard_sentinel', -5, 104], ['drowned_templeguard', 3, 105],
      ['ysolei', 0, 116], ['drowned_templeguard', -4, 114], ['drowned_templeguard', 4, 114],
    ),
    enterText:
      'You step through the moongate, and stand to your ankles in cold water under a pale light that has no lamp.',
    leaveText: 'You surface through the moongate into the mountain night.',
  },
  nythraxis_crypt: {
    ...ROYAL_CRYPT,
    name: 'Abandoned Crypt',
    index: 4,
    interior: 'crypt',
    tombDressing: 'coffins',
    spawns: [],
    objects: [
      { itemId: 'captains_crest', name: 'Crypt Keystone Upper', x: -7, z: 28 },
      { itemId: 'priests_sigil', name: 'Crypt Keystone Lower', x: 0, z: 52 },
      { itemId: 'royal_seal', name: 'Ancient Diary', x: 7, z: 76 },
      {
        itemId: '',
        name: 'Sealed Royal Door',
        templateId: 'dungeon_door',
        dungeonId: 'nythraxis_boss_arena',
        x: 0,
        z: 110.4,
      },
    ],
    suggestedPlayers: 1,
    enterText: 'You go in where the miners stopped, and the walls are suddenly very well made.',
    leaveText: 'You leave the kings to their dark, and the mountain lets you go.',
  },
  nythraxis_boss_arena: {
    ...ROYAL_CRYPT,
    name: 'Nythraxis Raid Arena',
    index: 5,
    overworldDoor: false,
    interior: 'nythraxis',
    tombDressing: 'coffins',
    spawns: standing(['nythraxis_scourge_of_thornpeak', 0, 96]),
    objects: [
      { itemId: 'bastion_ward_stone', name: 'Left Wardstone', x: -40, z: 79, interactOnly: true },
      { itemId: 'bastion_ward_stone', name: 'Right Wardstone', x: 40, z: 79, interactOnly: true },
      { itemId: 'bastion_ward_stone', name: 'Threshold Wardstone', x: 0, z: 63, interactOnly: true },
    ],
    suggestedPlayers: 10,
    enterText: 'You pass the royal door, and it has been waiting for somebody to close it behind.',
    leaveText: 'You come all the way up into daylight, and it takes some believing.',
  },
  wildheart_basin: {
    name: 'The Wildheart Basin',
    index: 7,
    doorPos: { x: -232, z: 1112 },
    entry: { x: 0, z: -5 },
    exitOffset: { x: 0, z: -10 },
    bossExitPortal: { x: 0, z: 222 },
    bossChainPull: true,
    interior: 'wildheart',
    // biome-ignore format: a table
    spawns: standing(
      ['wildheart_stalker', -7, 36], ['wildheart_ravager', 7, 37.5],
      ['wildheart_ravager', -31, 63], ['wildheart_stalker', -39, 68],
      ['wildheart_ravager', -34, 96], ['wildheart_hexcaller', -25, 102],
      ['wildheart_stalker', 31, 66], ['wildheart_ravager', 40, 72],
      ['wildheart_hexcaller', 27, 104], ['wildheart_stalker', 38, 111],
      ['wildheart_stalker', -10, 116], ['wildheart_ravager', 10, 117], ['wildheart_beastmaster', 0, 111],
      ['wildheart_hexcaller', -34, 155], ['wildheart_ravager', -25, 160],
      ['wildheart_stalker', 34, 160], ['wildheart_ravager', 25, 166],
      ['wildheart_beastmaster', 0, 183], ['wildheart_hexcaller', -8, 184.5],
      ['wildheart_high_priest', 0, 213],
    ),
    suggestedPlayers: 5,
    enterText: 'Warm rain runs down old stone, and the basin opens before you, green and listening.',
    leaveText: 'You pass back beneath the stone fangs into the sun of the Palmreach.',
  },
  the_last_keep: {
    ...CASTLE,
    name: 'The Last Keep',
    index: 8,
    doorPos: { x: 421, z: 2013.4 },
    leaveOffset: { x: 0, z: 3.5 },
    interior: 'lastkeep',
    spawns: [],
    objects: [{ itemId: 'last_keep_signet', name: 'Signet of the Last Keep', x: 4, z: 0 }],
    enterText: 'You push the great door open, and every brazier in the hall leans toward you.',
    leaveText: 'You step out onto the ash, and the door shuts by itself.',
  },
  dawnhold_castle: {
    ...CASTLE,
    name: 'Dawnhold Castle',
    index: 9,
    doorPos: { x: 258, z: 886.6 },
    leaveOffset: { x: 0, z: 3.2 },
    interior: 'dawnhold',
    spawns: [],
    objects: [{ itemId: 'dawnhold_posy', name: 'Dawnhold Garden Posy', x: 4, z: -3 }],
    enterText: 'You step into a hall that smells of beeswax and cut roses.',
    leaveText: 'You go out into the gardens, and somebody has already raked the gravel.',
  },
  campaign_trial_room: {
    ...HALL,
    name: 'Campaign Trial',
    index: 10,
    doorPos: { x: 0, z: 0 },
    overworldDoor: false,
    internalOnly: true,
    interior: 'sanctum',
    spawns: [],
    suggestedPlayers: 1,
    enterText: 'You stand in an empty hall, and know that it will not stay empty.',
    leaveText: 'You are back where you started, and a little less sure that you had left.',
  },
});

export interface DungeonTuning {
  id: string;
  difficulty: DungeonDifficulty;
  healthMultiplier: number;
  damageMultiplierByMob?: Readonly<Record<string, number>>;
  /** Of bolts, which neither blows nor mechanics are. */
  rangedDamageMultiplierByMob?: Readonly<Record<string, number>>;
}

/** Whom `damageMultiplierByMob` doesn't name keeps his blows, and his mechanics as they are. */
export interface NormalDungeonTuning extends DungeonTuning {
  difficulty: 'normal';
  damageMultiplierByMob: Readonly<Record<string, number>>;
  /** Where a mob's mechanics grow otherwise than its blows. */
  mechanicDamageMultiplierByMob?: Readonly<Record<string, number>>;
}

export interface HeroicDungeonTuning extends DungeonTuning {
  difficulty: 'heroic';
  level: number;
  healthMultiplierByMob?: Readonly<Record<string, number>>;
  damageMultiplier: number;
  /** Of those whom a boss calls. */
  addDamageMultiplier: number;
  armorMultiplier: number;
  /** Read on both difficulties. */
  finalBossId: string;
  marksPerParticipant: number;
}

function tuned<Row extends DungeonTuning>(
  difficulty: Row['difficulty'],
  rows: Record<string, Omit<Row, 'id' | 'difficulty'>>,
): Record<string, Row> {
  return Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { id, difficulty, ...row } as Row]));
}

export const normalDungeonTuning = tuned<NormalDungeonTuning>('normal', {
  gravewyrm_sanctum: {
    healthMultiplier: 2,
    damageMultiplierByMob: {
      sanctum_boneguard: 3.8,
      sanctum_drakonid: 3.7,
      raised_bonewalker: 3.75,
      korgath_the_bound: 9.5,
      grand_necromancer_velkhar: 6.6,
      korzul_the_gravewyrm: 8.5,
    },
    mechanicDamageMultiplierByMob: { korzul_the_gravewyrm: 15 },
  },
  nythraxis_boss_arena: {
    healthMultiplier: 2,
    damageMultiplierByMob: { nythraxis_scourge_of_thornpeak: 5, nythraxis_skeleton_warrior: 5 },
  },
  wildheart_basin: {
    healthMultiplier: 2,
    damageMultiplierByMob: {
      wildheart_stalker: 3.7,
      wildheart_ravager: 3.15,
      wildheart_hexcaller: 3.9,
      wildheart_beastmaster: 4.2,
      wildheart_high_priest: 5.65,
    },
    rangedDamageMultiplierByMob: { wildheart_stalker: 2.7, wildheart_hexcaller: 2.5 },
  },
});

export const HEROIC_LEVEL = 22;

// biome-ignore format: a table
export const heroicDungeonTuning = tuned<HeroicDungeonTuning>('heroic', {
  hollow_crypt: {
    level: HEROIC_LEVEL, healthMultiplier: 3.8, damageMultiplier: 20, addDamageMultiplier: 6, armorMultiplier: 1.3,
    finalBossId: 'morthen', marksPerParticipant: 1,
  },
  sunken_bastion: {
    level: HEROIC_LEVEL, healthMultiplier: 4, damageMultiplier: 18, addDamageMultiplier: 9.75, armorMultiplier: 1.3,
    finalBossId: 'vael_the_mistcaller', marksPerParticipant: 1,
  },
  drowned_temple: {
    level: HEROIC_LEVEL, healthMultiplier: 5.2, damageMultiplier: 16.5, addDamageMultiplier: 9.15, armorMultiplier: 1.25,
    finalBossId: 'ysolei', marksPerParticipant: 1,
  },
  gravewyrm_sanctum: {
    level: HEROIC_LEVEL, healthMultiplier: 4, damageMultiplier: 15.5, addDamageMultiplier: 8.55, armorMultiplier: 1.2,
    damageMultiplierByMob: { korgath_the_bound: 19, grand_necromancer_velkhar: 19, korzul_the_gravewyrm: 19 },
    finalBossId: 'korzul_the_gravewyrm', marksPerParticipant: 1,
  },
  wildheart_basin: {
    level: HEROIC_LEVEL, healthMultiplier: 4, damageMultiplier: 17.25, addDamageMultiplier: 8.625, armorMultiplier: 1.2,
    rangedDamageMultiplierByMob: { wildheart_stalker: 12.6, wildheart_hexcaller: 11.1 },
    finalBossId: 'wildheart_high_priest', marksPerParticipant: 1,
  },
  nythraxis_boss_arena: {
    level: HEROIC_LEVEL, healthMultiplier: 3.2, damageMultiplier: 7.25, addDamageMultiplier: 7.25, armorMultiplier: 1.2,
    damageMultiplierByMob: {
      nythraxis_skeleton_warrior: 3.75,
      nythraxis_heroic_warrior_add: 3.75,
      nythraxis_heroic_priest_add: 8,
      nythraxis_heroic_rogue_add: 6,
    },
    healthMultiplierByMob: { nythraxis_skeleton_warrior: 2.22 },
    finalBossId: 'nythraxis_scourge_of_thornpeak', marksPerParticipant: 3,
  },
});

export const heroicMarkItemId = 'heroic_mark';

/** Read by the training dummies. */
export const raidBossLines = { minLevel: 20, maxLevel: 20, attackSpeed: 2.6, armorPerLevel: 42 };
