// On a phone a wallet is an app of its own. The page opens it by a link that carries a sealed request, and the app opens
// the page at /wallet-return.html with the sealed answer.
import { base58 } from '@scure/base';
import { isRecord } from '../../content/shared/records';
import { read, readRecord, remove, writeJson } from '../../settings/storage';
import { pendingKey, REQUEST_PARAMETER, responseKey, sessionKey } from './phoneStorage';
import {
  bytesOfBase64,
  bytesOfText,
  Listeners,
  NO_WALLET_MESSAGE,
  SOLANA_MAINNET,
  type WalletClient,
  WalletConnectionCancelled,
} from './walletClient';

const ANSWER_TIMEOUT_MS = 120_000;
const POLL_MS = 300;
/** What the wallets send when the player says no. */
const DECLINED = '4001';
const NONCE_BYTES = 24;

export type PhoneProvider = 'phantom' | 'solflare';

interface ProviderFacts {
  name: string;
  base: string;
  keyParameter: string;
}

const hostOf = (configured: string | undefined, usual: string): string => (configured || usual).replace(/\/+$/, '');

export const phoneProviders: Record<PhoneProvider, ProviderFacts> = {
  phantom: {
    name: 'Phantom',
    base: `${hostOf(import.meta.env?.VITE_PHANTOM_LINKS, 'https://phantom.app')}/ul/v1`,
    keyParameter: 'phantom_encryption_public_key',
  },
  solflare: {
    name: 'Solflare',
    base: `${hostOf(import.meta.env?.VITE_SOLFLARE_LINKS, 'https://solflare.com')}/ul/v1`,
    keyParameter: 'solflare_encryption_public_key',
  },
};

type Method = 'connect' | 'signMessage' | 'signAndSendTransaction';

export interface WalletLaunch {
  provider: PhoneProvider;
  walletName: string;
  returnTarget: 'browser' | 'standalone';
  url: string;
  /** Aborted once no answer is waited for. */
  signal?: AbortSignal;
}

/** Resolves once the wallet app was opened. */
export type WalletOpener = (launch: WalletLaunch) => Promise<unknown>;

interface StoredSession {
  address: string;
  session: string;
  dappPublicKey: string;
  sharedSecret: string;
}

export interface PhoneWalletState {
  address: string | null;
  chain: string | null;
}

// The waiting page has no use for the library until it asks for something.
const loadBox = async () => (await import('tweetnacl')).default;
type Box = Awaited<ReturnType<typeof loadBox>>;

function storedSession(provider: PhoneProvider): StoredSession | null {
  const { address, session, dappPublicKey, sharedSecret } = readRecord(sessionKey(provider)) ?? {};
  const texts = [address, session, dappPublicKey, sharedSecret];
  if (!texts.every((text) => typeof text === 'string' && text)) return null;
  return { address, session, dappPublicKey, sharedSecret } as StoredSession;
}

function stateOf(provider: PhoneProvider): PhoneWalletState {
  const address = storedSession(provider)?.address ?? null;
  return { address, chain: address && SOLANA_MAINNET };
}

function fieldOf(fields: Record<string, unknown>, name: string): string {
  const value = fields[name];
  if (typeof value !== 'string' || !value) throw new Error(`wallet response is missing ${name}`);
  return value;
}

function throwRefusal(answer: URLSearchParams): void {
  const code = answer.get('errorCode');
  if (code === null) return;
  const message = answer.get('errorMessage') || 'wallet request was rejected';
  throw code === DECLINED ? new WalletConnectionCancelled(message) : new Error(message);
}

function openAnswer(box: Box, answer: URLSearchParams, sharedSecret: Uint8Array): Record<string, unknown> {
  const fields = Object.fromEntries(answer);
  const [nonce, data] = [fieldOf(fields, 'nonce'), fieldOf(fields, 'data')];
  let plain: Uint8Array | null = null;
  try {
    plain = box.box.open.after(base58.decode(data), base58.decode(nonce), sharedSecret);
  } catch {
    // No base58, or a nonce of another length: as unreadable as a wrong key.
  }
  if (!plain) throw new Error('wallet response could not be decrypted');
  let content: unknown;
  try {
    content = JSON.parse(new TextDecoder().decode(plain));
  } catch {
    // Refused below.
  }
  if (!isRecord(content)) throw new Error('wallet response is invalid');
  return content;
}

function newRequestId(): string {
  // Only a secure page has the first.
  return globalThis.crypto.randomUUID?.() ?? `${Date.now()}-${Math.random().toString(36).slice(2)}`;
}

/** Waits for what the return page stores under the request's name. */
function awaitResponse(request: string): { response: Promise<string>; stop(): void } {
  const key = responseKey(request);
  let stop = () => {};
  const response = new Promise<string>((resolve, reject) => {
    const take = (text: string | null) => {
      if (text === null) return;
      stop();
      resolve(text);
    };
    const onStorage = (event: StorageEvent) => event.key === key && take(event.newValue);
    const poll = setInterval(() => take(read(key)), POLL_MS);
    const giveUp = setTimeout(() => {
      stop();
      reject(new Error('wallet app did not return in time'));
    }, ANSWER_TIMEOUT_MS);
    addEventListener('storage', onStorage);
    stop = () => {
      clearInterval(poll);
      clearTimeout(giveUp);
      removeEventListener('storage', onStorage);
    };
    take(read(key));
  });
  return { response, stop: () => stop() };
}

const openInNewTab: WalletOpener = async ({ url }) => {
  open(url, '_blank', 'noopener,noreferrer');
  return 'opened';
};

async function ask(
  provider: PhoneProvider,
  method: Method,
  parameters: (redirect: string) => Record<string, string>,
  opener: WalletOpener,
): Promise<URLSearchParams> {
  const { name, base } = phoneProviders[provider];
  const request = newRequestId();
  const redirect = `${location.origin}/wallet-return.html?${new URLSearchParams({ [REQUEST_PARAMETER]: request })}`;
  writeJson(pendingKey(request), { provider, method, returnUrl: location.href, createdAt: Date.now() });
  const { response, stop } = awaitResponse(request);
  const over = new AbortController();
  try {
    const url = `${base}/${method}?${new URLSearchParams(parameters(redirect))}`;
    // The answer may be there before the opener has said that it opened.
    const opened = opener({ provider, walletName: name, returnTarget: 'browser', url, signal: over.signal });
    const answer = new URLSearchParams(await Promise.race([response, opened.then(() => response)]));
    throwRefusal(answer);
    return answer;
  } finally {
    over.abort();
    stop();
    remove(responseKey(request));
    remove(pendingKey(request));
  }
}

export function createMobileWalletClient(
  provider: PhoneProvider,
  opener: WalletOpener = openInNewTab,
): WalletClient & { current(): PhoneWalletState } {
  const listeners = new Listeners<PhoneWalletState>();
  const announce = (): PhoneWalletState => {
    const state = stateOf(provider);
    listeners.tell(state);
    return state;
  };

  async function connect(): Promise<PhoneWalletState> {
    if (storedSession(provider)) return stateOf(provider);
    const nacl = await loadBox();
    const own = nacl.box.keyPair();
    const dappPublicKey = base58.encode(own.publicKey);
    const parameters = (redirect: string) => ({
      app_url: location.origin,
      dapp_encryption_public_key: dappPublicKey,
      redirect_link: redirect,
      cluster: 'mainnet-beta',
    });
    const answer = await ask(provider, 'connect', parameters, opener);
    const walletKey = fieldOf(Object.fromEntries(answer), phoneProviders[provider].keyParameter);
    const sharedSecret = nacl.box.before(base58.decode(walletKey), own.secretKey);
    const content = openAnswer(nacl, answer, sharedSecret);
    const stored: StoredSession = {
      address: fieldOf(content, 'public_key'),
      session: fieldOf(content, 'session'),
      dappPublicKey,
      sharedSecret: base58.encode(sharedSecret),
    };
    writeJson(sessionKey(provider), stored);
    return announce();
  }

  async function sign(method: Method, payload: object): Promise<string> {
    const stored = storedSession(provider);
    if (!stored) throw new Error(NO_WALLET_MESSAGE);
    const nacl = await loadBox();
    const sharedSecret = base58.decode(stored.sharedSecret);
    const nonce = nacl.randomBytes(NONCE_BYTES);
    const content = bytesOfText(JSON.stringify({ ...payload, session: stored.session }));
    const parameters = (redirect: string) => ({
      dapp_encryption_public_key: stored.dappPublicKey,
      nonce: base58.encode(nonce),
      redirect_link: redirect,
      payload: base58.encode(nacl.box.after(content, nonce, sharedSecret)),
    });
    const answer = await ask(provider, method, parameters, opener);
    return fieldOf(openAnswer(nacl, answer, sharedSecret), 'signature');
  }

  return {
    current: () => stateOf(provider),
    connect,
    async disconnect() {
      remove(sessionKey(provider));
      announce();
    },
    signMessageBase58: (text) => sign('signMessage', { message: base58.encode(bytesOfText(text)), display: 'utf8' }),
    signAndSendTransactionBase64: (transaction) =>
      sign('signAndSendTransaction', {
        transaction: base58.encode(bytesOfBase64(transaction)),
        sendOptions: { preflightCommitment: 'confirmed' },
      }),
    onChange: listeners.add,
  };
}
