// Effects thin out over a fighter and close about him, however many of them meet there: his outline is seen in every
// moment of a fight.
import { type Camera, Vector3 } from 'three';
import { clamp01, followShare, lerp } from '../../../game/content/shared/numbers';
import type { EntityView } from '../../entityView';
import { girthToward } from '../../melee/footwork';

/** Every pixel of an effect asks whether it lies on one of them. */
const MOST = 8;
/** The share of an effect that shows over a body: most of one that comes alone, little of a crowd of them. */
const SHOWN = { alone: 0.6, crowded: 0.18, crowd: 4 };
const THINNING_RATE = 8; // a second
/** The share of a body's size at which an effect is whole again. */
const WHOLE_FROM = 1.45;
/** Yards: what arms add to a body, how tall it may be, and how far from the player. */
const ARMS = 0.12;
const GIANT = 4;
const FIGHT = 18;

const points = [new Vector3(), new Vector3(), new Vector3()];
const [feet, head, side] = points;

export const createBodies = () => ({
  /** Of each: its middle on the screen, and one over half its width and height. */
  uBodies: { value: new Float32Array(4 * MOST) },
  uBodyCount: { value: 0 },
  uShown: { value: SHOWN.alone },
});
type Bodies = ReturnType<typeof createBodies>;

/** Of what lies on the ground, which covers only feet, always as much. */
export const UNDER_BODIES = { uShown: { value: 0.3 } };

/** `vOnScreen` is the place in clip space, without its depth. */
export const overBodiesShader = /* glsl */ `
uniform vec4 uBodies[${MOST}];
uniform int uBodyCount;
uniform float uShown;
varying vec3 vOnScreen;
float overBodies() {
  vec2 here = vOnScreen.xy / vOnScreen.z;
  float nearest = 9.0;
  for (int k = 0; k < uBodyCount; k++) {
    vec2 off = (here - uBodies[k].xy) * uBodies[k].zw;
    off *= off;
    nearest = min(nearest, dot(off, off));
  }
  return mix(uShown, 1.0, smoothstep(0.7, ${(WHOLE_FROM ** 4).toFixed(2)}, nearest));
}`;

/** Opens a frame. `landed` is how many spells have done so of late. */
export function beginBodies({ uBodyCount, uShown }: Bodies, landed: number, dt: number): void {
  uBodyCount.value = 0;
  const shown = lerp(SHOWN.alone, SHOWN.crowded, clamp01((landed - 1) / (SHOWN.crowd - 1)));
  uShown.value += (shown - uShown.value) * followShare(THINNING_RATE, dt);
}

/** For this frame. Nobody loses sight of a giant, who would take the strength out of every spell that hits him. */
export function keepInSight(
  { uBodies: { value: bodies }, uBodyCount }: Bodies,
  camera: Camera,
  view: EntityView,
): void {
  const height = view.height * view.liveScale;
  if (uBodyCount.value === MOST || height > GIANT || view.distance > FIGHT) return;
  feet.copy(view.group.position).add(view.footwork.offset).y += view.mountLift;
  head.copy(feet).y += height;
  side.setFromMatrixColumn(camera.matrixWorld, 0);
  const girth = girthToward(view, side.add(feet)) + ARMS;
  side.sub(feet).multiplyScalar(girth).add(feet);
  for (const point of points) point.project(camera);
  if (feet.z > 1) return;
  const at = 4 * uBodyCount.value++;
  bodies[at] = 0.5 * (feet.x + head.x);
  bodies[at + 1] = 0.5 * (feet.y + head.y);
  bodies[at + 2] = 1 / Math.abs(side.x - feet.x);
  bodies[at + 3] = 2 / Math.abs(head.y - feet.y);
}
