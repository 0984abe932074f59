// The pieces that the online screens' markup is made of. Texts are marked by key, so they follow the language.
import { byId } from '../../../ui/kit/elements';
import { applyUiIcons } from '../../../ui/kit/uiIcons';
import { translateMarked } from '../../language/page';
import type { TextKey } from '../../language/translate';
import { PASSWORD_LENGTH } from '../../session/api/refusals';

export const LONGEST = { username: 24, password: PASSWORD_LENGTH.most, email: 254, code: 14, characterName: 16 };

/** What each kind of field tells the browser, its password keeper and a phone's keyboard. */
const FIELD_KINDS = {
  username: `maxlength="${LONGEST.username}" autocomplete="username" autocapitalize="none" spellcheck="false"`,
  password: `type="password" maxlength="${LONGEST.password}" autocomplete="current-password"`,
  newPassword: `type="password" maxlength="${LONGEST.password}" autocomplete="new-password"`,
  email: `type="email" maxlength="${LONGEST.email}" autocomplete="email"`,
  shownEmail: `type="email" maxlength="${LONGEST.email}" readonly`,
  anyCode: `maxlength="${LONGEST.code}" autocomplete="one-time-code" autocapitalize="none" spellcheck="false"`,
  appCode: 'maxlength="7" inputmode="numeric" autocomplete="one-time-code"',
  typedUsername: `maxlength="${LONGEST.username}" autocomplete="off" autocapitalize="none" spellcheck="false"`,
  characterName: `maxlength="${LONGEST.characterName}" autocomplete="off" spellcheck="false"`,
};

interface Field {
  id: string;
  kind: keyof typeof FIELD_KINDS;
  label: TextKey;
  placeholder?: TextKey;
  /** Gives the field a line of its own, `{id}-error`, for when it is left wrong. */
  error?: TextKey;
  /** Markup that lies on the field's end. */
  inside?: string;
  /** Attributes of the block round label and field, for one that is asked for only sometimes. */
  block?: string;
}

export function text(tag: string, key: TextKey, attributes = ''): string {
  return `<${tag} ${attributes} data-i18n="${key}"></${tag}>`;
}

export function button(key: TextKey, attributes: string, classes = 'btn'): string {
  return text('button', key, `type="button" class="${classes}" ${attributes}`);
}

export function submitButton(key: TextKey, attributes = '', classes = 'btn btn-primary'): string {
  return text('button', key, `type="submit" class="${classes}" ${attributes}`);
}

export function field({ id, kind, label, placeholder, error, inside = '', block = '' }: Field): string {
  return `<div class="auth-field" ${block}>
    ${text('label', label, `for="${id}"`)}
    <div class="auth-input">
      <input id="${id}" class="field" ${FIELD_KINDS[kind]} ${placeholder ? `data-i18n-placeholder="${placeholder}"` : ''}
        ${error ? `aria-describedby="${id}-error"` : ''}>${inside}
    </div>
    ${error ? text('p', error, `id="${id}-error" class="auth-field-msg is-error" hidden`) : ''}
  </div>`;
}

export function messageLine(attributes: string): string {
  return `<p ${attributes} class="auth-field-msg" role="alert"></p>`;
}

/** Takes fixed markup only: whatever a player or a server wrote goes in afterwards, as text. */
export function mount(parent: HTMLElement, markup: string): void {
  parent.insertAdjacentHTML('beforeend', markup);
  const added = parent.lastElementChild as HTMLElement;
  translateMarked(added);
  applyUiIcons(added);
}

export const mountPanel = (markup: string): void => mount(byId('hero-view'), markup);

/** The page at /play has the way into the realm and nothing else. */
export const isPlayPage = (): boolean => document.body.dataset.page === 'play';

/** Where a player of the desktop app signs in. */
export const isHandoffPage = (): boolean => document.body.dataset.page === 'desktop-login';
