/*
 * Plays whole character visuals forward in small fixed steps and measures the outcome: height,
 * current clip, the direction of a prop, the angle of a wing. In each test one helper keeps
 * driving the same visual, so every call continues where the last one stopped and the order of
 * calls is part of what is tested. The bodies are put in store before the first test.
 */
import { Box3, Group, Vector3 } from 'three';
import { beforeAll, expect, test } from 'vitest';
import { mobTemplates } from '../../../game/content/zones/allMobs';
import type { Entity } from '../../../game/sim/world/entity';
import { testWorld } from '../../../game/sim/world/testWorld';
import { CharacterVisual } from '../characterVisual';
import { entityBody } from '../definitions';
import { createMotionState } from '../motion/motionState';
import { storeAllBodies } from '../testBodies';

beforeAll(storeAllBodies);

const anybody = testWorld().player;
const unit = (kind: Entity['kind'], templateId: string): Entity => ({
  ...anybody,
  kind,
  templateId,
  mobFamily: mobTemplates[templateId]?.family ?? null,
  modularAppearance: null,
});

test('a bog bloat is at its largest just before its spores burst, flat after, and whole when it comes back', () => {
  const visual = new CharacterVisual(entityBody(unit('mob', 'bog_bloat')).key, 0);
  new Group().add(visual.root);
  const heightAfter = (seconds: number, dead: boolean) => {
    // The margin absorbs rounding: ten steps of 0.05 add up to slightly less than 0.5, which would
    // otherwise allow an eleventh.
    for (let t = 0; t < seconds - 0.01; t += 0.05) visual.update(0.05, { ...createMotionState(), dead }, true);
    visual.root.updateMatrixWorld(true);
    // The precise flag measures the vertices as posed rather than the resting box, which would
    // miss the swelling.
    return new Box3().setFromObject(visual.model, true).max.y;
  };
  const alive = heightAfter(0.5, false);
  expect(heightAfter((mobTemplates.bog_bloat.deathThroes?.delay ?? 0) - 0.1, true)).toBeGreaterThan(alive * 1.4);
  // Counts on from the call above, so this is 0.3 seconds past the delay.
  expect(heightAfter(0.4, true)).toBeLessThan(alive * 0.5);
  // A precision of 0.7 digits allows a difference of about 0.1.
  expect(heightAfter(1, false)).toBeCloseTo(alive, 0.7);
});

test('a smith hammers until spoken to, greets once, and turns without her block', () => {
  const smith = { ...unit('npc', 'forgemistress_darva'), facing: 1 };
  const visual = new CharacterVisual(entityBody(smith).key, 0);
  const view = new Group().add(visual.root);
  const after = (seconds: number) => {
    view.rotation.y = smith.facing;
    for (let t = 0; t < seconds; t += 0.1) {
      visual.syncEntity(smith);
      visual.update(0.1, createMotionState(), true);
    }
    return visual.animator.current?.getClip().name;
  };
  const blockLooks = () => visual.model.getObjectByName('workplace')?.getWorldDirection(new Vector3()).x ?? 0;
  expect(after(1)).toBe('Work');
  Object.assign(smith, { facing: 3, attention: { facing: 3, restFacing: 1, until: 10 } });
  // The calls run from left to right, at 0.5, 3.5 and 4.5 seconds in all; the last shows that the
  // greeting does not start over.
  expect([after(0.5), after(3), after(1)]).toEqual(['Greet', 'Idle', 'Idle']);
  // The view has turned to 3, but the block still points along the resting direction of 1.
  expect(blockLooks()).toBeCloseTo(Math.sin(1));
  Object.assign(smith, { facing: 1, attention: undefined });
  expect(after(1)).toBe('Work');
});

test('the winged form unfolds when seen, sweeps its wings back to run, and tells where its hands are', () => {
  const visual = new CharacterVisual('form_metamorph', 0);
  new Group().add(visual.root);
  const sweepAfter = (seconds: number, motion = {}) => {
    for (let t = 0; t < seconds; t += 0.05) visual.update(0.05, { ...createMotionState(), ...motion }, true);
    return visual.model.getObjectByName('metamorph_wing_left_hinge')?.rotation.y ?? 0;
  };
  const [folded, standing, running] = [sweepAfter(0.05), sweepAfter(2), sweepAfter(2, { moving: true, running: true })];
  // The hinge angle is lowest when the wings are spread, so standing must lie below both other
  // poses.
  expect(standing).toBeLessThan(Math.min(folded, running) - 0.3);

  const [left, right] = [new Vector3(), new Vector3()];
  expect(visual.metamorphHandWorldPositions(left, right)).toBe(true);
  expect(left.x - right.x).toBeGreaterThan(0.5);
  visual.setActive(false);
  expect(visual.metamorphHandWorldPositions(left, right)).toBe(false);
});
