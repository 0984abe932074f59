// Which plates show, and what they say.
import { isWorthless } from '../../game/content/shared/formulas';
import { own } from '../../game/content/shared/records';
import { questDefs } from '../../game/content/zones/allQuests';
import { questHasTurnInNpc } from '../../game/content/zones/quest';
import { castLabelFor } from '../../game/language/castLabel';
import { contentText, contentTextOptional } from '../../game/language/contentText';
import { type TextKey, translate } from '../../game/language/translate';
import { localizeSimLabel } from '../../game/language/worldText';
import { hasSpoils } from '../../game/sim/loot/harvest';
import { isFoe } from '../../game/sim/pvp/opponents';
import { offersEscort } from '../../game/sim/quests/escorts';
import { type GuidedOffer, questGuide } from '../../game/sim/quests/questGuide';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { emoteIconUrl, hasEmoteIcon } from '../../icons/emoteIcons';
import { raidMarkerUrl } from '../../icons/raidMarkers';
import { isThing } from '../objectBodies';
import { profilePicture } from '../profilePicture';
import type { NameplatePlacement, NameplateRecord } from './nameplateRecord';

export interface NameplateSettings {
  /** Of living mobs. */
  readonly showNameplates: boolean;
  readonly showOwnNameplate: boolean;
  readonly showPlayerNameplates: boolean;
  /** In the editor all have names, things too, however far off. */
  readonly showAllQuestObjects: boolean;
}

// Yards.
const NAMEPLATE_RANGE = 55;
const URGENT_RANGE = 15;
const PLATE_LIFT = 0.14;
const EMOTE_LIFT = 0.9;
const DELVE_THING_RANGE = 6;

/** What one works with the hand; the rest of a delve speaks for itself. */
const DELVE_LABELS: Readonly<Record<string, TextKey>> = {
  delve_locked_chest: 'worldContent.delveLockedChestInteract',
  delve_reward_chest: 'worldContent.delveRewardChestInteract',
  delve_drowned_reliquary: 'worldContent.delveReliquaryInteract',
  delve_drowned_reliquary_open: 'worldContent.delveRewardChestInteract',
  delve_surface_exit: 'worldContent.delveSurfaceExitInteract',
  delve_rite_shrine_bell: 'worldContent.delveRiteShrineBellInteract',
  delve_rite_shrine_candle: 'worldContent.delveRiteShrineCandleInteract',
  delve_rite_shrine_reed: 'worldContent.delveRiteShrineReedInteract',
  delve_rite_shrine_skull: 'worldContent.delveRiteShrineSkullInteract',
  delve_sluice_valve: 'delveUi.object.sluice_valve',
  delve_sluice_valve_open: 'delveUi.object.sluice_valve',
  delve_grave_tablet: 'delveUi.object.grave_tablet',
  delve_grave_tablet_lit: 'delveUi.object.grave_tablet',
  delve_corpse_candle: 'delveUi.object.corpse_candle',
  delve_corpse_candle_lit: 'delveUi.object.corpse_candle',
  delve_bell_rope: 'delveUi.object.bell_rope',
  delve_bell_rope_pulled: 'delveUi.object.bell_rope',
};

const isDoor = ({ templateId }: Entity): boolean => templateId === 'dungeon_door' || templateId === 'dungeon_exit';

export function applyNameplateVisibility(
  placement: NameplatePlacement,
  entity: Entity,
  player: Entity,
  height: number,
  settings: NameplateSettings,
): void {
  const distanceSq = (entity.pos.x - player.pos.x) ** 2 + (entity.pos.z - player.pos.z) ** 2;
  const self = entity.id === player.id;
  const targeted = entity.id === player.targetId;
  const emoting = entity.kind === 'player' && !entity.dead && entity.overheadEmoteId !== null;
  let shown = distanceSq <= NAMEPLATE_RANGE ** 2;
  if (isThing(entity))
    shown &&=
      isDoor(entity) || (distanceSq <= DELVE_THING_RANGE ** 2 && Object.hasOwn(DELVE_LABELS, entity.templateId));
  else if (entity.kind === 'mob') shown &&= entity.dead || settings.showNameplates;
  else if (entity.kind === 'player') shown &&= self || settings.showPlayerNameplates || targeted;
  shown ||= settings.showAllQuestObjects;
  if (self) shown &&= settings.showOwnNameplate || emoting;
  if (entity.kind === 'mob' && entity.dead) shown &&= entity.lootable;
  placement.hidden = !shown;
  placement.anchorYOffset =
    height * entity.scale + (self && emoting && !settings.showOwnNameplate ? EMOTE_LIFT : PLATE_LIFT);
  placement.urgent = targeted || distanceSq < URGENT_RANGE ** 2 || entity.castingAbility !== null;
  placement.hasOverheadEmote = emoting;
}

export function worldObjectLabel(entity: Entity): string {
  const { templateId, dungeonId, objectItemId } = entity;
  if (templateId === 'mailbox') return translate('worldContent.mailboxName');
  if (templateId === 'noticeboard_eastbrook') return translate('worldContent.noticeboardName');
  const delveLabel = own(DELVE_LABELS, templateId);
  if (delveLabel) return translate(delveLabel);
  if (templateId === 'soulwell') return contentText({ kind: 'ability', id: templateId, field: 'name' });
  if (dungeonId && isDoor(entity)) {
    const name = contentText({ kind: 'dungeon', id: dungeonId, field: 'name' });
    return templateId === 'dungeon_exit' ? translate('worldContent.dungeonExitName', { name }) : name;
  }
  const ownLabel = profilePicture()?.labelOf(entity);
  if (ownLabel) return ownLabel;
  return objectItemId ? contentText({ kind: 'item', id: objectItemId, field: 'name' }) : localizeSimLabel(entity.name);
}

function levelColour(mob: Entity, ownLevel: number): string {
  const gap = mob.level - ownLevel;
  if (gap >= 5) return '#ff4a3d';
  if (gap >= 3) return '#ff9a3d';
  if (gap >= -2) return '#ffe66d';
  return isWorthless(mob, ownLevel) ? '#b9b9b9' : '#6fcf5a';
}

/** From the least to the most pressing. */
const QUEST_MARKERS = [
  ['', 'none'],
  ['!', 'cooldown'],
  ['?', 'active'],
  ['!', 'repeat'],
  ['!', 'quest'],
  ['?', 'quest'],
] as const;

const NO_OFFERS: readonly GuidedOffer[] = [];
const GUIDED_RANKS = { ready: 5, available: 4, repeat: 3 } as const;

function questMarkerOf(npc: Entity, sim: GameWorld): (typeof QUEST_MARKERS)[number] {
  let rank = 0;
  for (const { kind } of questGuide()?.offersOf(sim, npc.templateId) ?? NO_OFFERS)
    rank = Math.max(rank, GUIDED_RANKS[kind]);
  for (const questId of npc.questIds) {
    const quest = own(questDefs, questId);
    if (!quest) continue;
    const state = sim.questState(questId);
    const takesIt = questHasTurnInNpc(quest, npc.templateId);
    if (state === 'ready' && takesIt) rank = 5;
    if (state === 'active' && takesIt) rank = Math.max(rank, 2);
    if (quest.giverNpcId !== npc.templateId) continue;
    if (state === 'available') rank = Math.max(rank, quest.repeatable ? 3 : 4);
    // The list is made anew at each reading.
    const mayRest = rank === 0 && state === 'unavailable' && quest.repeatable;
    if (mayRest && sim.craftingIdentity.cadenceBlockedQuests.includes(questId)) rank = 1;
  }
  return QUEST_MARKERS[rank];
}

const NAME_COLOURS = { mob: '#ffe66d', npc: '#a9ec8f', player: '#a8ccff', object: '#f0ebd8' };
const OWN_PET_COLOUR = '#a6f0c0';
const NO_MARKER = QUEST_MARKERS[0];
const OFFER_MARKER = QUEST_MARKERS[4];
const LOOT_MARKER = ['$', 'loot'] as const;

// It may bear a group's marker without offering anything.
const corpseMarkerOf = (corpse: Entity, sim: GameWorld) => (hasSpoils(sim, corpse) ? LOOT_MARKER : NO_MARKER);

function markerOf(entity: Entity, sim: GameWorld): readonly [string, NameplateRecord['markerTone']] {
  if (entity.kind === 'npc') return questMarkerOf(entity, sim);
  if (entity.kind === 'mob' && entity.dead) return corpseMarkerOf(entity, sim);
  return offersEscort(sim, entity) ? OFFER_MARKER : NO_MARKER;
}

function displayName(entity: Entity): string {
  const { kind, templateId: id, name, template } = entity;
  if (kind === 'object') return worldObjectLabel(entity);
  // Players have names of their own, and so have pets that were given one.
  if (kind === 'player' || (entity.ownerId !== null && template && name !== template.name)) return name;
  return contentText({ kind, id, field: 'name', source: name });
}

function isFriend({ kind, id, name, guild }: Entity, sim: GameWorld): boolean {
  if (kind !== 'player') return false;
  if (guild && guild === sim.player.guild) return true;
  if (sim.partyInfo?.members.some(({ pid }) => pid === id)) return true;
  return !!sim.socialInfo?.friends.some((friend) => friend.name === name);
}

/** Texts and markers: what needs looking up, and changes seldom. */
export function fillNameplateTexts(plate: NameplateRecord, entity: Entity, sim: GameWorld): void {
  const { kind } = entity;
  plate.name = displayName(entity);
  plate.nameColor = entity.ownerId === sim.playerId ? OWN_PET_COLOUR : NAME_COLOURS[kind];
  plate.level = kind === 'player' || (kind === 'mob' && !entity.dead) ? String(entity.level) : '';
  plate.levelColor = entity.hostile ? levelColour(entity, sim.player.level) : '#fff';
  const calling = kind === 'npc' ? contentTextOptional({ kind, id: entity.templateId, field: 'title' }) : entity.guild;
  plate.guildLabel = calling ? `<${calling}>` : '';
  plate.friend = isFriend(entity, sim);
  plate.aiLabel = entity.aiAccount ? translate('worldContent.aiTag') : '';
  plate.cheaterLabel = entity.cheaterMark ? translate('worldContent.cheaterTag') : '';
  plate.frame = entity.mobBoss ? 'boss' : entity.mobElite ? 'elite' : '';
  const marker = kind === 'mob' ? sim.markerFor(entity.id) : null;
  plate.raidMarkerUrl = marker === null ? '' : raidMarkerUrl(marker);
  const emote = entity.overheadEmoteId;
  plate.emoteIconUrl = hasEmoteIcon(emote) ? emoteIconUrl(emote) : '';
  plate.emoteLabel = hasEmoteIcon(emote) ? translate(`worldContent.emote.${emote}`) : '';
  [plate.marker, plate.markerTone] = markerOf(entity, sim);
}

/** Bars and states, every frame. */
export function fillNameplateBars(plate: NameplateRecord, entity: Entity, sim: GameWorld): void {
  const { player } = sim;
  plate.currentTarget = entity.id === player.targetId;
  plate.hostile = isFoe(sim, entity);
  plate.deadEnemy = entity.kind === 'mob' && entity.dead;
  plate.myPet = entity.ownerId === player.id;
  plate.friendlyPet = entity.ownerId !== null && !plate.hostile;
  plate.threat = plate.hostile && !entity.dead && entity.aggroTargetId === player.id;
  plate.comboPips = plate.currentTarget && plate.hostile && !entity.dead ? player.comboPoints : 0;
  const fights = entity.kind === 'mob' || entity.kind === 'player';
  plate.hpVisible =
    fights && !entity.dead && (plate.hostile || plate.currentTarget || entity.hp < entity.maxHp || !!entity.escortId);

  const cast = entity.dead ? null : entity.castingAbility;
  plate.castVisible = cast !== null && entity.castTotal > 0;
  if (cast === null) {
    // The next cast may be named in another language.
    plate.castSource = '';
    return;
  }
  const left = entity.castRemaining / entity.castTotal;
  plate.castChannel = entity.channeling;
  plate.castFill = entity.channeling ? left : 1 - left;
  if (plate.castSource !== cast) plate.castLabel = castLabelFor(cast, entity.template, entity.gatherCastNodeId);
  plate.castSource = cast;
}
