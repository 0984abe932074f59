// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function pickDirect(..._: any[]): any {
  throw new Error('not built: pickDirect');
}
export function pickSloppy(..._: any[]): any {
  throw new Error('not built: pickSloppy');
}
export function groundPoint(..._: any[]): any {
  throw new Error('not built: groundPoint');
}
