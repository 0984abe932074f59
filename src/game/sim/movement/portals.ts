// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function updatePortalTriggers(..._: any[]): any {
  throw new Error('not built: updatePortalTriggers');
}
export function landAtPortal(..._: any[]): any {
  throw new Error('not built: landAtPortal');
}
