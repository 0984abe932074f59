// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class SkyResidency {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: SkyResidency');
  }
}
export function ensureSkyAt(..._: any[]): any {
  throw new Error('not built: ensureSkyAt');
}
