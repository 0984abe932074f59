// Life drawn out of a victim along a beam, which swells with each pulse of the channel.
import { Vector3 } from 'three';
import type { Id } from '../../../game/content/shared/constants';
import { hasAuraKind } from '../../../game/sim/auras/find';
import type { Entity } from '../../../game/sim/world/entity';
import { TAPERS, vectors } from '../draw/shapeBatch';
import type { Look } from '../vfxEmitter';
import { Place } from './base/place';
import type { ShowStage } from './base/showStage';
import { ChannelStopLatch } from './channelStopLatch';
import type { Show } from './show';

interface Beam {
  targetId: Id;
  age: number;
  /** The age at which it ends, unless a snapshot renews it. */
  life: number;
  pulses: number;
  /** A snapshot has shown it, so that a snapshot may end it. */
  confirmed: boolean;
}

const DEMONIC: Look = { color: 0x8a1cff, accent: 0x62ff7a, mote: 'skull' };
const REACH_SECONDS = 0.14;
const MOTES = 7;
/**
 * Scratch shared by all instances. `wind` reads `hand`, `victim` and `side`, so `drawBeam` must
 * have set them for its own caster first.
 */
const [hand, victim, side, point] = vectors(4);
const strand = vectors(28);
const UP = new Vector3(0, 1, 0);
const place = new Place();

const isDemonic = (unit: Entity): boolean =>
  hasAuraKind(unit, 'form_lich') || hasAuraKind(unit, 'affliction_consume_threads');

/**
 * Two sources feed one map of beams, keyed by caster: cast events start and stop them, and the
 * entity state read in `draw` starts, renews or ends them. The latch settles which is believed
 * when the two differ.
 */
export class DrainBeams implements Show {
  readonly beams = new Map<Id, Beam>();
  readonly casts: Show['casts'];
  readonly cues: Show['cues'];
  private readonly latch = new ChannelStopLatch();

  constructor(
    private readonly stage: ShowStage,
    private readonly abilityId: string,
    private readonly look: Look,
  ) {
    // Tells the stage that this cast is drawn here; the drawing itself waits for `draw`.
    this.casts = { [abilityId]: () => true };
    this.cues = { [abilityId]: ({ sourceId, targetId }) => this.pulse(sourceId, targetId) };
  }

  onCastStart({ entityId, ability, time }: { entityId: Id; ability: string; time: number }): void {
    const caster = this.stage.sim.entities.get(entityId);
    const targetId = caster?.castTargetId ?? caster?.targetId ?? null;
    if (ability !== this.abilityId || targetId === null) return;
    // For the next half second the latch holds snapshots off, and a new beam lives on `time`
    // alone.
    this.latch.noteEvent(entityId, targetId, time, this.stage.fx.time);
    // A snapshot may have shown it first: it doesn't reach out a second time.
    if (!this.beams.has(entityId))
      this.beams.set(entityId, { targetId, age: 0, life: time, pulses: 0, confirmed: false });
  }

  onCastStop({ entityId, success }: { entityId: Id; success: boolean }): void {
    const { fx, host } = this.stage;
    const beam = this.beams.get(entityId);
    if (!beam) return;
    // Without this, a snapshot that still shows the old channel would bring the beam back. One
    // with another target is let through at once.
    this.latch.noteEvent(entityId, beam.targetId, 0, fx.time);
    this.beams.delete(entityId);
    if (!success || !host.anchorOf(beam.targetId, 0.55, victim)) return;
    const look = this.lookOf(entityId);
    fx.rings.spawn(victim, 1.8, 0.45, look.color, 1.8, true);
    fx.siphon(beam.targetId, entityId, look, 22);
    fx.glowPulse(entityId, look.color, 1.4, true);
  }

  draw(dt: number): void {
    const { sim, units } = this.stage;
    // Snapshots come first, so that a running channel's `life` is pushed on before the age is
    // tested against it. A caster who is no longer among `units` isn't renewed, and his beam runs
    // out at its `life`.
    for (const unit of units) if (unit.kind === 'player') this.followSnapshot(unit);
    this.latch.prune(sim.entities);
    if (this.beams.size === 0) return;
    for (const [casterId, beam] of this.beams) {
      const caster = sim.entities.get(casterId);
      beam.age += dt;
      if (caster && !caster.dead && beam.age < beam.life) this.drawBeam(caster, beam);
      else this.beams.delete(casterId);
    }
  }

  clear(): void {
    this.beams.clear();
    this.latch.clear();
  }

  private lookOf(casterId: Id): Look {
    const caster = this.stage.sim.entities.get(casterId);
    return caster && isDemonic(caster) ? DEMONIC : this.look;
  }

  private followSnapshot({ id, castingAbility, channeling, castTargetId, castRemaining }: Entity): void {
    const targetId = castingAbility === this.abilityId && channeling ? castTargetId : null;
    // Asked even when no channel is shown, since this call is also what makes the latch forget a
    // settled event.
    const allowed = this.latch.allowsSnapshot(id, targetId, this.stage.fx.time);
    let beam = this.beams.get(id);
    // An unconfirmed beam is spared: its start event may be ahead of the snapshot.
    if (targetId === null && beam?.confirmed) this.beams.delete(id);
    if (targetId === null || !allowed) return;
    // A channel first met in a snapshot begins at full length instead of reaching out; a known
    // beam keeps its age and pulses.
    beam ??= { targetId, age: REACH_SECONDS, life: 0, pulses: 0, confirmed: true };
    beam.targetId = targetId;
    // At age 2 with 1.5 seconds remaining, the life becomes 4: half a second of grace if no
    // further snapshot renews it.
    beam.life = beam.age + castRemaining + 0.5;
    beam.confirmed = true;
    this.beams.set(id, beam);
  }

  private pulse(casterId: Id, targetId: Id): boolean {
    const { stage } = this;
    const look = this.lookOf(casterId);
    const beam = this.beams.get(casterId);
    // Counted before the admission test, so the beam swells even where the burst is dropped. The
    // cue is reported as taken either way.
    const pulses = beam ? ++beam.pulses : 1;
    if (stage.admit(casterId, this.abilityId, targetId) === 2 || !stage.host.anchorOf(targetId, 0.55, victim))
      return true;
    stage.fx.burstAt(victim, look, 4 + 2 * pulses, 0.7, 'sparks');
    stage.fx.burstAt(victim, look, 6, 0.7, 'blood');
    stage.fx.siphon(targetId, casterId, look, 8 + 2 * pulses);
    stage.host.lightPulse(victim, 'shadow', 2.5 + 0.7 * pulses, 0.3);
    return true;
  }

  private drawBeam(caster: Entity, { targetId, age, pulses }: Beam): void {
    const { host, air, clock, camera, still } = this.stage;
    if (!host.handOf(caster.id, 'right', hand) || !host.anchorOf(targetId, 0.55, victim)) return;
    const demonic = isDemonic(caster);
    const { color, accent } = demonic ? DEMONIC : this.look;
    // The swelling stops at the fifth pulse: 1.5 times the width, or 2.25 for the demonic.
    const girth = (demonic ? 1.5 : 1) * (1 + 0.1 * Math.min(5, pulses));
    // From here on `victim` is the beam's tip and no longer the body: halfway there at 0.07
    // seconds, arrived from 0.14.
    victim.lerpVectors(hand, victim, Math.min(1, age / REACH_SECONDS));
    const yards = hand.distanceTo(victim);
    // Level and square to the beam. A vertical beam leaves it at zero, and the strands then sway
    // only up and down.
    side.subVectors(victim, hand).cross(UP).normalize();

    this.wind(0, 0);
    air
      .brush('stream', color, 1.6, 0.95, still ? 0 : 14, 0.9 * yards)
      .strip(strand, strand.length, 0.42 * girth, TAPERS.blunt);
    if (demonic) air.brush('thread', 0x08000f, 1, 0.9).strip(strand, strand.length, 0.2 * girth, TAPERS.blunt);
    const strands = demonic ? 3 : 2;
    for (let k = 0; k < strands; k++) {
      // The strands start evenly apart, two of them by half a turn. The twist grows with the
      // length up to the 22 in `wind`, reached at about 14.7 yards.
      this.wind(0.26 * girth, 7 * clock + (6.283 * k) / strands, 1.5 * yards);
      air.brush('thread', accent, 1.6, 0.9, 0.5).strip(strand, strand.length, 0.07 * girth, TAPERS.blunt);
    }
    for (let k = 0; k < MOTES; k++) {
      // One trip from victim to hand takes 1.25 seconds. The lift on the next line matches the arc
      // that `wind` gives the strand, so the motes stay on the beam.
      const along = (k / MOTES + 0.8 * clock) % 1;
      point.lerpVectors(victim, hand, along).y += 0.25 * Math.sin(Math.PI * along);
      const soul = demonic && k % 2 === 0;
      // The alpha is 0 at both ends and 0.45 at a tenth of the way, so the jump from the hand back
      // to the victim isn't seen.
      this.stage.sprite(
        soul ? 'skull' : 'glowCore',
        point,
        accent,
        soul ? 0.55 : 0.32,
        Math.min(1, 5 * along * (1 - along)),
      );
    }
    this.stage.sprite('glowCore', hand, color, 0.8 * girth, 0.9);
    air.brush('maw', color, 1.6, 0.75, 5 * clock, 2).card(
      place
        .at(victim)
        .face(camera)
        .scale(0.5 * girth),
      -0.6,
    );
    this.stage.fx.bodyGlow(caster.id, color, 0.7);
  }

  /** Lays the strand from hand to victim, wound about their line. */
  private wind(radius: number, phase: number, twist = 0): void {
    for (let k = 0; k < strand.length; k++) {
      const along = k / (strand.length - 1);
      // It is 0 at both ends, so all strands meet in the hand and at the tip, and 1 midway, where
      // the arc stands 0.25 yards high.
      const swell = Math.sin(Math.PI * along);
      const angle = phase + Math.min(twist, 22) * along;
      strand[k].lerpVectors(hand, victim, along).addScaledVector(side, radius * swell * Math.cos(angle));
      strand[k].y += swell * (0.25 + radius * Math.sin(angle));
    }
  }
}
