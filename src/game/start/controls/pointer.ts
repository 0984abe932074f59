import { GATHER_REACH } from '../../content/items/materials';
import type { ResourceNode } from '../../content/professions/nodes';
import { resourceNode } from '../../content/professions/worldNodes';
import type { Id } from '../../content/shared/constants';
import { distXYZ, distXZ } from '../../content/shared/geometry';
import type { CursorKind } from '../../input/inputManager';
import { LEFT_BUTTON, RIGHT_BUTTON } from '../../input/mouseCamera';
import { corpseAvailability } from '../../sim/loot/taking';
import type { Entity } from '../../sim/world/entity';
import type { GameWorld } from '../../sim/world/gameWorld';
import type { RunningWorld } from '../runningWorld';
import type { ClickMove } from './clickMove';
import { canWalk, isAttackableHostile, switchTarget } from './hostility';
import { CLICK_REACH, objectReach, resolveClickInteraction, tryHarvestNode } from './interaction';

const PICK_MOVING_MS = 60;
const PICK_RESTING_MS = 120;
/** Yards within which the sword is drawn in colour: as far as most spells go. */
const ATTACK_CURSOR_REACH = 30;

const entityOf = (world: GameWorld, id: Id | null): Entity | undefined =>
  id === null ? undefined : world.entities.get(id);

/** An emptied corpse mustn't cover the herb it fell on. */
const letsClicksThrough = (world: GameWorld, entity: Entity): boolean =>
  entity.kind === 'mob' && entity.dead && !corpseAvailability(world, entity).hasLoot;

function cursorFor(world: GameWorld, entity: Entity | undefined, node: ResourceNode | undefined): CursorKind {
  const { pos } = world.player;
  if (node) return distXZ(pos, node.pos) <= GATHER_REACH ? 'gather' : 'gather-far';
  if (!entity) return 'default';
  const away = distXYZ(pos, entity.pos);
  if (entity.kind === 'npc') return away <= CLICK_REACH.npc ? 'talk' : 'talk-far';
  if (entity.kind === 'object') return away <= objectReach(world, entity) ? 'interact' : 'interact-far';
  if (entity.dead && corpseAvailability(world, entity).canOpen) return away <= CLICK_REACH.mob ? 'loot' : 'loot-far';
  if (isAttackableHostile(world, entity)) return away <= ATTACK_CURSOR_REACH ? 'attack' : 'attack-far';
  return 'default';
}

/** The pointer over the world: what it shows while it hovers, and what a click comes to. */
export class WorldPointer {
  private readonly lastPick = { at: -Infinity, x: 0, y: 0 };
  /** Where a finger has put the spot that is being chosen: it doesn't hover, so the spot stays. */
  private fingerAim: { x: number; y: number } | null = null;

  constructor(
    private readonly game: RunningWorld,
    private readonly clickMove: ClickMove,
  ) {}

  handleWorldClick(x: number, y: number, button: number): void {
    const { game } = this;
    const { world, hud, renderer, settings, input } = game;
    const { player } = world;
    if (game.worldHeld) return;
    if (hud.isGroundAimActive()) {
      if (button === RIGHT_BUTTON) hud.cancelGroundAim();
      else hud.commitGroundAimAt(this.groundAt(x, y));
      return;
    }

    const direct = entityOf(world, renderer.pickDirect(x, y));
    const node = this.nodeAt(x, y, direct);
    const entity = node ? undefined : (direct ?? entityOf(world, renderer.pickSloppy(x, y)));
    const marks = settings.get('clickFeedback') && !player.dead;
    const moves = settings.get('clickToMove') > 0 && button === settings.get('clickToMoveButton') && canWalk(player);

    if (node) {
      if (tryHarvestNode(game, node)) input.clickMove.clear();
    } else if (entity) {
      if (entity.kind !== 'object') switchTarget(game, () => world.targetEntity(entity.id));
      const used = resolveClickInteraction(game, entity.id, button, x, y);
      if (used) input.clickMove.clear();
      if (entity.id === world.playerId) return;
      if (marks && (button === LEFT_BUTTON || moves))
        renderer.spawnClickMarker(entity.pos.x, entity.pos.z, isAttackableHostile(world, entity));
      if (moves && !used && (!entity.dead || entity.lootable)) this.clickMove.walkToEntity(entity);
    } else {
      if (button === LEFT_BUTTON && !settings.get('stickyTarget')) world.targetEntity(null);
      const ground = moves ? this.groundAt(x, y) : null;
      if (!ground) return;
      if (marks) renderer.spawnClickMarker(ground.x, ground.z, false);
      this.clickMove.walkToPoint(ground);
    }
  }

  startAttackMoveAt(x: number, y: number): void {
    const { world, renderer } = this.game;
    if (world.player.dead) return;
    const entity = entityOf(world, renderer.pick(x, y));
    const ground = this.groundAt(x, y);
    if (isAttackableHostile(world, entity)) this.clickMove.walkToEntity(entity, true);
    else if (ground) this.clickMove.walkToPoint(ground, true);
  }

  /** The HUD holds the point within the spell's range, and shows the reticle there. */
  updateGroundAimReticle(): void {
    const { hud, input } = this.game;
    if (!hud.isGroundAimActive()) {
      this.fingerAim = null;
      return;
    }
    const cursor = this.fingerAim ?? input.cursorPoint();
    hud.updateGroundAimPoint(cursor && this.groundAt(cursor.x, cursor.y));
  }

  /** Answers whether there is a spot to choose. */
  aimByFinger(x: number, y: number): boolean {
    if (!this.game.hud.isGroundAimActive()) return false;
    this.fingerAim = { x, y };
    return true;
  }

  commitAimByFinger(x: number, y: number): boolean {
    return this.aimByFinger(x, y) && this.game.hud.commitGroundAimAt(this.groundAt(x, y));
  }

  updateHoverPick(now: number): void {
    const { world, hud, renderer, input } = this.game;
    const cursor = input.isCameraDragActive() || hud.isModalOpen() ? null : input.cursorPoint();
    if (!cursor) {
      input.setHoverCursor('default');
      hud.clearHoverTooltip();
      return;
    }
    const { lastPick } = this;
    const { x, y } = cursor;
    if (now - lastPick.at < (x === lastPick.x && y === lastPick.y ? PICK_RESTING_MS : PICK_MOVING_MS)) return;
    lastPick.at = now;
    lastPick.x = x;
    lastPick.y = y;

    const entity = entityOf(world, renderer.pick(x, y));
    const node = this.nodeAt(x, y, entity);
    input.setHoverCursor(cursorFor(world, entity, node));
    if (node) hud.showNodeHoverTooltip(node, x, y);
    else if (!entity || entity.dead) hud.clearHoverTooltip();
    else if (entity.kind === 'mob') hud.showMobHoverTooltip(entity);
    else if (entity.kind === 'player' && entity.id !== world.playerId) hud.showPlayerHoverTooltip(entity);
    else hud.clearHoverTooltip();
  }

  private groundAt(x: number, y: number) {
    return this.game.renderer.groundPoint(x, y, this.game.world.player.pos.y);
  }

  private nodeAt(x: number, y: number, inFront: Entity | undefined): ResourceNode | undefined {
    if (inFront && !letsClicksThrough(this.game.world, inFront)) return undefined;
    return resourceNode(this.game.renderer.pickGatherNode(x, y) ?? '');
  }
}
