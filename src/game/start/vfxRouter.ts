import type { WorldRenderer } from '../../render/worldRenderer';
import type { GameWorld } from '../sim/world/gameWorld';
import type { WorldEvent, WorldEventOf } from '../sim/world/worldEvent';

type Show<Event> = (event: Event, renderer: WorldRenderer, world: GameWorld) => void;

const SHAKE = { hit: 0.12, crit: 0.25 };

/** What each kind of event looks like; a kind without a row isn't seen. */
const vfxRouter: { [Kind in WorldEvent['type']]?: Show<WorldEventOf<Kind>> } = {
  damage(event, renderer, world) {
    if (event.ability === null && !event.attackAnimationStarted)
      renderer.views.get(event.sourceId)?.visual?.playAttack();
    renderer.effects.spells.director.onDamage(event);
    if (event.amount <= 0) return;
    renderer.views.get(event.targetId)?.visual?.playHit();
    if (event.targetId === world.playerId) renderer.addShake(event.crit ? SHAKE.crit : SHAKE.hit);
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
  castStart({ entityId, ability }, { effects }, { entities }) {
    const caster = entities.get(entityId);
    if (caster) effects.spells.fx.host.abilityAudio?.('windup', ability, caster.pos);
  },
  spellfx: (event, { effects }) => effects.spells.director.handleSpellfx(event),
  spellfxAt: (event, { effects }) => effects.spells.director.handleSpellfxAt(event),
  comboPoint({ points }, { effects }, { player }) {
    if (points > 0 && player.targetId !== null) effects.spells.fx.recipes.play('comboPoint', player.targetId);
  },
  worldObjectBurning: (event, { effects }) => effects.spells.burn(event),
  death: ({ entityId }, { effects }) => effects.spells.director.onDeath(entityId),
  levelup: (_, { effects }, world) => effects.spells.director.levelUpPillar(world.playerId),
  respawn: (_, renderer) => renderer.snapCamera(),
};

export function showEvent(event: WorldEvent, renderer: WorldRenderer, world: GameWorld): void {
  (vfxRouter[event.type] as Show<WorldEvent> | undefined)?.(event, renderer, world);
}
