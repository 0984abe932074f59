// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function xpToNextLevel(..._: any[]): any {
  throw new Error('not built: xpToNextLevel');
}
export function xpForLevel(..._: any[]): any {
  throw new Error('not built: xpForLevel');
}
export function levelForXp(..._: any[]): any {
  throw new Error('not built: levelForXp');
}
export function levelProgress(..._: any[]): any {
  throw new Error('not built: levelProgress');
}
export const LIFETIME_XP_MILESTONES: any = {};
export function killXp(..._: any[]): any {
  throw new Error('not built: killXp');
}
export function greyLevelGap(..._: any[]): any {
  throw new Error('not built: greyLevelGap');
}
export function canPrestige(..._: any[]): any {
  throw new Error('not built: canPrestige');
}
export function xpToNextPrestige(..._: any[]): any {
  throw new Error('not built: xpToNextPrestige');
}
export function rageFromDamage(..._: any[]): any {
  throw new Error('not built: rageFromDamage');
}
export function ratingConversion(..._: any[]): any {
  throw new Error('not built: ratingConversion');
}
export function hitChanceByLevel(..._: any[]): any {
  throw new Error('not built: hitChanceByLevel');
}
export function missChanceByLevel(..._: any[]): any {
  throw new Error('not built: missChanceByLevel');
}
export function armorMitigation(..._: any[]): any {
  throw new Error('not built: armorMitigation');
}
export const SUNDER_PER_STACK: any = {};
export const FAERIE_FIRE_ARMOR: any = {};
