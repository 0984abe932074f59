import { clamp } from '../../content/shared/formulas';
import { wrapAngle } from '../../content/shared/geometry';
import type { MoveInput } from '../../content/shared/moveInput';
import { followShare } from '../../content/shared/numbers';
import type { InputManager } from '../../input/inputManager';
import type { Entity } from '../../sim/world/entity';
import { canWalk } from './hostility';

export interface FollowStep {
  camYaw: number;
  interpFacing: number;
  frameDt: number;
  lastInterpFacing: number | null;
  /** The mouse has the camera: it follows nothing. */
  cameraDriven: boolean;
  moving: boolean;
  clickMoving: boolean;
}

/** Of the way back behind the character, a second; and radians a second at most. */
const KEY_FOLLOW = { rate: 3.5, fastest: 4.8 };
const CLICK_FOLLOW = { rate: 2.2, fastest: 4.8 };

/** The camera turns with the character, and while he moves it also swings back behind him. */
export function followCameraYaw(step: FollowStep): number {
  const { interpFacing, lastInterpFacing, clickMoving } = step;
  if (step.cameraDriven) return step.camYaw;
  const turned = lastInterpFacing === null || clickMoving ? 0 : wrapAngle(interpFacing - lastInterpFacing);
  const yaw = step.camYaw + turned;
  if (!step.moving) return yaw;

  const dt = Math.max(0, step.frameDt);
  const gap = wrapAngle(interpFacing - yaw);
  // A small bend of a clicked path hardly moves the view; walking toward the camera brings it round.
  const eagerness = clickMoving ? 0.4 + Math.abs(gap) / Math.PI : 1;
  const { rate, fastest } = clickMoving ? CLICK_FOLLOW : KEY_FOLLOW;
  const longest = fastest * eagerness * dt;
  return yaw + clamp(gap * followShare(rate * eagerness, dt), -longest, longest);
}

type CameraHands = Pick<
  InputManager,
  'camYaw' | 'clickMove' | 'suspendMovement' | 'isMouselookActive' | 'isCameraDragActive'
>;

export class CameraFollow {
  private readonly step: FollowStep = {
    camYaw: 0,
    interpFacing: 0,
    frameDt: 0,
    lastInterpFacing: null,
    cameraDriven: false,
    moving: false,
    clickMoving: false,
  };
  private wasDead = false;
  private wasGhost = false;

  updateCameraFollow(
    input: CameraHands,
    player: Entity,
    move: MoveInput,
    dt: number,
    interpFacing: number,
    isCarriedOff = false,
  ): void {
    const { step } = this;
    const clickMoving = input.clickMove.target !== null && !input.suspendMovement && canWalk(player);
    // After these the facing jumps, and the camera must not jump with it.
    if ((step.clickMoving && !clickMoving) || player.dead !== this.wasDead || player.ghost !== this.wasGhost) {
      step.lastInterpFacing = interpFacing;
    }
    // A released spirit wakes elsewhere, looking another way.
    if (player.ghost && !this.wasGhost) input.camYaw = player.facing;
    // Nor may the mouse turn him back whom a door has turned: he would run into the way back.
    if (isCarriedOff && input.isMouselookActive()) input.camYaw = player.facing;
    this.wasDead = player.dead;
    this.wasGhost = player.ghost;
    // A key that he still holds must not pass for his hand on the camera, which would end the drift over his corpse.
    if (player.dead && !player.ghost) {
      step.lastInterpFacing = interpFacing;
      return;
    }
    step.camYaw = input.camYaw;
    step.interpFacing = interpFacing;
    step.frameDt = dt;
    step.cameraDriven = input.isMouselookActive() || input.isCameraDragActive();
    step.clickMoving = clickMoving;
    step.moving = clickMoving || move.forward || move.back || move.strafeLeft || move.strafeRight;
    input.camYaw = followCameraYaw(step);
    step.lastInterpFacing = interpFacing;
  }
}
