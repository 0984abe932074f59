import type { Id } from '../../content/shared/constants';
import type { WorldContext } from '../world/worldContext';
import { formDungeonFinderGroup } from './membership';
import { PARTY_SIZE, type PartyRecord } from './party';

/** These lone players as one group under the first of them, without the invitations. More than five make a raid. */
export function bandTogether(ctx: WorldContext, pids: readonly Id[] = [...ctx.players.keys()]): PartyRecord {
  const units = pids.map((pid) => ({ partyId: null, leaderPid: pid, members: [pid] }));
  const party = formDungeonFinderGroup(ctx, units, { raid: pids.length > PARTY_SIZE });
  if (!party) throw new Error(`the players ${pids.join(', ')} can't form a group`);
  return party;
}
