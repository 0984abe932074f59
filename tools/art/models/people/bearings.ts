// How each class stands when one looks at it. One should know him by his outline.
import type { PlayerClass } from '../../../../src/game/content/shared/constants';
import { plus } from '../kit/maths';
import { type Act, act, type Some } from './acts';

const bearings: Record<PlayerClass, Some> = {
  // Squares up to whoever looks at him.
  warrior: {
    move: [0, -0.05, 0],
    hips: [0, -10, 0],
    spine: [-2, -2, 0],
    chest: [-6, -3, 0],
    head: [6, -2, 0],
    armR: [-10, 33, 14],
    handR: [0, 64, -33, 1],
    armL: [24, -17, 10],
    handL: [22, -54, 14, 1],
    footL: [0.16, 0, 0.04, 0, 24],
    footR: [0.17, 0, -0.03, 0, 26],
  },
  // The hammer at rest, a hand on his heart.
  paladin: {
    move: [0, -0.01, 0],
    hips: [-1, -8, 0],
    spine: [-2, 2, 0],
    chest: [-6, 4, 0],
    head: [8, 2, 0],
    armR: [15, 14, -2],
    handR: [88, -45, -1, 1],
    armL: [-20, 74, -40],
    handL: [128, 0, 40, 0],
    footL: [-0.01, 0, 0.03, 0, 16],
    footR: [0, 0, -0.02, 0, 18],
  },
  // Has seen something, far behind you.
  hunter: {
    move: [-0.06, -0.03, 0],
    hips: [0, 12, -7],
    spine: [0, 4, 6],
    chest: [-3, 8, 4],
    head: [-4, 26, -3],
    armR: [3, -14, 0],
    handR: [78, -10, 0, 1],
    armL: [2, 13, -20],
    handL: [37, -48, 21, 0.3],
    footL: [0.1, 0, 0.2, 0, 30],
    footR: [0, 0, -0.04, 0, 14],
  },
  // Never faces you.
  rogue: {
    move: [0.02, -0.1, 0],
    hips: [8, -12, 3],
    spine: [8, -10, -3],
    chest: [8, -14, -2],
    head: [-14, 78, 4],
    armR: [-17, 37, 1],
    handR: [80, 55, -19, 1],
    armL: [19, -16, -6],
    handL: [10, 10, -1, 0.3],
    footL: [0.07, 0, 0.18, 0, 8],
    footR: [0.06, 0, -0.16, 0, 40],
  },
  // Blesses.
  priest: {
    move: [0.01, 0, 0],
    hips: [0, -4, 1],
    spine: [0, 2, -1],
    chest: [-2, 4, -1],
    head: [5, 3, 5],
    armR: [11, -2, -1],
    handR: [53, -47, 2, 1],
    armL: [-21, 13, 17],
    handL: [96, -66, 26, -0.3],
    footL: [-0.01, 0, 0.04, 0, 12],
    footR: [0, 0, -0.02, 0, 14],
  },
  // Listens to the ground.
  shaman: {
    move: [0, -0.2, -0.02],
    hips: [14, -14, 0],
    spine: [10, 0, 0],
    chest: [8, 2, 0],
    head: [-24, 8, 0],
    armR: [27, -26, 0],
    handR: [128, -12, -29, 1],
    armL: [-31, -1, 16],
    handL: [5, 2, -3, -0.4],
    footL: [0.22, 0, 0.12, 0, 26],
    footR: [0.22, 0, -0.1, 0, 34],
  },
  // Minds the light between his hands.
  mage: {
    move: [0.02, -0.02, 0],
    hips: [0, -6, 3],
    spine: [2, 2, -3],
    chest: [0, 6, -2],
    head: [14, 2, -2],
    armR: [-32, 26, -15],
    handR: [60, -56, 25, 0],
    armL: [-31, 19, -20],
    handL: [37, -46, 21, 0],
    footL: [0, 0, 0.06, 0, 14],
    footR: [0.05, 0, -0.04, 0, 24],
  },
  // Looks down on you, and weighs what you are worth.
  warlock: {
    move: [-0.05, -0.03, -0.03],
    hips: [-6, 16, -5],
    spine: [-4, 6, 4],
    chest: [-6, 8, 4],
    head: [-4, -22, -6],
    armR: [18, -54, 25],
    handR: [61, -35, -23, 1],
    armL: [-57, 18, 1],
    handL: [43, -38, 13, 0.55],
    footL: [0.06, 0, 0.2, 0, 20],
    footR: [0.03, 0, -0.1, 0, 34],
  },
  // Leans on his staff as a tree leans.
  druid: {
    move: [-0.05, -0.06, 0.03],
    hips: [8, -10, 4],
    spine: [10, -6, 3],
    chest: [8, -8, 3],
    head: [-20, 18, 9],
    armR: [6, 50, 27],
    handR: [117, 10, 3, 1],
    armL: [-41, 39, -24],
    handL: [50, -38, 16, 1],
    footL: [0.12, 0, 0.12, 0, 30],
    footR: [0.03, 0, 0, 0, 16],
  },
};

/** A breath, and the weight gives way a little. */
function breathing(stance: Some): Act {
  const { move = [0, 0, 0], chest = [0, 0, 0], head = [0, 0, 0] } = stance;
  const inhaled = {
    move: plus(move, [0.005, -0.006, 0]),
    chest: plus(chest, [-3, 1, 0]),
    head: plus(head, [1.5, 2, 0]),
  };
  return act(3.2, [0, stance], [1.7, { ...stance, ...inhaled, cloak: [4, 1] }]);
}

export const bearingActs: Record<string, Act> = Object.fromEntries(
  Object.entries(bearings).map(([cls, stance]) => [`Stand_${cls}`, breathing(stance)]),
);
