import { expect, test } from 'vitest';
import { abilityDefs, abilityList } from '../../../game/content/abilities/abilityDefs';
import { builtinWorld } from '../../../game/content/builtinWorld';
import { mobTemplates } from '../../../game/content/zones/allMobs';
import { designedVisuals, lookupSpellVisualSpec, visualOfAura } from './visualDefs';

const active = abilityList.filter(({ passive }) => !passive);

test('every active ability has a designed look, and no design is left without its ability', () => {
  expect(active.map(({ id }) => id).filter((id) => !designedVisuals[id])).toEqual([]);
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

test('within a class no two abilities share their form: colour and the small sign overhead do not count', () => {
  const byForm = new Map<string, string[]>();
  for (const def of active) {
    const { archetype, figure, motifs = [], bolt, strike, spirit, zone } = lookupSpellVisualSpec(def.id) ?? {};
    const flight = [bolt?.style, bolt?.head, bolt?.volley, bolt?.coils, bolt?.tracer];
    const form = JSON.stringify([def.class, archetype, figure, motifs, flight, strike?.arc, spirit?.model, zone]);
    byForm.set(form, [...(byForm.get(form) ?? []), def.id]);
  }
  expect([...byForm.values()].filter((ids) => ids.length > 1)).toEqual([]);
});

test.each([
  ['frost_nova_root', 'Anything', 'frost_nova'],
  ['ensnare_webwood_spider', 'Sticky Web', 'Sticky Web'],
  ['water_jet_slow', 'Water Jet', 'water_jet'],
  ['unheard_of', 'Unheard Of', 'fire cc'],
])('the aura %s finds its look', (id, name, look) => {
  expect(visualOfAura({ id, name, school: 'fire' }).id).toBe(look);
});
