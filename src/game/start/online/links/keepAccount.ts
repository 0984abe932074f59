// Whoever came by Discord has no other way in. Before he lets go of it, he gets one.
import { boxOnScreen, byId } from '../../../../ui/kit/elements';
import { PASSWORD_LENGTH } from '../../../session/api/refusals';
import { api } from '../api';
import { input, MessageLine, onClick, onSubmit } from '../forms';
import { button, LONGEST, messageLine, mount, submitButton, text } from '../markup';
import '../../../language/en/wallets';

const passwordField = (id: string, label: string, placeholder = ''): string => `<div class="auth-field">
  <label for="${id}" data-i18n="${label}"></label>
  <div class="auth-input"><input id="${id}" class="field" type="password" maxlength="${LONGEST.password}"
    autocomplete="new-password" ${placeholder && `data-i18n-placeholder="${placeholder}"`}></div></div>`;

const MARKUP = `<dialog id="discord-keep-modal" class="start-modal panel ridge front" aria-labelledby="discord-keep-title">
  <form id="discord-keep-form">
    ${text('h2', 'hudChrome.discord.keep.title', 'id="discord-keep-title" class="auth-title"')}
    ${text('p', 'hudChrome.discord.keep.body', 'class="auth-hint"')}
    <div class="auth-field">
      ${text('label', 'hudChrome.discord.keep.username', 'for="discord-keep-username"')}
      <div class="auth-input"><input id="discord-keep-username" class="field" autocomplete="username" readonly></div>
    </div>
    ${passwordField('discord-keep-pass', 'hudChrome.discord.keep.password', 'hudChrome.discord.keep.passwordPlaceholder')}
    ${passwordField('discord-keep-confirm', 'hudChrome.discord.keep.confirm')}
    ${messageLine('id="discord-keep-error"')}
    <div class="auth-actions">
      ${button('hudChrome.discord.keep.cancel', 'id="btn-discord-keep-cancel"')}
      ${submitButton('hudChrome.discord.keep.submit', 'id="btn-discord-keep-submit"')}
    </div>
  </form>
</dialog>`;

const line = new MessageLine('discord-keep-error');
const modal = () => byId<HTMLDialogElement>('discord-keep-modal');

async function submit(): Promise<void> {
  const password = input('discord-keep-pass').value;
  if (password.length < PASSWORD_LENGTH.least) return line.refuse('hudChrome.discord.keep.tooShort');
  if (password !== input('discord-keep-confirm').value) return line.refuse('hudChrome.discord.keep.mismatch');
  await api.unlinkDiscord(password);
  modal().close();
}

export function wireDiscordKeepForm(): void {
  if (document.getElementById('discord-keep-modal')) return;
  mount(document.body, MARKUP);
  onSubmit('discord-keep-form', line, submit);
  onClick('btn-discord-keep-cancel', () => modal().close());
  // Where the press began: a text that is selected out past the edge must not close it.
  modal().addEventListener('pointerdown', ({ clientX: x, clientY: y }) => {
    const { left, right, top, bottom } = boxOnScreen(modal());
    if (x < left || x > right || y < top || y > bottom) modal().close();
  });
  // No key of his may reach the game underneath.
  modal().addEventListener('keydown', (event) => event.stopPropagation());
}

/** Resolves when it is closed, either way. */
export function openDiscordKeepModal(): Promise<void> {
  wireDiscordKeepForm();
  byId<HTMLFormElement>('discord-keep-form').reset();
  input('discord-keep-username').value = api.username;
  line.clear();
  modal().showModal();
  input('discord-keep-pass').focus();
  return new Promise((resolve) => modal().addEventListener('close', () => resolve(), { once: true }));
}
