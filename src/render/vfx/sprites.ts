// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class FlipbookPool {
  /**
   * Through this signature any member name passes the compiler, so a misspelt call on a pool is
   * not caught when the code is built.
   */
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: FlipbookPool');
  }
}
export class OverlaySpriteBatch {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: OverlaySpriteBatch');
  }
}
export class PillarPool {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: PillarPool');
  }
}
