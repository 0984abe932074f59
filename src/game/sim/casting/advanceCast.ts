// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function advanceCast(..._: any[]): any {
  throw new Error('not built: advanceCast');
}
export function stopCast(..._: any[]): any {
  throw new Error('not built: stopCast');
}
export function releaseEmpoweredCast(..._: any[]): any {
  throw new Error('not built: releaseEmpoweredCast');
}
export function cancelProfessionCast(..._: any[]): any {
  throw new Error('not built: cancelProfessionCast');
}
export function playerGcdFor(..._: any[]): any {
  throw new Error('not built: playerGcdFor');
}
