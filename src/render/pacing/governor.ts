// Lowers five quality levels while frames are over budget, and raises them again, one at a time, when they are calm.

import { clamp } from '../../game/content/shared/numbers';
import type { GraphicsProfile } from '../../game/settings/graphics';

export interface RenderBudgetLevels {
  grass: number;
  foliage: number;
  vfx: number;
  lighting: number;
  resolution: number;
}
type Level = keyof RenderBudgetLevels;

export interface RenderBudgetSample {
  dt: number;
  frameMs: number;
  /** The renderer's own time in the last frame, and the part of it spent handing work to the GPU. */
  totalMs: number;
  submitMs: number;
  calls: number;
  triangles: number;
  grassVisibleTufts: number;
  minRenderScale: number;
  maxRenderScale: number;
}

/** What a tier should draw, what it must not, and how far its levels may sink. The counters include the shadow pass. */
export interface RenderBudgetCaps {
  targetCalls: number;
  urgentCalls: number;
  targetTriangles: number;
  urgentTriangles: number;
  targetGrassTufts: number;
  urgentGrassTufts: number;
  minGrassLevel: number;
  minFoliageLevel: number;
  minVfxLevel: number;
  minLightingLevel: number;
}
type Cap = readonly [aim: number, urgent: number];
const FLOOR = 0.35;
const caps = (calls: Cap, triangles: Cap, tufts: Cap): RenderBudgetCaps => ({
  targetCalls: calls[0],
  urgentCalls: calls[1],
  targetTriangles: triangles[0],
  urgentTriangles: triangles[1],
  targetGrassTufts: tufts[0],
  urgentGrassTufts: tufts[1],
  minGrassLevel: FLOOR,
  minFoliageLevel: FLOOR,
  minVfxLevel: FLOOR,
  minLightingLevel: FLOOR,
});
const CAPS: Record<GraphicsProfile['tier'], RenderBudgetCaps> = {
  low: caps([450, 800], [700_000, 1_200_000], [8000, 14_000]),
  medium: caps([750, 1200], [1_300_000, 2_200_000], [14_000, 25_000]),
  high: caps([900, 1500], [2_500_000, 4_000_000], [25_000, 45_000]),
  ultra: caps([1200, 2000], [4_000_000, 6_500_000], [40_000, 70_000]),
  insane: caps([1600, 2600], [6_000_000, 9_000_000], [60_000, 100_000]),
};
const URGENT_STEP = 0.18;
const STALL_MS = 40;
const SEVERE_STALL_MS = 100;
const CALM_SUBMIT_MS = 14;
/** More than a frame can cost: the page has slept. */
const LONGEST_MS = 250;
/** Frames this long beside an idle renderer mean that something else holds the page at 30 a second. */
const FRAME_CAP_MS = { min: 30, max: 38 };
const isAtCap = (frameMs: number): boolean => frameMs >= FRAME_CAP_MS.min && frameMs <= FRAME_CAP_MS.max;
const TOLERANCE = 0.001;
const BACK_TO_BASELINE = ['grass', 'lighting', 'vfx', 'foliage'] as const;
const ABOVE_BASELINE = [
  ['foliage', 0.08],
  ['vfx', 0.08],
  ['grass', 0.06],
  ['lighting', 0.05],
] as const;

export class RenderBudgetState {
  enabled = true;
  mode: 'stable' | 'degrading' | 'recovering' | 'disabled' = 'stable';
  reason:
    | 'startup'
    | 'disabled'
    | 'stable'
    | 'frame-cap'
    | 'frame'
    | 'submit'
    | 'draw'
    | 'grass'
    | 'submit-stall'
    | 'recover' = 'startup';
  /** 1 is exactly at budget. */
  pressure = 0;
  frameMsEma = 16.7;
  submitMsEma = 0;
  externalFrameCap = false;
  stallPressure = 0;
  recentSubmitStalls = 0;
  lastSubmitStallMs = 0;
  stallHoldSeconds = 0;
  stableSeconds = 0;
  cooldownSeconds = 0;
  levels: RenderBudgetLevels = { grass: 1, foliage: 1, vfx: 1, lighting: 1, resolution: 1 };
  caps: RenderBudgetCaps = CAPS.low;
}

/** The last time that a player could have seen the quality change. */
export interface QualityChange {
  atMs: number;
  mode: RenderBudgetState['mode'];
  reason: RenderBudgetState['reason'];
  previousLevels: RenderBudgetLevels;
  levels: RenderBudgetLevels;
}

const LONGEST_LADDER = 16;

const floorsOf = (caps: RenderBudgetCaps) => ({
  grass: caps.minGrassLevel,
  foliage: caps.minFoliageLevel,
  vfx: caps.minVfxLevel,
  lighting: caps.minLightingLevel,
});

/** The level sets that urgent degrading would pass through, for making their programs ready in advance. */
export function buildDegradeLadder({ levels, caps }: Pick<RenderBudgetState, 'levels' | 'caps'>): RenderBudgetLevels[] {
  const ladder: RenderBudgetLevels[] = [];
  const floors = floorsOf(caps);
  for (let last = levels; ladder.length < LONGEST_LADDER; ) {
    const next = { ...last };
    for (const level of BACK_TO_BASELINE)
      if (last[level] > floors[level] + TOLERANCE)
        next[level] = Math.max(floors[level], rounded(last[level] - URGENT_STEP));
    if (BACK_TO_BASELINE.every((level) => next[level] === last[level])) break;
    ladder.push(next);
    last = next;
  }
  return ladder;
}

const rounded = (value: number): number => Math.round(value * 10_000) / 10_000;

export class RenderBudgetGovernor {
  readonly state = new RenderBudgetState();
  private readonly pressures = { frame: 0, submit: 0, draw: 0, grass: 0 };
  /** Milliseconds of the last frame. */
  private readonly spent = { frame: 0, total: 0, submit: 0 };
  private ownLevels: RenderBudgetLevels | null = null;

  constructor(private readonly profile: Pick<GraphicsProfile, 'tier' | 'budget' | 'bucketBands' | 'autoGovernor'>) {
    this.reset(1, 0.5, 1);
  }

  reset(scale: number, minScale: number, maxScale: number): void {
    const { state } = this;
    const enabled = this.profile.autoGovernor;
    Object.assign(state, new RenderBudgetState(), { enabled, levels: state.levels, caps: CAPS[this.profile.tier] });
    state.levels.resolution = rounded(Math.min(maxScale, Math.max(minScale, scale)));
    for (const level of BACK_TO_BASELINE) state.levels[level] = enabled ? this.profile.bucketBands[level].baseline : 1;
    if (enabled) state.cooldownSeconds = 0.5;
    else this.say('disabled', 'disabled');
  }

  update(sample: RenderBudgetSample): RenderBudgetState {
    const { state, pressures } = this;
    const { dt } = sample;
    if (!(dt > 0 && Number.isFinite(dt))) return state;
    this.measure(sample);
    if (!state.enabled) return state;

    const { budget } = this.profile;
    const floor = Math.min(sample.maxRenderScale, Math.max(0.5, sample.minRenderScale));
    const ceiling = Math.max(floor, Math.min(1, sample.maxRenderScale));
    state.levels.resolution = clamp(state.levels.resolution, floor, ceiling);
    state.cooldownSeconds = Math.max(0, state.cooldownSeconds - dt);
    state.stallHoldSeconds = Math.max(0, state.stallHoldSeconds - dt);

    const idle = this.weigh(sample);
    const stall = sample.submitMs >= STALL_MS;
    const severe = sample.submitMs >= SEVERE_STALL_MS;
    if (stall) this.noteStall(sample.submitMs, severe);
    else if (state.stallHoldSeconds === 0) state.recentSubmitStalls = Math.max(0, state.recentSubmitStalls - dt / 12);

    const urgent = stall || this.isUrgent(sample);
    if ((stall || (state.pressure >= 1 && state.cooldownSeconds === 0)) && this.degrade(urgent, floor)) {
      const cooldown = budget.cooldownSeconds * (severe ? 4 : stall ? 2.5 : urgent ? 0.55 : 1);
      state.cooldownSeconds = Math.max(state.cooldownSeconds, cooldown);
      state.stableSeconds = 0;
      return this.say('degrading', stall ? 'submit-stall' : this.blame());
    }
    if (state.stallHoldSeconds > 0) {
      state.stableSeconds = 0;
      return this.say('degrading', 'submit-stall');
    }

    const recoverable = idle && (state.externalFrameCap || state.frameMsEma <= budget.recoverFrameMs);
    state.stableSeconds = recoverable ? state.stableSeconds + dt : 0;
    const rested = recoverable && state.stableSeconds >= budget.recoverStableSeconds && state.cooldownSeconds === 0;
    if (rested && this.recover(ceiling, pressures.draw <= 0.9 && pressures.grass <= 0.9)) {
      state.stableSeconds = 0;
      state.cooldownSeconds = budget.cooldownSeconds * 1.5;
      return this.say('recovering', 'recover');
    }
    return this.say('stable', state.externalFrameCap ? 'frame-cap' : 'stable');
  }

  private measure({ dt, frameMs, totalMs, submitMs }: RenderBudgetSample): void {
    const { state, spent } = this;
    spent.frame = clamp(frameMs, 0, LONGEST_MS);
    spent.total = clamp(totalMs, 0, LONGEST_MS);
    spent.submit = clamp(submitMs, 0, LONGEST_MS);
    state.frameMsEma += (Math.max(spent.frame, spent.total) - state.frameMsEma) * 0.08;
    state.submitMsEma += (spent.submit - state.submitMsEma) * 0.12;
    state.stallPressure = Math.max(state.stallPressure * Math.exp(-dt / 12), Math.max(0, submitMs) / STALL_MS);
  }

  /** Works out all pressures. Answers whether the renderer itself has little to do. */
  private weigh({ submitMs, calls, triangles, grassVisibleTufts }: RenderBudgetSample): boolean {
    const { state, pressures, spent } = this;
    const { caps } = state;
    const { dropFrameMs, recoverFrameMs } = this.profile.budget;
    const submitLimit = Math.max(8, dropFrameMs * 0.58);
    pressures.frame = Math.max(state.frameMsEma, spent.total) / dropFrameMs;
    pressures.submit = Math.max(state.submitMsEma, spent.submit) / submitLimit;
    pressures.draw = Math.max(calls / caps.targetCalls, triangles / caps.targetTriangles);
    pressures.grass = grassVisibleTufts / caps.targetGrassTufts;
    const calmSubmit = Math.min(CALM_SUBMIT_MS, Math.max(8, recoverFrameMs * 0.7));
    const idle = spent.total <= recoverFrameMs && submitMs <= calmSubmit && state.stallPressure < 0.5;
    state.externalFrameCap =
      pressures.frame >= 1 &&
      // Once it is known, a single missed frame says nothing against it.
      (isAtCap(Math.max(spent.frame, state.frameMsEma)) || (state.externalFrameCap && isAtCap(state.frameMsEma))) &&
      idle &&
      state.submitMsEma <= submitLimit &&
      pressures.draw < 1 &&
      pressures.grass < 1;
    if (state.externalFrameCap) pressures.frame = 0;
    state.pressure = Math.max(pressures.frame, pressures.submit, pressures.draw, pressures.grass, state.stallPressure);
    return idle;
  }

  private noteStall(submitMs: number, severe: boolean): void {
    const { state, pressures } = this;
    state.recentSubmitStalls = Math.min(99, state.recentSubmitStalls + 1);
    state.lastSubmitStallMs = submitMs;
    state.stallHoldSeconds = Math.max(state.stallHoldSeconds, severe ? 5 : 2);
    pressures.submit = Math.max(pressures.submit, state.stallPressure);
  }

  private isUrgent({ calls, triangles, grassVisibleTufts }: RenderBudgetSample): boolean {
    const { state, spent } = this;
    const { caps } = state;
    const { urgentFrameMs } = this.profile.budget;
    return (
      (spent.frame >= urgentFrameMs && !state.externalFrameCap) ||
      spent.total >= urgentFrameMs ||
      spent.submit >= Math.max(12, urgentFrameMs * 0.58) ||
      calls >= caps.urgentCalls ||
      triangles >= caps.urgentTriangles ||
      grassVisibleTufts >= caps.urgentGrassTufts
    );
  }

  /** Shows other levels for a moment; null brings back its own. */
  tryLevels(levels: RenderBudgetLevels | null): void {
    this.ownLevels ??= { ...this.state.levels };
    Object.assign(this.state.levels, levels ?? this.ownLevels);
    if (!levels) this.ownLevels = null;
  }

  private say(mode: RenderBudgetState['mode'], reason: RenderBudgetState['reason']): RenderBudgetState {
    this.state.mode = mode;
    this.state.reason = reason;
    return this.state;
  }

  private blame(): RenderBudgetState['reason'] {
    const { frame, submit, draw, grass } = this.pressures;
    if (grass >= 1) return 'grass';
    if (submit >= frame && submit >= draw) return 'submit';
    return draw >= frame ? 'draw' : 'frame';
  }

  /** What the eye misses least goes first; resolution goes last. */
  private degrade(urgent: boolean, scaleFloor: number): boolean {
    const { frame, submit, draw, grass } = this.pressures;
    const { budget } = this.profile;
    const floors = floorsOf(this.state.caps);
    const atFloor = (level: keyof typeof floors) => this.state.levels[level] <= floors[level] + TOLERANCE;
    let changed = false;
    const reduce = (when: boolean, level: keyof typeof floors, step: number): void => {
      if (when && this.move(level, -(urgent ? URGENT_STEP : step), floors[level])) changed = true;
    };
    const drawDominant = draw >= frame && draw >= submit;
    reduce(urgent || drawDominant || draw >= 1.08, 'foliage', 0.08);
    reduce(urgent || grass >= 1 || (drawDominant && atFloor('foliage')), 'grass', 0.08);
    const floored = atFloor('foliage') && atFloor('grass');
    reduce(urgent || submit >= 1 || floored, 'lighting', 0.07);
    const heavy = frame >= 1.25 || submit >= 1.25;
    reduce(heavy || (!urgent && floored && atFloor('lighting') && (frame >= 1 || submit >= 1)), 'vfx', 0.05);
    if (!heavy && !(floored && atFloor('lighting') && atFloor('vfx'))) return changed;
    return this.move('resolution', -(urgent ? budget.urgentDropStep : budget.dropStep), scaleFloor) || changed;
  }

  private recover(scaleCeiling: number, headroom: boolean): boolean {
    const { bucketBands: bands, budget } = this.profile;
    for (const level of BACK_TO_BASELINE) if (this.move(level, 0.08, bands[level].baseline)) return true;
    if (this.move('resolution', budget.recoverStep, scaleCeiling)) return true;
    if (headroom) for (const [level, step] of ABOVE_BASELINE) if (this.move(level, step, bands[level].max)) return true;
    return false;
  }

  private move(level: Level, step: number, limit: number): boolean {
    const { levels } = this.state;
    if ((limit - levels[level]) * Math.sign(step) <= TOLERANCE) return false;
    levels[level] = (step < 0 ? Math.max : Math.min)(limit, rounded(levels[level] + step));
    return true;
  }
}

/** Under lasting pressure shadows are drawn every other frame. */
export class ShadowCadence {
  halfRate = false;
  renderThisFrame = true;
  private overSeconds = 0;
  private calmSeconds = 0;

  update(dt: number, pressure: number): void {
    this.overSeconds = pressure >= 1 ? this.overSeconds + dt : 0;
    this.calmSeconds = pressure <= 0.85 ? this.calmSeconds + dt : 0;
    const wasHalfRate = this.halfRate;
    this.halfRate = wasHalfRate ? this.calmSeconds < 4 : this.overSeconds >= 1.5;
    this.renderThisFrame = !(wasHalfRate && this.halfRate && this.renderThisFrame);
  }
}
