// Two fields of a creature that only some are shown: whom it is after, and the loot that is for one player alone.
import type { Id } from '../../../src/game/content/shared/constants';
import { lootShownTo } from '../../../src/game/session/wireForms';
import { isSame, pack, unpack } from '../../../src/game/session/wireValues';
import { groupMemberIds } from '../../../src/game/sim/groups/party';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { WorldContext } from '../../../src/game/sim/world/worldContext';

interface PersonalField {
  name: 'threat' | 'loot';
  everyTicks: number;
  /** Whether there is anything to be shown. */
  isSet(unit: Entity): boolean;
  audience(ctx: WorldContext, unit: Entity): Id[];
  shownTo(unit: Entity, pid: Id, inAudience: boolean): unknown;
}

/** The player who answers for a unit, and his group. */
export function playersBehind(ctx: WorldContext, id: Id): readonly Id[] {
  const pid = ctx.entities.get(id)?.ownerId ?? id;
  return ctx.players.has(pid) ? groupMemberIds(ctx, pid) : [];
}

const FIELDS: readonly PersonalField[] = [
  {
    name: 'threat',
    everyTicks: 5,
    isSet: ({ threat }) => threat.size > 0,
    audience: (ctx, { threat }) => [...threat.keys()].flatMap((id) => playersBehind(ctx, id)),
    shownTo: ({ threat }, _pid, inAudience) => (inAudience ? threat : new Map()),
  },
  {
    name: 'loot',
    everyTicks: 1,
    isSet: ({ loot }) => loot !== null,
    audience: (_ctx, { loot }) => loot?.items.flatMap(({ personalFor }) => personalFor ?? []) ?? [],
    shownTo: ({ loot }, pid) => lootShownTo(loot, pid),
  },
];

/** Hands the JSON of a wire unit to that player, if he sees the unit. */
type Tell = (pid: Id, unit: Entity, json: string) => void;

function wireFor(field: PersonalField, unit: Entity, pid: Id, inAudience: boolean): string {
  return JSON.stringify({ id: unit.id, [field.name]: pack(field.shownTo(unit, pid, inAudience)) });
}

export class PersonalFields {
  private readonly told = FIELDS.map(() => new WeakMap<Entity, { value: unknown; audience: Id[] }>());

  constructor(private readonly ctx: WorldContext) {}

  /** Tells of a change: to its audience, and once more to those who have dropped out of it. */
  update(unit: Entity, tell: Tell, round: number): void {
    const { ctx } = this;
    for (let index = 0; index < FIELDS.length; index++) {
      const field = FIELDS[index];
      if ((round + unit.id) % field.everyTicks !== 0) continue;
      const before = this.told[index].get(unit);
      if (before ? isSame(unit[field.name], before.value) : !field.isSet(unit)) continue;
      const audience = field.audience(ctx, unit);
      for (const pid of new Set([...audience, ...(before?.audience ?? [])])) {
        tell(pid, unit, wireFor(field, unit, pid, audience.includes(pid)));
      }
      if (field.isSet(unit)) this.told[index].set(unit, { value: unpack(pack(unit[field.name])), audience });
      else this.told[index].delete(unit);
    }
  }

  /** For a player to whom the unit has just come. */
  introduce(unit: Entity, pid: Id, tell: Tell): void {
    FIELDS.forEach((field, index) => {
      if (this.told[index].get(unit)?.audience.includes(pid)) tell(pid, unit, wireFor(field, unit, pid, true));
    });
  }
}
