// The ball as a body: how it flies, bounces, rolls and comes back off wood, in the frame of the Sowfield.
import { SOWFIELD } from '../../../content/contests/sowfield';
import { TICK_SECONDS } from '../../../content/shared/constants';
import { clamp } from '../../../content/shared/numbers';
import type { CupSide } from '../../world/views';
import type { VcupBall } from './match';

const GRAVITY = 16; // yards a second, each second
const FRICTION_STEP = 4; // yards a second, lost each second
const BOUNCE = { upward: 0.45, forward: 0.8 };
const WALL_BOUNCE = 0.6;
/** Slower than this it stays down. */
const LEAST_RISE = 1.2;
const BALL_RADIUS = 0.35;

type Flight = Pick<VcupBall, 'x' | 'y' | 'z' | 'vx' | 'vy' | 'vz'>;

const { pitch, mouth, crossbar, postRadius, goals } = SOWFIELD;
const posts = [goals.west.x, goals.east.x].flatMap((x) => [mouth.minZ, mouth.maxZ].map((z) => ({ x, z })));

/** One tick. Answers the side that has scored. */
export function stepVcupBall(ball: Flight, ground: number): CupSide | null {
  for (const post of posts) bounceOffPost(ball, post.x, post.z);
  const { x, y, z } = ball;
  ball.x += ball.vx * TICK_SECONDS;
  ball.z += ball.vz * TICK_SECONDS;
  stepHeight(ball, ground);
  if (ball.y <= ground && ball.vy === 0) loseSpeed(ball, FRICTION_STEP * TICK_SECONDS);
  const scored =
    crossesLine(ball, x, y, z, goals.west.x, -1, ground) || crossesLine(ball, x, y, z, goals.east.x, 1, ground);
  if (scored) return ball.x < x ? 'B' : 'A';
  bounceOffBoards(ball);
  return null;
}

function stepHeight(ball: Flight, ground: number): void {
  if (ball.y <= ground && ball.vy <= 0) {
    ball.y = ground;
    ball.vy = 0;
    return;
  }
  ball.vy -= GRAVITY * TICK_SECONDS;
  ball.y += ball.vy * TICK_SECONDS;
  if (ball.y > ground) return;
  ball.y = ground;
  ball.vy = ball.vy < -LEAST_RISE / BOUNCE.upward ? -ball.vy * BOUNCE.upward : 0;
  ball.vx *= BOUNCE.forward;
  ball.vz *= BOUNCE.forward;
}

function loseSpeed(ball: Flight, loss: number): void {
  const speed = Math.hypot(ball.vx, ball.vz);
  const left = speed > loss ? (speed - loss) / speed : 0;
  ball.vx *= left;
  ball.vz *= left;
}

/** True for a goal. Above the bar it comes back off the frame. */
function crossesLine(
  ball: Flight,
  x: number,
  y: number,
  z: number,
  line: number,
  outward: 1 | -1,
  ground: number,
): boolean {
  if ((line - x) * outward < 0 || (ball.x - line) * outward <= 0) return false;
  const share = Math.abs(x - line) / Math.max(1e-9, Math.abs(x - ball.x));
  const crossingZ = z + (ball.z - z) * share;
  if (crossingZ < mouth.minZ || crossingZ > mouth.maxZ) return false;
  if (y + (ball.y - y) * share - ground < crossbar) return true;
  ball.x = line;
  ball.vx *= -WALL_BOUNCE;
  return false;
}

/** For the ball the boards are unbroken, and of any height. */
function bounceOffBoards(ball: Flight): void {
  const x = clamp(ball.x, pitch.minX + BALL_RADIUS, pitch.maxX - BALL_RADIUS);
  const z = clamp(ball.z, pitch.minZ + BALL_RADIUS, pitch.maxZ - BALL_RADIUS);
  const beforeGoal = z >= mouth.minZ && z <= mouth.maxZ && ball.x >= pitch.minX && ball.x <= pitch.maxX;
  if (x !== ball.x && !beforeGoal) {
    ball.vx = Math.sign(x - ball.x) * Math.abs(ball.vx) * WALL_BOUNCE;
    ball.x = x;
  }
  if (z !== ball.z) {
    ball.vz = Math.sign(z - ball.z) * Math.abs(ball.vz) * WALL_BOUNCE;
    ball.z = z;
  }
}

/** It would pass through a post within a tick, so its whole way is looked at. */
function bounceOffPost(ball: Flight, postX: number, postZ: number): void {
  const speed = Math.hypot(ball.vx, ball.vz);
  if (speed < 1e-6) return;
  const [dirX, dirZ] = [ball.vx / speed, ball.vz / speed];
  const [toX, toZ] = [postX - ball.x, postZ - ball.z];
  const reach = postRadius + BALL_RADIUS / 2;
  const aside = toX * dirZ - toZ * dirX;
  if (Math.abs(aside) >= reach) return;
  const until = toX * dirX + toZ * dirZ - Math.sqrt(reach * reach - aside * aside);
  if (until < 0 || until > speed * TICK_SECONDS) return;
  const normalX = (dirX * until - toX) / reach;
  const normalZ = (dirZ * until - toZ) / reach;
  const into = (1 + WALL_BOUNCE) * (ball.vx * normalX + ball.vz * normalZ);
  ball.vx -= into * normalX;
  ball.vz -= into * normalZ;
}

const POCKET = { depth: 2, ease: 0.2, margin: 1 };

/** Into the net, where it lies until the next kick-off. */
export function easeIntoPocket(ball: Flight, pocket: 'east' | 'west', ground: number): void {
  const { x, outward } = goals[pocket];
  const netZ = clamp(ball.z, mouth.minZ + POCKET.margin, mouth.maxZ - POCKET.margin);
  ball.x += (x + outward * POCKET.depth - ball.x) * POCKET.ease;
  ball.z += (netZ - ball.z) * POCKET.ease;
  ball.y += (ground - ball.y) * POCKET.ease;
  ball.vx = ball.vy = ball.vz = 0;
}
