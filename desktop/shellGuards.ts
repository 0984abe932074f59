// What pages may load, open and ask for. Every test refuses what it can't make out.
import { createHash } from 'node:crypto';
import { CSP_ORIGINS, EMBEDDED_SUBFRAME_ORIGINS, type OutsideOrigins } from './outsideOrigins';
import type { KeyPress, SendingFrame, ShellPlatform } from './platform';
import type { Fields } from './records';

/** Not the standard serialisation, in which the origins of all private schemes read "null". */
export function deriveOrigin(url: unknown): string | null {
  if (typeof url !== 'string' || !URL.canParse(url)) return null;
  const { protocol, host } = new URL(url);
  return host ? `${protocol}//${host}` : null;
}

export function originAllowed(url: unknown, allowed: ReadonlySet<string>): boolean {
  const origin = deriveOrigin(url);
  return origin !== null && allowed.has(origin);
}

/** Where the window may go, and whose messages count. */
export function appNavigationOrigins(appOrigin: string, devServerUrl: string | null): ReadonlySet<string> {
  const devOrigin = deriveOrigin(devServerUrl);
  return new Set(devOrigin ? [appOrigin, devOrigin] : [appOrigin]);
}

export function navigationAllowed(
  url: unknown,
  isMainFrame: boolean,
  topOrigins: ReadonlySet<string>,
  subframeOrigins: readonly string[] = EMBEDDED_SUBFRAME_ORIGINS,
): boolean {
  return originAllowed(url, topOrigins) || (!isMainFrame && originAllowed(url, new Set(subframeOrigins)));
}

export function isTrustedSender(frame: SendingFrame, allowed: ReadonlySet<string>): boolean {
  try {
    if (!frame) return false;
    const { origin, url } = frame;
    return (typeof origin === 'string' && allowed.has(origin)) || originAllowed(url, allowed);
  } catch {
    // A frame that has just been taken away answers no question.
    return false;
  }
}

/** The page's inline scripts, as its policy names them. */
export function extractInlineScriptHashes(page: string): string[] {
  return [...page.matchAll(/<script\b([^>]*)>([\s\S]*?)<\/script>/gi)]
    .filter(([, attributes, body]) => body !== '' && !/\bsrc\s*=/i.test(attributes))
    .map(([, , body]) => `sha256-${createHash('sha256').update(body, 'utf8').digest('base64')}`);
}

export function deriveWebSocketOrigin(apiOrigin: string): string | null {
  if (!URL.canParse(apiOrigin)) return null;
  const { protocol, host } = new URL(apiOrigin);
  if (protocol !== 'http:' && protocol !== 'https:') return null;
  return `${protocol === 'https:' ? 'wss' : 'ws'}://${host}`;
}

export function buildContentSecurityPolicy(
  apiOrigin: string,
  scriptHashes: readonly string[] = [],
  outside: OutsideOrigins = CSP_ORIGINS,
): string {
  const hashes = scriptHashes.map((hash) => `'${hash}'`);
  const socketOrigin = deriveWebSocketOrigin(apiOrigin) ?? '';
  const directives = [
    ["default-src 'self'"],
    // WebAssembly for the decoders of models and textures, and no other way to turn text into code.
    ["script-src 'self' 'wasm-unsafe-eval'", ...hashes, ...outside.botChallenge, ...outside.scripts],
    ["connect-src 'self' blob:", apiOrigin, socketOrigin, 'wss:', ...outside.connections],
    ["img-src 'self' data: blob:", apiOrigin, ...outside.images],
    ["style-src 'self' 'unsafe-inline'", ...outside.fontStyles],
    ["font-src 'self'", ...outside.fontFiles],
    ["worker-src 'self' blob:"],
    ['frame-src', ...outside.botChallenge, ...outside.walletFrames],
    ["object-src 'none'"],
    ["base-uri 'none'"],
    ["frame-ancestors 'none'"],
  ];
  return directives.map((parts) => parts.filter(Boolean).join(' ')).join('; ');
}

/** A copy, since the answers of the file loader can't be changed. */
export function withCspHeader(response: Response, policy: string): Response {
  const { body, status, statusText } = response;
  const headers = new Headers(response.headers);
  headers.set('Content-Security-Policy', policy);
  return new Response(body, { status, statusText, headers });
}

export const ALLOWED_PERMISSIONS: ReadonlySet<string> = new Set(['pointerLock', 'fullscreen']);

export function lockDownPermissions(platform: ShellPlatform): void {
  platform.guardPermissions(
    (permission) => ALLOWED_PERMISSIONS.has(permission),
    () => false,
  );
}

/** F12, or the I of either system's usual chord: no menu offers the tools on Windows and Linux. */
export function isDevToolsToggleShortcut(press?: KeyPress | null): boolean {
  if (press?.type !== 'keyDown') return false;
  const { key, code, control, shift, alt, meta } = press;
  if (key === 'F12' || code === 'F12') return true;
  // On a Mac the Option key turns the letter into an accent, but the key stays where it is.
  if (code !== 'KeyI' && key?.toLowerCase() !== 'i') return false;
  return Boolean((meta && alt) || (control && shift));
}

/** Meaningless before the graphics process has reported: until then everything reads as disabled. */
export function isSoftwareRenderer(features?: Fields | null): boolean {
  return /software|disabled/i.test(`${features?.webgl ?? ''} ${features?.webgl2 ?? ''}`);
}
