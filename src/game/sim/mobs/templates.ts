// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function mobTemplateOf(..._: any[]): any {
  throw new Error('not built: mobTemplateOf');
}
export function mobTemplateSwims(..._: any[]): any {
  throw new Error('not built: mobTemplateSwims');
}
export function mobTemplatePhases(..._: any[]): any {
  throw new Error('not built: mobTemplatePhases');
}
export function rollSpawnLevel(..._: any[]): any {
  throw new Error('not built: rollSpawnLevel');
}
export function mobRangeProfile(..._: any[]): any {
  throw new Error('not built: mobRangeProfile');
}
