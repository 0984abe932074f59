// What joins a caster to his victim while he channels. It swells as the channel goes on.
import { Color } from 'three';
import type { Id } from '../../game/content/shared/constants';
import type { AbilityFxLayer } from './abilityFxLayer';
import { between, jitter } from './chance';
import { TAPERS, vectors } from './draw/shapeBatch';
import type { Spray } from './vfxEmitter';
import type { SpellVisual } from './visuals/spellVisual';

/** By the last tick a beam is this much wider. */
const GROWTH = 0.8;
const JET = { water: 0x42bfe8, core: 0xc5f7ff, bubble: 0xd5f8ff, drop: 0x91eaff, perSecond: 36, bubbleShare: 0.38 };
const SPLASH: Spray = {
  count: 45,
  sprites: ['drop', 'ring', 'glowCore'],
  tones: [
    [JET.bubble, 1.4],
    [JET.water, 1.6],
  ],
  out: [1, 3.2],
  up: [0.5, 3.5],
  gravity: 9,
  size: [0.2, 0.45],
  life: [0.35, 0.65],
};

const [hand, victim, point, flow] = vectors(4);
const strand = vectors(24);
const tint = new Color();

function layStrand(sway: number, run: number): void {
  for (let k = 0; k < strand.length; k++) {
    const along = k / (strand.length - 1);
    strand[k].lerpVectors(hand, victim, along).y += sway * Math.sin(Math.PI * along) * Math.sin(14 * along + run);
  }
}

/** A body of water round a bright core, with bubbles along it and a splash where it strikes. */
function drawJet(fx: AbilityFxLayer, spec: SpellVisual, time: number, dt: number): void {
  const { strips, emitter } = fx;
  layStrand(0.06, -22 * time);
  strips.brush('ribbon', JET.water, 1.4, 0.85).strip(strand, strand.length, 0.95, TAPERS.blunt);
  strips.brush('ribbon', JET.core, 1.4, 0.9, 0.6, 0.5).strip(strand, strand.length, 0.3, TAPERS.blunt);
  flow.subVectors(victim, hand).setLength(1.1);
  for (let k = emitter.emitCount(JET.perSecond, dt); k > 0; k--) {
    const bubble = Math.random() < JET.bubbleShare;
    point.lerpVectors(hand, victim, Math.random()).y += jitter(0.07);
    tint.setHex(bubble ? JET.bubble : JET.drop).multiplyScalar(1.4);
    const [vx, vy, vz] = [flow.x + jitter(0.175), between(0.35, 0.95), flow.z + jitter(0.175)];
    if (bubble) emitter.spawn(point, vx, vy, vz, tint, between(0.28, 0.5), 0.65, -0.15, 'ring');
    else emitter.spawn(point, vx, vy, vz, tint, between(0.18, 0.32), 0.28, -0.15, 'glowCore');
  }
  emitter.stream(SPLASH, victim, spec, dt);
}

/** `progress` runs from 0 to 1 over the channel. */
export function drawChannel(
  fx: AbilityFxLayer,
  casterId: Id,
  targetId: Id,
  spec: SpellVisual,
  progress: number,
  dt: number,
): void {
  const { host, strips } = fx;
  if (casterId === targetId || !host.handOf(casterId, 'right', hand) || !host.anchorOf(targetId, 0.55, victim)) return;
  const time = fx.reducedMotion ? 0 : fx.time;
  if (spec.beam?.jet) {
    drawJet(fx, spec, time, dt);
    return;
  }
  // Two strands that wind about each other.
  for (let side = -1; side <= 1; side += 2) {
    layStrand(0.25 * side, time * (spec.beam?.drain ? 7 : -7));
    strips.brush('ribbon', side < 0 ? spec.color : spec.accent, 1.6, 1, 0.5, 0.3);
    strips.strip(strand, strand.length, 0.22 * (1 + GROWTH * progress), TAPERS.blunt);
  }
}

interface BeamChannel {
  abilityId: string;
  ticks: number;
  overAt: number;
}

/** Counts each caster's ticks, so that every one is greater than the last, and the last closes with the spell's show. */
export class BeamChannels {
  private readonly channels = new Map<Id, BeamChannel>();

  /** Answers which tick of its channel this is, from 1. */
  count(
    casterId: Id,
    abilityId: string,
    { duration, ticks }: { duration: number; ticks: number },
    now: number,
  ): number {
    for (const [id, { overAt }] of this.channels) if (now > overAt) this.channels.delete(id);
    const before = this.channels.get(casterId);
    const tick = before?.abilityId === abilityId && before.ticks < ticks ? before.ticks + 1 : 1;
    this.channels.set(casterId, { abilityId, ticks: tick, overAt: now + (1.9 * duration) / ticks + 0.25 });
    return tick;
  }
}

export function beamChannelTick(fx: AbilityFxLayer, casterId: Id, targetId: Id, spec: SpellVisual, tick: number): void {
  if (!fx.host.anchorOf(targetId, 0.55, point)) return;
  const drain = spec.beam?.drain;
  if (drain) {
    fx.burstAt(point, spec, 4, 0.5, 'blood');
    fx.siphon(targetId, casterId, spec, 14);
    fx.host.anchorOf(casterId, 0.55, point);
  }
  fx.burstAt(point, spec, 4 + 2 * tick, 0.6 + 0.15 * tick, drain ? 'embers' : 'sparks');
  fx.pulseLight(point, spec, 1.5 + 0.5 * tick, 0.25);
  fx.countPrimitive(spec.id, 2, 1);
}
