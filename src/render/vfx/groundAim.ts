// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class GroundAimReticle {
  /**
   * Callers can name any member and still compile, but the constructor throws, so no instance ever
   * exists.
   */
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: GroundAimReticle');
  }
}
export class GlacialFrontVisual {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: GlacialFrontVisual');
  }
}
