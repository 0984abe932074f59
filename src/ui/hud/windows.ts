// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// the list of all windows
export function closeManagedWindow(..._: any[]): any {
  throw new Error('not built: closeManagedWindow');
}
export function closeOtherWindows(..._: any[]): any {
  throw new Error('not built: closeOtherWindows');
}
