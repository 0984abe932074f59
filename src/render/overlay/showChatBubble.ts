// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function showChatBubble(..._: any[]): any {
  throw new Error('not built: showChatBubble');
}
