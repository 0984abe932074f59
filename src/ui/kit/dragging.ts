// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function touchItemDrag(..._: any[]): any {
  throw new Error('not built: touchItemDrag');
}
export function wireDiscardDrop(..._: any[]): any {
  throw new Error('not built: wireDiscardDrop');
}
export function createWindowDragController(..._: any[]): any {
  throw new Error('not built: createWindowDragController');
}
