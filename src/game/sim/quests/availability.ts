// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function questAvailability(..._: any[]): any {
  throw new Error('not built: questAvailability');
}
export function checkQuestReady(..._: any[]): any {
  throw new Error('not built: checkQuestReady');
}
