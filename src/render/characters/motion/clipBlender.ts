import { type AnimationAction, AnimationClip, AnimationMixer, LoopOnce, LoopRepeat, type Object3D } from 'three';

const LOWER_BODY = /^(hips|thigh|shin|foot|toes|skirt|cloak|fore_|hind_|leg)/;
const LEGS_FADE = 0.16; // seconds
// The mixer takes a weighted mean, so "only this" has to be said as "nearly all this".
const LEGS_MOST = 0.98;

const lowerBodyClips = new WeakMap<AnimationClip, AnimationClip>();
const twinClips = new WeakMap<AnimationClip, AnimationClip>();

function derived(cache: WeakMap<AnimationClip, AnimationClip>, clip: AnimationClip, keeps = /./): AnimationClip {
  const copy =
    cache.get(clip) ??
    new AnimationClip(
      clip.name,
      clip.duration,
      clip.tracks.filter(({ name }) => keeps.test(name)),
    );
  cache.set(clip, copy);
  return copy;
}

/**
 * Cross-fades whose weights always sum to 1, however often one is interrupted: the rest pose never shows through.
 * Under a blow the legs can go on with their gait.
 */
export class ClipBlender {
  readonly mixer: AnimationMixer;
  current: AnimationAction | null = null;
  private readonly fading: AnimationAction[] = [];
  private fadeRate = 0;
  private legs: AnimationAction | null = null;
  private legsClip: AnimationClip | null = null;
  private legsWanted = false;
  private legsShare = 0;

  constructor(private readonly model: Object3D) {
    this.mixer = new AnimationMixer(model);
  }

  /** A loop that is still fading out comes back where it is; anything else starts over. */
  play(clip: AnimationClip, fade: number, repetitions = Infinity): AnimationAction {
    const loops = repetitions === Infinity;
    let action = this.mixer.clipAction(clip);
    if (loops && action === this.current && action.repetitions === Infinity) return action;
    // Rewinding a clip that still shows would jerk: its twin takes over.
    if (!loops && action.isScheduled()) action = this.mixer.clipAction(derived(twinClips, clip));
    const resumes = loops && action.isScheduled() && action.repetitions === Infinity;
    const place = this.fading.indexOf(action);
    if (place >= 0) this.fading.splice(place, 1);
    if (this.current && this.current !== action) this.fading.push(this.current);
    if (!resumes) {
      action.reset().setLoop(repetitions === 1 ? LoopOnce : LoopRepeat, repetitions);
      action.clampWhenFinished = true;
      action.weight = 0;
      action.timeScale = 1;
    }
    if (clip === this.legsClip && this.legs && loops) action.time = this.legs.time;
    this.current = action.play();
    this.fadeRate = fade > 0 ? 1 / fade : Infinity;
    return action;
  }

  /** While `clip` is given, the lower body plays it whatever the rest does. */
  driveLegs(clip: AnimationClip | null, timeScale: number): void {
    this.legsWanted = clip !== null;
    if (clip && clip !== this.legsClip) {
      const whole = this.mixer.existingAction(clip);
      const phase = this.legs && this.legsClip ? this.legs.time / this.legsClip.duration : 0;
      this.legs?.stop();
      this.legs = this.mixer.clipAction(derived(lowerBodyClips, clip, LOWER_BODY)).play();
      this.legsClip = clip;
      this.legs.time = whole?.isScheduled() ? whole.time : phase * clip.duration;
      // Already in step with the gait that is fading out, they can take over at once.
      if (whole?.isScheduled()) this.legsShare = Math.max(this.legsShare, whole.weight);
    }
    if (this.legs && clip) this.legs.timeScale = timeScale;
  }

  /** The action that the feet follow. */
  get onFeet(): AnimationAction | null {
    return this.legsWanted ? this.legs : this.current;
  }

  step(dt: number): void {
    this.stepFade(dt);
    this.stepLegs(dt);
    this.mixer.update(dt);
  }

  private stepFade(dt: number): void {
    const { current, fading } = this;
    if (!current) return;
    let others = 0;
    for (const action of fading) others += action.weight;
    const instant = this.fadeRate === Infinity || others <= 0;
    current.weight = instant ? 1 : Math.min(1, current.weight + dt * this.fadeRate);
    if (current.weight < 1) for (const action of fading) action.weight *= (1 - current.weight) / others;
    else while (fading.length) fading.pop()?.stop();
  }

  private stepLegs(dt: number): void {
    if (!this.legs) return;
    // While the rest of the body finds back into the same gait, the legs stay in it.
    if (!this.legsWanted && this.fading.length > 0 && this.current?.getClip() === this.legsClip) return;
    this.legsShare = Math.min(LEGS_MOST, this.legsShare + (this.legsWanted ? dt : -dt) / LEGS_FADE);
    if (this.legsShare > 0) this.legs.weight = this.legsShare / (1 - this.legsShare);
    else if (!this.legsWanted) this.stopLegs();
  }

  private stopLegs(): void {
    this.legs?.stop();
    this.legs = this.legsClip = null;
    this.legsShare = 0;
  }

  stopAll(): void {
    this.stopLegs();
    this.mixer.stopAllAction();
    this.fading.length = 0;
    this.current = null;
  }

  dispose(): void {
    this.stopAll();
    this.mixer.uncacheRoot(this.model);
  }
}
