// Discord as a way to sign in, and as an account that is linked to one here.
import { showWalletNotice } from '../../../../ui/wallets/notice';
import { isRecord } from '../../../content/shared/records';
import { translate } from '../../../language/translate';
import type { ProviderLoginResult } from '../../../session/api/records';
import { ApiError } from '../../../session/api/request';
import { read, readRecord, remove, write, writeJson } from '../../../settings/storage';
import { findNativeApp, type NativeApp } from '../../nativeApp/nativeApp';
import { api } from '../api';
import { isHandoffPage } from '../markup';
import { afterSignIn } from '../signedIn';
import { loginLine, openLogin } from '../signIn/loginPanel';
import { openSignInChoice } from '../signIn/signInChoice';
import { codeFromPopup, openEmptyPopup, visitAddress } from './linkPopup';
import '../../../language/en/wallets';

type Mode = 'login' | 'link';

/** Until he is back, the marker holds the visit's state, without which the code that he brings is worth nothing. */
const MARKER = 'qel_discord_login';
/** Stands before the state of who has come to sign in for the desktop app. */
const FOR_APP = 'app ';
/** As long as the realm takes its link token. */
const CHOICE_LASTS_MS = 10 * 60_000;

const base64Url = (bytes: Uint8Array): string =>
  btoa(String.fromCharCode(...bytes))
    .replace(/\+/g, '-')
    .replace(/\//g, '_')
    .replace(/=+$/, '');

function showDiscordError(mode: Mode): void {
  if (mode === 'login') loginLine.refuse('hudChrome.discord.linkFailed');
  else showWalletNotice(translate('hudChrome.discord.linkFailed'));
}

async function finishSignIn({ choose, linkToken, username }: ProviderLoginResult): Promise<void> {
  if (!choose || !linkToken) return afterSignIn();
  // A reload in front of the choice must not send him all the way round again.
  writeJson('qel_discord_choice', { linkToken, username, at: Date.now() });
  openSignInChoice({ provider: 'discord', linkToken, username });
}

/** The app shows Discord outside the page, and answers the code that came back. */
async function throughNativeApp(mode: Mode, visit: NonNullable<NativeApp['visitForCode']>): Promise<void> {
  const verifier = base64Url(crypto.getRandomValues(new Uint8Array(32)));
  const hash = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(verifier));
  const { url } = await api.discordStart(mode, true, base64Url(new Uint8Array(hash)));
  const result = await api.exchangeNativeDiscordCode(await visit(url), verifier);
  if (mode === 'login') await finishSignIn(result);
}

async function leaveForSignIn(): Promise<void> {
  const referral = new URLSearchParams(location.search).get('ref') ?? '';
  const { url } = await api.discordStart('login', false, '', referral);
  const address = visitAddress(url);
  const state = new URL(address).searchParams.get('state') ?? '1';
  write(MARKER, isHandoffPage() ? FOR_APP + state : state);
  location.assign(address);
}

async function linkInPopup(): Promise<void> {
  const popup = openEmptyPopup('qel-discord', 'width=520,height=720');
  if (!popup) return showDiscordError('link');
  try {
    popup.location.href = visitAddress((await api.discordStart('link')).url);
    const code = await codeFromPopup(popup, 'discord');
    if (code) await api.call('POST', 'discord/link', { code });
  } catch (error) {
    popup.close();
    throw error;
  }
}

/** Linking ends when the popup does; signing in leaves the page. */
export async function startDiscordOAuth(mode: Mode): Promise<void> {
  if (mode === 'login') write(MARKER, '1');
  const visit = findNativeApp()?.visitForCode;
  try {
    if (visit) await throughNativeApp(mode, visit);
    else if (mode === 'login') await leaveForSignIn();
    else await linkInPopup();
  } catch (error) {
    console.warn(`[discord] could not start ${visit ? 'native ' : ''}oauth`, error);
    showDiscordError(mode);
  }
}

/** The start page's, when it was opened with a code, or when a choice was left open. */
export async function resumeDiscordSignIn(code: string | null): Promise<void> {
  const state = read(MARKER);
  if (code && state?.startsWith(FOR_APP)) {
    // Discord sends everybody to the start page, from which no way leads back to the app.
    write(MARKER, state.slice(FOR_APP.length));
    location.replace(`/desktop-login?${new URLSearchParams({ discord_code: code })}`);
    return;
  }
  remove(MARKER);
  if (code && state) {
    try {
      await finishSignIn(await api.exchangeDiscordCode(code, state));
    } catch (error) {
      console.warn('[discord] could not sign in', error);
      openLogin((line) => line.fail(error));
    }
    return;
  }
  const parked = readRecord('qel_discord_choice');
  if (!isRecord(parked) || typeof parked.linkToken !== 'string' || api.token) return;
  if (!(Date.now() - Number(parked.at) < CHOICE_LASTS_MS)) return remove('qel_discord_choice');
  const username = typeof parked.username === 'string' ? parked.username : '';
  openSignInChoice({ provider: 'discord', linkToken: parked.linkToken, username });
}

/** Answers whether the account has let go of Discord; else he is asked for a password first. */
export async function unlinkDiscord(passwordSet: boolean): Promise<void> {
  if (passwordSet) {
    try {
      return await api.unlinkDiscord();
    } catch (error) {
      if (!(error instanceof ApiError) || error.status !== 400) {
        console.warn('[discord] unlink failed', error);
        throw error;
      }
    }
  }
  const { openDiscordKeepModal } = await import('./keepAccount');
  await openDiscordKeepModal();
}
