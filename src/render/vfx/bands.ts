// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function drawCcBand(..._: any[]): any {
  throw new Error('not built: drawCcBand');
}
export function drawWindup(..._: any[]): any {
  throw new Error('not built: drawWindup');
}
export function drawOrbit(..._: any[]): any {
  throw new Error('not built: drawOrbit');
}
