// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// slash commands and readouts
export function chat(..._: any[]): any {
  throw new Error('not built: chat');
}
