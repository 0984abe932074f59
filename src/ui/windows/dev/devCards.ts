// The cards of the developer window: their fields, and the line that each makes of them.
import { talentDefs } from '../../../game/content/classes/talentDefs';
import { dungeonDefs } from '../../../game/content/instances/dungeonDefs';
import { GATHERING_CAPS } from '../../../game/content/professions/gatheringCaps';
import { mobTemplates } from '../../../game/content/zones/allMobs';
import { questDefs } from '../../../game/content/zones/allQuests';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate, translateOptional } from '../../../game/language/translate';
import { classDisplayName } from '../../tooltips/phrases';

export const DEV_CATEGORIES = {
  player: ['level', 'quest', 'gather', 'combat'],
  goods: ['give', 'gold', 'kit', 'biskit'],
  creatures: ['spawn', 'despawn', 'despawntarget'],
  travel: ['teleport', 'dungeon', 'raid'],
  groups: ['bot', 'sandbox', 'cascade', 'finder', 'finderraid', 'finderboard'],
} as const;
export type DevCategory = keyof typeof DEV_CATEGORIES;
export type DevCardId = (typeof DEV_CATEGORIES)[DevCategory][number];
export type DevValues = Record<string, string>;

type LabelOf<Key> = Key extends `devCommand.fields.${infer Label}` ? Label : never;

interface DevField {
  /** Unique among all cards. */
  name: string;
  label: LabelOf<TextKey>;
  /** What a value must look like to go into a line. */
  valid: RegExp;
  html(attributes: string): string;
}

const WORD = /^\S+$/;

function input(name: string, label: DevField['label'], initial: number | string, valid: RegExp): DevField {
  const type = typeof initial === 'number' ? 'number' : 'text';
  return { name, label, valid, html: (attributes) => `<input type="${type}" value="${initial}" ${attributes}>` };
}
const count = (name: string, label: DevField['label'], initial: number) => input(name, label, initial, /^[1-9]\d*$/);
const coordinate = (name: 'x' | 'z') => input(name, name, 0, /^-?\d+(\.\d+)?$/);

function choice(name: string, label: DevField['label'], options: () => string, valid = WORD): DevField {
  return { name, label, valid, html: (attributes) => `<select ${attributes}>${options()}</select>` };
}

const optionHtml = (value: string, text: string) => `<option value="${escapeHtml(value)}">${escapeHtml(text)}</option>`;

/** Some are for scripts alone. */
const openDungeons = Object.fromEntries(Object.entries(dungeonDefs).filter(([, dungeon]) => !dungeon.internalOnly));

function byName(kind: 'mob' | 'quest' | 'dungeon', table: object): () => string {
  return () =>
    Object.keys(table)
      .map((id) => [id, contentText({ kind, id, field: kind === 'quest' ? 'title' : 'name' })])
      .sort(([, a], [, b]) => a.localeCompare(b))
      .map(([id, name]) => optionHtml(id, name))
      .join('');
}

function specOptions(): string {
  const groups = Object.values(talentDefs).map(({ class: cls, specs }) => {
    const options = specs.map(({ id }) => optionHtml(id, id)).join('');
    return `<optgroup label="${escapeHtml(classDisplayName(cls))}">${options}</optgroup>`;
  });
  return optionHtml('', translate('devCommand.kitCurrentSpec')) + groups.join('');
}

function professionOptions(): string {
  const nameOf = (id: string) => translateOptional(`hudChrome.gathering.${id}`) ?? id;
  return Object.keys(GATHERING_CAPS)
    .map((id) => optionHtml(id, nameOf(id)))
    .join('');
}

function difficulty(name: string, ...order: ('normal' | 'heroic')[]): DevField {
  return choice(name, 'difficulty', () =>
    order.map((id) => optionHtml(id, translate(`devCommand.difficulty.${id}`))).join(''),
  );
}

const itemPicker: DevField = {
  name: 'item',
  label: 'item',
  valid: /^[a-z\d_]+$/,
  html: (attributes) => `<input type="text" ${attributes} data-dev-item-search autocomplete="off" spellcheck="false"
      role="combobox" aria-controls="dev-item-suggest" aria-expanded="false" placeholder="${textHtml('devCommand.itemSearchPlaceholder')}">
    <div id="dev-item-suggest" class="panel" role="listbox" aria-label="${textHtml('devCommand.itemResultsAria')}" hidden></div>
    <output class="dev-item-status" aria-live="polite" data-dev-item-status></output>`,
};

/** In the order in which their values stand in the line. */
const FIELDS: Partial<Record<DevCardId, DevField[]>> = {
  level: [count('level', 'level', 20)],
  spawn: [
    choice('mob', 'mob', byName('mob', mobTemplates)),
    count('count', 'count', 1),
    count('mobLevel', 'level', 20),
  ],
  give: [itemPicker, count('itemCount', 'count', 1)],
  kit: [choice('kitSpec', 'spec', specOptions, /^\S*$/)],
  biskit: [choice('bisSpec', 'spec', specOptions, /^\S*$/)],
  gold: [count('gold', 'gold', 100)],
  quest: [choice('quest', 'quest', byName('quest', questDefs))],
  gather: [choice('profession', 'profession', professionOptions), count('gatherAmount', 'amount', 10)],
  teleport: [coordinate('x'), coordinate('z')],
  dungeon: [
    choice('dungeon', 'dungeon', byName('dungeon', openDungeons)),
    difficulty('difficulty', 'normal', 'heroic'),
  ],
  raid: [difficulty('raidDifficulty', 'heroic', 'normal')],
  bot: [input('botName', 'name', 'TestBot', WORD)],
};

/** Null when a value won't do. */
export function devCommandLine(id: DevCardId, values: DevValues): string | null {
  const fields = FIELDS[id] ?? [];
  const words = fields.map(({ name }) => values[name]?.trim() ?? '');
  return fields.every(({ valid }, index) => valid.test(words[index])) ? ['/dev', id, ...words].join(' ').trim() : null;
}

export function matchesCard(id: DevCardId, query: string): boolean {
  const words = `${id} ${translate(`devCommand.${id}.label`)} ${translate(`devCommand.${id}.description`)}`;
  return words.toLowerCase().includes(query.trim().toLowerCase());
}

function devCommandFieldsHtml(id: DevCardId): string {
  const fields = FIELDS[id]?.map(
    ({ name, label, html }) => `<label class="dev-command-field${name === 'item' ? ' dev-item-pick' : ''}">
      ${textHtml(`devCommand.fields.${label}`)}${html(`class="field" data-dev-field="${name}" data-focus-key="${name}"`)}</label>`,
  );
  return fields ? `<div class="dev-command-fields">${fields.join('')}</div>` : '';
}

export function devCommandCardHtml(id: DevCardId): string {
  return `<article class="dev-command-card" data-dev-action="${id}">
    <h3>${textHtml(`devCommand.${id}.label`)}</h3>
    <p class="muted">${textHtml(`devCommand.${id}.description`)}</p>
    ${devCommandFieldsHtml(id)}
    <button type="button" class="btn dev-command-run" data-dev-run="${id}" data-focus-key="run-${id}">${textHtml('devCommand.run')}</button>
  </article>`;
}
