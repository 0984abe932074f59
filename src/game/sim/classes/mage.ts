// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function tryCauterize(..._: any[]): any {
  throw new Error('not built: tryCauterize');
}
export function applyGroupTemporalEcho(..._: any[]): any {
  throw new Error('not built: applyGroupTemporalEcho');
}
export function updateFrozenOrbs(..._: any[]): any {
  throw new Error('not built: updateFrozenOrbs');
}
