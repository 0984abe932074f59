// What befalls him with others: a party that changes, goods that are rolled for, a contest that calls.
import type { Id } from '../../../src/game/content/shared/constants';
import { dealDamage } from '../../../src/game/sim/combat/damage';
import { proposalOf as finderProposalOf } from '../../../src/game/sim/finder/queue';
import { partyOf } from '../../../src/game/sim/groups/party';
import { makeRaid } from '../../../src/game/sim/groups/raid';
import { instanceAt } from '../../../src/game/sim/instances/copies';
import { enterDungeonDoor } from '../../../src/game/sim/instances/doors';
import { bossOf } from '../../../src/game/sim/instances/raid/encounterState';
import { takeCopy } from '../../../src/game/sim/items/bags';
import { bringPetsAlong } from '../../../src/game/sim/pets/savedPet';
import { startArenaMatch } from '../../../src/game/sim/pvp/arena/matches';
import { proposalOf, proposeBattleground } from '../../../src/game/sim/pvp/battleground/proposals';
import { startVcupMatch } from '../../../src/game/sim/pvp/vcup/matches';
import { teamOf } from '../../../src/game/sim/pvp/vcup/teams';
import { addMob, teleport } from '../../../src/game/sim/world/testWorld';
import { BLADE, type Pair } from './pairing';
import type { State } from './state';

/**
 * Names the door that is entered and the copy that `kingOf` accepts, so both have to keep using
 * the same id.
 */
const ARENA = 'nythraxis_boss_arena';
/**
 * Also used negated, by the states that end with him outside any party.
 */
const hasParty = ({ world, pid }: Pair) => partyOf(world.ctx, pid) !== null;

/** Both queue alone, and are set against each other. */
function offerBattle({ world: { ctx }, pid, friend }: Pair): void {
  // Does nothing for a lent fighter, or while a proposal for him stands. So 'taking up a battle',
  // begun while one is already offered, answers that one instead of making a second.
  if (ctx.lentFighters.has(pid) || proposalOf(ctx, pid)) return;
  const teams: [Id[], Id[]] = [[pid], [friend.pid]];
  proposeBattleground(ctx, { teams, groups: teams.map((pids) => ({ pids, waited: 0 })) }, 0);
}

/**
 * Writes the finder's records by hand instead of queueing: a unit for each of the two, then one
 * proposal over both units, then the event that tells each of them.
 */
function offerGroup(pair: Pair): void {
  const { ctx } = pair.world;
  const finder = ctx.dungeonFinder;
  const seekers = [pair.friend, pair];
  const pids = seekers.map(({ pid }) => pid);
  // One member who is in a party, already has a unit or is a lent fighter is enough to stop it.
  // This comes before any change, so neither of the two is left half entered.
  if (pids.some((member) => partyOf(ctx, member) || finder.unitByPid.has(member) || ctx.lentFighters.has(member)))
    return;
  for (const { seat } of seekers) seat.dungeonFinderSetRoles(['dps']);
  const activityId = 'hollow_crypt_heroic';
  // Each seeks alone, as the leader and sole member of his own unit. That is why the entry in
  // `unitByPid` can be keyed by `leaderPid`: with more members, the others would go unregistered.
  const units = pids.map((member) => ({
    id: finder.nextUnitId++,
    joinedAt: ctx.time,
    partyId: null,
    leaderPid: member,
    members: [member],
    activities: [activityId],
  }));
  for (const unit of units) finder.unitByPid.set(unit.leaderPid, unit);
  const roles = new Map(pids.map((member) => [member, 'dps' as const]));
  const id = finder.nextProposalId++;
  // Nobody has accepted yet, so both still have to respond. Offered at time 12, it expires at 42.
  finder.proposals.push({ id, activityId, units, roles, accepted: new Set(), expiresAt: ctx.time + 30 });
  for (const member of pids) ctx.emit({ type: 'dfProposal', pid: member });
}

/** Of two, who would have to be five. */
function callRaid({ world, pid }: Pair): void {
  // Without a party there is nothing to convert, and the call passes silently.
  const party = partyOf(world.ctx, pid);
  if (party) makeRaid(party);
}

/**
 * The order counts: the quest is marked done for both and their party made a raid before either
 * goes through the door, his friend first.
 */
function enterRaid(pair: Pair): void {
  const { world, pid, friend, record } = pair;
  for (const { questsDone } of [friend.record, record]) questsDone.add('q_nythraxis_bound_guardian');
  callRaid(pair);
  for (const member of [friend.pid, pid]) enterDungeonDoor(world.ctx, member, ARENA);
}
/**
 * Looks up the copy at his present position, so the answer changes as he moves. It is undefined
 * outside any copy and in a copy of another dungeon.
 */
const kingOf = ({ world: { ctx }, unit }: Pair) => {
  const copy = instanceAt(ctx, unit.pos);
  return copy?.dungeonId === ARENA ? bossOf(ctx, copy) : undefined;
};

export const partyStates = {
  'in his friend’s party': { grouped: true, befalls: true, begin: () => {}, holds: hasParty },
  'leaving his party': { grouped: true, begin: ({ seat }) => seat.partyLeave(), holds: (pair) => !hasParty(pair) },
  'thrown out of his party': {
    grouped: true,
    befalls: true,
    // His friend leads the party, so the kick comes from the friend's seat and names him.
    begin: ({ friend, pid }) => friend.seat.partyKick(pid),
    holds: (pair) => !hasParty(pair),
  },
  'left by his leader': {
    grouped: true,
    befalls: true,
    // The friend goes out of the world altogether, not just out of the party. He is prepared for
    // leaving while he is still there, and removed after that.
    begin: ({ world, friend }) => {
      world.preparePlayerLeave(friend.pid);
      world.removePlayer(friend.pid);
    },
    holds: (pair) => !hasParty(pair),
  },
  'in a raid': {
    grouped: true,
    befalls: true,
    begin: callRaid,
    holds: ({ world, pid }) => partyOf(world.ctx, pid)?.raid === true,
  },
  'no longer in a raid': {
    grouped: true,
    befalls: true,
    begin({ friend, world, pid }) {
      if (partyOf(world.ctx, pid)?.raid) friend.seat.convertRaidToParty();
    },
    // Compared with false on purpose: without a party the value is undefined, and a plain negation
    // would count that as a raid turned back.
    holds: ({ world, pid }) => partyOf(world.ctx, pid)?.raid === false,
  },
  'leading his party': {
    grouped: true,
    befalls: true,
    begin: ({ friend, pid }) => friend.seat.partyPromote(pid),
    holds: ({ world, pid }) => partyOf(world.ctx, pid)?.leader === pid,
  },
  'rolling for his blade': {
    grouped: true,
    befalls: true,
    // The blade on the corpse is his own: it is taken from his bags and laid into the loot, so the
    // roll adds no second one to the world. The loot is written after the kill and replaces
    // whatever the death left there.
    begin({ world, unit, record, seat, guests }) {
      const wolf = addMob(world, 'forest_wolf', unit.pos);
      guests.push(wolf.id);
      dealDamage(world.ctx, unit, wolf, 1e6, { school: 'fire' });
      // Leaves before his bags are touched if the wolf survived or he carries no blade. Otherwise
      // the blade could be taken with no corpse to hold it.
      if (!wolf.dead || !record.inventory.some(({ itemId }) => itemId === BLADE)) return;
      takeCopy(record, BLADE);
      wolf.loot = { copper: 0, items: [{ itemId: BLADE, count: 1 }] };
      wolf.lootable = true;
      seat.lootCorpse(wolf.id);
    },
    holds: ({ seat }) => seat.activeLootRolls().length > 0,
  },
  'in the raid': {
    grouped: true,
    befalls: true,
    begin: enterRaid,
    holds: (pair) => kingOf(pair) !== undefined,
  },
  'in the king’s fight': {
    grouped: true,
    befalls: true,
    // Asks for the king twice, since entering the raid may be what brings him within reach. If he
    // is still not found, the rest is skipped.
    begin(pair) {
      if (!kingOf(pair)) enterRaid(pair);
      const king = kingOf(pair);
      if (!king) return;
      // With both ends of the range at 0, the king's weapon contributes no damage of its own while
      // the fight is being looked at.
      king.weapon.min = king.weapon.max = 0;
      teleport(pair.world, pair.unit, king.pos);
      // The teleport is made for him alone, so his pets are fetched in a step of their own, before
      // the attack starts.
      bringPetsAlong(pair.world.ctx, pair.unit);
      pair.seat.targetEntity(king.id);
      pair.seat.startAutoAttack();
    },
    takes: 1,
    // Standing before the king is not enough, as 'in the raid' asks no more than that. Here the
    // king must also carry his encounter state, for which the attack gets one second.
    holds: (pair) => kingOf(pair)?.nythraxis !== undefined,
  },
  'offered a battle': {
    befalls: true,
    begin: offerBattle,
    holds: ({ world, pid }) => proposalOf(world.ctx, pid) !== undefined,
  },
  'taking up a battle': {
    befalls: true,
    // Both must say yes, the friend first. Once they have, the match is what counts and no longer
    // the proposal.
    begin(pair) {
      offerBattle(pair);
      for (const { seat } of [pair.friend, pair]) seat.bgRespond(true);
    },
    holds: ({ world, pid }) => world.ctx.bgMatches.has(pid),
  },
  'offered a group': {
    game: 'classic',
    befalls: true,
    begin: offerGroup,
    holds: ({ world, pid }) => finderProposalOf(world.ctx, pid) !== undefined,
  },
  'taking up a group': {
    game: 'classic',
    befalls: true,
    // If `offerGroup` declines, the answers are still sent, and go to whatever proposal may
    // already stand.
    begin(pair) {
      offerGroup(pair);
      for (const { seat } of [pair.friend, pair]) seat.dungeonFinderRespond(true);
    },
    holds: hasParty,
  },
  'called by the arena’s queue': {
    // The friend joins the same queue, which gives it the two players a 1v1 needs.
    begin({ seat, friend }) {
      for (const each of [seat, friend.seat]) each.arenaQueueJoin('1v1');
    },
    holds: ({ world, pid }) => world.ctx.arenaMatches.has(pid),
  },
  'in the Fiesta': {
    begin: ({ seat }) => seat.arenaQueueJoin('fiesta'),
    // The format is compared because `arenaMatches` holds matches of other kinds too, such as 1v1
    // and the maze.
    holds: ({ world, pid }) => world.ctx.arenaMatches.get(pid)?.format === 'fiesta',
  },
  'in the maze': {
    befalls: true,
    // A lent fighter goes by way of the queue, while anybody else is put straight into a match
    // against his friend.
    begin: ({ world: { ctx }, pid, friend, seat }) =>
      ctx.lentFighters.has(pid) ? seat.arenaQueueJoin('devu3') : startArenaMatch(ctx, 'devu3', [pid], [friend.pid]),
    holds: ({ world, pid }) => world.ctx.arenaMatches.get(pid)?.format === 'devu3',
  },
  'in the ball game': {
    befalls: true,
    begin({ world: { ctx }, pid, friend }) {
      if (ctx.lentFighters.has(pid)) return;
      // The team starts out empty and its `pids` are then overwritten, so he alone is one side and
      // his friend alone the other.
      const [a, b] = [pid, friend.pid].map((member) => ({ ...teamOf([], 'vale'), pids: [member] }));
      startVcupMatch(ctx, 3, a, b, { rated: true });
    },
    // Without any `vcup` the chain yields undefined, which the comparison turns into a plain
    // false.
    holds: ({ world, pid }) => world.ctx.vcup?.seats.has(pid) === true,
  },
} satisfies Record<string, State>;
