import type { ItemSetDef, SetBonusTier, SetProc } from '../sets';

const fourPieces = (proc: SetProc, text: string): SetBonusTier => ({ pieces: 4, effect: { proc }, text });

// biome-ignore format: a table
export const thornpeakSets: Record<string, ItemSetDef> = {
  deathlord: {
    name: 'Barrowlord Battlegear',
    bonuses: [
      { pieces: 2, effect: { str: 6, sta: 6 }, text: 'Increases Strength and Stamina by 6.' },
      fourPieces(
        { id: 'set_gravemight', name: 'Gravemight', trigger: 'weaponCrit', chance: 0.5, icd: 15, aura: 'buff_ap', value: 60, duration: 10 },
        'Your critical weapon hits have a 50% chance to grant 60 Attack Power for 10 s, at most once in 15 s.',
      ),
    ],
  },
  necromancers: {
    name: 'Mournweave Raiment',
    bonuses: [
      { pieces: 2, effect: { int: 6, spi: 6 }, text: 'Increases Intellect and Spirit by 6.' },
      fourPieces(
        { id: 'set_clearcasting', name: 'Clearcasting', trigger: 'spellDamage', chance: 0.1, icd: 6, aura: 'next_cast_free', value: 1, duration: 12 },
        'Your damaging spells have a 10% chance to make your next cast within 12 s cost nothing.',
      ),
    ],
  },
  wyrmshadow: {
    name: 'Nightfang Leathers',
    bonuses: [
      { pieces: 2, effect: { agi: 8 }, text: 'Increases Agility by 8.' },
      fourPieces(
        { id: 'set_fangrush', name: 'Fangrush', trigger: 'weaponCrit', chance: 0.5, icd: 15, aura: 'buff_haste', value: 1.2, duration: 8 },
        'Your critical weapon hits have a 50% chance to speed your attacks by 20% for 8 s, at most once in 15 s.',
      ),
    ],
  },
  crownforged: {
    name: 'Bonewrought Panoply',
    bonuses: [
      { pieces: 2, effect: { ap: 24, sta: 6 }, text: 'Increases Attack Power by 24 and Stamina by 6.' },
      fourPieces(
        {
          id: 'set_bonesplinter', name: 'Bonesplinter', trigger: 'weaponCrit', chance: 1, applyTo: 'target',
          aura: 'dot', school: 'physical', value: 24, tickInterval: 2, duration: 6, icd: 6,
        },
        'Your critical weapon hits leave a splinter that deals 72 damage over 6 s, at most once in 6 s.',
      ),
    ],
  },
  nighttalon: {
    name: 'Direfang Trappings',
    bonuses: [
      { pieces: 2, effect: { ap: 16, agi: 6 }, text: 'Increases Attack Power by 16 and Agility by 6.' },
      fourPieces(
        {
          id: 'set_ragged_gash', name: 'Ragged Gash', trigger: 'weaponCrit', chance: 1, applyTo: 'target',
          aura: 'dot', school: 'physical', value: 5, maxStacks: 3, tickInterval: 2, duration: 10, icd: 2,
        },
        'Your critical weapon hits open a gash that bleeds for 5 damage every 2 s for 10 s. Stacks 3 times.',
      ),
    ],
  },
  soulflame: {
    name: 'Wraithfire Regalia',
    bonuses: [
      { pieces: 2, effect: { sp: 14 }, text: 'Increases Spell Power by 14.' },
      fourPieces(
        { id: 'set_soulblaze', name: 'Soulblaze', trigger: 'spellDamage', chance: 0.15, icd: 20, aura: 'buff_spellpower', value: 40, duration: 10 },
        'Your damaging spells have a 15% chance to grant 40 Spell Power for 10 s, at most once in 20 s.',
      ),
    ],
  },
  // Every kind of shaman wears it, so it serves spell and weapon alike.
  stormcallers: {
    name: 'Galecall Mail',
    bonuses: [
      { pieces: 2, effect: { int: 10 }, text: 'Increases Intellect by 10.' },
      { pieces: 4, effect: { ap: 30, sp: 24 }, text: 'Increases Attack Power by 30 and Spell Power by 24.' },
    ],
  },
};
