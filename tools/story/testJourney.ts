// The road to level 20 as the tests and the stories walk it. Between two zones the character is saved, and enters a new world.
import { expect } from 'vitest';
import { abilityList } from '../../src/game/content/abilities/abilityDefs';
import type { PlayerClass } from '../../src/game/content/shared/constants';
import { questDefs } from '../../src/game/content/zones/allZones';
import { eastbrookZone } from '../../src/game/content/zones/eastbrook/zone';
import { mirefenZone } from '../../src/game/content/zones/mirefen/zone';
import { thornpeakZone } from '../../src/game/content/zones/thornpeak/zone';
import type { ZoneDef } from '../../src/game/content/zones/zoneDef';
import type { SavedCharacter } from '../../src/game/sim/saving/savedCharacter';
import { Adventurer } from './adventurer';
import { type Chapter, describeChapters, playZone } from './journey';

/** More would mean that something has become too hard for the level at which it is met. */
const MOST_DEATHS = { vale: 3, later: 10 };

export function resume(saved: SavedCharacter): Adventurer {
  return new Adventurer(saved.cls, { saved });
}

/** Through these zones, to `lastLevel` in the last of them. */
export function travel(
  first: Adventurer,
  zones: ZoneDef[],
  lastLevel?: number,
): { hero: Adventurer; chapters: Chapter[] } {
  let hero = first;
  const chapters = zones.map((zone) => {
    hero = resume(hero.save());
    return playZone(hero, zone, zone === zones.at(-1) ? lastLevel : undefined);
  });
  return { hero, chapters };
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

export function expectToReachTheLastLevel(cls: PlayerClass): void {
  const beginner = new Adventurer(cls);
  const vale = playZone(beginner, eastbrookZone);
  expect(beginner.me.level).toBeGreaterThanOrEqual(7);
  expect(abilitiesThatMattered(beginner).length).toBeGreaterThanOrEqual(6);

  const { hero, chapters } = travel(beginner, [mirefenZone, thornpeakZone]);
  const { world, me } = hero;
  console.log(describeChapters(cls, [vale, ...chapters]));
  const left = Object.values(questDefs).filter(
    ({ id, suggestedPlayers }) =>
      !suggestedPlayers && !world.questsDone.has(id) && world.questState(id) !== 'unavailable',
  );
  // The lesson is for who has paid 80 gold.
  expect([me.level, left.map(({ id }) => id)]).toEqual([20, ['q_riding_lessons']]);
  expect(vale.deaths).toBeLessThanOrEqual(MOST_DEATHS.vale);
  expect(Math.max(...chapters.map(({ deaths }) => deaths))).toBeLessThanOrEqual(MOST_DEATHS.later);
}
