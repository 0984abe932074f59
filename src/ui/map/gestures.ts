// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class MapTouchGestures {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: MapTouchGestures');
  }
}
export function wireMapTouch(..._: any[]): any {
  throw new Error('not built: wireMapTouch');
}
