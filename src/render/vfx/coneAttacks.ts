// What a great creature does to all who stand before it: its breath, and the sweep of its claws.
import { Color, Vector3 } from 'three';
import type { MobMechanicBlocks } from '../../game/content/zones/mob';
import type { Entity } from '../../game/sim/world/entity';
import type { AbilityFxLayer } from './abilityFxLayer';
import { between, jitter } from './chance';
import { sectorBefore } from './ground/comingBlows';
import { PALETTES } from './visuals/palettes';
import type { SpellVisual } from './visuals/spellVisual';
import { lookupSpellVisualSpec, schoolVisual } from './visuals/visualDefs';

type ConeAttack = MobMechanicBlocks['breathCone' | 'arcCleave'];

const MOUTH_HEIGHT = 0.6; // of the body's
const JET = { flames: 90, seconds: 0.6, shortest: 0.25 };
/** Where along the cone the ground is left burnt, as shares of its range. */
const SCORCHES = [0.3, 0.55, 0.8];
const SCORCH_SECONDS = 4;
const WAVE_LEVEL = 4;

const mouth = new Vector3();
const tint = new Color();

const lookOf = ({ name }: ConeAttack): SpellVisual => lookupSpellVisualSpec(name) ?? schoolVisual('fire', 'nova');

/** A wave over the ground that the attack has covered. */
export function showSweep(fx: AbilityFxLayer, mob: Entity, attack: ConeAttack): void {
  fx.cones.wave(sectorBefore(mob, attack), attack.range, WAVE_LEVEL, lookOf(attack));
}

export function showBreath(fx: AbilityFxLayer, mob: Entity, breath: ConeAttack): void {
  const { pos, facing } = mob;
  const look = lookOf(breath);
  const halfArc = (breath.arcDeg * Math.PI) / 360;
  showSweep(fx, mob, breath);
  for (const share of SCORCHES) {
    const out = share * breath.range;
    const at = { x: pos.x + out * Math.sin(facing), y: pos.y, z: pos.z + out * Math.cos(facing) };
    fx.decals.spawn(at, 0.8 * out * Math.sin(halfArc), look.color, look.decal ?? 'char', SCORCH_SECONDS);
  }
  if (!fx.host.anchorOf(mob.id, MOUTH_HEIGHT, mouth)) return;
  // Each flame comes down on a point of the cone as it dies.
  for (let k = fx.emitter.scaledCount(JET.flames); k > 0; k--) {
    const heading = facing + jitter(halfArc);
    const share = between(JET.shortest, 1);
    const [dx, dz] = [share * breath.range * Math.sin(heading), share * breath.range * Math.cos(heading)];
    const dy = fx.host.groundAt(pos.x + dx, pos.z + dz) + 1 - mouth.y;
    const life = JET.seconds * between(0.7, 1.2);
    tint.setHex(k % 3 ? look.color : look.accent).multiplyScalar(1.6);
    fx.emitter.spawn(mouth, dx / life, dy / life, dz / life, tint, 0.8 + 1.4 * share, life, 0, look.mote);
  }
  fx.host.lightPulse(mouth, PALETTES[look.palette].school, 12, JET.seconds, breath.range);
  fx.host.abilityAudio?.('impact', look.id, mouth);
}
