// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class ModularAppearance {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: ModularAppearance');
  }
}
export function sanitizeAppearance(..._: any[]): any {
  throw new Error('not built: sanitizeAppearance');
}
export function randomAppearance(..._: any[]): any {
  throw new Error('not built: randomAppearance');
}
export function lookNodeList(..._: any[]): any {
  throw new Error('not built: lookNodeList');
}
export function fullLookKey(..._: any[]): any {
  throw new Error('not built: fullLookKey');
}
