// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function setItemLocked(..._: any[]): any {
  throw new Error('not built: setItemLocked');
}
export function unbindItem(..._: any[]): any {
  throw new Error('not built: unbindItem');
}
export function sanitizeInstancePayload(..._: any[]): any {
  throw new Error('not built: sanitizeInstancePayload');
}
