// What pets and the dead do, and what one spell sets off in another. The rules name these by ids that no ability has.
import type { SpellVisualSpec } from './spellVisual';
import { BONE, FEL } from './tints';

/**
 * Spread first in its rows, so a tint set or a field that follows can still replace either value.
 */
const LESSER = { filler: true, power: 0.7 };

/**
 * `gloomshade_abyssal_chain` and `ossuary_mark_detonate` go without `LESSER`, so they carry
 * neither `filler` nor the lowered power. Nested fields such as `bolt` and `impact` are replaced
 * whole by a later spread or key, never merged, so a row has to spell out all that it wants in
 * them.
 */
export const companionVisuals: Record<string, SpellVisualSpec> = {
  emberkin_felbolt: {
    ...LESSER,
    ...FEL,
    archetype: 'bolt',
    palette: 'fire',
    bolt: { style: 'felLance', headScale: 0.7 },
    impact: { focused: true, liteAudio: true },
  },
  bone_mage_shadow_bolt: {
    ...LESSER,
    ...BONE,
    archetype: 'bolt',
    palette: 'shadow',
    bolt: { style: 'shadowFang', headScale: 0.8, accent: 0xe8dcb8 },
    impact: { ring: 0, liteAudio: true },
  },
  gloomshade_abyssal_chain: {
    archetype: 'cc',
    palette: 'shadow',
    figure: ['links', 'ring'],
    motifs: ['chains', 'smoke'],
  },
  water_jet: {
    ...LESSER,
    archetype: 'cc',
    palette: 'water',
    tint: 0x42bfe8,
    windupStyle: 'none',
    motifs: ['geyser'],
    beam: { jet: true },
    debuff: { orbit: 'leaves', up: -2, size: 0.24 },
  },
  ossuary_mark_detonate: {
    ...BONE,
    archetype: 'burst',
    palette: 'shadow',
    radius: 2.5,
    figure: ['radiate', 'skull'],
    motifs: ['stones'],
    impact: { debris: true },
  },
  death_echo: { ...LESSER, ...BONE, archetype: 'buff', palette: 'shadow', figure: ['spiral', 'skull'] },
};
