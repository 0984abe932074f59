// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function playEventSfx(..._: any[]): any {
  throw new Error('not built: playEventSfx');
}
export function reconcileSfx(..._: any[]): any {
  throw new Error('not built: reconcileSfx');
}
export function sweepMobIdleBarks(..._: any[]): any {
  throw new Error('not built: sweepMobIdleBarks');
}
