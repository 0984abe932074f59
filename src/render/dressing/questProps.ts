// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function questPropTemplate(..._: any[]): any {
  throw new Error('not built: questPropTemplate');
}
export function prepareMailboxModel(..._: any[]): any {
  throw new Error('not built: prepareMailboxModel');
}
export function prepareNoticeboardModel(..._: any[]): any {
  throw new Error('not built: prepareNoticeboardModel');
}
