import { expect, test } from 'vitest';
import { isBound } from '../../../content/items/item';
import { kal7Mounts } from '../../../content/kal7/collections/mounts';
import { kal7Spirits } from '../../../content/kal7/collections/spirits';
import { SeededRandom } from '../../../content/shared/random';
import { kal7SanctuaryTexts } from '../../../language/en/kal7/sanctuaries';
import { addItem, canAddItem } from '../../items/bags';
import { ridingMessages } from '../../riding/messages';
import { eventsOf, hold, run, testWorld } from '../../world/testWorld';
import { kal7Rules } from '../kal7Rules';
import { kal7TicketSummon } from './summoning';

const DRAWS = 100_000;
const GRADES = ['Common', 'Uncommon', 'Rare', 'Epic'];
/** Four times the deviation to be expected of so many draws. */
const samplingError = (chance: number, draws = DRAWS): number => 4 * Math.sqrt((chance * (1 - chance)) / draws);

const statedChance = (text: string, grade: string): number =>
  Number(new RegExp(`([\\d.]+)% ${grade}`).exec(text)?.[1] ?? 0) / 100;

test.each([
  ['mount', 'mount-ticket-dawn', 'mountTicketDawn'],
  ['mount', 'mount-ticket-twilight', 'mountTicketTwilight'],
  ['spirit', 'spirit-ticket-dawn', 'spiritTicketDawn'],
  ['spirit', 'spirit-ticket-sunset', 'spiritTicketSunset'],
] as const)('a %s is called by a %s as often as its description says', (kind, ticketId, textName) => {
  const random = new SeededRandom(7);
  const grades = new Map((kind === 'mount' ? kal7Mounts : kal7Spirits).map(({ id, grade }) => [id, grade]));
  const counts = [0, 0, 0, 0];
  for (let draw = 0; draw < DRAWS; draw++) {
    const id = kal7TicketSummon(kind, ticketId, random.next(), random.next());
    counts[(grades.get(id) ?? 0) - 1]++;
  }
  const text = kal7SanctuaryTexts[`hudChrome.kal7.${textName}Description`];
  for (const [index, grade] of GRADES.entries()) {
    const stated = statedChance(text, grade);
    expect(Math.abs(counts[index] / DRAWS - stated), grade).toBeLessThanOrEqual(samplingError(stated));
  }
});

test('the reins that come with a ride are bound to their rider, and stay away when he can’t have them', () => {
  const world = testWorld({ config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { record, player } = world;
  const [{ id, classicMountItemId }] = kal7Mounts;
  record.kal7Mounts = { owned: { [id]: 1 } };
  record.ridingTrained = true;
  const reins = () => record.inventory.filter(({ itemId }) => itemId === classicMountItemId);
  player.inCombat = true;
  world.kal7EquipMount(id);
  expect(reins()).toEqual([]);
  player.inCombat = false;
  while (canAddItem(world.ctx, world.playerId, 'worn_sword')) addItem(world.ctx, world.playerId, 'worn_sword');
  world.tick();
  world.kal7EquipMount(id);
  expect(eventsOf(world.tick(), 'error').map(({ text }) => text)).toContain('Your bags are full.');
  expect([reins(), record.kal7Mounts.equippedMountId]).toEqual([[], undefined]);
  record.inventory.pop();
  world.kal7EquipMount(id);
  expect(reins().map(({ instance }) => isBound(instance))).toEqual([true]);
});

test.each(['mount', 'spirit'] as const)('four of a %s become a better one as often as the window says', (kind) => {
  const world = testWorld({ config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const record = world.ctx.players.get(world.playerId);
  if (!record) throw new Error('nobody there');
  const runs = 25_000; // as many as one command allows
  const [first] = kind === 'mount' ? kal7Mounts : kal7Spirits;
  record.kal7ArcRewards = { systems: [`${kind}-summon`] };
  let successes = 0;
  for (let round = 0; round < DRAWS / runs; round++) {
    record[kind === 'mount' ? 'kal7Mounts' : 'kal7Spirits'] = { owned: { [first.id]: 4 * runs } };
    if (kind === 'mount') world.kal7CombineMounts(1, true);
    else world.kal7CombineSpirits(1, true);
    const told = world.tick().find((event) => event.type === 'kal7CombinationResult');
    expect(told).toMatchObject({ batchCount: runs });
    successes += told?.successCount ?? 0;
  }
  const hint = kal7SanctuaryTexts[`hudChrome.kal7.combine${kind === 'mount' ? 'Mounts' : 'Spirits'}Hint`];
  const stated = Number(/a (\d+)% chance/.exec(hint)?.[1]) / 100;
  expect(Math.abs(successes / DRAWS - stated)).toBeLessThanOrEqual(samplingError(stated));
});

test('the mount key calls the mount that he has chosen, also after a step that stopped it, and none if he has none', () => {
  const world = testWorld({ config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { record, player } = world;
  const [first, second] = [kal7Mounts[0], kal7Mounts.at(-1) ?? kal7Mounts[1]];
  record.kal7Mounts = { owned: { [first.id]: 1, [second.id]: 1 } };
  Object.assign(record, { ridingTrained: true, lastMountKey: first.classicMountKey });
  record.ownedMounts.add(first.classicMountKey);
  world.toggleMounted();
  expect(eventsOf(world.tick(), 'error').map(({ text }) => text)).toEqual([ridingMessages.noMount]);
  world.kal7EquipMount(second.id);
  hold(world, { forward: true });
  run(world, 0.2);
  hold(world, {});
  run(world, 0.2);
  expect([player.mountCastRemaining, player.mountKey]).toEqual([0, '']);
  world.toggleMounted();
  run(world, 5);
  expect(player.mountKey).toBe(second.classicMountKey);
});
