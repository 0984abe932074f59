// What the engine really draws with: in full for the log, in three words for the page.
import type { Logger } from '../logging';
import type { ShellPlatform } from '../platform';
import { type Fields, fieldsOf, isRecord } from '../records';
import { isSoftwareRenderer } from '../shellGuards';

export interface GpuStatus {
  softwareRendering: boolean;
  /** A strong card lies idle while a weak one draws. */
  discreteInactive: boolean;
  adapter: string;
}

const MAX_ADAPTER_LENGTH = 64;
const [NVIDIA, AMD, INTEL, MICROSOFT] = [0x10de, 0x1002, 0x8086, 0x1414];
export const DISCRETE_VENDOR_IDS: readonly number[] = [NVIDIA, AMD];
/** AMD makes both kinds, so an active one raises no alarm. */
export const INTEGRATED_OR_SOFTWARE_VENDOR_IDS: readonly number[] = [INTEL, MICROSOFT];

const hexId = (id: unknown): string => `0x${(Number(id) || 0).toString(16).padStart(4, '0')}`;

export function summarizeGpuDevices(list: unknown) {
  const devices: Fields[] = Array.isArray(list) ? list.filter(isRecord) : [];
  const some = (active: boolean, vendors: readonly number[]) =>
    devices.some((device) => (device.active === true) === active && vendors.includes(Number(device.vendorId)));
  return {
    devices: devices.map(({ vendorId, deviceId, active }) => ({
      vendorId: hexId(vendorId),
      deviceId: hexId(deviceId),
      active: active === true,
    })),
    discreteInactive: some(false, DISCRETE_VENDOR_IDS) && some(true, INTEGRATED_OR_SOFTWARE_VENDOR_IDS),
  };
}

export function gpuStatusPayload(
  softwareFlag: unknown,
  glRenderer: unknown,
  discreteInactive: unknown,
  softwareVerdict: unknown,
): GpuStatus {
  return {
    softwareRendering: softwareFlag === true || softwareVerdict === true,
    discreteInactive: discreteInactive === true,
    adapter: typeof glRenderer === 'string' ? glRenderer.slice(0, MAX_ADAPTER_LENGTH) : '',
  };
}

/** To be called after every load of the page; `send` hands the verdict to it. */
export function createGpuReporter(platform: ShellPlatform, log: Logger, send: (status: GpuStatus) => void) {
  let lastLogged = '';

  function softwareVerdict(): boolean {
    try {
      const features = platform.gpuFeatures();
      log.info('[gpu] feature status', features);
      const software = isSoftwareRenderer(features);
      const { webgl, webgl2 } = features ?? {};
      if (software) log.warn('[gpu] WebGL is NOT hardware-accelerated:', { webgl, webgl2 });
      return software;
    } catch (error) {
      log.error('[gpu] could not read feature status', error);
      return false;
    }
  }

  return async function logGpuStatus(): Promise<void> {
    const verdict = softwareVerdict();
    let info: Fields;
    try {
      info = fieldsOf(await platform.gpuInfo());
    } catch (error) {
      log.error('[gpu] could not read gpu info', error);
      return;
    }
    const { softwareRendering, glRenderer, glVendor } = fieldsOf(info.auxAttributes);
    if (softwareRendering === true)
      log.warn('[gpu] GPU process reports softwareRendering: the game is on a CPU rasterizer');
    const { devices, discreteInactive } = summarizeGpuDevices(info.gpuDevice);
    // Each new page asks anew, whether the log has seen it or not.
    send(gpuStatusPayload(softwareRendering, glRenderer, discreteInactive, verdict));

    const record = { glRenderer, glVendor, adapters: devices };
    const text = JSON.stringify(record);
    if (text === lastLogged) return;
    lastLogged = text;
    log.info('[gpu] active renderer', record);
    if (discreteInactive)
      log.warn(
        '[gpu] a discrete GPU is present but INACTIVE: the operating system bound the integrated or software adapter, ' +
          'so neither the per-app preference nor the high-performance switch took effect on this machine',
      );
  };
}
