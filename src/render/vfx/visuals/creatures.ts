// What has no row among the abilities goes by its name: a plain shot, and what creatures do.
import { delveCreatureVisuals } from './delveCreatures';
import { dungeonCreatureVisuals } from './dungeonCreatures';
import { northernCreatureVisuals } from './northernCreatures';
import type { SpellVisualSpec } from './spellVisual';

/**
 * Each row that spreads this adds only its motifs. Both rows share the one `impact` object, so
 * changing it in place through one would change the other. Without `as const` the archetype would
 * widen to `string` and no longer fit the type of a row.
 */
const QUAKE = {
  archetype: 'nova',
  palette: 'earth',
  decal: 'crack',
  screenFx: true,
  impact: { flipbook: false, debris: true },
} as const;

/**
 * The three imported sets come first, so on a shared name the later one wins: delve over dungeon,
 * dungeon over northern, and a row written below over them all. Nothing warns of such a clash
 * between sets. The spreads copy the rows once, when the module loads, so a row added to an
 * imported set afterwards doesn't show up here. Names are matched letter for letter, with their
 * capitals, spaces and hyphens. In 'Auto Shot' the zeros for rings and light are set outright,
 * since leaving them out would only leave them unsaid.
 */
export const creatureVisuals: Record<string, SpellVisualSpec> = {
  ...northernCreatureVisuals,
  ...dungeonCreatureVisuals,
  ...delveCreatureVisuals,
  firebottle: {
    archetype: 'bolt',
    palette: 'fire',
    bolt: { style: 'rock', head: 'drop', headScale: 0.7, speed: 20 },
    motifs: ['flames'],
    impact: { smoke: true },
  },
  'Auto Shot': {
    archetype: 'bolt',
    palette: 'physical',
    filler: true,
    power: 0.6,
    bolt: { style: 'arrow' },
    impact: { flipbook: false, ring: 0, vRing: 0, light: 0 },
  },
  Ashbolt: {
    archetype: 'bolt',
    palette: 'fire',
    tint: 0xf03810,
    filler: true,
    power: 0.7,
    bolt: { style: 'felLance' },
    impact: { smoke: true },
  },
  'Ground Pound': { ...QUAKE, motifs: ['stoneRing', 'dust'] },
  'Cave-In': { ...QUAKE, motifs: ['rockfall', 'dust'] },
  'Hollow Nova': { archetype: 'nova', palette: 'shadow', motifs: ['dome', 'wisps'], decal: 'rune' },
  'Grave Chill': {
    archetype: 'nova',
    palette: 'frost',
    tint: 0x5a60f0,
    mote: 'skull',
    motifs: ['iceRing', 'smoke'],
    decal: 'rime',
  },
  'Bracing Order': { archetype: 'buff', palette: 'gold', emblem: 'shield' },
  'Blood Frenzy': {
    archetype: 'buff',
    palette: 'blood',
    mote: 'flame',
    emblem: 'paw',
    motifs: ['flames'],
    buff: { orbit: 'heartbeat', bpm: 140 },
  },
  'Pack Frenzy': { archetype: 'buff', palette: 'blood', emblem: 'paw', buff: { orbit: 'heartbeat', bpm: 110 } },
  'Spider Venom': { archetype: 'cc', palette: 'venom', emblem: 'skull', motifs: ['bubbles'] },
  'Sticky Web': { archetype: 'cc', palette: 'physical', tint: 0xf0f4ea, decal: 'web' },
  Skullthump: { archetype: 'cc', palette: 'physical', emblem: 'star', motifs: ['dust'] },
  'Blinding Powder': {
    archetype: 'cc',
    palette: 'physical',
    tint: 0xd8c08a,
    motifs: ['smoke'],
    debuff: { orbit: 'halo', tex: 'smoke', n: 3, radius: 0.35, size: 0.5 },
  },
  'Withering Wail': {
    archetype: 'cc',
    palette: 'shadow',
    motifs: ['echoes', 'wisps'],
    debuff: { orbit: 'halo', tex: 'skull', n: 2, radius: 0.4, size: 0.34 },
  },
  Soulrot: {
    archetype: 'cc',
    palette: 'shadow',
    mote: 'skull',
    motifs: ['wisps'],
    debuff: { orbit: 'leaves', up: -1.4, size: 0.26 },
  },
  'Mudfin Hex': { archetype: 'cc', palette: 'water', mote: 'star', motifs: ['smoke', 'geyser'] },
};
