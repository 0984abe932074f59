import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import { own } from '../../../game/content/shared/records';
import type { Aura } from '../../../game/sim/world/aura';
import { casterVisuals } from './casters';
import { creatureVisuals } from './creatures';
import { deriveSpec } from './derive';
import { fighterVisuals } from './fighters';
import { healerVisuals } from './healers';
import { PALETTES, schoolPalette } from './palettes';
import type { Archetype, SpellVisual, SpellVisualSpec, VisualRows } from './spellVisual';

export const designedVisuals: VisualRows = { ...fighterVisuals, ...casterVisuals, ...healerVisuals };

function settle(id: string, spec: SpellVisualSpec): SpellVisual {
  const palette = PALETTES[spec.palette];
  const { tint, accent = tint ?? palette.accent, mote = palette.mote, power = 1 } = spec;
  return { ...spec, id, color: tint ?? palette.color, accent, mote, power };
}

const settled = new Map<string, SpellVisual>();

/** By an ability's id, or by the name of what a creature does. */
export function lookupSpellVisualSpec(id: string): SpellVisual | undefined {
  if (!settled.has(id)) {
    const spec = abilityDefs[id] ? deriveSpec(abilityDefs[id], own(designedVisuals, id)) : own(creatureVisuals, id);
    if (spec) settled.set(id, settle(id, spec));
  }
  return settled.get(id);
}

/** For what has no record of its own. */
export function schoolVisual(school: string, archetype: Archetype): SpellVisual {
  const palette = schoolPalette(school);
  const id = `${palette} ${archetype}`;
  const visual = settled.get(id) ?? settle(id, { archetype, palette, filler: true, power: 0.7, radius: 3 });
  settled.set(id, visual);
  return visual;
}

const byAuraId = new Map<string, SpellVisual>();

/** An aura's id is that of its ability, perhaps with endings such as `_root`; a creature's aura goes by its name. */
export function visualOfAura({ id, name, school }: Pick<Aura, 'id' | 'name' | 'school'>): SpellVisual {
  let visual = byAuraId.get(id);
  if (visual) return visual;
  for (const words = id.split('_'); words.length > 0 && !visual; words.pop())
    visual = lookupSpellVisualSpec(words.join('_'));
  visual ??= lookupSpellVisualSpec(name) ?? schoolVisual(school, 'cc');
  byAuraId.set(id, visual);
  return visual;
}
