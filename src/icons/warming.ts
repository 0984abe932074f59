// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function requestIcon(..._: any[]): any {
  throw new Error('not built: requestIcon');
}
export function warmIcon(..._: any[]): any {
  throw new Error('not built: warmIcon');
}
export function runWarmQueue(..._: any[]): any {
  throw new Error('not built: runWarmQueue');
}
