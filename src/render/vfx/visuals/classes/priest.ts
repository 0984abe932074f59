// Prayers that open like flowers, and words that weigh on the mind.
import type { VisualRows } from '../spellVisual';
import { PEARL, SILVER } from '../tints';

/**
 * A row may leave out even its archetype and palette, as `smite` does, so a field that is absent
 * here is not a field that is off. Turning something off takes a value. The zeros of `veilstep`
 * and `inner_focus` are meant as zeros, and would be lost to a reader that falls back with `||`
 * instead of `??`. `emblem: undefined` in `power_word_shield` keeps the key, so spreading that row
 * over another object wipes the emblem there, which leaving it out would not. `beam: {}` is
 * likewise truthy, though it sets nothing. Tints are spread first, so that a row's own fields win.
 */
export const priestVisuals: VisualRows = {
  smite: { windupStyle: 'orb', impact: { vRing: 0.5 } },
  lesser_heal: { ...PEARL },
  power_word_fortitude: { ...SILVER, emblem: 'heart', motifs: ['halos'], figure: ['ladder', 'heart'] },
  holy_nova: { archetype: 'nova', figure: ['radiate', 'star'], motifs: ['fountain'] },
  shadow_word_pain: { emblem: 'magicRune', motifs: ['implosion'], figure: ['stamp', 'magicRune'] },
  veilstep: { motifs: ['smoke', 'wisps'], linger: 0 },
  mind_blast: {
    tint: 0xa040ff,
    windupStyle: 'compression',
    bolt: { style: 'essenceLance', coils: true },
    emblem: 'eye',
    motifs: ['halos'],
    power: 1.2,
  },
  power_word_shield: { emblem: undefined, motifs: ['barrier'], mote: 'magicRune' },
  renew: { tint: 0x8af070, accent: 0xffe08a, emblem: 'star', motifs: ['helix'] },
  psychic_scream: { figure: ['radiate', 'skull'], motifs: ['echoes'], spirit: { model: 'ghost', path: 'circle' } },
  scouring_mercy: {
    ...PEARL,
    bolt: { style: 'soulLance', volley: 3, headScale: 0.7 },
    motifs: ['orbitals'],
    impact: { focused: true },
  },
  prayer_of_healing: { streams: 2, figure: ['radiate', 'cross'], motifs: ['pillars'], impact: { ring: 3 } },
  seraphic_vigil: { ...PEARL, mote: 'feather', figure: ['fan', 'feather'] },
  summon_tithefiend: { archetype: 'summon', windup: 0.25, figure: ['crown', 'eye'], spirit: { model: 'voidwalker' } },
  shadowform: { figure: ['sink', 'magicWisp'], motifs: ['cocoon', 'smoke'], buff: { style: 'morph' } },
  power_infusion: {
    palette: 'gold',
    figure: ['fan', 'flame'],
    motifs: ['tether'],
    buff: { orbit: 'sparks', tex: 'flame' },
  },
  heal: { streams: 2, figure: ['bloom', 'sun'], motifs: ['sunbeam'], power: 1.3 },
  mind_flay: { beam: {}, figure: ['cage', 'eye'], impact: { flipbook: false } },
  martyrs_aegis: { ...SILVER, barrier: true, figure: ['wall', 'shield'], buff: { orbit: 'plates', tex: 'cross' } },
  choir_of_deliverance: {
    ...PEARL,
    mote: 'feather',
    figure: ['rain', 'feather'],
    motifs: ['echoes'],
    impact: { ring: 3 },
  },
  flash_heal: { windupStyle: 'orb', figure: ['stamp', 'cross'], impact: { vRing: 0.6, sparks: 12 } },
  silence: { figure: ['jaws', 'moon'], motifs: ['implosion'] },
  mind_sear: { tint: 0xa040ff, zone: 'whirl', mote: 'eye', figure: ['swarm', 'eye'], motifs: ['barrage'] },
  inner_focus: {
    ...SILVER,
    figure: ['wheel', 'star'],
    motifs: ['implosion'],
    buff: { orbit: 'halo', tex: 'eye', n: 1, radius: 0, size: 0.5 },
  },
  desperate_prayer: { figure: ['giant', 'cross'], motifs: ['shower'] },
};
