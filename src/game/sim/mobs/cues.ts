// The small steps that all creature mechanics share: whom they reach, what they show, say and leave behind.
import type { AuraKind } from '../../content/abilities/auraKind';
import { LOG_COLORS } from '../../content/shared/colors';
import type { School } from '../../content/shared/constants';
import type { Point } from '../../content/shared/geometry';
import { fillPlaceholders } from '../../content/shared/placeholders';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { mobMessages } from './messages';

export interface NamedEffect {
  name: string;
  duration: number;
  school?: School;
}

export function playersAround(ctx: WorldContext, centre: Point, radius: number): Entity[] {
  const players: Entity[] = [];
  ctx.playerGrid.forEachInRadius(centre.x, centre.z, radius, (player) => {
    if (!player.dead) players.push(player);
  });
  return players;
}

/** The living wild mobs of its side, itself among them. */
export function alliesAround(ctx: WorldContext, mob: Entity, radius: number): Entity[] {
  const allies: Entity[] = [];
  ctx.grid.forEachInRadius(mob.pos.x, mob.pos.z, radius, (unit) => {
    if (unit.kind === 'mob' && !unit.dead && unit.ownerId === null && unit.hostile === mob.hostile) allies.push(unit);
  });
  return allies;
}

/** `ability` names the block of its template or the deed, for the picture to know what it is and how far it reaches. */
export function flash(ctx: WorldContext, mob: Entity, school: School, fx = 'nova', ability?: string): void {
  ctx.emit({ type: 'spellfx', sourceId: mob.id, targetId: mob.id, school, fx, ...(ability && { ability }) });
}

/** For what leaves no aura behind to be seen by. */
export function showMechanic(
  ctx: WorldContext,
  mob: Entity,
  on: Entity,
  block: { name: string; school?: School },
): void {
  const { name: ability, school = 'physical' } = block;
  ctx.emit({ type: 'spellfx', sourceId: mob.id, targetId: on.id, school, fx: 'mechanic', ability });
}

export function announce(ctx: WorldContext, mob: Entity, template: string, color: string, effect?: string): void {
  ctx.emit({ type: 'log', text: fillPlaceholders(template, { name: mob.name, effect }), color, entityId: mob.id });
}

/** With a banner and a sound, for what kills those who miss it. */
export function warnOfMechanic(ctx: WorldContext, { id, name }: Entity, effect: string): void {
  const text = fillPlaceholders(mobMessages.unleashes, { name, effect });
  ctx.emit({ type: 'log', text, color: LOG_COLORS.mechanic, entityId: id, telegraph: true });
}

export function announceMechanic(ctx: WorldContext, mob: Entity, name: string): void {
  if (!mob.template?.quietMechanics) announce(ctx, mob, mobMessages.unleashes, LOG_COLORS.mechanic, name);
}

export function mobAura(mob: Entity, id: string, kind: AuraKind, value: number, effect: NamedEffect): Aura {
  const { name, duration, school = 'physical' } = effect;
  return { id, name, kind, value, duration, remaining: duration, sourceId: mob.id, school };
}

export function mobDot(mob: Entity, id: string, burn: NamedEffect & { perTick: number; interval: number }): Aura {
  const aura = mobAura(mob, id, 'dot', Math.max(1, Math.round(burn.perTick)), burn);
  aura.tickInterval = burn.interval;
  aura.tickTimer = burn.interval;
  return aura;
}
