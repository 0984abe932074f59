import type { Id } from '../../content/shared/constants';

export interface Assembly<Group> {
  teams: [Id[], Id[]];
  /** Those that are in them. */
  groups: Group[];
}

/** Two full teams, with no group torn apart; the largest are seated first. Balanced, the weaker team gets the next one. */
function assembleTeams<Group extends { pids: readonly Id[] }>(
  waiting: readonly Group[],
  teamSize: number,
  ratingOf: (pid: Id) => number,
  balanced: boolean,
): Assembly<Group> | null {
  const teams: Assembly<Group>['teams'] = [[], []];
  const ratings = [0, 0];
  const groups: Group[] = [];
  const choose = (size: number): 0 | 1 | null => {
    const fits = ([0, 1] as const).filter((team) => teams[team].length + size <= teamSize);
    if (fits.length < 2) return fits[0] ?? null;
    if (balanced && ratings[0] !== ratings[1]) return ratings[0] < ratings[1] ? 0 : 1;
    return teams[0].length <= teams[1].length ? 0 : 1;
  };
  for (const group of waiting.toSorted((a, b) => b.pids.length - a.pids.length)) {
    const team = choose(group.pids.length);
    if (team === null) continue;
    teams[team].push(...group.pids);
    for (const pid of group.pids) ratings[team] += ratingOf(pid);
    groups.push(group);
  }
  return teams.every(({ length }) => length === teamSize) ? { teams, groups } : null;
}

/** Balanced if there is a way, else in whatever way there is. */
export function assembleAnyhow<Group extends { pids: readonly Id[] }>(
  waiting: readonly Group[],
  teamSize: number,
  ratingOf: (pid: Id) => number,
): Assembly<Group> | null {
  return assembleTeams(waiting, teamSize, ratingOf, true) ?? assembleTeams(waiting, teamSize, ratingOf, false);
}
