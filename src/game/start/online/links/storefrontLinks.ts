// Steam and Epic vouch for a player through the desktop app's shell. The two groups differ in their names only.
import { showWalletNotice } from '../../../../ui/wallets/notice';
import { type TextKey, translate } from '../../../language/translate';
import type { ApiClient } from '../../../session/api/apiClient';
import { localizeApiError } from '../../../session/api/errorText';
import type { DesktopBridge } from '../../../session/desktopBridge';
import { findDesktopBridge } from '../../../session/origin';

/**
 * What sets one storefront apart from the other, so that the functions below can serve both.
 * Members that return undefined do so when the shell lacks the method in question.
 */
interface Storefront {
  name: 'steam' | 'epic';
  idField: 'steamId' | 'epicAccountId';
  linked: TextKey;
  noProof: TextKey;
  status(api: ApiClient): Promise<object>;
  advert(api: ApiClient): Promise<boolean>;
  link(api: ApiClient, proof: string): Promise<unknown>;
  isSupported(bridge: DesktopBridge): Promise<boolean> | undefined;
  /**
   * Gives the function and doesn't call it, so that a shell without the method is told apart from
   * one that was asked and had no proof.
   */
  proof?(bridge: DesktopBridge): (() => Promise<string | null>) | undefined;
  settle(bridge: DesktopBridge): Promise<unknown> | undefined;
  /**
   * Kept on the one object per storefront, so every button or caller shares it.
   */
  busy: boolean;
}

const steam: Storefront = {
  name: 'steam',
  idField: 'steamId',
  linked: 'hudChrome.steam.linked',
  noProof: 'hudChrome.steam.noTicket',
  status: (api) => api.steamStatus(),
  advert: (api) => api.steamAdvert(),
  link: (api, ticket) => api.steamLink(ticket),
  isSupported: (bridge) => bridge.steamLinkSupported?.(),
  // Bound, because attempt calls the function later without the bridge in front of it.
  proof: (bridge) => bridge.steamLinkTicket?.bind(bridge),
  settle: (bridge) => bridge.steamLinkSettled?.(),
  busy: false,
};

const epic: Storefront = {
  name: 'epic',
  idField: 'epicAccountId',
  linked: 'hudChrome.epic.linked',
  noProof: 'hudChrome.epic.noProof',
  status: (api) => api.epicStatus(),
  advert: (api) => api.epicAdvert(),
  link: (api, proof) => api.epicLink(proof),
  isSupported: (bridge) => bridge.epicLinkSupported?.(),
  proof: (bridge) => bridge.epicLinkProof?.bind(bridge),
  settle: (bridge) => bridge.epicLinkSettled?.(),
  busy: false,
};

/**
 * No bridge, a missing method and a false answer all come out as false, since nothing but true
 * passes the comparison.
 */
async function canProve(store: Storefront): Promise<boolean> {
  const bridge = findDesktopBridge();
  return (bridge && (await store.isSupported(bridge))) === true;
}

/**
 * Draws one group from the realm's word. It stays hidden without a session, without the realm's
 * advert, or when the status fails to load or isn't enabled. A failing advert is passed on to the
 * caller.
 */
async function sync(store: Storefront, api: ApiClient): Promise<void> {
  const { name } = store;
  const group = document.getElementById(`cs-${name}-group`);
  if (!group) return;
  const hide = () => {
    group.hidden = true;
  };
  if (!api.token || !(await store.advert(api))) return hide();
  const status = await store.status(api).catch((error): null => {
    console.error(`[${name}] could not load status`, error);
    return null;
  });
  if (!status || Reflect.get(status, 'enabled') !== true) return hide();

  group.hidden = false;
  // The status is typed as a plain object because the id's field differs between the two, hence
  // Reflect. A value that isn't exactly true counts as not linked.
  const linked = Reflect.get(status, 'linked') === true;
  const id = Reflect.get(status, store.idField);
  const part = (partId: string) => group.querySelector<HTMLElement>(`#${partId}`);
  const line = part(`${name}-status`);
  if (line) {
    line.hidden = !linked;
    if (linked) line.textContent = translate(store.linked, { id: typeof id === 'string' ? id : '' });
  }
  const provable = await canProve(store);
  const [link, unlink] = [part(`btn-${name}-link`), part(`btn-${name}-unlink`)];
  // Linking takes a shell that can prove the player; unlinking takes none. An account linked in
  // the desktop app can thus be unlinked in a plain browser.
  if (link) link.hidden = linked || !provable;
  if (unlink) unlink.hidden = !linked;
}

/**
 * Asks the shell for a proof, sends it to the realm and redraws the group. Each way of failing
 * ends here in a notice, or silently where the shell can't prove anything.
 */
async function attempt(store: Storefront, api: ApiClient): Promise<void> {
  const bridge = findDesktopBridge();
  const askForProof = bridge && store.proof?.(bridge);
  if (!askForProof || !(await canProve(store))) return;
  // A rejected request counts as no proof, the same as null or an empty text.
  const proof = await askForProof().catch(() => null);
  if (!proof) return showWalletNotice(translate(store.noProof));
  try {
    await store.link(api, proof);
  } catch (error) {
    // The group is drawn anew before the notice, so that the buttons show what the realm now holds
    // even after a refusal.
    await sync(store, api).catch(() => {});
    return showWalletNotice(localizeApiError(error));
  }
  void sync(store, api).catch(() => {});
}

async function linkAccount(store: Storefront, api: ApiClient): Promise<void> {
  // Nothing is awaited between this check and the next line, so of two quick clicks the second
  // always finds the flag set.
  if (store.busy) return;
  store.busy = true;
  try {
    await attempt(store, api);
  } finally {
    store.busy = false;
    // The shell keeps a proof alive until it hears that nobody needs it.
    const bridge = findDesktopBridge();
    // Runs after a failure or a missing proof as well. A shell without the method gives undefined,
    // which the second question mark passes over.
    if (bridge) void store.settle(bridge)?.catch(() => {});
  }
}

async function unlinkAccount(store: Storefront, api: ApiClient): Promise<void> {
  // A refusal becomes a notice and doesn't stop the redraw, so the group shows the true state
  // either way.
  await api.call('POST', `${store.name}/unlink`, {}).catch((error) => showWalletNotice(localizeApiError(error)));
  await sync(store, api);
}

export const syncSteamLink = (api: ApiClient): Promise<void> => sync(steam, api);
export const syncEpicLink = (api: ApiClient): Promise<void> => sync(epic, api);
export const linkSteamAccount = (api: ApiClient): Promise<void> => linkAccount(steam, api);
export const linkEpicAccount = (api: ApiClient): Promise<void> => linkAccount(epic, api);
export const unlinkSteamAccount = (api: ApiClient): Promise<void> => unlinkAccount(steam, api);
export const unlinkEpicAccount = (api: ApiClient): Promise<void> => unlinkAccount(epic, api);
