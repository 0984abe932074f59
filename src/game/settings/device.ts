// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function readDeviceProfile(..._: any[]): any {
  throw new Error('not built: readDeviceProfile');
}
export function probeGpuRenderer(..._: any[]): any {
  throw new Error('not built: probeGpuRenderer');
}
export function classifyGpu(..._: any[]): any {
  throw new Error('not built: classifyGpu');
}
