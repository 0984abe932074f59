// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function openContextMenu(..._: any[]): any {
  throw new Error('not built: openContextMenu');
}
export function openSelfContextMenu(..._: any[]): any {
  throw new Error('not built: openSelfContextMenu');
}
