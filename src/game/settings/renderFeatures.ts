/** Single effects that the address can take out of the picture, to see what each costs or adds. */
export type RenderFeature =
  'zonehaze' | 'impostors' | 'farvista' | 'grassbake' | 'canopy' | 'ebdetail' | 'ao' | 'smaa' | 'fxaa' | 'liveprewarm';

/** Whether the address names it, as in `gfxoff=zonehaze,smaa`. */
export function isRenderFeatureOff(name: RenderFeature, search = globalThis.location?.search ?? ''): boolean {
  return (new URLSearchParams(search).get('gfxoff') ?? '').split(',').includes(name);
}
