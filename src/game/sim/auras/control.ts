// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function isStunned(..._: any[]): any {
  throw new Error('not built: isStunned');
}
export function isRooted(..._: any[]): any {
  throw new Error('not built: isRooted');
}
export function applyRootAura(..._: any[]): any {
  throw new Error('not built: applyRootAura');
}
export function diminishedControlDuration(..._: any[]): any {
  throw new Error('not built: diminishedControlDuration');
}
