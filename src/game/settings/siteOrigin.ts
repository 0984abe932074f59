/** The desktop app's packaging writes its server into each page, so that one build of the game serves every server. */
export const packagedOrigin: string =
  globalThis.document?.querySelector<HTMLMetaElement>('meta[name=api-origin]')?.content ?? '';

/** Where everybody finds the game. What is shared, or opened in another window, must lead there, and not into the app. */
export function siteOrigin(): string {
  return packagedOrigin || location.origin;
}

const LOOPBACK = new Set(['localhost', '127.0.0.1', '[::1]']);

/** Whether a page comes from the very machine that shows it. */
export const isLoopback = (hostname: string): boolean => LOOPBACK.has(hostname);

/** In a tab of its own: a running game is never left. */
export function openWiki(): void {
  open(`${siteOrigin()}/wiki`, '_blank', 'noopener');
}
