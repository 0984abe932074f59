// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function smoothViewPosition(..._: any[]): any {
  throw new Error('not built: smoothViewPosition');
}
export function smoothLocomotion(..._: any[]): any {
  throw new Error('not built: smoothLocomotion');
}
