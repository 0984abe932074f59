import { type Object3D, Quaternion, Vector3 } from 'three';

/** Yards: their own radius, which is also the height of their middle. */
const ROUND: Record<string, number> = { rift_roller: 1.6, rift_boulder: 1.15, rift_boulder_placed: 1.15 };
/** A boulder that has come farther in a frame was set down there, and hasn't rolled. */
const JUMP = 3;

const axis = new Vector3();
const turn = new Quaternion();

/** Null for what isn't round. Turns a thing about its middle by as much as it has moved. */
export function rollingOf(templateId: string, body: Object3D): ((at: Vector3, isOther: boolean) => void) | null {
  const radius = ROUND[templateId];
  if (!radius) return null;
  let [x, z] = [Number.NaN, Number.NaN];
  return (at, isOther) => {
    const [dx, dz] = [at.x - x, at.z - z];
    x = at.x;
    z = at.z;
    const way = Math.hypot(dx, dz);
    if (isOther || !(way > 0 && way < JUMP)) return;
    turn.setFromAxisAngle(axis.set(dz / way, 0, -dx / way), way / radius);
    body.quaternion.premultiply(turn);
    body.position
      .set(0, -radius, 0)
      .applyQuaternion(body.quaternion)
      .add(axis.set(0, radius, 0));
  };
}
