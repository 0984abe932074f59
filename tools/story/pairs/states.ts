// What one may be in the midst of, how a player gets into it, and how one tells that he is.
import { delveDefs } from '../../../src/game/content/instances/delves/delveDefs';
import { dungeonDefs } from '../../../src/game/content/instances/dungeonDefs';
import { raceStart } from '../../../src/game/content/zones/thornpeak/stables';
import { applyAura } from '../../../src/game/sim/auras/applyAura';
import { handleDeath } from '../../../src/game/sim/combat/handleDeath';
import { instanceAt } from '../../../src/game/sim/instances/copies';
import { enterDungeonDoor } from '../../../src/game/sim/instances/doors';
import { enterRift } from '../../../src/game/sim/instances/rifts/entering';
import { startArenaMatch } from '../../../src/game/sim/pvp/arena/matches';
import { startBattleground } from '../../../src/game/sim/pvp/battleground/entering';
import { run } from '../../../src/game/sim/world/testWorld';
import { kal7States } from './kal7States';
import { type Pair, shore } from './pairing';
import { partyStates } from './partyStates';
import { petStates } from './petStates';
import { casting, type State } from './state';
import { taskStates } from './taskStates';

/**
 * Goes by the aura's kind, not its id, so it doesn't matter which ability put it there.
 */
const has = ({ unit }: Pair, kind: string) => unit.auras.some((aura) => aura.kind === kind);
/**
 * Builds a state out of one aura, laid on him directly with his friend as the source. It lasts 3
 * seconds, so it has to be looked at before then.
 */
const control = (kind: 'fear' | 'polymorph' | 'stun'): State => ({
  befalls: true,
  begin: ({ world, unit, friend }) =>
    applyAura(world.ctx, unit, {
      id: kind,
      name: kind,
      kind,
      value: 1,
      duration: 3,
      remaining: 3,
      school: 'shadow',
      sourceId: friend.pid,
    }),
  holds: (pair) => has(pair, kind),
});

const COUNTERS = { x: 2, z: -1 };
const ROD = 'silverstream_fishing_rod';
/** Over the counter goes what he may just be using. */
const errand = (act: (pair: Pair) => unknown, itemId = ROD): State => ({
  place: COUNTERS,
  begin: act,
  // True once no entry of the item is left in his inventory, wherever it went. An inventory with
  // no entries at all passes too.
  holds: ({ record }) => record.inventory.every((entry) => entry.itemId !== itemId),
});

/**
 * `satisfies` checks every entry against `State` but keeps the exact names as keys. The tables
 * spread in at the end would replace an entry of the same name, so names must differ across all of
 * them.
 */
export const states = {
  riding: {
    toggle: 'mount',
    begin: ({ seat }) => seat.toggleMounted(),
    takes: 1.6,
    // An empty key means he is on foot. This is the same press as in 'calling a mount', only
    // looked at 1.6 seconds later, when the call is over.
    holds: ({ unit }) => unit.mountKey !== '',
  },
  'calling a mount': {
    toggle: 'mount',
    begin: ({ seat }) => seat.toggleMounted(),
    holds: ({ unit }) => unit.mountCastRemaining > 0,
  },
  'a bear': {
    game: 'classic',
    cls: 'druid',
    toggle: 'bear',
    begin: ({ seat }) => seat.castAbility('bear_form'),
    holds: (pair) => has(pair, 'form_bear'),
  },
  sneaking: {
    game: 'classic',
    cls: 'druid',
    toggle: 'prowl',
    // The form is cast only if he lacks it, as pressing again could take him out of it. The 1.6
    // seconds in between let the first cast pass before he prowls.
    begin(pair) {
      if (!has(pair, 'form_cat')) pair.seat.castAbility('cat_form');
      run(pair.world, 1.6);
      pair.seat.castAbility('prowl');
    },
    holds: ({ unit }) => unit.stealthed,
  },
  fishing: {
    place: shore,
    begin: ({ seat }) => seat.useItem('silverstream_fishing_rod'),
    // Begun by using an item, yet it shows as a cast under the name 'fishing'.
    holds: (pair) => casting(pair, 'fishing'),
  },
  gathering: {
    place: { x: 2, z: 1 },
    begin: ({ seat }) => seat.harvestNode('herb_meadow'),
    holds: (pair) => casting(pair, 'gathering'),
  },
  casting: {
    game: 'classic',
    cls: 'druid',
    begin: ({ seat }) => seat.castAbility('healing_touch'),
    holds: (pair) => casting(pair, 'healing_touch'),
  },
  channelling: {
    game: 'classic',
    cls: 'druid',
    // Aimed at the ground 5 away from him along x, so it needs no target.
    begin: ({ seat, unit }) => seat.castAbilityAt('hurricane', { x: unit.pos.x + 5, z: unit.pos.z }),
    holds: (pair) => casting(pair, 'hurricane'),
  },
  eating: {
    begin({ seat, unit }) {
      // One point of health is taken so that the bread has something to restore.
      unit.hp--;
      seat.useItem('baked_bread');
    },
    holds: ({ unit }) => unit.eating !== null,
  },
  trading: {
    // The request has to come first, since accepting answers it. What the acceptance returns is
    // passed on to the caller.
    begin({ seat, friend, pid }) {
      friend.seat.tradeRequest(pid);
      return seat.tradeAccept();
    },
    holds: ({ world, pid }) => world.ctx.trades.has(pid),
  },
  duelling: {
    // Asked and answered like a trade, but given 3.5 seconds before it is checked.
    begin({ seat, friend, pid }) {
      friend.seat.duelRequest(pid);
      return seat.duelAccept();
    },
    takes: 3.5,
    holds: ({ world, pid }) => world.ctx.duels.has(pid),
  },
  dead: {
    befalls: true,
    // The short circuit keeps a dead man from dying a second time.
    begin: ({ world, unit }) => unit.dead || handleDeath(world.ctx, unit, null),
    // A ghost is excluded, which keeps this apart from 'a spirit'.
    holds: ({ unit }) => unit.dead && !unit.ghost,
  },
  'a spirit': {
    befalls: true,
    // Only the dead can release, so he dies first if he is still alive.
    begin({ world, unit, seat }) {
      if (!unit.dead) handleDeath(world.ctx, unit, null);
      seat.releaseSpirit();
    },
    holds: ({ unit }) => unit.ghost,
  },
  'waiting for a dungeon': {
    game: 'classic',
    begin({ seat }) {
      // The role is set before he joins, so that the queue finds him with one.
      seat.dungeonFinderSetRoles(['dps']);
      return seat.dungeonFinderQueueJoin(['hollow_crypt_heroic']);
    },
    holds: ({ world, pid }) => world.ctx.dungeonFinder.unitByPid.has(pid),
  },
  'waiting for the arena': {
    begin: ({ seat }) => seat.arenaQueueJoin('1v1'),
    holds: ({ world, pid }) => world.ctx.arenaQueue1v1.includes(pid),
  },
  'waiting for the battleground': {
    begin: ({ seat }) => seat.bgQueueJoin(),
    // The queue holds groups, so he is looked for among the members of each.
    holds: ({ world, pid }) => world.ctx.bgQueue.some(({ pids }) => pids.includes(pid)),
  },
  'waiting for the ball game': {
    begin: ({ seat }) => seat.vcupQueueJoin(2, 'vale', 'allrounder', false),
    // There are several queues, and he may be in any of them. Without a `vcup` the empty object
    // stands in, and the answer is false.
    holds: ({ world, pid }) =>
      Object.values(world.ctx.vcup?.queues ?? {}).some((queue) => queue.some(({ pids }) => pids.includes(pid))),
  },
  'waiting for cards': {
    place: { x: 0, z: -1 },
    begin: ({ seat }) => seat.joinCardDuelQueue(),
    holds: ({ world, pid }) => world.ctx.cardDuelQueue.includes(pid),
  },
  'at cards': {
    place: { x: 0, z: -1 },
    // His friend waits in the queue already when he joins, so the two can be matched.
    begin({ seat, friend }) {
      friend.seat.joinCardDuelQueue();
      return seat.joinCardDuelQueue();
    },
    holds: ({ world, pid }) => world.ctx.cardDuels.has(pid),
  },
  'in the arena': {
    befalls: true,
    // A lent fighter can only be sent to the queue here; for others the match starts at once,
    // without waiting.
    begin: ({ world: { ctx }, pid, friend, seat }) =>
      ctx.lentFighters.has(pid) ? seat.arenaQueueJoin('1v1') : startArenaMatch(ctx, '1v1', [pid], [friend.pid]),
    holds: ({ world, pid }) => world.ctx.arenaMatches.has(pid),
  },
  'in the battleground': {
    befalls: true,
    // Each makes up a team of his own, so his friend is on the other side.
    begin: ({ world: { ctx }, pid, friend, seat }) =>
      ctx.lentFighters.has(pid) ? seat.bgQueueJoin() : startBattleground(ctx, [[pid], [friend.pid]]),
    holds: ({ world, pid }) => world.ctx.bgMatches.has(pid),
  },
  'on the practice pitch': {
    begin: ({ seat }) => seat.vcupPracticeStart(1),
    holds: ({ world, pid }) => world.ctx.vcup?.seats.has(pid) === true,
  },
  'in a dungeon': {
    shared: true,
    // Walked into, and a corpse doesn't walk.
    befalls: true,
    place: dungeonDefs.hollow_crypt.doorPos,
    begin: ({ world, pid }) => enterDungeonDoor(world.ctx, pid, 'hollow_crypt'),
    // Two conditions together: some instance has been entered, and he himself is far out. At x =
    // 40 this is false even if his friend is inside.
    holds: ({ world, unit }) => world.ctx.instances.some(({ enteredBy }) => enteredBy.size > 0) && unit.pos.x > 1e5,
  },
  'in a castle': {
    shared: true,
    befalls: true,
    place: dungeonDefs.the_last_keep.doorPos,
    begin: ({ world, pid }) => enterDungeonDoor(world.ctx, pid, 'the_last_keep'),
    holds: ({ world, unit }) => instanceAt(world.ctx, unit.pos)?.dungeonId === 'the_last_keep',
  },
  'in a delve': {
    shared: true,
    place: Object.values(delveDefs)[0].doorPos,
    // Keys and values of one object come in the same order, so this id and the door above belong
    // to the same delve.
    begin: ({ seat }) => seat.enterDelve(Object.keys(delveDefs)[0], 'normal'),
    holds: ({ seat }) => seat.delveRun !== null,
  },
  'in a rift': {
    shared: true,
    // Walked into, and a corpse doesn't walk.
    befalls: true,
    // The seed is fixed, so each attempt asks for the same rift.
    begin: ({ world, pid }) => enterRift(world.ctx, pid, { seed: 5, baseLevel: 20 }),
    holds: ({ world, pid }) => world.ctx.riftInstances.some(({ memberIds }) => memberIds.has(pid)),
  },
  racing: {
    toggle: 'mount',
    place: raceStart,
    // The mount is toggled only if he is on foot, since the press would otherwise take him down.
    // The race is started after the 1.6 seconds that mounting takes.
    begin(pair) {
      if (!pair.unit.mountKey) pair.seat.toggleMounted();
      run(pair.world, 1.6);
      return pair.seat.startMountRace();
    },
    holds: ({ record }) => record.mountRace !== undefined,
  },
  'waiting to be freed': {
    begin: ({ seat }) => seat.unstuck(),
    holds: ({ record }) => record.pendingUnstuck !== undefined,
  },
  following: {
    // Goes through the chat command and finds the friend by name.
    begin: ({ seat, friend }) => seat.chat(`/follow ${friend.record.name}`),
    holds: ({ unit }) => unit.followTargetId !== null,
  },
  'in a party': {
    // His friend sends the invitation and so becomes the leader, as the grouped states expect it.
    begin({ seat, friend, pid }) {
      friend.seat.partyInvite(pid);
      return seat.partyAccept();
    },
    holds: ({ world, pid }) => world.ctx.party.partyByPid.has(pid),
  },
  'banking his rod': errand(({ seat }) => seat.bankDeposit(0)),
  'selling his rod': errand(({ seat }) => seat.sellItem(ROD)),
  'posting his reins': errand(
    ({ seat, friend }) => seat.mailSend(friend.record.name, 'Reins', '', 0, [{ itemId: 'reins_valorsteed', count: 1 }]),
    'reins_valorsteed',
  ),
  'listing his reins': errand(({ seat }) => seat.marketList('reins_valorsteed', 1, 100), 'reins_valorsteed'),
  afraid: control('fear'),
  bewitched: control('polymorph'),
  stunned: control('stun'),
  ...petStates,
  ...partyStates,
  ...taskStates,
  ...kal7States,
} satisfies Record<string, State>;
