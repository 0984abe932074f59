// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function buildStanceBar(..._: any[]): any {
  throw new Error('not built: buildStanceBar');
}
export function maybeRestoreActionBarLayout(..._: any[]): any {
  throw new Error('not built: maybeRestoreActionBarLayout');
}
