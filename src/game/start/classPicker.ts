// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function buildClassButtons(..._: any[]): any {
  throw new Error('not built: buildClassButtons');
}
export function refreshPanelPreview(..._: any[]): any {
  throw new Error('not built: refreshPanelPreview');
}
