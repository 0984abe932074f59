import type { ModularAppearance } from '../../content/models/appearance';
import { SECOND_PROFILE } from '../../content/shared/profileClasses';
import { isRecord } from '../../content/shared/records';
import { readRecord, remove, writeJson } from '../../settings/storage';
import type { GameProfile } from '../../sim/world/worldContext';
import { apiUrl, defaultOrigin } from '../origin';
import {
  type AccountSummary,
  type BugReport,
  type Character,
  type CommunityStatus,
  type GithubStatus,
  MAX_SCREENSHOT_BYTES,
  type NewsEntry,
  type PlayerReport,
  type ProjectStats,
  type ProviderLoginResult,
  type RealmList,
  type RealmStatus,
  type Referrals,
  type RegisterOptions,
  type SignInResult,
  type TwoFactorSetup,
  type WalletHandoffRequest,
  type WalletHandoffResult,
} from './records';
import { type Answer, ApiError, answerOf, bearer, request } from './request';
import type { EpicStatus, SteamStatus } from './storeRecords';

const STATUS_TIMEOUT_MS = 3000;

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');
const countOf = (value: unknown): number => (typeof value === 'number' && value > 0 ? value : 0);

/**
 * The account's session and one operation for each route. A failure rejects with an `ApiError`, or with the browser's
 * own when no server answered; `localizeApiError` words both.
 */
export class ApiClient {
  token = '';
  username = '';
  /** The account has no address to which a forgotten password's link could go. */
  emailMissing = false;
  /** The origin of the chosen realm's server, and that realm's name. */
  base = '';
  realm = '';
  /** The game that is played there. */
  profile: GameProfile = 'qel-classic';
  /** What each server has said of itself. */
  private readonly knownStatus = new Map<string, Answer>();

  /** Begins with the session of an earlier visit, which `getAccount` confirms. */
  constructor() {
    const stored = readRecord('qel_session');
    if (stored) this.takeSession(stored);
  }

  // realms

  /** Never fails: without a server the list is empty. */
  async realms(): Promise<RealmList> {
    const answer = await request('GET', apiUrl('/api/realms'), { token: this.token }).catch((): Answer => ({}));
    const realms = Array.isArray(answer.realms) ? answer.realms.filter(isRecord) : [];
    return {
      current: textOf(answer.current),
      realms: realms.map((realm) => ({
        ...realm,
        name: textOf(realm.name),
        url: textOf(realm.url),
        type: textOf(realm.type),
        profile: realm.profile === SECOND_PROFILE ? SECOND_PROFILE : 'qel-classic',
      })),
      characters: isRecord(answer.characters) ? (answer.characters as RealmList['characters']) : {},
    };
  }

  /** Never fails: a realm that doesn't answer is offline. */
  async realmStatus(realmUrl: string, profile?: GameProfile): Promise<RealmStatus> {
    const status = await this.status(realmUrl, profile);
    return { online: status !== null, players: countOf(status?.players_online), cap: countOf(status?.players_cap) };
  }

  /** The outside services for which the server runs a stand-in, and the game's token where it knows a chain. Never fails. */
  async outsideServices(): Promise<{ standIns: string[]; tokenMint: string | null }> {
    // They don't change, and a page that is busy entering its world may miss a late answer.
    const { base } = this;
    const answer = this.knownStatus.get(base) ?? (await this.status(base));
    if (answer) this.knownStatus.set(base, answer);
    const { standIns, tokenMint } = answer ?? {};
    return { standIns: Array.isArray(standIns) ? standIns : [], tokenMint: textOf(tokenMint) || null };
  }

  async standIns(): Promise<string[]> {
    return (await this.outsideServices()).standIns;
  }

  async releases(limit: number): Promise<NewsEntry[]> {
    return (await this.get<{ releases?: NewsEntry[] }>(`releases?limit=${limit}`)).releases ?? [];
  }

  projectStats(): Promise<ProjectStats> {
    return this.get('project-stats');
  }

  // signing in and out

  /** Answers the new account's id. */
  async register(
    username: string,
    password: string,
    email: string,
    turnstileToken = '',
    ref = '',
    { attribution, marketingOptIn, locale }: RegisterOptions = {},
  ): Promise<number | undefined> {
    const answer = await this.post('register', {
      username,
      password,
      email,
      turnstileToken,
      ref,
      attribution: attribution ?? undefined,
      marketingOptIn: marketingOptIn === true || undefined,
      locale,
    });
    this.beginSession(answer);
    return typeof answer.accountId === 'number' ? answer.accountId : undefined;
  }

  login(username: string, password: string, turnstileToken = '', code = '', recoveryCode = ''): Promise<SignInResult> {
    return this.signIn('login', { username, password, turnstileToken, code, recoveryCode });
  }

  /** For the desktop app, which redeems it within two minutes. */
  async desktopLoginCode(): Promise<string> {
    return textOf((await this.post('desktop-login/code')).code);
  }

  async redeemDesktopLogin(code: string): Promise<void> {
    await this.signIn('desktop-login/exchange', { code });
  }

  /** Ends the token on the server, if that can be reached. */
  async logout(): Promise<void> {
    await this.post('logout').catch(() => {});
  }

  clearSession(): void {
    this.takeSession({});
    remove('qel_session');
  }

  /** The answer is the same whether there is such an account or not. */
  async forgotPassword(username: string): Promise<void> {
    await this.post('password/forgot', { username });
  }

  async resetPassword(token: string, password: string): Promise<void> {
    await this.post('password/reset', { token, password });
  }

  // signing in through an outside service

  async appleLogin(identityToken: string, displayName: string): Promise<ProviderLoginResult> {
    return this.providerResult(await this.post('auth/apple', { identityToken, displayName }));
  }

  async appleLoginNew(linkToken: string): Promise<void> {
    await this.signIn('auth/apple/new', { linkToken });
  }

  appleLoginLink(linkToken: string, username: string, password: string, code = '', recoveryCode = '') {
    return this.signIn('auth/apple/link', { linkToken, username, password, code, recoveryCode });
  }

  discordStart(mode: 'login' | 'link', native = false, challenge = '', ref = ''): Promise<{ url: string }> {
    return this.post('auth/discord/start', { mode, native, challenge, ref });
  }

  /** `state` is what the visit to Discord began with. */
  async exchangeDiscordCode(code: string, state: string): Promise<ProviderLoginResult> {
    return this.providerResult(await this.post('auth/discord/exchange', { code, state }));
  }

  async exchangeNativeDiscordCode(code: string, verifier: string): Promise<ProviderLoginResult> {
    const answer = await this.post('auth/discord/native/exchange', { code, verifier });
    return this.providerResult({ ...answer, emailMissing: this.emailMissing });
  }

  async discordLoginNew(linkToken: string): Promise<void> {
    await this.signIn('auth/discord/new', { linkToken });
  }

  discordLoginLink(linkToken: string, username: string, password: string, code = '', recoveryCode = '') {
    return this.signIn('auth/discord/link', { linkToken, username, password, code, recoveryCode });
  }

  /** Status 400: Discord is the account's only way in, so it needs a password first. */
  async unlinkDiscord(password?: string): Promise<void> {
    await this.post('discord/unlink', { password });
  }

  communityStatus(): Promise<CommunityStatus> {
    return this.get('discord/status');
  }

  claimSwag(swagId: string): Promise<CommunityStatus> {
    return this.post('discord/swag/claim', { swagId });
  }

  githubStart(): Promise<{ url: string }> {
    return this.post('auth/github/start');
  }

  githubStatus(): Promise<GithubStatus> {
    return this.get('github/status');
  }

  // accounts at the desktop app's storefronts

  async steamAdvert(): Promise<boolean> {
    return (await this.get<{ advertise?: boolean }>('steam/advert')).advertise === true;
  }

  steamStatus(): Promise<SteamStatus> {
    return this.get('steam/status');
  }

  async steamLink(ticket: string): Promise<void> {
    await this.post('steam/link', { ticket });
  }

  async epicAdvert(): Promise<boolean> {
    return (await this.get<{ advertise?: boolean }>('epic/advert')).advertise === true;
  }

  epicStatus(): Promise<EpicStatus> {
    return this.get('epic/status');
  }

  async epicLink(proof: string): Promise<void> {
    await this.post('epic/link', { proof });
  }

  // the account

  getAccount(): Promise<AccountSummary> {
    return this.get('account');
  }

  async changePassword(currentPassword: string, newPassword: string): Promise<void> {
    await this.post('account/password', { currentPassword, newPassword });
  }

  /** The address changes when the link that is sent to it has been opened. */
  async changeEmail(password: string, email: string): Promise<void> {
    await this.post('account/email', { password, email });
  }

  /** Status 409: an address is set already. */
  async setInitialEmail(email: string): Promise<void> {
    await this.post('account/email/initial', { email });
    this.noteEmailKnown();
  }

  /** The account has an address, whoever gave it: this browser asks no more. */
  noteEmailKnown(): void {
    this.beginSession({ token: this.token, username: this.username });
  }

  twoFactorSetup(password: string): Promise<TwoFactorSetup> {
    return this.post('account/2fa/setup', { password });
  }

  twoFactorEnable(code: string): Promise<{ recoveryCodes: string[] }> {
    return this.post('account/2fa/enable', { code });
  }

  async twoFactorDisable(password: string): Promise<void> {
    await this.post('account/2fa/disable', { password });
  }

  async deedBroadcasts(): Promise<boolean> {
    return (await this.get<{ on: boolean }>('account/deed-broadcasts')).on;
  }

  async setDeedBroadcasts(on: boolean): Promise<boolean> {
    return (await this.post<{ on: boolean }>('account/deed-broadcasts', { on })).on;
  }

  exportData(): Promise<Answer> {
    return this.get('account/export');
  }

  async deactivateAccount(username: string, password: string): Promise<void> {
    await this.post('account/deactivate', { username, password });
  }

  // characters

  async listCharacters(): Promise<Character[]> {
    return (await this.get<{ characters?: Character[] }>('characters')).characters ?? [];
  }

  createCharacter(
    name: string,
    /** By its key under the realm's game. */
    cls: string,
    skin = 0,
    appearance: ModularAppearance | null = null,
    helmHidden = false,
  ): Promise<Character> {
    return this.post('characters', { name, class: cls, skin, appearance, helmHidden });
  }

  async saveAppearance(characterId: number, appearance: ModularAppearance, helmHidden: boolean): Promise<void> {
    await this.post(`characters/${characterId}/appearance`, { appearance, helmHidden });
  }

  /** Only while the staff asks for it. */
  renameCharacter(characterId: number, name: string): Promise<Character> {
    return this.post(`characters/${characterId}/rename`, { name });
  }

  async deleteCharacter(characterId: number, typedName: string): Promise<void> {
    await this.call('DELETE', `characters/${characterId}`, { name: typedName });
  }

  async reportPlayer(report: PlayerReport): Promise<void> {
    await this.post('reports', report);
  }

  submitBugReport(report: BugReport): Promise<{ screenshotStored: boolean }> {
    // Far beyond what the realm keeps, the picture could only make it refuse the words as well.
    const hopeless = (report.screenshot?.length ?? 0) > 2 * MAX_SCREENSHOT_BYTES;
    return this.post('bug-reports', hopeless ? { ...report, screenshot: null } : report);
  }

  // the player card

  referralStats(characterId?: number): Promise<Referrals> {
    return this.get(characterId === undefined ? 'referrals' : `referrals?character=${characterId}`);
  }

  characterStanding(characterId: number): Promise<{ rank: number; total: number }> {
    return this.get(`characters/${characterId}/standing`);
  }

  /** Answers the address of the published card. */
  async uploadCard(characterId: number, png: BodyInit, lang = 'en'): Promise<{ url: string }> {
    const query = new URLSearchParams({ character: String(characterId), lang });
    const headers = { 'Content-Type': 'image/png', ...bearer(this.token) };
    const response = await fetch(apiUrl(`/api/card?${query}`, this.base), { method: 'POST', headers, body: png });
    const answer = (await answerOf(response)) ?? {};
    if (!response.ok) throw new ApiError(response.status, answer, 'card upload');
    return { url: textOf(answer.url) };
  }

  // the wallet

  async linkedWallet(): Promise<{ pubkey: string } | null> {
    const { pubkey } = await this.get('wallet');
    return typeof pubkey === 'string' ? { pubkey } : null;
  }

  walletLinkChallenge(address: string): Promise<{ message: string; nonce: string }> {
    return this.post('wallet/challenge', { address });
  }

  linkWallet(address: string, signature: string, nonce: string): Promise<{ pubkey: string }> {
    return this.post('wallet/link', { address, signature, nonce });
  }

  createDesktopWalletHandoff(handoff: WalletHandoffRequest): Promise<{ code: string; expiresInMs: number }> {
    return this.post('desktop-wallet/create', handoff);
  }

  async desktopWalletHandoffResult(code: string): Promise<WalletHandoffResult> {
    const url = apiUrl('/api/desktop-wallet/result', defaultOrigin || this.base);
    const { status, result } = await request('POST', url, { token: this.token, body: { code } });
    if (status !== 'complete' || !isRecord(result)) return { status: status === 'pending' ? status : 'missing' };
    const { kind, address, nonce, signature } = result;
    if (typeof address !== 'string' || typeof signature !== 'string') return { status: 'missing' };
    if (kind === 'link' && typeof nonce === 'string') return { status, result: { kind, address, nonce, signature } };
    return kind === 'transaction' ? { status, result: { kind, address, signature } } : { status: 'missing' };
  }

  /** Any route under `/api/` of the chosen realm, with the token. */
  async call<Result = Answer>(method: string, path: string, body?: object): Promise<Result> {
    return request(method, apiUrl(`/api/${path}`, this.base), { token: this.token, profile: this.profile, body });
  }

  private get<Result = Answer>(path: string): Promise<Result> {
    return this.call('GET', path);
  }

  private post<Result = Answer>(path: string, body: object = {}): Promise<Result> {
    return this.call('POST', path, body);
  }

  private async status(origin: string, profile?: GameProfile): Promise<Answer | null> {
    const signal = AbortSignal.timeout(STATUS_TIMEOUT_MS);
    try {
      return await request('GET', apiUrl('/api/status', origin), { profile, signal });
    } catch {
      return null;
    }
  }

  private async signIn(path: string, body: object): Promise<SignInResult> {
    const answer = await this.post(path, body);
    const twoFactorRequired = answer.twoFactorRequired === true;
    if (!twoFactorRequired) this.beginSession(answer);
    return { twoFactorRequired };
  }

  private providerResult(answer: Answer): ProviderLoginResult {
    if (answer.choose === true)
      return { choose: true, linkToken: textOf(answer.linkToken), username: textOf(answer.username) };
    // One who is signed in and has only linked the identity is sent no other session.
    if (answer.token) this.beginSession(answer);
    return { choose: false, linkToken: '', username: this.username };
  }

  private takeSession({ token, username, emailMissing }: Answer): void {
    this.token = textOf(token);
    this.username = textOf(username);
    this.emailMissing = emailMissing === true;
  }

  private beginSession(answer: Answer): void {
    this.takeSession(answer);
    writeJson('qel_session', { token: this.token, username: this.username, emailMissing: this.emailMissing });
  }
}
