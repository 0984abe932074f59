// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function confirmDialog(..._: any[]): any {
  throw new Error('not built: confirmDialog');
}
export function inputDialog(..._: any[]): any {
  throw new Error('not built: inputDialog');
}
export function showPrompt(..._: any[]): any {
  throw new Error('not built: showPrompt');
}
export function buildDropdown(..._: any[]): any {
  throw new Error('not built: buildDropdown');
}
export function closeAll(..._: any[]): any {
  throw new Error('not built: closeAll');
}
