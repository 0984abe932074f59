// Snapshots come unevenly, so units are drawn a little in the past, where both ends of their step are known.
// A unit's `pos` is what the realm last said; its `prevPos` is kept at where it is to be drawn now.
import { TICK_SECONDS } from '../content/shared/constants';
import { distXZ, type Pos, wrapAngle } from '../content/shared/geometry';
import { clamp } from '../content/shared/numbers';
import type { Entity } from '../sim/world/entity';
import { FAR_PLACE_TICKS, NEAR_RANGE } from './protocol';

const TICK_MS = TICK_SECONDS * 1000;
/** Yards in one tick, beyond which a unit has not walked there. */
const TELEPORT_DISTANCE = 6;
/** From here on a unit is drawn as late as a far one, so that it is by the time its places become rare. */
const LAGGING_RANGE = NEAR_RANGE - 12; // yards
/** By how much a clock may run fast or slow while it catches up, too little to be seen. */
const CATCH_UP = 0.15;
/** Ticks out of step from which the clock jumps instead. */
const LOST_STEP = 8;
const LONGEST_MARGIN_MS = 150;
/** Of a unit's places, as many as the longest delay can need. A page in the background uses up none. */
const MOST_SAMPLES = 12;

interface Sample extends Pos {
  tick: number;
  facing: number;
}

interface Glide {
  samples: Sample[];
  /** Ticks by which it is drawn later than a near unit, and by which it should be. */
  lag: number;
  wantedLag: number;
}

function sampleOf({ pos, facing }: Entity, tick: number): Sample {
  return { tick, x: pos.x, y: pos.y, z: pos.z, facing };
}

function drawBetween(unit: Entity, from: Sample, to: Sample, share: number): void {
  const { prevPos } = unit;
  prevPos.x = from.x + (to.x - from.x) * share;
  prevPos.y = from.y + (to.y - from.y) * share;
  prevPos.z = from.z + (to.z - from.z) * share;
  unit.prevFacing = from.facing + wrapAngle(to.facing - from.facing) * share;
}

export class Gliding {
  /** How far a snapshot's arrival strays from its due time, on average. */
  jitterMs = 0;
  /** When tick 0 would have arrived, by the page's clock. */
  private originMs: number | null = null;
  /** The tick that is being drawn, with its fraction. */
  private drawnTick = -Infinity;
  private drawnAtMs = 0;
  private readonly glides = new Map<Entity, Glide>();
  /** Ticks by which a unit's lag may change in this frame. */
  private slack = 0;

  constructor(private readonly viewer: { readonly unit: Entity }) {}

  reset(): void {
    this.originMs = null;
    this.drawnTick = -Infinity;
    this.glides.clear();
  }

  noteSnapshot(tick: number, nowMs: number): void {
    const origin = nowMs - tick * TICK_MS;
    const stray = origin - (this.originMs ?? origin);
    // One long stall of the page says nothing about the line.
    this.jitterMs += (Math.min(Math.abs(stray), LONGEST_MARGIN_MS) - this.jitterMs) * 0.05;
    this.originMs = Math.abs(stray) > LOST_STEP * TICK_MS ? origin : origin - stray * 0.95;
  }

  /** Where the unit is at that tick, having set out `ticks` before it. With no ticks it jumps. */
  move(unit: Entity, x: number, y: number, z: number, facing: number, tick: number, ticks: number): void {
    const { pos } = unit;
    const start = sampleOf(unit, tick - ticks);
    pos.x = x;
    pos.y = y;
    pos.z = z;
    unit.facing = facing;
    const end = sampleOf(unit, tick);
    if (ticks === 0 || (x - start.x) ** 2 + (z - start.z) ** 2 > TELEPORT_DISTANCE ** 2) {
      this.forget(unit);
      drawBetween(unit, end, end, 0);
      return;
    }
    const wantedLag = ticks > 1 || distXZ(pos, this.viewer.unit.pos) > LAGGING_RANGE ? FAR_PLACE_TICKS - 1 : 0;
    const glide = this.glides.get(unit) ?? { samples: [start], lag: wantedLag, wantedLag };
    const { samples } = glide;
    // After a longer silence it has stood, and not crept.
    if (tick - samples[samples.length - 1].tick > FAR_PLACE_TICKS) samples.push(start);
    if (samples.push(end) > MOST_SAMPLES) samples.splice(0, samples.length - MOST_SAMPLES);
    glide.wantedLag = wantedLag;
    this.glides.set(unit, glide);
  }

  forget(unit: Entity): void {
    this.glides.delete(unit);
  }

  /** Once a frame. */
  advance(nowMs: number): void {
    if (this.originMs === null) return;
    const passed = Math.max(0, nowMs - this.drawnAtMs) / TICK_MS;
    const margin = Math.min(LONGEST_MARGIN_MS, 10 + 3 * this.jitterMs);
    const behind = (nowMs - this.originMs - margin) / TICK_MS - 1 - (this.drawnTick + passed);
    const slack = passed * CATCH_UP;
    if (Math.abs(behind) <= LOST_STEP) this.drawnTick += passed + clamp(behind, -slack, slack);
    else this.drawnTick = (nowMs - this.originMs - margin) / TICK_MS - 1;
    this.drawnAtMs = nowMs;
    this.slack = 2 * slack;
    this.glides.forEach(this.draw);
  }

  private readonly draw = (glide: Glide, unit: Entity): void => {
    glide.lag += clamp(glide.wantedLag - glide.lag, -this.slack, this.slack);
    const at = this.drawnTick - glide.lag;
    const { samples } = glide;
    while (samples.length > 1 && samples[1].tick <= at) samples.shift();
    const from = samples[0];
    const to = samples[1] ?? from;
    drawBetween(unit, from, to, to === from ? 0 : Math.max(0, (at - from.tick) / (to.tick - from.tick)));
    if (to === from) this.glides.delete(unit);
  };
}
