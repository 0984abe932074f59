// Effects thin out over a fighter and close about him, however many of them meet there: his outline is seen in every
// moment of a fight.
import { type Camera, Vector3 } from 'three';
import { followShare } from '../../../game/content/shared/numbers';
import type { EntityView } from '../../entityView';
import { girthToward } from '../../melee/footwork';

/** Every pixel of an effect asks whether it lies on one of them. */
const MOST = 8;
/** The share of an effect that shows over a body. Those that meet there divide it among them. */
const SHOWN = 0.6;
/** The same of what lies on the ground, which covers only feet. */
const GROUND_SHOWN = 0.3;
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
  /** Each body's middle on the screen, and one over half its width and height. */
  uBodies: { value: new Float32Array(4 * MOST) },
  uBodyCount: { value: 0 },
  uShown: { value: SHOWN },
  /** The share of an effect that shows elsewhere. */
  uWhole: { value: 1 },
  uGroundShown: { value: GROUND_SHOWN },
  uGroundWhole: { value: 1 },
});
type Bodies = ReturnType<typeof createBodies>;

export const onTheGround = <Uniforms extends Bodies>(uniforms: Uniforms): Uniforms => ({
  ...uniforms,
  uShown: uniforms.uGroundShown,
  uWhole: uniforms.uGroundWhole,
});

/** `vOnScreen` is the place in clip space, without its depth. */
export const overBodiesShader = /* glsl */ `
uniform vec4 uBodies[${MOST}];
uniform int uBodyCount;
uniform float uShown, uWhole;
varying vec3 vOnScreen;
float overBodies() {
  vec2 here = vOnScreen.xy / vOnScreen.z;
  float nearest = 9.0;
  for (int k = 0; k < uBodyCount; k++) {
    vec2 off = (here - uBodies[k].xy) * uBodies[k].zw;
    off *= off;
    nearest = min(nearest, dot(off, off));
  }
  return mix(uShown, uWhole, smoothstep(0.7, ${(WHOLE_FROM ** 4).toFixed(2)}, nearest));
}`;

/** Opens a frame. `landed` is how many spells have done so of late. */
export function beginBodies(
  { uBodyCount, uShown, uGroundShown, uGroundWhole }: Bodies,
  landed: number,
  dt: number,
): void {
  uBodyCount.value = 0;
  const share = followShare(THINNING_RATE, dt);
  const crowd = Math.max(1, landed);
  uShown.value += (SHOWN / crowd - uShown.value) * share;
  // Discs of light on one another would add up to white.
  uGroundWhole.value += (1 / Math.cbrt(crowd) - uGroundWhole.value) * share;
  uGroundShown.value = (GROUND_SHOWN / SHOWN) * uShown.value;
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
