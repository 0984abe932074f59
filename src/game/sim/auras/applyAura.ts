// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function applyAura(..._: any[]): any {
  throw new Error('not built: applyAura');
}
export function cancelAura(..._: any[]): any {
  throw new Error('not built: cancelAura');
}
export function clearAurasFromSource(..._: any[]): any {
  throw new Error('not built: clearAurasFromSource');
}
