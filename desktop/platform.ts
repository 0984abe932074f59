// All that the shell asks of the system and of the web engine under it. Whoever implements this translates calls and
// events and decides nothing: `electron/` for players, `standIn/` over Chromium for tests and for machines without it.

import type { Fields } from './records';

export type Environment = Record<string, string | undefined>;

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Display {
  id: number;
  /** Without bars and docks. */
  workArea: Rectangle;
  scaleFactor: number;
}

/** A frame that has sent a message; one that has gone or moved on meanwhile is null. */
export type SendingFrame = { origin?: unknown; url?: unknown } | null | undefined;

export type Timer = unknown;

export interface Clock {
  /** Milliseconds of the wall clock. */
  now(): number;
  setTimeout(run: () => void, ms: number): Timer;
  clearTimeout(timer: Timer): void;
  setInterval(run: () => void, ms: number): Timer;
  clearInterval(timer: Timer): void;
}

export interface WindowOptions extends Rectangle {
  minWidth: number;
  minHeight: number;
  title: string;
  backgroundColor: string;
  icon: string;
  shown: boolean;
  page: {
    /** A file whose script runs before the page's own. */
    bridgeScript: string;
    /** The two scripts share nothing but what the first one exposes. */
    isolated: boolean;
    sandboxed: boolean;
    systemAccess: boolean;
    webSecurity: boolean;
    insecureContent: boolean;
    guestPages: boolean;
    spellcheck: boolean;
    /** Features of the engine that this page does without, by the engine's own names. */
    disabledFeatures: string;
    throttledWhenHidden: boolean;
  };
}

export interface KeyPress {
  type?: string;
  key?: string;
  code?: string;
  control?: boolean;
  shift?: boolean;
  alt?: boolean;
  meta?: boolean;
}

export interface Navigation {
  url: string;
  isMainFrame?: boolean;
}

/** Those with a `cancel` or `consume` are told beforehand. */
export interface WindowEvents {
  /** The first picture of its page is there. */
  painted(): void;
  minimized(): void;
  restored(): void;
  hidden(): void;
  shown(): void;
  focused(): void;
  resized(): void;
  moved(): void;
  closing(): void;
  closed(): void;
  key(press: KeyPress, consume: () => void): void;
  navigating(to: Navigation, cancel: () => void): void;
  /** The page wanted a window for this address. The platform never opens one. */
  windowWanted(url: string): void;
  loaded(): void;
  consoleLine(line: Fields): void;
  /** The page's process has ended. */
  pageGone(exit: Fields): void;
}

export interface Question {
  type: 'error';
  title: string;
  message: string;
  buttons: string[];
  defaultButton: number;
  cancelButton: number;
}

export interface ShellWindow {
  on<Event extends keyof WindowEvents>(event: Event, listener: WindowEvents[Event]): void;
  isDestroyed(): boolean;
  isPageDestroyed(): boolean;
  isVisible(): boolean;
  isMinimized(): boolean;
  isMaximized(): boolean;
  isFullScreen(): boolean;
  isFocused(): boolean;
  bounds(): Rectangle;
  /** What it has, or would go back to from maximized or minimized. */
  normalBounds(): Rectangle;
  show(): void;
  focus(): void;
  restore(): void;
  maximize(): void;
  setFullScreen(on: boolean): void;
  load(url: string): void;
  reload(): void;
  send(channel: string, payload: unknown): void;
  areDevToolsOpen(): boolean;
  /** In a window of their own. */
  openDevTools(): void;
  closeDevTools(): void;
  /** Over this window. Answers the chosen button. */
  ask(question: Question): Promise<number>;
}

export interface AppEvents {
  ready(): void;
  /** Another launch has handed over its command line and ended. */
  secondInstance(commandLine: string[]): void;
  /** The system opens an address with the app, and does nothing else about it. */
  urlOpened(url: string): void;
  activated(): void;
  allWindowsClosed(): void;
  quitting(): void;
  displayChanged(): void;
  /** One of the engine's own processes has ended. */
  childGone(exit: Fields): void;
}

export interface ToolRun {
  /** Null when it didn't end by itself. */
  status: number | null;
  output: string;
  /** Why there is no clean status: not found, not allowed, out of time. */
  error?: Error;
}

/** Optional parts of the app. `load` fetches a module from where the shell allows it. */
export type Libraries = Record<'logger' | 'updater' | 'steam', (load: (name: string) => unknown) => unknown>;

export interface SchemePrivileges {
  standard: boolean;
  secure: boolean;
  supportFetchAPI: boolean;
  corsEnabled: boolean;
  codeCache: boolean;
}

export interface ShellPlatform {
  // the process
  readonly system: string;
  readonly arch: string;
  /** Of the runtime and its browser engine. */
  readonly versions: Fields;
  readonly env: Environment;
  readonly pid: number;
  /** Null where users have no numbers. */
  readonly userId: number | null;
  readonly commandLine: readonly string[];
  readonly executable: string;
  /** Started as a script that was handed to a general runtime, not as a program of its own. */
  readonly runsAsScript: boolean;
  readonly packaged: boolean;
  /** With the manifest, the shell's scripts, the pages and the icon. */
  readonly appFolder: string;
  readonly appVersion: string;
  readonly clock: Clock;
  readonly libraries: Libraries;
  /** Ends the process at once. */
  exit(status: number): void;
  /** Closes everything first. */
  quit(): void;
  /** Throws when no process has come of it. */
  startDetached(program: string, args: string[], env: Environment): void;
  runTool(program: string, args: string[], timeLimitMs: number): ToolRun;
  onUncaughtError(listener: (error: unknown) => void): void;
  onUnhandledRejection(listener: (reason: unknown) => void): void;

  // the app
  on<Event extends keyof AppEvents>(event: Event, listener: AppEvents[Event]): void;
  appDataFolder(): string;
  setUserDataFolder(folder: string): void;
  crashDumpFolder(): string;
  startCrashReporter(options: {
    productName: string;
    companyName: string;
    submitUrl: string;
    upload: boolean;
    compress: boolean;
    rateLimit: boolean;
  }): void;
  appendSwitch(name: string): void;
  removeMenu(): void;
  claimScheme(scheme: string, program?: string, args?: string[]): void;
  /** False when another instance holds it. */
  takeSingleInstanceLock(): boolean;
  /** Takes the focus from whatever other program has it. */
  focusApp(): void;
  openExternal(url: string): Promise<void>;

  // pages
  declareScheme(scheme: string, privileges: SchemePrivileges): void;
  serveScheme(scheme: string, handler: (request: Request) => Promise<Response>): void;
  fetchFile(file: string): Promise<Response>;
  /** `allowed` is asked for whatever a page may want; devices are refused unless `devices` says otherwise. */
  guardPermissions(allowed: (permission: string) => boolean, devices: () => boolean): void;
  /** Throws when the channel has an answer already. */
  answer(channel: string, handler: (from: SendingFrame, ...args: unknown[]) => unknown): void;
  listen(channel: string, listener: (from: SendingFrame, payload: unknown) => void): void;

  // windows and what lies round them
  createWindow(options: WindowOptions): ShellWindow;
  windowCount(): number;
  displays(): Display[];
  primaryDisplay(): Display;
  displayAt(bounds: Rectangle): Display;
  areNotificationsSupported(): boolean;
  notify(notice: { title: string; body: string; silent: boolean }, onClick: () => void): void;
  keepDisplayAwake(): number;
  letDisplaySleep(id: number): void;
  /** Waits for the player. */
  showErrorBox(title: string, text: string): void;
  gpuFeatures(): Fields;
  /** As the graphics process reports it. No shape is promised. */
  gpuInfo(): Promise<unknown>;
}
