import { describe, expect, it } from 'vitest';
import { resourceNodesById } from '../../content/professions/nodes';
import { countItem } from '../items/bags';
import { stack } from '../items/testGoods';
import { addMob, eventsOf, run, teleport } from '../world/testWorld';
import { workshop } from './testWorkshop';
import { parseToolEffectSlots } from './toolSlots';

describe('a charm', () => {
  it.each([
    ['gatherers_cache', undefined, false, 'copper_mining_pick', 'copper_ore x2', 19],
    ['gatherers_cache', 'prompt', false, 'copper_mining_pick', 'copper_ore x1', 20],
    ['artisans_eye', 'prompt', true, 'copper_mining_pick', 'fine_copper_ore x1', 19],
    ['artisans_eye', undefined, false, 'iron_mining_pick', 'fine_copper_ore x1', 20],
  ] as const)(
    '%s (%s, confirmed: %s) with a %s gives %s and has %i charges left',
    (charm, mode, confirmed, pick, got, left) => {
      const { world, me, finish, carried } = workshop([stack(pick), stack(charm)]);
      me.gatheringProficiency.set('mining', 25);
      world.ctx.rng.next = () => 0.99;
      teleport(world, world.player, resourceNodesById.get('ore_eastbrook_1')?.pos ?? expect.unreachable());
      world.slotToolEffect('mining', charm, mode);
      world.harvestNode('ore_eastbrook_1', confirmed);
      finish('gatherResult');
      expect([carried(), world.toolEffectSlots[0].charges]).toEqual([[`${pick} x1`, got], left]);
    },
  );

  it('is slotted only for a gain, and recharged in the material of the best tool that it has known', () => {
    const charms = [stack('artisans_eye', 1, { signer: 'Ann' }), stack('artisans_eye', 1, { signer: 'Ann' })];
    const { world, me, finish, carried } = workshop([
      stack('arcanite_mining_pick'),
      stack('copper_mining_pick'),
      ...charms,
    ]);
    const slot = (profession = 'mining') => {
      world.slotToolEffect(profession, 'artisans_eye');
      return finish('toolEffectResult')[0].reason;
    };
    const recharge = (charges: number) => {
      Object.assign(me.toolEffectSlots.get('mining') ?? {}, { durability: charges });
      world.rechargeToolEffect('mining');
      const [{ reason, count }] = finish('toolEffectResult');
      return reason ?? count;
    };
    expect([recharge(0), slot('fishing'), slot('logging'), slot(), slot(), recharge(50)]).toEqual([
      'no_slot',
      'invalid_request',
      'no_tool',
      undefined,
      'no_gain',
      'already_full',
    ]);
    world.discardItem('arcanite_mining_pick');
    expect([recharge(20), recharge(5)]).toEqual(['tool_capped', 'insufficient_materials']);
    me.inventory.push(stack('arcane_shard', 3));
    expect([recharge(5), world.toolEffectSlots]).toMatchObject([
      2,
      [{ charges: 20, maxCharges: 50, selfCrafted: false }],
    ]);
    Object.assign(me.toolEffectSlots.get('mining') ?? {}, { craftedBy: me.name });
    expect([recharge(5), carried()]).toEqual([1, ['copper_mining_pick x1', 'artisans_eye x1']]);
  });

  it('is mended when it is loaded', () => {
    const mining = { effectId: 'artisans_eye', durability: 99, maxDurability: 'x', craftedBy: '<b>', confirmMode: 3 };
    expect([...(parseToolEffectSlots({ mining, fishing: mining, logging: { effectId: 'gone' } }) ?? [])]).toEqual([
      ['mining', { effectId: 'artisans_eye', durability: 20, maxDurability: 20, confirmMode: 'prompt' }],
    ]);
  });
});

describe('town focus', () => {
  const inTown = () => {
    const scene = workshop([stack('arcane_dust', 2)]);
    scene.world.cfg.world.zones[0].hub = { x: 0, z: 0, radius: 10, name: 'Town' };
    return scene;
  };

  it('is placed for nothing, in town and within the budget, and ten points give six hides', () => {
    const { world, errors } = inTown();
    for (const draft of [{ hide: 6, meat: 5 }, { hide: 1.5 }, { gold: 0 }, { hide: 10, meat: 0 }] as Record<
      string,
      number
    >[])
      world.setTownFocus(draft, 'instant');
    teleport(world, world.player, { x: 11, z: 0 });
    world.setTownFocus({}, 'free');
    // biome-ignore format: a list
    expect([errors(), world.townFocus]).toEqual([['That allocation exceeds your focus point budget.',
      'Invalid focus allocation.', 'Invalid focus allocation.', 'You must be in town to set your focus.'], { hide: 10 }]);
    const wolf = Object.assign(addMob(world, 'forest_wolf', world.player.pos), {
      dead: true,
      lootable: true,
      corpseTimer: 30,
    });
    world.harvestCorpse(wolf.id);
    expect(countItem(world.ctx, world.playerId, 'rough_hide')).toBe(6);
  });

  it.each([
    [true, { hide: 1, meat: 2 }, 0],
    [false, { hide: 3 }, 10],
  ])('is moved when the time is up, over a save, and paid for then (dust kept: %s)', (keepsDust, focus, copper) => {
    const first = inTown();
    Object.assign(first.me, { copper: 10, townFocus: { hide: 3 } });
    first.world.setTownFocus({ hide: 1, meat: 2 }, 'partPaid');
    expect(eventsOf(run(first.world, 20), 'log')[0].text).toBe('Your focus re-spec will complete in 30s.');
    const { world } = inTown();
    world.loadCharacter(world.playerId, first.world.saveCharacter(first.world.playerId));
    if (!keepsDust) world.discardItem('arcane_dust');
    run(world, 9.9);
    expect([world.townFocus, world.copper]).toEqual([{ hide: 3 }, 10]);
    run(world, 0.2);
    expect([world.townFocus, world.copper]).toEqual([focus, copper]);
  });

  it('stays as it is when the present one is chosen again while another is on its way', () => {
    const { world, me } = inTown();
    me.townFocus = { hide: 3 };
    world.setTownFocus({ meat: 3 }, 'free');
    world.setTownFocus({ hide: 3 }, 'free');
    expect([me.townFocus, me.pendingTownFocus]).toEqual([{ hide: 3 }, null]);
  });
});
