import { talentDefs } from '../../../game/content/classes/talentDefs';
import { deedIds, deedTable } from '../../../game/content/deeds/deedTable';
import { collectionCompletion } from '../../../game/content/deeds/relics';
import { primaryStatKeys } from '../../../game/content/items/item';
import { mechChromas } from '../../../game/content/items/skins';
import { GATHERING_CAPS } from '../../../game/content/professions/gatheringCaps';
import type { EquipSlot } from '../../../game/content/shared/constants';
import {
  canPrestige,
  LIFETIME_XP_MILESTONES,
  levelForXp,
  MAX_LEVEL,
  xpToNextPrestige,
} from '../../../game/content/shared/formulas';
import { titleName } from '../../../game/language/communityText';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate, translateOptional, translatePlural } from '../../../game/language/translate';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { currencyIconHtml } from '../../../icons/art';
import { prestigeEmblem } from '../../../icons/emblems/prestigeEmblem';
import { xpBarModel } from '../../hud/overlays/statusBars';
import { uiIconHtml } from '../../kit/uiIcons';
import { craftName, pairCrestUrl, pairTitle, pictureHtml, skillIconUrl } from '../../tooltips/craftWords';
import { formatFixed, itemDisplayName, itemIconHtml, itemNameHtml, slotName } from '../../tooltips/itemParts';
import { classDisplayName, talentRoleLabel } from '../../tooltips/phrases';
import { statValueText } from '../../tooltips/stat';
import { type StatId, statReading } from '../../tooltips/statContributions';
import { talentText } from '../../tooltips/talent';
import { titleBarHtml } from '../goodsWindow';
import { relicOwnershipIn } from '../reliquary/relicOwnership';
import { chromaName } from '../skinEvent/mechSuit';
import { equipSlotHtml, paperdollHtml, takeOffButtonHtml } from './paperdoll';

export const PAPERDOLL: Record<'left' | 'right', EquipSlot[]> = {
  left: ['helmet', 'neck', 'shoulder', 'chest', 'waist', 'mainhand'],
  right: ['gloves', 'legs', 'feet', 'ring1', 'ring2', 'offhand'],
};
export const STAT_PANELS: readonly { className: string; titleKey?: TextKey; stats: StatId[] }[] = [
  { className: 'attrs-tiles', stats: [...primaryStatKeys, 'armor'] },
  {
    className: 'stats-attack',
    titleKey: 'hudChrome.charSheet.attack',
    stats: ['attackPower', 'spellPower', 'dps', 'critChance', 'critRating', 'hasteRating', 'hitRating'],
  },
  { className: 'stats-defense', titleKey: 'hudChrome.charSheet.defense', stats: ['dodge', 'parry', 'warfare'] },
];

/** The largest unit and, unless it is 0, the next one. */
export function formatPlaytime(seconds: number): string {
  const minutes = Math.floor(seconds / 60);
  const units = [
    ['playtimeDays', Math.floor(minutes / 1440)],
    ['playtimeHours', Math.floor(minutes / 60) % 24],
    ['playtimeMinutes', minutes % 60],
  ] as const;
  const largest = units.findIndex(([, count]) => count > 0);
  if (largest < 0) return translate('hudChrome.charSheet.playtimeUnderMinute');
  const [major, minor] = units
    .slice(largest, largest + 2)
    .flatMap(([key, count]) => (count > 0 ? translatePlural(key, count) : []));
  return minor ? translate('hudChrome.charSheet.playtimeParts', { major, minor }) : major;
}

export const helmToggleKey = (hidden: boolean): TextKey => `hudChrome.paperdoll.${hidden ? 'show' : 'hide'}HelmAria`;
export const playtimeToggleKey = (hidden: boolean): TextKey =>
  `hudChrome.charSheet.${hidden ? 'show' : 'hide'}PlaytimeAria`;

function eyeButton(act: string, hidden: boolean, labelKey: TextKey): string {
  return `<button type="button" class="sheet-icon-btn" data-act="${act}" data-focus-key="${act}" aria-pressed="${hidden}"
    aria-label="${textHtml(labelKey)}">${uiIconHtml(hidden ? 'eye-off' : 'eye')}</button>`;
}

export const helmButtonHtml = (hidden: boolean): string => eyeButton('toggle-helm', hidden, helmToggleKey(hidden));

const heading = (key: TextKey) => `<h3 class="section">${textHtml(key)}</h3>`;
const fact = (key: TextKey, valueHtml: string) =>
  `<div class="stat"><span>${textHtml(key)}</span><b>${valueHtml}</b></div>`;

function titleHtml(world: GameWorld, portraitHtml: string): string {
  const { player, cfg, honor } = world;
  const levelClass = textHtml('itemUi.equipment.levelClass', {
    level: player.level,
    className: classDisplayName(cfg.playerClass),
  });
  const title = `<span class="char-heading">${portraitHtml}
      <span id="char-title">${escapeHtml(player.name)} <small>${levelClass}</small></span></span>
    <small class="char-honor">${currencyIconHtml('honor')}${textHtml('hudChrome.warfare.balance', { amount: formatFixed(honor) })}</small>
    <button type="button" class="x-btn" data-act="share-card" data-focus-key="share-card" title="${textHtml('playerCard.shareButton')}"
      aria-label="${textHtml('playerCard.shareButton')}">${uiIconHtml('share')}</button>`;
  return titleBarHtml(title, translate('hud.options.returnToGame'));
}

/** What he is as a craftsman, for who has attuned himself to a pair of crafts or taken up a hobby. */
function archetypeHtml({ archetypeTitle: pairId, hobbyCraft }: GameWorld): string {
  const entry = (key: TextKey, value: string, crest = '') =>
    `<span>${crest}${textHtml(key)}: <b>${escapeHtml(value)}</b></span>`;
  const entries = [
    pairId &&
      entry('hudChrome.archetypeTitle.label', pairTitle(pairId), pictureHtml('char-craft-icon', pairCrestUrl(pairId))),
    hobbyCraft && entry('hudChrome.archetypeTitle.hobbyLabel', craftName(hobbyCraft)),
  ].filter(Boolean);
  return entries.length > 0 ? `<p class="char-archetype">${entries.join('')}</p>` : '';
}

function slotHtml({ equipment, player }: GameWorld, slot: EquipSlot): string {
  const itemId = equipment[slot];
  const instance = player.equippedInstances[slot];
  const eye = slot === 'helmet' ? helmButtonHtml(player.helmHidden) : '';
  const takeOff = (item: string) =>
    takeOffButtonHtml(
      `data-focus-key="unequip:${slot}"`,
      translate('hudChrome.paperdoll.unequipAria', { item: itemDisplayName(item) }),
    );
  return equipSlotHtml({
    id: `equip-slot-${slot}`,
    attributes: `data-equip-slot="${slot}" data-focus-key="slot:${slot}" draggable="${!!itemId}" data-first`,
    iconHtml: itemId ? itemIconHtml(itemId, instance) : itemIconHtml('slot_empty'),
    label: slotName(slot),
    buttonsHtml: eye + (itemId ? takeOff(itemId) : ''),
    nameHtml: itemId ? itemNameHtml(itemId, instance) : '',
  });
}

function statPanelsHtml({ player }: GameWorld): string {
  const cell = (stat: StatId) => `<div class="stat" tabindex="0" data-stat="${stat}" data-focus-key="stat:${stat}">
    <span>${textHtml(`itemUi.stats.${stat}`)}</span><b>${escapeHtml(statValueText(statReading(stat, player)))}</b></div>`;
  return STAT_PANELS.map(
    ({ className, titleKey, stats }) =>
      `<section class="${className}">${titleKey ? heading(titleKey) : ''}${stats.map(cell).join('')}</section>`,
  ).join('');
}

function talentSummaryHtml({ cfg, talentSpec }: GameWorld): string {
  const spec = talentDefs[cfg.playerClass].specs.find(({ id }) => id === talentSpec);
  if (!spec) return `${heading('game.talents.specTab')}<p class="muted">${textHtml('game.talents.noSpec')}</p>`;
  const text = (kind: 'talentSpec' | 'talentMastery', field: 'name' | 'description') =>
    escapeHtml(talentText({ kind, spec, field }));
  return `${fact('game.talents.specTab', text('talentSpec', 'name'))}
    ${fact('game.talents.role', escapeHtml(talentRoleLabel(spec.role)))}
    ${fact('game.talents.mastery', `<span class="char-mastery">${text('talentMastery', 'name')}</span>`)}
    <p class="muted">${text('talentMastery', 'description')}</p>`;
}

function gatheringHtml({ gatheringProficiency }: GameWorld): string {
  const rows = Object.entries(GATHERING_CAPS).map(([id, max]) => {
    const name = translateOptional(`hudChrome.gathering.profession.${id}`) ?? id;
    const skill = Math.floor(gatheringProficiency.get(id) ?? 0);
    return `<div class="stat"><span>${pictureHtml('char-craft-icon', skillIconUrl(id))}${escapeHtml(name)}</span>
      <b>${textHtml('hudChrome.professions.skillValue', { skill, max })}</b></div>`;
  });
  return heading('hudChrome.gathering.title') + rows.join('');
}

export function prestigeShortfallText({ lifetimeXp, prestigeRank }: GameWorld): string {
  return `${formatFixed(xpToNextPrestige(lifetimeXp, prestigeRank))} ${translate('game.prestige.needXp')}`;
}

function prestigeRowHtml(world: GameWorld): string {
  const { player, lifetimeXp, prestigeRank } = world;
  if (player.level < MAX_LEVEL) return '';
  const ready = canPrestige(player.level, lifetimeXp, prestigeRank);
  return `<div class="char-prestige"><button type="button" class="btn" data-act="prestige" data-focus-key="prestige"${ready ? '' : ' disabled'}>
    ${textHtml('game.prestige.action')}${prestigeRank > 0 ? ` (★ ${prestigeRank})` : ''}</button>
    ${ready ? '' : `<span class="muted">${escapeHtml(prestigeShortfallText(world))}</span>`}</div>`;
}

/** Of a lifetime's experience, and the borders that deeds have earned him. */
function milestonesHtml({ unlockedMilestones, deedsEarned, activeBorder }: GameWorld): string {
  const reached = LIFETIME_XP_MILESTONES.filter(({ id }) => unlockedMilestones.has(id));
  const borders = deedIds.filter((id) => deedsEarned.has(id) && deedTable[id].reward?.kind === 'border');
  const badge = (classes: string, text: string) => `<span class="ms-badge ${classes}">${escapeHtml(text)}</span>`;
  const badges = [
    ...reached.map(({ id, kind }) => badge(`ms-${kind}`, translateOptional(`game.milestone.${id}`) ?? id)),
    ...borders.map((id) => {
      const name = contentText({ kind: 'deed', id, field: 'name' });
      return id === activeBorder
        ? badge('ms-deed-border ms-active', translate('hudChrome.deeds.charBorderWorn', { name }))
        : badge('ms-deed-border', name);
    }),
  ];
  return badges.join('') || textHtml('game.progression.none');
}

const openerHtml = (act: string, key: TextKey) =>
  `<button type="button" class="btn cp-deeds-btn" data-act="${act}" data-focus-key="${act}">${textHtml(key)}</button>`;

function collectionHtml(world: GameWorld): string {
  const { activeTitle, player } = world;
  const { curatorRank = 0 } = player;
  const { owned, total } = collectionCompletion(relicOwnershipIn(world));
  const rankKey = curatorRank > 0 ? `hudChrome.reliquary.rank.${curatorRank}` : 'hudChrome.reliquary.curatorUnranked';
  const counts = { owned: formatFixed(owned), total: formatFixed(total) };
  return [
    fact(
      'hudChrome.deeds.charTitleLabel',
      escapeHtml(titleName(activeTitle)) || textHtml('hudChrome.deeds.charTitleNone'),
    ),
    fact('hudChrome.reliquary.charCompletionLabel', textHtml('hudChrome.reliquary.charCompletion', counts)),
    fact('hudChrome.reliquary.charRankLabel', textHtml(rankKey as TextKey)),
    `<div class="cp-openers">${openerHtml('open-deeds', 'hudChrome.deeds.charOpenBook')}
      ${openerHtml('open-reliquary', 'hudChrome.reliquary.charOpen')}</div>`,
  ].join('');
}

const prestigeHtml = (rank: number) =>
  `<img class="char-pips" src="${prestigeEmblem(rank, 30)}" alt="" draggable="false"> ${rank}`;

export function xpText({ player, xp, restedXp, lifetimeXp }: GameWorld): string {
  // A level that a match lends him has no experience of its own.
  const level = Math.min(player.level, levelForXp(lifetimeXp));
  return xpBarModel({ level, xp, restedXp, lifetimeXp, showOverflow: true }).label;
}

function progressionHtml(world: GameWorld, showPlaytime: boolean): string {
  const { lifetimeXp, prestigeRank } = world;
  const playtime = showPlaytime
    ? escapeHtml(formatPlaytime(world.playtimeSeconds))
    : `<span class="muted">${textHtml('hudChrome.charSheet.playtimeHidden')}</span>`;
  return [
    heading('game.progression.heading'),
    // The bar itself says it only under a mouse.
    `<p class="char-xp">${escapeHtml(xpText(world))}</p>`,
    fact('game.progression.totalXp', formatFixed(lifetimeXp)),
    fact('game.progression.virtualLevel', formatFixed(levelForXp(lifetimeXp))),
    prestigeRank > 0 ? fact('game.progression.prestigeRank', prestigeHtml(prestigeRank)) : '',
    fact('game.progression.milestones', milestonesHtml(world)),
    collectionHtml(world),
    fact(
      'hudChrome.charSheet.playtimeLabel',
      playtime + eyeButton('toggle-playtime', !showPlaytime, playtimeToggleKey(!showPlaytime)),
    ),
  ].join('');
}

/** The paints of the walking suit that his account owns, and the way out of it. */
function skinRowHtml({ accountCosmetics, player }: GameWorld): string {
  const isOn = player.skinCatalog === 'mech';
  const swatches = mechChromas.flatMap(({ id }, skin) => {
    if (!accountCosmetics.mechChromaIds.includes(id)) return [];
    const isWorn = isOn && player.skin === skin;
    return `<button type="button" role="listitem" class="skin-chroma${isWorn ? ' sel' : ''}" data-chroma="${skin}" data-focus-key="chroma:${skin}"
      aria-pressed="${isWorn}" aria-label="${escapeHtml(chromaName(skin))}">${skin + 1}</button>`;
  });
  if (swatches.length === 0) return '';
  const takeOff = isOn
    ? `<button type="button" class="btn" data-act="unequip-chroma" data-focus-key="unequip-chroma">${textHtml('skinEvent.unequip')}</button>`
    : '';
  return `<div id="char-skin-row" role="list" aria-label="${textHtml('skinEvent.chromas')}">${swatches.join('')}${takeOff}</div>`;
}

export function characterSheetHtml(world: GameWorld, portraitHtml: string, showPlaytime: boolean): string {
  const slots = (side: 'left' | 'right') => PAPERDOLL[side].map((slot) => slotHtml(world, slot));
  return `${titleHtml(world, portraitHtml)}
    <div class="char-body" data-scroll>
      ${archetypeHtml(world)}
      ${paperdollHtml({ left: slots('left'), right: slots('right') })}
      ${skinRowHtml(world)}
      <div class="stat-panels">
        ${statPanelsHtml(world)}
        <section class="char-gathering">${gatheringHtml(world)}</section>
        <section class="char-talents">${talentSummaryHtml(world)}</section>
        <section class="char-progression">${progressionHtml(world, showPlaytime)}</section>
        ${prestigeRowHtml(world)}
      </div>
    </div>`;
}
