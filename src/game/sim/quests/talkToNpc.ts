// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function talkToNpc(..._: any[]): any {
  throw new Error('not built: talkToNpc');
}
