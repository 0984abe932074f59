import type { AnimationAction, AnimationClip, Object3D } from 'three';
import { BLOW_SHARE } from '../../../game/content/models/blows';
import { clamp } from '../../../game/content/shared/numbers';
import type { HandKind, VisualDefinition } from '../visualDefinition';
import { type BaseState, baseClipChains, desiredBaseState, locomotionClipSpeed } from './animation';
import { ClipBlender } from './clipBlender';
import { castClipFor, isBlowClip } from './clipSets';
import type { CharacterMotionState } from './motionState';

/** As for a painter, or as only his class stands. */
export type Posing = 'pose' | 'bearing' | null;
export type OneShotKind = 'attack' | 'emote' | 'reaction' | 'gesture' | 'pose';

// Seconds.
const ONE_SHOT_FADE = 0.08;
const BASE_FADE = 0.15;
const RETURN_FADE = 0.18;
const GUARD_FADE = 0.35;
const SIT_FADE = 0.25;
const REVIVE_FADE = 0.2;
const HIT_COOLDOWN = 0.7;
const HOLD_COOLDOWN = 0.3;
const MOST_PENDING = 0.25;
const LANDING_AFTER = 0.25; // a shorter hop is no fall
const CLIP_END = 0.001;

const DEFAULT_ATTACK_SPEED = 1.3;
const DEFAULT_DEATH_SPEED = 1.15;
const SPIN_CLIP_SPEED = 1.2;

const STANDING: ReadonlySet<BaseState> = new Set(['idle', 'turn']);
const GAITS: ReadonlySet<BaseState> = new Set(['walk', 'run', 'wade', 'walkBack']);
/** In every other state the legs have work of their own, and a blow is struck with the upper body only. */
const LEGS_ARE_FREE: ReadonlySet<BaseState> = new Set(['idle', 'turn', 'cast', 'spin', 'sit']);

/** The clips of one body: a looping base state, one-shots over it, and death over all. */
export class Animator {
  baseState: BaseState = 'idle';
  oneShot: OneShotKind | null = null;
  deadLock = false;
  /** False until the first update: who is dead by then was never seen to fall. */
  initialized = false;
  /** How it stands when it has nothing to do; null for simply so. */
  pose: Posing = null;
  /** Which of the two guards it keeps. */
  holdsUpright = false;
  /** The hand of its latest attack. */
  swungHand: HandKind | null = null;
  private onGuard = false;
  private atWork = false;
  private readonly blender: ClipBlender;
  private castingAbility: string | null = null;
  private airSeconds = 0;
  private attacks = 0;
  private hits = 0;
  private hitCooldown = 0;
  private pendingDt = 0;
  private holdLeft = 0;
  private holdScale = 1;
  private holdCooldown = 0;
  private climbing = false;
  private finished = false;
  private readonly canWalkBack: boolean;

  constructor(
    model: Object3D,
    private readonly def: VisualDefinition,
    private readonly clips: ReadonlyMap<string, AnimationClip>,
  ) {
    this.blender = new ClipBlender(model);
    this.blender.mixer.addEventListener('finished', ({ action }) => {
      if (action === this.blender.current) this.finished = true;
    });
    this.canWalkBack = this.clip(def.clips.walkBack) !== undefined;
    this.clearPose();
  }

  get current(): AnimationAction | null {
    return this.blender.current;
  }

  /** How far through its two steps a walking body is, 0 to 1. */
  get gaitPhase(): number | null {
    const action = GAITS.has(this.baseState) ? this.blender.onFeet : null;
    return action && action.time / action.getClip().duration;
  }

  /** How far through a blow's clip it is, 0 to 1; null when it strikes none. */
  get strikeShare(): number | null {
    const action = this.oneShot === 'attack' ? this.current : null;
    if (!action || !isBlowClip(action.getClip().name)) return null;
    return (action.time + this.pendingDt * action.timeScale) / action.getClip().duration;
  }

  /** 0 when no blow is on its way. */
  get secondsToBlow(): number {
    const { current, strikeShare } = this;
    if (!current || strikeShare === null) return 0;
    return Math.max(0, ((BLOW_SHARE - strikeShare) * current.getClip().duration) / current.timeScale);
  }

  clip(name: string | undefined): AnimationClip | undefined {
    return name === undefined ? undefined : this.clips.get(name);
  }

  private baseClip(): AnimationClip | undefined {
    const roles = this.def.clips;
    if (this.baseState === 'cast' || this.baseState === 'spin') {
      const special = this.clip(
        this.baseState === 'cast' ? castClipFor(roles, this.castingAbility) : roles.attack?.[0],
      );
      if (special) return special;
    }
    const guard = (this.holdsUpright && this.clip(roles.readyUpright)) || this.clip(roles.ready);
    // Turning after a foe, a fighter stays low.
    if (guard && this.onGuard && STANDING.has(this.baseState)) return guard;
    // On a turntable nobody shuffles his feet.
    const pose = this.pose && STANDING.has(this.baseState) && this.clip(roles[this.pose]);
    if (pose) return pose;
    const work = this.atWork && this.baseState === 'idle' && this.clip(roles.work);
    if (work) return work;
    for (const role of baseClipChains[this.baseState]) {
      const clip = this.clip(roles[role]);
      if (clip) return clip;
    }
    return undefined;
  }

  private fadeToBase(seconds: number, from?: BaseState): void {
    this.oneShot = null;
    const clip = this.baseClip();
    if (!clip) return;
    const previous = this.current;
    const playsOnce =
      clip.name === this.def.clips.sitDown || (this.baseState === 'jump' && clip.name === this.def.clips.jump);
    const action = this.blender.play(clip, seconds, playsOnce ? 1 : Infinity);
    // From one gait to the next the same foot stays in front.
    if (previous && previous !== action && from && GAITS.has(from) && GAITS.has(this.baseState)) {
      action.time = (previous.time / previous.getClip().duration) * clip.duration;
    }
  }

  /** `size` is how much larger than its file the body is drawn. */
  follow(dt: number, motion: CharacterMotionState, turning: boolean, size: number): void {
    if (motion.dead !== this.deadLock) {
      if (motion.dead) this.enterDeath();
      else this.revive();
    }
    const fade = this.initialized ? BASE_FADE : 0;
    this.initialized = true;
    const landed = !motion.airborne && this.airSeconds > LANDING_AFTER;
    this.airSeconds = motion.airborne ? this.airSeconds + dt : 0;
    if (this.deadLock) return;

    const { canWalkBack } = this;
    const previous = this.baseState;
    const ability = motion.casting ? motion.castingAbility : null;
    this.baseState = desiredBaseState(motion, this.airSeconds, turning, canWalkBack);
    const changed = this.baseState !== previous || (this.baseState === 'cast' && ability !== this.castingAbility);
    this.castingAbility = ability;
    const yields = this.oneShot === 'reaction' || this.oneShot === 'emote';
    const interrupts = !STANDING.has(this.baseState);
    if (this.oneShot ? yields && interrupts : changed) this.fadeToBase(fade, this.oneShot ? undefined : previous);
    if (landed && this.baseState === 'idle' && !this.oneShot) this.playOneShot(this.def.clips.land, 1, 1, 'reaction');

    const reverses = motion.reverseBackpedal || !canWalkBack;
    const speed = locomotionClipSpeed(this.baseState, motion, this.def.walkRef, this.def.runRef, size, reverses);
    const legsBusy = this.oneShot !== null && this.oneShot !== 'pose' && !LEGS_ARE_FREE.has(this.baseState);
    this.blender.driveLegs((legsBusy && this.baseClip()) || null, speed ?? 1);
    if (this.current && !this.oneShot)
      this.current.timeScale = this.baseState === 'spin' ? SPIN_CLIP_SPEED : (speed ?? 1);
  }

  /** In a fight a standing body keeps its guard up. */
  setOnGuard(on: boolean): void {
    if (on === this.onGuard) return;
    this.onGuard = on;
    if (this.baseState === 'idle' && !this.oneShot && !this.deadLock) this.fadeToBase(GUARD_FADE);
  }

  strikePose(pose: Posing): void {
    this.pose = pose;
    this.fadeToBase(0);
  }

  setAtWork(on: boolean): void {
    if (on === this.atWork) return;
    this.atWork = on;
    if (this.baseState !== 'idle' || this.oneShot || this.deadLock) return;
    this.fadeToBase(this.initialized ? GUARD_FADE : 0);
    // Who is come upon is in the middle of it.
    if (!this.initialized && this.current) this.current.time = Math.random() * this.current.getClip().duration;
  }

  /** Runs every frame, drawn or not; the time is kept for the next `step`. */
  advanceClock(dt: number): void {
    this.hitCooldown = Math.max(0, this.hitCooldown - dt);
    this.holdCooldown = Math.max(0, this.holdCooldown - dt);
    this.pendingDt = Math.min(MOST_PENDING, this.pendingDt + dt * (this.holdLeft > 0 ? this.holdScale : 1));
    if (this.holdLeft <= 0) return;
    this.holdLeft -= dt;
    if (this.holdLeft <= 0) this.holdCooldown = HOLD_COOLDOWN;
  }

  /** A body that has finished falling needs no more posing. */
  get liesStill(): boolean {
    return this.deadLock && (this.current?.paused ?? true);
  }

  step(): void {
    this.blender.step(this.pendingDt);
    this.pendingDt = 0;
    if (this.finished) this.onFinished();
    this.finished = false;
  }

  private onFinished(): void {
    if (this.deadLock) return;
    const seated = this.baseState === 'sit' && this.clip(this.def.clips.sitIdle);
    if (seated) {
      this.oneShot = null;
      this.blender.play(seated, SIT_FADE);
    } else if (this.oneShot) this.fadeToBase(RETURN_FADE);
  }

  playOneShot(name: string | undefined, timeScale = 1, repetitions = 1, kind: OneShotKind = 'gesture'): boolean {
    const clip = this.clip(name);
    if (!clip || this.deadLock) return false;
    this.blender.play(clip, ONE_SHOT_FADE, Math.max(1, Math.floor(repetitions))).timeScale = timeScale;
    this.oneShot = kind;
    return true;
  }

  /**
   * With `seconds` the blow is stretched to last that long. Blows that come during a wind-up land with it.
   * `turn` says which of several plain attacks it is; without it they simply take turns.
   */
  playAttack(
    abilityId: string | null,
    handKind: (swing: number) => HandKind | null,
    seconds?: number,
    turn?: number,
  ): void {
    const { attack = [], attackByAbility, attackByHand, attackTimeScaleByAbility } = this.def.clips;
    const own = this.clip(attackByAbility?.[abilityId ?? '']);
    if (this.secondsToBlow > 0 && (!own || isBlowClip(own.name))) return;
    const swing = this.attacks++;
    const hand = handKind(swing);
    this.swungHand = own ? null : hand;
    const clip =
      own ?? this.clip(hand ? attackByHand?.[hand] : undefined) ?? this.clip(attack[(turn ?? swing) % attack.length]);
    if (!clip) return;
    const speed =
      (own && attackTimeScaleByAbility?.[abilityId ?? '']) ?? this.def.attackTimeScale ?? DEFAULT_ATTACK_SPEED;
    this.pendingDt = 0;
    this.playOneShot(clip.name, seconds ? clip.duration / seconds : speed, 1, 'attack');
  }

  /** Only a body with nothing better to do flinches. */
  playHit(): void {
    const { hit = [] } = this.def.clips;
    if (this.hitCooldown > 0 || !STANDING.has(this.baseState) || (this.oneShot && this.oneShot !== 'emote')) return;
    if (this.playOneShot(hit[this.hits++ % hit.length], 1, 1, 'reaction')) this.hitCooldown = HIT_COOLDOWN;
  }

  /** All are made standing: who sits or walks goes on with that. */
  playEmote(id: string): void {
    if (!STANDING.has(this.baseState)) return;
    const emote = this.def.clips.emote?.[id];
    this.playOneShot(
      emote?.clips.find((name) => this.clips.has(name)),
      1,
      emote?.repetitions,
      'emote',
    );
  }

  /** Slows the clock for a moment, so that a heavy blow is felt. */
  hold(seconds: number, scale: number): void {
    if (this.holdLeft > 0 || this.holdCooldown > 0 || this.secondsToBlow > 0) return;
    this.holdLeft = seconds;
    this.holdScale = scale;
  }

  /** Scrubs the two climbing clips by `phase`, 0 to 1; null ends the climb. */
  climb(phase: number | null): void {
    if (phase === null) {
      if (this.climbing && !this.deadLock) this.fadeToBase(BASE_FADE);
      this.climbing = false;
      return;
    }
    const reaching = phase < 0.5;
    const clip = this.clip(this.def.clips.climb?.[reaching ? 0 : 1]);
    if (!clip || this.deadLock) return;
    const action =
      this.current?.getClip().name === clip.name ? this.current : this.blender.play(clip, ONE_SHOT_FADE, 1);
    action.paused = true;
    action.time = Math.min(clip.duration - CLIP_END, clip.duration * (reaching ? phase * 2 : phase * 2 - 1));
    this.oneShot = 'pose';
    this.climbing = true;
  }

  private enterDeath(): void {
    this.deadLock = true;
    this.oneShot = null;
    this.blender.driveLegs(null, 1);
    const death = this.clip(this.def.clips.death);
    if (!death) return;
    const action = this.blender.play(death, ONE_SHOT_FADE, 1);
    action.timeScale = this.def.deathTimeScale ?? DEFAULT_DEATH_SPEED;
    if (!this.initialized) this.settleCorpse();
  }

  /** Skips to the end of the fall, for one that nobody saw. */
  settleCorpse(): void {
    const death = this.clip(this.def.clips.death);
    if (!this.deadLock || !death) return;
    this.blender.stopAll();
    const action = this.blender.play(death, 0, 1);
    action.time = death.duration - CLIP_END;
    action.paused = true;
    this.blender.step(0);
  }

  private revive(): void {
    this.deadLock = false;
    this.baseState = 'idle';
    // Who got up out of sight has been on his feet for long.
    if (!this.initialized) this.fadeToBase(0);
    else if (!this.playOneShot(this.def.clips.flourish, 1, 1, 'reaction')) this.fadeToBase(REVIVE_FADE);
  }

  poseFreeze(names: readonly string[], fraction: number): string | null {
    const clip = this.clip(names.find((name) => this.clips.has(name)));
    if (!clip) return null;
    this.blender.stopAll();
    const action = this.blender.play(clip, 0, 1);
    action.time = clamp(clip.duration * fraction, 0, clip.duration - CLIP_END);
    action.paused = true;
    this.oneShot = 'pose';
    this.blender.step(0);
    return clip.name;
  }

  clearPose(): void {
    this.blender.stopAll();
    this.baseState = 'idle';
    this.fadeToBase(0);
    this.blender.step(0);
  }

  /** As if newly built. `phase` keeps a crowd from breathing in step. */
  reset(phase: number): void {
    this.deadLock = this.initialized = this.climbing = this.finished = this.onGuard = false;
    this.airSeconds = this.pendingDt = this.holdLeft = 0;
    this.clearPose();
    if (this.current) this.current.time = phase * this.current.getClip().duration;
  }

  dispose(): void {
    this.blender.dispose();
  }
}
