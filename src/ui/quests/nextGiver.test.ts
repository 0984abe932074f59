import { expect, test } from 'vitest';
import { zoneAt } from '../../game/content/activeWorld';
import { builtinWorld } from '../../game/content/builtinWorld';
import { DEFAULT_SEED } from '../../game/content/shared/constants';
import { veiledHollowPassages } from '../../game/content/zones/veiledHollow/zone';
import { World } from '../../game/sim/world/world';
import { questGiverMarkers } from '../map/questPlaces';
import { nextGiver, wayTo } from './nextGiver';

const [{ a: inThePeaks, b: inTheHollow }] = veiledHollowPassages;

test.each([
  ['eastbrook_vale', 8, 'warden_fenwick', null],
  ['mirefen_marsh', 12, 'captain_thessaly', null],
  ['thornpeak_heights', 14, 'keeper_saelwyn', inThePeaks],
  ['veiled_hollow', 16, 'captain_thessaly', inTheHollow],
])('who has done all that %s offers at level %i is sent to %s', (zoneId, level, giver, passage) => {
  const world = new World({ playerClass: 'mage', seed: DEFAULT_SEED, world: builtinWorld });
  world.setPlayerLevel(level);
  const { questsDone } = world.ctx.players.get(world.playerId) ?? {};
  const { hub } = builtinWorld.zones.find(({ id }) => id === zoneId) ?? builtinWorld.zones[0];
  Object.assign(world.player.pos, { x: hub.x, z: hub.z });
  const open = () =>
    questGiverMarkers(world, builtinWorld)
      .filter(({ pos }) => zoneAt(pos.x, pos.z).id === zoneId)
      .flatMap(({ quests }) => quests.filter(({ kind }) => kind === 'available'));
  expect(nextGiver(world)).toBeUndefined();
  for (let quests = open(); quests.length > 0; quests = open())
    for (const { questId } of quests) questsDone?.add(questId);
  const next = nextGiver(world);
  expect(next?.npcId).toBe(giver);
  expect(next && wayTo(next, world)).toBe(passage ?? next?.pos);
});
