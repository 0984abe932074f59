import type { BarAction } from '../../../ui/hud/services';
import { type Id, MELEE_RANGE } from '../../content/shared/constants';
import { isOverpowering } from '../../content/shared/formulas';
import { distXYZ } from '../../content/shared/geometry';
import { facesTarget } from '../../sim/casting/targeting';
import { isOpponent } from '../../sim/pvp/opponents';
import type { Entity } from '../../sim/world/entity';
import type { GameWorld } from '../../sim/world/gameWorld';
import type { RunningWorld } from '../runningWorld';

/** For whatever takes hands, a ghost is as dead as his body. */
export const isDeadOrGhost = (player: Entity): boolean => player.dead || player.ghost;
/** But he has to get back to his body. */
export const canWalk = (player: Entity): boolean => !player.dead || player.ghost;

export function isAttackableHostile(world: GameWorld, entity: Entity | undefined): entity is Entity {
  if (!entity || entity.dead || entity.id === world.playerId) return false;
  return isOpponent(world, entity) || (entity.kind === 'mob' && entity.hostile);
}

/** The nearest entity that passes a test, strictly within a distance of the player. */
export function nearestEntity(world: GameWorld, within: number, test: (entity: Entity) => boolean): Entity | null {
  let nearest: Entity | null = null;
  let least = within;
  const { pos } = world.player;
  for (const entity of world.entities.values()) {
    if (Math.abs(entity.pos.x - pos.x) >= least) continue;
    const away = distXYZ(pos, entity.pos);
    if (away >= least || !test(entity)) continue;
    nearest = entity;
    least = away;
  }
  return nearest;
}

export function nearestHostile(world: GameWorld, within: number): Entity | null {
  return nearestEntity(world, within, (entity) => isAttackableHostile(world, entity));
}

/** Yards in which an ability looks for an enemy of its own. */
const AUTO_TARGET_REACH = 40;

/** For whom the last cast was meant, and until which time of the world another still is. */
let aimed: { id?: Id; until: number } = { until: 0 };
/** Who casts again so soon after a cast goes on in rhythm. */
const RHYTHM = 1; // second

/** Whoever is at his throat, if possible ahead of him: a spell would not reach a nearer one behind his back. */
function foeAtHisThroat(world: GameWorld): Entity | null {
  const bitesHim = (entity: Entity) => entity.aggroTargetId === world.playerId && isAttackableHostile(world, entity);
  return (
    nearestEntity(world, AUTO_TARGET_REACH, (entity) => bitesHim(entity) && facesTarget(world.player, entity)) ??
    nearestEntity(world, AUTO_TARGET_REACH, bitesHim)
  );
}

function likeliestFoe(world: GameWorld, range: number): Entity | null {
  const { level } = world.player;
  const isFoe = (entity: Entity) => isAttackableHostile(world, entity);
  const isAhead = (entity: Entity) => facesTarget(world.player, entity);
  return (
    foeAtHisThroat(world) ??
    nearestEntity(world, range, (entity) => isFoe(entity) && isAhead(entity) && !isOverpowering(entity, level)) ??
    nearestEntity(world, AUTO_TARGET_REACH, (entity) => isFoe(entity) && isAhead(entity)) ??
    nearestHostile(world, AUTO_TARGET_REACH)
  );
}

/** For hands that can't point quickly: what is meant for an enemy finds one itself, unless he is chosen. */
export function autoTarget(world: GameWorld, action: BarAction): void {
  const ability = action.type === 'ability' ? world.resolvedAbility(action.id) : null;
  const def = ability?.def;
  const needsFoe = action.id === 'attack' || (def?.requiresTarget && def.targetType !== 'friendly');
  const target = currentTarget(world);
  // What heals friends as well is meant for the one whom he has chosen, or himself.
  const mayHeal = def?.targetType === 'any';
  if (!needsFoe || mayHeal) return;
  // What comes after the last blow was still for the fallen, and wakes no creature that leaves him in peace.
  const goesOn = def && target?.dead && target.id === aimed.id && world.time < aimed.until;
  const find = () => (goesOn ? foeAtHisThroat(world) : likeliestFoe(world, Math.max(def?.range ?? 0, MELEE_RANGE)));
  const foe = isAttackableHostile(world, target) ? target : find();
  if (foe && foe !== target) world.targetEntity(foe.id);
  if (foe) aimed = { id: foe.id, until: world.time + (ability?.castTime ?? 0) + RHYTHM };
  // Not for as long as he taps in vain, or he would never find another.
  else if (goesOn) aimed.until = Math.min(aimed.until, world.time + RHYTHM);
}

/** Before the attack is begun by a button. The same button ends it, and then the target stays. */
export function attackNearest(world: GameWorld): void {
  if (!world.player.autoAttack) autoTarget(world, { type: 'ability', id: 'attack' });
}

export function currentTarget(world: GameWorld): Entity | undefined {
  const { targetId } = world.player;
  return targetId === null ? undefined : world.entities.get(targetId);
}

/** A tick, and as much again for a snapshot that is late. */
const ANSWER_MARGIN_MS = 100;

/** Runs a choice of target. Looking at another creature needn't mean attacking it: that is the player's setting. */
export function switchTarget({ world, online, settings }: RunningWorld, choose: (world: GameWorld) => void): void {
  const { targetId: before, autoAttack } = world.player;
  choose(world);
  if (!autoAttack || !settings.get('stopAutoAttackOnTargetSwitch')) return;
  const until = performance.now() + (online ? online.echoMs + ANSWER_MARGIN_MS : 0);
  // Whom the tab key has chosen, only the realm knows. He stops as soon as it has said so: the next blow is meant for that one.
  const stopOnceSwitched = (): void => {
    if (world.player.targetId !== before) world.stopAutoAttack();
    else if (performance.now() < until) requestAnimationFrame(stopOnceSwitched);
  };
  stopOnceSwitched();
}
