import { zoneAt } from '../../game/content/activeWorld';
import { professionChoices } from '../../game/content/professions/standing';
import type { Id } from '../../game/content/shared/constants';
import { own } from '../../game/content/shared/records';
import { questDefs } from '../../game/content/zones/allQuests';
import { FIRST_TRADE_QUEST, isTradeQuest, type QuestDef } from '../../game/content/zones/quest';
import { isQuestForLater, levelForQuest } from '../../game/content/zones/questStrength';
import { contentTextOptional } from '../../game/language/contentText';
import { escapeHtml, textHtml } from '../../game/language/format';
import { type TextKey, translate } from '../../game/language/translate';
import type { QuestState } from '../../game/sim/quests/availability';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { unitName } from '../frames/unitWords';
import { type UiIconName, uiIconHtml } from '../kit/uiIcons';
import { zoneName } from '../map/markers/mapModel';
import { objectiveProgress, type QuestGiverMarker, type QuestOffer, questOffers } from '../map/questPlaces';
import { tooltipLine } from '../tooltips/itemParts';
import { titleBarHtml } from '../windows/goodsWindow';
import { nextGiver } from './nextGiver';
import {
  addressOf,
  headingHtml,
  narrativeHtml,
  npcName,
  objectivesHtml,
  questTitle,
  rewardsHtml,
  speechHtml,
} from './questWords';
import { tradeChoiceHtml } from './tradeChoice';

export type DialogAction =
  | 'accept'
  | 'complete'
  | 'acceptLinked'
  | 'back'
  | 'goods'
  | 'bank'
  | 'market'
  | 'heroicShop'
  | 'warfareShop'
  | 'train'
  | 'unbind'
  | 'valecup'
  | 'cardDuel'
  | 'wayOn'
  | 'farewell';

const CUP_STEWARD = 'groundskeeper_bram';
const WHY_NOT: Partial<Record<QuestState, TextKey>> = {
  done: 'hudChrome.questShare.alreadyDone',
  active: 'hudChrome.questShare.alreadyOn',
  ready: 'hudChrome.questShare.alreadyOn',
};

export interface Gossip {
  rows: QuestOffer[];
  sells: boolean;
  /** He is the master of a station, who teaches recipes and releases bound pieces. */
  trains: boolean;
  /** A master of a craft sends a newcomer to where the trades begin. */
  introHint: boolean;
  /** Neither he nor anybody near has work for one alone just now: who has some in another land. */
  elsewhere: QuestGiverMarker | undefined;
}

const isOfStory = ({ questId, kind }: QuestOffer): boolean => kind === 'available' && !isTradeQuest(questDefs[questId]);

export function gossipOf(world: GameWorld, npc: Entity): Gossip {
  const listed = own(world.cfg.world.npcs, npc.templateId)?.vendorItems ?? [];
  const trains = world.stationPlacements.some(({ masterNpcId }) => masterNpcId === npc.templateId);
  const rows = questOffers(world, npc.templateId, npc.questIds).filter(({ kind }) => kind !== 'cooldown');
  return {
    trains,
    rows,
    elsewhere: npc.questIds.length > 0 && rows.every(isOfStory) ? nextGiver(world) : undefined,
    sells: npc.vendorItems.length > 0 || listed.length > 0,
    introHint:
      trains && world.questState(FIRST_TRADE_QUEST) === 'available' && world.craftingIdentity.attunedPairs.length === 0,
  };
}

function buttonHtml(action: DialogAction, label: TextKey, primary = false, disabled = false): string {
  return `<button type="button" class="btn${primary ? ' btn-primary' : ''}" data-action="${action}"
    data-focus-key="${action}"${disabled ? ' disabled' : ''}>${textHtml(label)}</button>`;
}

export function pageHtml(title: string, body: string, buttons: string): string {
  return `${titleBarHtml(`<span id="quest-dialog-speaker">${escapeHtml(title)}</span>`, translate('questUi.dialog.close'))}
    <div class="qd-body parchment" data-scroll>${body}</div><div class="qd-foot">${buttons}</div>`;
}

/** What he isn't yet strong enough for says from which level he will be. */
function rowHtml({ questId, kind }: QuestOffer, ownLevel: number): string {
  const name = questTitle(questId);
  const id = escapeHtml(questId);
  const quest = kind === 'available' ? own(questDefs, questId) : undefined;
  const isLater = quest && isQuestForLater(quest, ownLevel);
  const later = isLater ? translate('hud.progress.level', { level: levelForQuest(quest) }) : '';
  const label = textHtml('questUi.dialog.rowAria', { name, status: later || translate(`questUi.offer.${kind}`) });
  return `<button type="button" class="qd-list-item${later && ' later'}" data-quest="${id}" data-cell
    data-focus-key="quest:${id}" aria-label="${label}"><i class="qd-mark ${kind}">${kind === 'ready' ? '?' : '!'}</i>
    ${escapeHtml(name)}${later && `<small>${escapeHtml(later)}</small>`}</button>`;
}

function serviceHtml(action: DialogAction, label: TextKey, icon: UiIconName, aria = label): string {
  return `<button type="button" class="qd-list-item" data-action="${action}" data-focus-key="${action}" data-cell
    aria-label="${textHtml(aria)}">
    <i class="qd-mark service">${uiIconHtml(icon)}</i>${textHtml(label)}</button>`;
}

const said = (world: GameWorld, npc: Entity, field: string): string | null =>
  contentTextOptional({ kind: 'npc', id: npc.templateId, field }, addressOf(world));

export const greetingHtml = (world: GameWorld, npc: Entity): string =>
  speechHtml(said(world, npc, 'greeting') ?? translate('questUi.dialog.greetingFallback'));

export function goodsRowHtml(world: GameWorld, npc: Entity): string {
  if (!gossipOf(world, npc).sells) return '';
  return `<button type="button" class="qd-list-item" data-vendor data-action="goods" data-focus-key="goods" data-cell
    aria-label="${textHtml('questUi.dialog.browseGoodsAria', { name: unitName(npc) })}">
    <i class="qd-mark goods"></i>${textHtml('questUi.dialog.browseGoods')}</button>`;
}

/** What is said of it, and a row that shows the way on the map. */
export function elsewhereHtml(world: GameWorld, { npcId, pos }: QuestGiverMarker): string {
  const zone = zoneName(zoneAt(pos.x, pos.z).id);
  return `${speechHtml(translate('questUi.dialog.elsewhere', { zone }))}
    <button type="button" class="qd-list-item" data-action="wayOn" data-focus-key="wayOn" data-cell>
      <i class="qd-mark service">${uiIconHtml('map')}</i>${escapeHtml(npcName(world, npcId))}</button>`;
}

export function gossipHtml(world: GameWorld, npc: Entity): string {
  const { rows, trains, introHint, elsewhere } = gossipOf(world, npc);
  const record = own(world.cfg.world.npcs, npc.templateId);
  const teacher = own(questDefs, FIRST_TRADE_QUEST)?.giverNpcId ?? '';
  const body = [
    `<h2 class="section qd-sub">${escapeHtml(said(world, npc, 'title') ?? '')}</h2>`,
    greetingHtml(world, npc),
    introHint &&
      tooltipLine('qd-req', 'questUi.dialog.professionHint', {
        name: npcName(world, teacher),
        quest: questTitle(FIRST_TRADE_QUEST),
      }),
    ...rows.map((row) => rowHtml(row, world.player.level)),
    elsewhere && elsewhereHtml(world, elsewhere),
    record?.banker && serviceHtml('bank', 'questUi.dialog.openBank', 'chest'),
    record?.market && serviceHtml('market', 'questUi.dialog.openMarket', 'scales'),
    record?.heroicVendor && serviceHtml('heroicShop', 'heroicShop.gossip', 'chest'),
    record?.warfareVendor && serviceHtml('warfareShop', 'hudChrome.warfareShop.gossip', 'arena'),
    npc.templateId === CUP_STEWARD &&
      serviceHtml('valecup', 'hudChrome.vcup.gossipOpen', 'ball', 'hudChrome.vcup.gossipOpenAria'),
    record?.cardMaster && serviceHtml('cardDuel', 'cardDuel.gossipOpen', 'card'),
    trains && serviceHtml('train', 'hudChrome.training.gossip', 'anvil'),
    trains && serviceHtml('unbind', 'hudChrome.unbind.gossip', 'unlock'),
    !record?.warfareVendor && goodsRowHtml(world, npc),
  ];
  return pageHtml(unitName(npc), body.filter(Boolean).join(''), buttonHtml('farewell', 'questUi.dialog.farewell'));
}

function levelHtml({ minLevel: level }: QuestDef): string {
  return level ? tooltipLine('qd-req', 'questUi.detail.requiresLevel', { level }) : '';
}

export function detailHtml(world: GameWorld, npc: Entity, quest: QuestDef): string {
  const state = world.questState(quest.id);
  const offered = state === 'available';
  const ready = state === 'ready';
  const { craftingIdentity: identity } = world;
  const chooses = offered && quest.completionEffect !== undefined;
  const lacksChoice = chooses && professionChoices(quest.completionEffect, identity).length === 0;
  const entry = world.questLog.get(quest.id);
  const amends = !entry && quest.resolvedObjectiveCounts && { total: identity.amendsRequired };
  const body = [
    headingHtml(quest, 'quest-dialog-title'),
    offered && levelHtml(quest),
    narrativeHtml(world, quest.id, ready ? 'completion' : 'text'),
    !ready && objectivesHtml(objectiveProgress(quest.id, entry).map((row) => ({ ...row, ...amends }))),
    chooses && tradeChoiceHtml(world, quest),
    rewardsHtml(quest, world.cfg.playerClass),
  ];
  const buttons = [
    buttonHtml('back', 'questUi.dialog.back'),
    offered && buttonHtml('accept', 'questUi.dialog.accept', true, lacksChoice),
    ready && buttonHtml('complete', 'questUi.dialog.completeQuest', true),
  ];
  return pageHtml(unitName(npc), body.filter(Boolean).join(''), buttons.filter(Boolean).join(''));
}

export function linkedHtml(world: GameWorld, quest: QuestDef, senderId: Id | undefined): string {
  const state = world.questState(quest.id);
  const fromParty = world.partyInfo?.members.some(({ pid }) => pid === senderId) ?? false;
  const canTake = fromParty && state === 'available';
  const whyNot = fromParty
    ? (WHY_NOT[state] ?? 'hudChrome.questShare.ineligible')
    : 'hudChrome.questShare.viewOnlyHint';
  return pageHtml(
    translate('hudChrome.questShare.dialogTitle'),
    headingHtml(quest, 'quest-dialog-title') +
      levelHtml(quest) +
      narrativeHtml(world, quest.id, 'text') +
      objectivesHtml(objectiveProgress(quest.id)) +
      rewardsHtml(quest, world.cfg.playerClass) +
      (canTake ? '' : tooltipLine('qd-req', whyNot)),
    buttonHtml('farewell', 'questUi.dialog.close') +
      (canTake ? buttonHtml('acceptLinked', 'questUi.dialog.accept', true) : ''),
  );
}
