import { GROUP_ROLES } from '../../../game/content/instances/finderActivities';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translateOptional, translatePlural } from '../../../game/language/translate';
import { moneyHtml } from '../../hud/moneyHtml';
import { uiIconHtml } from '../../kit/uiIcons';
import { itemIconHtml, itemNameHtml } from '../../tooltips/itemParts';
import type { ActivityLine, DungeonFinderActivityView, EncounterLootSummary, LootChance } from './catalogueModel';
import type { DungeonFinderView } from './finderModel';
import { activityHtml, buttonHtml, roleCountHtml } from './words';

const KIND_KEYS = {
  dungeon: 'hudChrome.finder.kindDungeon',
  raid: 'hudChrome.finder.kindRaid',
  solo: 'hudChrome.finder.kindSolo',
} as const;

function portraitHtml(url: string | null, size: number): string {
  const picture = url ? `<img src="${escapeHtml(url)}" alt="" draggable="false">` : uiIconHtml('gate');
  return `<span class="df-portrait" style="--size: ${size}px">${picture}</span>`;
}

function levelsAndSizeHtml({ minLevel: min, maxLevel: max, size }: Omit<ActivityLine, 'encounters'>): string {
  const levels =
    min === max
      ? textHtml('hudChrome.finder.levelOne', { level: min })
      : textHtml('hudChrome.finder.levels', { min, max });
  return `${levels} · ${escapeHtml(translatePlural('finderPartySize', size))}`;
}

const chipHtml = (html: string, className = '') => `<span class="df-chip ${className}">${html}</span>`;

function rowHtml(row: ActivityLine, selected: boolean): string {
  const { blocked, lockedMinutes: minutes } = row;
  const why = blocked === 'spec' ? 'hudChrome.finder.blockedSpec' : 'hudChrome.finder.blockedLevel';
  return buttonHtml(
    `df-row${selected ? ' active' : ''}${blocked ? ' ineligible' : ''}`,
    'row',
    row.id,
    `${portraitHtml(row.portraitUrl, 30)}<span class="df-row-words">
      <span class="df-line">${activityHtml(row)}</span>
      <span class="muted">${levelsAndSizeHtml(row)}</span>
      ${minutes > 0 ? chipHtml(textHtml('hudChrome.finder.lockedFor', { minutes }), 'warn') : ''}
      ${blocked ? chipHtml(textHtml(why), 'blocked') : ''}
    </span>`,
    `aria-pressed="${selected}"`,
  );
}

function lootHtml(heading: TextKey, items: LootChance[], withChances: boolean, mobId: string): string {
  const rows = items
    .filter(({ itemId }) => itemDefs[itemId])
    .map(
      ({
        itemId,
        chance,
      }) => `<div class="df-loot" tabindex="0" data-df-item="${itemId}" data-focus-key="${mobId}-${itemId}">
        ${itemIconHtml(itemId)}${itemNameHtml(itemId)}
        ${withChances ? `<span class="muted">${textHtml('hudChrome.finder.pct', { pct: Math.round(chance * 100) })}</span>` : ''}
      </div>`,
    );
  return rows.length > 0
    ? `<div class="muted">${textHtml(heading)}</div><div class="df-loots">${rows.join('')}</div>`
    : '';
}

function encounterHtml(encounter: EncounterLootSummary): string {
  const { mobId, groups, singles, heroicGroups, copper } = encounter;
  const mechanics = encounter.mechanics.map((id) => translateOptional(`hudChrome.finder.mech.${id}`) ?? id);
  const loot = [
    ...groups.map(({ guaranteed, items }) =>
      lootHtml(
        guaranteed ? 'hudChrome.finder.lootGuaranteed' : 'hudChrome.finder.lootMaybe',
        items,
        !guaranteed,
        mobId,
      ),
    ),
    lootHtml('hudChrome.finder.lootChance', singles, true, mobId),
    ...heroicGroups.map(({ guaranteed, items }) => lootHtml('hudChrome.finder.lootHeroic', items, !guaranteed, mobId)),
  ];
  return `<div class="df-encounter">${portraitHtml(encounter.portraitUrl, 64)}<div class="df-stack">
    <div class="df-line">
      <span class="df-name">${escapeHtml(contentText({ kind: 'mob', id: mobId, field: 'name' }))}</span>
      ${encounter.final ? `<span class="df-badge heroic">${textHtml('hudChrome.finder.finalBoss')}</span>` : ''}
      ${encounter.summoned ? `<span class="df-badge">${textHtml('hudChrome.finder.summoned')}</span>` : ''}
    </div>
    <div class="df-chips">${mechanics.map((words) => chipHtml(escapeHtml(words))).join('')}</div>
    ${loot.join('')}${copper > 0 ? `<div>${moneyHtml(copper)}</div>` : ''}
  </div></div>`;
}

function factsOf(detail: DungeonFinderActivityView): string[] {
  const { composition, lockedMinutes: minutes, attunementQuestId: questId, heroicMarks, entrance } = detail;
  const lockout = detail.lockout === 'daily' ? 'hudChrome.finder.lockoutDaily' : 'hudChrome.finder.lockoutNone';
  const quest = questId && contentText({ kind: 'quest', id: questId, field: 'title' });
  const zone = entrance && contentText({ kind: 'zone', id: entrance.zoneId, field: 'name' });
  const toMap = buttonHtml('btn df-small', 'showmap', detail.id, textHtml('hudChrome.finder.showOnMap'));
  return [
    levelsAndSizeHtml(detail),
    composition
      ? GROUP_ROLES.map((role) => roleCountHtml(role, composition[role])).join('')
      : textHtml('hudChrome.finder.freeRoles'),
    minutes > 0 ? textHtml('hudChrome.finder.lockedFor', { minutes }) : textHtml(lockout),
    quest ? textHtml('hudChrome.finder.attunement', { quest }) : '',
    heroicMarks > 0 ? textHtml('hudChrome.finder.heroicMarks', { count: heroicMarks }) : '',
    zone ? textHtml('hudChrome.finder.entrance', { zone }) + toMap : textHtml('hudChrome.finder.sealed'),
  ].filter(Boolean);
}

function detailHtml(detail: DungeonFinderActivityView): string {
  return `<div class="df-detail-head">
      ${buttonHtml('btn df-small df-back', 'back', '', textHtml('hudChrome.finder.back'))}
      ${portraitHtml(detail.portraitUrl, 40)}
      <div><div class="df-line">${activityHtml(detail)}</div><div class="muted">${textHtml(KIND_KEYS[detail.kind])}</div></div>
    </div>
    ${factsOf(detail)
      .map((fact) => `<div class="df-fact">${fact}</div>`)
      .join('')}
    <h3 class="section">${textHtml('hudChrome.finder.encounters')}</h3>
    ${detail.encounters.map(encounterHtml).join('') || `<div class="muted">${textHtml('hudChrome.finder.noEncounters')}</div>`}`;
}

export function catalogueHtml({ rows, detail }: DungeonFinderView, pane: 'list' | 'detail'): string {
  return `<div class="df-catalogue df-pane-${pane}">
    <div class="df-rail" role="group" aria-label="${textHtml('hudChrome.finder.tabCatalogue')}" data-scroll>
      ${rows.map((row) => rowHtml(row, row.id === detail.id)).join('')}
    </div>
    <div class="df-detail df-stack" data-scroll>${detailHtml(detail)}</div>
  </div>`;
}
