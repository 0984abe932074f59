// Who fills which role, and which of the waiting make a group. Pure: it is handed all that it needs.
import type { TalentRole } from '../../content/classes/talents';
import { type Composition, GROUP_ROLES } from '../../content/instances/finderActivities';
import type { Id } from '../../content/shared/constants';

const MOST_CANDIDATES = 24;
const SEARCH_STEPS = 20_000;

export interface RoleSeeker {
  pid: Id;
  roles: readonly TalentRole[];
}
export interface Candidate {
  seekers: readonly RoleSeeker[];
}

/** Whoever finds his roles taken asks their holders to move over, and they ask in turn. */
export function assignGroupRoles(
  members: readonly RoleSeeker[],
  composition: Composition,
): { assigned: Map<Id, TalentRole>; open: Composition } {
  const slots: Record<TalentRole, RoleSeeker[]> = { tank: [], healer: [], dps: [] };
  const assigned = new Map<Id, TalentRole>();
  const place = (member: RoleSeeker, visited: TalentRole[]): boolean =>
    GROUP_ROLES.some((role) => {
      if (!member.roles.includes(role) || visited.includes(role)) return false;
      visited.push(role);
      const holders = slots[role];
      const slot =
        holders.length < composition[role] ? holders.length : holders.findIndex((held) => place(held, visited));
      if (slot < 0) return false;
      holders[slot] = member;
      assigned.set(member.pid, role);
      return true;
    });
  for (const member of members) if (!assigned.has(member.pid)) place(member, []);
  const left = (role: TalentRole) => composition[role] - slots[role].length;
  return { assigned, open: { tank: left('tank'), healer: left('healer'), dps: left('dps') } };
}

/** Whether all of them find a place. Four dealers never do, however long they wait. */
export function fitTogether(members: readonly RoleSeeker[], composition: Composition): boolean {
  return assignGroupRoles(members, composition).assigned.size === members.length;
}

/** Whether they could fill every slot if parties might be split. Where they can't, no search is needed. */
export function coverRoles(candidates: readonly Candidate[], composition: Composition): boolean {
  const { open } = assignGroupRoles(
    candidates.flatMap(({ seekers }) => seekers),
    composition,
  );
  return GROUP_ROLES.every((role) => open[role] === 0);
}

/**
 * Of units that are alike, only as many as one group has room for. A search takes the oldest of them anyway, and the
 * rest would crowd out the tank and the healer who came after thirty dealers.
 */
export function shortlist<Unit extends Candidate>(waiting: readonly Unit[], composition: Composition): Unit[] {
  const taken = new Map<string, RoleSeeker[]>();
  return waiting.filter(({ seekers }) => {
    const kind = String(seekers.map(({ roles }) => roles.join('/')).sort());
    const together = [...(taken.get(kind) ?? []), ...seekers];
    const fit = fitTogether(together, composition);
    if (fit) taken.set(kind, together);
    return fit;
  });
}

/** A full group round the anchor, from the oldest of `waiting` who fit. */
export function tryAssemble<Unit extends Candidate>(
  waiting: readonly Unit[],
  anchor: Unit,
  composition: Composition,
): { units: Unit[]; roles: Map<Id, TalentRole> } | null {
  const others = waiting
    .slice(0, MOST_CANDIDATES)
    .filter((unit) => unit !== anchor)
    .slice(0, MOST_CANDIDATES - 1);
  if (!coverRoles([anchor, ...others], composition)) return null;
  const size = composition.tank + composition.healer + composition.dps;
  const membersFrom = others.map(() => 0);
  for (let i = others.length - 1; i >= 0; i--) membersFrom[i] = others[i].seekers.length + (membersFrom[i + 1] ?? 0);

  let steps = SEARCH_STEPS;
  const search = (units: Unit[], seekers: RoleSeeker[], from: number): ReturnType<typeof tryAssemble<Unit>> => {
    const { assigned } = assignGroupRoles(seekers, composition);
    // A fourth dealer stays one too many, whoever else is taken.
    if (assigned.size < seekers.length) return null;
    if (seekers.length === size) return { units, roles: assigned };
    for (let i = from; i < others.length && seekers.length + membersFrom[i] >= size && steps-- > 0; i++) {
      const unit = others[i];
      if (seekers.length + unit.seekers.length > size) continue;
      const found = search([...units, unit], [...seekers, ...unit.seekers], i + 1);
      if (found) return found;
    }
    return null;
  };
  return search([anchor], [...anchor.seekers], 0);
}
