// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const craftProfessions: any = {};
export const craftProfessionPerks: any = {};
export class CraftingStation {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: CraftingStation');
  }
}
export const craftingStations: any = {};
