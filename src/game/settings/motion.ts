// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class ReducedMotionResolver {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: ReducedMotionResolver');
  }
}
export function browserEffectsTier(..._: any[]): any {
  throw new Error('not built: browserEffectsTier');
}
