import { Group, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { dungeonDefs } from '../../game/content/instances/dungeonDefs';
import { dungeonInstanceOrigin } from '../../game/content/instances/space';
import { DEFAULT_SEED } from '../../game/content/shared/constants';
import { groundHeight } from '../../game/content/terrain/height';
import { Occluder } from '../dressing/occluder';
import { overlaps, type PlateClaim, type ScreenBox, STANDING, stepOffHero, thinPlateCrowd } from './plateCrowd';
import { isSightBlocked } from './sight';

/** Somebody 60 pixels tall whose head is at (x, y). */
function claim(x: number, y: number, depth: number, standing: keyof typeof STANDING): PlateClaim {
  const briefWidth = standing === 'quest' ? 18 : standing === 'attacker' ? 84 : 0;
  return {
    owner: { id: depth, sx: x, sy: y + 60, width: 20, height: 60, depth },
    full: { sx: x, sy: y - 4, width: 100, height: standing === 'quest' ? 44 : 18 },
    brief: { sx: x, sy: y - 4, width: briefWidth, height: standing === 'quest' ? 28 : 9 },
    nameLift: 8,
    standing: STANDING[standing],
    form: 'none',
  };
}
/** Farther off: as if he stood where he does, with his feet nearer to his head. */
function small(far: PlateClaim): PlateClaim {
  const { owner } = far;
  Object.assign(owner, { sy: owner.sy - 25, height: 35 });
  return far;
}
const TRACKER: ScreenBox = { sx: 1000, sy: 300, width: 200, height: 100 };

test.each([
  ['with room, all are named', [claim(100, 100, 9, 'bystander'), claim(300, 100, 12, 'quest')], ['full', 'full']],
  [
    'a nearer bystander gives way to a quest',
    [claim(100, 100, 9, 'bystander'), claim(170, 100, 12, 'quest')],
    ['none', 'full'],
  ],
  [
    'a friend is named before who stands nearest, and over his shoulder',
    [claim(100, 90, 9, 'nearest'), claim(160, 100, 12, 'friend')],
    ['none', 'full'],
  ],
  ["but not on a stranger's chest", [claim(100, 60, 9, 'bystander'), claim(100, 105, 12, 'friend')], ['full', 'none']],
  [
    'of two quests the farther keeps its mark',
    [claim(100, 100, 9, 'quest'), claim(175, 100, 12, 'quest')],
    ['full', 'brief'],
  ],
  [
    'an attacker beside the target keeps his bar',
    [claim(100, 100, 9, 'attacker'), claim(130, 100, 12, 'target')],
    ['brief', 'full'],
  ],
  ['nothing stands on a nearer body', [claim(100, 100, 9, 'nearest'), claim(100, 150, 20, 'quest')], ['full', 'none']],
  [
    "no name hangs nearer to another's head",
    [claim(100, 100, 9, 'bystander'), claim(102, 84, 20, 'bystander')],
    ['none', 'full'],
  ],
  [
    'but who looks small behind him leaves him his name',
    [claim(100, 100, 9, 'quest'), small(claim(112, 71, 20, 'bystander'))],
    ['full', 'none'],
  ],
  ['not even the target shows through the interface', [claim(1000, 250, 9, 'target')], ['none']],
])('%s', (_, claims, forms) => {
  thinPlateCrowd(
    [...claims],
    claims.map(({ owner }) => owner),
    [TRACKER],
  );
  expect(claims.map(({ form }) => form)).toEqual(forms);
});

test('a plate leaves the hero upward from his head, and sideways from his feet', () => {
  const hero = { sx: 640, sy: 500, width: 50, height: 140 };
  const [high, low] = [370, 490].map((sy) => ({ sx: 650, sy, width: 100, height: 30 }));
  for (const plate of [high, low]) stepOffHero(plate, hero, true);
  expect([high.sx, low.sy, overlaps(high, hero), overlaps(low, hero)]).toEqual([650, 490, false, false]);
});

const above = (x: number, z: number, up: number) => new Vector3(x, groundHeight(x, z, DEFAULT_SEED) + up, z);

test('the smithy hides who stands behind it, but not who stands before it, nor from above its roof', () => {
  const [eye, behind] = [above(4, 5, 5), above(5, 26, 1.7)];
  expect(isSightBlocked(DEFAULT_SEED, eye, behind)).toBe(true);
  expect(isSightBlocked(DEFAULT_SEED, eye, above(4, 14, 1.8))).toBe(false);
  expect(isSightBlocked(DEFAULT_SEED, above(4, 5, 60), behind)).toBe(false);
  // Nor while it is see-through, because the hero is there too.
  const smithy = new Occluder(new Group(), { x: 4.8, z: 19.7, rot: 0, hw: 3, hd: 3 }, 20);
  smithy.update(eye, behind, 0, true);
  expect(isSightBlocked(DEFAULT_SEED, eye, behind)).toBe(false);
  smithy.restore();
});

test('a canopy hides who stands behind either end of the stall, but nobody beside it', () => {
  const eye = above(-14.7, -1.7, 4);
  expect(isSightBlocked(DEFAULT_SEED, eye, above(-7.2, -0.4, 1.6))).toBe(true);
  expect(isSightBlocked(DEFAULT_SEED, eye, above(-7.1, -1.9, 1.6))).toBe(false);
});

test('a wall between two rooms hides who is behind it, unless it has opened for the hero', () => {
  const keep = dungeonInstanceOrigin(dungeonDefs.the_last_keep.index, 0);
  const [throne, beside, council] = [
    [0, 44],
    [0, 52],
    [23, 49],
  ].map(([x, z]) => above(keep.x + x, keep.z + z, 1.8));
  expect(isSightBlocked(DEFAULT_SEED, throne, beside)).toBe(false);
  expect(isSightBlocked(DEFAULT_SEED, throne, council)).toBe(true);
  expect(isSightBlocked(DEFAULT_SEED, throne, council, council)).toBe(false);
});
