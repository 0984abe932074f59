// What burns, rolls and falls on a floor, whoever stands there.

import type { RiftFloor } from '../../../content/instances/rifts/riftFloor';
import { riftPoolAt } from '../../../content/instances/rifts/riftInterior';
import { LOG_COLORS } from '../../../content/shared/colors';
import { TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { MOVEMENT } from '../../../content/shared/movement';
import type { MobTemplate } from '../../../content/zones/mob';
import { cueAt } from '../../combat/cues';
import { type DamageOptions, dealDamage } from '../../combat/damage';
import { pushOutOfColliders } from '../../movement/colliders';
import { placeOnGround } from '../../movement/ground';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { ignoreDoorHere } from '../doors';
import { riftMessages as text } from './messages';
import { livingPresent, originOfRun, type RiftInstance, riftRunAt, tellPresent } from './run';
import { isLethalRank } from './scaling';

/** Shares of maximum health. */
const MOLTEN = { shallow: 0.06, deep: 0.12 };
const BOULDER = 0.07;
const BOULDER_GRACE = 1.2; // seconds
const KNOCKED_ASIDE = 2.4; // yards

type Harm = Pick<DamageOptions, 'school' | 'ability' | 'abilityId'>;
const MOLTEN_HARM: Harm = { school: 'fire', ability: text.moltenRift, abilityId: 'rift_hazard_molten' };
const BOULDER_HARM: Harm = { school: 'physical', ability: text.rollingBoulder, abilityId: 'rift_hazard_boulder' };
const DEATH_ZONE_HARM: Harm = { school: 'fire', ability: text.deathZone };

/** Nothing wards it off, and nothing makes it less. */
const certainDeath = (unit: Entity): number => unit.hp + unit.maxHp;

function hurt(ctx: WorldContext, unit: Entity, amount: number, harm: Harm): void {
  dealDamage(ctx, null, unit, amount, { ...harm, kind: 'hit', indirect: true, final: amount > unit.maxHp });
}

/** Once a second. */
export function riftMoltenDamage(ctx: WorldContext, run: RiftInstance, { hazards }: RiftFloor): void {
  if (hazards.length === 0) return;
  const origin = originOfRun(run);
  for (const unit of livingPresent(ctx, run)) {
    const depth = unit.jumping ? null : riftPoolAt(hazards, unit.pos.x - origin.x, unit.pos.z - origin.z);
    if (!depth) continue;
    const burn = Math.max(1, Math.round(unit.maxHp * MOLTEN[depth]));
    cueAt(ctx, unit.pos, 'fire', 'burst', { sfxKey: 'rift_lava_tick' });
    hurt(ctx, unit, isLethalRank(run.baseLevel) ? certainDeath(unit) : burn, MOLTEN_HARM);
  }
}

function knockAside(ctx: WorldContext, unit: Entity, boulder: Point): void {
  const side = unit.pos.x < boulder.x ? -1 : 1;
  const { x, z } = pushOutOfColliders(ctx.cfg.seed, unit.pos.x + side * KNOCKED_ASIDE, unit.pos.z, MOVEMENT.bodyRadius);
  placeOnGround(ctx, unit, x, z);
  ignoreDoorHere(ctx, unit);
}

export function updateRiftRollers(
  ctx: WorldContext,
  run: RiftInstance,
  { rollers }: RiftFloor,
  living: readonly Entity[],
): void {
  const origin = originOfRun(run);
  for (const [place, lane] of rollers.entries()) {
    const boulder = ctx.entities.get(run.rollerIds[place]);
    if (!boulder) continue;
    const { z0, z1, r, speed } = lane;
    let z = boulder.pos.z - origin.z + speed * TICK_SECONDS;
    if (z > z1) {
      z = z0 + (z - z1);
      // Back at the start, not rolling there.
      boulder.prevPos.z = origin.z + z;
    }
    boulder.pos.z = origin.z + z;
    boulder.pos.y = ctx.groundPos(boulder.pos.x, boulder.pos.z).y;
    for (const unit of living) {
      if (unit.dead || unit.jumping || distXZ(unit.pos, boulder.pos) > r + MOVEMENT.bodyRadius) continue;
      if (ctx.time < (run.boulderGrace.get(unit.id) ?? 0)) continue;
      run.boulderGrace.set(unit.id, ctx.time + BOULDER_GRACE);
      const blow = isLethalRank(run.baseLevel) ? certainDeath(unit) : Math.max(1, Math.round(unit.maxHp * BOULDER));
      knockAside(ctx, unit, boulder.pos);
      cueAt(ctx, unit.pos, 'physical', 'nova', { radius: 3, sfxKey: 'rift_boulder_impact' });
      hurt(ctx, unit, blow, BOULDER_HARM);
    }
  }
}

type DeathZoneBlock = NonNullable<MobTemplate['deathZoneCast']>;

/** Under one of the living, whoever it may be: it burns as long as the cast takes. Outside a rift there is none. */
export function layDeathZone(
  ctx: WorldContext,
  boss: Entity,
  { radius, castTime, detonateText }: DeathZoneBlock,
): void {
  const run = riftRunAt(ctx, boss.pos);
  const prey = run ? livingPresent(ctx, run) : [];
  if (!run || prey.length === 0) return;
  const { x, z } = ctx.rng.pick(prey).pos;
  run.bossDeathZones.push({ x, z, radius, remaining: castTime, total: castTime, bossId: boss.id, detonateText });
}

export function updateRiftDeathZones(ctx: WorldContext, run: RiftInstance): void {
  if (run.bossDeathZones.length === 0) return;
  run.bossDeathZones = run.bossDeathZones.filter((zone) => {
    const boss = ctx.entities.get(zone.bossId);
    // It goes with whoever laid it, and with his fight.
    if (!boss || boss.dead || !boss.inCombat) return false;
    zone.remaining -= TICK_SECONDS;
    if (zone.remaining > 0) return true;
    cueAt(ctx, zone, 'fire', 'nova', { radius: zone.radius });
    if (zone.detonateText) tellPresent(ctx, run, LOG_COLORS.danger, zone.detonateText);
    for (const unit of livingPresent(ctx, run)) {
      if (distXZ(unit.pos, zone) <= zone.radius) hurt(ctx, unit, certainDeath(unit), DEATH_ZONE_HARM);
    }
    return false;
  });
}
