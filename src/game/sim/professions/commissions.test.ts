import { expect, it } from 'vitest';
import { stack } from '../items/testGoods';
import { teleport } from '../world/testWorld';
import {
  acceptCommissionOrder,
  cancelCommissionOrder,
  createCommissionOrder,
  deliverCommissionOrder,
} from './commissions';
import { workshop } from './testWorkshop';

const RECIPE = 'recipe_ironedge_longsword';
const SWORD = 'ironedge_longsword';

function market() {
  const scene = workshop();
  const { world } = scene;
  const [smith, other] = ['Smith', 'Other'].map((name) => world.addPlayer('warrior', name));
  for (const pid of [smith, other]) teleport(world, world.seat(pid).player, { x: 1, z: 0 });
  return { ...scene, ctx: world.ctx, buyer: world.playerId, smith, other };
}

it('takes orders for gear, five open at a time, shows each to those it concerns, and lets them lapse', () => {
  const { world, ctx, buyer, smith, other } = market();
  const order = (recipe: string, name?: string) =>
    createCommissionOrder(ctx, buyer, recipe, name === undefined ? 'open' : 'crafter', name).reason;
  // biome-ignore format: a list
  expect([order('none'), order('recipe_tough_jerky'), order(RECIPE, ''), order(RECIPE, 'tester'), order(RECIPE, ' smith ')])
    .toEqual(['unknown_recipe', 'not_commission_eligible', 'unknown_crafter', 'self_crafter', undefined]);
  expect([2, 3, 4, 5, 6].map(() => order(RECIPE)).at(-1)).toBe('too_many_open');
  const listed = (pid: number) => world.seat(pid).commissionOrders.map(({ id }) => id);
  expect([listed(smith), listed(other)]).toEqual([
    [5, 4, 3, 2, 1],
    [5, 4, 3, 2],
  ]);

  const accepting = [buyer, other, smith, smith].map((pid) => acceptCommissionOrder(ctx, pid, 1).reason);
  const cancelling = [
    [smith, 2],
    [buyer, 1],
    [buyer, 9],
  ].map(([pid, id]) => cancelCommissionOrder(ctx, pid, id).reason);
  // biome-ignore format: a list
  expect([...accepting, ...cancelling]).toEqual(['self_order', 'not_eligible_crafter', undefined, 'order_not_open',
    'not_your_order', 'order_not_open', 'unknown_order']);
  const statusesAfter = (seconds: number) => {
    ctx.time += seconds;
    world.tick();
    return [...new Set(world.commissionOrders.map(({ status }) => status))];
  };
  expect([86_399, 1, 3601].map(statusesAfter)).toEqual([['open', 'accepted'], ['expired', 'accepted'], ['accepted']]);
});

it('delivers the commission piece and no other, in person and into room, bound until it is released', () => {
  const { world, ctx, me, buyer, smith, other, fillBags } = market();
  const crafter = ctx.players.get(smith) ?? expect.unreachable();
  const deliver = (pid = smith) => deliverCommissionOrder(ctx, pid, 1).reason;
  world.openCommissionOrder(RECIPE, 'open');
  const reasons = [deliver()];
  acceptCommissionOrder(ctx, smith, 1);
  const others = [
    stack(SWORD),
    stack(SWORD, 1, { bindOnTrade: true, signer: 'Ann' }),
    stack(SWORD, 1, { bindOnTrade: true, boundTo: String(smith) }),
  ];
  crafter.inventory = [...others];
  reasons.push(deliver(other), deliver());
  crafter.inventory.push({ ...stack(SWORD, 1, { bindOnTrade: true }), craftedRecipeId: RECIPE });
  fillBags();
  reasons.push(deliver());
  me.inventory.length = 0;
  teleport(world, world.player, { x: 11.1, z: 0 });
  reasons.push(deliver());
  teleport(world, world.player, { x: 10.9, z: 0 });
  // biome-ignore format: a list
  expect([...reasons, deliver(), deliver()]).toEqual(['order_not_accepted', 'not_your_acceptance', 'not_crafted',
    'no_space', 'deliver_out_of_range', undefined, 'order_not_accepted']);
  expect([crafter.inventory, me.inventory]).toEqual([
    others,
    [{ ...stack(SWORD, 1, { bindOnTrade: true, boundTo: String(buyer) }), craftedRecipeId: RECIPE }],
  ]);
  me.copper = 500;
  world.unbindItem(SWORD);
  expect([me.copper, me.inventory[0].instance]).toEqual([0, { bindOnTrade: true }]);
});

it('stays small however many orders are withdrawn, or taken on and never delivered', () => {
  const { world, ctx, buyer, smith } = market();
  const place = () => createCommissionOrder(ctx, buyer, RECIPE, 'open').orderId ?? 0;
  for (let round = 0; round < 200; round++) cancelCommissionOrder(ctx, buyer, place());
  expect(ctx.commissionOrderBoard.map(({ id }) => id)).toEqual(Array.from({ length: 21 }, (_, index) => 180 + index));
  const reasons = Array.from({ length: 51 }, () => acceptCommissionOrder(ctx, smith, place()).reason);
  expect(reasons.slice(-2)).toEqual([undefined, 'too_many_accepted']);
  // A realm asks for it in every tick.
  expect(world.commissionOrders).toBe(world.commissionOrders);
});
