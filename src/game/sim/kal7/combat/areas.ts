// Who else a skill reaches.
import type { Kal7SkillEffect } from '../../../content/kal7/skills/skill';
import { kal7Yards } from '../../../content/kal7/units';
import type { Id } from '../../../content/shared/constants';
import { distXZ, type Point } from '../../../content/shared/geometry';
import { isHostileTo } from '../../combat/relations';
import { partyOf } from '../../groups/party';
import { hasLineOfSight } from '../../movement/sight';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { isQuarrel } from './openWorldFights';

interface Found {
  unit: Entity;
  distance: number;
}

function nearest(found: Found[], count: number): Entity[] {
  found.sort((a, b) => a.distance - b.distance || a.unit.id - b.unit.id);
  return found.slice(0, count).map(({ unit }) => unit);
}

function isFoe(ctx: WorldContext, actor: Entity, unit: Entity): boolean {
  if (unit === actor || unit.dead || (unit.kind !== 'mob' && unit.kind !== 'player')) return false;
  return isHostileTo(ctx, actor, unit) && isQuarrel(ctx, actor, unit) && hasLineOfSight(ctx, actor, unit);
}

export function kal7NearbyHostiles(
  ctx: WorldContext,
  actor: Entity,
  centre: Point,
  radius: number,
  count: number,
  excludedId?: Id,
): Entity[] {
  const found: Found[] = [];
  ctx.grid.forEachInRadius(centre.x, centre.z, radius, (unit) => {
    if (unit.id === excludedId || !isFoe(ctx, actor, unit)) return;
    found.push({ unit, distance: distXZ(centre, unit.pos) });
  });
  return nearest(found, count);
}

/** The way from an attacker to his target, as a vector of length 1. */
function kal7AreaDirection(actor: Entity, target: Entity): Point {
  const distance = distXZ(actor.pos, target.pos);
  if (distance < 0.01) return { x: Math.sin(actor.facing), z: Math.cos(actor.facing) };
  return { x: (target.pos.x - actor.pos.x) / distance, z: (target.pos.z - actor.pos.z) / distance };
}

function areaCentre(actor: Entity, primary: Entity, spec: Kal7SkillEffect): Point {
  if (spec.areaOrigin === 'actor') return actor.pos;
  if (spec.areaOrigin !== 'forward') return primary.pos;
  const ahead = kal7Yards(spec.areaForwardOffsetPx ?? 0);
  const { x, z } = kal7AreaDirection(actor, primary);
  return { x: actor.pos.x + x * ahead, z: actor.pos.z + z * ahead };
}

/** Beside the primary target, nearest first. */
export function kal7AreaTargets(
  ctx: WorldContext,
  actor: Entity,
  primary: Entity,
  spec: Kal7SkillEffect,
  count: number,
): Entity[] {
  if (spec.areaShape !== 'frontal-strip') {
    const radius = kal7Yards(spec.areaRadiusPx ?? 0);
    return kal7NearbyHostiles(ctx, actor, areaCentre(actor, primary, spec), radius, count, primary.id);
  }
  const length = kal7Yards(spec.areaLengthPx ?? 0);
  const halfWidth = kal7Yards(spec.areaWidthPx ?? 0) / 2;
  const way = kal7AreaDirection(actor, primary);
  const found: Found[] = [];
  ctx.grid.forEachInRadius(actor.pos.x, actor.pos.z, Math.hypot(length, halfWidth), (unit) => {
    if (unit === primary || !isFoe(ctx, actor, unit)) return;
    const x = unit.pos.x - actor.pos.x;
    const z = unit.pos.z - actor.pos.z;
    const along = x * way.x + z * way.z;
    const across = Math.abs(x * way.z - z * way.x);
    if (along >= 0 && along <= length && across <= halfWidth) found.push({ unit, distance: Math.hypot(x, z) });
  });
  return nearest(found, count);
}

/** The actor and his group, in a raid only his own part of it. */
export function kal7PartyInRange(
  ctx: WorldContext,
  actor: Entity,
  { radiusYards, maxTargets }: { radiusYards: number; maxTargets: number },
): Entity[] {
  const reached = [actor];
  const most = Math.max(1, Math.floor(maxTargets));
  const party = partyOf(ctx, actor.id);
  const groupOf = (pid: Id): number => party?.raidGroups?.get(pid) ?? 1;
  for (const pid of party?.members ?? []) {
    if (reached.length >= most) break;
    const member = ctx.entities.get(pid);
    if (!member || member === actor || member.dead || member.kind !== 'player') continue;
    if (party?.raid && groupOf(pid) !== groupOf(actor.id)) continue;
    if (distXZ(actor.pos, member.pos) <= radiusYards && hasLineOfSight(ctx, actor, member)) reached.push(member);
  }
  return reached;
}
