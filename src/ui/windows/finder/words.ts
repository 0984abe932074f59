// The small pieces that the finder's tabs and its popup share.
import type { TalentRole } from '../../../game/content/classes/talents';
import { dungeonDefs } from '../../../game/content/instances/dungeonDefs';
import type { FinderActivity } from '../../../game/content/instances/finderActivities';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate, translateOptional } from '../../../game/language/translate';
import { uiIconHtml } from '../../kit/uiIcons';
import './words.css';
import '../../../game/language/en/finder';

const ROLE_KEYS: Record<TalentRole, TextKey> = {
  tank: 'hudChrome.finder.roleTank',
  healer: 'hudChrome.finder.roleHealer',
  dps: 'hudChrome.finder.roleDps',
};

type Named = Pick<FinderActivity, 'dungeonId' | 'difficulty'>;

export function dungeonName(id: string): string {
  if (dungeonDefs[id]) return contentText({ kind: 'dungeon', id, field: 'name' });
  return translateOptional(`hudChrome.finder.dungeon.${id}`) ?? id;
}

export function badgeHtml({ difficulty }: Named): string {
  return `<span class="df-badge ${difficulty}">${textHtml(`hudChrome.finder.${difficulty}`)}</span>`;
}

export function activityHtml(activity: Named): string {
  return `<span class="df-name">${escapeHtml(dungeonName(activity.dungeonId))}</span>${badgeHtml(activity)}`;
}

export function proposalTitleHtml(activity: Named): string {
  const title = textHtml('hudChrome.finder.proposalTitle', { name: dungeonName(activity.dungeonId) });
  return `<span class="df-name">${title}</span>${badgeHtml(activity)}`;
}

export const roleName = (role: TalentRole) => translate(ROLE_KEYS[role]);

export function roleIconHtml(role: TalentRole): string {
  return `<span class="df-role-icon ${role}">${uiIconHtml(role)}</span>`;
}

export function roleCountHtml(role: TalentRole, count: number): string {
  const words = textHtml('hudChrome.finder.roleCount', { count, role: roleName(role) });
  return `<span class="df-role-count">${roleIconHtml(role)}${words}</span>`;
}

/**
 * `marker` is the data attribute by which the control is known; it also keeps the focus over a repaint. A button that
 * takes another's place once that is pressed has the same `focusKey`.
 */
export function buttonHtml(
  className: string,
  marker: string,
  value: string | number,
  html: string,
  more = '',
  focusKey = `${marker}-${value}`,
): string {
  const id = escapeHtml(String(value));
  return `<button type="button" class="${className}" data-${marker}="${id}" data-focus-key="${escapeHtml(focusKey)}" ${more}>${html}</button>`;
}

export function answerButtonsHtml(marker: string, pending: boolean): string {
  if (!pending) return `<div class="df-answers muted">${textHtml('hudChrome.finder.acceptedWait')}</div>`;
  return `<div class="df-answers">
    ${buttonHtml('btn btn-primary', marker, 'accept', uiIconHtml('check') + textHtml('hudChrome.finder.accept'))}
    ${buttonHtml('btn', marker, 'decline', uiIconHtml('close') + textHtml('hudChrome.finder.decline'))}
  </div>`;
}

export function setTextIfChanged(element: Element | null | undefined, text: string): void {
  if (element && element.textContent !== text) element.textContent = text;
}
