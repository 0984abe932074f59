// Every dungeon on both difficulties, by three parties that share no tank and no healer.
import { describe, expect, it } from 'vitest';
import { dungeonDefs } from '../../../src/game/content/instances/dungeonDefs';
import type { DungeonDifficulty } from '../../../src/game/content/shared/constants';
import { MAX_LEVEL } from '../../../src/game/content/shared/formulas';
import { CHANNEL_CASTS } from '../../../src/game/content/zones/mob';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { Delver } from './delver';
import { Expedition, type Plan } from './expedition';
import { fellowships } from './fellowships';
import { Tactics } from './tactics';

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

const atTheTop: Omit<Plan, 'dungeonId'> = {
  difficulty: 'normal',
  level: MAX_LEVEL,
  finery: 'found',
  builds: fellowships.sworn,
  mostWipes: 1,
};

it('who stands still in the Grave Inferno dies in it', () => {
  class Dazzled extends Tactics {
    override fight(enemies: readonly Entity[]): void {
      const burning = enemies.find(({ castingAbility }) => castingAbility === CHANNEL_CASTS.infernoChannel);
      if (burning) for (const member of this.party) member.walk(burning.pos, 6);
      else super.fight(enemies);
    }
  }
  const tactics = (party: readonly Delver[]) => new Dazzled(party);
  const { bosses, wipes } = new Expedition({ ...atTheTop, dungeonId: 'gravewyrm_sanctum', tactics }).play();
  expect([wipes, [...bosses.keys()]]).toEqual([1, ['Korgath the Bound', 'Grand Necromancer Velkhar']]);
});

it('who wakes Zulgar while his basin lives is met by all of it', () => {
  const met = new Set<number>();
  /** The tank wakes him, and they make their stand where he sits. */
  class AtHisSeat extends Tactics {
    override open(foe: Entity): void {
      const [tank, ...others] = this.party;
      tank.strike(foe, [tank.me]);
      for (const member of others) member.stand(foe.pos);
    }
    override fight(enemies: readonly Entity[]): void {
      const comesTo = (party: readonly Delver[]) =>
        enemies.filter((foe) => party.some((member) => member.distanceTo(foe) < 20));
      // The last one may find most of them dead.
      for (const { id } of comesTo(this.party)) met.add(id);
      const near = comesTo(this.party.filter(({ me }) => !me.dead));
      if (near.length > 0) super.fight(near);
    }
  }
  // Along the western wall.
  const wayIn = [
    { x: -26, z: 16 },
    { x: -57, z: 52 },
    { x: -57, z: 184 },
    { x: -24, z: 214 },
  ];
  const tactics = (party: readonly Delver[]) => new AtHisSeat(party);
  const { cleared, wipes } = new Expedition({ ...atTheTop, dungeonId: 'wildheart_basin', tactics, wayIn }).play();
  expect([cleared, wipes]).toEqual([false, 1]);
  // One may still be on his way when the last of them falls.
  expect(met.size).toBeGreaterThanOrEqual(dungeonDefs.wildheart_basin.spawns.length - 1);
});
