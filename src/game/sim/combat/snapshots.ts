// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function snapshotCooldowns(..._: any[]): any {
  throw new Error('not built: snapshotCooldowns');
}
export function restoreCooldownSnapshot(..._: any[]): any {
  throw new Error('not built: restoreCooldownSnapshot');
}
export function restoreMatchSnapshot(..._: any[]): any {
  throw new Error('not built: restoreMatchSnapshot');
}
