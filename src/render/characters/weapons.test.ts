import { beforeAll, expect, test } from 'vitest';
import { kal7VisualClasses } from '../../game/content/kal7/visuals';
import { addKal7WeaponModels } from '../../game/content/kal7/weaponModels';
import { CharacterVisual } from './characterVisual';
import { createMotionState } from './motion/motionState';
import { storeAllBodies } from './testBodies';
import { attachWeaponModel, bladeOf } from './weapons';

beforeAll(storeAllBodies);

/** Metres. The ground under a standing man is seldom level. */
const CLEAR = 0.15;

test('the point of no hanging blade, however long, goes into the ground', () => {
  addKal7WeaponModels();
  const longest = Object.values(kal7VisualClasses).flatMap(({ weaponItemIds }) => weaponItemIds);
  const low: string[] = [];
  for (const model of ['sword_b', 'adv_sword_2handed_color', 'solheim_last_light_of_the_dawn', ...longest]) {
    const visual = new CharacterVisual('player_warrior', 0xffffff, 0, null);
    const held = attachWeaponModel(visual.model, { model, bone: 'handslot.r' }, 'mainhand', false);
    const blade = bladeOf(held ?? undefined);
    if (!blade || held?.userData.upright) continue;
    visual.update(0, createMotionState(), true);
    for (let share = 0; share < 1; share += 0.1) {
      visual.poseFreeze(['Idle'], share);
      visual.root.updateMatrixWorld(true);
      const { y } = blade.node.localToWorld(blade.tip.clone());
      if (y < CLEAR) low.push(`${model} at ${share.toFixed(1)}: ${y.toFixed(2)}`);
    }
    visual.dispose();
  }
  expect(low).toEqual([]);
});
