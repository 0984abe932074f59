// One or two who go down into a delve, from its keeper to the stairs.
import { type DelveDef, type DelveTierId, delveDefs } from '../../../src/game/content/instances/delves/delveDefs';
import { delveModulePassage, reliquaryModuleLayouts } from '../../../src/game/content/instances/delves/delveRooms';
import { delveModuleOffset } from '../../../src/game/content/instances/delves/delveSpace';
import type { LockAnteId } from '../../../src/game/content/instances/delves/lockTables';
import type { RiteIntensityId } from '../../../src/game/content/instances/delves/rite';
import { DEFAULT_SEED, type Id } from '../../../src/game/content/shared/constants';
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { findGridPath } from '../../../src/game/sim/movement/paths';
import type { Entity } from '../../../src/game/sim/world/entity';
import { World } from '../../../src/game/sim/world/world';
import {
  blankChronicle,
  type Chronicle,
  emptyLand,
  enlist,
  joinHands,
  LONGEST_REST,
  LONGEST_WALK,
  Troop,
} from '../dungeons/troop';
import type { Finery } from '../dungeons/wardrobe';
import type { Build } from '../training/trainingGround';
import { DelveTactics, type Neglect } from './delveTactics';
import { nextMove } from './lockpicker';
import { Wader } from './wader';

export interface DescentPlan {
  delveId: string;
  tierId?: DelveTierId;
  level: number;
  finery?: Finery;
  builds: readonly Build[];
  seed?: number;
  neglect?: Neglect;
  ante?: LockAnteId;
  rite?: RiteIntensityId;
  /** At the shrines he touches so many wrong ones first. */
  mistakes?: number;
}

export interface DescentReport extends Chronicle {
  rooms: string[];
  affixes: readonly string[];
}

// seconds
const LONGEST_RUN = 3600;
const LONGEST_FIGHT = 420;
// yards
const OPENING = 24;
const HAND = 4;

const SEALS = /^delve_(pressure_plate|sluice_valve|grave_tablet|corpse_candle|bell_rope)$/;

export class Descent extends Troop<Wader> {
  readonly party: Wader[];
  protected readonly tactics: DelveTactics;
  protected readonly report: DescentReport = { ...blankChronicle(), rooms: [], affixes: [] };
  private readonly delve: DelveDef;
  private readonly pulses: string[] = [];

  constructor(private readonly plan: DescentPlan) {
    super(new World({ seed: plan.seed ?? DEFAULT_SEED, world: emptyLand }));
    const { builds, level, finery = 'found' } = plan;
    this.delve = delveDefs[plan.delveId];
    const { x, z } = this.delve.doorPos;
    this.party = builds.map((build, index) => {
      const seat = enlist(this.world, { build, level, finery, at: { x: x + 2 + index, z: z + 2 } }, index);
      return new Wader(seat, build, builds.length > 1 ? 'group' : 'alone');
    });
    joinHands(this.party);
    this.tactics = new DelveTactics(this.party, plan.neglect);
  }

  private get hero(): Wader {
    return this.party.find(({ me }) => !me.dead) ?? this.party[0];
  }
  private get view() {
    return this.party.map(({ seat }) => seat.delveRun).find((run) => run !== null) ?? null;
  }

  protected override tick(): void {
    const before = this.report.events.length;
    super.tick();
    for (const event of this.report.events.slice(before))
      if (event.type === 'delveRitePulse') this.pulses.push(event.shrineKind);
  }

  private nearby(accept: (unit: Entity) => boolean): Entity[] {
    const { hero } = this;
    return [...this.world.entities.values()]
      .filter((unit) => distXZ(unit.pos, hero.me.pos) < 150 && accept(unit))
      .sort((a, b) => hero.distanceTo(a) - hero.distanceTo(b));
  }

  protected get creatures(): Entity[] {
    return this.nearby(
      ({ kind, ownerId, hostile, templateId }) =>
        kind === 'mob' && ownerId === null && hostile && templateId !== 'tolling_bell',
    );
  }

  private get foes(): Entity[] {
    return this.creatures.filter(({ dead }) => !dead);
  }

  protected override get enemies(): Entity[] {
    const companion = this.hero.seat.companionState?.entityId;
    const ours = new Set<Id | undefined>([...this.party.map(({ me }) => me.id), companion]);
    return this.foes.filter(({ aggroTargetId }) => aggroTargetId !== null && ours.has(aggroTargetId));
  }

  private canReach({ x, z }: Point): boolean {
    const { seed } = this.hero.seat.cfg;
    return findGridPath(this.hero.me.pos, { x, z }, { seed, fallbackToStraight: false }).length > 0;
  }

  play(): DescentReport {
    const { report, world, delve, plan } = this;
    const start = world.time;
    this.getReady();
    for (const { seat } of this.party) seat.enterDelve(delve.id, plan.tierId ?? 'normal');
    report.affixes = this.view?.affixes ?? [];
    while (this.view && world.time - start < LONGEST_RUN) {
      const room = this.view.modules[this.view.moduleIndex];
      if (report.rooms.at(-1) !== room) report.rooms.push(room);
      if (!this.regroup() || !this.step()) break;
      this.tick();
    }
    report.cleared = report.events.some(({ type }) => type === 'delveComplete');
    report.minutes = (world.time - start) / 60;
    return report;
  }

  /** The fallen get up, and all eat and drink. False once they are out of the delve. */
  private regroup(): boolean {
    const isReady = (member: Wader): boolean => {
      if (!member.me.dead) return !member.me.inCombat && member.rest(this.units);
      member.seat.releaseSpirit();
      return false;
    };
    this.until(LONGEST_REST, () => !this.view || this.enemies.length > 0 || this.party.map(isReady).every(Boolean));
    return this.view !== null;
  }

  /** The next thing to do in a room. False when nothing is left. */
  private step(): boolean {
    const { view } = this;
    if (!view) return false;
    if (view.completed) return this.leave();
    const foe = this.enemies[0] ?? this.foes.find(({ pos }) => this.canReach(pos));
    if (foe) return this.fightOff(foe);
    const isLast = view.moduleIndex === view.moduleCount - 1;
    if (isLast)
      return this.nearby(({ templateId }) => templateId === 'delve_drowned_reliquary')[0]
        ? this.performRite()
        : this.pickLock();
    const seal = this.nearby(({ templateId }) => SEALS.test(templateId))[0];
    if (seal) return this.work(seal);
    return this.goOn();
  }

  private fightOff(foe: Entity): boolean {
    const isSac = foe.templateId === 'spider_egg_sac';
    const isSettled = () => this.enemies.length > 0 || foe.dead || this.hero.me.dead;
    const near = Math.min(OPENING, Math.max(...this.party.map(({ fighter }) => fighter.reach)) + 14);
    const goNear = () => {
      for (const member of this.party) member.walk(foe.pos, near);
    };
    this.until(LONGEST_WALK, () => isSettled() || this.hero.distanceTo(foe) <= near + 1, goNear);
    const { x, z } = this.hero.me.pos;
    this.tactics.begin({ x, z }, [foe]);
    const opens = () => {
      for (const member of this.party) member.strike(foe, this.units);
    };
    if (!this.until(LONGEST_WALK, isSettled, opens)) throw new Error(`nobody reaches ${foe.name}`);
    if (isSac) return true;
    const isOver = () => this.enemies.length === 0 || this.units.every(({ dead }) => dead) || !this.view;
    this.until(LONGEST_FIGHT, isOver, () => this.tactics.fight(this.enemies));
    return true;
  }

  private walkAll(goal: Point, reach: number, done = () => false): boolean {
    const arrive = () => this.party.map((member) => member.me.dead || member.walk(goal, reach)).every(Boolean);
    return this.until(LONGEST_WALK, () => done() || this.enemies.length > 0 || arrive());
  }

  private work(seal: Entity): boolean {
    if (!this.walkAll(seal.pos, seal.templateId === 'delve_bell_rope' ? HAND : 1.5, () => !SEALS.test(seal.templateId)))
      throw new Error(`nobody reaches the ${seal.name}`);
    if (seal.templateId === 'delve_bell_rope') this.hero.seat.delveInteract(seal.id);
    this.tick();
    return true;
  }

  private goOn(): boolean {
    const { view } = this;
    if (!view) return false;
    const { modules, moduleIndex, origin } = view;
    const { x, z } = delveModulePassage(reliquaryModuleLayouts[modules[moduleIndex]]);
    const passage = { x: origin.x + x, z: origin.z + delveModuleOffset(modules, moduleIndex) + z };
    const isThrough = () => this.view?.moduleIndex !== moduleIndex;
    if (!this.walkAll(passage, 0.5, isThrough)) throw new Error(`no way out of ${modules[moduleIndex]}`);
    this.tick();
    return true;
  }

  private pickLock(): boolean {
    const [chest] = this.nearby(({ templateId }) => templateId === 'delve_locked_chest');
    if (!chest) throw new Error('no chest');
    const { hero } = this;
    if (!this.walkAll(chest.pos, HAND)) throw new Error('nobody reaches the chest');
    const { seat } = hero;
    seat.delveInteract(chest.id);
    seat.lockpickEngage(chest.id, seat.delveRun?.bountiful ? 1 : (this.plan.ante ?? 1));
    while (seat.lockpickState) {
      const move = nextMove(seat.lockpickState);
      if (!move) throw new Error('the lock leads nowhere');
      seat.lockpickAction(move);
      this.tick();
    }
    seat.collectDelveChestLoot(chest.id);
    return true;
  }

  private performRite(): boolean {
    const [reliquary] = this.nearby(({ templateId }) => templateId === 'delve_drowned_reliquary');
    const { seat } = this.hero;
    if (!this.walkAll(reliquary.pos, HAND)) throw new Error('nobody reaches the reliquary');
    seat.delveInteract(reliquary.id);
    seat.delveRiteChoose(this.plan.rite ?? 'steady');
    let wrongs = this.plan.mistakes ?? 0;
    while (seat.delveRun?.rite && seat.delveRun.rite.phase !== 'open') {
      this.pulses.length = 0;
      this.until(60, () => seat.delveRun?.rite?.phase !== 'playback');
      const total = seat.delveRun.rite.total;
      const sequence = this.pulses.slice(-total);
      for (const kind of sequence) {
        if (seat.delveRun.rite?.phase !== 'input') break;
        const wrong = wrongs-- > 0;
        const [shrine] = this.nearby(({ templateId }) =>
          wrong ? /^delve_rite/.test(templateId) && templateId !== `delve_${kind}` : templateId === `delve_${kind}`,
        );
        if (!this.walkAll(shrine.pos, 2.5)) throw new Error('nobody reaches a shrine');
        seat.delveInteract(shrine.id);
        this.tick();
      }
    }
    if (this.walkAll(reliquary.pos, HAND))
      for (const member of this.party) member.seat.collectDelveChestLoot(reliquary.id);
    return true;
  }

  private leave(): boolean {
    const [stairs] = this.nearby(({ templateId }) => templateId === 'delve_surface_exit');
    if (!stairs || !this.walkAll(stairs.pos, HAND)) throw new Error('nobody finds the stairs');
    this.hero.seat.delveInteract(stairs.id);
    this.tick();
    return false;
  }
}
