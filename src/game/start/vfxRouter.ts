import { lightShrine } from '../../render/dressing/works/delveSigns';
import { profilePicture } from '../../render/profilePicture';
import type { WorldRenderer } from '../../render/worldRenderer';
import { angleToward } from '../content/shared/geometry';
import type { GameWorld } from '../sim/world/gameWorld';
import type { WorldEvent, WorldEventOf } from '../sim/world/worldEvent';

type Table<Answer> = {
  [Kind in WorldEvent['type']]?: (event: WorldEventOf<Kind>, renderer: WorldRenderer, world: GameWorld) => Answer;
};
type Row<Answer> = ((event: WorldEvent, renderer: WorldRenderer, world: GameWorld) => Answer) | undefined;

const SHAKE = { hit: 0.12, crit: 0.25 };
/** How far a struck body gives way. */
const JOLT = { hit: 1, crit: 1.7, block: 0.4, spell: 0.5 };

/** What starts the moment an event comes: gestures and bolts. A blow answers the seconds until it lands. */
const openings: Table<number | undefined> = {
  spellfx: (event, { effects }) => void effects.spells.director.handleSpellfx(event),
  spellfxAt: (event, { effects }) => void effects.spells.director.handleSpellfxAt(event),
  kal7AttackStart: (event, { effects }) => void profilePicture()?.beginAttack(effects.spells.director, event),
  damage(event, { effects, views }) {
    const victim = views.get(event.targetId);
    if (victim) victim.unlanded += event.amount;
    return effects.spells.director.beginBlow(event);
  },
};

/** What each kind of event looks like when its moment has come; a kind without a row isn't seen. */
const vfxRouter: Table<void> = {
  damage(event, renderer, world) {
    const { amount, crit, kind, school } = event;
    renderer.effects.spells.director.onDamage(event);
    const victim = renderer.views.get(event.targetId);
    if (amount <= 0 || !victim?.visual) return;
    // The view may be younger than the blow.
    victim.unlanded = Math.max(0, victim.unlanded - amount);
    const { position, rotation } = victim.group;
    const source = renderer.views.get(event.sourceId)?.group.position;
    const from = source ? angleToward(position, source) - rotation.y - victim.visual.root.rotation.y : 0;
    const jolt =
      profilePicture()?.landBlow(renderer.effects.spells.director, event) ??
      JOLT[crit ? 'crit' : kind === 'block' ? 'block' : school === 'physical' ? 'hit' : 'spell'];
    victim.visual.playHit(from, jolt / Math.max(1, victim.liveScale) ** 2);
    if (event.targetId === world.playerId) renderer.addShake(crit ? SHAKE.crit : SHAKE.hit);
  },
  // Resting and eating heal too, but are no magic.
  heal({ targetId, source }, { effects }) {
    if (source === 'potion') effects.spells.fx.recipes.play('healGlow', targetId);
  },
  heal2({ targetId, hot, cueOnly }, { effects }) {
    const { fx, director } = effects.spells;
    if (!hot && !cueOnly && director.budget.admitAccent(fx.time)) fx.recipes.play('healGlow', targetId);
  },
  aura(event, { effects }) {
    if (event.gained && !event.refresh) effects.spells.director.onAuraGained(event);
  },
  castStart(event, { effects }, { entities }) {
    const { entityId, ability } = event;
    effects.spells.director.shows?.onCastStart(event);
    const caster = entities.get(entityId);
    if (caster) effects.spells.fx.host.abilityAudio?.('windup', ability, caster.pos);
  },
  castStop: (event, { effects }) => effects.spells.director.onCastStop(event),
  comboPoint({ points }, { effects }, { player }) {
    if (points > 0 && player.targetId !== null) effects.spells.fx.recipes.play('comboPoint', player.targetId);
  },
  fishingBite: (_, { effects }, world) => effects.waterLife.bite(world.playerId),
  worldObjectBurning: (event, { effects }) => effects.spells.fx.blazes.ignite(event),
  death(event, { effects }) {
    const { director } = effects.spells;
    director.onDeath(event.entityId);
    profilePicture()?.fell(director, event);
  },
  levelup: (_, { effects }, world) => effects.spells.director.levelUpPillar(world.playerId),
  delveRitePulse: ({ entityId }) => lightShrine(entityId),
  delveRiteFeedback: ({ shrineId, correct }) => correct && lightShrine(shrineId),
  respawn: (_, renderer) => renderer.snapCamera(),
  fiestaPowerup({ entityId, glow: color }, { effects }) {
    effects.spells.fx.recipes.play('buffSwirl', entityId, { color, accent: 0xffffff, mote: 'sparkle' });
  },
  vcupGoal: (event, { effects }) => effects.sowfield.celebrate(event),
  vcupEnd: (event, { effects }) => effects.sowfield.crown(event),
};

export function beginEvent(event: WorldEvent, renderer: WorldRenderer, world: GameWorld): number {
  return (openings[event.type] as Row<number | undefined>)?.(event, renderer, world) ?? 0;
}

export function showEvent(event: WorldEvent, renderer: WorldRenderer, world: GameWorld): void {
  (vfxRouter[event.type] as Row<void>)?.(event, renderer, world);
}
