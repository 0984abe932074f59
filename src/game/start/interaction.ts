// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function resolveInteraction(..._: any[]): any {
  throw new Error('not built: resolveInteraction');
}
export function resolveClickInteraction(..._: any[]): any {
  throw new Error('not built: resolveClickInteraction');
}
export function createInteractionController(..._: any[]): any {
  throw new Error('not built: createInteractionController');
}
