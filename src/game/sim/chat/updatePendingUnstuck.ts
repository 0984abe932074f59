// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updatePendingUnstuck(..._: any[]): any {
  throw new Error('not built: updatePendingUnstuck');
}
