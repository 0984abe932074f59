import { abilityDefs, abilityIdByName } from '../../../game/content/abilities/abilityDefs';
import { own } from '../../../game/content/shared/records';
import type { Aura } from '../../../game/sim/world/aura';
import { profilePicture } from '../../profilePicture';
import { aftermathVisuals } from './aftermaths';
import { druidVisuals } from './classes/druid';
import { hunterVisuals } from './classes/hunter';
import { mageVisuals } from './classes/mage';
import { paladinVisuals } from './classes/paladin';
import { priestVisuals } from './classes/priest';
import { rogueVisuals } from './classes/rogue';
import { shamanVisuals } from './classes/shaman';
import { warlockVisuals } from './classes/warlock';
import { warriorVisuals } from './classes/warrior';
import { companionVisuals } from './companions';
import { creatureVisuals } from './creatures';
import { deriveSpec } from './derive';
import { PALETTES, schoolPalette } from './palettes';
import {
  type Archetype,
  isEmphasisedSpell,
  type SpellVisual,
  type SpellVisualSpec,
  type VisualRows,
} from './spellVisual';

export const designedVisuals: VisualRows = {
  ...warriorVisuals,
  ...paladinVisuals,
  ...hunterVisuals,
  ...rogueVisuals,
  ...priestVisuals,
  ...shamanVisuals,
  ...mageVisuals,
  ...warlockVisuals,
  ...druidVisuals,
};

function settle(id: string, spec: SpellVisualSpec): SpellVisual {
  const palette = PALETTES[spec.palette];
  const { tint, accent = tint ?? palette.accent, mote = palette.mote, power = 1 } = spec;
  const { streams = spec.finisher || spec.great ? 3 : isEmphasisedSpell(spec) ? 2 : 1 } = spec;
  return { ...spec, id, color: tint ?? palette.color, accent, mote, power, streams };
}

const settled = new Map<string, SpellVisual>();

/** By an ability's id, by that of a pet's deed, or by the name of what a creature does. */
export function lookupSpellVisualSpec(id: string): SpellVisual | undefined {
  if (!settled.has(id)) {
    const spec =
      profilePicture()?.spellOf(id) ??
      (abilityDefs[id]
        ? deriveSpec(abilityDefs[id], own(designedVisuals, id))
        : (own(companionVisuals, id) ?? own(aftermathVisuals, id) ?? own(creatureVisuals, id)));
    if (spec) settled.set(id, settle(id, spec));
  }
  // Some creatures cast what players cast, and name it alike.
  const learnt = settled.has(id) ? undefined : abilityIdByName(id);
  return settled.get(id) ?? (learnt === undefined ? undefined : lookupSpellVisualSpec(learnt));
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
