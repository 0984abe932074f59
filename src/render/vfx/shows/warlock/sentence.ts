// The Sentence: a seal at the caster, a ribbon to the judged, and over him an eye that grows with what was spent.
import { BufferGeometry, ConeGeometry, Vector3 } from 'three';
import { SENTENCE } from '../../../../game/content/abilities/power';
import type { Id } from '../../../../game/content/shared/constants';
import { clamp, clamp01, FULL_TURN } from '../../../../game/content/shared/numbers';
import { TAPERS, vectors } from '../../draw/shapeBatch';
import { Slots } from '../../pools/slots';
import { BALL, COLUMN, CRYSTAL_BALL, clearForm, faceted, HOOP, joined, shaded } from '../base/forms';
import { bubble, haze, light } from '../base/paints';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import { ease, hash, passes } from '../base/timing';
import type { Cue, Show } from '../show';
import { BURST_AT, createImpactPlan, impactSeconds, planImpact } from './sentencePlan';

const POOL = 6;
// Seconds.
const INVOCATION = 0.25;
const FIZZLE = 0.32;
const RIBBON = { speed: 58, yards: 7 };
const COUNTS = { wisps: 12, souls: 14, sparks: 24, mostSparks: 56 };
/** Yards over the feet of the judged, or over his head. */
const EYE_HEIGHT = 2.4;
const VIOLET = 0x9c3cff;
const FEL = 0x59ff9a;

/** Thorns that point away from the eye. */
const CROWN = clearForm(POOL, () =>
  joined(
    ...Array.from({ length: 8 }, (_, k) =>
      faceted(new ConeGeometry(0.06, 0.8, 4))
        .translate(0, 1.5, 0)
        .rotateZ((FULL_TURN * k) / 8),
    ),
  ),
);
export const STARBURST = clearForm(POOL, () =>
  joined(
    ...Array.from({ length: 30 }, (_, k) => {
      const out = new Vector3().setFromSphericalCoords(1, Math.acos(1 - (2 * k) / 29), 2.39996 * k);
      const across = new Vector3(Math.abs(out.y) > 0.9 ? 1 : 0, Math.abs(out.y) > 0.9 ? 0 : 1, 0)
        .cross(out)
        .setLength(0.012 + 0.004 * (k % 4));
      const foot = out.clone().multiplyScalar(0.16);
      const corners = [foot.clone().add(across), foot.sub(across), out.multiplyScalar(0.8 + 0.08 * (k % 7))];
      return shaded(faceted(new BufferGeometry().setFromPoints(corners)), k % 3 === 1 ? 0x32103e : 0x51205e);
    }),
  ),
);
const DARK = haze(0x1c0630, 1, 1);
const THORN = light(0xd986ff, 1.2);
const PILLAR = haze(0x7421c8, 2);
const CATACLYSM_CORE = bubble(0x7a1ce0, 1.4, 6);
const SHELL = bubble(0xb066ff, 1.4, 3);
const SPIKES = light(0xffffff, 3);
const HALO = light(FEL, 1.3);

const plan = createImpactPlan();
const [point, goal] = vectors(2);
const ribbon = vectors(12);
const [root, eye, part] = places(3);

type Slot = SentenceVfx['slots']['all'][number];

export class SentenceVfx implements Show {
  readonly slots = new Slots(POOL, () => ({
    phase: 'invocation' as 'invocation' | 'impact' | 'fizzle',
    sourceId: -1,
    targetId: -1,
    condemnation: 20,
    threadCount: 0,
    full: true,
    travelSeconds: 0,
    /** The caster's chest, and the ribbon's head or the feet of the judged. */
    source: new Vector3(),
    at: new Vector3(),
  }));

  readonly cues: Show['cues'] = {
    sentence: ({ sourceId }) => this.stage.gesture(sourceId, 'sentence'),
    sentenceBurst: (cue) => this.trigger(cue),
  };

  constructor(private readonly stage: ShowStage) {}

  /** No death ends it: one that kills plays out on the corpse. */
  draw(dt: number): void {
    for (const slot of this.slots.all) {
      if (!slot.active) continue;
      slot.age += dt;
      if (slot.phase === 'invocation') this.updateInvocation(slot);
      else if (slot.age >= slot.life) slot.active = false;
      else if (slot.phase === 'impact') this.drawImpact(slot, dt);
      else this.updateFizzle(slot);
    }
  }

  clear(): void {
    this.slots.clear();
  }

  private trigger({ sourceId, targetId, level = 0, threads = 0 }: Cue): true {
    const { stage } = this;
    if (!stage.host.anchorOf(targetId, 0.5, goal)) return true;
    const tier = stage.admit(sourceId, 'sentence', targetId);
    if (tier === 2) {
      stage.fx.recipes.burst(goal, 'shadow', 6);
      return true;
    }
    const precious = stage.concernsPlayer(sourceId, targetId);
    const slot = Object.assign(this.slots.take(Infinity, 0, precious), { sourceId, targetId, full: tier === 0 });
    slot.phase = 'invocation';
    slot.condemnation = clamp(level || 0, SENTENCE.least, SENTENCE.most);
    slot.threadCount = clamp(Math.floor(threads) || 0, 0, SENTENCE.threads);
    if (!stage.host.anchorOf(sourceId, 0.62, slot.source)) this.enter(slot, 'impact');
    slot.at.copy(slot.source);
    slot.travelSeconds = Math.max(0.01, slot.source.distanceTo(goal) / RIBBON.speed);
    stage.sound('release', 'sentence', slot.source);
    return true;
  }

  private enter(slot: Slot, phase: 'impact' | 'fizzle'): void {
    slot.phase = phase;
    slot.age = 0;
    slot.life = phase === 'impact' ? impactSeconds(slot.condemnation) : FIZZLE;
  }

  private updateInvocation(slot: Slot): void {
    const { stage } = this;
    const { air, host, still } = stage;
    const { age, source, at, travelSeconds, full } = slot;
    const release = clamp01((age - INVOCATION) / travelSeconds);
    if (!host.anchorOf(slot.targetId, 0.5, goal)) this.enter(slot, 'fizzle');
    else if (release === 1) this.enter(slot, 'impact');
    if (slot.phase !== 'invocation') return;
    host.anchorOf(slot.sourceId, 0.62, source);
    at.lerpVectors(source, goal, release);
    if (release > 0) {
      const tail = Math.max(0, release - RIBBON.yards / source.distanceTo(goal));
      for (let k = 0; k < ribbon.length; k++) {
        const along = tail + ((release - tail) * k) / (ribbon.length - 1);
        ribbon[k].lerpVectors(source, goal, along).y += still
          ? 0
          : 0.15 * Math.sin(18 * along) * Math.sin(Math.PI * along);
      }
      air.brush('thread', VIOLET, 1.8, 1, 0.7).strip(ribbon, ribbon.length, full ? 0.35 : 0.23, TAPERS.blade);
      if (full) air.brush('thread', FEL, 1.5, 0.5).line(source, at, 0.04);
    }

    const buildup = clamp01(age / INVOCATION);
    const fade = 1 - ease(release / 0.48);
    const gathered = ease(buildup);
    const rotation = still ? 0 : Math.PI * (1.4 * buildup + 0.35 * release);
    root
      .at(source)
      .face(stage.camera)
      .turnZ(0.14 * rotation);
    air
      .brush('maw', VIOLET, 1.8, 0.72 * ease(buildup / 0.22) * fade, rotation, 2)
      .card(part.within(root).scale(still ? 0.34 : 0.78 - 0.54 * gathered), 0.8);
    part
      .within(root)
      .turnZ(-rotation)
      .scale(still ? 0.82 : 0.48 + 0.64 * gathered - 0.3 * release);
    air.brush('echoRunes', FEL, 1.7, 0.9 * ease(buildup / 0.34) * fade).card(part, 0.8);
    air.brush('band', VIOLET, 1.8, 0.8 * ease(buildup / 0.34) * fade, 0.92).card(part, 0.8);
    for (let k = 0; k < COUNTS.wisps && full; k++) {
      const angle = (FULL_TURN * k) / COUNTS.wisps + rotation;
      const radius = (still ? 0.72 : 1.28 - 0.92 * gathered) * (0.72 + 0.09 * (k % 4));
      part.at(source).orbit(angle, radius, 0.42 * radius * Math.sin(1.7 * angle + k) + 0.08 * (k % 3));
      stage.sprite(
        'magicWisp',
        part.point(point),
        0xd986ff,
        0.25 + 0.13 * buildup,
        0.9 * ease(buildup / 0.18) * fade,
        angle,
      );
    }
  }

  private updateFizzle({ at, age }: Slot): void {
    const { air, still, camera } = this.stage;
    air.brush('maw', VIOLET, 1.6, 0.5 * (1 - age / FIZZLE), still ? 0 : 2.4 * age, 2).card(
      part
        .at(at)
        .face(camera)
        .scale(still ? 0.32 : 0.32 + 1.1 * age),
    );
  }

  private drawImpact(slot: Slot, dt: number): void {
    const { stage } = this;
    const { solids, air, ground, host } = stage;
    const { at, threadCount, full, targetId, condemnation } = slot;
    host.anchorOf(targetId, 0, at);
    if (passes(slot, dt, BURST_AT)) this.sentenceImpactFeedback(targetId, at, condemnation, slot.precious);
    const { rotation, vortex, iris, flash, crown, wave, secondaryWave, pillar, residue } = planImpact(
      plan,
      slot.age,
      condemnation,
      stage.still,
    );
    const threaded = 1 + 0.08 * threadCount;
    const alpha = plan.eye.opacity;

    solids.put(
      BALL,
      part
        .at(at)
        .move(0, 1, 0)
        .scale(1.3 * vortex.scale),
      DARK,
      0.4 * vortex.opacity,
    );
    air
      .brush('maw', VIOLET, 1.8, 0.3 * vortex.opacity, 2 * rotation, 3)
      .card(part.face(stage.camera).scale(1.8 * vortex.scale), -0.8);
    solids.put(COLUMN, part.at(at).scale(1.15, 6.2, 1.15).scale(pillar.scale), PILLAR, 0.22 * pillar.opacity);
    // The ground keeps one cloth for the waves, which run across it.
    const reach = 1.05 * Math.max(plan.powerScale * 8, condemnation >= SENTENCE.most ? 12 : 0);
    ground
      .brush('edge', VIOLET, 1.8, 0.8 * wave.opacity, (0.92 * wave.scale * threaded) / reach, 0.14 / reach)
      .drape(at, reach);
    if (full)
      ground
        .brush('edge', FEL, 1.6, 0.55 * secondaryWave.opacity, (0.68 * secondaryWave.scale) / reach, 0.06 / reach)
        .drape(at, reach);
    if (residue.opacity > 0)
      ground.brush('anchor', 0xffffff, 1.3, 0.8 * residue.opacity, 0, 0).drape(at, residue.scale, -0.11 * rotation);

    root
      .at(at)
      .move(0, Math.max(EYE_HEIGHT, host.heightOf(targetId) + 0.6), 0)
      .face(stage.camera)
      .turnZ(0.12 * rotation - 0.15);
    // Of the Sentence's three sizes the least must still differ from the greatest at a glance.
    const size = 0.55 * threaded * (1 + 1.5 * (plan.powerScale - 0.76));
    eye.within(root).scale(2.35 * plan.eye.scale * size, 1.25 * plan.eye.scale * size, 1);
    air.brush('glow', 0xe8c7ff, 1.5, 0.3 * flash.opacity).card(part.within(eye).scale(1.2), 1);
    air.brush('maw', VIOLET, 1.6, 0.55 * alpha, rotation, 0.8).card(part.within(eye).scale(0.84), 1);
    air.brush('band', 0xc05aff, 1.8, 0.85 * alpha, 0.84).card(part.within(eye).scale(0.9), 1);
    air.brush('band', FEL, 1.7, 0.9 * alpha, 0.5).card(part.within(root).scale(0.72 * iris.scale * size), 1);
    air.brush('maw', 0, 1, 0.92 * alpha).card(part.scale(0.24, 0.85, 1), 1);
    air
      .brush('lashes', 0xf0d2ff, 1.5, crown.opacity * (0.75 + 0.08 * threadCount), 12 + 4 * threadCount, 0.7)
      .card(part.within(eye).scale(1.32), 1);
    if (full) {
      air.brush('runeTicks', FEL, 1.7, 0.75 * crown.opacity, 12 + 4 * threadCount).card(
        part
          .within(root)
          .turnZ(-0.8 * rotation)
          .scale(1.35 * crown.scale * threaded),
        1,
      );
      solids.put(CROWN, part.within(root).turnZ(rotation).scale(crown.scale), THORN, 0.5 * crown.opacity);
    }
    this.drawCataclysm(slot);
    if (!full) return;
    this.updateSouls(slot);
    this.updateSparks(slot);
  }

  /** Its layers are nothing below full Condemnation. */
  private drawCataclysm({ at, full }: Slot): void {
    const { solids, air, ground, camera } = this.stage;
    const { rotation, cataclysmCore, detonationFlash, cataclysmShell, starburst, rupture, verticalHalos } = plan;
    root.at(at).move(0, 1.2, 0);
    solids.put(BALL, part.within(root).scale(0.82 * cataclysmCore.scale), CATACLYSM_CORE, 0.05 * cataclysmCore.opacity);
    if (detonationFlash.opacity > 0)
      air
        .brush('glow', 0xd9a8ff, 1.5, 0.2 * detonationFlash.opacity)
        .card(part.face(camera).scale(0.82 * detonationFlash.scale), -1);
    if (rupture.opacity > 0)
      ground.brush('fissures', 0xc05aff, 1.9, 0.9 * rupture.opacity, 14, 0.3).drape(at, rupture.scale, 0.08 * rotation);
    if (!full) return;
    solids.put(
      CRYSTAL_BALL,
      part
        .within(root)
        .turn(0.22 * rotation, -0.34 * rotation, 0.17 * rotation)
        .scale(cataclysmShell.scale),
      SHELL,
      0.035 * cataclysmShell.opacity,
    );
    solids.put(
      STARBURST,
      part
        .within(root)
        .turn(-0.31 * rotation, 0.47 * rotation, 0.19 * rotation)
        .scale(starburst.scale),
      SPIKES,
      0.7 * starburst.opacity,
    );
    for (let k = 0; k < 2; k++) {
      part.within(root).turn(0.12 * rotation, 0.24 * rotation + (k * Math.PI) / 2, -0.16 * rotation);
      solids.put(
        HOOP,
        part.scale(verticalHalos.scale * (k ? 0.72 : 1)).scale(1, 1, 0.4),
        HALO,
        0.16 * verticalHalos.opacity,
      );
    }
  }

  private updateSouls({ at }: Slot): void {
    const { rotation, souls, powerScale } = plan;
    for (let k = 0; k < COUNTS.souls && souls.opacity > 0; k++) {
      const angle = (FULL_TURN * k) / COUNTS.souls + rotation * (k % 2 ? -0.26 : 0.32);
      part.at(at).orbit(angle, 0.44 * souls.scale, 0.6 + 0.78 * souls.scale * (0.6 + 0.8 * hash(k)));
      this.stage.sprite(
        k % 3 ? 'magicWisp' : 'skull',
        part.point(point),
        0x9affd0,
        0.3 + 0.18 * powerScale,
        0.9 * souls.opacity,
      );
    }
  }

  private updateSparks({ at, threadCount, condemnation }: Slot): void {
    const { sparks } = plan;
    const count = condemnation >= SENTENCE.most ? COUNTS.mostSparks : COUNTS.sparks + 6 * threadCount;
    for (let k = 0; k < count && sparks.opacity > 0; k++) {
      const out = sparks.scale * (0.66 + 0.055 * (k % 7));
      part.at(at).orbit(2.39996 * k, out, 1 + out * (0.3 + hash(k + 0.5)) - 0.34 * sparks.scale);
      this.stage.sprite('sparkle', part.point(point), 0xdca2ff, 0.2 + 0.28 * sparks.opacity, 0.9 * sparks.opacity);
    }
  }

  private sentenceImpactFeedback(targetId: Id, at: Vector3, condemnation: number, precious: boolean): void {
    const { fx, host } = this.stage;
    const weight = condemnation / SENTENCE.most;
    fx.glowPulse(targetId, VIOLET, 1 + weight, false);
    fx.screenFxAt(at, 0.08 + 0.32 * weight, weight === 1 ? 1 : 0, precious || weight === 1);
    host.lightPulse(point.copy(at).setY(at.y + 1.5), 'shadow', 6 + 16 * weight, 0.5, 8 + 8 * weight);
    this.stage.sound('impact', 'sentence', at);
  }
}
