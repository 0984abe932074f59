import { clamp } from '../content/shared/numbers';

export interface DeviceProfile {
  /** Gigabytes; absent on insecure origins and in some browsers. */
  deviceMemory?: number;
  hardwareConcurrency?: number;
  maxTouchPoints: number;
  coarsePointer: boolean;
  narrowViewport: boolean;
  /** Inside the desktop shell. */
  nativeApp: boolean;
  tightMemory: boolean;
  platform: 'ios' | 'android' | 'other';
}

export type GpuClass =
  'software' | 'weak' | 'appleSilicon' | 'strongDesktop' | 'flagshipMobile' | 'midIntegrated' | 'midMobile' | 'unknown';

const TIGHT_MEMORY_GB = 4;

export function mediaMatches(query: string): boolean {
  return globalThis.matchMedia?.(query).matches ?? false;
}

export function readDeviceProfile(): DeviceProfile {
  const browser: Partial<Navigator> & { deviceMemory?: number } = globalThis.navigator ?? {};
  const { deviceMemory, hardwareConcurrency, maxTouchPoints = 0, userAgent = '' } = browser;
  // A tablet calls itself a desktop; its touch points give it away.
  const ios = /iPhone|iPad|iPod/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1);
  const otherPlatform = /Android/.test(userAgent) ? 'android' : 'other';
  return {
    deviceMemory,
    hardwareConcurrency,
    maxTouchPoints,
    coarsePointer: mediaMatches('(pointer: coarse)'),
    narrowViewport: mediaMatches('(max-width: 940px)') || mediaMatches('(max-height: 760px)'),
    nativeApp: 'qelDesktop' in globalThis,
    tightMemory: deviceMemory !== undefined && deviceMemory <= TIGHT_MEMORY_GB,
    platform: ios ? 'ios' : otherPlatform,
  };
}

/** Phones and tablets. A laptop with a touch screen is neither, though its window is mostly low enough to count as narrow. */
export function isTouchFirst({ maxTouchPoints, coarsePointer, narrowViewport, platform }: DeviceProfile): boolean {
  return maxTouchPoints > 0 && (coarsePointer || (narrowViewport && platform !== 'other'));
}

/** `interfaceMode`: 0 as the device asks, 1 never, 2 always. A laptop with a touch screen keeps its mouse. */
export function wantsTouchInterface(interfaceMode: number, device = readDeviceProfile()): boolean {
  return interfaceMode === 0 ? isTouchFirst(device) && device.coarsePointer : interfaceMode >= 2;
}

/** A phone has places of its own, laid out in its true pixels. The page's head tells which it is. */
export const isOnPhone = (): boolean => document.documentElement.dataset.screen?.startsWith('phone') === true;

/** The interface's size on a screen of this height, until the player chooses another. */
export function uiScaleFor(height: number): number {
  return isOnPhone() ? 1 : Math.round(clamp(height / 1080, 0.8, 1.6) * 20) / 20;
}

/** Asks a throw-away context for the name of the graphics card. */
export function probeGpuRenderer(): string | undefined {
  let gl: WebGLRenderingContext | null = null;
  try {
    const canvas = document.createElement('canvas');
    gl = canvas.getContext('webgl2') ?? canvas.getContext('webgl');
    if (!gl) return undefined;
    return String(
      gl.getParameter(gl.getExtension('WEBGL_debug_renderer_info')?.UNMASKED_RENDERER_WEBGL ?? gl.RENDERER),
    );
  } catch {
    return undefined;
  } finally {
    gl?.getExtension('WEBGL_lose_context')?.loseContext();
  }
}

/** The first match decides, so the order matters: an entry-level card also carries its maker's name. */
const GPU_PATTERNS: [GpuClass, RegExp][] = [
  ['software', /swiftshader|llvmpipe|softpipe|basic render|software/],
  // The UHD 620 and 630 of the tenth generation bear no number.
  ['weak', /geforce (gt \d{3,4}|mx ?(1\d0|2[35]0|330))\b|uhd graphics \((0x00009b|cml)/],
  ['appleSilicon', /apple\s?m[1-9]/],
  // A part of the processor, whatever its name.
  ['midIntegrated', /rx vega 1\d graphics/],
  ['strongDesktop', /\b(rtx|gtx|arc|nvidia)\b|geforce|radeon(\(tm\))?\s?(rx|pro|vii)/],
  ['flagshipMobile', /apple a(1[4-9]|[2-9]\d)|adreno \(tm\) (6[6-9]\d|[78]\d\d)|immortalis|mali-g7\d\d|xclipse/],
  ['midIntegrated', /iris (xe|plus)|radeon(\(tm\))? ?(vega|graphics)|uhd graphics 7\d\d|intel.*xe/],
  ['midMobile', /apple a1[1-3]|adreno \(tm\) (5\d\d|6[0-5]\d)|mali-g(5[3-9]|6\d|7[0-8])|powervr (gt|gm|b)/],
  ['weak', /adreno \(tm\) [34]\d\d|mali-(t|4\d\d|g(31|51|52)\b)|powervr (sgx|g6)|apple a([5-9]|10)\b/],
  ['weak', /hd graphics (\d{3}\b|[45]\d\d)|intel.*gma/],
];

export function classifyGpu(renderer = ''): GpuClass {
  const text = renderer.toLowerCase();
  return GPU_PATTERNS.find(([, pattern]) => pattern.test(text))?.[0] ?? 'unknown';
}

export function prefersReducedData(): boolean {
  const browser: Partial<Navigator> & { connection?: { saveData?: boolean } } = globalThis.navigator ?? {};
  return browser.connection?.saveData === true || mediaMatches('(prefers-reduced-data: reduce)');
}
