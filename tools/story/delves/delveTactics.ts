// What a delve's bosses ask for: a hand on a grave, dry feet, and a step aside from whatever is marked or rolls.
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { ComingBlow } from '../dungeons/comingBlows';
import type { Delver } from '../dungeons/delver';
import { Tactics } from '../dungeons/tactics';
import type { Wader } from './wader';

/** To leave out some of what one should do. */
export interface Neglect {
  graves?: boolean;
  /** He steps out of nothing. */
  marks?: boolean;
  /** He fights a boss from the deepest water near him. */
  water?: boolean;
}

const GRAVE_REACH = 5; // yards
const BELL_REACH = 4.5;

export class DelveTactics extends Tactics {
  constructor(
    protected readonly waders: readonly Wader[],
    private readonly neglect: Neglect = {},
  ) {
    super(waders);
  }

  /** Her marks are pools that stay. */
  protected override isWarning(fx: string): boolean {
    return super.isWarning(fx) || fx === 'meteorFall';
  }

  override fight(enemies: readonly Entity[]): void {
    const caller = enemies.find(({ castingAbility }) => castingAbility === 'raise_dead');
    const [hero] = this.waders.filter(({ me }) => !me.dead);
    const grave = caller && !this.neglect.graves && hero ? nearestGrave(hero) : undefined;
    // The bells only pass: nobody fights them.
    const foes = enemies.filter(({ templateId }) => templateId !== 'tolling_bell');
    if (foes.length === 0) return;
    if (grave && hero.walk(grave.pos, GRAVE_REACH)) hero.seat.delveInteract(grave.id);
    else if (!grave) super.fight(foes);
  }

  protected override act(member: Delver, awake: readonly Entity[], prey: Entity, units: readonly Entity[]): void {
    const isHers = prey.mobBoss || awake.some(({ mobBoss }) => mobBoss);
    const pool = this.neglect.water && isHers && this.waders.find((wader) => wader === member)?.nearestDeepWater();
    if (pool) member.strike(prey, units, pool);
    else super.act(member, awake, prey, units);
  }

  protected override comingBlows(enemies: readonly Entity[]): ComingBlow[] {
    return this.neglect.marks ? [] : super.comingBlows(enemies);
  }

  /** Nor does he stay where it is wet, or before a bell. */
  protected override isUnsafe(member: Delver, point: Point): boolean {
    if (this.neglect.marks) return false;
    const wader = this.waders.find((each) => each === member);
    if (super.isUnsafe(member, point) || wader?.depthAt(point) === 'deep') return true;
    for (const unit of member.seat.entities.values())
      if (unit.templateId === 'tolling_bell' && !unit.dead && distXZ(unit.pos, point) < BELL_REACH) return true;
    return false;
  }
}

function nearestGrave(hero: Wader): Entity | undefined {
  const graves = [...hero.seat.entities.values()].filter(({ templateId }) => templateId === 'delve_cracked_grave');
  return graves.sort((a, b) => hero.distanceTo(a) - hero.distanceTo(b))[0];
}
