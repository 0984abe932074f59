// An eye opens before the caster, a needle leaves it, and a greater eye opens where the needle strikes.
import { ConeGeometry, Vector3 } from 'three';
import type { Id } from '../../../../game/content/shared/constants';
import { clamp01, FULL_TURN } from '../../../../game/content/shared/numbers';
import { PROJECTILE_SPEED } from '../../../../game/sim/combat/projectiles';
import type { Entity } from '../../../../game/sim/world/entity';
import { type Taper, vectors } from '../../draw/shapeBatch';
import { lives, Slots } from '../../pools/slots';
import { COLUMN, opaqueForm, PLUME, THICK_HOOP } from '../base/forms';
import { haze, light } from '../base/paints';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import { ease } from '../base/timing';
import type { Cue, Show } from '../show';

const ABILITY = 'needle_of_fate';
const POOL = 8;
// Seconds.
const RELEASE = 0.34;
const LONGEST_FLIGHT = 3.2;
const IMPACT = 0.85;
// Yards.
const ARRIVAL = 0.7;
const TRAIL = 5;
const SPARKS = 22;

export const NEEDLE = opaqueForm(POOL, () => new ConeGeometry(0.13, 2.15, 8));
const CORE = light(0xf3ddff, 1.2);
const VEIL = haze(0x8e2be2, 1.8);
const COIL = light(0x5dff9e, 1.3);
const VIOLET_WAVE = light(0x9c3cff, 1.4);
const PILLAR = haze(0x7421a8, 2.4);
const TO_A_SIXTH: Taper = (along) => 0.16 + 0.84 * along;

const [point, goal, side] = vectors(3);
const ribbon = vectors(14);
const [root, eye, part] = places(3);

export class NeedleOfFateVfx implements Show {
  readonly needles = new Slots(POOL, () => ({
    sourceId: -1,
    targetId: -1,
    full: true,
    flown: 0,
    at: new Vector3(),
    heading: new Vector3(),
  }));
  readonly impacts = new Slots(POOL, () => ({ targetId: -1, full: true, at: new Vector3() }));
  private readonly releases = new Slots(POOL, () => ({ sourceId: -1 }));

  readonly casts: Show['casts'] = { [ABILITY]: (caster) => this.updateWindup(caster) };
  readonly cues: Show['cues'] = { [ABILITY]: (cue) => this.spawn(cue) };
  /** The world's own needle may be there a step before this one. */
  readonly blows: Show['blows'] = {
    [ABILITY]: ({ sourceId, targetId }) => {
      const needle = this.needles.all.find((it) => it.active && it.sourceId === sourceId && it.targetId === targetId);
      if (needle && this.stage.host.anchorOf(targetId, 0.55, goal) && goal.distanceTo(needle.at) < TRAIL)
        this.openImpact(needle);
    },
  };

  constructor(private readonly stage: ShowStage) {}

  draw(dt: number): void {
    for (const release of this.releases.all)
      if (lives(release, dt)) this.updateRelease(release.sourceId, release.age / RELEASE);
    for (const needle of this.needles.all) if (needle.active) this.updateNeedle(needle, dt);
    for (const impact of this.impacts.all) if (lives(impact, dt)) this.updateImpact(impact);
  }

  clear(): void {
    for (const slots of [this.needles, this.impacts, this.releases]) slots.clear();
  }

  /** Before him, where his body doesn't hide it from those he faces; drawn through it for the camera behind him. */
  private faceBefore(id: Id, height: number): boolean {
    const { host, camera } = this.stage;
    if (!host.anchorOf(id, height, point)) return false;
    root.at(point).turnY(host.facingOf(id)).move(0, 0, 0.8).face(camera);
    return true;
  }

  private updateWindup({ id, castRemaining, castTotal }: Entity): boolean {
    const { air, clock, still, scene } = this.stage;
    if (!this.faceBefore(id, 0.72)) return false;
    const progress = clamp01(1 - castRemaining / Math.max(0.05, castTotal));
    const alpha = ease(0.15 + 4 * progress);
    const open = still ? 1 : 0.55 + 0.45 * ease(progress);
    eye.within(root).scale(1.45 * open, 0.82 * open, 1);
    air.brush('glow', 0x7220bd, 2, 0.6 * alpha).card(part.within(eye).scale(0.76, 0.6, 1));
    air.brush('band', 0xc35cff, 1.8, 0.9 * alpha, 0.85).card(part.within(eye).scale(0.59));
    air.brush('band', 0x59ff9c, 1.7, alpha, 0.6).card(part.within(root).scale(0.25 * open));
    for (let k = 0; k < 4 && !scene.lowGfx; k++) {
      const angle = (FULL_TURN * k) / 4 + 2.2 * clock;
      part.within(root).move(0.95 * Math.cos(angle), 0.56 * Math.sin(angle) + 0.22 * progress, 0);
      air
        .brush('diamond', k % 2 ? 0xd986ff : 0x68ffa3, 1.7, 0.9 * alpha)
        .card(part.scale(0.17 + 0.02 * Math.sin(9 * clock)));
    }
    this.stage.fx.bodyGlow(id, 0x9c3cff, 0.6);
    return true;
  }

  private spawn({ fx, sourceId, targetId }: Cue): boolean {
    const { stage } = this;
    if (fx !== 'projectile' || !stage.host.anchorOf(sourceId, 0.64, point)) return false;
    const tier = stage.admit(sourceId, ABILITY, targetId);
    if (tier === 2) return false;
    const precious = stage.concernsPlayer(sourceId, targetId);
    this.releases.take(RELEASE, 0, precious).sourceId = sourceId;
    const needle = this.needles.take(LONGEST_FLIGHT, 0, precious);
    Object.assign(needle, { sourceId, targetId, full: tier === 0, flown: 0 }).at.copy(point);
    stage.sound('release', ABILITY, point);
    return stage.gesture(sourceId, ABILITY);
  }

  private updateRelease(sourceId: Id, share: number): void {
    const { air, still } = this.stage;
    if (!this.faceBefore(sourceId, 0.64)) return;
    const alpha = 1 - share * share;
    root.scale(still ? 1.4 : 0.7 + 1.5 * (1 - (1 - share) ** 3));
    air.brush('glow', 0xe8c7ff, 1.6, 0.34 * alpha).card(part.within(root).scale(0.42));
    air.brush('band', 0xa844ff, 1.8, 0.82 * alpha, 0.86).card(part.within(root).scale(0.58));
    air.brush('band', 0x69ff9e, 1.7, alpha, 0.8).card(part.within(root).scale(0.29));
  }

  private openImpact(needle: NeedleOfFateVfx['needles']['all'][number]): void {
    const { stage } = this;
    const { targetId, full, precious } = needle;
    needle.active = false;
    Object.assign(this.impacts.take(IMPACT, 0, precious), { targetId, full }).at.copy(goal);
    stage.fx.glowPulse(targetId, 0x9c3cff, 1.2, false);
    stage.host.lightPulse(goal, 'shadow', 6, 0.35);
    stage.sound('impact', ABILITY, goal);
  }

  private updateNeedle(needle: NeedleOfFateVfx['needles']['all'][number], dt: number): void {
    const { solids, air, host, still, sim, camera } = this.stage;
    const late = !lives(needle, dt);
    const { at, heading, age, full } = needle;
    const bothLive = sim.entities.get(needle.sourceId)?.dead === false && !sim.entities.get(needle.targetId)?.dead;
    needle.active = bothLive && host.anchorOf(needle.targetId, 0.55, goal);
    if (!needle.active) return;
    const step = PROJECTILE_SPEED * dt;
    // One that has chased its victim for too long is there all the same.
    if (late || heading.subVectors(goal, at).length() <= Math.max(ARRIVAL, step)) {
      this.openImpact(needle);
      return;
    }
    at.addScaledVector(heading.normalize(), step);
    needle.flown += step;
    const time = still ? 0 : age;
    const glow = 0.5 + 0.5 * Math.sin(30 * time);
    root.at(at).aim(heading).move(0, -0.4, 0);
    solids.put(NEEDLE, root, CORE);
    if (full) solids.put(PLUME, part.within(root).move(0, -1.4, 0).scale(0.4, 3.2, 0.4), VEIL, 0.45 + 0.1 * glow);
    for (let k = 0; k < (full ? 3 : 1); k++) {
      part
        .within(root)
        .move(0, 0.62 - 0.62 * k, 0)
        .turnY(18 * time + 0.8 * k)
        .turnX(Math.PI / 2 + 0.3);
      solids.put(THICK_HOOP, part.scale(0.31 * (1 - 0.16 * k)), COIL, 0.68 + 0.12 * glow);
    }
    side.subVectors(camera.position, at).cross(heading).normalize();
    for (let k = 0; k < ribbon.length; k++) {
      const fresh = k / (ribbon.length - 1);
      const wobble = still ? 0 : 0.09 * Math.sin(42 * time - 2.15 * k) * (0.25 + 0.75 * fresh);
      ribbon[k]
        .copy(at)
        .addScaledVector(heading, -1.2 - Math.min(TRAIL, needle.flown) * (1 - fresh))
        .addScaledVector(side, wobble);
    }
    if (needle.flown < 1.2) return;
    if (full) air.brush('thread', 0x751dc4, 2, 0.32 + 0.14 * glow).strip(ribbon, ribbon.length, 0.84, TO_A_SIXTH);
    air.brush('thread', 0xe5b8ff, 1.5, 0.72 + 0.12 * glow, 0.3).strip(ribbon, ribbon.length, 0.2, TO_A_SIXTH);
  }

  private updateImpact({ targetId, at, age, full }: NeedleOfFateVfx['impacts']['all'][number]): void {
    const { stage } = this;
    const { solids, air, still } = stage;
    if (stage.host.anchorOf(targetId, 0.56, point)) at.copy(point);
    const share = age / IMPACT;
    const rise = ease(share / 0.12);
    const alpha = rise * (1 - ease((share - 0.46) / 0.54));
    const swell = Math.sin(Math.PI * share);
    const size = still ? 1 : 0.76 + 0.58 * rise + 0.18 * swell;
    const rotation = still ? 0 : 0.7 * Math.PI * share;
    // It rolls by a part of its turn only: stood on end it is no eye any more.
    eye
      .at(at)
      .face(stage.camera)
      .turnZ(0.2 * rotation)
      .scale(2.45 * size, 1.28 * size, 1);
    if (full) air.brush('glow', 0xc989ff, 1.4, 0.1 * alpha).card(part.within(eye).scale(0.7, 0.55, 1), 1.5);
    air.brush('band', 0xc05aff, 1.5, 0.75 * alpha, 0.88).card(part.within(eye).scale(0.59), 1.5);
    air.brush('band', 0x67ff9f, 1.4, 0.65 * alpha, 0.74).card(
      part
        .within(eye)
        .scale(0.13, 0.25, 1)
        .scale(still ? 1 : 0.78 + 0.74 * swell),
      1.5,
    );
    if (full) air.brush('lashes', 0xf0d2ff, 1.5, alpha, 16, 0.68).card(part.within(eye).scale(0.9), 1.5);

    const wave = rise * (1 - ease(share / 0.72));
    root
      .at(at)
      .turnX(Math.PI / 2)
      .scale(still ? 2.4 : 0.5 + 4.8 * share);
    solids.put(THICK_HOOP, part.within(root).scale(0.66, 0.66, 0.3), VIOLET_WAVE, 0.6 * wave);
    solids.put(THICK_HOOP, part.within(root).scale(0.35, 0.35, 0.2), COIL, 0.6 * wave);
    if (!full) return;
    solids.put(
      COLUMN,
      part.at(at).move(0, -1, 0).scale(0.78, 4.2, 0.78),
      PILLAR,
      0.4 * rise * (1 - ease((share - 0.12) / 0.72)),
    );
    const distance = still ? 0.9 : 0.2 + 3.1 * share;
    for (let k = 0; k < SPARKS; k++) {
      const out = distance * (0.62 + 0.09 * (k % 5));
      part.at(at).orbit((FULL_TURN * k) / SPARKS, out, out * (0.15 + ((7 * k) % 11) / 8) - 0.28 * distance);
      stage.sprite('sparkle', part.point(point), 0xdca2ff, 0.2 + 0.25 * alpha, alpha);
    }
  }
}
