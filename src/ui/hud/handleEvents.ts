// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// what the HUD does at each kind of event
export function handleEvents(..._: any[]): any {
  throw new Error('not built: handleEvents');
}
