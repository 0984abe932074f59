// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class VfxAdmissionBudget {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: VfxAdmissionBudget');
  }
}
export function resolveVfxProfile(..._: any[]): any {
  throw new Error('not built: resolveVfxProfile');
}
