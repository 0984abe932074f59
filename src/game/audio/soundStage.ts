/** Yards. */
export const AUDIBLE_RANGE = 46;
/** The ears are at the camera, so the player's own blows come from this far away and must still be at full level. */
const ONE_SHOT_NEAR = 10;
const LIMITER = { threshold: -6, knee: 0, ratio: 20, attack: 0.001, release: 0.15 };
/** A compressor node lifts everything by 0.6 of what it would take from a full-scale signal; this takes that back. */
const LIMITER_TRIM = 10 ** ((0.6 * LIMITER.threshold * (1 - 1 / LIMITER.ratio)) / 20);
/** Seconds after which no cooldown can still be running. */
const STALE_AFTER = 10;

export function setPannerPos(panner: PannerNode, x: number, y: number, z: number): void {
  panner.positionX.value = x;
  panner.positionY.value = y;
  panner.positionZ.value = z;
}

/** What all effects play on: the ears, the volume, and a limiter that only a crowd of sounds ever reaches. */
export class SoundStage {
  readonly master: GainNode;
  /** Takes the panners. Straight ahead they give each side 3 dB less than a sound without a place; this makes it up. */
  readonly placed: GainNode;
  /** The last node before the loudspeakers. */
  readonly output: GainNode;
  private listenerX = 0;
  private listenerZ = 0;
  private readonly lastPlay = new Map<string, number>();
  private prunedAt = 0;

  constructor(readonly ctx: AudioContext) {
    this.master = new GainNode(ctx);
    this.placed = new GainNode(ctx, { gain: Math.SQRT2 });
    this.placed.connect(this.master);
    this.output = new GainNode(ctx, { gain: LIMITER_TRIM });
    this.master.connect(new DynamicsCompressorNode(ctx, LIMITER)).connect(this.output).connect(ctx.destination);
  }

  /** Up is left as it starts, along y. */
  setListener(x: number, y: number, z: number, forwardX: number, forwardY: number, forwardZ: number): void {
    const { listener } = this.ctx;
    this.listenerX = x;
    this.listenerZ = z;
    // Some browsers still have only the older calls.
    if (!listener.positionX) {
      listener.setPosition(x, y, z);
      listener.setOrientation(forwardX, forwardY, forwardZ, 0, 1, 0);
      return;
    }
    listener.positionX.value = x;
    listener.positionY.value = y;
    listener.positionZ.value = z;
    listener.forwardX.value = forwardX;
    listener.forwardY.value = forwardY;
    listener.forwardZ.value = forwardZ;
  }

  tooFar(x: number, z: number, limit = AUDIBLE_RANGE): boolean {
    return !((x - this.listenerX) ** 2 + (z - this.listenerZ) ** 2 <= limit * limit);
  }

  /** Already connected. Falls in a straight line, so that a sound has reached silence where it is dropped. */
  makePanner(x: number, y: number, z: number, refDistance = ONE_SHOT_NEAR, maxDistance = AUDIBLE_RANGE): PannerNode {
    const panner = new PannerNode(this.ctx, { distanceModel: 'linear', refDistance, maxDistance });
    setPannerPos(panner, x, y, z);
    panner.connect(this.placed);
    return panner;
  }

  isCoolingDown(key: string, seconds: number): boolean {
    return this.ctx.currentTime - (this.lastPlay.get(key) ?? -Infinity) < seconds;
  }

  startCooldown(key: string): void {
    const now = this.ctx.currentTime;
    this.lastPlay.set(key, now);
    if (now - this.prunedAt < STALE_AFTER) return;
    this.prunedAt = now;
    for (const [other, at] of this.lastPlay) if (now - at > STALE_AFTER) this.lastPlay.delete(other);
  }
}
