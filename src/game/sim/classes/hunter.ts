// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function grantHunterFocus(..._: any[]): any {
  return null;
}
export function petStrike(..._: any[]): any {
  return null;
}
export function packCommandCheck(..._: any[]): any {
  return null;
}
export function recedingShellRecast(..._: any[]): any {
  return null;
}
export function shellskinForbids(..._: any[]): any {
  return null;
}
