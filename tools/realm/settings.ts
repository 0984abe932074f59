import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { normalizeOrigin } from '../../src/game/session/origin';
import { networkAddress } from './callerAddress';
import { DEFAULT_DATA_FOLDER, DEFAULT_REALM_PORT } from './defaults';

export interface RealmSettings {
  /** The address to bind to. */
  host: string;
  /** 0 for any that is free. */
  port: number;
  /** The folder of the database and the mail. */
  data: string;
  name: string;
  /** Players in the world at most. */
  cap: number;
  /** The origin under which players reach it, where that isn't the one it is bound to; else empty. */
  publicUrl: string;
  allowedOrigins: string[];
  /** Addresses of the proxies before it, which are believed when they say who is calling. */
  proxies: string[];
  devCommands: boolean;
  standIns: boolean;
}

export const defaultSettings: Readonly<RealmSettings> = {
  host: '127.0.0.1',
  port: DEFAULT_REALM_PORT,
  data: resolve(DEFAULT_DATA_FOLDER),
  name: 'Eastbrook',
  cap: 200,
  publicUrl: '',
  allowedOrigins: [],
  proxies: [],
  devCommands: false,
  standIns: false,
};

export const SWITCHES_HELP = `  --host <address>         bind to this, not to loopback; 0.0.0.0 opens the realm to your network
  --port <number>          ${defaultSettings.port}; under npm start, the dev server's
  --data <folder>          ${DEFAULT_DATA_FOLDER}
  --name <name>            ${defaultSettings.name}
  --cap <players>          ${defaultSettings.cap}
  --public-url <origin>    where players reach it, if not by an address: for the links in mails and behind a proxy
  --allow-origin <origin>  a page from elsewhere that may use it; may be given again
  --proxy <address>        a proxy before it, which says from where each player calls; may be given again
  --dev-commands           developer commands, for administrators
  --stand-ins              pretend outside services, with which anybody can be anybody`;

/** A host's name or address, as in a URL or bare. */
export function isLoopback(host: string): boolean {
  return /^(localhost|127(\.\d{1,3}){3}|::1|\[::1\])$/i.test(host);
}

function wholeNumber(name: string, typed: string, least: number, most: number): number {
  const value = /^\d+$/.test(typed) ? Number(typed) : Number.NaN;
  if (value >= least && value <= most) return value;
  throw new Error(`--${name} takes a whole number from ${least} to ${most}.`);
}

function addressOfProxy(typed: string): string {
  const address = networkAddress(typed);
  if (!address) throw new Error('--proxy takes the address that the proxy calls from, such as 127.0.0.1.');
  return address;
}

/** A name alone is no origin, and one with a port behind it would be read as a scheme. */
function originIn(name: string, typed: string): string {
  try {
    return normalizeOrigin(typed);
  } catch {
    throw new Error(`--${name} takes a whole address, such as https://play.example.org.`);
  }
}

const TEXT = { type: 'string' } as const;
const FLAG = { type: 'boolean' } as const;
const SWITCHES = {
  host: TEXT,
  port: TEXT,
  data: TEXT,
  name: TEXT,
  cap: TEXT,
  'public-url': TEXT,
  'allow-origin': { type: 'string', multiple: true },
  proxy: { type: 'string', multiple: true },
  'dev-commands': FLAG,
  'stand-ins': FLAG,
} as const;

/** The words of a command line, and the settings that its switches give. Throws for one that makes no sense. */
export function parseCommandLine(args: string[]): { words: string[]; given: Partial<RealmSettings> } {
  const { values, positionals } = parseArgs({ args, allowPositionals: true, options: SWITCHES });
  const { host, port, data, name, cap, 'public-url': publicUrl, 'allow-origin': origins, proxy: proxies } = values;
  const given: Partial<RealmSettings> = {
    ...(host && { host }),
    ...(port && { port: wholeNumber('port', port, 0, 65_535) }),
    ...(data && { data: resolve(data) }),
    ...(name && { name }),
    ...(cap && { cap: wholeNumber('cap', cap, 1, 10_000) }),
    ...(publicUrl && { publicUrl: originIn('public-url', publicUrl) }),
    ...(origins && { allowedOrigins: origins.map((typed) => originIn('allow-origin', typed)) }),
    ...(proxies && { proxies: proxies.map(addressOfProxy) }),
    ...(values['dev-commands'] && { devCommands: true }),
    ...(values['stand-ins'] && { standIns: true }),
  };
  return { words: positionals, given };
}

/** Names that npm's own settings may hold for something else, or a script around this one. */
const COMMON_NAMES = ['host', 'port', 'name'];

/**
 * Without a `--` before them npm takes switches for its own, and hands on no more than their values: those are `strays` beside the
 * `words` of a command. The hint says what to type instead; `areOurs` is false where they may never have been meant for a realm.
 */
export function switchesKeptByNpm(
  words: readonly string[],
  strays: readonly string[],
  env = process.env,
): { hint: string; areOurs: boolean } | undefined {
  const kept = Object.entries(SWITCHES).flatMap(([name, { type }]) => {
    const value = env[`npm_config_${name.replaceAll('-', '_')}`];
    // npm has one of that name.
    if (!value || name === 'proxy') return [];
    const isOurs = value === 'true' || !COMMON_NAMES.includes(name);
    if (type === 'boolean') return { typed: `--${name}`, isOurs };
    const fitting = value === 'true' ? strays.filter((word) => /^\d+$/.test(word) === (name === 'port')) : [value];
    const isPlain = fitting.length === 1 && !/\s/.test(fitting[0]);
    return { typed: `--${name} ${isPlain ? fitting[0] : '…'}`, isOurs };
  });
  if (kept.length === 0) return undefined;
  const scripts: Record<string, string> = { start: 'npm start --', serve: 'npm run serve --' };
  const script = scripts[env.npm_lifecycle_event ?? ''] ?? ['npm run realm --', ...words].join(' ');
  const command = [script, ...kept.map(({ typed }) => typed)].join(' ');
  return {
    hint: `npm keeps switches for itself unless a -- stands before them. Like this they reach the realm:\n\n${command}`,
    areOurs: kept.some(({ isOurs }) => isOurs),
  };
}
