// Twelve players do whatever comes into their heads. No drop is doubled or lost, and the groups stay sound.
import { expect, test } from 'vitest';
import { bagCapacity } from '../../content/items/stacks';
import type { Id, PlayerClass } from '../../content/shared/constants';
import { SeededRandom } from '../../content/shared/random';
import { dealDamage } from '../combat/damage';
import { LOOT_CHOICES } from '../loot/rolls';
import type { CommandName } from '../world/commands';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { addMob, run, teleport, testWorld } from '../world/testWorld';
import type { WorldContext } from '../world/worldContext';
import { LOOT_THRESHOLDS, PARTY_SIZE, partyCapacity, partyOf, RAID_GROUPS, raidGroupOf } from './party';

const TICKS = 8000;
const DROPS = ['tangled_weed', 'rusty_dagger', 'redbrook_blade', 'gravecaller_staff', 'boar_hide'];
const BALLAST = 'training_mace';
const CRYPT = 'hollow_crypt_normal';
const CALLINGS: [PlayerClass, spec: string, role: string][] = [
  ['warrior', 'prot', 'tank'],
  ['paladin', 'holy', 'healer'],
  ['warrior', 'arms', 'dps'],
  ['rogue', 'combat', 'dps'],
];
const RUBBISH = [-1, 0, 3, 0.5, 1e9, NaN, null, 'poor', [], [1e9], {}];

/** Coins, and copies of each of the drops. */
type Goods = number[];
const none = (): Goods => [0, ...DROPS.map(() => 0)];
function addTo(goods: Goods, copper: number, stacks: readonly { itemId: string; count: number }[]): Goods {
  goods[0] += copper;
  for (const { itemId, count } of stacks) if (itemId !== BALLAST) goods[1 + DROPS.indexOf(itemId)] += count;
  return goods;
}

class Mayhem {
  readonly world;
  readonly ctx: WorldContext;
  readonly dice;
  readonly dropped = none();
  /** Decayed with a corpse, or carried out of the world. */
  readonly gone = none();
  /** How often each command has gone through. */
  readonly obeyed = new Map<CommandName, number>();
  private readonly pids: Id[] = [];

  constructor(seed: number) {
    this.world = testWorld({ seed, config: { playerClass: undefined } });
    this.ctx = this.world.ctx;
    this.dice = new SeededRandom(seed);
    for (let place = 0; place < 12; place++) this.enter(place);
  }

  pick<Thing>(things: Iterable<Thing>): Thing {
    const list = [...things];
    return list[this.dice.int(0, list.length - 1)];
  }

  mobs(): Entity[] {
    return [...this.ctx.entities.values()].filter(({ kind }) => kind === 'mob');
  }

  enter(place: number): void {
    const [cls, spec, role] = CALLINGS[place % CALLINGS.length];
    const pid = this.world.addPlayer(cls, `Player${place}`);
    this.world.setPlayerLevel(8, pid);
    this.world.applyTalents({ spec, rows: {} }, pid);
    this.world.attempt(pid, 'dungeonFinderSetRoles', [[role]]);
    Object.assign(this.ctx.players.get(pid) ?? {}, { inventory: [], autoEquip: false });
    this.pids[place] = pid;
  }

  /** Each with how often it comes, and its arguments as an honest client would send them. */
  private commands(pid: Id): [CommandName, weight: number, () => unknown[]][] {
    const { ctx, dice, pids } = this;
    const nothing = () => [];
    const anybody = () => this.pick(pids);
    const member = () => this.pick(partyOf(ctx, pid)?.members ?? pids);
    const mob = () => this.pick(this.mobs())?.id ?? 0;
    const roll = () => this.pick(ctx.pendingLootRolls.keys()) ?? 0;
    return [
      ['partyInvite', 6, () => [anybody()]],
      ['partyAccept', 8, nothing],
      ['partyDecline', 1, nothing],
      ['partyLeave', 0.2, nothing],
      ['partyKick', 0.5, () => [member()]],
      ['partyPromote', 1, () => [member()]],
      ['convertPartyToRaid', 4, nothing],
      ['convertRaidToParty', 1, nothing],
      ['moveRaidMember', 3, () => [member(), this.pick(RAID_GROUPS)]],
      ['startReadyCheck', 1, nothing],
      ['answerReadyCheck', 2, () => [dice.chance(0.5)]],
      ['setLootMethod', 2, () => [dice.chance(0.5), member(), this.pick(LOOT_THRESHOLDS)]],
      ['setMarker', 2, () => [mob(), dice.int(0, 7)]],
      ['clearMarker', 1, () => [mob()]],
      ['lootCorpse', 8, () => [this.pick(this.mobs().filter(({ loot }) => loot))?.id ?? 0]],
      ['harvestCorpse', 1, () => [mob(), []]],
      ['submitLootRoll', 14, () => [roll(), this.pick(LOOT_CHOICES)]],
      ['assignMasterLoot', 8, () => [roll(), dice.chance(0.6) ? [member()] : [member(), anybody()]]],
      ['dungeonFinderQueueJoin', 8, () => [[CRYPT]]],
      ['dungeonFinderQueueLeave', 1, nothing],
      ['dungeonFinderRespond', 8, () => [dice.chance(0.9)]],
      ['dungeonFinderListingCreate', 1, () => [CRYPT, []]],
      ['dungeonFinderListingClose', 3, nothing],
      ['dungeonFinderApply', 1, () => [this.pick(ctx.dungeonFinder.listings)?.id ?? 0]],
      ['dungeonFinderApplyCancel', 1, nothing],
      [
        'dungeonFinderApplicationRespond',
        3,
        () => [this.pick(ctx.dungeonFinder.applications.keys()) ?? 0, dice.chance(0.8)],
      ],
    ];
  }

  send(pid: Id): void {
    const rows = this.commands(pid);
    let left = this.dice.next() * rows.reduce((sum, [, weight]) => sum + weight, 0);
    let index = 0;
    for (; left >= rows[index][1]; index++) left -= rows[index][1];
    const [name, , honest] = rows[index];
    const args = honest();
    if (this.dice.chance(1 / 3)) args[this.dice.int(0, Math.max(0, args.length - 1))] = this.pick(RUBBISH);
    if (this.world.attempt(pid, name, args)) this.obeyed.set(name, (this.obeyed.get(name) ?? 0) + 1);
  }

  private kill(killer: Entity): void {
    const { ctx, dice } = this;
    const prey = this.mobs().find(({ dead }) => !dead);
    if (!prey || dice.chance(0.3)) {
      const wolf = addMob(this.world, 'forest_wolf', { x: 0, z: 2 }, 1, { aggroRadius: 0, xpMult: 0, loot: [] });
      wolf.moveSpeed = 0;
      return;
    }
    dealDamage(ctx, killer, prey, 1e6, { school: 'fire' });
    // One that is on its way home can't be hit.
    if (!prey.dead) return;
    const items = [1, 2, 3].map(() => ({ itemId: this.pick(DROPS), count: dice.int(1, 2) }));
    Object.assign(prey, { loot: { copper: dice.int(0, 40), items }, lootable: true, lootFfaTimer: 20 });
    addTo(this.dropped, prey.loot?.copper ?? 0, items);
  }

  private carryOff(record: PlayerRecord): void {
    addTo(this.gone, record.copper, record.inventory);
    Object.assign(record, { copper: 0, inventory: [] });
  }

  /** What happens to a player besides his commands. */
  befall(place: number): void {
    const { world, ctx, dice } = this;
    const { meta: record, e: unit } = ctx.resolve(this.pids[place]) ?? expect.unreachable();
    const fate = dice.next();
    if (unit.dead) Object.assign(unit, { dead: false, hp: unit.maxHp });
    else if (fate < 0.5) this.kill(unit);
    else if (fate < 0.55) dealDamage(ctx, null, unit, 1e6, { school: 'fire' });
    else if (fate < 0.7) teleport(world, unit, { x: dice.chance(0.2) ? 200 : 0, z: 0 });
    else if (fate < 0.85) this.carryOff(record);
    else if (fate < 0.93) {
      while (record.inventory.length < bagCapacity(record.bags)) record.inventory.push({ itemId: BALLAST, count: 1 });
    } else {
      world.removePlayer(unit.id);
      this.carryOff(record);
      this.enter(place);
    }
  }

  tick(): void {
    const decaying = this.mobs().filter(({ loot, corpseTimer }) => loot && corpseTimer <= 0.05);
    for (const { loot } of decaying) addTo(this.gone, loot?.copper ?? 0, loot?.items ?? []);
    this.world.tick();
  }

  play(): void {
    for (let count = 0; count < 2; count++) this.send(this.pick(this.pids));
    if (this.dice.chance(0.04)) this.befall(this.dice.int(0, 11));
    this.tick();
  }

  accounted(): Goods {
    const goods = [...this.gone];
    for (const { copper, inventory } of this.ctx.players.values()) addTo(goods, copper, inventory);
    for (const { loot } of this.mobs()) if (loot) addTo(goods, loot.copper, loot.items);
    for (const { itemId } of this.ctx.pendingLootRolls.values()) addTo(goods, 0, [{ itemId, count: 1 }]);
    return goods;
  }
}

/** The name of a rule that doesn't hold, if there is one. */
function brokenRule(ctx: WorldContext): string | undefined {
  const parties = [...ctx.party.parties.values()];
  const members = parties.flatMap((party) => party.members);
  const rolls = [...ctx.pendingLootRolls.values()];
  const { queue, proposals } = ctx.dungeonFinder;
  const seeking = [...new Set([...queue, ...proposals.flatMap(({ units }) => units)])].flatMap((unit) => unit.members);
  const proposed = proposals.flatMap(({ roles }) => [...roles.keys()]);
  const isOnce = (pids: readonly Id[]) => new Set(pids).size === pids.length;
  const rules = {
    'in one party': isOnce(members) && members.length === ctx.party.partyByPid.size,
    'listed where he is': parties.every((party) => party.members.every((pid) => partyOf(ctx, pid) === party)),
    'members are here': members.every((pid) => ctx.players.has(pid)),
    'the leader is a member': parties.every((party) => party.members.includes(party.leader)),
    'of a fit size': parties.every(
      (party) => party.members.length >= 2 && party.members.length <= partyCapacity(party),
    ),
    'five to a raid group': parties.every((party) =>
      RAID_GROUPS.every(
        (group) => party.members.filter((pid) => raidGroupOf(party, pid) === group).length <= PARTY_SIZE,
      ),
    ),
    'markers on the living': parties.every(({ markers }) =>
      markers.every(
        (id) =>
          id === null || (ctx.entities.get(id)?.dead === false && markers.indexOf(id) === markers.lastIndexOf(id)),
      ),
    ),
    'ready checks of parties': [...ctx.readyChecks.keys()].every((id) => ctx.party.parties.has(id)),
    'rolls among the present': rolls.every(
      ({ candidates }) => candidates.length > 0 && candidates.every((pid) => ctx.players.has(pid)),
    ),
    'a corpse under each roll': rolls.every(({ mobId }) => (ctx.entities.get(mobId)?.corpseTimer ?? 0) > 0),
    'in one unit or proposal': isOnce(seeking) && isOnce(proposed),
  };
  return Object.entries(rules).find(([, holds]) => !holds)?.[0];
}

test.each([1, 3, 5])('seed %i', (seed) => {
  const mayhem = new Mayhem(seed);
  const { world, ctx, dropped, obeyed } = mayhem;
  for (let tick = 0; tick < TICKS; tick++) {
    mayhem.play();
    const broken = brokenRule(ctx) ?? (`${mayhem.accounted()}` === `${dropped}` ? null : 'each drop in one place');
    if (broken) expect.unreachable(`tick ${tick}: ${broken}`);
  }
  // Or it would have proved little.
  const telling = [
    'submitLootRoll',
    'assignMasterLoot',
    'moveRaidMember',
    'setMarker',
    'dungeonFinderRespond',
  ] as const;
  expect(telling.filter((name) => !obeyed.get(name))).toEqual([]);

  for (const mob of mayhem.mobs()) if (!mob.dead) ctx.dropEntity(mob.id);
  run(world, 361);
  const markers = [...ctx.party.parties.values()].flatMap((party) => party.markers.filter((id) => id !== null));
  expect([ctx.pendingLootRolls.size, ctx.party.partyInvites.size, ctx.readyChecks.size, markers.length]).toEqual([
    0, 0, 0, 0,
  ]);
});
