// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class PendingProjectile {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: PendingProjectile');
  }
}
export function fireRangedShot(..._: any[]): any {
  throw new Error('not built: fireRangedShot');
}
export function launchProjectile(..._: any[]): any {
  throw new Error('not built: launchProjectile');
}
export function updateProjectiles(..._: any[]): any {
  throw new Error('not built: updateProjectiles');
}
