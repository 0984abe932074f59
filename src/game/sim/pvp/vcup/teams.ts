// Two sides made of those who wait, and of bots where people are missing.
import { type SportRole, sportRoles } from '../../../content/abilities/sport';
import type { NationId } from '../../../content/contests/crests';
import { type CupBracket, cupRole, KEEPER_BRACKET } from '../../../content/contests/vcup';
import type { Id } from '../../../content/shared/constants';
import type { WorldContext } from '../../world/worldContext';
import { spawnVcupBot } from './botSquad';
import type { VcupQueueUnit } from './match';

export interface CupTeam {
  pids: Id[];
  nation: NationId;
  roles: Map<Id, SportRole>;
  guilds: Map<Id, string>;
  bots: Set<Id>;
}

export interface PackedUnits {
  a: VcupQueueUnit[];
  b: VcupQueueUnit[];
}

const sizeOf = (units: readonly VcupQueueUnit[]): number => units.reduce((sum, { pids }) => sum + pids.length, 0);

/** In their order, each to the first side that has room for all of it. */
export function packUnits(units: readonly VcupQueueUnit[], bracket: CupBracket): PackedUnits {
  const a: VcupQueueUnit[] = [];
  const b: VcupQueueUnit[] = [];
  for (const unit of units) {
    const side = [a, b].find((taken) => sizeOf(taken) + unit.pids.length <= bracket);
    side?.push(unit);
  }
  return { a, b };
}

export const fillsBothSides = ({ a, b }: PackedUnits, bracket: CupBracket): boolean =>
  sizeOf(a) === bracket && sizeOf(b) === bracket;

/** It flies the banner of those who came first. */
export function teamOf(units: readonly VcupQueueUnit[], fallback: NationId): CupTeam {
  return {
    pids: units.flatMap(({ pids }) => [...pids]),
    nation: units[0]?.nation ?? fallback,
    roles: new Map(units.flatMap(({ roles }) => [...roles])),
    guilds: new Map(units.flatMap(({ guilds }) => [...guilds])),
    bots: new Set(),
  };
}

/** Of those who asked to keep goal only the first does; the others play wherever they are needed. */
export function balanceRoles({ pids, roles }: CupTeam, bracket: CupBracket): void {
  let hasKeeper = false;
  for (const pid of pids) {
    const role = cupRole(roles.get(pid) ?? 'allrounder', bracket);
    roles.set(pid, role === 'keeper' && hasKeeper ? 'allrounder' : role);
    hasKeeper ||= role === 'keeper';
  }
}

/** The first bot keeps goal where nobody asked to. */
export function fillWithBots(ctx: WorldContext, team: CupTeam, bracket: CupBracket, level: number): void {
  balanceRoles(team, bracket);
  const fieldRoles = sportRoles.filter((role) => role !== 'keeper');
  while (team.pids.length < bracket) {
    const needsKeeper = bracket >= KEEPER_BRACKET && ![...team.roles.values()].includes('keeper');
    const pid = spawnVcupBot(ctx, level);
    team.pids.push(pid);
    team.bots.add(pid);
    team.roles.set(pid, cupRole(needsKeeper ? 'keeper' : fieldRoles[team.pids.length % fieldRoles.length], bracket));
  }
}
