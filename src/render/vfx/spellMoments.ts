// What each moment of a spell's show draws.
import { Vector3 } from 'three';
import { clamp, FULL_TURN } from '../../game/content/shared/numbers';
import type { AbilityFxLayer } from './abilityFxLayer';
import { between } from './chance';
import { BEHIND_BODY } from './draw/inSight';
import { drawFigure, figureSeconds, readAlpha } from './figures';
import type { AbilitySound, Hand } from './host';
import { MOTIFS, type Motif } from './motifs';
import { lookOf } from './recipes';
import type { Sequence } from './spellSequencer';
import type { Spray } from './vfxEmitter';
import { PALETTES } from './visuals/palettes';
import { isEmphasisedSpell, isSoftSpell } from './visuals/spellVisual';

/** By how much an emphasised spell outdoes a filler, and in yards what only it has. */
export const emphasisTuning = {
  releaseStar: 1.7,
  releaseSparks: 1.8,
  releaseLight: 2.6,
  releaseFilaments: 10,
  releaseFlipbook: 3,
  releaseRingR: 1.4,
  boltWidth: 2,
  boltHead: 1.6,
  flipbook: 2.6,
  followRing: 1.9,
  vRing: 1.6,
  impactSparkCount: 1.4,
  impactSparkPower: 1.5,
  impactLight: 3.6,
  sustainLight: 6,
  strikeArc: 1.9,
  finisherWaveR: 6,
  finisherWaveVR: 3.2,
  afterglowSize: 2.2,
  lightRange: 12,
  pillarR: 1,
  pillarH: 8.5,
  impactShake: 0.18,
  finisherShake: 0.35,
  // Seconds.
  releaseDur: 0.28,
  flipbook2Delay: 0.3,
  sustainLightDur: 2,
  strikeEchoDelay: 0.2,
  pillarDur: 1.3,
  afterglowDur: 2.8,
  strikeAfterglowDur: 1.3,
  afterglowEvery: 0.4,
};
const GREAT_SHAKE = 0.2;
const SECONDS = { releaseFlash: 0.14, emblem: 1.15, gavel: 0.22 };
/** A focused impact is this much smaller, and hotter for it. */
const FOCUS = 0.72;
/** Yards: the particles of a nova fly so far when they aren't scaled, and from there on it ripples the screen. */
const NOVA_REACH = 7;
const RELEASE_LEAN = 0.16; // radians
/** These gather or whirl as the spell leaves; the others wait for it to land. */
const AT_RELEASE: readonly Motif[] = ['bladestorm', 'implosion'];
const FLASH: Spray = { count: 1, sprites: ['flash'], tones: [['accent', 1.8]], size: 1.3, life: 0.16 };
const FOCUS_STAR: Spray = { count: 1, sprites: ['star'], tones: [[0xf1ffd8, 2]], size: 1.4, life: 0.25 };

/** The wire of a garrotte: its height on the victim, and what it strikes from him. */
const WIRE = { throat: 0.8, glint: 0xd8dee6, breath: 0xb9c2cc, seconds: 0.32, width: 0.03 };
const HANDS: readonly Hand[] = ['left', 'right'];

const [point, feet, throat] = [new Vector3(), new Vector3(), new Vector3()];

function findFeet(fx: AbilityFxLayer, { subjectId, at }: Sequence, id = subjectId): Vector3 {
  if (id < 0 || !fx.host.anchorOf(id, 0, feet)) feet.set(at.x, fx.host.groundAt(at.x, at.z, undefined, at.y), at.z);
  return feet;
}

export function runMotifs(fx: AbilityFxLayer, show: Sequence, moment: 'release' | 'impact' | 'again'): void {
  const { spec, casterId, subjectId } = show;
  for (const motif of spec.motifs ?? []) {
    if (moment !== 'again' && AT_RELEASE.includes(motif) !== (moment === 'release')) continue;
    // What is to fly gathers where it starts from.
    const onCaster = spec.motifAt === 'caster' || (moment === 'release' && show.impactAt === Infinity);
    MOTIFS[motif](fx, show, findFeet(fx, show, onCaster ? casterId : subjectId));
    fx.countPrimitive(spec.id, 1);
  }
}

function sound(fx: AbilityFxLayer, { spec, tier }: Sequence, moment: AbilitySound, at: Vector3): void {
  fx.host.abilityAudio?.(moment, spec.id, at, { lite: tier > 0 || spec.impact?.liteAudio });
}

/** Blades and bows are their own release; only magic leaves the hand with a flash. */
const leavesTheHand = ({ spec }: Sequence): boolean =>
  spec.windupStyle !== 'weapon' && spec.palette !== 'physical' && spec.buff?.style !== 'veil';

const isArea = ({ spec, subjectId }: Sequence): boolean =>
  spec.archetype === 'nova' || spec.archetype === 'shout' || subjectId < 0;

export function release(fx: AbilityFxLayer, show: Sequence): void {
  const { spec, casterId, tier } = show;
  const { power, color, accent, streams } = spec;
  const strong = isEmphasisedSpell(spec);
  runMotifs(fx, show, 'release');
  if (!fx.host.handOf(casterId, 'right', point)) return;
  sound(fx, show, 'release', point);
  if (strong && !fx.reducedMotion) fx.host.bodyLean?.(casterId, RELEASE_LEAN, 0.2);
  if (!leavesTheHand(show)) return;
  fx.burstAt(point, spec, 6 * power * (strong ? emphasisTuning.releaseSparks : 1), 0.5, 'sparks');
  fx.pulseLight(point, spec, 3.2 * power * (strong ? emphasisTuning.releaseLight : 1), 0.22);
  fx.countPrimitive(spec.id, 2);
  if (tier > 0) return;
  if (strong) {
    const { flipbook } = PALETTES[spec.palette];
    fx.flipbooks.spawn(point, emphasisTuning.releaseFlipbook * power, color, 1.6, flipbook).opacity = 0.35;
    fx.rings.spawn(point, emphasisTuning.releaseRingR * power, 0.4, accent, 1.5, true);
  }
  for (let k = 0; streams > 1 && k < streams; k++)
    fx.rings.spawn(point, (0.72 + 0.24 * k) * power, 0.2 + 0.025 * k, k % 2 ? accent : color, 1.8, true);
}

function drawRings(fx: AbilityFxLayer, show: Sequence, strong: boolean, focus: number): void {
  const { spec, at, tier } = show;
  const { power, color, accent, impact: { ring, vRing } = {} } = spec;
  // In a crowd a wide ring round one victim would be taken for an area.
  const boosted = strong && tier === 0;
  // An area's ring tells how far it reaches, so it is true to the yard.
  if (isArea(show)) {
    const radius = spec.radius ?? 5;
    fx.rings.spawn(at, radius, 0.75, color, 2.2);
    fx.rings.spawn(at, 0.6 * radius, 0.6, accent, 1.5, false, 0.15);
  } else if (ring ?? !isSoftSpell(spec)) {
    const radius = 2 * power * (boosted ? emphasisTuning.followRing : 1) * (ring ?? 1) * focus;
    fx.rings.spawn(at, radius, strong ? 0.7 : 0.55, color, 1.9);
    fx.rings.spawn(at, 0.65 * radius, 0.5, accent, 1.3, false, strong ? 0.18 : 0.06);
  }
  const upright = (vRing ?? (strong ? 0.6 : 0)) * (boosted ? emphasisTuning.vRing : 1);
  if (upright > 0) fx.rings.spawn(at, 2.6 * power * upright * focus, 0.45, accent, 1.5, true);
  if (!spec.finisher) return;
  if (!isArea(show)) fx.rings.spawn(at, emphasisTuning.finisherWaveR, 0.6, accent, 1.6, false, 0.12);
  fx.rings.spawn(at, emphasisTuning.finisherWaveVR, 0.55, 0xffffff, 1.2, true, 0.12);
}

function drawParticles(fx: AbilityFxLayer, { spec, at, tier, subjectId, casterId }: Sequence, strong: boolean): void {
  const { power, archetype, impact: { sparks, debris, smoke, blood, focused } = {} } = spec;
  if (archetype === 'shout') fx.recipes.play('shoutwave', casterId, spec);
  else if (archetype === 'nova' && subjectId >= 0)
    fx.recipes.play('nova', subjectId, spec, (spec.radius ?? 5) / NOVA_REACH);
  const soft = isSoftSpell(spec);
  const count = ((sparks ?? (soft ? 0 : 14)) * power * (strong ? emphasisTuning.impactSparkCount : 1)) / (tier + 1);
  const force = power * (strong ? emphasisTuning.impactSparkPower : 1);
  if (count > 0) fx.burstAt(at, spec, clamp(count, 4, 60), force, 'sparks');
  if (!soft && archetype !== 'strike') fx.burstAt(at, spec, count / 2, power, 'motes');
  if (debris) fx.burstAt(at, spec, 14 * power, 1, 'debris');
  if (smoke) fx.burstAt(at, spec, 5, power, 'smoke');
  if (blood) fx.burstAt(at, spec, 12 * power * blood, 0.9 * Math.min(1.35, Math.sqrt(blood)), 'blood');
  if (!focused || tier > 0) return;
  fx.emitter.spray(FOCUS_STAR, at, spec, power);
  fx.burstAt(at, spec, 12, 0.65, 'embers');
}

function drawLights(fx: AbilityFxLayer, { spec, at, tier, subjectId }: Sequence, strong: boolean): void {
  const { power, color, rim = color, impact: { light = 1 } = {} } = spec;
  const soft = isSoftSpell(spec);
  if (subjectId >= 0 && spec.buff?.style !== 'veil')
    fx.glowPulse(subjectId, soft ? rim : color, (strong ? 0.4 : 0.8) * power, soft);
  if (subjectId >= 0 && spec.buff?.shellDur) fx.shells.flash(subjectId, color, spec.buff.shellDur);
  if (light === 0) return;
  const intensity = Math.min(10, 4 * light * power * (strong ? emphasisTuning.impactLight : 1));
  fx.pulseLight(at, spec, intensity, soft ? 0.8 : 0.4, strong ? emphasisTuning.lightRange : 8);
  if (strong && tier === 0)
    fx.pulseLight(
      at,
      spec,
      emphasisTuning.sustainLight * power,
      emphasisTuning.sustainLightDur,
      emphasisTuning.lightRange,
    );
}

/** What sets a long cooldown apart: a guard closes over its bearer, anything else sends up a column of light. */
function drawGreatness(fx: AbilityFxLayer, show: Sequence): void {
  const { spec, at, girth } = show;
  const ground = findFeet(fx, show);
  if (spec.barrier) fx.flipbooks.spawn(at, 4.5 * girth, spec.color, 1.4, 'shell');
  else fx.pillars.spawn(ground, 1.3 * girth, 8, spec.color, 1.3).encloses = true;
  if (!isArea(show))
    for (let wave = 0; wave < 2; wave++)
      fx.rings.spawn(ground, 4 - wave, 0.8, wave ? spec.accent : spec.color, 1.8, false, 0.3 * wave);
  if (!spec.decal) fx.decals.spawn(ground, 2.2, spec.color, PALETTES[spec.palette].decal, 2.6);
  fx.shakeAt(ground, GREAT_SHAKE, show.precious);
}

/** Answers the seconds for which the show still has something to draw. */
export function impact(fx: AbilityFxLayer, show: Sequence): number {
  const { spec, at, tier } = show;
  const { power, color, accent, linger = 0, impact: { flipbook, focused, trail } = {} } = spec;
  if (show.missed) return SECONDS.emblem;
  const palette = PALETTES[spec.palette];
  const soft = isSoftSpell(spec);
  const strong = isEmphasisedSpell(spec);
  const focus = focused ? FOCUS : 1;
  sound(fx, show, 'impact', at);
  drawRings(fx, show, strong, focus);
  drawParticles(fx, show, strong);
  drawLights(fx, show, strong);
  runMotifs(fx, show, 'impact');
  // How far he reached matters to who cast it. From forty players it would be a tangle.
  if (spec.reach && show.precious)
    fx.reaches.spawn(findFeet(fx, show, show.casterId), spec.radius ?? 0, spec.reach, color);
  if (trail) fx.ribbons.spawnSlashStyled(at, accent, trail, slashScale(show));
  fx.countPrimitive(spec.id, 4);
  if (tier > 0) return figureSeconds(show);

  if (flipbook ?? !soft) {
    const size = power * focus * (strong ? 2 * emphasisTuning.flipbook : 2.5);
    fx.flipbooks.spawn(at, size, color, spec.finisher ? 1.9 : 1.6, palette.flipbook);
    if (strong)
      fx.flipbooks.spawn(at, 0.85 * size, accent, 1.3, palette.flipbook, emphasisTuning.flipbook2Delay).opacity *= 0.35;
  }
  if (spec.decal || (!soft && linger >= 1.5)) {
    const radius = isArea(show) ? 0.7 * (spec.radius ?? 3) : 1.5 * power * (strong ? 1.4 : 1);
    fx.decals.spawn(at, radius, color, spec.decal ?? palette.decal, Math.min(6, 2.9 + 1.4 * linger));
  }
  const { pillarR, pillarH, pillarDur } = emphasisTuning;
  if (spec.finisher) fx.pillars.spawn(findFeet(fx, show), pillarR * power, pillarH, color, pillarDur).encloses = true;
  else if (spec.great) drawGreatness(fx, show);
  const wideNova = spec.archetype === 'nova' && (spec.radius ?? 5) >= NOVA_REACH;
  if (spec.screenFx ?? (strong || spec.finisher || wideNova)) {
    const ripple = spec.finisher ? 1 : strong ? 0.6 : 0.4;
    fx.screenFxAt(at, spec.finisher ? emphasisTuning.finisherShake : emphasisTuning.impactShake, ripple, show.precious);
  }
  if (spec.spirit && fx.spirits?.spiritAt(show))
    fx.host.abilityAudio?.('spirit', spec.id, at, { name: spec.spirit.model });
  fx.countPrimitive(spec.id, 2);
  if (strong)
    show.afterglowSpan = spec.archetype === 'strike' ? emphasisTuning.strikeAfterglowDur : emphasisTuning.afterglowDur;
  show.afterglowAt = show.age + emphasisTuning.afterglowEvery;
  return Math.max(show.afterglowSpan, figureSeconds(show));
}

const slashScale = ({ spec, girth, tier }: Sequence): number =>
  isEmphasisedSpell(spec) && tier === 0 ? emphasisTuning.strikeArc : 1.2 * girth * Math.sqrt(spec.power);

export function swing(fx: AbilityFxLayer, show: Sequence): void {
  const { spec, at, swings } = show;
  const { arc = 'horizontal', groundSlam, bleed } = spec.strike ?? {};
  if (arc === 'wire') {
    wireContact(fx, show);
    return;
  }
  fx.ribbons.spawnSlashStyled(at, swings % 2 ? spec.accent : spec.color, arc, slashScale(show), swings % 2 ? -1 : 1);
  fx.countPrimitive(spec.id, 1);
  if (show.missed) return;
  fx.emitter.spray(FLASH, at, spec);
  if (swings > 0) fx.burstAt(at, spec, 10, 1, 'sparks');
  if (bleed) fx.burstAt(at, spec, 12, 1, 'blood');
  if (groundSlam) slamGround(fx, show, 2.8);
}

/** It runs from hand to hand, and closes on the throat. */
function wireContact(fx: AbilityFxLayer, show: Sequence): void {
  const { spec, at, casterId, subjectId, missed } = show;
  if (!fx.host.anchorOf(subjectId, WIRE.throat, throat)) throat.copy(at);
  for (const hand of HANDS)
    if (fx.host.handOf(casterId, hand, point))
      fx.ribbons.spawnBoltPoints(point, throat, WIRE.glint, WIRE.seconds, WIRE.width, 0);
  fx.ribbons.spawnSlashStyled(throat, spec.color, 'wire', slashScale(show));
  fx.countPrimitive(spec.id, 3);
  if (missed) return;
  fx.burstAt(throat, lookOf(WIRE.glint), 6, 0.35, 'sparks');
  fx.burstAt(throat, lookOf(WIRE.breath), 3, 0.25, 'smoke');
  if (spec.strike?.bleed) fx.burstAt(throat, spec, 8, 0.6, 'blood');
}

function slamGround(fx: AbilityFxLayer, show: Sequence, radius: number): void {
  const { spec, tier } = show;
  const ground = findFeet(fx, show);
  fx.rings.spawn(ground, radius, 0.6, spec.color, 1.9);
  fx.burstAt(ground, spec, 12, 0.8, 'debris');
  if (tier > 0) return;
  fx.decals.spawn(ground, 0.6 * radius, spec.color, 'crack', 3);
  fx.shakeAt(ground, emphasisTuning.impactShake, show.precious);
}

/** What is drawn anew in each frame of a show. */
export function drawTransients(fx: AbilityFxLayer, show: Sequence): void {
  const { spec, age, subjectId } = show;
  if (leavesTheHand(show)) drawReleaseFlash(fx, show);
  if (!show.impactDone || show.missed) return;
  const since = age - show.impactAt;
  if (since < show.afterglowSpan) drawAfterglow(fx, show, 1 - since / show.afterglowSpan);
  drawFigure(fx, show);
  if (
    spec.emblem &&
    spec.emblem !== spec.figure?.[1] &&
    since < SECONDS.emblem &&
    subjectId >= 0 &&
    fx.host.anchorOf(subjectId, 1, point)
  ) {
    // It springs up a little too large, settles, and floats off.
    const size = 0.45 * Math.min(since / 0.08, 1 + 0.25 * Math.exp(-8 * (since - 0.1)));
    const alpha = readAlpha(since) * Math.min(1, (SECONDS.emblem - since) / 0.35);
    const y = point.y + 0.35 + 0.3 * since;
    fx.overlay.push(point.x, y, point.z, spec.color, 1.8 * size, 'glowSoft', 0.7 * alpha, 0.7);
    fx.overlay.push(point.x, y, point.z, spec.accent, size, spec.emblem, alpha, 1.6);
  }
  if (show.gavelAt <= age) drawFall(fx, show);
}

function drawReleaseFlash(fx: AbilityFxLayer, { spec, age, releaseAt, casterId, tier }: Sequence): void {
  const strong = isEmphasisedSpell(spec) && tier === 0;
  const flash = (age - releaseAt) / (strong ? emphasisTuning.releaseDur : SECONDS.releaseFlash);
  if (flash >= 1 || !fx.host.handOf(casterId, 'right', point)) return;
  const { x, y, z } = point;
  fx.overlay.setBack = BEHIND_BODY;
  const size = (0.6 + 1.1 * flash) * spec.power * (strong ? emphasisTuning.releaseStar : 1);
  fx.overlay.push(x, y, z, spec.color, size, 'flash', (1 - flash) * (strong ? 0.6 : 1), 2);
  const out = (0.4 + 2.4 * flash) * spec.power;
  for (let k = 0; strong && k < emphasisTuning.releaseFilaments; k++) {
    const angle = (FULL_TURN * k) / emphasisTuning.releaseFilaments + 0.7 * casterId;
    point.set(out * Math.cos(angle), 0.65 * Math.sin(2.7 * angle + k), out * Math.sin(angle));
    fx.overlay.push(x + point.x, y + point.y, z + point.z, spec.accent, 0.8, 'trace', 1 - flash, 2, 0, point);
  }
  fx.overlay.setBack = 0;
}

/** The place of a heavy blow smoulders, and throbs as it cools. `left` runs from 1 to 0. */
function drawAfterglow(fx: AbilityFxLayer, show: Sequence, left: number): void {
  const { spec, at } = show;
  const { afterglowSize } = emphasisTuning;
  const ground = feet.set(at.x, fx.host.groundAt(at.x, at.z, undefined, at.y) + 0.3, at.z);
  fx.overlay.push(at.x, ground.y, at.z, spec.color, afterglowSize * (0.7 + 0.5 * left), 'glowSoft', 0.4 * left, 1.3);
  for (let k = 0; k < 4; k++) {
    const angle = (fx.reducedMotion ? 0 : 0.6 * fx.time) + (FULL_TURN * k) / 4;
    const [x, z] = [at.x + 1.65 * Math.cos(angle), at.z + 1.65 * Math.sin(angle)];
    fx.overlay.push(x, ground.y + 0.1, z, spec.accent, 0.5, 'glowCore', 0.6 * left, 1.4);
  }
  if (show.age < show.afterglowAt) return;
  show.afterglowAt = show.age + emphasisTuning.afterglowEvery;
  fx.burstAt(ground, spec, 7, 0.55, 'embers');
  fx.pulseLight(ground, spec, 4.5 * left, 0.55, emphasisTuning.lightRange);
  fx.rings.spawn(ground, 3.2, 0.5, spec.color, 1.3).opacity = 0.45 * left;
  for (let k = 0; k < 2 && (spec.palette === 'storm' || spec.palette === 'arcane'); k++) {
    const [angle, reach] = [FULL_TURN * Math.random(), between(0.6, 2.3)];
    point.set(at.x + reach * Math.cos(angle), 0, at.z + reach * Math.sin(angle));
    point.y = fx.host.groundAt(point.x, point.z) + 0.1;
    fx.ribbons.spawnBoltPoints(ground, point, spec.color, 0.22, 0.07, 1.1);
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
