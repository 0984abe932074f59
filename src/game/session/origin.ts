// Where the game's servers are. An origin is scheme, host and port; the empty one is the page's own.
import { packagedOrigin, siteOrigin } from '../settings/siteOrigin';
import type { DesktopBridge } from './desktopBridge';

/** Throws for what is no address, or not one of the web. */
export function normalizeOrigin(text: string): string {
  const trimmed = text.trim().replace(/\/+$/, '');
  if (!trimmed) return '';
  const { protocol, origin } = new URL(trimmed);
  if (protocol !== 'http:' && protocol !== 'https:') throw new Error(`unsupported origin protocol: ${protocol}`);
  return origin;
}

// Outside a build, as under a script, there are no build settings.
export const configuredOrigin = normalizeOrigin(import.meta.env?.VITE_API_ORIGIN ?? '');
export const defaultOrigin = normalizeOrigin(packagedOrigin || (import.meta.env?.VITE_DEFAULT_ORIGIN ?? ''));

export function apiUrl(path: string, origin = ''): string {
  if (/^https?:\/\//.test(path)) return path;
  return (normalizeOrigin(origin) || configuredOrigin || defaultOrigin) + path;
}

/** Where the pages lie that a realm makes for everybody, such as a character's. The game's own may lie elsewhere. */
export const publicPagesOrigin = (origin = ''): string => new URL(apiUrl('/', origin), siteOrigin()).origin;

export function gameSocketUrl(pageProtocol: string, pageHost: string, origin = defaultOrigin): string {
  const server = normalizeOrigin(origin);
  const { protocol, host } = server ? new URL(server) : { protocol: pageProtocol, host: pageHost };
  return `${protocol === 'https:' ? 'wss' : 'ws'}://${host}/ws`;
}

/** What the desktop shell offers its pages; undefined in a browser. */
export function findDesktopBridge(): DesktopBridge | undefined {
  const bridge = Reflect.get(globalThis, 'qelDesktop');
  if (typeof bridge !== 'object' || bridge === null) return undefined;
  const whole = ['openBrowserLogin', 'takeLoginCode', 'onLoginCode'].every(
    (name) => typeof bridge[name] === 'function',
  );
  return whole ? bridge : undefined;
}
