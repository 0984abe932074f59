// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function stepSwimming(..._: any[]): any {
  throw new Error('not built: stepSwimming');
}
export function isSwimming(..._: any[]): any {
  throw new Error('not built: isSwimming');
}
export function updateDrowning(..._: any[]): any {
  throw new Error('not built: updateDrowning');
}
export function updateFatigue(..._: any[]): any {
  throw new Error('not built: updateFatigue');
}
