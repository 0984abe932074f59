// The weight of a blow: whom it strikes gives way, both stand still for a moment, and the slain are thrown off their feet.
// Nobody has to bend down for what they leave, so it matters little where they lie: it flies to who slew them.
import { BLOW_SHARE } from '../../game/content/models/blows';
import type { Id } from '../../game/content/shared/constants';
import type { WorldEventOf } from '../../game/sim/world/worldEvent';
import type { AbilityVfxDirector } from '../vfx/abilityVfxDirector';
import { lookOf } from '../vfx/recipes';
import { lookupSpellVisualSpec } from '../vfx/visuals/visualDefs';
import { GREAT_BLOW } from './spells';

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

/** A great foe draws back for his blow, so that one sees it come, and stops in what he strikes. */
const GREAT = { seconds: 0.6, glow: 1.3, jolt: 2.4, hold: 0.12 };

/** Of the latest blow: a death follows the blow that brought it. */
const latest: { id: Id; flight: number } = { id: -1, flight: 0 };

export function beginKal7Blow(
  director: AbilityVfxDirector,
  { sourceId, targetId }: WorldEventOf<'damage'>,
): number | undefined {
  const { deps, fx } = director;
  const spec = deps.entity(sourceId)?.mobBoss && lookupSpellVisualSpec(GREAT_BLOW);
  if (!spec) return undefined;
  deps.triggerAttack(sourceId, null, false, GREAT.seconds / BLOW_SHARE);
  const blowIn = deps.aimBlow(sourceId, targetId);
  if (blowIn === 0) return 0;
  fx.glowPulse(sourceId, spec.color, GREAT.glow, false);
  const tier = director.castTier(sourceId, spec.id);
  fx.sequencer.start({
    spec,
    casterId: sourceId,
    target: targetId,
    tier,
    blowIn,
    precious: targetId === deps.localPlayerId,
  });
  return blowIn;
}

export function landKal7Blow(director: AbilityVfxDirector, event: WorldEventOf<'damage'>): number | undefined {
  const { sourceId, targetId, ability, crit, overTime } = event;
  const { deps } = director;
  latest.id = targetId;
  latest.flight = 0;
  const source = deps.entity(sourceId);
  if (source?.mobBoss) {
    deps.animHold(sourceId, GREAT.hold);
    return GREAT.jolt;
  }
  if (!source?.kal7VisualClassId) return undefined;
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
  fx.sequencer.markMissed(entityId, GREAT_BLOW);
  const size = Math.max(1, fx.host.heightOf(entityId) / PERSON);
  if (latest.id === entityId && latest.flight > 0) deps.throwBack(entityId, killerId, latest.flight / size ** 2);
  if (killerId === deps.localPlayerId && budget.admitAccent(fx.time))
    fx.siphon(entityId, killerId, lookOf(SPOILS.colour), SPOILS.count);
}
