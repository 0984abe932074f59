import { expect, test } from 'vitest';
import { mobTemplates } from '../../game/content/zones/allMobs';
import { testWorld } from '../../game/sim/world/testWorld';
import { attackTurn } from './attackTurn';

test('however fast a creature strikes, it takes its two blows in turn; a hero’s hands do so by themselves', () => {
  const { player } = testWorld();
  const turnAt = (tickCount: number) => attackTurn({ entities: new Map([[player.id, player]]), tickCount }, player.id);
  expect(turnAt(40)).toBeUndefined();
  for (const template of Object.values(mobTemplates)) {
    player.template = template;
    const ticks = Math.ceil(template.attackSpeed * 20 - 0.001);
    const blows = Array.from({ length: 20 }, (_, i) => (turnAt(1007 + i * ticks) ?? 0) % 2);
    expect(
      blows.filter((blow, i) => blow === blows[i - 1]),
      template.id,
    ).toEqual([]);
  }
});
