// What each moment of a spell's show draws.
import { Vector3 } from 'three';
import { clamp } from '../../game/content/shared/numbers';
import type { AbilityFxLayer } from './abilityFxLayer';
import { MOTIFS } from './motifs';
import type { Sequence } from './spellSequencer';
import type { Spray } from './vfxEmitter';
import { PALETTES } from './visuals/palettes';
import { isEmphasisedSpell, isSoftSpell } from './visuals/spellVisual';

/** By how much an emphasised spell outdoes a filler. */
const emphasisTuning = { release: 1.8, flipbook: 1.6, ring: 1.6, sparks: 1.8, light: 2.4, strikeArc: 1.35 };
const SHAKE = { impact: 0.18, finisher: 0.35 };
const SECONDS = { releaseFlash: 0.16, emblem: 1.15, gavel: 0.22, afterglow: 2.2 };
/** Yards that the particles of a nova fly when they aren't scaled. */
const NOVA_REACH = 7;
const AFTERGLOW: Spray = {
  count: 12,
  sprites: ['glowCore'],
  radius: [0, 1.2],
  out: 0.2,
  up: [0.5, 1.5],
  size: [0.1, 0.22],
  life: [0.6, 1.1],
};
const FLASH: Spray = { count: 1, sprites: ['flash'], tones: [['accent', 1.8]], size: 1.3, life: 0.16 };

const [point, feet] = [new Vector3(), new Vector3()];

function findFeet(fx: AbilityFxLayer, { subjectId, at }: Sequence): Vector3 {
  if (subjectId < 0 || !fx.host.anchorOf(subjectId, 0, feet)) feet.set(at.x, fx.host.groundAt(at.x, at.z), at.z);
  return feet;
}

export function runMotifs(fx: AbilityFxLayer, show: Sequence): void {
  for (const motif of show.spec.motifs ?? []) MOTIFS[motif](fx, show, findFeet(fx, show));
  fx.countPrimitive(show.spec.id, show.spec.motifs?.length ?? 0);
}

/** Blades and bows are their own release; only magic leaves the hand with a flash. */
const leavesTheHand = ({ spec }: Sequence): boolean =>
  spec.windupStyle !== 'weapon' && spec.palette !== 'physical' && spec.buff?.style !== 'veil';

export function release(fx: AbilityFxLayer, show: Sequence): void {
  const { spec, casterId, tier } = show;
  if (!fx.host.handOf(casterId, 'right', point)) return;
  fx.host.abilityAudio?.('release', spec.id, point);
  if (!leavesTheHand(show)) return;
  const boost = isEmphasisedSpell(spec) ? emphasisTuning.release : 1;
  fx.burstAt(point, spec, 6 * spec.power * boost, 0.5, 'sparks');
  fx.pulseLight(point, spec, 3.2 * spec.power * boost, 0.22);
  if (boost > 1 && tier === 0) fx.rings.spawn(point, 1.3 * spec.power, 0.4, spec.accent, 1.5, true);
  fx.countPrimitive(spec.id, 2);
}

function drawRings(fx: AbilityFxLayer, { spec, at, subjectId }: Sequence, strong: boolean): void {
  const { power, color, accent, archetype, impact: { ring, vRing } = {} } = spec;
  const soft = isSoftSpell(spec);
  const boost = strong ? emphasisTuning.ring : 1;
  // An area's ring tells how far it reaches, so it is true to the yard.
  if (archetype === 'nova' || archetype === 'shout' || subjectId < 0) {
    const radius = spec.radius ?? 5;
    fx.rings.spawn(at, radius, 0.75, color, 2.2);
    fx.rings.spawn(at, 0.6 * radius, 0.6, accent, 1.5, false, 0.15);
  } else if (ring ?? !soft) fx.rings.spawn(at, 1.9 * power * boost * (ring ?? 1), 0.55, color, 1.9);
  const upright = vRing ?? (strong ? 0.6 : 0);
  if (upright > 0) fx.rings.spawn(at, 2.6 * power * upright, 0.45, accent, 1.5, true);
  if (spec.finisher) fx.rings.spawn(at, 6, 0.6, accent, 1.6, false, 0.12);
}

function drawParticles(fx: AbilityFxLayer, { spec, at, tier, subjectId, casterId }: Sequence, strong: boolean): void {
  const { power, archetype, impact: { sparks, debris, smoke } = {} } = spec;
  if (archetype === 'shout') fx.recipes.play('shoutwave', casterId, spec);
  else if (archetype === 'nova' && subjectId >= 0)
    fx.recipes.play('nova', casterId, spec, (spec.radius ?? 5) / NOVA_REACH);
  const soft = isSoftSpell(spec);
  const count = (sparks ?? (soft ? 0 : 14)) * power * (tier === 1 ? 0.5 : 1) * (strong ? emphasisTuning.sparks : 1);
  if (count > 0) fx.burstAt(at, spec, clamp(count, 4, 60), power * (strong ? 1.3 : 1), 'sparks');
  if (!soft && archetype !== 'strike') fx.burstAt(at, spec, count / 2, power, 'motes');
  if (debris) fx.burstAt(at, spec, 14 * power, 1, 'debris');
  if (smoke) fx.burstAt(at, spec, 5, power, 'smoke');
}

/** Answers the seconds for which the show still has something to draw. */
export function impact(fx: AbilityFxLayer, show: Sequence): number {
  const { spec, at, tier, subjectId } = show;
  const { power, color, linger = 0, impact: { flipbook, light = 1 } = {} } = spec;
  if (show.missed) return SECONDS.emblem;
  const palette = PALETTES[spec.palette];
  const soft = isSoftSpell(spec);
  const strong = isEmphasisedSpell(spec);
  fx.host.abilityAudio?.('impact', spec.id, at);
  drawRings(fx, show, strong);
  drawParticles(fx, show, strong);
  runMotifs(fx, show);
  if (subjectId >= 0 && spec.buff?.style !== 'veil') fx.glowPulse(subjectId, color, 1.2 * power, soft);
  if (subjectId >= 0 && spec.buff?.shellDur) fx.shells.flash(subjectId, color, spec.buff.shellDur);
  if (light > 0)
    fx.pulseLight(at, spec, 4 * light * power * (strong ? emphasisTuning.light : 1), soft ? 0.8 : 0.4, strong ? 12 : 8);
  fx.countPrimitive(spec.id, 4);
  if (tier > 0) return SECONDS.emblem;

  const size = 2.5 * power * (strong ? emphasisTuning.flipbook : 1);
  if (flipbook ?? !soft) fx.flipbooks.spawn(at, size, color, spec.finisher ? 1.9 : 1.6, palette.flipbook);
  if (spec.decal || (!soft && linger >= 1.5)) {
    const radius =
      spec.archetype === 'nova' || subjectId < 0 ? 0.7 * (spec.radius ?? 3) : 1.5 * power * (strong ? 1.4 : 1);
    fx.decals.spawn(at.x, at.z, radius, color, spec.decal ?? palette.decal, Math.min(6, 2.9 + 1.4 * linger));
  }
  if (spec.finisher) fx.pillars.spawn(findFeet(fx, show), 1.3 * power, 8.5, color, 1.1);
  if (spec.screenFx ?? (strong || spec.finisher)) {
    fx.shakeAt(at, spec.finisher ? SHAKE.finisher : SHAKE.impact);
    fx.host.screenImpact(at, spec.finisher ? 1 : 0.6);
  }
  fx.countPrimitive(spec.id, 2);
  return strong && spec.archetype !== 'strike' ? SECONDS.afterglow : SECONDS.emblem;
}

export function swing(fx: AbilityFxLayer, show: Sequence): void {
  const { spec, at, swings, girth } = show;
  const { arc = 'horizontal', groundSlam, bleed } = spec.strike ?? {};
  const scale = girth * Math.sqrt(spec.power) * (isEmphasisedSpell(spec) ? emphasisTuning.strikeArc : 1.1);
  fx.ribbons.spawnSlashStyled(at, swings % 2 ? spec.accent : spec.color, arc, scale, swings % 2 ? -1 : 1);
  fx.countPrimitive(spec.id, 1);
  if (show.missed) return;
  fx.emitter.spray(FLASH, at, spec);
  if (swings > 0) fx.burstAt(at, spec, 10, 1, 'sparks');
  if (bleed) fx.burstAt(at, spec, 12, 1, 'blood');
  if (groundSlam) slamGround(fx, show, 2.8);
}

function slamGround(fx: AbilityFxLayer, show: Sequence, radius: number): void {
  const { spec, tier } = show;
  const ground = findFeet(fx, show);
  fx.rings.spawn(ground, radius, 0.6, spec.color, 1.9);
  fx.burstAt(ground, spec, 12, 0.8, 'debris');
  if (tier > 0) return;
  fx.decals.spawn(ground.x, ground.z, 0.6 * radius, spec.color, 'crack', 3);
  fx.shakeAt(ground, SHAKE.impact);
}

/** What is drawn anew in each frame of a show. */
export function drawTransients(fx: AbilityFxLayer, show: Sequence, dt: number): void {
  const { spec, age, subjectId, at } = show;
  const flash = (age - show.releaseAt) / SECONDS.releaseFlash;
  if (flash < 1 && leavesTheHand(show) && fx.host.handOf(show.casterId, 'right', point)) {
    const size = (0.7 + 0.9 * flash) * spec.power * (isEmphasisedSpell(spec) ? emphasisTuning.release : 1);
    fx.overlay.push(point.x, point.y, point.z, spec.color, size, 'flash', 1 - flash, 2);
  }
  if (!show.landed || show.missed) return;
  const since = age - show.impactAt;
  if (spec.emblem && since < SECONDS.emblem && subjectId >= 0 && fx.host.anchorOf(subjectId, 1, point)) {
    // It springs up a little too large, settles, and floats off.
    const size = 0.8 * Math.min(since / 0.08, 1 + 0.25 * Math.exp(-8 * (since - 0.1)));
    const alpha = Math.min(1, (SECONDS.emblem - since) / 0.35);
    const y = point.y + 0.35 + 0.3 * since;
    fx.overlay.push(point.x, y, point.z, spec.color, 1.8 * size, 'glowSoft', 0.7 * alpha, 0.7);
    fx.overlay.push(point.x, y, point.z, spec.accent, size, spec.emblem, alpha, 1.6);
  }
  if (show.gavelAt <= age) drawFall(fx, show);
  if (show.endAt - show.impactAt >= SECONDS.afterglow && isEmphasisedSpell(spec)) {
    fx.emitter.stream(AFTERGLOW, point.set(at.x, fx.host.groundAt(at.x, at.z), at.z), spec, dt);
  }
}

/** A hammer, a sword or a burning rock comes down, stands for a moment and fades. */
function drawFall(fx: AbilityFxLayer, show: Sequence): void {
  const { spec, at, age } = show;
  const fall = (age - show.gavelAt) / SECONDS.gavel;
  const meteor = spec.motifs?.includes('meteor');
  const y = at.y + 0.7 + 5.7 * (1 - Math.min(1, fall) ** 2);
  const alpha = clamp(3 - fall, 0, 1);
  fx.overlay.push(at.x, y, at.z, spec.color, meteor ? 5 : 2.6, 'glowSoft', 0.7 * alpha, 1.2);
  fx.overlay.push(at.x, y, at.z, spec.accent, meteor ? 3.4 : 2, meteor ? 'firePuff' : spec.mote, alpha, 1.7, Math.PI);
  if (fall < 1 || show.slammed) return;
  show.slammed = true;
  slamGround(fx, show, meteor ? (spec.radius ?? 5) : 3.4);
  if (meteor && show.tier === 0) fx.flipbooks.spawn(at, 7, spec.color, 1.8, 'flame');
}
