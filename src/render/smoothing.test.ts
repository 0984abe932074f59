import { describe, expect, it } from 'vitest';
import {
  GroundedHeightState,
  LocomotionState,
  smoothGroundedHeight,
  smoothLocomotion,
  smoothViewPosition,
} from './smoothing';

const DT = 1 / 60;

describe('smoothing', () => {
  it('eases a move of 5 yards, jumps one of 7 and keeps to a speed limit', () => {
    const after = (x: number, limit?: number) => {
      const position = { x: 0, y: 0, z: 0 };
      smoothViewPosition(position, { x, y: 0, z: 0 }, true, DT, true, false, limit);
      return position.x;
    };
    expect(after(5)).toBeCloseTo(5 * (1 - Math.exp(-0.5)));
    expect(after(7)).toBe(7);
    expect(after(5, 6)).toBeCloseTo(0.1);
  });

  it.each([
    ['a stair', -0.4, true, true],
    ['a drop of more than 2', -2.5, true, false],
    ['a step in the air', 0.4, false, false],
  ])('%s', (_, step, grounded, eased) => {
    const state = new GroundedHeightState();
    smoothGroundedHeight(state, 10, true, DT);
    expect(smoothGroundedHeight(state, 10 + step, grounded, DT) !== 10 + step).toBe(eased);
  });

  it('turns the gait round only after three frames, and stops soon after the feet do', () => {
    const [state, sample] = [new LocomotionState(), { speed: 0, moving: false, backwards: false, running: false }];
    const walk = (frames: number, speed: number) => {
      for (let i = 0; i < frames; i++) smoothLocomotion(sample, state, 0, speed * DT, 0, DT);
      return sample;
    };
    expect(walk(30, 7)).toMatchObject({ moving: true, running: true, backwards: false });
    expect(walk(2, -4).backwards).toBe(false);
    expect(walk(1, -4).backwards).toBe(true);
    expect(walk(1, 0).moving).toBe(true);
    expect(walk(10, 0)).toMatchObject({ moving: false, running: false, backwards: false });
  });
});
