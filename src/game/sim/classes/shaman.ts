// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function triggerStoneward(..._: any[]): any {
  throw new Error('not built: triggerStoneward');
}
export function applyGroupHaste(..._: any[]): any {
  throw new Error('not built: applyGroupHaste');
}
