// A party that finds a portal in the far lands, goes down floor by floor, kills its lord and takes what he has kept.
import { buildRiftFloor } from '../../../src/game/content/instances/rifts/buildRiftFloor';
import { isOnIce } from '../../../src/game/content/instances/rifts/iceSlide';
import { riftPlan } from '../../../src/game/content/instances/rifts/riftPlan';
import { isInstanceSpace } from '../../../src/game/content/instances/space';
import { DEFAULT_SEED, type RiftTier } from '../../../src/game/content/shared/constants';
import { MAX_LEVEL } from '../../../src/game/content/shared/formulas';
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../../src/game/content/shared/moveInput';
import { sealRift, spawnNaturalRift } from '../../../src/game/sim/instances/rifts/portals';
import type { RiftPortal } from '../../../src/game/sim/instances/rifts/run';
import { straightPathWalkable } from '../../../src/game/sim/movement/paths';
import type { Entity } from '../../../src/game/sim/world/entity';
import { World } from '../../../src/game/sim/world/world';
import { nextMove } from '../delves/lockpicker';
import {
  blankChronicle,
  type Chronicle,
  emptyLand,
  enlist,
  joinHands,
  LONGEST_REST,
  LONGEST_WALK,
  SAFE_DISTANCE,
  Troop,
} from '../dungeons/troop';
import type { Finery } from '../dungeons/wardrobe';
import type { Build } from '../training/trainingGround';
import { bestStepOnIce, wayOverIce } from './iceWays';
import { RiftTactics } from './riftTactics';
import { RiftWalker } from './riftWalker';

/**
 * What a party is made of and which rift it wants. Tier and builds must be given; for the rest
 * findPortal, the constructor and play each fill in their own default.
 */
export interface ForayPlan {
  tier: RiftTier;
  builds: readonly Build[];
  finery?: Finery;
  /** A rift whose last floor is his, or which asks for that puzzle. */
  lord?: string;
  /**
   * Left out, it counts as false, and a rift whose last floor is authored is then passed over, not
   * merely tolerated.
   */
  authored?: boolean;
  ignoresZones?: boolean;
  /**
   * The run ends once this many wipes are counted, four where nothing is said.
   */
  mostWipes?: number;
  seed?: number;
  /** Passes over so many portals that would do. */
  skip?: number;
}

/**
 * Floors and puzzles grow together, so the same index in both speaks of the same floor. Lord stays
 * blank until one has been killed.
 */
export interface ForayReport extends Chronicle {
  name: string;
  floors: string[];
  puzzles: string[];
  lord: string;
  lordSeconds: number;
}

const MEETING_PLACE = 5.5; // yards
// seconds
const LONGEST_RUN = 7200;
/**
 * Bounds both halves of a slide, the push until he starts to move and the wait until he comes to
 * rest.
 */
const SLIDE_TIMEOUT = 6;

export class Foray extends Troop<RiftWalker> {
  readonly party: RiftWalker[];
  readonly portal: RiftPortal;
  protected readonly tactics: RiftTactics;
  protected readonly report: ForayReport;

  constructor(private readonly plan: ForayPlan) {
    super(new World({ seed: plan.seed ?? DEFAULT_SEED, world: { ...emptyLand, npcs: {} } }));
    // Comes before the party is enlisted, because each member is set down around this portal.
    this.portal = this.findPortal();
    this.party = plan.builds.map((build, index) => {
      const recruit = { build, level: MAX_LEVEL, finery: plan.finery ?? 'best', at: this.meetingPlace(index) };
      return new RiftWalker(enlist(this.world, recruit, index), build);
    });
    joinHands(this.party);
    this.tactics = new RiftTactics(this.party, plan.ignoresZones);
    const { riftName: name } = this.portal;
    this.report = { ...blankChronicle(), name, floors: [], puzzles: [], lord: '', lordSeconds: 0 };
  }

  /** They wait for one that they want. */
  private findPortal(): RiftPortal {
    const { ctx } = this.world;
    const { tier, lord, authored = false } = this.plan;
    let skip = this.plan.skip ?? 0;
    // Tries one ordinal after another. Only the first portal in the list is looked at, so one that
    // is turned down has to be sealed before the next is spawned.
    for (let ordinal = 0; ordinal < 4000; ordinal++) {
      if (!spawnNaturalRift(ctx, ordinal)) continue;
      const [portal] = ctx.naturalRiftPortals;
      const { floorCount } = riftPlan(portal.seed, portal.baseLevel);
      // Floors count from zero, so the last of five has index 4. It is built here just to learn
      // who waits on it and whether it is authored.
      const last = buildRiftFloor(portal.seed, portal.baseLevel, floorCount - 1);
      const isHis = !lord || last.spawns.some(({ boss, templateId }) => boss && templateId === lord);
      // The skip count stands last so that only portals which meet every other wish use it up.
      // With skip at 2 the first two that would do are sealed, and the third is returned.
      if (portal.tier === tier && isHis && (last.authored === true) === authored && skip-- <= 0) return portal;
      sealRift(ctx, portal.id, 'collapsed');
    }
    throw new Error(`no ${tier} rift of ${lord ?? 'any lord'}`);
  }

  /** About the portal, wherever the land lets one stand and walk. */
  private meetingPlace(index: number): Point {
    const { position } = this.portal;
    // Thirty-two places on a ring around the portal, 11.25 degrees apart, of which those with a
    // straight walkable path to it are kept.
    const places = Array.from({ length: 32 }, (_, k) => {
      const angle = (k / 32) * 2 * Math.PI;
      return { x: position.x + MEETING_PLACE * Math.sin(angle), z: position.z + MEETING_PLACE * Math.cos(angle) };
    }).filter((place) => straightPathWalkable(place, position, { seed: this.world.ctx.cfg.seed }));
    // Spreads the party evenly over the places that are left: five members and all 32 places give
    // the indexes 0, 6, 12, 19 and 25. Where no place is left, they stand on the portal itself.
    return places[Math.floor((index / this.plan.builds.length) * places.length)] ?? position;
  }

  /** Who has walked over the way home is out of it: the portal is sealed behind the lord. */
  protected override get living(): RiftWalker[] {
    return super.living.filter(({ me }) => isInstanceSpace(me.pos.x));
  }

  /**
   * Worked out anew at each reading, so another takes over when the first of the living falls.
   * With nobody living it is still the first of the party, so callers need no check for a missing
   * hero.
   */
  private get hero(): RiftWalker {
    return this.living[0] ?? this.party[0];
  }

  /**
   * The dead are included, since regroup looks for loot among them; whoever wants foes to fight
   * must filter them out. Owned creatures are left out.
   */
  protected get creatures(): Entity[] {
    return [...this.world.entities.values()].filter(
      (unit) => unit.kind === 'mob' && unit.ownerId === null && unit.hostile && isInstanceSpace(unit.pos.x),
    );
  }

  /**
   * Goes by the template a thing has at this moment. A pylon that lights up or a chest that opens
   * changes its template, and is then no longer found under the old one.
   */
  private object(...templateIds: string[]): Entity | undefined {
    return [...this.world.entities.values()].find(({ templateId }) => templateIds.includes(templateId));
  }

  /**
   * Leads the party in, then does one thing per round, a fight, a gate or a descent, with a
   * regrouping before each. The clock starts before the preparations, so these and the way home
   * count towards the minutes.
   */
  play(): ForayReport {
    const { report, world } = this;
    const start = world.time;
    this.getReady();
    const isInside = (member: RiftWalker) => isInstanceSpace(member.me.pos.x);
    const goIn = () => {
      for (const member of this.party) {
        // Whoever is already in must be told to stand, or he would keep the last movement that he
        // was given outside.
        if (isInside(member)) member.stand();
        else member.walk(this.portal.position, 0.5);
      }
    };
    if (!this.until(LONGEST_WALK, () => this.party.every(isInside), goIn)) throw new Error('nobody gets in');

    while (report.wipes < (this.plan.mostWipes ?? 4) && world.time - start < LONGEST_RUN) {
      // Read anew each round, as the descent changes it. Without a floor under the hero the run
      // ends and cleared is not set.
      const floor = this.hero.riftFloor;
      if (!floor) break;
      // Several rounds are spent on one floor; comparing with the last name notes it only once.
      if (report.floors.at(-1) !== floor.name) {
        report.floors.push(floor.name);
        report.puzzles.push(floor.authored ? 'orb' : floor.gate ? 'gate' : floor.puzzle.kind);
      }
      // The answer is not looked at: when the longest rest is over they go on, ready or not.
      this.until(LONGEST_REST, () => this.regroup());
      const next = this.nextFoe();
      // The order matters. Foes before the gate come first; when none is left, any living creature
      // must be behind it, and the gate is opened. Only when nothing lives does a boss floor count
      // as cleared, and any other floor lead down.
      if (next) this.fightOff(next);
      else if (this.object('rift_gate') && this.creatures.some(({ dead }) => !dead)) this.openGate();
      else if (floor.isBoss) {
        report.cleared = true;
        break;
      } else this.goDown();
    }
    if (report.cleared) this.takeAllAndLeave();
    report.minutes = (world.time - start) / 60;
    return report;
  }

  /**
   * One step of gathering, to be called again and again. It gives each member his next order and
   * is true only when all are ready in the same step.
   */
  private regroup(): boolean {
    const corpses = this.creatures.filter((unit) => unit.dead && unit.loot);
    const guards = this.creatures.filter((unit) => !unit.dead);
    // Once the portal is sealed, nobody who goes out comes back.
    const canReturn = this.world.entities.has(this.portal.id);
    // Once the portal is gone no place counts as guarded, however near the foes are.
    const isGuarded = (place: Point) => canReturn && guards.some(({ pos }) => distXZ(pos, place) < SAFE_DISTANCE);
    const beacon = this.object('rift_beacon')?.pos ?? this.portal.position;
    const isReady = (member: RiftWalker): boolean => {
      const { me } = member;
      // A portal that has turned him away speaks again once he has stepped back.
      const stepsBack = Math.floor(this.world.time / 3) % 2 === 0;
      // The cases go from worst to best: outside, dead, then alive within. In the last, rest is
      // not called while he is fighting or loot still returns true. Outside he changes between
      // stepping back and walking in every three seconds.
      if (!isInstanceSpace(me.pos.x)) member.walk(stepsBack ? this.meetingPlace(0) : this.portal.position, 0.5);
      else if (me.dead) member.seekLife(isGuarded, beacon);
      else return !me.inCombat && !member.loot(corpses) && member.rest(this.units);
      return false;
    };
    // All are mapped first, since every alone would stop at the first who isn't ready and leave
    // those after him without orders.
    return this.party.map(isReady).every(Boolean);
  }

  /** The nearest that can be reached. */
  private nextFoe(): Entity | undefined {
    // Floors run towards greater z, so a foe at or beyond the gate's z waits until the gate is
    // gone.
    const gate = this.object('rift_gate');
    const { me } = this.hero;
    return this.creatures
      .filter((unit) => !unit.dead && (!gate || unit.pos.z < gate.pos.z))
      .sort((a, b) => distXZ(a.pos, me.pos) - distXZ(b.pos, me.pos))[0];
  }

  private fightOff(foe: Entity): void {
    const { lords, seconds } = this.engage(foe);
    // Only a lord that died is noted. If several did, the last one stands in the report.
    for (const { dead, template } of lords)
      if (dead && template) Object.assign(this.report, { lord: template.id, lordSeconds: seconds });
  }

  /**
   * True when he arrived or when done holds, whichever comes first. Done lets a walk end early
   * when the thing he walks to has already answered. He is made to stand in either case.
   */
  private walkHero(goal: Point, reach: number, done: () => boolean = () => false, seconds = LONGEST_WALK): boolean {
    let arrived = false;
    const come = () => {
      // The hero is looked up at each step, so if he dies on the way another walks on to the same
      // goal.
      arrived = this.hero.walk(goal, reach);
    };
    this.until(seconds, () => arrived || done(), come);
    this.hero.stand();
    return arrived || done();
  }

  private openGate(): void {
    const lever = this.object('rift_switch') ?? this.object('rift_infernal_orb_active');
    const isOpen = () => this.object('rift_gate') === undefined;
    // Reaching the lever is not enough: the gate may take up to two seconds more to go.
    if (!lever || !this.walkHero(lever.pos, 1.6, isOpen) || !this.until(2, isOpen))
      throw new Error('the gate stays shut');
  }

  /** The puzzle first; then one step takes them all along. */
  private goDown(): void {
    const { hero } = this;
    // Remembered before the walk, since being down means that the index is no longer this one.
    const floorIndex = hero.seat.riftFloor?.floorIndex;
    if (this.object('rift_gate')) this.openGate();
    const isOpen = () => this.object('rift_descent') !== undefined;
    // A floor may open its way down without a puzzle, so it gets a moment to do so before one is
    // attempted.
    if (!this.until(1.5, isOpen)) this.solve();
    if (!this.until(3, isOpen)) throw new Error(`the way down stays shut on ${hero.riftFloor?.name}`);
    const descent = this.object('rift_descent') as Entity;
    const isDown = () => hero.seat.riftFloor?.floorIndex !== floorIndex;
    if (!this.walkHero(descent.pos, 0.3, isDown) || !this.until(2, isDown)) throw new Error('nobody gets down');
  }

  private solve(): void {
    const kind = this.hero.riftFloor?.puzzle.kind;
    // Each call treads one and returns false when none of that template is left, which ends the
    // loop. A kind of puzzle without a branch here is left alone, and goDown then throws if the
    // way stays shut.
    if (kind === 'rune_pylons') for (let on = true; on; ) on = this.treadNearest('rift_pylon', 2);
    else if (kind === 'sequence') for (let on = true; on; ) on = this.treadNearest('rift_seq_rune', 1);
    else if (kind === 'boulder_push') while (this.object('rift_boulder')) this.pushBoulder();
    else if (kind === 'ice_slide') this.slide();
  }

  /** Of those still dark, the first from the way in. */
  private treadNearest(templateId: string, reach: number): boolean {
    const dark = [...this.world.entities.values()].filter((unit) => unit.templateId === templateId);
    const [next] = dark.sort((a, b) => a.pos.z - b.pos.z);
    if (!next) return false;
    // The entity found above is kept and asked again, because lighting it changes its template in
    // place.
    const isLit = () => next.templateId !== templateId;
    if (!this.walkHero(next.pos, reach, isLit) || !this.until(2, isLit)) throw new Error(`${templateId} stays dark`);
    return true;
  }

  private pushBoulder(): void {
    const boulder = this.object('rift_boulder') as Entity;
    const { x, z } = boulder.pos;
    // He takes his stand on the side of lower z, since a facing of 0 looks towards greater z and
    // the push must come from behind.
    this.walkHero({ x, z: z - 2.4 }, 0.4);
    const push = () => this.hero.seat.setMoveInput({ ...emptyMoveInput(), forward: true }, 0);
    if (!this.until(12, () => boulder.templateId !== 'rift_boulder', push)) throw new Error('the boulder stays put');
    this.hero.stand();
  }

  private slide(): void {
    const { hero } = this;
    const zone = hero.riftFloor?.iceZone;
    const step = zone && bestStepOnIce(zone);
    if (!zone || !step) throw new Error('no way over the ice');
    const isSolved = () => this.object('rift_descent') !== undefined;
    // The way over the ice is reckoned in the floor's own frame, while walking needs the world's.
    this.walkHero(hero.place(step.from), 0.4);
    let { way } = step;
    for (let slides = 0; slides < 12 && !isSolved(); slides++) {
      // Facing is measured from the z axis: a way of x 1, z 0 gives a quarter turn, and x 0, z 1
      // gives 0.
      const push = () => hero.seat.setMoveInput({ ...emptyMoveInput(), forward: true }, Math.atan2(way.x, way.z));
      this.until(SLIDE_TIMEOUT, () => hero.me.riftSliding === true, push);
      // The key is let go as soon as he slides. Were it still held when he stops, he would set off
      // again the same way before the next one is chosen.
      hero.stand();
      this.until(SLIDE_TIMEOUT, () => !hero.me.riftSliding);
      if (this.until(1.1, isSolved)) return;
      const at = hero.local(hero.me.pos);
      // Each way is worked out from where he really came to rest. Off the ice, or where no slides
      // lead on to the goal, there is none and the run fails.
      const next = isOnIce(zone, at) ? wayOverIce(zone, at) : null;
      if (!next) throw new Error(`slid astray to ${at.x.toFixed(1)}, ${at.z.toFixed(1)}`);
      way = next;
    }
  }

  /** The lord's own, the cache behind its lock, and home. */
  private takeAllAndLeave(): void {
    const hasExit = () => this.object('rift_exit') !== undefined;
    if (!this.until(3, hasExit)) throw new Error('no way home');
    // The lord's corpse is looted here, as part of regrouping.
    this.until(LONGEST_REST, () => this.regroup());
    const cache = this.object('rift_locked_chest');
    if (cache) this.pickLock(cache);
    const exit = this.object('rift_exit') as Entity;
    // Whoever stands on its threshold must step back before it takes him.
    const wait = { x: exit.pos.x, z: exit.pos.z - 6 };
    // Mapped before every is asked, so that all walk at once and not one after another.
    this.until(20, () => this.party.map((member) => member.walk(wait, 3)).every(Boolean));
    this.walkOut(exit.pos);
  }

  private pickLock(cache: Entity): void {
    const { hero } = this;
    // The way home opens right beside it, and would take him along.
    const exit = (this.object('rift_exit') as Entity).pos;
    // Passes the exit on the side where he already is, six yards out and eight before it. With the
    // exit at x 0, z 50 and the hero at x 3, he goes by way of x 6, z 42.
    const around = { x: exit.x + (hero.me.pos.x > exit.x ? 6 : -6), z: exit.z - 8 };
    for (const step of [around, { x: cache.pos.x - 2, z: cache.pos.z - 6 }]) this.walkHero(step, 1);
    this.walkHero(cache.pos, 4);
    hero.seat.lockpickEngage(cache.id, 1);
    // One tick passes before the lock's state is read, so each move answers the state left by the
    // one before. It ends when the chest changes its template, when no move is offered, or after
    // sixty.
    for (let moves = 0; moves < 60 && cache.templateId === 'rift_locked_chest'; moves++) {
      this.tick();
      const lock = hero.seat.lockpickState;
      const move = lock && nextMove(lock);
      if (!move) break;
      hero.seat.lockpickAction(move);
    }
    if (cache.templateId !== 'rift_chest_open')
      throw new Error(`the cache is a ${cache.templateId}: ${JSON.stringify(hero.seat.lockpickState)}`);
  }
}
