// Over a socket a key takes a round trip to move the unit. The picture doesn't wait: it steps a copy of the own unit
// from the last snapshot by the keys held since, with the rules' own steps. The world's unit is never touched.
import { TICK_SECONDS } from '../game/content/shared/constants';
import type { Pos } from '../game/content/shared/geometry';
import { emptyMoveInput, type MoveInput } from '../game/content/shared/moveInput';
import { hasLostControl } from '../game/sim/auras/control';
import { hasAuraKind } from '../game/sim/auras/find';
import { startClimb, stepClimb } from '../game/sim/movement/climbing';
import { stepPlayerMotion } from '../game/sim/movement/playerMotion';
import { createContext } from '../game/sim/world/createContext';
import { Entity } from '../game/sim/world/entity';
import type { WorldConfig, WorldContext } from '../game/sim/world/worldContext';

export interface MotionInput {
  held: MoveInput;
  facing: number | null;
  /** By the page's clock: this frame, and when the keys were held that the last snapshot's tick went by. */
  nowMs: number;
  echoedAtMs: number;
  tick: number;
}

const TICK_MS = TICK_SECONDS * 1000;
/** Nearly half a second. When snapshots stay away the body stops there. */
const MOST_STEPS = 9;
/** Frames of keys; enough for the longest lead at 240 frames a second. */
const HISTORY = 128;
/** Of a wrong guess, 1 − e^−rate is made good in a second; all of it at once if it is off by more than `longest` yards. */
const CORRECTION = { rate: 8, longest: 3 };

const origin = (): Pos => ({ x: 0, y: 0, z: 0 });

function assign(to: Pos, { x, y, z }: Pos): void {
  to.x = x;
  to.y = y;
  to.z = z;
}

function isMovedByKeys(unit: Entity): boolean {
  const carried = unit.chargeTargetId !== null || unit.followTargetId !== null || unit.leap || unit.valkyrsCalling;
  return !carried && !(unit.dead && !unit.ghost) && !hasLostControl(unit) && !hasAuraKind(unit, 'forced_move');
}

export class SelfMotionPredictor {
  /** How far ahead of the last snapshot the body was last drawn. */
  leadMs = 0;
  /** As the body is drawn, which leaves the ground before the unit does. */
  onGround = true;
  climb: Entity['climb'];
  /** Only for its seed: nothing that the copy does has anybody to happen to. */
  private readonly ctx: WorldContext;
  private readonly copy = new Entity(-1, origin());
  private readonly keys = emptyMoveInput();
  private readonly history = Array.from({ length: HISTORY }, () => ({
    atMs: -Infinity,
    held: emptyMoveInput(),
    facing: null as number | null,
  }));
  private newest = 0;
  /** A place a tick: that of the snapshot before the last, that of the last, and the steps from there. */
  private readonly path = Array.from({ length: MOST_STEPS + 2 }, origin);
  private tick = NaN;
  /** The last frame's time and guess; NaN when there was none. */
  private guessedAtMs = NaN;
  private readonly guess = origin();
  /** What was drawn, less what is now known to have been right. It fades. */
  private readonly error = origin();
  private readonly position = origin();

  constructor(cfg: WorldConfig) {
    this.ctx = createContext(cfg, () => {});
  }

  /** Where to draw him; null while it isn't his keys that move him. The answer is reused. */
  step(player: Entity, input: MotionInput, snap: boolean): Pos | null {
    const { path, guess, error, position } = this;
    const { nowMs, echoedAtMs } = input;
    this.remember(input);
    if (input.tick !== this.tick) {
      assign(path[0], input.tick === this.tick + 1 && !snap ? path[1] : player.pos);
      this.tick = input.tick;
    }
    assign(path[1], player.pos);
    if (!isMovedByKeys(player)) {
      this.leadMs = 0;
      this.guessedAtMs = NaN;
      return null;
    }

    const ticksAt = (ms: number) => Math.min((ms - echoedAtMs) / TICK_MS, MOST_STEPS + 1);
    const steps = Math.max(0, Math.min(Math.floor(ticksAt(nowMs)), MOST_STEPS));
    this.leadMs = Math.max(0, ticksAt(nowMs) - 1) * TICK_MS;
    this.replay(player, echoedAtMs, steps);

    // A snapshot may have moved the whole path: what the last frame's guess is now seen to be off by is eased in.
    const seconds = (nowMs - this.guessedAtMs) / 1000;
    this.along(ticksAt(this.guessedAtMs), steps, position);
    const kept = Math.exp(-CORRECTION.rate * seconds);
    error.x = (error.x + guess.x - position.x) * kept;
    error.y = (error.y + guess.y - position.y) * kept;
    error.z = (error.z + guess.z - position.z) * kept;
    const small = Math.hypot(error.x, error.y, error.z) <= CORRECTION.longest;
    if (snap || !small || seconds > MOST_STEPS * TICK_SECONDS) error.x = error.y = error.z = 0;

    this.along(ticksAt(nowMs), steps, guess);
    this.guessedAtMs = nowMs;
    position.x = guess.x + error.x;
    position.y = guess.y + error.y;
    position.z = guess.z + error.z;
    return position;
  }

  private remember({ held, facing, nowMs }: MotionInput): void {
    this.newest = (this.newest + 1) % HISTORY;
    const entry = this.history[this.newest];
    entry.atMs = nowMs;
    entry.facing = facing;
    Object.assign(entry.held, held).swimSteer = held.swimSteer;
  }

  /** Fills `keys` as a realm would for a tick at that time, a jump since the tick before included. Answers the facing. */
  private recall(atMs: number): number | null {
    let found = null;
    for (let back = 0; back < HISTORY; back++) {
      const entry = this.history[(this.newest - back + HISTORY) % HISTORY];
      if (entry.atMs > atMs) continue;
      if (found && entry.atMs <= atMs - TICK_MS) break;
      if (found) this.keys.jump ||= entry.held.jump;
      else Object.assign(this.keys, entry.held).swimSteer = entry.held.swimSteer;
      found ??= entry;
    }
    return found?.facing ?? null;
  }

  private replay(player: Entity, fromMs: number, steps: number): void {
    const { copy, ctx } = this;
    assign(copy.pos, player.pos);
    copy.facing = player.facing;
    copy.vx = player.vx;
    copy.vy = player.vy;
    copy.vz = player.vz;
    copy.onGround = player.onGround;
    copy.jumping = player.jumping;
    copy.climb = player.climb && { ...player.climb };
    copy.swimStroke = player.swimStroke;
    copy.swimDiving = player.swimDiving;
    copy.riftSliding = player.riftSliding;
    copy.riftSlideX = player.riftSlideX;
    copy.riftSlideZ = player.riftSlideZ;
    // His speed follows from these.
    copy.auras = player.auras;
    copy.dead = player.dead;
    copy.ghost = player.ghost;
    copy.mountKey = player.mountKey;
    copy.mountCastKey = player.mountCastKey;
    copy.mountCastRemaining = player.mountCastRemaining;
    copy.kal7 = player.kal7;
    // So that no fall hurts it.
    copy.maxHp = 0;
    for (let step = 1; step <= steps; step++) {
      assign(copy.prevPos, copy.pos);
      copy.facing = this.recall(fromMs + step * TICK_MS) ?? copy.facing;
      const climbing = stepClimb(copy) || (startClimb(copy, ctx.cfg.seed) && stepClimb(copy));
      if (!climbing) stepPlayerMotion(ctx, copy, this.keys);
      assign(this.path[step + 1], copy.pos);
    }
    this.onGround = copy.onGround;
    this.climb = copy.climb;
  }

  /** The place at so many ticks along the path. Before its start the first stretch is drawn out. */
  private along(ticks: number, steps: number, out: Pos): void {
    const index = Math.max(0, Math.min(Math.floor(ticks) || 0, steps));
    const from = this.path[index];
    const to = this.path[index + 1];
    const share = ticks - index;
    out.x = from.x + (to.x - from.x) * share;
    out.y = from.y + (to.y - from.y) * share;
    out.z = from.z + (to.z - from.z) * share;
  }
}
