// Parties of five against every lord of the rifts, and what becomes of one that stays where it stands.
import { expect, it } from 'vitest';
import type { RiftTier } from '../../../src/game/content/shared/constants';
import { eventsOf } from '../../../src/game/sim/world/testWorld';
import { fellowships } from '../dungeons/fellowships';
import { Foray, type ForayPlan } from './foray';

/**
 * Plays one foray and prints a line about it. The foray itself is handed back with the report, so
 * that a test can still look into its party and portal.
 */
function play(plan: ForayPlan) {
  const foray = new Foray(plan);
  const report = foray.play();
  const { name, cleared, minutes, deaths, wipes, puzzles, lord, lordSeconds } = report;
  const told = cleared ? `${lord} in ${lordSeconds.toFixed(0)} s` : 'lost';
  console.log(
    `${plan.tier}, ${name}: ${told}; ${minutes.toFixed(0)} minutes, ${deaths} deaths, ${wipes} wipes; ${puzzles.join(', ')}`,
  );
  return { ...report, foray };
}

/**
 * Two lords for each rank. The third entry picks the party from fellowships, and each row becomes
 * one test.
 */
const lords: [lord: string, tier: RiftTier, party: keyof typeof fellowships][] = [
  ['rift_boss_frost', 'C', 'sworn'],
  ['rift_boss_ember', 'B', 'hallowed'],
  ['rift_boss_venom', 'A', 'wild'],
  ['rift_boss_necro', 'S', 'sworn'],
  ['rift_boss_brute', 'C', 'hallowed'],
  ['rift_boss_arcane', 'B', 'wild'],
  ['rift_boss_storm', 'A', 'sworn'],
  ['rift_boss_tide', 'S', 'hallowed'],
];

it.each(lords)('%s falls in a rift of rank %s to the %s party', (lord, tier, party) => {
  const { cleared, foray, events, lord: fallen } = play({ tier, lord, builds: fellowships[party] });
  expect([cleared, fallen]).toEqual([true, lord]);
  // Not everybody need win: at least three results must have been given out, and only the members
  // named in them are checked.
  const winners = eventsOf(events, 'riftRaceResult').map(({ pid }) => pid);
  expect(winners.length).toBeGreaterThan(2);
  for (const { seat } of foray.party.filter(({ me }) => winners.includes(me.id))) {
    // The band may lie in a bag or be worn already, so both are searched. Were it in neither, the
    // match below would fail on undefined.
    const copies = [...seat.inventory.map(({ instance }) => instance), ...Object.values(seat.equipmentInstance)];
    const band = copies.find((copy) => copy?.rift);
    expect(band).toMatchObject({ rift: { tier, sourceEventId: foray.portal.eventId }, rolled: { quality: 'epic' } });
  }
});

it.each(['C', 'S'] as const)("the pact's own rift is cleared at rank %s", (tier) => {
  // No lord is named, so the first portal of this rank with an authored last floor is taken, and
  // the report must then name him.
  expect(play({ tier, authored: true, builds: fellowships.sworn })).toMatchObject({
    cleared: true,
    lord: 'rift_boss_pitlord',
  });
});

it('who stands still in the death zones of an S rift dies in them', () => {
  // One wipe ends the run. Losing alone would not prove the point, so damage from a zone must be
  // among the events too.
  const { cleared, events } = play({ tier: 'S', builds: fellowships.sworn, ignoresZones: true, mostWipes: 1 });
  const deadly = events.some((event) => event.type === 'damage' && event.ability === 'Death Zone');
  expect([cleared, deadly]).toEqual([false, true]);
});
