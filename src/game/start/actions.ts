// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function dispatchUiAction(..._: any[]): any {
  throw new Error('not built: dispatchUiAction');
}
export function onUiKey(..._: any[]): any {
  throw new Error('not built: onUiKey');
}
export function onChatKeydown(..._: any[]): any {
  throw new Error('not built: onChatKeydown');
}
