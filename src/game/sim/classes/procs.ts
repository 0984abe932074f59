// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function runCastProcHooks(..._: any[]): any {
  throw new Error('not built: runCastProcHooks');
}
export function reflectThorns(..._: any[]): any {
  throw new Error('not built: reflectThorns');
}
