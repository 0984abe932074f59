// Five who earn the royal door: they wake the guardians of the three relics, and then the one at the ritual circle.
import { builtinWorld } from '../../../src/game/content/builtinWorld';
import { dungeonDefs } from '../../../src/game/content/instances/dungeonDefs';
import { isInstanceSpace } from '../../../src/game/content/instances/space';
import { MAX_LEVEL } from '../../../src/game/content/shared/formulas';
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { npcDefs } from '../../../src/game/content/zones/allZones';
import { LOOT_REACH } from '../../../src/game/sim/loot/taking';
import type { Entity } from '../../../src/game/sim/world/entity';
import { teleport } from '../../../src/game/sim/world/testWorld';
import { World } from '../../../src/game/sim/world/world';
import { Delver } from '../dungeons/delver';
import { Tactics } from '../dungeons/tactics';
import { blankChronicle, emptyLand, enlist, joinHands, LONGEST_REST, LONGEST_WALK, Troop } from '../dungeons/troop';
import type { Build } from '../training/trainingGround';

/**
 * Plays a chain of two quests from start to end with one party in a world of its own. The
 * constructor enlists the members and marks the earlier quests as done; play then takes the first
 * quest, fetches the relics from the crypt, hands it in, and does the same with the second quest
 * at the ritual circle. Each step relies on the one before, so a refused quest, a way not found or
 * a lost fight throws and ends the story. The seconds of each fight and the shared report are what
 * remains to be read.
 */
const ALDRIC = npcDefs.brother_aldric_highwatch;
const RELICS = ['captains_crest', 'priests_sigil', 'royal_seal'];
const DONE_BEFORE = ['q_nythraxis_restless_dead', 'q_nythraxis_graves'];
// yards
const SIGHT = 150;

export class Pilgrimage extends Troop<Delver> {
  readonly party: Delver[];
  protected readonly tactics: Tactics;
  readonly report = blankChronicle();
  /** By the guardians' names, for how many seconds each stood. */
  readonly fights = new Map<string, number>();

  constructor(builds: readonly Build[], seed: number) {
    // The ground objects are put back into the empty land because play looks for things by their
    // objectItemId.
    super(new World({ seed, world: { ...emptyLand, groundObjects: builtinWorld.groundObjects } }));
    this.party = builds.map((build, index) => {
      const seat = enlist(this.world, { build, level: MAX_LEVEL, finery: 'found', at: ALDRIC.pos }, index);
      // Written straight into the player's record, before play asks for the quest that comes after
      // these.
      for (const questId of DONE_BEFORE) this.world.ctx.players.get(seat.playerId)?.questsDone.add(questId);
      return new Delver(seat, build);
    });
    joinHands(this.party);
    this.tactics = new Tactics(this.party);
  }

  /**
   * Measured from the first member, without pets or other owned creatures. The dead are left in,
   * because disturb picks from this list those that still carry loot.
   */
  protected get creatures(): Entity[] {
    const { pos } = this.party[0].me;
    return [...this.world.entities.values()].filter(
      (unit) => unit.kind === 'mob' && unit.ownerId === null && unit.hostile && distXZ(unit.pos, pos) < SIGHT,
    );
  }

  play(): void {
    this.setDownAt(ALDRIC.pos);
    this.getReady();
    this.ask((member) => member.seat.acceptQuest('q_nythraxis_sealed_crypt'));
    // Being inside is told by the x coordinate, not by the distance to the door, for whoever has
    // gone through stands far away from it.
    this.goTo(dungeonDefs.nythraxis_crypt.doorPos, 0.5, ({ me }) => isInstanceSpace(me.pos.x));
    // Each relic is looked up only when its turn comes, after the fight before it is over.
    for (const relic of RELICS) this.disturb(this.find(({ objectItemId }) => objectItemId === relic));
    this.walkOut(this.find(({ templateId }) => templateId === 'dungeon_exit').pos);

    this.setDownAt(ALDRIC.pos);
    this.ask((member) => member.seat.turnInQuest('q_nythraxis_sealed_crypt'));
    this.ask((member) => member.seat.acceptQuest('q_nythraxis_bound_guardian'));
    const circle = this.find(({ objectItemId }) => objectItemId === 'crypt_ritual_circle');
    this.setDownAt(circle.pos);
    this.disturb(circle);
    this.setDownAt(ALDRIC.pos);
    this.ask((member) => member.seat.turnInQuest('q_nythraxis_bound_guardian'));
  }

  private ask(deed: (member: Delver) => boolean): void {
    // Everyone is asked even when one refuses, so the error names all who may not; the tick comes
    // before the events are searched for the reason.
    const refused = this.party.filter((member) => !deed(member));
    this.tick();
    const reason = this.report.events.findLast(({ type }) => type === 'error');
    if (refused.length > 0)
      throw new Error(`${refused.map(({ build }) => build.cls)} may not: ${JSON.stringify(reason)}`);
  }

  /** The roads between are walked in other stories. */
  private setDownAt({ x, z }: Point): void {
    // Five stand in a row three yards beside the point: at x 10 they get 8, 9, 10, 11 and 12.
    for (const [index, { me }] of this.party.entries()) teleport(this.world, me, { x: x + index - 2, z: z + 3 });
    this.tick();
  }

  private goTo(goal: Point, reach: number, isThere = (member: Delver) => distXZ(member.me.pos, goal) <= reach): void {
    const arrive = (member: Delver) => {
      if (isThere(member)) member.stand();
      else member.walk(goal, reach);
      return isThere(member);
    };
    // The map moves every member in each round; every alone would stop at the first who has not
    // arrived and leave the rest standing.
    if (!this.until(LONGEST_WALK, () => this.party.map(arrive).every(Boolean)))
      throw new Error(`no way to ${JSON.stringify(goal)}`);
  }

  private find(accept: (thing: Entity) => boolean): Entity {
    const [{ me }] = this.party;
    const things = [...this.world.entities.values()].filter(accept);
    // The nearest to the first member wins. With nothing accepted, reduce has no starting value
    // and throws.
    return things.reduce((best, thing) => (distXZ(thing.pos, me.pos) < distXZ(best.pos, me.pos) ? thing : best));
  }

  /** The tank touches it, and they fight whoever gets up. */
  private disturb(thing: Entity): void {
    const [tank] = this.party;
    // One yard inside the reach, so that a tank who stops at the edge of his goal can still touch
    // it.
    this.goTo(thing.pos, LOOT_REACH - 1);
    tank.seat.pickUpObject(thing.id);
    this.tick();
    const [guardian] = this.enemies;
    if (!guardian) throw new Error(`nobody guards the ${thing.name}`);
    const { seconds } = this.engage(guardian);
    if (!guardian.dead) throw new Error(`${guardian.name} beats them, ${this.report.deaths} of them dead`);
    this.fights.set(guardian.name, seconds);
    // The order counts: out of combat first, then the loot, and rest only when there is nothing
    // more to take.
    const isReady = (member: Delver) =>
      !member.me.inCombat &&
      !member.loot(this.creatures.filter(({ dead, loot }) => dead && loot)) &&
      member.rest(this.units);
    this.until(LONGEST_REST, () => this.party.map(isReady).every(Boolean));
  }
}
