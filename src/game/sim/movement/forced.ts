// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function applyKnockback(..._: any[]): any {
  throw new Error('not built: applyKnockback');
}
export function pullTargets(..._: any[]): any {
  throw new Error('not built: pullTargets');
}
export function updatePullAura(..._: any[]): any {
  throw new Error('not built: updatePullAura');
}
export function traceLeapPath(..._: any[]): any {
  throw new Error('not built: traceLeapPath');
}
export function updateLeap(..._: any[]): any {
  throw new Error('not built: updateLeap');
}
