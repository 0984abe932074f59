// Whatever one may be in the midst of, begun while one is in the midst of something else.
import { talentDefs } from '../../../src/game/content/classes/talentDefs';
import { countInStacks } from '../../../src/game/content/items/stacks';
import type { Id, PlayerClass } from '../../../src/game/content/shared/constants';
import { distXZ } from '../../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../../src/game/content/shared/moveInput';
import { npcDefs } from '../../../src/game/content/zones/allZones';
import { raceCourse } from '../../../src/game/content/zones/thornpeak/stables';
import { isDelveCompanion } from '../../../src/game/sim/instances/delves/companion';
import { kal7Rules } from '../../../src/game/sim/kal7/kal7Rules';
import { followsRoll } from '../../../src/game/sim/loot/rolls';
import { fishingPlaceAt } from '../../../src/game/sim/professions/testAngling';
import type { ProfileRules } from '../../../src/game/sim/profile/profileRules';
import { createVcupState } from '../../../src/game/sim/pvp/vcup/match';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { GameWorld } from '../../../src/game/sim/world/gameWorld';
import type { PlayerRecord } from '../../../src/game/sim/world/playerRecord';
import { run, TEST_GRAVEYARD, teleport, testWorld } from '../../../src/game/sim/world/testWorld';
import type { World } from '../../../src/game/sim/world/world';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';

const LAKE = { x: 0, z: 40, radius: 9 };
const NODE = { id: 'herb_meadow', zoneId: 'test_field', type: 'herb', pos: { x: 2, z: 0 }, level: 1, tier: 1 } as const;
export const BLADE = 'redbrook_blade';
/**
 * One of each goes to every player in equip, and goodsOf counts these and nothing else.
 */
const TREASURES = ['silverstream_fishing_rod', 'gathering_sickle', 'reins_valorsteed', BLADE];
/** The second game's mount that is ridden as the steed whose reins he carries. */
const COURSER = 'meadow-courser';
const BREAD = { itemId: 'baked_bread', count: 5 };
const PURSE = 5000; // copper
const PET_REACH = 60; // yards

export interface Player {
  world: World;
  pid: Id;
  seat: GameWorld;
  unit: Entity;
  record: PlayerRecord;
}

/** The one who does it all, and a friend who is never far. */
export interface Pair extends Player {
  friend: Player;
  /** Creatures that were called in for him, and go with him. */
  guests: Id[];
}

/** One field with whatever the states ask for. */
export function meadow(rules?: ProfileRules): World {
  // They stand in a row at z -3, from x 0 to 3, with the herb and the mailbox close by, so that no
  // state needs a long walk.
  const merchants = ['card_master', 'the_merchant', 'bursar_fernando', 'trader_wilkes'];
  const services = {
    stations: [],
    noticeboards: [],
    musterBoards: [],
    graveyards: [TEST_GRAVEYARD],
    mailboxes: [{ x: 3, z: 0 }],
  };
  // The rules are spread in only when given; otherwise the key is absent, and testWorld's own
  // choice isn't overwritten with undefined.
  const world = testWorld({
    npcs: merchants.map((id, index) => ({ ...npcDefs[id], pos: { x: index, z: -3 } })),
    terrainEdits: [{ ...LAKE, delta: -8, falloff: 'flat', mode: 'level' }],
    props: { raceCourse },
    content: { services, resourceNodes: [NODE] },
    config: { playerClass: undefined, riftPortals: false, fiestaBots: true, ...(rules && { rules }) },
  });
  world.ctx.vcup = createVcupState();
  return world;
}

export const shore = () => {
  // Looks for a spot to fish from at the lake that meadow digs. Finding none is an error in the
  // setup, so it throws rather than letting a state fail later for no clear reason.
  const place = fishingPlaceAt(LAKE);
  if (!place) throw new Error('the lake has no shore');
  return place;
};

export function join(world: World, cls: PlayerClass, name: string): Player {
  // The second game wants one more class, and gets 'warrior' whatever cls is.
  return equip(world, world.addPlayer(cls, name, world.ctx.rules === kal7Rules ? 'warrior' : undefined));
}

/** Whoever has come into the world, with all that the states ask for. */
export function equip(world: World, pid: Id): Player {
  // The pid must already be in the world: the cast hides the undefined that an unknown one would
  // give.
  const record = world.ctx.players.get(pid) as PlayerRecord;
  // The level comes before the talents, which depend on it.
  world.setPlayerLevel(20, pid);
  if (world.ctx.rules !== kal7Rules) world.applyTalents({ spec: talentDefs[record.cls].specs[0].id, rows: {} }, pid);
  const seat = world.seat(pid);
  // With autoEquip on he might put on the blade, and goodsOf, which doesn't look at what is worn,
  // would take it for lost.
  Object.assign(record, { copper: PURSE, ridingTrained: true, autoEquip: false });
  if (world.ctx.rules === kal7Rules) record.kal7Mounts = { owned: { [COURSER]: 1 }, equippedMountId: COURSER };
  // Replaces whatever he was given at the start. The stacks are new objects, so that eating here
  // doesn't use up the bread of the shared constant.
  record.inventory = [...TREASURES.map((itemId) => ({ itemId, count: 1 })), { ...BREAD }];
  return { world, pid, seat, unit: seat.player, record };
}

/** What he is told: a sentence, or an event that the HUD words. */
export const toldTo = (events: readonly WorldEvent[], pid: Id): string[] =>
  events.flatMap((event) => {
    // Events for others are dropped, and so are those that name nobody.
    if (!('pid' in event) || event.pid !== pid) return [];
    if (event.type === 'error' || event.type === 'log' || event.type === 'loot') return event.text;
    if (event.type === 'mailResult') return event.code;
    // These carry no sentence, so their type stands for what he was told.
    return ['gatherDenied', 'gatherToolNoNode', 'unstuck'].includes(event.type) ? event.type : [];
  });

/** Wherever in this world his and his friend's are. Bread is there to be eaten. */
export function goodsOf({ world: { ctx }, record, friend, guests }: Pair): string[] {
  // Gives a line for each treasure, such as "redbrook_blade 2" at the start, since hero and friend
  // have one each. If he posts his, the bag holds one less and the mail one more, and it stays 2.
  // A 3 would mean that it was doubled, a 1 that it was lost.
  const places = [record, friend.record].flatMap(({ inventory, bank, vendorBuyback }) => [
    inventory,
    bank.inventory,
    vendorBuyback,
  ]);
  places.push(ctx.market.marketListings, ...ctx.postOffice.mail.map(({ items }) => items));
  // A thing being rolled for is in nobody's bag, so it is counted from the roll.
  const rolled = [...ctx.pendingLootRolls.values()].map(({ itemId }) => ({ itemId, count: 1 }));
  // A guest that is gone from the world adds nothing.
  places.push(rolled, ...guests.map((id) => ctx.entities.get(id)?.loot?.items ?? []));
  return TREASURES.map((id) => `${id} ${countInStacks(places.flat(), id)}`);
}

/** What nobody can be at one time. */
export function contradictions({ world: { ctx }, unit, record, pid }: Player): string[] {
  // Reads the world without changing it, so it can be called at any moment. An empty list means
  // that nothing clashes; otherwise it holds the names of the rows in the table that are true.
  const { castingAbility, auras } = unit;
  // Companions in a delve have an owner too, but they aren't pets and would wrongly count as
  // unknown or left behind.
  const pets = [...ctx.entities.values()].filter((one) => one.ownerId === pid && !isDelveCompanion(one));
  const has = (...kinds: string[]) => auras.some(({ kind }) => kinds.includes(kind));
  const eating = unit.eating !== null || unit.drinking !== null;
  // The ball game may be missing from a world, which counts as not being in it.
  const matches = [ctx.arenaMatches, ctx.bgMatches, ctx.vcup?.seats];
  const fighting = ctx.lentFighters.has(pid);
  // Waiting in several queues at once is allowed; only waiting while he already fights is a
  // contradiction.
  const queued = [
    ctx.arenaQueue1v1.includes(pid),
    ctx.bgQueue.some(({ pids }) => pids.includes(pid)),
    ctx.cardDuelQueue.includes(pid),
    ctx.dungeonFinder.unitByPid.has(pid),
  ].some(Boolean);
  const table: Record<string, boolean> = {
    'casts and eats': castingAbility !== null && eating,
    'casts on horseback': castingAbility !== null && unit.mountKey !== '',
    'eats on horseback': eating && unit.mountKey !== '',
    'rides as a beast': unit.mountKey !== '' && has('form_bear', 'form_cat', 'form_travel'),
    'rides unseen': unit.mountKey !== '' && unit.stealthed,
    'rides, dead': unit.mountKey !== '' && unit.dead,
    'casts, dead': castingAbility !== null && unit.dead,
    'eats, dead': eating && unit.dead,
    'trades, dead': ctx.trades.has(pid) && unit.dead,
    'races on foot': record.mountRace !== undefined && unit.mountKey === '',
    'duels in a match': ctx.duels.has(pid) && fighting,
    'queues in a match': queued && fighting,
    'is in two matches': matches.filter((seats) => seats?.has(pid)).length > 1,
    'has a pet that he does not know': pets.some(({ id }) => !unit.summonedIds.includes(id)),
    'has left his pet behind': pets.some(({ pos, dead }) => !dead && distXZ(pos, unit.pos) > PET_REACH),
    'has a bar without a cast': castingAbility === null && unit.castRemaining > 0 && unit.channeling,
    'has a bite without a line': castingAbility === null && unit.fishReelDeadlineTick > 0,
  };
  return Object.keys(table).filter((name) => table[name]);
}

/** He logs out in the midst of it, and comes back from his save: what is wrong with him then? */
export function comeBack(player: Player, cls: PlayerClass): string[] {
  const { world, pid } = player;
  // Has to come before the save, so that the save shows him as he is after leaving, not in the
  // midst of things.
  world.preparePlayerLeave(pid);
  // Through JSON and back, as a stored save would go: what JSON can't hold is lost, and nothing is
  // shared with the old record.
  const saved = JSON.parse(JSON.stringify(world.saveCharacter(pid)));
  const { name, inventory } = player.record;
  // Kept as text before he is removed, so that later changes to the bag can't alter it.
  const carried = JSON.stringify(inventory);
  world.removePlayer(pid);
  // He comes in as a new player with a pid of his own, and the save is then loaded over him.
  const next = join(world, cls, name);
  if (!world.loadCharacter(next.pid, saved)) return ['is not let in'];
  // Compared before ableAgain lets him act. The order of the stacks matters too, not only their
  // number.
  const lost = JSON.stringify(next.record.inventory) === carried ? [] : ['comes back with other goods'];
  return [...lost, ...ableAgain(next), ...leave(next)];
}

const leave = ({ world, pid }: Player): string[] => {
  // Removed first, then looked for: any table that still knows his pid has kept him after he left.
  world.removePlayer(pid);
  const { ctx } = world;
  const { party, dungeonFinder: finder, vcup } = ctx;
  const tables: Record<string, boolean> = {
    'a trade': ctx.trades.has(pid),
    'a duel': ctx.duels.has(pid),
    'a match': ctx.lentFighters.has(pid) || ctx.arenaMatches.has(pid) || ctx.bgMatches.has(pid),
    'the ball game': vcup?.seats.has(pid) === true,
    'a card duel': ctx.cardDuels.has(pid) || ctx.cardDuelQueue.includes(pid),
    'a party': party.partyByPid.has(pid) || [...party.parties.values()].some(({ members }) => members.includes(pid)),
    'the dungeon finder': finder.unitByPid.has(pid) || finder.proposals.some(({ roles }) => roles.has(pid)),
    'a loot roll': [...ctx.pendingLootRolls.values()].some((roll) => followsRoll(roll, pid)),
    'a lock': [...ctx.delveRuns.values(), ...ctx.riftInstances].some(({ lockpick }) => lockpick?.ownerId === pid),
    'his pet’s heart': [...ctx.entities.values()].some(({ ownerId }) => ownerId === pid),
  };
  // Turns a row into a sentence, for example "is left in a duel".
  return Object.keys(tables).flatMap((what) => (tables[what] ? `is left in ${what}` : []));
};

/** Walks a step and casts, after he has come back to life if he must. */
function ableAgain(player: Player): string[] {
  const { world, seat, unit } = player;
  const faults: string[] = [];
  run(world, 0.5);
  // A ghost has already released his spirit, so only a fresh corpse does it here.
  if (unit.dead && !unit.ghost) seat.releaseSpirit();
  run(world, 0.2);
  // He must be at his body to rise there. Without a known place for it he goes to the graveyard,
  // where the healer is tried if the corpse won't do.
  if (unit.dead) teleport(world, unit, unit.corpsePos ?? TEST_GRAVEYARD);
  if (unit.dead && !seat.resurrectAtCorpse()) seat.resurrectAtHealer();
  run(world, 0.2);
  if (unit.dead) faults.push('stays dead');
  // The field lies about the origin, so anything that far out is taken for the inside of an
  // instance.
  if (unit.pos.x > 4000) faults.push('is left in an instance');
  if (unit.castingAbility || player.record.mountRace) faults.push('comes back busy');
  // Copies the numbers, since unit.pos may change in place while he walks.
  const { x, z } = unit.pos;
  // He turns right about and walks for half a second; less than half a yard counts as not walking.
  seat.setMoveInput({ ...emptyMoveInput(), forward: true }, unit.facing + Math.PI);
  run(world, 0.5);
  seat.setMoveInput(emptyMoveInput(), null);
  if (Math.hypot(unit.pos.x - x, unit.pos.z - z) < 0.5) faults.push('cannot walk');
  // Lets him come to rest, as a cast may not go together with moving.
  run(world, 0.5);
  if (seat.known.some(({ def }) => def.id === 'healing_touch')) {
    seat.castAbility('healing_touch');
    // Looked at without another tick, so the cast has to begin at once. Whoever doesn't know the
    // spell skips this check.
    if (unit.castingAbility !== 'healing_touch') faults.push('cannot cast');
  }
  return faults;
}
