// The weight of a blow: whom it strikes gives way, both stand still for a moment, and the slain are thrown off their feet.
// Nobody has to bend down for what they leave, so it matters little where they lie: it flies to who slew them.
import type { Id } from '../../game/content/shared/constants';
import type { WorldEventOf } from '../../game/sim/world/worldEvent';
import type { AbilityVfxDirector } from '../vfx/abilityVfxDirector';
import { lookOf } from '../vfx/recipes';
import { lookupSpellVisualSpec } from '../vfx/visuals/visualDefs';

/** `jolt` is 1 for a plain blow of steel, `hold` in seconds, `flight` in yards for a body of a person's size. */
const WEIGHTS = {
  plain: { jolt: 1, hold: 0, flight: 0.7 },
  skill: { jolt: 1.6, hold: 0.08, flight: 1.3 },
  ultimate: { jolt: 2.2, hold: 0.12, flight: 2 },
};
const CRIT = 1.5;
/** What burns or bleeds only twitches. */
const TICK_JOLT = 0.3;
const PERSON = 2; // yards
const SPOILS = { colour: 0xffd35c, count: 9 };

/** Of the latest blow: a death follows the blow that brought it. */
const latest: { id: Id; flight: number } = { id: -1, flight: 0 };

export function landKal7Blow(director: AbilityVfxDirector, event: WorldEventOf<'damage'>): number | undefined {
  const { sourceId, targetId, ability, crit, overTime } = event;
  const { deps } = director;
  latest.id = targetId;
  latest.flight = 0;
  if (!deps.entity(sourceId)?.kal7VisualClassId) return undefined;
  if (overTime) return TICK_JOLT;
  const spec = ability === null ? undefined : lookupSpellVisualSpec(ability);
  const { jolt, hold, flight } = WEIGHTS[!spec ? 'plain' : spec.finisher ? 'ultimate' : 'skill'];
  const force = crit ? CRIT : 1;
  latest.flight = flight * force;
  if (hold > 0 && sourceId === deps.localPlayerId) {
    deps.animHold(targetId, hold * force);
    // A blade stops in what it strikes; an arrow or a spell has left the hand.
    if (spec?.strike && !spec.bolt) deps.animHold(sourceId, hold * force);
  }
  return jolt * force;
}

export function fellKal7(
  { deps, fx, budget }: AbilityVfxDirector,
  { entityId, killerId }: WorldEventOf<'death'>,
): void {
  if (deps.entity(entityId)?.kind !== 'mob') return;
  const size = Math.max(1, fx.host.heightOf(entityId) / PERSON);
  if (latest.id === entityId && latest.flight > 0) deps.throwBack(entityId, killerId, latest.flight / size ** 2);
  if (killerId === deps.localPlayerId && budget.admitAccent(fx.time))
    fx.siphon(entityId, killerId, lookOf(SPOILS.colour), SPOILS.count);
}
