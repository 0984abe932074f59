import { Group, type Object3D, Quaternion, Vector3 } from 'three';
import { beforeAll, expect, test } from 'vitest';
import { CharacterVisual } from '../characterVisual';
import { findNode } from '../skinning';
import { storeAllBodies } from '../testBodies';
import { heroClips } from './clipSets';
import { type CharacterMotionState, createMotionState } from './motionState';

const FRAME = 1 / 60;

beforeAll(storeAllBodies);

/** A body that is moved over the ground as the renderer would move it. `heading` is from where it faces. */
function actor(key: string, start: Partial<CharacterMotionState> = {}, { heading = 0, scale = 1 } = {}) {
  const visual = new CharacterVisual(key, 0xffffff, 0, 'worn_sword');
  const group = new Group().add(visual.root);
  const motion = { ...createMotionState(), ...start };
  group.scale.setScalar(scale);
  group.updateMatrixWorld();
  const joint = (name: string) => findNode(visual.model, name) as Object3D;
  const play = (seconds: number, eachFrame?: () => void, dt = FRAME) => {
    for (let frame = 0; frame < Math.round(seconds / dt); frame++) {
      group.position.add(new Vector3(Math.sin(heading), 0, Math.cos(heading)).multiplyScalar(motion.speed * dt));
      visual.update(dt, motion, true);
      group.updateMatrixWorld();
      eachFrame?.();
    }
  };
  return { visual, group, motion, play, joint, clip: () => visual.animator.current?.getClip().name };
}

const walking = { moving: true, speed: 2.5 };
const running = { moving: true, running: true, speed: 7 };
const PAW = [0, -0.12, 0.05];

/** The median speed over the ground of a sole that is on it, as a share of the body's own. */
function slide(
  { play, joint, motion }: ReturnType<typeof actor>,
  name: string,
  sole: number[],
  eachFrame?: () => void,
): number {
  const path: Vector3[] = [];
  const dt = FRAME / 4;
  play(
    1.2,
    () => {
      eachFrame?.();
      path.push(joint(name).localToWorld(new Vector3().fromArray(sole)));
    },
    dt,
  );
  const lowest = Math.min(...path.map(({ y }) => y));
  const speeds = path
    .slice(1)
    .flatMap((at, i) => (at.y < lowest + 0.012 ? [Math.hypot(at.x - path[i].x, at.z - path[i].z) / dt] : []));
  return speeds.sort((a, b) => a - b)[speeds.length >> 1] / motion.speed;
}

test.each([
  ['a walk', 'player_warrior', walking, {}],
  ['a run', 'player_warrior', running, {}],
  ['a slowed run', 'player_mage_modular', { ...running, speed: 4.9 }, {}],
  ['a backpedal', 'player_warrior', { ...running, speed: 4.5, backwards: true }, { heading: Math.PI }],
  ['a run sideways', 'player_warrior', running, { heading: Math.PI / 2 }],
  ['a run on short legs', 'mob_kobold_digger', running, { scale: 0.85 }],
  ['a giant’s run', 'mob_bruiser', running, { scale: 1.28 }],
  ['a trot', 'mob_wolf', walking, { scale: 0.9 }],
  ['a gallop', 'mob_wolf', running, { scale: 1.25 }],
])('feet hold the ground in %s', (_, key, motion, how) => {
  const body = actor(key, motion, how);
  body.play(1);
  expect(key === 'mob_wolf' ? slide(body, 'fore_foot.l', PAW) : slide(body, 'toes.l', [0, -0.03, 0.01])).toBeLessThan(
    0.08,
  );
});

test('a blow starts at once, leaves the running legs alone, and ends without a jerk', () => {
  const [striker, runner] = [actor('player_warrior', running), actor('player_warrior', running)];
  const apart = (name: string) => striker.joint(name).quaternion.angleTo(runner.joint(name).quaternion);
  striker.play(1);
  runner.play(1);
  striker.visual.playAttack();
  striker.play(FRAME, () => runner.play(FRAME));
  expect(apart('upperarm.r') + apart('upperarm.l') + apart('chest')).toBeGreaterThan(0.05);

  const before = new Quaternion().copy(striker.joint('upperarm.r').quaternion);
  let [legsApart, jerk] = [0, 0];
  striker.play(1.3, () => {
    runner.play(FRAME);
    legsApart = Math.max(legsApart, apart('thigh.l'));
    if (!striker.visual.animator.oneShot) jerk = Math.max(jerk, before.angleTo(striker.joint('upperarm.r').quaternion));
    before.copy(striker.joint('upperarm.r').quaternion);
  });
  expect(legsApart).toBeLessThan(0.1);
  expect(jerk).toBeLessThan(0.15);
  expect([striker.clip(), apart('upperarm.r') < 0.02]).toEqual(['Run', true]);
});

test('however often it changes its mind, a body is wholly in its clips and never in the rest pose', () => {
  const { visual, motion, play, joint } = actor('player_warrior');
  const changes = [
    running,
    { airborne: true },
    { airborne: false, moving: false },
    { casting: true },
    { casting: false, ...walking },
  ];
  for (let i = 0; i < 40; i++) {
    Object.assign(motion, changes[i % changes.length]);
    if (i % 3 === 0) visual.playAttack();
    // Every clip closes the right fist, by 28 degrees; the rest pose has it open.
    play(FRAME * (1 + (i % 4)), () =>
      expect(joint('fingers.r').quaternion.angleTo(new Quaternion())).toBeCloseTo(0.489, 1),
    );
  }
});

test.each(['mob_wolf', 'mob_bandit'])(
  'a %s that arrives dead, or dies out of sight, lies still; revived, it stands',
  (key) => {
    const [arrives, unseen, seen] = [actor(key, { dead: true }), actor(key), actor(key)];
    const headHeight = ({ joint }: typeof seen) => joint('head').getWorldPosition(new Vector3()).y;
    for (const body of [unseen, seen]) body.play(0.5);
    unseen.visual.advanceOffscreen(FRAME);
    unseen.motion.dead = seen.motion.dead = true;
    for (const body of [arrives, unseen, seen]) body.play(FRAME);
    expect([arrives, unseen, seen].map((body) => headHeight(body) < 0.35)).toEqual([true, true, false]);

    seen.visual.playAttack();
    seen.play(2);
    expect(headHeight(seen)).toBeCloseTo(headHeight(arrives), 2);
    seen.motion.dead = false;
    seen.play(0.5);
    expect([seen.clip(), headHeight(seen) > 0.7]).toEqual(['Idle', true]);
  },
);

test.each([
  ['thunder_clap', undefined],
  ['cleave', undefined],
  ['multi_shot', 'Ranged_Shoot'],
  ['raised_guard', 'Raise_Guard'],
  ['battle_shout', 'Shout'],
  ['razor_howl', 'Shout'],
])('%s is made with %s, and no war cry but where one is heard', (ability, clip) => {
  expect(heroClips.attackByAbility?.[ability]).toBe(clip);
});

test('frames that were skipped are caught up', () => {
  const [eager, lazy] = [actor('mob_wolf', walking), actor('mob_wolf', walking)];
  for (let frame = 0; frame <= 60; frame++) {
    eager.visual.update(FRAME, eager.motion, true);
    lazy.visual.update(FRAME, lazy.motion, frame % 3 === 0);
  }
  expect(lazy.visual.animator.current?.time).toBeCloseTo(eager.visual.animator.current?.time ?? -1, 5);
});

test('sitting down ends seated, an emote gives way to walking, and a turn on the spot is stepped', () => {
  const { visual, group, motion, play, clip } = actor('player_priest', { sitting: true });
  play(1.2);
  visual.animator.playEmote('dance');
  visual.setWeaponStowed(true);
  play(FRAME);
  expect(clip()).toBe('Sit_Idle');
  motion.sitting = false;
  play(0.3, () => group.rotateY(3 * FRAME));
  expect(clip()).toBe('Turn');
  visual.animator.playEmote('dance');
  play(2);
  expect(clip()).toBe('Emote_dance');
  Object.assign(motion, walking);
  play(FRAME);
  expect(clip()).toBe('Walk');
});

test('who got up out of sight just stands, and who whirls his blades strikes no caster’s pose', () => {
  const { visual, motion, play, clip } = actor('player_warrior', { dead: true });
  play(FRAME);
  visual.advanceOffscreen(FRAME);
  motion.dead = false;
  play(FRAME);
  expect(clip()).toBe('Idle');
  motion.casting = motion.spinning = true;
  play(0.5);
  expect(clip()).toBe(heroClips.attack?.[0]);
});

test('a ledge is climbed hand over hand or reared up against, and a rider leaves it to his mount', () => {
  const climb = 0.3;
  const [hero, rider] = [actor('player_warrior', { climb }), actor('player_warrior', { climb, mounted: true })];
  const [wolf, calm] = [actor('mob_wolf', { climb }), actor('mob_wolf')];
  for (const body of [hero, rider, wolf, calm]) body.play(0.5);
  expect([hero.clip(), rider.clip()]).toEqual(['Climb_1', 'Ride']);
  const headHeight = ({ joint }: typeof wolf) => joint('head').getWorldPosition(new Vector3()).y;
  expect(headHeight(wolf) - headHeight(calm)).toBeGreaterThan(0.2);
  wolf.motion.climb = null;
  wolf.play(1);
  expect(headHeight(wolf) - headHeight(calm)).toBeLessThan(0.1);
});
