import { beforeAll, expect, test } from 'vitest';
import { itemDefs } from '../../game/content/items/itemDefs';
import { kal7VisualClasses } from '../../game/content/kal7/visuals';
import { addKal7WeaponModels } from '../../game/content/kal7/weaponModels';
import { type HeldModel, heldModelOf } from '../../game/content/models/heldModels';
import { weaponModelUrl } from '../../game/content/models/weaponModels';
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
  const skin: HeldModel = { model: 'solheim_last_light_of_the_dawn', rank: 'common' };
  const shown = [...Object.keys(itemDefs), ...longest].flatMap((id) => heldModelOf(id) ?? []);
  const visual = new CharacterVisual('player_warrior', 0xffffff, 0, null);
  const held = new Map([skin, ...shown].map((one) => [weaponModelUrl(one.model, one.rank), one]));
  const hanging = [...held].flatMap(([url, look]) => {
    const root = attachWeaponModel(visual.model, { ...look, bone: 'handslot.r' }, 'mainhand', false);
    const blade = bladeOf(root ?? undefined);
    return blade && !root?.userData.upright ? { url, ...blade } : [];
  });
  visual.update(0, createMotionState(), true);
  const low: string[] = [];
  for (let share = 0; share < 1; share += 0.1) {
    visual.poseFreeze(['Idle'], share);
    visual.root.updateMatrixWorld(true);
    for (const { url, node, tip } of hanging) {
      const { y } = node.localToWorld(tip.clone());
      if (y < CLEAR) low.push(`${url} at ${share.toFixed(1)}: ${y.toFixed(2)}`);
    }
  }
  expect(hanging.length).toBeGreaterThan(40);
  expect(low).toEqual([]);
});
