// A system that does what it is told and remembers it: for the rules of start-up and windows, on a clock stepped by hand.
// The stand-in puts real pages, files and sockets into it.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type {
  AppEvents,
  Clock,
  Display,
  Environment,
  Libraries,
  Question,
  Rectangle,
  SchemePrivileges,
  SendingFrame,
  ShellPlatform,
  ToolRun,
  WindowOptions,
} from '../platform';
import type { Fields } from '../records';
import { nearestDisplay } from '../window/windowMemory';
import { HandClock } from './clock';
import { ModelWindow, type PageHost, RecordedPage } from './modelWindow';

export interface ModelSetting {
  system?: string;
  packaged?: boolean;
  env?: Environment;
  commandLine?: string[];
  appFolder?: string;
  appData?: string;
  clock?: Clock;
  displays?: Display[];
}

export const FIRST_DISPLAY: Display = {
  id: 1,
  workArea: { x: 0, y: 0, width: 1920, height: 1040 },
  scaleFactor: 1,
};

type Handler = (from: SendingFrame, ...args: unknown[]) => unknown;

export class ModelPlatform implements ShellPlatform {
  readonly system: string;
  readonly arch: string = 'x64';
  readonly versions: Fields = { runtime: 'stand-in', browser: '' };
  readonly env: Environment;
  readonly pid = process.pid;
  readonly userId = process.getuid?.() ?? null;
  readonly commandLine: string[];
  readonly executable: string = '/opt/ostravel/ostravel';
  readonly runsAsScript: boolean = false;
  readonly packaged: boolean;
  readonly appFolder: string;
  appVersion = '0.0.0';
  readonly clock: Clock;

  /** The names of the calls, in order, with what tells them apart. */
  readonly calls: string[] = [];
  readonly windows: ModelWindow[] = [];
  readonly notices: { title: string; body: string }[] = [];
  readonly openedInBrowser: string[] = [];
  readonly errorBoxes: [title: string, text: string][] = [];
  readonly questions: Question[] = [];
  readonly toolRuns: string[][] = [];
  readonly switches: string[] = [];
  readonly awake = new Set<number>();
  /** How often the display was kept awake. */
  awakeCalls = 0;
  exitStatus: number | null = null;
  isQuitting = false;

  // what a test may set
  allDisplays: Display[];
  holdsLock = true;
  toolAnswers: ToolRun[] = [];
  nextChoice: number | Error = 0;
  features: Fields = { webgl: 'enabled', webgl2: 'enabled' };
  gpu: Fields = { auxAttributes: { glRenderer: 'Model GPU', glVendor: 'Nobody' }, gpuDevice: [] };

  readonly libraries: Libraries = {
    logger: (load) => load('electron-log/node'),
    updater: () => null,
    steam: (load) => load('steamworks.js'),
  };

  private readonly appData: string;
  private readonly listeners: { [Event in keyof AppEvents]?: AppEvents[Event][] } = {};
  private readonly handlers = new Map<string, Handler>();
  private readonly oneWay = new Map<string, (from: SendingFrame, payload: unknown) => void>();
  private readonly schemes = new Map<string, (request: Request) => Promise<Response>>();
  private uncaught: ((error: unknown) => void) | null = null;
  private rejected: ((reason: unknown) => void) | null = null;
  private permitted: (permission: string) => boolean = () => true;

  constructor(setting: ModelSetting = {}) {
    this.system = setting.system ?? 'linux';
    this.packaged = setting.packaged ?? false;
    this.env = { QEL_DISABLE_GPU_FORCE: this.packaged ? undefined : '1', ...setting.env };
    this.commandLine = [this.executable, ...(setting.commandLine ?? [])];
    this.appFolder = setting.appFolder ?? '/opt/ostravel/app';
    this.appData = setting.appData ?? '/opt/ostravel/data';
    this.clock = setting.clock ?? new HandClock();
    this.allDisplays = setting.displays ?? [FIRST_DISPLAY];
  }

  private note(...words: unknown[]): void {
    this.calls.push(words.join(' '));
  }

  // the process

  exit(status: number): void {
    this.note('exit', status);
    this.exitStatus = status;
  }
  quit(): void {
    this.note('quit');
    if (this.isQuitting) return;
    this.isQuitting = true;
    this.emit('quitting');
    for (const window of [...this.windows]) window.close();
  }
  startDetached = (program: string, args: string[], _env: Environment): void => {
    this.note('startDetached', program, ...args);
  };
  runTool(program: string, args: string[], _timeLimitMs: number): ToolRun {
    this.note('runTool', args[0]);
    this.toolRuns.push([program, ...args]);
    return this.toolAnswers.shift() ?? { status: 0, output: '' };
  }
  onUncaughtError(listener: (error: unknown) => void): void {
    this.note('onUncaughtError');
    this.uncaught = listener;
  }
  onUnhandledRejection(listener: (reason: unknown) => void): void {
    this.rejected = listener;
  }
  /** An error that nothing in the shell has caught. */
  fail(error: unknown): void {
    this.uncaught?.(error);
  }
  reject(reason: unknown): void {
    this.rejected?.(reason);
  }

  // the app

  on<Event extends keyof AppEvents>(event: Event, listener: AppEvents[Event]): void {
    this.note('on', event);
    this.listeners[event] ??= [];
    (this.listeners[event] as AppEvents[Event][]).push(listener);
  }
  emit<Event extends keyof AppEvents>(event: Event, ...given: Parameters<AppEvents[Event]>): void {
    for (const listener of [...(this.listeners[event] ?? [])])
      (listener as (...args: Parameters<AppEvents[Event]>) => void)(...given);
  }
  appDataFolder = (): string => this.appData;
  setUserDataFolder(folder: string): void {
    if (!existsSync(folder)) throw new Error(`There is no folder ${folder}`);
    this.note('setUserDataFolder', folder.slice(this.appData.length + 1));
  }
  crashDumpFolder = (): string => join(this.appData, 'Crashpad');
  startCrashReporter({ submitUrl }: { submitUrl: string }): void {
    this.note('startCrashReporter', submitUrl || '-');
  }
  appendSwitch(name: string): void {
    this.note('appendSwitch');
    this.switches.push(name);
  }
  removeMenu(): void {
    this.note('removeMenu');
  }
  claimScheme(scheme: string, program?: string, args: string[] = []): void {
    this.note('claimScheme', scheme, ...(program ? [program, ...args] : []));
  }
  takeSingleInstanceLock(): boolean {
    this.note('takeSingleInstanceLock');
    return this.holdsLock;
  }
  focusApp(): void {
    this.note('focusApp');
  }
  async openExternal(url: string): Promise<void> {
    this.openedInBrowser.push(url);
  }

  // pages

  declareScheme(scheme: string, _privileges: SchemePrivileges): void {
    this.note('declareScheme', scheme);
  }
  serveScheme(scheme: string, handler: (request: Request) => Promise<Response>): void {
    this.note('serveScheme', scheme);
    this.schemes.set(scheme, handler);
  }
  fetchFile = async (file: string): Promise<Response> => new Response(file);
  guardPermissions(allowed: (permission: string) => boolean, _devices: () => boolean): void {
    this.note('guardPermissions');
    this.permitted = allowed;
  }
  permits = (permission: string): boolean => this.permitted(permission);
  answer(channel: string, handler: Handler): void {
    this.note('answer', channel);
    if (this.handlers.has(channel)) throw new Error(`${channel} has an answer already`);
    this.handlers.set(channel, handler);
  }
  listen(channel: string, listener: (from: SendingFrame, payload: unknown) => void): void {
    this.note('listen', channel);
    this.oneWay.set(channel, listener);
  }
  /** A message, from whichever frame it may come. */
  async request(from: SendingFrame, channel: string, ...args: unknown[]): Promise<unknown> {
    const handler = this.handlers.get(channel);
    if (!handler) throw new Error(`Nobody answers ${channel}`);
    return structuredClone(await handler(from, ...args));
  }
  tell(from: SendingFrame, channel: string, payload: unknown): void {
    this.oneWay.get(channel)?.(from, payload);
  }
  serve(url: string, init?: RequestInit): Promise<Response> {
    const handler = this.schemes.get(new URL(url).protocol.slice(0, -1));
    return handler?.(new Request(url, init)) ?? Promise.reject(new Error(`Nobody serves ${url}`));
  }

  // windows and what lies round them

  protected createPage(_window: () => ModelWindow): PageHost {
    return new RecordedPage();
  }
  createWindow(options: WindowOptions): ModelWindow {
    this.note('createWindow');
    const destroyed = (): void => {
      this.windows.splice(this.windows.indexOf(window), 1);
      if (this.windows.length === 0) this.emit('allWindowsClosed');
    };
    const screenAt = (bounds: Rectangle) => this.displayAt(bounds).workArea;
    const choose = async (question: Question): Promise<number> => {
      this.questions.push(question);
      if (this.nextChoice instanceof Error) throw this.nextChoice;
      return this.nextChoice;
    };
    const window: ModelWindow = new ModelWindow(
      options,
      screenAt,
      destroyed,
      choose,
      this.createPage(() => window),
    );
    this.windows.push(window);
    return window;
  }
  windowCount = (): number => this.windows.length;
  displays = (): Display[] => this.allDisplays;
  primaryDisplay = (): Display => this.allDisplays[0];
  displayAt({ x, y, width, height }: Rectangle): Display {
    return nearestDisplay(this.allDisplays, { x: x + width / 2, y: y + height / 2 }) ?? this.allDisplays[0];
  }
  areNotificationsSupported = (): boolean => true;
  notify(notice: { title: string; body: string }, onClick: () => void): void {
    this.notices.push(notice);
    this.clickNotice = onClick;
  }
  /** On the latest. */
  clickNotice: () => void = () => {};
  keepDisplayAwake = (): number => {
    this.awake.add(++this.awakeCalls);
    return this.awakeCalls;
  };
  letDisplaySleep = (id: number): void => {
    if (!this.awake.delete(id)) throw new Error(`${id} was given back before`);
  };
  showErrorBox(title: string, text: string): void {
    this.errorBoxes.push([title, text]);
  }
  gpuFeatures = (): Fields => this.features;
  gpuInfo = async (): Promise<unknown> => this.gpu;
}
