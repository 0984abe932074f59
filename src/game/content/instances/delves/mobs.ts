// Who lies in the two delves, who comes along, and what moves there by itself.
import type { School } from '../../shared/constants';
import { keyedById } from '../../zones/keyedById';
import type { MobTemplate } from '../../zones/mob';

/**
 * Defines the creatures of both delves as two tables, one for each, merged into a single exported
 * record. Each entry goes through `creature`, which takes the figures all creatures share in a
 * compact form and spreads them into the flat fields of a mob template. Special abilities come in
 * as a third argument and are laid over the result. The table keys serve as ids: the spawn tables
 * of the rooms refer to them, and so do creatures that summon others.
 */
type Pair = readonly [base: number, perLevel: number];

/** The figures that every creature has, in the order of a bestiary. */
interface Figures {
  /**
   * Lowest and highest level, in that order. A creature of one fixed level repeats the number, as
   * in `[8, 8]`.
   */
  levels: readonly [number, number];
  family: string;
  /**
   * Base first, then the gain for each level: `[30, 10]` becomes `hpBase: 30` and `hpPerLevel:
   * 10`. `[1, 0]`, used for the egg-sac and the bell, has no growth with level.
   */
  hp: Pair;
  /**
   * Same order as `hp`. The egg-sac and the bell have `[0, 0]`.
   */
  damage: Pair;
  attackSpeed: number;
  /**
   * A gain for each level, not a total: it is stored as `armorPerLevel`, and there is no base
   * beside it.
   */
  armor: number;
  moveSpeed: number;
  /**
   * Zero for the two companions, the egg-sac and the bell; all other creatures here have a
   * positive radius.
   */
  aggroRadius: number;
  scale: number;
  /**
   * Becomes the whole loot list. A creature that should drop more than coin has to give its own
   * `loot` among the extras, coin included.
   */
  copper: number;
  color: number;
}

/**
 * The id is left out because the key in the table supplies it, so the two cannot disagree.
 */
type Creature = Omit<MobTemplate, 'id'>;

/**
 * The extras may hold any template field, not just abilities, and each one replaces the shared
 * value outright. Nested values such as `loot` are not merged. Leaving the argument out is fine,
 * as for the Raised Bonewalker, which has figures alone.
 */
function creature(name: string, figures: Figures, more: Partial<Creature> = {}): Creature {
  // Every figure is named, so a new field in `Figures` does nothing until it is added both here
  // and to the object below.
  const { levels, family, hp, damage, attackSpeed, armor, moveSpeed, aggroRadius, scale, copper, color } = figures;
  // Copper above zero gives one entry with chance 1: the effigy's 60 becomes `[{ copper: 60,
  // chance: 1 }]`. Zero gives an empty list, not an entry worth nothing. `more` has to stay last,
  // or the shared values would overwrite the extras.
  return {
    name,
    family,
    minLevel: levels[0],
    maxLevel: levels[1],
    hpBase: hp[0],
    hpPerLevel: hp[1],
    dmgBase: damage[0],
    dmgPerLevel: damage[1],
    attackSpeed,
    armorPerLevel: armor,
    moveSpeed,
    aggroRadius,
    scale,
    color,
    loot: copper > 0 ? [{ copper, chance: 1 }] : [],
    ...more,
  };
}

/**
 * Both spells of this delve share the range of 5 to 8 set here, so changing it alters the Drowned
 * Cantor and the Reedbound Acolyte together. `windup` is left off when it is absent or 0: Drowned
 * Dirge has no such field, while Rotwater Vial carries 0.85.
 */
const spell = (name: string, school: School, range: number, every: number, windup?: number) => ({
  name,
  school,
  min: 5,
  max: 8,
  range,
  every,
  ...(windup && { windup }),
});

// biome-ignore format: a table
const reliquary: Record<string, Creature> = {
  reliquary_ledger_wraith: creature('Ledger Wraith',
    { levels: [7, 8], family: 'undead', hp: [30, 10], damage: [4, 1.3], attackSpeed: 1.9, armor: 5, moveSpeed: 7.5, aggroRadius: 16, scale: 0.85, copper: 6, color: 0x9fb4c8 },
    { corrode: { chance: 0.45, armor: 6, maxStacks: 4, duration: 12, name: 'Ledger Rot' } }),
  reliquary_funeral_ringer: creature('Funeral Ringer',
    { levels: [7, 8], family: 'undead', hp: [38, 13], damage: [5, 1.5], attackSpeed: 2.3, armor: 8, moveSpeed: 6, aggroRadius: 11, scale: 1, copper: 8, color: 0xc9bfa2 },
    {
      aoePulse: { min: 5, max: 9, radius: 6, every: 4, name: 'Funeral Chime' },
      packFrenzy: { radius: 10, hasteMult: 1.3, duration: 6 },
    }),
  reliquary_gravecall_acolyte: creature('Gravecall Acolyte',
    { levels: [7, 8], family: 'humanoid', hp: [42, 14], damage: [5, 1.4], attackSpeed: 2.5, armor: 7, moveSpeed: 7, aggroRadius: 10, scale: 1, copper: 10, color: 0x6b4a7c },
    { mortalStrike: { chance: 0.4, healReduction: 0.35, duration: 8, name: 'Grave Hex' } }),
  reliquary_bonewalker: creature('Raised Bonewalker',
    { levels: [7, 8], family: 'undead', hp: [20, 7], damage: [3, 1.1], attackSpeed: 2.2, armor: 4, moveSpeed: 7, aggroRadius: 12, scale: 0.8, copper: 3, color: 0xd8cfb8 }),
  reliquary_saintless_effigy: creature('Saintless Effigy',
    { levels: [8, 8], family: 'undead', hp: [72, 24], damage: [10, 2.5], attackSpeed: 2.9, armor: 18, moveSpeed: 5, aggroRadius: 9, scale: 1.25, copper: 60, color: 0xa8a294 },
    { elite: true, ccImmune: true, cleave: { radius: 3.5, mult: 0.6, name: 'Stone Sweep' } }),
  deacon_varric: creature('Deacon Varric',
    { levels: [9, 9], family: 'undead', hp: [100, 22], damage: [8, 2.4], attackSpeed: 2.2, armor: 20, moveSpeed: 7, aggroRadius: 14, scale: 1.6, copper: 320, color: 0x5a3f6e },
    {
      elite: true,
      boss: true,
      stomp: { radius: 8, every: 12, duration: 1.5, min: 14, max: 22, name: 'Bell Toll' },
      summonAdds: { mobId: 'reliquary_funeral_ringer', count: 2, atHpPct: [0.6, 0.3] },
      enrage: { belowHpPct: 0.2, dmgMult: 1.4, hasteMult: 1.2 },
      yells: { engage: 'The service has begun. You will be seated.', summon: 'Ringers! Toll them in!' },
    }),
  acolyte_tessa: creature('Acolyte Tessa',
    { levels: [8, 8], family: 'humanoid', hp: [55, 16], damage: [4, 1.2], attackSpeed: 2.6, armor: 8, moveSpeed: 7, aggroRadius: 0, scale: 1, copper: 0, color: 0xe8d8a8 }),
};

// biome-ignore format: a table
const litany: Record<string, Creature> = {
  drowned_cantor: creature('Drowned Cantor',
    { levels: [12, 13], family: 'undead', hp: [46, 14], damage: [6, 1.5], attackSpeed: 2.4, armor: 7, moveSpeed: 6.5, aggroRadius: 12, scale: 1, copper: 10, color: 0x4f7a78 },
    {
      petSpell: spell('Drowned Dirge', 'shadow', 20, 2.4),
      mendAlly: { healMin: 12, healMax: 18, radius: 8, every: 4, name: 'Litany Pulse', school: 'shadow' },
    }),
  reedbound_acolyte: creature('Reedbound Acolyte',
    { levels: [12, 13], family: 'humanoid', hp: [40, 12], damage: [6, 1.6], attackSpeed: 2.6, armor: 6, moveSpeed: 7, aggroRadius: 15, scale: 0.95, copper: 9, color: 0x7f8f4e },
    { petSpell: spell('Rotwater Vial', 'nature', 22, 2.6, 0.85) }),
  deepfen_spearjaw: creature('Deepfen Spearjaw',
    { levels: [12, 13], family: 'reptile', hp: [38, 11], damage: [6, 1.5], attackSpeed: 1.9, armor: 5, moveSpeed: 8.5, aggroRadius: 16, scale: 0.9, copper: 7, color: 0x5f7d4a },
    { frenzyOnHit: { chance: 0.3, hasteMult: 1.3, duration: 6, name: 'Feeding Frenzy' } }),
  mirefen_widowling: creature('Mirefen Widowling',
    { levels: [12, 13], family: 'beast', hp: [30, 9], damage: [5, 1.3], attackSpeed: 2, armor: 4, moveSpeed: 8, aggroRadius: 13, scale: 0.8, copper: 6, color: 0x4a4438 },
    { chillOnHit: { chance: 0.4, mult: 0.5, duration: 3, name: 'Web Snare' } }),
  spider_egg_sac: creature('Spider Egg-Sac',
    { levels: [12, 13], family: 'beast', hp: [1, 0], damage: [0, 0], attackSpeed: 999, armor: 0, moveSpeed: 0, aggroRadius: 0, scale: 1, copper: 0, color: 0xd9d2b8 },
    { xpMult: 0 }),
  grave_silt_bulwark: creature('Grave-Silt Bulwark',
    { levels: [13, 13], family: 'undead', hp: [84, 26], damage: [11, 2.6], attackSpeed: 3, armor: 18, moveSpeed: 4.5, aggroRadius: 9, scale: 1.3, copper: 64, color: 0x5d6650 },
    {
      elite: true,
      ccImmune: true,
      cleave: { radius: 3.5, mult: 0.6, name: 'Silt Cleave' },
      wardAllies: { radius: 10, every: 9, amount: 45, duration: 5, name: 'Silt Ward', school: 'nature' },
    }),
  sump_troll_devourer: creature('Sump Troll Devourer',
    { levels: [13, 14], family: 'beast', hp: [96, 28], damage: [9, 2.3], attackSpeed: 2.6, armor: 14, moveSpeed: 6, aggroRadius: 11, scale: 1.4, copper: 70, color: 0x55704c },
    {
      elite: true,
      stoneskin: { amount: 70, every: 11, duration: 4, name: 'Silt Hide' },
      stomp: { radius: 6, every: 10, duration: 1.2, min: 10, max: 16, name: 'Sump Stomp' },
    }),
  choir_thrall: creature('Bog Thrall',
    { levels: [12, 12], family: 'undead', hp: [18, 6], damage: [4, 1.1], attackSpeed: 2.2, armor: 4, moveSpeed: 7, aggroRadius: 12, scale: 0.8, copper: 3, color: 0x6d7a5c },
    { packFrenzy: { radius: 12, hasteMult: 1.25, duration: 5 } }),
  // All that she does beyond her blows is in the rules of her room.
  sister_nhalia_drowned_canticle: creature('Sister Nhalia, the Drowned Canticle',
    { levels: [14, 14], family: 'undead', hp: [110, 24], damage: [9, 2.5], attackSpeed: 2.2, armor: 20, moveSpeed: 7, aggroRadius: 14, scale: 1.6, copper: 340, color: 0x3f6f73 },
    { elite: true, boss: true, yells: { engage: 'You are late to the water, and out of tune.' } }),
  edda_reedhand: creature('Edda Reedhand',
    { levels: [13, 13], family: 'humanoid', hp: [58, 16], damage: [4, 1.2], attackSpeed: 2.6, armor: 8, moveSpeed: 7, aggroRadius: 0, scale: 1, copper: 0, color: 0x8a9a5c }),
  tolling_bell: creature('Tolling Bell',
    { levels: [14, 14], family: 'undead', hp: [1, 0], damage: [0, 0], attackSpeed: 999, armor: 0, moveSpeed: 0, aggroRadius: 0, scale: 0.6, copper: 0, color: 0xb89a54 },
    { ccImmune: true }),
};

/**
 * On a key found in both tables the Litany entry would silently replace the other, so keys must
 * stay distinct across the two. Renaming a key also means changing the strings that refer to it,
 * such as `reliquary_funeral_ringer` in the deacon's `summonAdds` and in the spawn rows of the
 * rooms; none of these are checked by the compiler.
 */
export const reliquaryMobs: Record<string, MobTemplate> = keyedById<MobTemplate>({ ...reliquary, ...litany });
