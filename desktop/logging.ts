// One log file a player. What the page has to say gets into it only through the two relays, cleaned and counted.
import { join } from 'node:path';
import {
  consoleLevelOf,
  MAX_FORWARDED_ERRORS,
  MAX_MIRRORED_CONSOLE_LINES,
  normalizeConsoleMessage,
  rendererErrorLogEntry,
  shouldLogConsoleLevel,
} from './diagnostics';
import { PACKAGE_NAME } from './identity';
import { libraryLoaders, loadOptional } from './libraries';
import type { ShellPlatform } from './platform';
import type { Fields } from './records';

export interface Logger {
  error(...values: unknown[]): void;
  warn(...values: unknown[]): void;
  info(...values: unknown[]): void;
  debug(...values: unknown[]): void;
}

/** What the library knows of the system. */
interface LogFolders {
  home: string;
  appData: string;
}

interface FileLogger extends Logger {
  transports: {
    file: {
      level: unknown;
      maxSize: number;
      resolvePathFn: (folders: LogFolders) => string;
      getFile(): { path?: unknown };
    };
    console: { level: unknown };
  };
}

const MAX_LOG_BYTES = 5 * 1024 * 1024;

function isFileLogger(library: unknown): library is FileLogger {
  const { info, transports } = Object(library) as Partial<FileLogger>;
  return typeof info === 'function' && Boolean(transports?.file && transports.console);
}

export function consoleShim(): Logger {
  const PREFIX = '[shell-log]';
  return {
    error: (...values) => console.error(PREFIX, ...values),
    warn: (...values) => console.warn(PREFIX, ...values),
    info: (...values) => console.info(PREFIX, ...values),
    debug: () => {},
  };
}

/** Left to itself the library puts the file beside the preferences, whose folder bears the product's name. */
export function logPath(system: string, { home, appData }: LogFolders): string {
  const folder = system === 'darwin' ? join(home, 'Library/Logs', PACKAGE_NAME) : join(appData, PACKAGE_NAME, 'logs');
  return join(folder, 'main.log');
}

function pathOf({ transports }: FileLogger): string | null {
  try {
    const { path } = transports.file.getFile();
    return typeof path === 'string' ? path : null;
  } catch {
    return null;
  }
}

export function initLogging({
  system,
  appFolder,
  packaged,
  libraries,
}: Pick<ShellPlatform, 'system' | 'appFolder' | 'packaged' | 'libraries'>): {
  log: Logger;
  filePath: string | null;
} {
  const log = loadOptional(libraryLoaders(appFolder, packaged), libraries.logger, isFileLogger);
  if (!log) return { log: consoleShim(), filePath: null };
  log.transports.file.level = 'info';
  log.transports.file.maxSize = MAX_LOG_BYTES;
  log.transports.file.resolvePathFn = (folders) => logPath(system, folders);
  log.transports.console.level = packaged ? 'warn' : 'info';
  return { log, filePath: pathOf(log) };
}

/** Counts over the whole run, so that a page can't push useful lines out of the file by reloading itself. */
export function createPageRelays(log: Logger) {
  let errors = 0;
  let consoleLinesMirrored = 0;
  return {
    error(report: unknown): void {
      const entry = errors < MAX_FORWARDED_ERRORS ? rendererErrorLogEntry(report) : null;
      if (!entry) return;
      errors++;
      log.error('[renderer]', entry);
    },
    consoleLine(details: Fields): void {
      // The cheap tests first: a page may write thousands of lines that nobody wants.
      if (consoleLinesMirrored >= MAX_MIRRORED_CONSOLE_LINES || !shouldLogConsoleLevel(consoleLevelOf(details))) return;
      const line = normalizeConsoleMessage(details);
      if (!line) return;
      consoleLinesMirrored++;
      if (consoleLinesMirrored === MAX_MIRRORED_CONSOLE_LINES)
        log.warn('[renderer-console] mirror cap reached; further console output stays in DevTools');
      log[line.level === 'error' ? 'error' : 'warn']('[renderer-console]', line.message, line.source);
    },
  };
}
