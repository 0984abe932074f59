// Watches a sparring fight and writes down what can be measured in it. It reads no row of any table.
import { emptyTalentMods } from '../../../game/content/classes/talents';
import { TICK_SECONDS } from '../../../game/content/shared/constants';
import { distXZ } from '../../../game/content/shared/geometry';
import { hasLostControl, isRooted } from '../../../game/sim/auras/control';
import { kitOf } from '../../../game/sim/classes/classHooks';
import { MENDING_CURRENT } from '../../../game/sim/classes/kits/shamanMending';
import type { Sparring } from '../../../game/sim/classes/testSparring';
import { critFactor, rageGenMultiplier } from '../../../game/sim/combat/chances';
import { damageDoneMult, damageTakenMult } from '../../../game/sim/combat/damage';
import { healingDoneMult, healingTakenMult } from '../../../game/sim/combat/healing';
import { frontalParryBlockChance, weaponCritChance } from '../../../game/sim/combat/melee';
import { playerStats } from '../../../game/sim/combat/playerStats';
import { effectiveArmor, spellCrit } from '../../../game/sim/combat/stats';
import { swingIntervalMult } from '../../../game/sim/combat/swings';
import { threatFactor } from '../../../game/sim/mobs/threat';
import { moveSpeedMultiplier } from '../../../game/sim/movement/playerMotion';
import { petDamageMult, petSwingInterval } from '../../../game/sim/pets/petStats';
import type { Aura } from '../../../game/sim/world/aura';
import type { Entity } from '../../../game/sim/world/entity';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import { castFactorOf } from '../reader';

/**
 * One measurement. Two fights are matched by `step`, `kind` and `label` together, and only then by
 * value, so a label must read the same in both: it may hold a unit's name, but not its id.
 */
export interface Fact {
  /** Which step of the script it belongs to. */
  step: number;
  /** What it is about, and whom: the same in two fights that are compared. */
  label: string;
  /** A `line` is damage or healing, a `gauge` a standing number of a unit. */
  kind: 'line' | 'gain' | 'gauge' | 'count' | 'chance' | 'seconds' | 'yards';
  /**
   * What it counts in depends on `kind`: a `chance` is a probability from 0 to 1, most gauges are
   * factors, and a `count` of 0 may just say that something happened.
   */
  value: number;
  time: number;
  /** What a gauge stood at before, and when the fight began. */
  from?: number;
  /**
   * A unit's first gauge reading has neither this nor `from`, as nothing came before it.
   */
  first?: number;
  /** A line without the passing states that no tooltip counts. */
  bare?: number;
  /** What it may be a share of: somebody's health, or mana. */
  wholes?: number[];
}

type Gauges = Record<string, number>;

/**
 * The wrapped tick jumps over counts divisible by this: a count of 39 is set to 40 before the real
 * tick runs. So `ctx.tickCount` runs ahead of the number of ticks played.
 */
const REGEN_TICKS = 40;
const NO_TALENTS = emptyTalentMods();

/**
 * Reads the standing numbers of one unit. Intervals are turned into rates, so that a bigger number
 * means faster: swings 2 seconds apart give 0.5. Owned units, players and the rest get different
 * sets of gauges, but a unit keeps its set, which lets two readings be compared key by key.
 */
function gaugesOf({ world: { ctx }, player, foe }: Sparring, unit: Entity): Gauges {
  // Factors that need an opponent are taken between the player and his foe; friends and extras are
  // measured against the player.
  const other = unit === player ? foe : player;
  const common = {
    health: unit.maxHp,
    armor: effectiveArmor(unit),
    speed: isRooted(unit) ? 0 : moveSpeedMultiplier(unit),
    swings: (1 + unit.meleeHaste) / swingIntervalMult(unit),
    deals: damageDoneMult(unit),
    takes: damageTakenMult(ctx, other, unit, 1, 'physical'),
    takesMagic: damageTakenMult(ctx, other, unit, 1, 'fire'),
    isHealed: healingTakenMult(unit),
    taunted: Number(unit.forcedTargetId !== null),
    held: Number(hasLostControl(unit)),
  };
  // The later keys replace those of `common`, so the spread has to come first.
  if (unit.ownerId !== null) {
    return { ...common, deals: petDamageMult(ctx, unit), swings: 1 / petSwingInterval(unit, player) };
  }
  const record = ctx.players.get(unit.id);
  if (!record) return common;
  // A blessing's percent is of what he has without his talents' percents: the two add up, and don't multiply.
  const worn = { equipment: record.equipment, instances: record.equipmentInstance };
  // The same gear, level and auras, reckoned with no talents: a blessing's share can be read off
  // this base, since the auras are still in it.
  const untalented = playerStats(record.cls, unit.level, worn, NO_TALENTS, unit.auras);
  return {
    ...common,
    'health without talents': untalented.maxHp,
    'armor without talents': untalented.stats.armor,
    stamina: unit.stats.sta,
    intellect: unit.stats.int,
    mana: unit.maxMana,
    attackPower: unit.attackPower,
    spellPower: unit.spellPower,
    casts: 1 / castFactorOf(unit),
    dealsShadow: damageDoneMult(unit, 'shadow'),
    heals: healingDoneMult(unit),
    crit: weaponCritChance(ctx, unit, other),
    critical: critFactor(ctx, unit, other, 'strike'),
    criticalSpell: critFactor(ctx, unit, other, 'spell'),
    spellCrit: spellCrit(unit),
    dodge: unit.dodgeChance,
    block: frontalParryBlockChance(unit, other).block,
    threat: threatFactor(ctx, unit),
    rage: rageGenMultiplier(unit),
  };
}

/**
 * Gathers facts in two ways: it wraps the world's tick, the dice and a few of the player's
 * properties to hear of things as they happen, and `look` compares what stands now with what stood
 * at the last look. It must be built before the script acts, because the constructor's own look is
 * the baseline.
 */
export class Witness {
  readonly facts: Fact[] = [];
  /**
   * `play` raises it before each turn of a step, so the first is 0 and the baseline facts keep -1.
   */
  step = -1;
  /** Regeneration would blur what an ability gives, so it comes only when a script asks for it. */
  regenerates = false;
  /** Only what is likelier than this happens: spells hit, but none is critical and nothing is set off by luck. */
  needed = 0.85;
  /** A factor that is on all damage from now on. */
  raised = 1;
  /** What else a line may be a share of. */
  readonly wholes: number[] = [];
  /**
   * While this is set `note` drops its facts, but the remembered values still move on.
   */
  private staging = false;
  private readonly names = new Map<number, string>();
  private readonly standing = new Map<string, number>();
  /**
   * Auras, units and areas already met, told apart by object and not by id: an aura refreshed in
   * place isn't new, one put in its place is.
   */
  private readonly known = new WeakSet<object>();
  private readonly auraEnds = new WeakMap<Aura, number>();
  private readonly carriedAtFirst: number;
  /** The tallies that stand, with their last counts. */
  private tallies = new Map<string, number>();
  /**
   * `pacedSince` is the time at which the unit's present speed was first read.
   */
  private readonly gauges = new Map<Entity, { first: Gauges; last: Gauges; pacedSince: number }>();
  private readonly wounds = new Set<string>();
  /**
   * The world time at which each cooldown should end, not the seconds left, so that mere waiting
   * changes nothing.
   */
  private clocks = new Map<string, number>();
  /**
   * Empty until the first `stage`, and a missing factor counts as 1.
   */
  private factors = new Map<string, number>();

  constructor(private readonly fight: Sparring) {
    const { world, player, foe } = fight;
    const { ctx } = world;
    this.carriedAtFirst = this.carried();
    this.name(player, 'player');
    this.name(foe, 'foe');
    const tick = world.tick.bind(world);
    // Events are heard before the look, so `hear` still finds the damaging auras of the previous
    // look. The last tick of an aura that has just run out therefore counts as a tick and not as a
    // fresh hit.
    world.tick = () => {
      if (!this.regenerates && (ctx.tickCount + 1) % REGEN_TICKS === 0) ctx.tickCount += 1;
      const events = tick();
      for (const event of events) this.hear(event);
      // Gauges of units already met are read again only after an aura event; `play` asks for them
      // at the end of a step as well.
      this.look(events.some(({ type }) => type === 'aura'));
      return events;
    };
    // No dice are left: with 0.85 needed, a chance of 0.9 happens and one of 0.85 doesn't. Each
    // roll is noted too, so a changed chance shows even if the outcome is the same.
    ctx.rng.chance = (probability) => {
      this.note('a roll', 'chance', probability);
      return probability > this.needed;
    };
    this.watch(player, 'resource');
    this.watch(player, 'comboPoints');
    if (player.paladinDevotion) this.watch(player.paladinDevotion, 'value');
    this.look(true);
  }

  /**
   * Must come before the next look or event that concerns the unit, or its first facts carry
   * another name.
   */
  name(unit: Entity, name: string): Entity {
    this.names.set(unit.id, name);
    return unit;
  }

  note(label: string, kind: Fact['kind'], value: number, more?: Partial<Fact>): void {
    if (!this.staging) this.facts.push({ step: this.step, label, kind, value, time: this.fight.world.time, ...more });
  }

  /** What the script itself arranges is no deed of the player's. */
  stage(arrange: () => void): void {
    this.staging = true;
    arrange();
    // Has to run while `staging` is still set: it takes in the new auras and gauges silently, so
    // that the next look doesn't report them as news.
    this.look(true);
    this.staging = false;
    const { player } = this.fight;
    // Taken anew after each arrangement. If the player then deals 1.2 times his damage, a hit of
    // 120 gets a `bare` value of 100. What changes his damage outside of `stage` stays in the
    // figure.
    this.factors = new Map([
      ...(['physical', 'shadow'] as const).map((school) => [school, damageDoneMult(player, school)] as const),
      ['magic', damageDoneMult(player, 'fire')],
      ['pet', kitOf(player).petDamageMult?.(player) ?? 1],
    ]);
  }

  private carried(): number {
    return this.fight.record.inventory.reduce((total, slot) => total + (slot?.count ?? 0), 0);
  }

  private nameOf(id: number): string {
    return this.names.get(id) ?? this.fight.world.ctx.entities.get(id)?.name ?? 'somebody';
  }

  /** Each change by itself: within one tick an ability may take and give back. */
  private watch<K extends string>(holder: Record<K, number>, key: K): void {
    // The value lives in this closure from now on. Spending 30 and regaining 10 gives two facts,
    // where a look after the tick would see a single loss of 20.
    let held = holder[key];
    Object.defineProperty(holder, key, {
      get: () => held,
      set: (value: number) => {
        const label = `${key} ${value > held ? 'gained' : 'spent'}`;
        const kind = key === 'resource' ? 'gain' : 'count';
        const { player } = this.fight;
        const change = Math.abs(value - held);
        // A gain is divided by the rage multiplier: 12 gained at 1.2 is 10 bare. What is spent
        // stays as it is.
        const bare = value > held ? change / rageGenMultiplier(player) : change;
        if (change > 0) this.note(label, kind, change, { bare, wholes: [player.maxMana] });
        held = value;
      },
    });
  }

  private hear(event: WorldEvent): void {
    const { world, player } = this.fight;
    const line = (what: string, targetId: number, value: number, factor = 1) => {
      const wholes = [player.maxHp, world.ctx.entities.get(targetId)?.maxHp ?? player.maxHp, ...this.wholes];
      if (value > 0) this.note(`${what} on ${this.nameOf(targetId)}`, 'line', value, { bare: value / factor, wholes });
    };
    if (event.type === 'damage') {
      const { factors } = this;
      // Schools without a factor of their own fall back on `magic`, which is measured with fire.
      // Damage from any source but the player takes the `pet` factor.
      const states = factors.get(event.sourceId === player.id ? event.school : 'pet') ?? factors.get('magic') ?? 1;
      const critical = event.crit ? critFactor(world.ctx, player, player, 'spell') : 1;
      const how = this.wounds.has(`${event.ability} ${event.targetId}`) ? 'ticks' : 'hurts';
      line(`${event.ability ?? 'swing'} ${how}`, event.targetId, event.amount, states * critical * this.raised);
      line('absorbed', event.targetId, event.absorbed ?? 0);
    }
    // Overhealing is added back, so a target near full health doesn't make the heal look smaller.
    if (event.type === 'heal2')
      line(`${event.ability} ${event.hot ? 'mends' : 'heals'}`, event.targetId, event.amount + (event.overheal ?? 0));
    if (event.type === 'heal') line('recovery', event.targetId, event.amount);
    if (event.type === 'loot') this.note('things in his bags', 'count', this.carried() - this.carriedAtFirst);
    if (event.type === 'castStart') this.note('cast bar', 'seconds', event.time);
    // The value is 0 because the label alone tells the story, here and for refusals.
    if (event.type === 'castStop' && !event.success) this.note(`${this.nameOf(event.entityId)} stopped`, 'count', 0);
    if (event.type === 'error') this.note(`refused: ${event.text}`, 'count', 0);
  }

  /** Answers what the number stood at before, when it has moved by more than `least`. */
  private moved(label: string, value: number, least = 1e-9): number | null {
    // The first call for a label answers NaN, not null. Callers rely on this: NaN fails a truth
    // test and any `<`, so beats and shields stay quiet, while the charges, which test for null,
    // are noted at once.
    const before = this.standing.get(label) ?? Number.NaN;
    this.standing.set(label, value);
    return Math.abs(value - before) <= least ? null : before;
  }

  /**
   * Asking also registers the thing, so a second call for the same one answers false. Ask once per
   * look and keep the answer.
   */
  private isNew(thing: object): boolean {
    return !this.known.has(thing) && this.known.add(thing) !== undefined;
  }

  look(atGauges: boolean): void {
    const { world, player } = this.fight;
    const { ctx } = world;
    const tallies = this.tallies;
    this.tallies = new Map();
    this.wounds.clear();
    for (const unit of ctx.entities.values()) {
      const name = this.nameOf(unit.id);
      for (const aura of unit.auras) this.lookAtAura(aura, unit, name);
      const arrives = this.isNew(unit);
      if (arrives && (unit.ownerId !== null || unit.soulwell)) {
        this.note(
          `${unit.templateId.replace(/_\d$/, '')} comes`,
          'seconds',
          unit.guardianState?.remaining ?? unit.despawnTimer ?? 0,
        );
        if (unit.guardianState) this.note('guardian beat', 'seconds', unit.guardianState.attackInterval);
      }
      if ((atGauges || arrives) && unit.kind !== 'object' && !unit.dead) this.readGauges(unit, name);
    }
    // Labels from both looks are needed: a stack that has vanished is in the old map only, and is
    // noted as 0 with its last count in `from`.
    for (const label of new Set([...tallies.keys(), ...this.tallies.keys()])) {
      const [from = 0, count = 0] = [tallies.get(label), this.tallies.get(label)];
      if (count !== from) this.note(label, 'count', count, { from });
    }
    for (const area of [...ctx.groundAoEs, ...ctx.frozenOrbs]) {
      if (this.isNew(area)) this.note('area', 'seconds', area.remaining);
    }
    const friends = [...ctx.players.keys()].flatMap((id) =>
      id === player.id ? [] : [...(ctx.entities.get(id)?.cooldowns ?? [])],
    );
    // Where an id occurs twice the later entry wins, so the player's own cooldown hides a
    // friend's.
    this.lookAtClocks(new Map([...friends, ...player.cooldowns, ...(player.procState?.icds ?? [])]));
    for (const [id, { charges, maxCharges, rechargeLength }] of player.abilityCharges ?? []) {
      if (this.moved(`charges ${id}`, charges) === null) continue;
      this.note(`charges of ${id}`, 'count', charges);
      this.note(`clock of ${id}`, 'seconds', rechargeLength);
      this.note(`all charges of ${id}`, 'count', maxCharges);
      this.note(`spare charges of ${id}`, 'count', maxCharges - 1);
    }
  }

  private readGauges(unit: Entity, name: string): void {
    const { time } = this.fight.world;
    const now = gaugesOf(this.fight, unit);
    const { first = now, last, pacedSince = time } = this.gauges.get(unit) ?? {};
    for (const gauge in now) {
      if (now[gauge] === last?.[gauge]) continue;
      this.note(`${gauge} of ${name}`, 'gauge', now[gauge], last && { from: last[gauge], first: first[gauge] });
    }
    const changesPace = last !== undefined && now.speed !== last.speed;
    // Noted when a speed other than the first one ends. Slowed at 10 and back to normal at 16
    // gives 6 seconds; the slowing itself only starts the count.
    if (changesPace && last.speed !== first.speed) this.note(`pace of ${name} held`, 'seconds', time - pacedSince);
    this.gauges.set(unit, { first, last: now, pacedSince: changesPace ? time : pacedSince });
  }

  private lookAtAura(aura: Aura, bearer: Entity, name: string): void {
    const { world, player } = this.fight;
    const label = `${aura.name} (${aura.kind}) on ${name}`;
    const end = aura.permanent ? Infinity : world.time + aura.remaining;
    // The end stands still while an aura merely runs down, so a positive difference is time added.
    // For a permanent aura this is Infinity minus Infinity, NaN, which passes no comparison.
    const longer = end - (this.auraEnds.get(aura) ?? end);
    this.auraEnds.set(aura, end);
    if (longer > 2 * TICK_SECONDS) this.note(`${label} lengthened`, 'seconds', longer);
    const isNew = this.isNew(aura);
    if (isNew) {
      this.note(label, 'seconds', aura.remaining);
      if (aura.icdMax) this.note(`${label} pauses`, 'seconds', aura.icdMax);
    }
    if (aura.kind === 'absorb' || aura.id === MENDING_CURRENT.id) {
      const held = this.moved(`${aura.id} ${bearer.id} holds`, aura.value);
      const wholes = [player.maxHp, bearer.maxHp];
      // A shield is noted when new or when it rises, with its whole value: from 50 back to 200
      // gives 200. What damage eats away is left out.
      if (isNew || (held ?? Infinity) < aura.value) this.note(label, 'line', aura.value, { wholes });
    }
    const beat = aura.tickInterval ? this.moved(`${label} beats`, 1 / aura.tickInterval) : null;
    if (beat) this.note(`${label} beats`, 'gauge', 1 / (aura.tickInterval ?? 1), { from: beat });
    // Must have the form that `hear` looks up: the ability's name, then the id of the victim.
    if (aura.kind === 'dot') this.wounds.add(`${aura.name} ${bearer.id}`);
    const count = aura.stacks ?? aura.charges;
    if (count !== undefined) this.tallies.set(`${label} counts`, count);
  }

  private lookAtClocks(running: Map<string, number>): void {
    const { time } = this.fight.world;
    for (const id of new Set([...this.clocks.keys(), ...running.keys()])) {
      // Seconds that should be left, less those that are. A clock due at 120 has 19 left at 101;
      // if it shows 14, 5 were saved. One that has vanished early counts as saved in full, and a
      // fresh cooldown of 10 gives -10. Small differences around zero are ignored.
      const sooner = Math.max(time, this.clocks.get(id) ?? 0) - time - (running.get(id) ?? 0);
      if (sooner > TICK_SECONDS / 2) this.note(`clock of ${id} shortened`, 'seconds', sooner);
      if (sooner < -2 * TICK_SECONDS) this.note(`clock of ${id}`, 'seconds', running.get(id) ?? 0);
    }
    this.clocks = new Map([...running].map(([id, seconds]) => [id, time + seconds]));
  }

  /** Notes how far the player and his foe were moved by what is done here. */
  measureMoves(act: () => void): void {
    const units = [this.fight.player, this.fight.foe];
    // Copies, because a position changed in place would otherwise be compared with itself.
    const starts = units.map(({ pos }) => ({ ...pos }));
    act();
    units.forEach((unit, index) => {
      const yards = distXZ(unit.pos, starts[index]);
      if (yards > 0) this.note(`${this.nameOf(unit.id)} moved`, 'yards', yards);
    });
  }
}
