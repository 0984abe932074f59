import type { KTX2Loader } from 'three/addons/loaders/KTX2Loader.js';

type Support = KTX2Loader['workerConfig'];

/** Which compressed formats a context takes. Without one all are off, and files become plain RGBA. */
export function probeCompressedFormats(gl: WebGLRenderingContext | WebGL2RenderingContext | null): Support {
  const has = (family: string, vendor = ''): boolean =>
    Boolean(gl?.getExtension(`${vendor}WEBGL_compressed_texture_${family}`));
  const astc = gl?.getExtension('WEBGL_compressed_texture_astc');
  const support = {
    astcSupported: Boolean(astc),
    astcHDRSupported: astc?.getSupportedProfiles().includes('hdr') ?? false,
    etc1Supported: has('etc1'),
    etc2Supported: has('etc'),
    dxtSupported: has('s3tc'),
    bptcSupported: Boolean(gl?.getExtension('EXT_texture_compression_bptc')),
    pvrtcSupported: has('pvrtc') || has('pvrtc', 'WEBKIT_'),
  };
  // Linux desktop drivers claim the phone formats too, and unpack them slowly in software.
  const linuxDesktop = navigator.platform.includes('Linux') && !navigator.userAgent.includes('Android');
  if (linuxDesktop && support.astcSupported && support.etc2Supported && support.bptcSupported && support.dxtSupported) {
    support.astcSupported = support.etc1Supported = support.etc2Supported = false;
  }
  return support;
}

/** Skies load before there is a renderer, so a throwaway context is asked. */
export function configureKtx2Support(loader: KTX2Loader): KTX2Loader {
  const gl = document.createElement('canvas').getContext('webgl2', { antialias: false, alpha: false });
  if (!gl) console.warn('[ktx2] no probe context; transcoding to uncompressed RGBA');
  loader.workerConfig = probeCompressedFormats(gl);
  gl?.getExtension('WEBGL_lose_context')?.loseContext();
  return loader;
}
