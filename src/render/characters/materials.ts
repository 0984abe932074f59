// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function tintCharacterMaterials(..._: any[]): any {
  throw new Error('not built: tintCharacterMaterials');
}
export class ClaimLruCache {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: ClaimLruCache');
  }
}
