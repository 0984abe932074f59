// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class GhostPool {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: GhostPool');
  }
}
export function updateOccluderFades(..._: any[]): any {
  throw new Error('not built: updateOccluderFades');
}

const HIDDEN_ALPHA = 0.25;
export function occluderFadeStep(alpha: number, hidden: boolean, dt: number, instant: boolean): number {
  const step = instant ? 1 : 5 * dt;
  return hidden ? Math.max(HIDDEN_ALPHA, alpha - step) : Math.min(1, alpha + step);
}
export function occluderFadeSettled(alpha: number, hidden: boolean): boolean {
  return Math.abs(alpha - (hidden ? HIDDEN_ALPHA : 1)) < 0.01;
}
