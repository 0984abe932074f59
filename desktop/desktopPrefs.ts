// The few choices that are needed before there is a page. Anybody may edit the file, or fill its place with something
// else, so nothing of it is believed unseen.
import { randomInt } from 'node:crypto';
import * as nodeFiles from 'node:fs';
import { dirname } from 'node:path';
import type { Rectangle } from './platform';
import { clamp, type Fields, isRecord } from './records';
import {
  MAX_WINDOW_DIMENSION,
  MAX_WINDOW_POSITION,
  MIN_WINDOW_HEIGHT,
  MIN_WINDOW_POSITION,
  MIN_WINDOW_WIDTH,
} from './window/windowMemory';

export const DESKTOP_PREFS_FILENAME = 'desktop-prefs.json';
export const DESKTOP_PREFS_VERSION = 1;
export const MAX_PREFS_FILE_BYTES = 64 * 1024;

export type DisplayMode = 'borderless' | 'windowed';

export interface DesktopPrefs {
  version: typeof DESKTOP_PREFS_VERSION;
  maximized: boolean;
  gpuForceOptOut: boolean;
  displayMode: DisplayMode;
  discordPresenceEnabled: boolean;
  /** Absent until the window has been somewhere. */
  windowBounds?: Rectangle;
  displayId?: number;
}

type Files = Pick<
  typeof nodeFiles,
  'statSync' | 'readFileSync' | 'mkdirSync' | 'openSync' | 'writeFileSync' | 'fsyncSync' | 'closeSync' | 'renameSync'
> &
  Pick<typeof nodeFiles, 'unlinkSync'>;

/** A whole number below 2^32 that nobody can guess. */
const randomSuffix = (): number => randomInt(2 ** 32);

export function defaultDesktopPrefs(): DesktopPrefs {
  return {
    version: DESKTOP_PREFS_VERSION,
    maximized: false,
    gpuForceOptOut: false,
    displayMode: 'borderless',
    discordPresenceEnabled: true,
  };
}

export const isDisplayMode = (value: unknown): value is DisplayMode => value === 'borderless' || value === 'windowed';

const isWhole = (value: unknown): value is number => Number.isInteger(value);

function sanitizeBounds(value: unknown): Rectangle | undefined {
  const { x, y, width, height }: Fields = isRecord(value) ? value : {};
  if (!isWhole(x) || !isWhole(y) || !isWhole(width) || !isWhole(height)) return undefined;
  return {
    x: clamp(x, MIN_WINDOW_POSITION, MAX_WINDOW_POSITION),
    y: clamp(y, MIN_WINDOW_POSITION, MAX_WINDOW_POSITION),
    width: clamp(width, MIN_WINDOW_WIDTH, MAX_WINDOW_DIMENSION),
    height: clamp(height, MIN_WINDOW_HEIGHT, MAX_WINDOW_DIMENSION),
  };
}

/** A record of its own, whole and valid, whatever it is given. */
export function sanitizeDesktopPrefs(given: unknown): DesktopPrefs {
  const prefs = defaultDesktopPrefs();
  if (!isRecord(given) || ('version' in given && given.version !== DESKTOP_PREFS_VERSION)) return prefs;
  const { maximized, gpuForceOptOut, displayMode, discordPresenceEnabled, displayId } = given;
  if (typeof maximized === 'boolean') prefs.maximized = maximized;
  if (typeof gpuForceOptOut === 'boolean') prefs.gpuForceOptOut = gpuForceOptOut;
  if (isDisplayMode(displayMode)) prefs.displayMode = displayMode;
  if (typeof discordPresenceEnabled === 'boolean') prefs.discordPresenceEnabled = discordPresenceEnabled;
  const windowBounds = sanitizeBounds(given.windowBounds);
  if (windowBounds) prefs.windowBounds = windowBounds;
  if (isWhole(displayId)) prefs.displayId = displayId;
  return prefs;
}

export function loadDesktopPrefs(path: string, files: Files = nodeFiles): DesktopPrefs {
  try {
    const stats = files.statSync(path);
    // Reading a pipe would wait for ever, before there is any window.
    if (!stats.isFile() || !(stats.size <= MAX_PREFS_FILE_BYTES)) return defaultDesktopPrefs();
    const text = files.readFileSync(path, 'utf8');
    if (text.length > MAX_PREFS_FILE_BYTES) return defaultDesktopPrefs();
    return sanitizeDesktopPrefs(JSON.parse(text.replace(/^\uFEFF/, '')));
  } catch {
    return defaultDesktopPrefs();
  }
}

export function desktopPrefsTempPath(path: string, random = randomSuffix): string {
  return `${path}.${process.pid}-${random().toString(16).padStart(8, '0')}.tmp`;
}

/** Best effort: Windows can't open a folder. The file itself is safe by now. */
function flushFolder(folder: string, files: Files): void {
  try {
    const handle = files.openSync(folder, 'r');
    try {
      files.fsyncSync(handle);
    } finally {
      files.closeSync(handle);
    }
  } catch {}
}

/** The old file or the new one: never half of one, even if the power fails. Answers whether it is the new one. */
export function saveDesktopPrefs(
  path: string,
  prefs: unknown,
  files: Files = nodeFiles,
  random = randomSuffix,
): boolean {
  const text = JSON.stringify(sanitizeDesktopPrefs(prefs));
  if (text.length > MAX_PREFS_FILE_BYTES) return false;
  const temporary = desktopPrefsTempPath(path, random);
  let handle: number | null = null;
  let isOurs = false;
  try {
    files.mkdirSync(dirname(path), { recursive: true });
    // Fails for whatever is there already, a link included.
    handle = files.openSync(temporary, 'wx');
    isOurs = true;
    files.writeFileSync(handle, text, 'utf8');
    files.fsyncSync(handle);
    files.closeSync(handle);
    handle = null;
    files.renameSync(temporary, path);
  } catch {
    try {
      if (handle !== null) files.closeSync(handle);
    } catch {}
    try {
      if (isOurs) files.unlinkSync(temporary);
    } catch {}
    return false;
  }
  flushFolder(dirname(path), files);
  return true;
}

/** The one record from which every save is made. What it says is always what the file says. */
export function openPrefsStore(path: string) {
  let values = loadDesktopPrefs(path);
  return {
    get values(): Readonly<DesktopPrefs> {
      return values;
    },
    /** Answers whether it is on the disk; if not, nothing has changed. */
    change(fields: Partial<DesktopPrefs>): boolean {
      const candidate = sanitizeDesktopPrefs({ ...values, ...fields });
      if (!saveDesktopPrefs(path, candidate)) return false;
      values = candidate;
      return true;
    },
  };
}

export type PrefsStore = ReturnType<typeof openPrefsStore>;
