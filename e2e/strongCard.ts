/** In the page, before it starts: software that draws goes by the name of a good graphics card. */
export function claimStrongCard(): void {
  const name = 'ANGLE (NVIDIA, NVIDIA GeForce RTX 4070 Direct3D11 vs_5_0 ps_5_0)';
  const UNMASKED_RENDERER = 0x9246;
  for (const kind of [WebGLRenderingContext, WebGL2RenderingContext]) {
    const { getParameter } = kind.prototype;
    kind.prototype.getParameter = function (asked) {
      return asked === UNMASKED_RENDERER ? name : getParameter.call(this, asked);
    };
  }
}
