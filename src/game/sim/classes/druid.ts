// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function runDruidCastHooks(..._: any[]): any {
  throw new Error('not built: runDruidCastHooks');
}
export function pulseNaturesFury(..._: any[]): any {
  throw new Error('not built: pulseNaturesFury');
}
