// Eight players in two guilds at one square with every counter. Some of them steal whatever can be stolen.

import { nextBankPrice, nextGuildBankPrice } from '../../../src/game/content/economy/counters';
import type { InventoryEntry, ItemInstance } from '../../../src/game/content/items/item';
import { type Id, PLAYER_CLASSES, TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { SeededRandom } from '../../../src/game/content/shared/random';
import { npcDefs } from '../../../src/game/content/zones/allZones';
import { dealDamage } from '../../../src/game/sim/combat/damage';
import { revivePlayer } from '../../../src/game/sim/combat/spirit';
import type { GoodsKeeper, GuildBankEntry, GuildBankState } from '../../../src/game/sim/economy/keeper';
import { goodsOf } from '../../../src/game/sim/economy/market';
import { holdsGoods, type MailRecord } from '../../../src/game/sim/economy/postOffice';
import type { CommandName } from '../../../src/game/sim/world/commands';
import type { PlayerRecord } from '../../../src/game/sim/world/playerRecord';
import { testWorld } from '../../../src/game/sim/world/testWorld';
import type { World } from '../../../src/game/sim/world/world';
import { Holdings, type Keeping } from './holdings';

const NAMES = ['Ada', 'Bryn', 'Cole', 'Dara', 'Elia', 'Finn', 'Gale', 'Hale'];
const FIRST_CHARACTER = 101;
const PURSE = 200_000;
const DAY = 86_400; // seconds
const TICKS_A_SECOND = 1 / TICK_SECONDS;
const HOSTILE_SHARE = 1 / 3;
const ODD_NUMBERS = [-1, 0, 0.5, 1.5, NaN, Infinity, -Infinity, 1e9, 2 ** 53, 1e300];

interface Guild {
  state: GuildBankState;
  journal: GuildBankEntry[];
}

/** What a command may take out of the world or bring into it, when it goes through. */
interface Allowed {
  /** A vendor makes coins of things and things of coins. */
  anything?: true;
  copper?: number;
  goods?: InventoryEntry[];
}

export class Bazaar {
  readonly world: World;
  readonly guilds: Guild[] = [0, 1].map(() => ({
    state: { inventory: [], purchasedSlots: 0, treasury: 0 },
    journal: [],
  }));
  /** How many commands of each kind went through. */
  readonly done = new Map<string, number>();
  private readonly vendorId: Id;
  private readonly random: SeededRandom;
  /** By character id, those who are away. */
  private readonly away = new Map<number, { cls: PlayerRecord['cls']; saved: unknown }>();
  private readonly ranks = NAMES.map((_, index) => index % 4 < 2);

  constructor(seed: number) {
    this.random = new SeededRandom(seed);
    const people = ['the_merchant', 'bursar_fernando', 'trader_wilkes'];
    this.world = testWorld({
      npcs: people.map((id) => ({ ...npcDefs[id], pos: { x: 0, z: 3 } })),
      content: {
        services: { stations: [], mailboxes: [{ x: 3, z: 0 }], noticeboards: [], musterBoards: [], graveyards: [] },
      },
      config: { goodsKeeper: this.keeper(), playerClass: undefined },
    });
    this.vendorId = [...this.world.entities.values()].find(({ vendorItems }) => vendorItems.length > 0)?.id ?? 0;
    for (const [index, name] of NAMES.entries()) this.moveIn(index, name);
    this.world.tick();
  }

  /** One command by one player, some time, or a mishap. Answers what is wrong with the world since, if anything is. */
  step(): string {
    const before = this.holdings();
    const { chance } = this.random;
    if (chance.call(this.random, 0.12)) return this.check('time', before, this.pass());
    if (chance.call(this.random, 0.01)) return this.check('coming and going', before, this.comeOrGo());
    const actor = this.random.pick(this.present());
    if (!actor) return this.check('coming', before, this.comeOrGo());
    if (chance.call(this.random, 0.005)) return this.check('death', before, this.die(actor));
    const [name, args] = chance.call(this.random, HOSTILE_SHARE) ? this.mischief(actor) : this.errand(actor);
    const allowed = this.allowance(actor, name, args);
    const ok = this.world.attempt(actor.entityId, name, args);
    if (ok) this.done.set(name, (this.done.get(name) ?? 0) + 1);
    return this.check(`${actor.name}: ${name}(${JSON.stringify(args)})`, before, ok ? allowed : {});
  }

  holdings(): Holdings {
    const { ctx } = this.world;
    const all = new Holdings().addCounters(
      ctx,
      this.guilds.map(({ state }) => state),
    );
    for (const player of ctx.players.values()) all.addKeeping(player);
    for (const { saved } of this.away.values()) all.addKeeping(saved as Keeping);
    return all;
  }

  private check(what: string, before: Holdings, { anything, copper = 0, goods = [] }: Allowed): string {
    const now = this.holdings();
    before.pay(copper);
    for (const each of goods) before.add([{ ...each, count: Math.abs(each.count) }], each.count < 0 ? -1 : 1);
    const { mail } = this.world.ctx.postOffice;
    const { marketListings } = this.world.ctx.market;
    const problems = [...now.faults, anything ? '' : now.differenceFrom(before)].filter(Boolean);
    for (const list of [mail, marketListings]) {
      if (new Set(list.map(({ id }) => id)).size < list.length) problems.push('an id is there twice');
    }
    return problems.length > 0 ? `${what}: ${problems.join('; ')}` : '';
  }

  // The people.

  private present(): PlayerRecord[] {
    return [...this.world.ctx.players.values()];
  }

  private moveIn(index: number, name: string, saved?: unknown): void {
    const cls = PLAYER_CLASSES[index % PLAYER_CLASSES.length];
    const pid = this.world.addPlayer(cls, name);
    const record = this.world.ctx.players.get(pid) as PlayerRecord;
    record.characterId = FIRST_CHARACTER + index;
    if (saved) {
      this.world.loadCharacter(pid, saved);
      return;
    }
    record.autoEquip = index % 2 === 0;
    record.copper = PURSE;
    record.inventory.push(...this.goods(name));
  }

  /** Plain and marked, some of them twins. */
  private goods(name: string): InventoryEntry[] {
    const special = (itemId: string, instance: ItemInstance, craftedRecipeId?: string): InventoryEntry => ({
      itemId,
      count: 1,
      instance,
      ...(craftedRecipeId && { craftedRecipeId }),
    });
    return [
      { itemId: 'baked_bread', count: 20 },
      { itemId: 'baked_bread', count: 7, craftedRecipeId: 'recipe_bread' },
      { itemId: 'silverleaf_herb', count: 20 },
      { itemId: 'silverleaf_herb', count: 11 },
      { itemId: 'worn_sword', count: 1 },
      special('worn_sword', { enchant: 'enchant_a', signer: name }),
      special('worn_sword', { enchant: 'enchant_a', signer: name }),
      special('keen_dirk', { signer: name, rolled: { masterwork: true, stats: { agi: 3 } } }, 'recipe_dirk'),
      special('keen_dirk', { bindOnTrade: true, signer: name }),
      special('ironedge_longsword', { boundTo: '1' }),
      { itemId: 'linen_pouch', count: 1 },
    ];
  }

  private die(actor: PlayerRecord): Allowed {
    const { world } = this;
    const unit = world.ctx.entities.get(actor.entityId);
    if (!unit) return {};
    if (!unit.dead) dealDamage(world.ctx, null, unit, 1e9, { school: 'fire' });
    this.rise();
    return {};
  }

  /** Whoever lies there is raised, most of the time. */
  private rise(): void {
    const { ctx } = this.world;
    for (const { entityId } of this.present()) {
      const unit = ctx.entities.get(entityId);
      if (unit?.dead && this.random.chance(0.8)) revivePlayer(ctx, unit, { x: 0, z: 0 }, 1, 'none');
    }
  }

  private comeOrGo(): Allowed {
    const { world, away } = this;
    const [back] = away;
    if (back && (away.size > 2 || this.random.chance(0.5))) {
      const [characterId, { saved }] = back;
      away.delete(characterId);
      this.moveIn(characterId - FIRST_CHARACTER, NAMES[characterId - FIRST_CHARACTER], saved);
      return {};
    }
    const { entityId, characterId = 0, cls } = this.random.pick(this.present());
    world.preparePlayerLeave(entityId);
    away.set(characterId, { cls, saved: JSON.parse(JSON.stringify(world.saveCharacter(entityId))) });
    world.removePlayer(entityId);
    return {};
  }

  /** A second, or some days; and what may fall to dust in them. */
  private pass(): Allowed {
    const { ctx } = this.world;
    if (this.random.chance(0.1)) ctx.time += this.random.pick([60, 3600, DAY, 3 * DAY, 16 * DAY]);
    const { mail } = ctx.postOffice;
    const isDoomed = (letter: MailRecord) => letter.returned && letter.kind === 'player' && holdsGoods(letter);
    const doomed = mail.filter(isDoomed).map((letter) => ({ letter, copper: letter.copper, items: [...letter.items] }));
    for (let tick = 0; tick < TICKS_A_SECOND; tick++) this.world.tick();
    this.rise();
    const lost = doomed.filter(({ letter }) => !mail.includes(letter));
    return {
      copper: -lost.reduce((sum, { copper }) => sum + copper, 0),
      goods: lost.flatMap(({ items }) => items.map((each) => ({ ...each, count: -each.count }))),
    };
  }

  // What they do.

  private allowance(actor: PlayerRecord, name: CommandName, args: readonly unknown[]): Allowed {
    const { market } = this.world.ctx;
    if (name === 'sellItem' || name === 'buyItem') return { anything: true };
    if (name === 'mailSend') return { copper: -30 };
    if (name === 'bankBuySlots') return { copper: -(nextBankPrice(actor.bank.purchasedSlots) ?? 0) };
    if (name === 'guildBankBuySlots') {
      return { copper: -(nextGuildBankPrice(this.guildOf(actor).state.purchasedSlots) ?? 0) };
    }
    if (name !== 'marketBuy') return {};
    const listing = market.marketListings.find(({ id }) => id === args[0]);
    if (!listing) return {};
    const { price, house } = listing;
    return house ? { copper: -price, goods: [goodsOf(listing)] } : { copper: Math.floor(price * 0.95) - price };
  }

  private guildOf({ characterId = 0 }: PlayerRecord): Guild {
    return this.guilds[characterId % 2];
  }

  private number(most: number): number {
    return this.random.int(0, Math.max(0, most));
  }

  /** A line for a letter or a trade, made of something that he has. */
  private parcel({ inventory }: PlayerRecord): { itemId: string; count: number; instance?: ItemInstance } {
    if (inventory.length === 0) return { itemId: 'baked_bread', count: 1 };
    const { itemId, count, instance } = this.random.pick(inventory);
    return instance
      ? { itemId, count: 1, instance: JSON.parse(JSON.stringify(instance)) }
      : { itemId, count: this.random.int(1, count) };
  }

  private errand(actor: PlayerRecord): [CommandName, unknown[]] {
    const { random, world } = this;
    const { ctx } = world;
    const { inventory, bank, entityId, copper } = actor;
    const anybody = () => random.pick(NAMES);
    const key = String(actor.characterId);
    const mine = ctx.postOffice.mail.filter(({ recipientKey }) => recipientKey === key);
    const letter = () => (mine.length > 0 ? random.pick(mine).id : 0);
    const listings = ctx.market.marketListings;
    const stock = this.guildOf(actor).state.inventory;
    const trade = ctx.trades.get(entityId);
    const { itemId, count, instance } = this.parcel(actor);
    const price = random.int(1, 3000);
    const some = () => (random.chance(0.5) ? [] : [random.int(1, 20)]);
    const errands: [CommandName, unknown[]][] = [
      [
        'mailSend',
        [
          anybody(),
          'A subject',
          'A body',
          this.number(Math.min(copper, 5000)),
          Array.from({ length: this.number(3) }, () => this.parcel(actor)),
        ],
      ],
      ['mailTake', [letter()]],
      ['mailTake', [letter()]],
      ['mailTake', [letter()]],
      ['mailDelete', [letter()]],
      ['mailMarkRead', [letter()]],
      instance ? ['marketListInstance', [itemId, price, instance]] : ['marketList', [itemId, count, price]],
      ['marketBuy', [random.pick(listings).id]],
      ['marketBuy', [random.pick(listings).id]],
      ['marketCancel', [(listings.find(({ sellerKey }) => sellerKey === key) ?? listings[0]).id]],
      ['marketCollect', []],
      ['bankDeposit', [this.number(inventory.length - 1), ...some()]],
      ['bankWithdraw', [this.number(bank.inventory.length - 1), ...some()]],
      ['bankBuySlots', []],
      ['guildBankBuySlots', []],
      ['guildBankDeposit', [this.number(inventory.length - 1), ...some()]],
      ['guildBankWithdraw', [this.number(stock.length - 1), ...some()]],
      ['guildBankDepositGold', [random.int(1, 20_000)]],
      ['guildBankWithdrawGold', [random.int(1, 5000)]],
      ['tradeRequest', [random.pick(this.present()).entityId]],
      ['tradeAccept', []],
      ['tradeAccept', []],
      ['sortInventory', []],
      ['splitInventoryStack', [this.number(inventory.length - 1), random.int(1, 10)]],
      ['moveInventoryStack', [this.number(inventory.length - 1), this.number(inventory.length - 1)]],
      ['sellItem', [itemId, count]],
      ['buyItem', [this.vendorId, 'baked_bread', { count: 5 }]],
      ['equipItem', [itemId]],
      ['unequipItem', [random.pick(['mainhand', 'chest'])]],
    ];
    if (!trade || random.chance(0.2)) return random.pick(errands);
    const lines = Array.from({ length: this.number(4) }, () => this.parcel(actor));
    const offer: [CommandName, unknown[]] = ['setTradeOffer', [lines, this.number(3000)]];
    const commit: [CommandName, unknown[]] = ['commitTrade', [trade.revision]];
    return random.pick([offer, offer, commit, commit, commit, commit, ['tradeCancel', []]]);
  }

  /** Others' letters and listings, places that nothing stands at, copies that nobody has, and odd numbers. */
  private mischief(actor: PlayerRecord): [CommandName, unknown[]] {
    const { random, world } = this;
    const { ctx } = world;
    const odd = () => random.pick(ODD_NUMBERS);
    const anyLetter = () => (ctx.postOffice.mail.length > 0 ? random.pick(ctx.postOffice.mail).id : odd());
    const anyListing = () => random.pick(ctx.market.marketListings).id;
    const theirs = this.parcel(random.pick(this.present()));
    const own = this.parcel(actor);
    const forged = { ...own, count: 1, instance: { ...own.instance, enchant: 'enchant_of_kings' } };
    const parcels = random.pick([[theirs], [own, own], [own, own, own], [forged], [{ ...own, count: odd() }]]);
    const send = (copper: number): [CommandName, unknown[]] => [
      'mailSend',
      [random.pick(NAMES), '', '', copper, parcels],
    ];
    const tricks: [CommandName, unknown[]][] = [
      send(0),
      send(odd()),
      ['mailTake', [anyLetter()]],
      ['mailDelete', [anyLetter()]],
      ['marketCancel', [anyListing()]],
      ['marketBuy', [odd()]],
      ['marketList', [own.itemId, odd(), odd()]],
      ['marketList', [own.itemId, 30, odd()]],
      ['marketListInstance', [theirs.itemId, 5, theirs.instance ?? {}]],
      ['marketListInstance', [forged.itemId, 5, forged.instance]],
      ['bankDeposit', [odd(), odd()]],
      ['bankDeposit', [this.number(20), odd()]],
      ['bankWithdraw', [this.number(30), odd()]],
      ['guildBankDeposit', [this.number(20), odd()]],
      ['guildBankWithdraw', [this.number(30), odd()]],
      ['guildBankDepositGold', [odd()]],
      ['guildBankWithdrawGold', [odd()]],
      ['setTradeOffer', [[theirs, own, own, { ...own, count: odd() }], odd()]],
      ['commitTrade', [random.int(0, 5)]],
      ['tradeRequest', [actor.entityId]],
    ];
    return random.pick(tricks);
  }

  private keeper(): GoodsKeeper {
    return {
      changed() {},
      addressee: (_, wanted) => {
        const index = NAMES.findIndex((name) => name.toLowerCase() === wanted.toLowerCase());
        return index < 0 ? null : { key: String(FIRST_CHARACTER + index), name: NAMES[index] };
      },
      guildBankOf: (pid) => {
        const player = this.world.ctx.players.get(pid);
        if (!player?.characterId) return null;
        const { state, journal } = this.guildOf(player);
        const canEdit = this.ranks[player.characterId - FIRST_CHARACTER];
        // Each entry as a store would keep it: a text, which no later change can reach.
        const record = (entry: GuildBankEntry) => void journal.push(JSON.parse(JSON.stringify(entry)));
        return { state, canEdit, record };
      },
    };
  }
}
