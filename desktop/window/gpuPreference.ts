// Three levers that bring the game onto the strong graphics card of a machine with two: switches of the engine, a
// preference that Windows keeps for each program, and on Linux a start with other variables, which come too late once the
// process runs. None of them may ever keep the game from starting.
import { existsSync, readdirSync } from 'node:fs';
import { isAbsolute } from 'node:path';
import type { Environment, ShellPlatform, ToolRun } from '../platform';

type Log = Record<'info' | 'warn', (...values: unknown[]) => void>;
type FileExists = (path: string) => boolean;

/** Two layers of the engine each know one of them, and neither minds the other. */
export const HIGH_PERF_GPU_SWITCHES = ['force-high-performance-gpu', 'force_high_performance_gpu'] as const;

// Linux

export const PRIME_RELAUNCH_MARKER = 'QEL_PRIME_RELAUNCHED';
/** Under Wayland the engine's graphics process fails with a borrowed card. */
export const LINUX_OZONE_X11_ARG = '--ozone-platform=x11';
const NVIDIA_EGL_VENDOR_FILE = '/usr/share/glvnd/egl_vendor.d/10_nvidia.json';
export const LINUX_PRIME_ENV: readonly (readonly [name: string, value: string, neededFile?: string])[] = [
  ['DRI_PRIME', '1'],
  ['__NV_PRIME_RENDER_OFFLOAD', '1'],
  ['__GLX_VENDOR_LIBRARY_NAME', 'nvidia'],
  // It replaces the whole list of vendors, which would be empty without the file.
  ['__EGL_VENDOR_LIBRARY_FILENAMES', NVIDIA_EGL_VENDOR_FILE, NVIDIA_EGL_VENDOR_FILE],
  ['__VK_LAYER_NV_optimus', 'NVIDIA_only'],
];

export function isLinuxHybridGpu(list: (folder: string) => string[] = (folder) => readdirSync(folder)): boolean {
  try {
    return list('/sys/class/drm').filter((name) => /^card\d+$/.test(name)).length >= 2;
  } catch {
    return false;
  }
}

/** Only what is to be added: a variable that is set keeps its value, even an empty one. */
export function buildLinuxPrimeEnv(env: Environment, fileExists: FileExists = existsSync): Record<string, string> {
  const missing = LINUX_PRIME_ENV.filter(
    ([name, , neededFile]) => env[name] === undefined && (!neededFile || fileExists(neededFile)),
  );
  return Object.fromEntries(missing.map(([name, value]) => [name, value]));
}

export function hasExplicitOzonePlatformArg(args: readonly string[]): boolean {
  return args.some((arg) => arg === '--ozone-platform' || arg.startsWith('--ozone-platform='));
}

export function shouldRelaunchForLinuxPrime(
  env: Environment,
  args: readonly string[],
  fileExists: FileExists = existsSync,
): boolean {
  // A restart by the updater keeps the variables and loses the arguments.
  if (env[PRIME_RELAUNCH_MARKER] === '1') return !hasExplicitOzonePlatformArg(args);
  return Object.keys(buildLinuxPrimeEnv(env, fileExists)).length > 0;
}

export interface PrimeRelaunch {
  platform: string;
  env: Environment;
  /** Those after the program. */
  args: readonly string[];
  executable: string;
  start: ShellPlatform['startDetached'];
  log: Log;
  isHybrid?: () => boolean;
  fileExists?: FileExists;
}

/** Answers whether another process runs in place of this one, which must then end. */
export function relaunchForLinuxPrime({
  platform,
  env,
  args,
  executable,
  start,
  log,
  isHybrid = isLinuxHybridGpu,
  fileExists = existsSync,
}: PrimeRelaunch): boolean {
  if (platform !== 'linux' || !isHybrid() || !shouldRelaunchForLinuxPrime(env, args, fileExists)) return false;
  // What lies in an AppImage is gone with the process that has opened it.
  const spawnTarget = env.APPIMAGE && isAbsolute(env.APPIMAGE) ? env.APPIMAGE : executable;
  const added = buildLinuxPrimeEnv(env, fileExists);
  const newArgs = hasExplicitOzonePlatformArg(args) ? [...args] : [...args, LINUX_OZONE_X11_ARG];
  try {
    start(spawnTarget, newArgs, { ...env, ...added, [PRIME_RELAUNCH_MARKER]: '1' });
  } catch (error) {
    log.warn('[gpu] could not relaunch for Linux PRIME render offload', error);
    return false;
  }
  log.info('[gpu] relaunching for Linux PRIME render offload', { spawnTarget, added: Object.keys(added) });
  return true;
}

// Windows

export const USER_GPU_PREFERENCES_KEY = 'HKCU\\Software\\Microsoft\\DirectX\\UserGpuPreferences';
const PREFERENCE_NAME = 'GpuPreference=';
const HIGH_PERFORMANCE = `${PREFERENCE_NAME}2`;
export const HIGH_PERFORMANCE_PREFERENCE = `${HIGH_PERFORMANCE};`;
const REGISTRY_TIME_LIMIT_MS = 1500;

export function buildRegQueryArgs(executable: string): string[] {
  return ['query', USER_GPU_PREFERENCES_KEY, '/v', executable];
}

export function buildRegWriteArgs(executable: string, data = HIGH_PERFORMANCE_PREFERENCE): string[] {
  return ['add', USER_GPU_PREFERENCES_KEY, '/v', executable, '/t', 'REG_SZ', '/d', data, '/f'];
}

export function parseRegQueryData(output: string): string {
  return /\bREG_(?:EXPAND_)?SZ[ \t]+(.*)/.exec(output)?.[1].trim() ?? '';
}

const tokensOf = (data: string): string[] =>
  data
    .split(';')
    .map((token) => token.trim())
    .filter(Boolean);

export function alreadyHighPerformance(output: string): boolean {
  return tokensOf(parseRegQueryData(output)).some((token) => token.toLowerCase() === HIGH_PERFORMANCE.toLowerCase());
}

/** Written anew, such a value would change its type and lose what it holds. */
export function hasUnparseableValueType(output: string): boolean {
  return [...output.matchAll(/\bREG_([A-Z_]+)/g)].some(([, type]) => type !== 'SZ' && type !== 'EXPAND_SZ');
}

/** Windows keeps other choices of the player in the same value: they stay as they stand. */
export function mergeHighPerformancePreference(data: string): string {
  const isPreference = (token: string) => token.toLowerCase().startsWith(PREFERENCE_NAME.toLowerCase());
  const tokens = tokensOf(data);
  const first = tokens.findIndex(isPreference);
  const merged = tokens.flatMap((token, at) => (at === first ? HIGH_PERFORMANCE : isPreference(token) ? [] : token));
  return `${(first < 0 ? [...merged, HIGH_PERFORMANCE] : merged).join(';')};`;
}

type GpuPlatform = Pick<ShellPlatform, 'system' | 'env' | 'packaged' | 'executable' | 'appendSwitch' | 'runTool'>;

/** What is stored for this program; null when that can't be told, and so mustn't be replaced. */
function storedPreference({ status, output, error }: ToolRun, log: Log): string | null {
  // The tool's way of saying that there is no such value.
  if (status === 1 && !error) return '';
  if (status !== 0) {
    const reason = error ?? new Error(`reg.exe ended with ${status}`);
    log.warn('[gpu] could not read the per-app GPU preference; skipping the write', reason);
    return null;
  }
  if (hasUnparseableValueType(output)) {
    log.warn('[gpu] per-app GPU preference has an unexpected value type; leaving it');
    return null;
  }
  return parseRegQueryData(output);
}

function pinToHighPerformance(platform: GpuPlatform, log: Log): void {
  const { executable, env } = platform;
  if (!executable) return;
  const tool = `${env.SystemRoot || 'C:\\Windows'}\\System32\\reg.exe`;
  const query = platform.runTool(tool, buildRegQueryArgs(executable), REGISTRY_TIME_LIMIT_MS);
  if (query.status === 0 && alreadyHighPerformance(query.output)) return;
  const stored = storedPreference(query, log);
  if (stored === null) return;
  const writeArgs = buildRegWriteArgs(executable, mergeHighPerformancePreference(stored));
  const { status, error } = platform.runTool(tool, writeArgs, REGISTRY_TIME_LIMIT_MS);
  if (status === 0)
    log.info('[gpu] pinned app to the high-performance GPU (Windows per-app preference)', { exePath: executable });
  else {
    const reason = error ?? new Error(`reg.exe ended with ${status}`);
    log.warn('[gpu] could not set the Windows per-app GPU preference', reason);
  }
}

export function forceHighPerformanceGpu(platform: GpuPlatform, log: Log): void {
  for (const name of HIGH_PERF_GPU_SWITCHES) {
    try {
      platform.appendSwitch(name);
    } catch (error) {
      log.warn('[gpu] could not append switch', name, error);
    }
  }
  // A developer's runtime is shared with other programs, which the preference would steer as well.
  if (platform.system === 'win32' && platform.packaged) pinToHighPerformance(platform, log);
}
