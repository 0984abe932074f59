// Accounts elsewhere that belong to one here: Discord and GitHub, by a visit to their page; Steam and Epic, by a proof.

import { createHash } from 'node:crypto';
import * as v from 'valibot';
import { developerTiers, tierFor } from '../../../../src/game/content/community/tiers';
import type { GithubStatus } from '../../../../src/game/session/api/records';
import { refusals } from '../../../../src/game/session/api/refusals';
import type { LinkedMessage } from '../../../../src/game/session/api/storeRecords';
import { hashPassword } from '../../store/passwords';
import type { Profile } from '../../store/profiles';
import { sha256 } from '../../store/tokens';
import { soundPassword } from '../accountFields';
import { plainPage } from '../plainPage';
import { type Call, openRoute, Refusal, type Route, route, type SignedInCall, text, textOrNone } from '../route';
import { joinRoutes, signInAs } from './identities';
import { beginSession, requireSession } from './proof';

export interface OutsideAccount {
  /** The same at every visit. */
  subject: string;
  name: string;
  profile: Partial<Profile>;
}

export interface VisitedService {
  name: 'discord' | 'github';
  /** The page on which he says who he is, and from which he comes back with the state. */
  pagePath(state: string): string;
  /** Null when he has thought better of it. */
  accountIn(query: Call['query']): OutsideAccount | null;
}

/** What belongs to the account here only while it is linked. */
const UNLINKED: Record<VisitedService['name'], Partial<Profile>> = {
  discord: { discordName: null, discordAvatar: null, discordRole: null, discordJoined: null },
  github: { githubLogin: null, mergedPrs: 0 },
};

interface Visit {
  service: VisitedService['name'];
  mode: 'login' | 'link';
  /** Of a native app: what its verifier must hash to. */
  challenge: string;
  /** The published card that has led him here. */
  ref: string;
}

interface Return extends Visit {
  stateHash: string;
  account: OutsideAccount;
}

const sha256Url = (verifier: string): string => createHash('sha256').update(verifier).digest('base64url');

function begin({ store }: Call, service: VisitedService, accountId: number | null, { challenge = '', ref = '' } = {}) {
  const visit: Visit = { service: service.name, mode: accountId === null ? 'login' : 'link', challenge, ref };
  return { url: service.pagePath(store.tokens.issue('outsideState', accountId, JSON.stringify(visit))) };
}

/** Ends the state, whatever he has said there, and answers the code that tells the page of it. */
function comeBack({ store, query }: Call, service: VisitedService): { visit: Visit; code: string } {
  const state = query.state ?? '';
  const found = store.tokens.redeem('outsideState', state);
  const visit: Visit | undefined = found && JSON.parse(found.subject);
  if (!found || visit?.service !== service.name) throw new Refusal(400, refusals.invalidLink);
  const account = service.accountIn(query);
  const told: Return | null = account && { ...visit, account, stateHash: sha256(state) };
  return { visit, code: told ? store.tokens.issue('outsideCode', found.accountId, JSON.stringify(told)) : '' };
}

function redeem({ store }: Call, code: string, mayTake: (back: Return, accountId: number | null) => boolean): Return {
  const found = store.tokens.find('outsideCode', code);
  const back: Return | undefined = found && JSON.parse(found.subject);
  if (!found || !back || !mayTake(back, found.accountId)) throw new Refusal(400, refusals.invalidLink);
  store.tokens.end(found.id);
  return back;
}

function link({ account, store, realms }: SignedInCall, service: string, { subject, profile }: OutsideAccount): void {
  store.db.transaction(() => {
    const owner = store.accounts.byIdentity(service, subject);
    if (owner && owner.id !== account.id) throw new Refusal(409, refusals.identityTaken);
    store.accounts.unlinkIdentity(account.id, service);
    store.accounts.linkIdentity(account.id, service, subject);
    store.profiles.change(account.id, profile);
  });
  realms.refreshAccount(account.id);
}

function unlink({ account, store, realms }: SignedInCall, service: VisitedService['name']): void {
  store.accounts.unlinkIdentity(account.id, service);
  store.profiles.change(account.id, UNLINKED[service]);
  realms.refreshAccount(account.id);
}

/** In a window of its own: the page that opened it does the rest, since only that one can show whose it is. */
function popupPage(provider: VisitedService['name'], code: string): Response {
  const message: LinkedMessage = { type: 'qel-linked', provider, code };
  return plainPage(
    200,
    `<p>You can close this window.</p><script>opener?.postMessage(${JSON.stringify(message)}, '*'); close();</script>`,
  );
}

/** Only the account that began it can end it. */
function linkRoute({ name }: VisitedService): Route {
  return route(`POST ${name}/link`, { code: text }, (call) => {
    const isOwn = ({ service, mode }: Return, accountId: number | null) =>
      service === name && mode === 'link' && accountId === call.account.id;
    link(call, name, redeem(call, call.body.code, isOwn).account);
  });
}

export function discordRoutes(discord: VisitedService): Route[] {
  const signIn = (call: Call, { account, ref }: Return) => signInAs(call, { provider: discord.name, ...account, ref });

  return [
    openRoute(
      'POST auth/discord/start',
      {
        mode: v.picklist(['login', 'link']),
        native: v.optional(v.boolean(), false),
        challenge: textOrNone,
        ref: textOrNone,
      },
      (call) => {
        const { mode, native, challenge, ref } = call.body;
        if (native && !challenge) throw new Refusal(400, refusals.invalidRequest);
        if (mode === 'link' && !call.account) throw new Refusal(401, refusals.notAuthenticated);
        const accountId = mode === 'link' ? (call.account?.id ?? null) : null;
        return begin(call, discord, accountId, { challenge: native ? challenge : '', ref });
      },
    ),

    openRoute('GET auth/discord/callback', null, (call) => {
      const { visit, code } = comeBack(call, discord);
      if (visit.challenge) return redirect(`ostravel://discord-login?code=${code}`);
      return visit.mode === 'link' ? popupPage('discord', code) : redirect(code ? `/?discord_code=${code}` : '/');
    }),

    // The page still knows the state that it left with; a stranger who was sent here with a code doesn't.
    openRoute('POST auth/discord/exchange', { code: text, state: text }, (call) => {
      const isOwn = ({ service, mode, challenge, stateHash }: Return) =>
        service === 'discord' && mode === 'login' && !challenge && stateHash === sha256(call.body.state);
      return signIn(call, redeem(call, call.body.code, isOwn));
    }),

    openRoute('POST auth/discord/native/exchange', { code: text, verifier: text }, (call) => {
      const { account, body } = call;
      const isOwn = ({ service, mode, challenge }: Return, accountId: number | null) =>
        service === 'discord' &&
        challenge === sha256Url(body.verifier) &&
        (mode === 'login' || (account !== undefined && accountId === account.id));
      const back = redeem(call, body.code, isOwn);
      if (back.mode === 'login' || !account) return signIn(call, back);
      link(call as SignedInCall, 'discord', back.account);
      // The app takes whatever it is answered here for its session.
      return beginSession(call, account);
    }),

    ...joinRoutes(discord.name),
    linkRoute(discord),

    route('POST discord/unlink', { password: v.optional(text) }, async (call) => {
      const { account, body, store } = call;
      // Without a password of his own it would be his only way in. One that he has is never changed here.
      if (account.passwordHash === null) {
        if (body.password === undefined) throw new Refusal(400, refusals.needsPassword);
        const hash = await hashPassword(soundPassword(body.password), call);
        requireSession(call);
        store.accounts.setPasswordHash(account.id, hash);
      }
      unlink(call, 'discord');
    }),
  ];
}

export function githubRoutes(github: VisitedService): Route[] {
  return [
    route('POST auth/github/start', null, (call) => begin(call, github, call.account.id)),
    openRoute('GET auth/github/callback', null, (call) => popupPage('github', comeBack(call, github).code)),
    linkRoute(github),

    route('GET github/status', null, ({ account, store }): GithubStatus => {
      const { githubLogin, mergedPrs } = store.profiles.of(account.id);
      const linked = githubLogin !== null;
      return { enabled: true, linked, login: githubLogin, devTier: linked ? tierFor(developerTiers, mergedPrs) : 0 };
    }),

    route('POST github/unlink', null, (call) => unlink(call, 'github')),
  ];
}

function redirect(to: string): Response {
  return new Response(null, { status: 303, headers: { Location: to, 'Referrer-Policy': 'no-referrer' } });
}

export interface ProvenService {
  name: 'steam' | 'epic';
  /** The fields of its routes: what the app sends, and what the page is told. */
  proofField: string;
  idField: string;
  /** Null for a proof that the service doesn't know. */
  idOf(proof: string): string | null;
}

export function storefrontRoutes({ name, proofField, idField, idOf }: ProvenService): Route[] {
  return [
    route(`GET ${name}/advert`, null, () => ({ advertise: true })),

    route(`GET ${name}/status`, null, ({ account, store }) => {
      const id = store.accounts.identityOf(account.id, name) ?? null;
      return { enabled: true, linked: id !== null, [idField]: id };
    }),

    route(`POST ${name}/link`, { [proofField]: text }, (call) => {
      const subject = idOf(call.body[proofField]);
      if (!subject) throw new Refusal(400, refusals.verificationFailed);
      link(call, name, { subject, name: '', profile: {} });
    }),

    route(`POST ${name}/unlink`, null, ({ account, store }) => store.accounts.unlinkIdentity(account.id, name)),
  ];
}
