// Every dungeon on both difficulties, by three parties that share no tank and no healer.
import { describe, expect, it } from 'vitest';
import { dungeonDefs } from '../../../src/game/content/instances/dungeonDefs';
import type { DungeonDifficulty } from '../../../src/game/content/shared/constants';
import { MAX_LEVEL } from '../../../src/game/content/shared/formulas';
import { Expedition } from './expedition';
import { fellowships } from './fellowships';

const LEVELS = { hollow_crypt: 10, sunken_bastion: 13, drowned_temple: 18, gravewyrm_sanctum: 20, wildheart_basin: 20 };

const journeys = Object.entries(fellowships).flatMap(([name, builds]) =>
  Object.entries(LEVELS).flatMap(([dungeonId, level]) =>
    (['normal', 'heroic'] as const).map((difficulty): [string, string, DungeonDifficulty, number, typeof builds] => [
      name,
      dungeonId,
      difficulty,
      difficulty === 'heroic' ? MAX_LEVEL : level,
      builds,
    ]),
  ),
);

describe.each(journeys)('the %s party in %s on %s', (name, dungeonId, difficulty, level, builds) => {
  it('clears it and comes out with what it is owed', () => {
    const finery = difficulty === 'heroic' ? 'best' : 'found';
    const expedition = new Expedition({ dungeonId, difficulty, level, finery, builds });
    const { cleared, minutes, deaths, wipes, bosses } = expedition.play();
    const fights = [...bosses].map(([boss, seconds]) => `${boss} ${seconds.toFixed(0)} s`).join(', ');
    console.log(
      `${name}, ${dungeonDefs[dungeonId].name} (${difficulty}): ${minutes.toFixed(0)} minutes, ${deaths} deaths, ${wipes} wipes; ${fights}`,
    );
    expect(cleared).toBe(true);
    for (const { seat } of expedition.party) {
      const marks = seat.inventory.find(({ itemId }) => itemId === 'heroic_mark')?.count ?? 0;
      expect(marks).toBe(difficulty === 'heroic' ? 1 : 0);
      expect(seat.raidLockouts().some(({ id }) => id === `${dungeonId}:heroic`)).toBe(difficulty === 'heroic');
    }
  });
});
