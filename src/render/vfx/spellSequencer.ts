// One cast as a short show: windup, release, flight, impact, and what stays for a while.
import { Vector3 } from 'three';
import type { Id } from '../../game/content/shared/constants';
import type { Pos } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import type { AbilityFxLayer } from './abilityFxLayer';
import type { Tier } from './admission';
import { drawWindup } from './bands';
import { drawTransients, emphasisTuning, impact, release, runMotifs, swing } from './spellMoments';
import type { Archetype, SpellVisual } from './visuals/spellVisual';

const CAPACITY = 24;
/** Seconds from release to impact for what doesn't fly: the time a swing takes to arrive. */
const STRIKE_DELAY = 0.15;
const LONGEST = 12; // seconds
const MOST_MOTIF_LOOPS = 8;
const ON_THE_CASTER: readonly Archetype[] = ['nova', 'shout', 'summon'];
const STANDING_HEIGHT = 2; // yards

const aim = new Vector3();

export interface SequenceStart {
  spec: SpellVisual;
  casterId: Id;
  /** A unit, or a point. */
  target: Id | Pos;
  tier: Tier;
  /** The impact waits for `triggerImpact`. */
  flies?: boolean;
  releaseDelay?: number;
  /** Seconds until the caster's blow lands, where his body strikes one. */
  blowIn?: number;
  /** The player's own, or aimed at him: the last to lose its place. */
  precious?: boolean;
}

export class Sequence {
  active = false;
  /** Counts the uses of this slot, so that a late bolt can't set off its successor. */
  serial = 0;
  spec!: SpellVisual;
  casterId: Id = -1;
  /** Whom it lands on; -1 for a point. */
  subjectId: Id = -1;
  /** Whom it is aimed at, which differs for a charge or a shout. */
  targetId: Id = -1;
  tier: Tier = 0;
  /** The subject's size against a person's. */
  girth = 1;
  readonly at = new Vector3();
  age = 0;
  // Ages at which things happen; Infinity for what isn't due.
  releaseAt = 0;
  impactAt = 0;
  swingAt = Infinity;
  motifAt = Infinity;
  gavelAt = Infinity;
  afterglowAt = Infinity;
  endAt = Infinity;
  /** Seconds; 0 for none. */
  afterglowSpan = 0;
  precious = false;
  releaseDone = false;
  impactDone = false;
  /** The blow was avoided: only the blade's trace is seen. */
  missed = false;
  slammed = false;
  swings = 0;
  motifLoops = 0;
  lingerUntil = 0;
}

const spareness = ({ age, precious }: Sequence): number => (precious ? age - LONGEST : age);

export class SpellSequencer {
  readonly slots = Array.from({ length: CAPACITY }, () => new Sequence());
  /** How much has landed within the last second: a common spell counts for one. */
  landed = 0;

  constructor(private readonly fx: AbilityFxLayer) {}

  /** With every slot busy the oldest show gives way. Nothing is shown on a unit that is gone. */
  start(start: SequenceStart): Sequence | null {
    const { spec, casterId, target, tier, flies = false, releaseDelay = 0, blowIn, precious = false } = start;
    const onCaster = !flies && (spec.self || ON_THE_CASTER.includes(spec.archetype));
    const subjectId = typeof target !== 'number' ? null : onCaster ? casterId : target;
    if (tier === 2 || (subjectId !== null && !this.fx.host.anchorOf(subjectId, 0.5, aim))) return null;
    const show =
      this.slots.find(({ active }) => !active) ?? this.slots.reduce((a, b) => (spareness(b) > spareness(a) ? b : a));
    show.targetId = typeof target === 'number' ? target : -1;
    show.subjectId = subjectId ?? -1;
    show.at.copy(typeof target === 'number' ? aim : target);
    show.active = true;
    show.serial++;
    show.spec = spec;
    show.casterId = casterId;
    show.tier = tier;
    show.girth = show.subjectId < 0 ? 1 : clamp(this.fx.host.heightOf(show.subjectId) / STANDING_HEIGHT, 0.85, 2);
    show.precious = precious;
    show.age = show.afterglowSpan = show.swings = show.motifLoops = 0;
    show.releaseAt = releaseDelay;
    show.impactAt = flies ? Infinity : blowIn || releaseDelay + STRIKE_DELAY;
    show.swingAt = show.motifAt = show.gavelAt = show.endAt = Infinity;
    show.impactDone = show.missed = show.slammed = false;
    show.releaseDone = releaseDelay <= 0;
    if (show.releaseDone) release(this.fx, show);
    return show;
  }

  triggerImpact(show: Sequence, at: Pos): void {
    if (!show.active || show.impactDone) return;
    show.at.copy(at);
    show.impactDone = true;
    show.impactAt = show.age;
    const { linger = 0.5, motifEvery = Infinity } = show.spec;
    show.lingerUntil = show.age + (show.tier === 0 ? Math.min(6, linger) : 0);
    show.motifAt = show.age + motifEvery;
    show.endAt = Math.max(show.lingerUntil, show.age + impact(this.fx, show));
    if (show.spec.archetype === 'strike') this.swing(show);
  }

  markMissed(casterId: Id, abilityId: string): void {
    for (const show of this.slots)
      if (show.active && !show.impactDone && show.casterId === casterId && show.spec.id === abilityId)
        show.missed = true;
  }

  update(dt: number): void {
    const { fx } = this;
    this.landed = 0;
    for (const show of this.slots) {
      if (!show.active) continue;
      show.age += dt;
      if (show.impactDone && show.age < show.impactAt + 1) this.landed += show.spec.power ** 2;
      if (!show.releaseDone && show.age < show.releaseAt) {
        drawWindup(fx, show.casterId, show.spec, show.age / show.releaseAt);
        continue;
      }
      if (!show.releaseDone) release(fx, show);
      show.releaseDone = true;
      if (!show.impactDone && show.age >= show.impactAt) {
        show.active = show.subjectId < 0 || fx.host.anchorOf(show.subjectId, 0.5, show.at);
        this.triggerImpact(show, show.at);
      }
      if (show.age >= show.swingAt) this.swing(show);
      if (show.age >= show.motifAt && show.age < show.lingerUntil && show.motifLoops++ < MOST_MOTIF_LOOPS) {
        show.motifAt += show.spec.motifEvery ?? 1;
        runMotifs(fx, show, 'again');
      }
      if (show.active) drawTransients(fx, show);
      if (show.age >= Math.min(show.endAt, LONGEST)) show.active = false;
    }
  }

  clear(): void {
    for (const show of this.slots) show.active = false;
  }

  private swing(show: Sequence): void {
    swing(this.fx, show);
    show.swingAt =
      ++show.swings < (show.spec.strike?.swings ?? 1) ? show.age + emphasisTuning.strikeEchoDelay : Infinity;
  }
}
