// The packaged pages, under an origin of their own.
import { readFileSync, statSync } from 'node:fs';
import { extname, isAbsolute, join, normalize, relative } from 'node:path';
import { rangeContentType, rangedFileResponse } from './mediaRange';
import type { SchemePrivileges, ShellPlatform } from './platform';
import { buildContentSecurityPolicy, extractInlineScriptHashes, withCspHeader } from './shellGuards';

export const APP_SCHEME = 'app';

export const APP_SCHEME_PRIVILEGES: SchemePrivileges = {
  standard: true,
  secure: true,
  supportFetchAPI: true,
  corsEnabled: true,
  codeCache: true,
};

export function fileInside(folder: string, path: string): boolean {
  // For /p/dist and /p/secret.json this gives ../secret.json. On Windows a path on another drive
  // comes back absolute, hence the second test below.
  const way = relative(folder, path);
  return way === '' || !(way.startsWith('..') || isAbsolute(way));
}

/**
 * Without a readable index.html the handler can still be made; its policy then names no inline
 * script.
 */
function inlineScriptHashes(pageFolder: string): string[] {
  try {
    return extractInlineScriptHashes(readFileSync(join(pageFolder, 'index.html'), 'utf8'));
  } catch {
    return [];
  }
}

function kindOf(path: string): 'file' | 'other' | 'missing' {
  try {
    return statSync(path).isFile() ? 'file' : 'other';
  } catch {
    // A path that stat refuses, such as one with a null byte, counts as missing too.
    return 'missing';
  }
}

/** The file for a path of the page's address; null where there is none for it in the folder. */
function findFile(pageFolder: string, urlPath: string): string | null {
  // Decoding can bring in new separators: ..%2fsecret.json becomes ../secret.json here. The check
  // of the folder must therefore come after it. A broken escape throws, which rejects the request.
  const path = urlPath === '/' ? '/index.html' : decodeURIComponent(urlPath);
  const candidate = normalize(join(pageFolder, path));
  if (!fileInside(pageFolder, candidate)) return null;
  const kind = kindOf(candidate);
  if (kind === 'file') return candidate;
  // A missing picture must answer 404, not the page's HTML, so only paths without an extension go
  // on to the index.
  if (kind === 'other' || extname(candidate)) return null;
  // The game's one page knows by itself what such an address means.
  const index = join(pageFolder, 'index.html');
  return kindOf(index) === 'file' ? index : null;
}

export function createAppProtocolHandler(
  pageFolder: string,
  apiOrigin: string,
  fetchFile: (file: string) => Promise<Response>,
): (request: Request) => Promise<Response> {
  // Made once per handler, so a later change to the inline scripts of index.html would not match
  // these hashes.
  const policy = buildContentSecurityPolicy(apiOrigin, inlineScriptHashes(pageFolder));
  const policyHeader = { 'Content-Security-Policy': policy };
  return async (request) => {
    const file = findFile(pageFolder, new URL(request.url).pathname);
    if (!file) return new Response('not found', { status: 404, headers: policyHeader });
    const range = request.headers.get('Range');
    // Null means that the range is to be ignored, and the whole file follows; a 416 is a response
    // and returns here.
    const part = range ? await rangedFileResponse(file, range, policyHeader) : null;
    if (part) return part;
    const whole = withCspHeader(await fetchFile(file), policy);
    if (rangeContentType(file)) whole.headers.set('Accept-Ranges', 'bytes');
    return whole;
  };
}

export function registerAppProtocol(platform: ShellPlatform, apiOrigin: string): void {
  const pageFolder = join(platform.appFolder, 'dist');
  // fetchFile is passed on detached from the platform, so it must work without its this.
  platform.serveScheme(APP_SCHEME, createAppProtocolHandler(pageFolder, apiOrigin, platform.fetchFile));
}
