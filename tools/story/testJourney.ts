// The road to level 20 as the tests and the stories walk it. Between two zones the character is saved, and enters a new world.
import { expect } from 'vitest';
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
export const MOST_DEATHS = { vale: 3, later: 10 };

export function resume(saved: SavedCharacter): Adventurer {
  return new Adventurer(saved.cls, { saved });
}

/** From a new character through these zones, to `lastLevel` in the last of them. */
export function travel(
  cls: PlayerClass,
  zones: ZoneDef[],
  lastLevel?: number,
): { hero: Adventurer; chapters: Chapter[] } {
  let hero = new Adventurer(cls);
  const chapters = zones.map((zone) => {
    hero = resume(hero.save());
    return playZone(hero, zone, zone === zones.at(-1) ? lastLevel : undefined);
  });
  return { hero, chapters };
}

export function expectToReachTheLastLevel(cls: PlayerClass): void {
  const { hero, chapters } = travel(cls, [eastbrookZone, mirefenZone, thornpeakZone]);
  const { world, me } = hero;
  console.log(describeChapters(cls, chapters));
  const left = Object.values(questDefs).filter(
    ({ id, suggestedPlayers }) =>
      !suggestedPlayers && !world.questsDone.has(id) && world.questState(id) !== 'unavailable',
  );
  // The lesson is for who has paid 80 gold.
  expect([me.level, left.map(({ id }) => id)]).toEqual([20, ['q_riding_lessons']]);
  const [vale, ...later] = chapters.map(({ deaths }) => deaths);
  expect(vale).toBeLessThanOrEqual(MOST_DEATHS.vale);
  expect(Math.max(...later)).toBeLessThanOrEqual(MOST_DEATHS.later);
}
