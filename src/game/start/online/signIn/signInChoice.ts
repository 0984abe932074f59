import '../../../language/en/onlineScreens';
import { byId, within } from '../../../../ui/kit/elements';
import { markText } from '../../../language/page';
import { translate } from '../../../language/translate';
import { remove } from '../../../settings/storage';
import { showStartPanel } from '../../screens/panels';
import { api } from '../api';
import { input, MessageLine, onClick, splitSecondFactor } from '../forms';
import { button, field, messageLine, mountPanel, submitButton, text } from '../markup';
import { afterSignIn } from '../signedIn';

/** Somebody whom an outside service vouches for, and who has no account yet. */
export interface PendingSignInChoice {
  provider: 'apple' | 'discord';
  linkToken: string;
  username: string;
}

const PROVIDERS = {
  apple: {
    title: 'hudChrome.auth.appleLoginCta',
    intro: 'hudChrome.auth.appleChoiceIntro',
    create: 'appleLoginNew',
    link: 'appleLoginLink',
  },
  discord: {
    title: 'hudChrome.discord.choice.title',
    intro: 'hudChrome.discord.choice.intro',
    create: 'discordLoginNew',
    link: 'discordLoginLink',
  },
} as const;

const MARKUP = `<section id="discord-choice-panel" class="start-panel auth-panel panel" hidden>
  <h2 class="auth-title"></h2>
  <div class="auth-body">
    <p id="discord-choice-greeting" class="auth-hint"></p>
    ${button('hudChrome.discord.choice.createCta', 'id="btn-discord-create"', 'btn btn-primary wide')}
    <p class="auth-links wide">
      ${text('span', 'hudChrome.discord.choice.haveAccount')}
      ${button('hudChrome.discord.choice.linkCta', 'id="btn-discord-link-toggle" aria-controls="discord-link-existing"', 'link')}
    </p>
    <form id="discord-link-existing" novalidate hidden>
      ${field({ id: 'discord-link-user', kind: 'username', label: 'auth.username' })}
      ${field({ id: 'discord-link-pass', kind: 'password', label: 'auth.password' })}
      ${field({ id: 'discord-link-2fa', kind: 'anyCode', label: 'auth.twoFactorLabel', placeholder: 'auth.twoFactorPlaceholder', block: 'id="discord-link-2fa-field" hidden' })}
      ${submitButton('hudChrome.discord.choice.linkSubmit', 'id="btn-discord-link-submit"', 'btn wide')}
    </form>
    ${messageLine('id="discord-choice-error"')}
  </div>
  <div class="auth-actions">${button('auth.back', 'id="btn-discord-choice-back"')}</div>
</section>`;

const line = new MessageLine('discord-choice-error');
let pending: PendingSignInChoice | null = null;
/** One flag for both ways: the link token is good for only one of them. */
let busy = false;

const secondFactor = (): HTMLElement => byId('discord-link-2fa-field');

function showLinkForm(shown: boolean): void {
  byId('discord-link-existing').hidden = !shown;
  byId('btn-discord-link-toggle').setAttribute('aria-expanded', String(shown));
  if (shown) input('discord-link-user').focus();
}

function forgetChoice(): void {
  pending = null;
  remove('qel_discord_choice');
  byId<HTMLFormElement>('discord-link-existing').reset();
}

export function openSignInChoice(choice: PendingSignInChoice): void {
  pending = choice;
  busy = false;
  const { title, intro } = PROVIDERS[choice.provider];
  const greeting = byId('discord-choice-greeting');
  markText(within(byId('discord-choice-panel'), '.auth-title'), title);
  markText(greeting, intro);
  if (choice.provider === 'discord' && choice.username)
    greeting.textContent = translate('hudChrome.discord.choice.greeting', { name: choice.username });
  showLinkForm(false);
  secondFactor().hidden = true;
  line.clear();
  showStartPanel('#discord-choice-panel', byId('btn-discord-create'));
}

/** `way` answers whether he is signed in now. */
async function choose(way: (choice: PendingSignInChoice) => Promise<boolean>): Promise<void> {
  if (!pending || busy) return;
  busy = true;
  line.clear();
  try {
    if (!(await way(pending))) return;
    forgetChoice();
    await afterSignIn();
  } catch (error) {
    line.fail(error);
  } finally {
    busy = false;
  }
}

async function createAccount({ provider, linkToken }: PendingSignInChoice): Promise<boolean> {
  await api[PROVIDERS[provider].create](linkToken);
  return true;
}

async function linkAccount({ provider, linkToken }: PendingSignInChoice): Promise<boolean> {
  const [username, password] = [input('discord-link-user').value.trim(), input('discord-link-pass').value];
  if (!username || !password) {
    line.refuse('hudChrome.discord.choice.error');
    return false;
  }
  const codes = splitSecondFactor(secondFactor().hidden ? '' : input('discord-link-2fa').value);
  const { twoFactorRequired } = await api[PROVIDERS[provider].link](linkToken, username, password, ...codes);
  if (!twoFactorRequired) return true;
  secondFactor().hidden = false;
  input('discord-link-2fa').focus();
  line.hint('auth.twoFactorHint');
  return false;
}

export function wireSignInChoice(): void {
  mountPanel(MARKUP);
  onClick('btn-discord-create', () => choose(createAccount));
  onClick('btn-discord-link-toggle', () => showLinkForm(Boolean(byId('discord-link-existing').hidden)));
  byId('discord-link-existing').addEventListener('submit', (event) => {
    event.preventDefault();
    void choose(linkAccount);
  });
  onClick('btn-discord-choice-back', () => {
    forgetChoice();
    showStartPanel('#mode-select', byId('btn-play'));
  });
}
