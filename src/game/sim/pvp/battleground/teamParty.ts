// A team fights as one party, so that its frames and heals are there from the start. It parts again afterwards.
import type { FieldTeam } from '../../../content/contests/battleground';
import type { Id } from '../../../content/shared/constants';
import { announceLootSettings } from '../../groups/lootMethod';
import {
  admitMembers,
  formDungeonFinderGroup,
  foundParty,
  type GroupUnit,
  removeFromParty,
} from '../../groups/membership';
import { groupMessages } from '../../groups/messages';
import { type PartyRecord, partyOf } from '../../groups/party';
import type { WorldContext } from '../../world/worldContext';
import type { BattlegroundMatch } from './match';

const unitOfParty = ({ id, leader, members }: PartyRecord): GroupUnit => ({
  partyId: id,
  leaderPid: leader,
  members: [...members],
});
const unitOfOne = (pid: Id): GroupUnit => ({ partyId: null, leaderPid: pid, members: [pid] });

/** Notes whom the match has put into a party, and must take out of it again, and which parties it broke up for that. */
export function formBattlegroundParty(ctx: WorldContext, match: BattlegroundMatch, which: FieldTeam): void {
  const team = match.teams[which];
  const units: GroupUnit[] = [];
  const parties: PartyRecord[] = [];
  for (const pid of team) {
    const party = partyOf(ctx, pid);
    if (party?.members.every((member) => team.includes(member))) {
      if (parties.includes(party)) continue;
      units.push(unitOfParty(party));
      parties.push(party);
      continue;
    }
    if (party) removeFromParty(ctx, pid, groupMessages.hasLeft);
    units.push(unitOfOne(pid));
  }
  const formed = units.length < 2 ? null : formDungeonFinderGroup(ctx, units, { raid: false });
  if (!formed) return;
  const base = units.find(({ partyId }) => partyId !== null);
  for (const pid of team) if (!base?.members.includes(pid)) match.autoPartyPids.set(pid, formed);
  match.brokenParties.push(...parties.slice(1));
}

/** Friends leave the field as the party that they came as. */
function reunite(ctx: WorldContext, match: BattlegroundMatch, former: PartyRecord): void {
  const fighters = match.teams.flat();
  const isFree = (pid: Id) => fighters.includes(pid) && !partyOf(ctx, pid) && !(ctx.resolve(pid)?.meta.leaving ?? true);
  const here = former.members.filter(isFree);
  if (here.length < 2) return;
  const leader = here.includes(former.leader) ? former.leader : here[0];
  const { lootStrategies, dungeonDifficulty } = former;
  const party = Object.assign(foundParty(ctx, leader), { lootStrategies, dungeonDifficulty });
  admitMembers(
    ctx,
    party,
    here.filter((pid) => pid !== leader),
  );
  announceLootSettings(ctx, party);
}

export function partTeams(ctx: WorldContext, match: BattlegroundMatch): void {
  for (const pid of match.teams.flat()) partFromTeam(ctx, match, pid);
  for (const party of match.brokenParties) reunite(ctx, match, party);
}

export function joinBackfillParty(ctx: WorldContext, match: BattlegroundMatch, team: FieldTeam, pid: Id): void {
  const mates = match.teams[team].filter((other) => other !== pid);
  const host = mates.find((mate) => partyOf(ctx, mate));
  const party = host === undefined ? null : partyOf(ctx, host);
  if (host === undefined || !party || party.members.includes(pid)) return;
  for (const member of [...party.members])
    if (!mates.includes(member) && match.autoPartyPids.has(member)) removeFromParty(ctx, member, groupMessages.hasLeft);
  const left = partyOf(ctx, host);
  if (!left) return;
  if (partyOf(ctx, pid)) removeFromParty(ctx, pid, groupMessages.hasLeft);
  const joined = formDungeonFinderGroup(ctx, [unitOfParty(left), unitOfOne(pid)], { raid: false });
  if (joined) match.autoPartyPids.set(pid, joined);
}

/** Unless he has found himself another party meanwhile. */
export function partFromTeam(ctx: WorldContext, match: BattlegroundMatch, pid: Id): void {
  const party = match.autoPartyPids.get(pid);
  match.autoPartyPids.delete(pid);
  if (party && partyOf(ctx, pid) === party) removeFromParty(ctx, pid, groupMessages.hasLeft);
}
