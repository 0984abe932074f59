// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class PooledAuraIcons {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: PooledAuraIcons');
  }
}
export function createAuraBarTicker(..._: any[]): any {
  throw new Error('not built: createAuraBarTicker');
}
export function auraIconKey(..._: any[]): any {
  throw new Error('not built: auraIconKey');
}
