// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function appendLog(..._: any[]): any {
  throw new Error('not built: appendLog');
}
export function chatLogFrom(..._: any[]): any {
  throw new Error('not built: chatLogFrom');
}
export function showLocalizedError(..._: any[]): any {
  throw new Error('not built: showLocalizedError');
}
