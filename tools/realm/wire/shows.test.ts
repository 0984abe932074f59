import { expect, test } from 'vitest';
import { stopCast } from '../../../src/game/sim/casting/advanceCast';
import { placeOnGround } from '../../../src/game/sim/movement/ground';
import { addMob } from '../../../src/game/sim/world/testWorld';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { audience } from '../../../src/render/vfx/shows/testTheatre';
import { layTable } from './testClients';

/** 200 ms. Events that lag behind their snapshots are worse than a line on which both are late. */
const LATE_TICKS = 4;

test('one who looks on over a slow line sees what the casters see, and a broken drain stays broken', async () => {
  const table = await layTable();
  const as = (spec: string) => ({ level: 20, talents: { spec, rows: {} } });
  const casters = [
    await table.join('Ada', 'mage', as('fire')),
    await table.join('Bo', 'paladin', as('holy')),
    await table.join('Cy', 'warlock', as('destruction')),
  ];
  const watcher = await table.join('Di');
  const [mage, paladin, warlock] = casters.map(({ session }) => session);
  const { x, z } = table.unitOf(watcher).pos;
  for (const caster of casters) placeOnGround(table.world.ctx, table.unitOf(caster), x, z);
  const wolf = Object.assign(addMob(table.world, 'forest_wolf', { x: x + 3, z }, 1), { hp: 9e4, maxHp: 9e4 });
  await table.step(4);

  const classes = casters.map(({ cls }) => cls);
  const [near, far] = [await audience(mage, classes), await audience(watcher.session, classes)];
  const forms = [new Set<number>(), new Set<number>()];
  const onTheWay: WorldEvent[][] = Array.from({ length: LATE_TICKS }, () => []);
  /** Whether the watcher saw anything in the air, tick by tick. */
  const watch = async (ticks: number) => {
    let seen = '';
    for (let tick = 0; tick < ticks; tick++) {
      await table.step();
      onTheWay.push(watcher.events.splice(0));
      near.watchTick(casters[0].events.splice(0));
      far.watchTick(onTheWay.shift() ?? []);
      for (const [k, { stage }] of [near, far].entries())
        for (const [form, { visible }] of stage.solids.group.children.entries()) if (visible) forms[k].add(form);
      seen += far.stage.air.vertexCount > 0 ? '#' : '.';
    }
    return seen;
  };

  await watch(1);
  warlock.targetEntity(wolf.id);
  warlock.castAbility('drain_life');
  const draining = await watch(30);
  stopCast(table.world.ctx, table.unitOf(casters[2]));
  expect(draining + (await watch(20))).toMatch(/^\.{0,2}#{28,}\.{18,}$/);

  mage.castAbilityAt('meteor', wolf.pos);
  paladin.castAbility('aegis_first_dawn');
  warlock.castAbility('umbral_anchor');
  await watch(70);
  expect(far.impacts.map(({ abilityId }) => abilityId)).toContain('meteor');
  expect(forms[1].size).toBeGreaterThanOrEqual(7);
  expect([...forms[1]].sort()).toEqual([...forms[0]].sort());
});
