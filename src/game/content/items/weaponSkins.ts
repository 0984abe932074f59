// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function weaponKindOf(..._: any[]): any {
  throw new Error('not built: weaponKindOf');
}
export function skinFitsItem(..._: any[]): any {
  throw new Error('not built: skinFitsItem');
}
export function selectWeaponSkin(..._: any[]): any {
  throw new Error('not built: selectWeaponSkin');
}
export const weaponSkinsById: any = {};
export const weaponSkinList: any = {};
