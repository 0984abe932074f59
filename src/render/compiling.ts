// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function compileGate(..._: any[]): any {
  throw new Error('not built: compileGate');
}
export function attachGated(..._: any[]): any {
  throw new Error('not built: attachGated');
}
export function prewarmZoneAt(..._: any[]): any {
  throw new Error('not built: prewarmZoneAt');
}
