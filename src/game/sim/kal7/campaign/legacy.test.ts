import { beforeEach, expect, it } from 'vitest';
import { travelPortalsOf } from '../../../content/activeWorld';
import { profileWorldContent } from '../../../content/kal7/arc/campaignWorld';
import { kal7LegacyQuest } from '../../../content/kal7/arc/legacyQuest';
import { DEFAULT_SEED } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { eventsOf, run, teleport } from '../../world/testWorld';
import { World } from '../../world/world';
import { kal7Rules } from '../kal7Rules';

const { id, name, sites, giverTemplateId, copperReward } = kal7LegacyQuest;
let world: World;
const state = () => world.ctx.players.get(world.playerId)?.kal7Quests?.[id]?.state;

beforeEach(() => {
  const config = { seed: DEFAULT_SEED, playerClass: 'warrior', playerName: 'Tester', rules: kal7Rules } as const;
  world = new World({ ...config, playerClassKal7: 'warrior', world: profileWorldContent(0) });
});

it('is played by hand from the giver to the clues and back', () => {
  const interactAt = ({ x, z }: Point): string[] => {
    teleport(world, world.player, { x, z: z - 2 });
    world.interact();
    return eventsOf(run(world, 0.1), 'log').map(({ text }) => text);
  };
  const giver = [...world.entities.values()].find(({ templateId }) => templateId === giverTemplateId);
  const home = giver?.pos ?? expect.unreachable();
  expect(interactAt(sites[0])).toEqual([]);
  expect(interactAt(home)).toContain(`${name} accepted.`);
  expect(sites.flatMap(interactAt)).toEqual(expect.arrayContaining([`${name}: clue 1 of 3.`]));
  expect(state()).toBe('ready');
  interactAt(home);
  expect(state()).toBe('done');
  expect(world.copper).toBeGreaterThanOrEqual(copperReward);
});

it('leaves the land its own passages', () => {
  const [{ a, b }] = travelPortalsOf(world.ctx.worldContent);
  teleport(world, world.player, a);
  run(world, 0.1);
  expect(distXZ(world.player.pos, b.landing)).toBeLessThan(1);
});

it('plays itself as well, past wolves who let one be, and whatever was found by hand', () => {
  const record = world.ctx.players.get(world.playerId) ?? expect.unreachable();
  record.kal7Quests = { [id]: { state: 'active', inspected: [2] } };
  world.setKal7AutoQuest(true);
  for (let minutes = 0; minutes < 10 && state() !== 'done'; minutes++) run(world, 60);
  expect(state()).toBe('done');
  expect(world.player.dead).toBe(false);
  expect([...world.entities.values()].filter(({ name: mob }) => mob === 'Lobo do Vau')).toHaveLength(11);
});
