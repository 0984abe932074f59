// What the last king asks of a raid, beside strength: two tanks who relieve each other, marks that are borne together,
// and three who hold the wardstones while he calls down his rage.

import type { Id } from '../../../src/game/content/shared/constants';
import type { Point } from '../../../src/game/content/shared/geometry';
import { findAura } from '../../../src/game/sim/auras/find';
import { DREAD_CURSE_AURA } from '../../../src/game/sim/instances/raid/dreadCurse';
import { GRAVEBREAKER_AURA } from '../../../src/game/sim/instances/raid/gravebreaker';
import { SOUL_REND_AURA } from '../../../src/game/sim/instances/raid/soulRend';
import { BOSS, CAST_RAGE, CAST_WARD, GRAVEBREAKER, WARDSTONE } from '../../../src/game/sim/instances/raid/tuning';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { ComingBlow } from '../dungeons/comingBlows';
import type { Delver } from '../dungeons/delver';
import { Tactics } from '../dungeons/tactics';

// yards
/** Out of reach of his great swing all stay who can, on the side from which they came, and there the marked meet. */
const RALLY_DISTANCE = GRAVEBREAKER.radius + 5;
const SAFE_FROM_HIM = GRAVEBREAKER.radius + 2;
/** The tank who waits is not struck with the other, and when he takes over, the sword still points away from the rest. */
const WAITING_PLACE = { angle: 1.35, yards: 5 };
const TOGETHER = 3;
const STONE_REACH = 3;
/** So many curses, and the other tank takes over. */
const MOST_CURSES = 2;

const isMarked = ({ me }: Delver) => findAura(me, SOUL_REND_AURA) !== undefined;
const cursesOn = ({ me }: Delver) => findAura(me, DREAD_CURSE_AURA)?.stacks ?? 0;

export interface Neglect {
  /** Nobody goes to the wardstones. */
  stones?: boolean;
  /** One tank alone holds him and his, as long as he lives. */
  relief?: boolean;
}

export class RaidTactics extends Tactics {
  /** Who goes to which stone. */
  private readonly keepers = new Map<Id, Delver>();
  /** Whom the king is to fight. */
  private onDuty: Delver;

  constructor(
    party: readonly Delver[],
    private readonly neglect: Neglect = {},
  ) {
    super(party);
    this.onDuty = party[0];
  }

  override fight(enemies: readonly Entity[]): void {
    const king = enemies.find(({ templateId }) => templateId === BOSS);
    if (king) {
      this.relieve();
      this.assignKeepers(king);
    }
    super.fight(enemies);
  }

  protected override comingBlows(enemies: readonly Entity[]): ComingBlow[] {
    const king = enemies.find(({ templateId }) => templateId === BOSS);
    const charge = king && findAura(king, GRAVEBREAKER_AURA);
    const others = super.comingBlows(enemies);
    if (!charge) return others;
    const { x, z } = king.pos;
    const { radius: reach, halfAngle: halfArc, warning } = GRAVEBREAKER;
    const since = this.time - charge.duration + charge.remaining;
    // It hangs in the air while he reaches nobody.
    const until = this.time + (charge.permanent ? warning : charge.remaining);
    const side = { facing: king.facing, halfArc };
    return [...others, { x, z, reach, side, since, until, sparedId: king.aggroTargetId }];
  }

  protected override act(member: Delver, awake: readonly Entity[], prey: Entity, units: readonly Entity[]): void {
    const king = awake.find(({ templateId }) => templateId === BOSS);
    if (!king) super.act(member, awake, prey, units);
    else if (!this.keepStone(member) && !this.gather(member, king)) {
      if (member.role === 'tank') this.shareDuty(member, king, awake, units);
      // Whoever went for his guards with a blade would stand under the king's.
      else if (!this.standOff(member, king)) super.act(member, awake, member.isMelee ? king : prey, units);
    }
  }

  protected override get leadingTank(): Delver | undefined {
    return this.onDuty.me.dead ? super.leadingTank : this.onDuty;
  }

  private relieve(): void {
    const { onDuty, party, neglect } = this;
    const other = party.find((member) => member.role === 'tank' && member !== onDuty && !member.me.dead);
    const isDue =
      !neglect.relief && cursesOn(onDuty) >= MOST_CURSES && other && cursesOn(other) === 0 && !isMarked(other);
    if (other && (onDuty.me.dead || isDue)) this.onDuty = other;
  }

  /** One holds the king, the other all whom he calls. Neither takes from the other what is his. */
  private shareDuty(tank: Delver, king: Entity, awake: readonly Entity[], units: readonly Entity[]): void {
    const tanks = this.party.filter(({ role, me }) => role === 'tank' && !me.dead);
    const isAlone = tanks.length < 2 || this.neglect.relief;
    const others = awake.filter((unit) => unit !== king);
    const isOnDuty = tank === this.onDuty;
    const mine = isAlone ? (isOnDuty ? awake : []) : isOnDuty ? [king] : others;
    if (mine.length === 0) {
      this.waitBeside(tank, king);
      return;
    }
    const foe = mine.find(({ aggroTargetId }) => aggroTargetId !== tank.me.id) ?? mine[0];
    const isOthers = ({ id }: Entity) => tanks.some((each) => each !== tank && each.me.id === id);
    const wards = units.filter((unit) => !isOthers(unit) || foe.aggroTargetId === unit.id);
    this.hold(tank, mine, foe, wards);
  }

  private waitBeside(member: Delver, king: Entity): void {
    const { angle, yards } = WAITING_PLACE;
    const side = member === this.party[0] ? -angle : angle;
    if (member.walk(besideHim(king, side, yards), 1)) member.stand(king.pos);
  }

  /** Who fights from afar does so from outside his reach, and never from beyond him. */
  private standOff(member: Delver, king: Entity): boolean {
    const { me, isMelee } = member;
    const isSafe = member.distanceTo(king) > SAFE_FROM_HIM && me.pos.z < king.pos.z;
    // With the king at his heels he would lead him out of his hall.
    const isHunted = king.aggroTargetId === me.id;
    return !isMelee && !isSafe && !isHunted && !member.walk(rallyBefore(king), TOGETHER);
  }

  /** Marked, he runs to where all the marked meet. */
  private gather(member: Delver, king: Entity): boolean {
    return isMarked(member) && member !== this.onDuty && !member.walk(rallyBefore(king), TOGETHER);
  }

  private assignKeepers(king: Entity): void {
    const { keepers, party, neglect } = this;
    if (king.castingAbility !== CAST_RAGE || neglect.stones) {
      keepers.clear();
      return;
    }
    for (const stone of party[0].seat.entities.values()) {
      if (stone.objectItemId !== WARDSTONE || keepers.get(stone.id)?.me.dead === false) continue;
      const taken = new Set(keepers.values());
      const free = party.filter((member) => member.role === 'dps' && !member.me.dead && !taken.has(member));
      if (free.length === 0) return;
      keepers.set(
        stone.id,
        free.reduce((best, member) => (member.distanceTo(stone) < best.distanceTo(stone) ? member : best)),
      );
    }
  }

  private keepStone(member: Delver): boolean {
    const { seat, me } = member;
    const stone = seat.entities.get([...this.keepers].find(([, keeper]) => keeper === member)?.[0] ?? -1);
    if (!stone) return false;
    if (me.castingAbility === CAST_WARD) member.stand();
    else if (member.walk(stone.pos, STONE_REACH)) seat.pickUpObject(stone.id);
    return true;
  }
}

/** His hall is entered from the south. */
const rallyBefore = ({ pos }: Entity): Point => ({ x: pos.x, z: pos.z - RALLY_DISTANCE });

/** A place seen from where he looks. */
function besideHim({ pos, facing }: Entity, angle: number, yards: number): Point {
  return { x: pos.x + yards * Math.sin(facing + angle), z: pos.z + yards * Math.cos(facing + angle) };
}
