// The shell's platform on the real runtime. Only names are translated here: this file can't be run by a test, so whatever
// had to be decided would be decided unseen.
import { pathToFileURL } from 'node:url';
import {
  app,
  BrowserWindow,
  crashReporter,
  dialog,
  type IpcMainEvent,
  type IpcMainInvokeEvent,
  ipcMain,
  Menu,
  Notification,
  net,
  powerSaveBlocker,
  protocol,
  screen,
  session,
  shell,
} from 'electron';
import { runTool, startDetached } from '../nodeProcess';
import type {
  AppEvents,
  Display,
  Question,
  Rectangle,
  SendingFrame,
  ShellPlatform,
  ShellWindow,
  WindowEvents,
  WindowOptions,
} from '../platform';
import { systemClock } from '../systemClock';

const frameOf = ({ senderFrame }: IpcMainEvent | IpcMainInvokeEvent): SendingFrame => senderFrame;

const appEvents: { [Event in keyof AppEvents]: (listener: AppEvents[Event]) => unknown } = {
  ready: (listener) => app.once('ready', () => listener()),
  secondInstance: (listener) => app.on('second-instance', (_, commandLine) => listener(commandLine)),
  urlOpened: (listener) =>
    app.on('open-url', (event, url) => {
      event.preventDefault();
      listener(url);
    }),
  activated: (listener) => app.on('activate', listener),
  allWindowsClosed: (listener) => app.on('window-all-closed', listener),
  quitting: (listener) => app.on('before-quit', listener),
  displayChanged: (listener) => screen.on('display-metrics-changed', listener),
  childGone: (listener) => app.on('child-process-gone', (_, exit) => listener({ ...exit })),
};

/** One that is let go of may be gone before it is clicked. The shell never shows many. */
const shownNotices: Notification[] = [];

class RealWindow implements ShellWindow {
  private readonly window: BrowserWindow;

  constructor({ page, shown, ...frame }: WindowOptions) {
    this.window = new BrowserWindow({
      ...frame,
      show: shown,
      webPreferences: {
        preload: page.bridgeScript,
        contextIsolation: page.isolated,
        sandbox: page.sandboxed,
        nodeIntegration: page.systemAccess,
        webSecurity: page.webSecurity,
        allowRunningInsecureContent: page.insecureContent,
        webviewTag: page.guestPages,
        spellcheck: page.spellcheck,
        disableBlinkFeatures: page.disabledFeatures,
        backgroundThrottling: page.throttledWhenHidden,
      },
    });
  }

  on<Event extends keyof WindowEvents>(event: Event, listener: WindowEvents[Event]): void {
    this.events[event](listener);
  }

  private readonly events: { [Event in keyof WindowEvents]: (listener: WindowEvents[Event]) => unknown } = {
    painted: (listener) => this.window.once('ready-to-show', listener),
    minimized: (listener) => this.window.on('minimize', listener),
    restored: (listener) => this.window.on('restore', listener),
    hidden: (listener) => this.window.on('hide', listener),
    shown: (listener) => this.window.on('show', listener),
    focused: (listener) => this.window.on('focus', listener),
    resized: (listener) => this.window.on('resize', listener),
    moved: (listener) => this.window.on('move', listener),
    closing: (listener) => this.window.on('close', listener),
    closed: (listener) => this.window.on('closed', listener),
    key: (listener) =>
      this.window.webContents.on('before-input-event', (event, press) => listener(press, () => event.preventDefault())),
    navigating: (listener) => {
      const page = this.window.webContents;
      page.on('will-navigate', (event) => listener(event, () => event.preventDefault()));
      page.on('will-frame-navigate', (event) => listener(event, () => event.preventDefault()));
      page.on('will-redirect', (event) => listener(event, () => event.preventDefault()));
    },
    windowWanted: (listener) =>
      this.window.webContents.setWindowOpenHandler(({ url }) => {
        listener(url);
        return { action: 'deny' };
      }),
    loaded: (listener) => this.window.webContents.on('did-finish-load', listener),
    consoleLine: (listener) =>
      this.window.webContents.on('console-message', ({ level, message, lineNumber, sourceId }) =>
        listener({ level, message, lineNumber, sourceId }),
      ),
    pageGone: (listener) => this.window.webContents.on('render-process-gone', (_, exit) => listener({ ...exit })),
  };

  isDestroyed = (): boolean => this.window.isDestroyed();
  isPageDestroyed = (): boolean => this.window.webContents.isDestroyed();
  isVisible = (): boolean => this.window.isVisible();
  isMinimized = (): boolean => this.window.isMinimized();
  isMaximized = (): boolean => this.window.isMaximized();
  isFullScreen = (): boolean => this.window.isFullScreen();
  isFocused = (): boolean => this.window.isFocused();
  bounds = (): Rectangle => this.window.getBounds();
  normalBounds = (): Rectangle => this.window.getNormalBounds();
  show = (): void => this.window.show();
  focus = (): void => this.window.focus();
  restore = (): void => this.window.restore();
  maximize = (): void => this.window.maximize();
  setFullScreen = (on: boolean): void => this.window.setFullScreen(on);
  load = (url: string): void => void this.window.loadURL(url);
  reload = (): void => this.window.webContents.reload();
  send = (channel: string, payload: unknown): void => this.window.webContents.send(channel, payload);
  areDevToolsOpen = (): boolean => this.window.webContents.isDevToolsOpened();
  openDevTools = (): void => this.window.webContents.openDevTools({ mode: 'detach' });
  closeDevTools = (): void => this.window.webContents.closeDevTools();

  async ask({ defaultButton: defaultId, cancelButton: cancelId, ...question }: Question): Promise<number> {
    const { response } = await dialog.showMessageBox(this.window, { ...question, defaultId, cancelId, noLink: true });
    return response;
  }
}

export const electronPlatform: ShellPlatform = {
  system: process.platform,
  arch: process.arch,
  versions: { electron: process.versions.electron, chrome: process.versions.chrome },
  env: process.env,
  pid: process.pid,
  userId: process.getuid?.() ?? null,
  commandLine: process.argv,
  executable: app.getPath('exe'),
  runsAsScript: process.defaultApp === true,
  packaged: app.isPackaged,
  appFolder: app.getAppPath(),
  appVersion: app.getVersion(),
  clock: systemClock,
  libraries: {
    logger: (load) => load('electron-log/main'),
    updater: (load) => load('electron-updater'),
    steam: (load) => load('steamworks.js'),
  },
  exit: (status) => app.exit(status),
  quit: () => app.quit(),
  startDetached,
  runTool,
  onUncaughtError: (listener) => void process.on('uncaughtException', listener),
  onUnhandledRejection: (listener) => void process.on('unhandledRejection', listener),

  on: (event, listener) => void appEvents[event](listener),
  appDataFolder: () => app.getPath('appData'),
  setUserDataFolder: (folder) => app.setPath('userData', folder),
  crashDumpFolder: () => app.getPath('crashDumps'),
  startCrashReporter: ({ productName, companyName, submitUrl, upload, compress, rateLimit }) =>
    crashReporter.start({
      productName,
      submitURL: submitUrl,
      uploadToServer: upload,
      compress,
      rateLimit,
      globalExtra: { _companyName: companyName },
    }),
  appendSwitch: (name) => app.commandLine.appendSwitch(name),
  removeMenu: () => Menu.setApplicationMenu(null),
  claimScheme: (scheme, program, args) => void app.setAsDefaultProtocolClient(scheme, program, args),
  takeSingleInstanceLock: () => app.requestSingleInstanceLock(),
  focusApp: () => app.focus({ steal: true }),
  openExternal: (url) => shell.openExternal(url),

  declareScheme: (scheme, privileges) => protocol.registerSchemesAsPrivileged([{ scheme, privileges }]),
  serveScheme: (scheme, handler) => protocol.handle(scheme, handler),
  fetchFile: (file) => net.fetch(String(pathToFileURL(file))),
  guardPermissions(allowed, devices) {
    const pages = session.defaultSession;
    pages.setPermissionCheckHandler((_, permission) => allowed(permission));
    pages.setPermissionRequestHandler((_, permission, answer) => answer(allowed(permission)));
    pages.setDevicePermissionHandler(devices);
  },
  answer: (channel, handler) => ipcMain.handle(channel, (event, ...args) => handler(frameOf(event), ...args)),
  listen: (channel, listener) => void ipcMain.on(channel, (event, payload) => listener(frameOf(event), payload)),

  createWindow: (options) => new RealWindow(options),
  windowCount: () => BrowserWindow.getAllWindows().length,
  displays: (): Display[] => screen.getAllDisplays(),
  primaryDisplay: () => screen.getPrimaryDisplay(),
  displayAt: (bounds) => screen.getDisplayMatching(bounds),
  areNotificationsSupported: () => Notification.isSupported(),
  notify(notice, onClick) {
    const notification = new Notification(notice);
    notification.on('click', onClick);
    notification.show();
    shownNotices.push(notification);
  },
  keepDisplayAwake: () => powerSaveBlocker.start('prevent-display-sleep'),
  letDisplaySleep: (id) => void powerSaveBlocker.stop(id),
  showErrorBox: (title, text) => dialog.showErrorBox(title, text),
  gpuFeatures: () => ({ ...app.getGPUFeatureStatus() }),
  gpuInfo: () => app.getGPUInfo('complete'),
};
