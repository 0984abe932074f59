// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class GroundEffect {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: GroundEffect');
  }
}
export function updateGroundEffects(..._: any[]): any {
  throw new Error('not built: updateGroundEffects');
}
export function pulseGroundAoE(..._: any[]): any {
  throw new Error('not built: pulseGroundAoE');
}
