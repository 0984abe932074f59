// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function petOf(..._: any[]): any {
  return null;
}
export function livePetsOf(..._: any[]): any {
  return null;
}
export function updatePet(..._: any[]): any {
  return null;
}
export function despawnPet(..._: any[]): any {
  return null;
}
export function removePersistentPet(..._: any[]): any {
  return null;
}
export function syncPetAspect(..._: any[]): any {
  return null;
}
export function syncPetLevel(..._: any[]): any {
  return null;
}
export function updateRangedPetAttack(..._: any[]): any {
  return null;
}
export function applyDemonHealTick(..._: any[]): any {
  return null;
}
