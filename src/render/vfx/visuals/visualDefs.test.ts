import { expect, test } from 'vitest';
import { abilityDefs, abilityList } from '../../../game/content/abilities/abilityDefs';
import { builtinWorld } from '../../../game/content/builtinWorld';
import { mobTemplates } from '../../../game/content/zones/allZones';
import { designedVisuals, lookupSpellVisualSpec, visualOfAura } from './visualDefs';

const firstZone = abilityList.filter(({ learnLevel, passive }) => learnLevel <= 8 && !passive);

test('every ability has a look; those of the first zone a designed one; and no design is left without its ability', () => {
  expect(abilityList.filter(({ id }) => !lookupSpellVisualSpec(id))).toEqual([]);
  expect(firstZone.map(({ id }) => id).filter((id) => !designedVisuals[id])).toEqual([]);
  expect(Object.keys(designedVisuals).filter((id) => !abilityDefs[id])).toEqual([]);
  expect(lookupSpellVisualSpec('constructor')).toBeUndefined();
});

test('so has all that the creatures of the first zone do by name', () => {
  const names = builtinWorld.camps.flatMap(({ mobId }) => {
    const { petSpell, aoePulse, stomp, venom, ensnare, wardAllies, frenzyOnHit } = mobTemplates[mobId];
    return [petSpell, aoePulse, stomp, venom, ensnare, wardAllies, frenzyOnHit].flatMap((block) => block?.name ?? []);
  });
  expect(names).toContain('Sticky Web');
  expect(names.filter((name) => !lookupSpellVisualSpec(name))).toEqual([]);
});

test('within a class no two early abilities share colour, form and sign', () => {
  const seen = new Map<string, string>();
  for (const def of firstZone) {
    const { color, emblem, motifs, bolt, strike } = lookupSpellVisualSpec(def.id) ?? {};
    const still = JSON.stringify([def.class, color, emblem, motifs, bolt?.style, bolt?.head, strike?.arc]);
    expect(seen.get(still), def.id).toBeUndefined();
    seen.set(still, def.id);
  }
});

test.each([
  ['frost_nova_root', 'Anything', 'frost_nova'],
  ['ensnare_webwood_spider', 'Sticky Web', 'Sticky Web'],
  ['unheard_of', 'Unheard Of', 'fire cc'],
])('the aura %s finds its look', (id, name, look) => {
  expect(visualOfAura({ id, name, school: 'fire' }).id).toBe(look);
});
