// The frame's dealings with a realm: keys up, events down, and what the picture needs to hide the delay.
import type { MotionInput } from '../../render/selfMotion';
import { setDayOffset } from '../content/shared/dayCycle';
import { emptyMoveInput, type MoveInput } from '../content/shared/moveInput';
import { integrateTurnFacing, type TurnFacingInput, type TurnFacingState } from '../input/turnFacing';
import type { GameSession } from '../session/gameSession';
import { hasLostControl } from '../sim/auras/control';

/** A longer echo is not made up for: the body would run too far ahead of what the realm may yet refuse. */
const LONGEST_PREDICTED_ECHO_MS = 400;

export class OnlineStep {
  /** The facing that the own body shows at once, or null where it shows the realm's. */
  shownFacing: number | null = null;
  private readonly turn: TurnFacingState = { facing: null, wireFacing: null, releaseMs: 0 };
  private readonly turning: TurnFacingInput = {
    sentFacing: null,
    frameDt: 0,
    turnAllowed: false,
    turnLeft: false,
    turnRight: false,
    serverFacing: 0,
    echoMs: 0,
  };
  private readonly motion: MotionInput = { held: emptyMoveInput(), facing: null, nowMs: 0, echoedAtMs: 0, tick: 0 };
  private sentSeq = 0;

  constructor(private readonly session: GameSession) {}

  /** `facing` is that of mouselook or steering. Answers whether any keys have gone out since the last call. */
  handOver(mi: MoveInput, facing: number | null, dt: number): boolean {
    const { session, turn, turning, motion } = this;
    const { player } = session;
    const alive = !player.dead || player.ghost;
    const ledByRules = player.chargeTargetId !== null || player.followTargetId !== null || hasLostControl(player);
    // Where the mouse has left him he stays, until the realm has him there too.
    if (facing === null && turning.sentFacing !== null && alive && !ledByRules) {
      turn.facing = turning.sentFacing;
      turn.releaseMs = 0;
    }
    turning.sentFacing = facing;
    turning.frameDt = dt;
    turning.turnAllowed = alive && !ledByRules && session.connected;
    turning.turnLeft = mi.turnLeft;
    turning.turnRight = mi.turnRight;
    turning.serverFacing = player.prevFacing;
    turning.echoMs = session.echoMs;
    const turned = integrateTurnFacing(turn, turning);
    this.shownFacing = facing ?? turned;

    Object.assign(motion.held, mi).swimSteer = mi.swimSteer;
    // The facing says it all: with the keys as well he would turn twice.
    if (turn.wireFacing !== null) motion.held.turnLeft = motion.held.turnRight = false;
    motion.facing = facing ?? turn.wireFacing;
    session.setMoveInput(motion.held, motion.facing);
    session.sendInput(performance.now(), 'changed');

    const sent = session.input.inputSeq !== this.sentSeq;
    this.sentSeq = session.input.inputSeq;
    return sent;
  }

  /** Moves the other units on, and the sky, which all on a realm share. */
  glide(nowMs: number): void {
    this.session.glide(nowMs);
    setDayOffset(this.session.clockOffsetMs);
  }

  /** Null while no key of his would move him. The answer is reused. */
  motionInput(nowMs: number): MotionInput | null {
    const { session, motion } = this;
    if (!session.connected || session.spectating !== null || session.mountRaceView?.phase === 'countdown') return null;
    motion.nowMs = nowMs;
    motion.echoedAtMs = session.input.echoedAtMs + Math.max(0, session.echoMs - LONGEST_PREDICTED_ECHO_MS);
    motion.tick = session.tickCount;
    return motion;
  }
}
