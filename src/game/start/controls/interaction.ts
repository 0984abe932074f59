import type { HudController } from '../../../ui/hud/hudController';
import { askBeforeGathering } from '../../../ui/tooltips/charmPrompt';
import { FLAG_REACH, FLAG_TEMPLATE, fieldTeams } from '../../content/contests/battleground';
import { delveOfKeeper } from '../../content/instances/delves/delveDefs';
import { itemDefs } from '../../content/items/itemDefs';
import { GATHER_REACH } from '../../content/items/materials';
import type { ResourceNode } from '../../content/professions/nodes';
import { resourceNodesOf } from '../../content/professions/worldNodes';
import { isAtRaceStart } from '../../content/riding/course';
import { CAST_FISHING, type Id } from '../../content/shared/constants';
import { distXYZ, distXZ } from '../../content/shared/geometry';
import { LEFT_BUTTON, RIGHT_BUTTON } from '../../input/mouseCamera';
import { translate } from '../../language/translate';
import type { GameSession } from '../../session/gameSession';
import { isInFrontOf } from '../../sim/combat/melee';
import { itemMessages } from '../../sim/items/messages';
import { hasSpoils, spoilsFor } from '../../sim/loot/harvest';
import { isHiddenByQuests, isUsableObject } from '../../sim/loot/objects';
import { corpseAvailability, isCorpse, LOOT_REACH } from '../../sim/loot/taking';
import { isRival } from '../../sim/pvp/opponents';
import { ESCORT_REACH } from '../../sim/quests/escorts';
import { hasUsedObject } from '../../sim/quests/objectives';
import { isSpiritHealer } from '../../sim/quests/talkToNpc';
import { mayRace } from '../../sim/riding/race';
import type { Entity } from '../../sim/world/entity';
import type { GameWorld } from '../../sim/world/gameWorld';
import { escortInReach, escortStartState, ownEscortWaits } from './escortStart';
import { currentTarget, isAttackableHostile, isDeadOrGhost, nearestEntity } from './hostility';

// The world checks every command again; these rules only choose what to offer and say at once what is wrong.

export interface Interactor {
  readonly world: GameWorld;
  readonly online?: Pick<GameSession, 'input'> | null;
  readonly hud: Pick<
    HudController,
    | 'showError'
    | 'closeContextMenu'
    | 'openUnitMenu'
    | 'confirmDialog'
    | 'requestSpiritHealerResurrect'
    | 'windows'
    | 'withWindow'
  >;
}

// Yards.
const KEY_NPC_REACH = 6;
const PREFERRED_NPC_REACH = 5;
const WORK_REACH = 6;
/** To either side of where he looks. */
const LOOKED_AT = Math.PI / 4;
export const CLICK_REACH = { mob: 6, npc: 7 };

/** Objects that lead somewhere; all others are picked up or read. */
const OBJECT_USES = new Map<string, (who: Interactor, object: Entity) => boolean>([
  ['dungeon_door', ({ world }, door) => world.enterDungeon(door.dungeonId ?? '')],
  ['dungeon_exit', ({ world }) => world.leaveDungeon()],
  [
    'mailbox',
    // Not by the world's one key: that would go to the person beside the box, if he is the target.
    ({ hud }) => {
      hud.withWindow('mailbox', (window) => window.open());
      return true;
    },
  ],
]);

function refuse({ hud }: Interactor, text: string): false {
  hud.showError(text);
  return false;
}

const isDelveWork = ({ templateId }: Entity): boolean => templateId.startsWith('delve_');

/** It is never used up, so the key must not be caught by it. */
const isEnergyCrystal = ({ objectItemId }: Entity): boolean => objectItemId === 'kal7_object_energy_crystal';
const isKal7Work = (object: Entity): boolean =>
  isEnergyCrystal(object) || /^kal7_(objective|wallet)_/.test(object.templateId);

const boardOf = ({ cfg }: GameWorld, templateId: string) =>
  cfg.world.services.noticeboards.find((site) => site.templateId === templateId);

export function objectReach(world: GameWorld, object: Entity): number {
  if (isDelveWork(object) || isKal7Work(object)) return WORK_REACH;
  return boardOf(world, object.templateId)?.interactionRadius ?? LOOT_REACH;
}

function useObject(who: Interactor, object: Entity): boolean {
  const { world } = who;
  if (isDelveWork(object)) return world.delveInteract(object.id);
  return OBJECT_USES.get(object.templateId)?.(who, object) ?? world.pickUpObject(object.id);
}

/**
 * With whom he talked last, and whom he looked at then. The one stays his target, and would keep the key from the other for
 * good.
 */
const lastTalks = new WeakMap<GameWorld, { id: Id; ahead: Id | undefined }>();

function addressNpc(who: Interactor, npc: Entity): true {
  const { world, hud } = who;
  lastTalks.set(world, { id: npc.id, ahead: personAhead(who)?.id });
  if (isSpiritHealer(npc) && world.player.ghost) hud.requestSpiritHealerResurrect();
  else if (delveOfKeeper(npc.templateId)) hud.withWindow('delveBoard', (board) => board.openFor(npc.id));
  else hud.windows.questDialog.open(npc.id);
  return true;
}

/** The living talk to people, a ghost only to a spirit healer. */
const answersPlayer = (player: Entity, npc: Entity): boolean =>
  npc.kind === 'npc' && (isSpiritHealer(npc) ? player.ghost : !isDeadOrGhost(player));

function personAhead({ world, online }: Interactor): Entity | null {
  const { player } = world;
  // A realm hears of his last turn later than he presses the key.
  const seen = { pos: player.pos, facing: online?.input.mouselookFacing ?? player.facing };
  const isAhead = (npc: Entity) => answersPlayer(player, npc) && isInFrontOf(seen, npc, LOOKED_AT);
  return nearestEntity(world, PREFERRED_NPC_REACH, isAhead);
}

/** Whom he looks at rather than somebody beside or behind him; else the nearest. */
const personNear = (who: Interactor): Entity | null =>
  personAhead(who) ?? nearestEntity(who.world, KEY_NPC_REACH, (npc) => answersPlayer(who.world.player, npc));

function beginEscort(who: Interactor, state: 'start' | 'away'): boolean {
  if (state === 'away') return refuse(who, translate('questUi.errors.escortAway'));
  const { world } = who;
  const escort = escortInReach(world);
  // The world's one key serves the present target first.
  if (escort && escort.id !== world.player.targetId) world.targetEntity(escort.id);
  world.interact();
  return true;
}

/** A lacking tool is the world's to name. */
export function tryHarvestNode(who: Interactor, node: ResourceNode): boolean {
  const { world } = who;
  if (distXZ(world.player.pos, node.pos) > GATHER_REACH) return refuse(who, translate('questUi.errors.tooFar'));
  if (!world.nodeHarvestableByMe(node.id)) return refuse(who, translate('hudChrome.gathering.notReady'));
  return askBeforeGathering(who.hud, world, node) || world.harvestNode(node.id);
}

/** The other team's banner has a key of its own, but thumbs and pads have only this one. */
function isBannerToTake({ bgInfo }: GameWorld, { templateId, color }: Entity): boolean {
  return !!bgInfo?.match && templateId === FLAG_TEMPLATE && color !== fieldTeams[bgInfo.match.myTeam].color;
}

/**
 * What never goes away would keep the key from him for good: a thing of a quest that the player has used, or that only waits
 * to be handed in, and a mailbox, board or door that is farther away than he.
 */
function yieldsTo(world: GameWorld, person: Entity, thing: Entity): boolean {
  const { templateId, objectItemId, pos } = thing;
  const questId = itemDefs[objectItemId ?? '']?.questId ?? '';
  if (world.questLog.get(questId)?.state === 'ready' || hasUsedObject(world, thing)) return true;
  const stays = OBJECT_USES.has(templateId) || boardOf(world, templateId) !== undefined;
  return stays && distXYZ(world.player.pos, person.pos) < distXYZ(world.player.pos, pos);
}

/** Null where nothing lies. */
function takeWhatLiesNear(who: Interactor, person: Entity | null): boolean | null {
  const { world } = who;
  const { pos } = world.player;
  if (nearestEntity(world, FLAG_REACH, (thing) => isBannerToTake(world, thing))) return world.bgFlagAction();
  const corpse = nearestEntity(world, LOOT_REACH, (mob) => isCorpse(mob) && hasSpoils(world, mob));
  if (corpse) {
    const { harvest, loot } = spoilsFor(world, corpse);
    if (harvest) world.harvestCorpse(corpse.id);
    return loot ? world.lootCorpse(corpse.id) : harvest;
  }
  const work = nearestEntity(world, WORK_REACH, (thing) => isDelveWork(thing) && isUsableObject(thing));
  if (work) return useObject(who, work);
  const object = nearestEntity(
    world,
    WORK_REACH,
    (thing) =>
      isUsableObject(thing) &&
      !isEnergyCrystal(thing) &&
      !isHiddenByQuests(world, thing) &&
      distXYZ(pos, thing.pos) <= objectReach(world, thing) &&
      !(person && yieldsTo(world, person, thing)),
  );
  return object && useObject(who, object);
}

/** The one key: a corpse, else an object, else a person, else a race, else an escort, else a node, else a crystal. */
export function resolveInteraction(who: Interactor, preferredNpc?: Entity | null): boolean {
  const { world } = who;
  const { player } = world;
  // While the line is out, it reels in.
  if (player.castingAbility === CAST_FISHING) return world.interact();
  const alive = !isDeadOrGhost(player);
  if (alive && ownEscortWaits(world)) return beginEscort(who, 'start');
  const npc = preferredNpc && answersPlayer(player, preferredNpc) ? preferredNpc : personNear(who);
  const taken = alive ? takeWhatLiesNear(who, npc) : null;
  if (taken !== null) return taken;

  if (npc) {
    if (npc.id !== player.targetId) world.targetEntity(npc.id);
    return addressNpc(who, npc);
  }

  if (alive && !world.mountRaceView && isAtRaceStart(player.pos) && mayRace(player, world))
    return world.startMountRace();

  const escort = alive ? escortStartState(world) : 'none';
  if (escort === 'start') return beginEscort(who, escort);
  const away = (node: ResourceNode) => distXZ(player.pos, node.pos);
  const [node] = resourceNodesOf()
    .filter((near) => alive && away(near) < GATHER_REACH)
    .sort((a, b) => away(a) - away(b));
  if (node) return tryHarvestNode(who, node);

  const crystal = alive && nearestEntity(world, WORK_REACH, isEnergyCrystal);
  if (crystal) return useObject(who, crystal);
  if (escort === 'away') return beginEscort(who, escort);
  return refuse(who, translate('questUi.errors.nothingToInteract'));
}

/** A right click says why it can't; a left click beyond reach only selects. Answers whether something was used. */
export function resolveClickInteraction(who: Interactor, id: Id, button: number, x: number, y: number): boolean {
  const { world, hud } = who;
  const { player } = world;
  const entity = world.entities.get(id);
  if (!entity) return false;
  if (entity.kind !== 'object') {
    lastTalks.delete(world);
    if (id !== player.targetId) world.targetEntity(id);
  }
  if (button === LEFT_BUTTON) hud.closeContextMenu();
  else if (button !== RIGHT_BUTTON) return false;
  const explain = (text: string) => button === RIGHT_BUTTON && refuse(who, text);
  const away = distXYZ(player.pos, entity.pos);

  if (entity.kind === 'npc') {
    if (away > CLICK_REACH.npc) return explain(translate('questUi.errors.tooFar'));
    // The keeper of the dead has a word for the living too.
    const greets = button === LEFT_BUTTON && !isDeadOrGhost(player);
    if (greets || answersPlayer(player, entity)) return addressNpc(who, entity);
    return explain(isSpiritHealer(entity) ? translate('hudChrome.death.spiritHealerAlive') : itemMessages.dead);
  }
  if (entity.escortId && !entity.dead) {
    if (distXZ(player.pos, entity.pos) >= ESCORT_REACH) return explain(translate('questUi.errors.tooFar'));
    const escort = button === RIGHT_BUTTON && !isDeadOrGhost(player) ? escortStartState(world) : 'none';
    return escort !== 'none' && beginEscort(who, escort);
  }
  if (entity.kind !== 'object' && !(entity.kind === 'mob' && entity.dead)) {
    if (button !== RIGHT_BUTTON) return false;
    const hostile: boolean = isAttackableHostile(world, entity) && (entity.kind === 'mob' || isRival(world, entity));
    const hasMenu = !hostile && entity.kind === 'player' && entity !== player;
    if (hostile) world.startAutoAttack();
    if (hasMenu) hud.openUnitMenu({ name: entity.name, unit: entity, x, y });
    return hasMenu;
  }
  if (isDeadOrGhost(player)) return refuse(who, itemMessages.dead);
  if (away > (entity.kind === 'object' ? objectReach(world, entity) : CLICK_REACH.mob))
    return explain(translate('questUi.errors.tooFar'));
  if (entity.kind === 'object') return useObject(who, entity);
  if (!corpseAvailability(world, entity).canOpen) return false;
  hud.windows.loot.openCorpse(id, x, y);
  return true;
}

export interface InteractionController {
  interact(): boolean;
}

/** The interact key, preferring the person whom the player has chosen; once they have talked, whom he looks at. */
export function createInteractionController(who: Interactor): InteractionController {
  return {
    interact() {
      const { world } = who;
      const target = currentTarget(world);
      const near = target?.kind === 'npc' && distXYZ(world.player.pos, target.pos) <= PREFERRED_NPC_REACH;
      const talk = lastTalks.get(world);
      const ahead = near && talk?.id === target.id ? personAhead(who) : null;
      // Amid a talk he means that one, unless he has turned to somebody else.
      const turnsAway = ahead && (ahead.id !== talk?.ahead || !who.hud.windows.questDialog.isOpen);
      return resolveInteraction(who, turnsAway ? ahead : near ? target : null);
    },
  };
}
