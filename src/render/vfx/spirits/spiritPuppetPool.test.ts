/*
 * Checks the spirits from the ability data down to the pose of a model. The loader is replaced by
 * a box whose position tells which clip is playing and how far it has run. `haunted` builds a pool
 * with the hunter's models already loaded, and its `call` puts a spirit at the player without
 * running the sequencer. The tests then step the pool by hand and read the positions of holder and
 * body.
 */
import { AnimationClip, BoxGeometry, Group, Mesh, NumberKeyframeTrack } from 'three';
import { expect, test, vi } from 'vitest';
import { abilityList } from '../../../game/content/abilities/abilityDefs';
import { PLAYER_CLASSES } from '../../../game/content/shared/constants';
import { distXZ, wrapAngle } from '../../../game/content/shared/geometry';
import { testWorld } from '../../../game/sim/world/testWorld';
import { emptyTheatre } from '../shows/testTheatre';
import { Sequence } from '../spellSequencer';
import type { Spirit } from '../visuals/spellVisual';
import { designedVisuals, schoolVisual } from '../visuals/visualDefs';
import { classSpiritModels } from './classSpirits';
import { SPIRIT_MODELS } from './spiritModels';
import { SPIRIT_PATHS } from './spiritPaths';
import { SpiritPuppetPool } from './spiritPuppetPool';

/**
 * Mock factories are lifted above the imports, so what they use has to be hoisted too.
 */
const fetched = vi.hoisted((): string[] => []);

/** A box that steps along x while it runs, and rears along y when it attacks. The raptor's file is lost. */
vi.mock('../../assets/loaders', () => ({
  async loadGltf(path: string) {
    fetched.push(path);
    if (path.includes('raptor')) throw new Error('404');
    const body = Object.assign(new Mesh(new BoxGeometry()), { name: 'body' });
    // Each track goes from 0 to 1 in one second, so the body's offset equals the clip time that
    // has passed. There is no Idle, so Run stands in for it.
    const clip = (name: string, axis: string) =>
      new AnimationClip(name, 1, [new NumberKeyframeTrack(`body.position[${axis}]`, [0, 1], [0, 1])]);
    return { scene: new Group().add(body), animations: [clip('Run', 'x'), clip('Attack', 'y')] };
  },
}));

/**
 * The camera stands at the player, well within the distance at which spirits are shown, and the
 * compile gate opens at once.
 */
async function haunted(groundAt?: (x: number, z: number) => number) {
  const world = testWorld({ playerClass: 'hunter' });
  const { fx } = emptyTheatre(world, groundAt);
  const { pos } = world.player;
  fx.host.camera.position.copy(pos);
  const pool = new SpiritPuppetPool(fx, async () => {});
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  await pool.warmForClass('hunter');
  const call = (spirit: Spirit) => {
    const spec = { ...schoolVisual('nature', 'buff'), spirit };
    const show = Object.assign(new Sequence(), { spec, casterId: world.playerId });
    show.at.copy(pos);
    return pool.spiritAt(show);
  };
  return { fx, pool, pos, call, warn };
}

test('twenty abilities and more call on every creature and every path', () => {
  const spirits = abilityList.flatMap((def) => (!def.hiddenFromPlayer && designedVisuals[def.id]?.spirit) || []);
  expect(spirits.length).toBeGreaterThanOrEqual(20);
  expect(new Set(PLAYER_CLASSES.flatMap(classSpiritModels))).toEqual(new Set(Object.keys(SPIRIT_MODELS)));
  expect(new Set(spirits.map(({ path = 'rise' }) => path))).toEqual(new Set(Object.keys(SPIRIT_PATHS)));
});

// The raptor never loaded, the second wolf is already out, and the stag finds both places taken.
test('two at most and no two alike; a model that is lost costs only its own spirit, and is asked for once', async () => {
  const { fx, pool, call, warn } = await haunted();
  const asked = fetched.length;
  const models = ['raptor', 'wolf', 'wolf', 'fox', 'stag'] as const;
  expect(models.map((model) => call({ model, dur: 0.3 }))).toEqual([false, true, false, true, false]);
  expect(fetched).toHaveLength(asked);
  expect(warn.mock.calls.at(-1)?.slice(0, 2)).toEqual(['[spirits] model load failed', 'raptor']);
  // The 0.3 seconds asked for are raised to the shortest 0.6, so both are still out at 0.55.
  pool.update(0.55);
  expect(pool.haunts).toHaveLength(2);
  for (let k = 0; k < 10; k++) pool.update(0.1);
  expect(fx.group.getObjectByName('body')).toBeUndefined();
  expect(call({ model: 'stag' })).toBe(true);
});

// The last update removes the haunt without moving it, so the sum ends one frame short. At 20
// frames that is progress 29/30, where the easing has reached 0.997: 0.748 of a turn, near enough
// for two decimals.
test.each([20, 144])('at %i frames a second a circle is three quarters of a turn', async (rate) => {
  const { pool, pos, call } = await haunted();
  call({ model: 'wolf', path: 'circle' });
  const { position } = pool.haunts[0].puppet.holder;
  const bearing = () => Math.atan2(position.x - pos.x, position.z - pos.z);
  let turned = 0;
  while (pool.haunts.length > 0) {
    const before = bearing();
    // A frame turns it by far less than half a circle, so wrapping the difference gives the true
    // step even where the bearing jumps from π to -π.
    pool.update(1 / rate);
    turned += wrapAngle(bearing() - before);
    expect(distXZ(position, pos)).toBeCloseTo(1.95);
  }
  expect(turned / (2 * Math.PI)).toBeCloseTo(0.75, 2);
});

test('a lunge runs up the slope with its nose raised, and strikes at its moment', async () => {
  const { pool, call } = await haunted((_x, z) => 0.25 * z);
  call({ model: 'wolf', path: 'lunge', dur: 1 });
  const { holder } = pool.haunts[0].puppet;
  const body = holder.getObjectByName('body');
  // Seven steps reach progress 0.35, just short of the strike at 0.38. The run has played 0.35 *
  // 1.15, about 0.4, and the attack nothing yet.
  for (let k = 0; k < 7; k++) pool.update(0.05);
  expect(holder.position.y).toBeCloseTo(0.25 * holder.position.z);
  expect(holder.rotation.x).toBeCloseTo(-Math.atan(0.25));
  expect(body?.position.x).toBeGreaterThan(0.3);
  expect(body?.position.y).toBe(0);
  // The attack fires on the first of these steps, at 0.4. Three steps play about 0.2 of its clip,
  // by which time the cross-fade of 0.08 is over.
  for (let k = 0; k < 3; k++) pool.update(0.05);
  expect(body?.position.y).toBeGreaterThan(0.1);
});
