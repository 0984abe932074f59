// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function listCommissionOrders(..._: any[]): any {
  return null;
}
export function bumpCommissionOrderBoardRev(..._: any[]): any {
  return null;
}
