import { describe, expect, it } from 'vitest';
import { type GoodsScene, goodsScene, stack } from '../items/testGoods';
import type { CorpseLoot, Entity } from '../world/entity';
import { addPlayer } from '../world/population/players';
import { addMob, run, teleport } from '../world/testWorld';
import { generateCorpseLoot, splitCopperFairly } from './corpses';

function corpseOf({ world, me }: GoodsScene, templateId: string, loot?: CorpseLoot): Entity {
  const corpse = addMob(world, templateId, { x: 1, z: 0 });
  const fallen = { dead: true, hp: 0, aiState: 'dead', tappedById: me.entityId, corpseTimer: 90, respawnTimer: 100 };
  return Object.assign(corpse, fallen, loot && { loot, lootable: true, lootFfaTimer: 60 });
}

function join({ world }: GoodsScene, name: string) {
  return addPlayer(world.ctx, 'mage', name);
}

describe('filling a corpse', () => {
  const drops = (scene: GoodsScene, templateId: string, kills: number) =>
    Array.from({ length: kills }, () => {
      const corpse = corpseOf(scene, templateId);
      generateCorpseLoot(scene.world.ctx, corpse, scene.me);
      return corpse.loot as CorpseLoot;
    });

  it('gives the same loot for the same seed, coins within their spread, and one of a group at most', () => {
    const loot = drops(goodsScene(), 'captain_verlan', 300);
    expect(drops(goodsScene(), 'captain_verlan', 300)).toEqual(loot);
    const coins = loot.map(({ copper }) => copper);
    expect(Math.min(...coins)).toBeGreaterThanOrEqual(96);
    expect(Math.max(...coins)).toBeLessThanOrEqual(224);
    const weapons = loot.map(({ items }) => items.filter(({ itemId }) => /oathblade|staff|shiv/.test(itemId)).length);
    expect(Math.max(...weapons)).toBe(1);
    expect(weapons.filter(Boolean).length / 300).toBeCloseTo(0.75, 1);
  });

  it('drops a quest item only for who needs it, and spends no draw on it otherwise', () => {
    const scene = goodsScene([], ['trader_wilkes']);
    const drawsFor = (kills: number) => {
      let draws = 0;
      scene.world.ctx.rng.setObserver(() => draws++);
      const hides = drops(scene, 'wild_boar', kills).flatMap(({ items }) =>
        items.filter(({ itemId }) => itemId === 'boar_hide'),
      );
      return { draws: draws / kills, owners: hides[0]?.personalFor };
    };
    expect(drawsFor(20)).toEqual({ draws: 4, owners: undefined });
    scene.world.acceptQuest('q_boars');
    expect(drawsFor(20)).toEqual({ draws: 5, owners: [scene.me.entityId] });
  });

  it('splits coins to the last one, never two odd ones to the same player', () => {
    const scene = goodsScene();
    const group = [scene.me, join(scene, 'Ann'), join(scene, 'Bea')];
    const corpse = corpseOf(scene, 'forest_wolf');
    expect(splitCopperFairly(scene.world.ctx, corpse, 11)).toBe(false);
    corpse.lootRecipientIds = group.map(({ entityId }) => entityId);
    splitCopperFairly(scene.world.ctx, corpse, 11);
    expect(group.map(({ copper }) => copper).sort()).toEqual([3, 4, 4]);
  });
});

describe('taking', () => {
  it('keeps a stranger off for a minute, but gives each his own quest drop at once', () => {
    const scene = goodsScene();
    const { world, me, errors } = scene;
    const [ann, bea] = [join(scene, 'Ann'), join(scene, 'Bea')];
    const hide = { itemId: 'boar_hide', count: 1, personalFor: [me.entityId, ann.entityId] };
    const corpse = corpseOf(scene, 'tunnel_rat', { copper: 9, items: [hide] });
    world.lootCorpse(corpse.id, ann.entityId);
    world.lootCorpse(corpse.id, bea.entityId);
    expect(errors()).toEqual(["You don't have permission to loot that."]);
    expect([ann.copper, ann.inventory.at(-1), hide.personalFor]).toEqual([0, stack('boar_hide'), [me.entityId]]);
    run(world, 60.1);
    world.lootCorpse(corpse.id, bea.entityId);
    world.lootCorpse(corpse.id);
    expect([bea.copper, scene.carried(), corpse.lootable]).toEqual([9, ['boar_hide x1'], false]);
    expect(corpse.corpseTimer).toBeLessThanOrEqual(4);
  });

  it('leaves on the corpse what does not fit', () => {
    const scene = goodsScene();
    const corpse = corpseOf(scene, 'tunnel_rat', {
      copper: 0,
      items: [{ itemId: 'keen_dirk', count: 5, openToAll: true }],
    });
    scene.fillBags(2);
    scene.world.lootCorpse(corpse.id);
    expect([scene.errors(), corpse.loot?.items[0].count]).toEqual([['Your bags are full.'], 3]);
  });

  it('harvests the chosen parts once, more of those with focus', () => {
    const scene = goodsScene();
    const { world, me, errors } = scene;
    const corpse = corpseOf(scene, 'wild_boar', { copper: 5, items: [] });
    world.harvestCorpse(corpse.id, ['silk']);
    me.townFocus = { meat: 5 };
    world.harvestCorpse(corpse.id, ['meat', 'hide', 'meat']);
    world.harvestCorpse(corpse.id, ['tusk']);
    expect(errors()).toEqual([
      'Nothing you selected can be harvested from that corpse.',
      'This corpse has already been harvested.',
    ]);
    expect([scene.carried(), corpse.lootable]).toEqual([['rough_hide x1', 'game_meat x3'], true]);
  });

  it('gives a quest object only to who is on the quest and short of it', () => {
    const objects = [{ itemId: 'supply_crate', name: 'Crate', positions: [{ x: 2, z: 0 }] }];
    const { world, errors, carried } = goodsScene([stack('supply_crate', 3)], ['trader_wilkes'], { objects, level: 3 });
    const crate = [...world.entities.values()].find(({ objectItemId }) => objectItemId) as Entity;
    world.pickUpObject(crate.id);
    expect(errors()).toEqual(['The crate is nailed shut.']);
    world.acceptQuest('q_supplies');
    world.pickUpObject(crate.id);
    expect([carried(), crate.lootable]).toEqual([['supply_crate x4'], false]);
    run(world, 30.1);
    world.pickUpObject(crate.id);
    expect(errors()).toEqual(['You already have enough supply crates.']);
  });

  it('lets one key loot first and then talk, past the emptied corpse', () => {
    const scene = goodsScene([], ['marshal_redbrook']);
    const { world, me, errors } = scene;
    teleport(world, corpseOf(scene, 'forest_wolf', { copper: 7, items: [] }), { x: 4, z: 0 });
    world.interact();
    expect([me.copper, me.questLog.size]).toEqual([7, 0]);
    world.interact();
    expect([errors(), [...me.questLog.keys()]]).toEqual([[], ['q_wolves']]);
  });
});
