// The world as the tests and the stories walk it. Between two zones the character is saved, and enters a new world.
import { expect } from 'vitest';
import { abilityList } from '../../src/game/content/abilities/abilityDefs';
import type { PlayerClass } from '../../src/game/content/shared/constants';
import { zoneList } from '../../src/game/content/zones/allZones';
import { eastbrookZone } from '../../src/game/content/zones/eastbrook/zone';
import { farshoreZone } from '../../src/game/content/zones/farshore/zone';
import { mirefenZone } from '../../src/game/content/zones/mirefen/zone';
import { thornpeakZone } from '../../src/game/content/zones/thornpeak/zone';
import { veiledHollowZone } from '../../src/game/content/zones/veiledHollow/zone';
import type { ZoneDef } from '../../src/game/content/zones/zoneDef';
import type { SavedCharacter } from '../../src/game/sim/saving/savedCharacter';
import { Adventurer } from './adventurer';
import { asksForCompany, type Chapter, describeChapters, isPastime, playZone, questsOf } from './journey';

/** More would mean that something has become too hard for the level at which it is met. */
const MOST_DEATHS = { vale: 3, later: 10 };

export function resume(saved: SavedCharacter): Adventurer {
  return new Adventurer(saved.cls, { saved });
}

const zonesNamed = (...ids: string[]) => ids.flatMap((id) => zoneList.filter((zone) => zone.id === id));

/** The peaks run out of quests at about level 15, and have more for who comes back from the Hollow. */
export const ROAD_TO_TWENTY = [eastbrookZone, mirefenZone, thornpeakZone, veiledHollowZone, thornpeakZone];
/** Once round the world, from the marsh and back to it. */
export const OUTER_RING = zonesNamed(
  'galecrest',
  'evergarden',
  'wraithwood',
  'drakelands',
  'frostveil',
  'amberfall',
  'nightbloom',
  'palmreach',
  'willowfen',
);

export function travel(first: Adventurer, zones: readonly ZoneDef[]): { hero: Adventurer; chapters: Chapter[] } {
  let hero = first;
  const chapters = zones.map((zone) => {
    hero = resume(hero.save());
    return playZone(hero, zone);
  });
  return { hero, chapters };
}

/** The Hollow's quests hang on each other, so he tries once more what he broke off before he leaves it. */
export const THROUGH_THE_HOLLOW = [veiledHollowZone, veiledHollowZone];

const HOLLOW_OPENS_AT = Math.min(...questsOf(veiledHollowZone).map(({ minLevel }) => minLevel ?? Infinity));

/** From the vale. Who has killed little that he wasn't asked to is still short of the Hollow, and goes back for the marsh's elite. */
export function travelToPeaks(leaving: Adventurer): { hero: Adventurer; chapters: Chapter[] } {
  const { hero, chapters } = travel(leaving, [mirefenZone, thornpeakZone]);
  if (hero.me.level >= HOLLOW_OPENS_AT) return { hero, chapters };
  const again = resume(hero.save());
  return { hero: again, chapters: [...chapters, playZone(again, mirefenZone, true), playZone(again, thornpeakZone)] };
}

function travelFromValeToTwenty(leaving: Adventurer): { hero: Adventurer; chapters: Chapter[] } {
  const { hero, chapters } = travelToPeaks(leaving);
  const onward = travel(hero, [...THROUGH_THE_HOLLOW, thornpeakZone]);
  return { hero: onward.hero, chapters: [...chapters, ...onward.chapters] };
}

/** Of what one does alone there. */
function undone({ world }: Adventurer, zones: readonly ZoneDef[]): string[] {
  const solo = zones.flatMap(questsOf).filter((quest) => !asksForCompany(quest) && !isPastime(quest));
  return solo.map(({ id }) => id).filter((id) => !world.questsDone.has(id));
}

/** Those that hurt, healed or put something on somebody; a press that came to nothing doesn't count. */
function abilitiesThatMattered({ story, me }: Adventurer): string[] {
  const marks = new Set<string | null>();
  for (const event of story) {
    if (event.type === 'aura' && event.gained && event.sourceId === me.id) marks.add(event.name);
    if ((event.type === 'damage' || event.type === 'heal2') && event.sourceId === me.id && event.amount > 0)
      marks.add(event.ability);
  }
  return abilityList.filter(({ name, passive }) => !passive && marks.has(name)).map(({ id }) => id);
}

/** Answers him as he leaves the vale. */
export function expectToFinishValeAndIsland(cls: PlayerClass): Adventurer {
  const beginner = new Adventurer(cls);
  const vale = playZone(beginner, eastbrookZone);
  expect(beginner.me.level).toBeGreaterThanOrEqual(7);
  // Who was never in need has found no use for his remedies.
  expect(abilitiesThatMattered(beginner).length).toBeGreaterThanOrEqual(5);

  const { hero, chapters } = travel(beginner, [farshoreZone]);
  console.log(describeChapters(cls, [vale, ...chapters]));
  expect(undone(hero, [farshoreZone])).toEqual([]);
  expect(hero.me.level).toBeGreaterThanOrEqual(8);
  expect(Math.max(vale.deaths, chapters[0].deaths)).toBeLessThanOrEqual(MOST_DEATHS.vale);
  return beginner;
}

export function expectToSeeTheWholeWorld(leaving: Adventurer): void {
  const road = travelFromValeToTwenty(leaving);
  console.log(describeChapters(leaving.cls, road.chapters));
  expect(road.hero.me.level).toBe(20);

  // What he broke off in the Hollow, and the marsh's elite, may have had to wait.
  const { hero, chapters } = travel(road.hero, [veiledHollowZone, mirefenZone, ...OUTER_RING]);
  console.log(describeChapters(hero.cls, chapters));
  // The lesson is for who has paid 80 gold.
  const isOffered = (id: string) => hero.world.questState(id) !== 'unavailable';
  expect(undone(hero, [eastbrookZone, mirefenZone, thornpeakZone]).filter(isOffered)).toEqual(['q_riding_lessons']);
  // The seal waits for the Warden's death, which takes two.
  expect(undone(hero, [veiledHollowZone, ...OUTER_RING])).toEqual(['q_seal_restored']);
  const deaths = [...road.chapters, ...chapters].map((chapter) => chapter.deaths);
  expect(Math.max(...deaths)).toBeLessThanOrEqual(MOST_DEATHS.later);
}
