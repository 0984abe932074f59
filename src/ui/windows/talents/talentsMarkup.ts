import '../../../game/language/en/talentsWindow';
import { type ClassSpec, SPECIALIZATION_LEVEL } from '../../../game/content/classes/talents';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { iconImageUrl } from '../../../icons/images';
import { tabStripHtml } from '../../kit/tabs';
import { uiIconHtml } from '../../kit/uiIcons';
import { abilityDisplayName, talentRoleLabel } from '../../tooltips/phrases';
import type { Reader } from '../../tooltips/reader';
import { talentText } from '../../tooltips/talent';
import { specPanelTable } from './specPanelTable';
import type { OptionView, RowView, SpecView, TalentRowsModel } from './talentRowsModel';

export type TalentsTab = 'spec' | 'rows';

const COMPLEXITY_KEYS = {
  low: 'hudChrome.specPanel.complexityLow',
  medium: 'hudChrome.specPanel.complexityMedium',
  high: 'hudChrome.specPanel.complexityHigh',
} as const;

const when = (condition: unknown, markup: string) => (condition ? markup : '');

function iconHtml(id = 'talent_choice'): string {
  const url = iconImageUrl(id.startsWith('talent_') ? 'crest' : 'ability', id);
  return `<img class="icon" alt="" draggable="false" src="${url}">`;
}

export interface TalentsView {
  className: string;
  tab: TalentsTab;
  model: TalentRowsModel;
  loadoutName: string | undefined;
  reader: Reader;
}

export function talentsHtml({ className, tab, model, loadoutName, reader }: TalentsView): string {
  const title = `<div class="panel-title">
    <span><span id="talents-title">${textHtml('game.talents.title')}</span><span class="tal-class-name">${escapeHtml(className)}</span></span>
    <button type="button" class="x-btn" data-close data-focus-key="close"
      aria-label="${textHtml('game.talents.close')}">${uiIconHtml('close')}</button>
  </div>`;
  if (model.rows.length === 0) {
    return `${title}<div class="tal-empty tal-coming-soon" data-talents-coming-soon>
      <b>${textHtml('game.talents.comingSoonTitle')}</b>${textHtml('game.talents.comingSoonBody')}</div>`;
  }

  const tabs = tabStripHtml({
    ariaLabel: translate('game.talents.title'),
    stripClass: 'tab-strip tal-tabs',
    tabClass: 'tal-tab',
    selectedClass: 'active',
    panelId: 'tal-body',
    selected: tab,
    tabs: [
      { id: 'spec', label: translate('game.talents.specTab') },
      {
        id: 'rows',
        label: translate('hudChrome.talentRows.tab'),
        extraHtml: ` <span class="tt-pts">${model.pickedCount}/${model.rows.length}</span>`,
      },
    ],
  });
  const mayChoose = reader.player.level >= SPECIALIZATION_LEVEL;
  const body =
    tab === 'spec'
      ? specsHtml(model.specs, mayChoose)
      : `<div class="tal-rows">${model.rows.map((row) => rowHtml(row, reader)).join('')}</div>`;
  const specHint = mayChoose ? 'game.talents.specHint' : 'game.talents.specLevelHint';
  return `${title}${tabs}
    <div id="tal-body" role="tabpanel" data-scroll>${body}</div>
    <div class="tal-foot">
      <span class="muted">${textHtml(tab === 'spec' ? specHint : 'hudChrome.talentRows.hint', { level: SPECIALIZATION_LEVEL })}</span>
      <button type="button" class="btn tal-loadout-btn" data-act="loadout-menu" data-focus-key="loadouts" aria-haspopup="menu"
        aria-expanded="false">${escapeHtml(loadoutName ?? translate('hudChrome.talentRows.defaultLoadout'))}${uiIconHtml('caret')}</button>
    </div>`;
}

function specsHtml(specs: SpecView[], mayChoose: boolean): string {
  const tabStop = specs.find(({ selected }) => selected) ?? specs[0];
  return `<div class="ts-specs-grid" role="radiogroup" aria-label="${textHtml('game.talents.specTab')}">
    ${specs.map((view) => specHtml(view, view === tabStop, mayChoose)).join('')}</div>`;
}

function specHtml({ spec, selected }: SpecView, isTabStop: boolean, mayChoose: boolean): string {
  const words = (kind: 'talentSpec' | 'talentMastery', field: 'name' | 'description') =>
    escapeHtml(talentText({ kind, field, spec }));
  const name = words('talentSpec', 'name');
  const role = escapeHtml(talentRoleLabel(spec.role));
  const info = specPanelTable[spec.class][spec.id];
  const meta =
    info &&
    `<div class="ts-det-meta">
      <div><small>${textHtml('hudChrome.specPanel.primaryAttr')}</small><b>${textHtml(`game.talents.phrase.stat.${info.primaryStat}`)}</b></div>
      <div class="ts-det-cx ts-cx-${info.complexity}">
        <small>${textHtml('hudChrome.specPanel.complexity')}</small><b>${textHtml(COMPLEXITY_KEYS[info.complexity])}</b>
      </div>
    </div>`;
  const onwards = mayChoose && !selected ? 'hudChrome.specPanel.chooseTalents' : 'hudChrome.specPanel.viewTalents';
  const examples = info?.examples.map((id) => exampleHtml(spec, id)).join('');
  return `<div class="ts-panel${when(selected, ' sel')}" data-spec="${spec.id}">
    <div class="ts-panel-head" role="radio" aria-checked="${selected}" tabindex="${isTabStop ? 0 : -1}"
      aria-label="${name}, ${role}" data-focus-key="${spec.id}">
      ${iconHtml(spec.signature)}<div><div class="ts-name">${name}</div><div class="ts-role">${role}</div></div>
    </div>
    <div class="ts-det-desc">${words('talentSpec', 'description')}</div>
    ${meta ?? '<div></div>'}
    <div class="ts-det-mastery"><b>${words('talentMastery', 'name')}</b> - ${words('talentMastery', 'description')}</div>
    <div class="ts-examples">${when(examples, `<small>${textHtml('hudChrome.specPanel.exampleAbilities')}</small>${examples}`)}</div>
    <button type="button" class="btn ts-view-talents${when(selected, ' primary btn-primary')}${when(examples, ' has-ex')}"
      data-focus-key="view-${spec.id}">${textHtml(onwards)}</button>
  </div>`;
}

function exampleHtml(spec: ClassSpec, id: string): string {
  const name = escapeHtml(abilityDisplayName(id));
  return `<div class="ts-ex" tabindex="0" data-ability="${id}" data-focus-key="${spec.id}-${id}" aria-label="${name}">${iconHtml(id)}${name}</div>`;
}

function rowHtml({ level, unlocked, options }: RowView, reader: Reader): string {
  const locked = when(!unlocked, ' locked');
  return `<div class="tal-row${locked}">
    <div class="tal-row-lv${locked}">${level}</div>
    <div class="tal-row-opts">${options.map((view) => optionHtml(view, level, reader)).join('')}</div>
  </div>`;
}

function optionWords({ option: choice }: OptionView, reader: Reader): string[] {
  return (['name', 'description'] as const).map((field) =>
    escapeHtml(talentText({ kind: 'talentChoice', field, choice }, reader)),
  );
}

/** Disabled by `aria-disabled`: a locked talent must stay within reach of pointer and keyboard to be read. */
function optionHtml(view: OptionView, level: number, reader: Reader): string {
  const { option, picked, disabled } = view;
  const [name, description] = optionWords(view, reader);
  return `<button type="button" class="tal-row-opt${when(picked, ' picked')}"
      data-row-level="${level}" data-option-id="${option.id}" data-focus-key="${option.id}" data-once
      aria-pressed="${picked}" aria-disabled="${disabled}" aria-label="${name}. ${description}">
    ${iconHtml(option.icon)}
    <span><b>${name}</b><span class="tal-gist">${description}</span></span>
  </button>`;
}

export function optionTooltipHtml(view: OptionView, row: RowView, reader: Reader): string {
  const [name, description] = optionWords(view, reader);
  const note = row.unlocked ? 'game.talents.cycleHint' : 'hudChrome.talentRows.locked';
  return `<b class="tt-title">${name}</b><div class="tt-desc">${description}</div>
    <div class="${view.disabled ? 'tt-sub' : 'tt-green'}">${textHtml(note, { level: row.level })}</div>`;
}
