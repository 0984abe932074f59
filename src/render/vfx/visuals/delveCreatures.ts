// What the dead of the two delves do, by its name.
import { blast, boon, curse, mending, quake } from './northernCreatures';
import type { SpellVisualSpec } from './spellVisual';

/**
 * Shared by the chime and the two bells of 'holy' palette, so that a change here recolours all
 * three.
 */
const BRONZE = 0xd9a24e;
const BLACKWATER = 0x2fa584;

/**
 * The helpers run while this module loads, so `northernCreatures` must have been evaluated first,
 * and an import from there back to here would put that at risk. Their last argument carries what
 * is particular to a row, such as its tint or decal, while `quake` is given motifs alone. The
 * bolts and 'Blackwater Mark' are written out in full. `creatures.ts` spreads this set after its
 * other two, so a name used here replaces the same name in those.
 */
export const delveCreatureVisuals: Record<string, SpellVisualSpec> = {
  // the Collapsed Reliquary
  'Ledger Rot': curse('earth', ['dust'], { tint: 0xb9a886, emblem: 'shield' }),
  'Funeral Chime': blast('holy', ['halos'], { tint: BRONZE, decal: 'rune' }),
  'Grave Hex': curse('shadow', ['wisps'], { emblem: 'heart' }),
  'Stone Sweep': curse('earth', ['crescents', 'stones'], { impact: { flipbook: false, debris: true } }),
  'Bell Toll': quake(['halos', 'dust']),

  // the Drowned Litany
  'Drowned Dirge': { archetype: 'bolt', palette: 'shadow', tint: 0x5f8fb4, motifs: ['wisps'], filler: true },
  'Litany Pulse': mending('water', ['halos'], { tint: 0x6fd0b0 }),
  'Rotwater Vial': {
    archetype: 'bolt',
    palette: 'venom',
    bolt: { style: 'rock', head: 'drop', headScale: 0.7, speed: 18 },
    motifs: ['bubbles'],
  },
  'Feeding Frenzy': boon('blood', ['flames'], { buff: { orbit: 'heartbeat', bpm: 130 } }),
  'Web Snare': curse('physical', ['wisps'], { tint: 0xf0f4ea, decal: 'web' }),
  'Silt Cleave': curse('earth', ['crescents', 'bubbles'], { tint: 0x6f7f58 }),
  'Silt Ward': boon('nature', ['barrier'], { tint: 0x8a9a5c, buff: { orbit: 'plates' } }),
  'Silt Hide': boon('earth', ['barrier'], { tint: 0x7a8458, buff: { orbit: 'plates' } }),
  'Sump Stomp': quake(['geyser', 'stones']),
  'Egg-Sac Burst': blast('venom', ['bubbles', 'smoke'], { decal: 'web' }),
  /** A pool that stays, with what it has drowned rising in it. */
  'Blackwater Mark': {
    archetype: 'nova',
    palette: 'water',
    tint: BLACKWATER,
    mote: 'drop',
    motifs: ['bubbles'],
    zone: 'rise',
    decal: 'rune',
  },
  'Tolling Bell': blast('holy', ['halos', 'gust'], { tint: BRONZE }),
  'Final Bell': blast('holy', ['dome', 'halos', 'pillars'], { tint: BRONZE, decal: 'rune', screenFx: true }),
  /** As long as one of her cantors sings. */
  'Held Note': boon('holy', ['barrier'], {
    tint: 0x8fe0c8,
    buff: { orbit: 'runes', tex: 'magicRune', n: 6, radius: 1.1, persist: true },
  }),
};
