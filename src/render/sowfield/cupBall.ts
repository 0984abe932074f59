// The ball: a boar's bladder in a coat of leather, as its maker tells it.

import {
  type CanvasTexture,
  CircleGeometry,
  Group,
  Mesh,
  MeshBasicMaterial,
  Quaternion,
  RepeatWrapping,
  SphereGeometry,
  Vector3,
} from 'three';
import { FULL_TURN } from '../../game/content/shared/numbers';
import { SeededRandom } from '../../game/content/shared/random';
import { groundHeight } from '../../game/content/terrain/height';
import { createWorldMaterial, markSharedGeometry, markSharedMaterial } from '../assets/materials';
import { canvasTexture, fillRadial, type Pen, paintCanvas } from '../assets/painted';
import type { EntityView } from '../entityView';
import type { ObjectBody } from '../objectBodies';
import type { ValeCupBallDust, ValeCupBallTrail } from './ballMotes';

/** Of the model, which its template makes larger by half. */
export const BALL_RADIUS = 0.3; // yards
const SHADOW_LIFT = 0.04; // yards
const DUST = { from: 6, upTo: 0.5 };
const STRUCK = { before: 4, after: 13, upTo: 0.7 };

function pentagon(pen: Pen, x: number, y: number, radius: number, turn: number): void {
  pen.beginPath();
  for (let corner = 0; corner < 5; corner++) {
    const angle = turn + (FULL_TURN * corner) / 5 - Math.PI / 2;
    pen.lineTo(x + radius * Math.cos(angle), y + radius * Math.sin(angle));
  }
  pen.closePath();
  pen.fill();
  pen.stroke();
}

export function paintValeCupBallTexture(): CanvasTexture {
  const [width, height] = [256, 128];
  const canvas = paintCanvas(width, height, (pen) => {
    const random = new SeededRandom(5295335);
    pen.fillStyle = '#f2f2ef';
    pen.fillRect(0, 0, width, height);
    for (let blotch = 0; blotch < 60; blotch++) {
      const [x, y] = [random.next() * width, random.next() * height];
      pen.fillStyle = random.next() < 0.5 ? 'rgba(210,210,205,0.20)' : 'rgba(255,255,255,0.22)';
      const [rx, ry] = [4 + random.next() * 10, 3 + random.next() * 7];
      pen.beginPath();
      pen.ellipse(x, y, rx, ry, random.next() * Math.PI, 0, FULL_TURN);
      pen.fill();
    }
    pen.strokeStyle = 'rgba(120,120,120,0.35)';
    pen.lineWidth = 1;
    for (let line = 0; line < 5; line++) {
      pen.beginPath();
      for (let x = 0; x <= width; x += 8) pen.lineTo(x, 32 * line + 4 * Math.sin((x / width) * 6 * Math.PI + line));
      pen.stroke();
    }
    pen.fillStyle = '#151515';
    pen.strokeStyle = 'rgba(0,0,0,0.55)';
    pen.lineWidth = 1.5;
    // One that begins at the left edge goes on at the right one.
    for (const [count, y, shift] of [
      [4, 25.6, 0],
      [5, 64, 0.5],
      [4, 102.4, 0],
    ])
      for (let k = 0; k < count + (shift ? 0 : 1); k++)
        pentagon(pen, ((k + shift) / count) * width, y, width / 11, k % 2 === (shift ? 1 : 0) ? 0 : Math.PI);
  });
  const texture = canvasTexture(canvas);
  texture.wrapS = RepeatWrapping;
  texture.anisotropy = 4;
  return texture;
}

function paintShadow(): CanvasTexture {
  return canvasTexture(
    paintCanvas(64, 64, (pen) =>
      fillRadial(pen, 32, 32, 32, [
        [0, 'rgba(0,0,0,0.75)'],
        [0.45, 'rgba(0,0,0,0.5)'],
        [1, 'rgba(0,0,0,0)'],
      ]),
    ),
  );
}

const ballShape = markSharedGeometry(new SphereGeometry(BALL_RADIUS, 24, 16));
const shadowShape = markSharedGeometry(new CircleGeometry(2.1 * BALL_RADIUS, 20).rotateX(-Math.PI / 2));
let leather: ReturnType<typeof createWorldMaterial> | undefined;
let shade: CanvasTexture | undefined;

export function valeCupBallBody(): ObjectBody {
  // A little light of its own keeps it white in the shade of a bank, and at night.
  leather ??= markSharedMaterial(
    createWorldMaterial({ map: paintValeCupBallTexture(), roughness: 0.55, emissive: 0x33332f, rim: true }),
  );
  shade ??= paintShadow();
  const spinner = new Mesh(ballShape, leather);
  spinner.position.y = BALL_RADIUS;
  spinner.castShadow = true;
  const shadow = new Mesh(shadowShape, new MeshBasicMaterial({ map: shade, transparent: true, depthWrite: false }));
  shadow.renderOrder = 2;
  const root = new Group().add(spinner, shadow);
  Object.assign(root.userData, { vcSpinner: spinner, vcShadow: shadow, vcLastSpeed: 0 });
  // A click on it would take the target that a pass is meant for.
  return { root, height: 2 * BALL_RADIUS, clickTarget: new Group() };
}

const axis = new Vector3();
const turn = new Quaternion();

function roll(spinner: Mesh, dx: number, dz: number, radius: number): void {
  const way = Math.hypot(dx, dz);
  if (way < 1e-5) return;
  spinner.quaternion.premultiply(turn.setFromAxisAngle(axis.set(dz / way, 0, -dx / way), way / radius));
}

interface BallTrace {
  lastX: number;
  lastZ: number;
}

/** Answers nothing while the ball is out of sight. */
export function updateValeCupBall(
  { group, object, liveScale, onScreen }: EntityView,
  trace: BallTrace,
  dt: number,
  seed: number,
  dust: ValeCupBallDust,
  trail: ValeCupBallTrail,
): void {
  group.rotation.y = 0;
  if (!object) return;
  const { x, y, z } = group.position;
  const [dx, dz] = [x - trace.lastX, z - trace.lastZ];
  trace.lastX = x;
  trace.lastZ = z;
  const { userData } = object.root;
  const spinner: Mesh = userData.vcSpinner;
  const shadow: Mesh<CircleGeometry, MeshBasicMaterial> = userData.vcShadow;
  roll(spinner, dx, dz, spinner.position.y * liveScale);
  const groundY = groundHeight(x, z, seed);
  const lift = Math.max(0, y - groundY);
  shadow.position.y = (groundY - y) / Math.max(0.001, liveScale) + SHADOW_LIFT;
  shadow.scale.setScalar(Math.max(0.4, 1 / (1 + 0.4 * lift)));
  shadow.material.opacity = Math.max(0.1, 0.95 - 0.14 * lift);
  const speed = dt > 0 ? Math.hypot(dx, dz) / dt : 0;
  const before: number = userData.vcLastSpeed;
  userData.vcLastSpeed = speed;
  // Set down anew it has travelled no way.
  if (!onScreen || speed > 80) return;
  trail.emit(x, y + BALL_RADIUS * liveScale, z, speed, dt);
  if (speed > DUST.from && lift < DUST.upTo) dust.kick(x, groundY, z, dx, dz, dt);
  if (before < STRUCK.before && speed > STRUCK.after && lift < STRUCK.upTo) dust.burst(x, groundY, z);
}
