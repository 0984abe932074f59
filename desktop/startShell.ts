// The shell from its first step to its last. The order matters: some steps count only before the engine starts its own
// processes, and some only before there is a window.
import { mkdirSync, statSync } from 'node:fs';
import { connect } from 'node:net';
import { join, resolve } from 'node:path';
import { APP_SCHEME, APP_SCHEME_PRIVILEGES, registerAppProtocol } from './appProtocol';
import { registerBridgeHandlers } from './bridgeHandlers';
import { installProcessCrashGuards } from './crashGuard';
import { createDeepLinks, deepLinkIn } from './deepLinks';
import {
  DEV_SERVER_VARIABLE,
  desktopLoginOrigin,
  effectiveApiOrigin,
  readPackagedMetadata,
  resolveDesktopConfig,
} from './desktopConfig';
import { DESKTOP_PREFS_FILENAME, openPrefsStore } from './desktopPrefs';
import { clampText } from './diagnostics';
import { APP_ORIGIN, DEEP_LINK_PROTOCOL, PRODUCT_NAME } from './identity';
import { libraryLoaders } from './libraries';
import { createPageRelays, initLogging, type Logger } from './logging';
import type { SendingFrame, ShellPlatform } from './platform';
import { messageOf } from './records';
import { appNavigationOrigins, isTrustedSender, lockDownPermissions } from './shellGuards';
import { DEFAULT_SHELL_STRINGS, sanitizeShellStrings } from './shellStrings';
import { resolveDiscordClientId } from './storefronts/discordActivity';
import { createDiscordPresence } from './storefronts/discordPresence';
import { createEpicShell } from './storefronts/epic';
import { createSteamShell, type SteamLibrary } from './storefronts/steam';
import { initUpdater } from './updates/updater';
import { forceHighPerformanceGpu, PRIME_RELAUNCH_MARKER, relaunchForLinuxPrime } from './window/gpuPreference';
import { createMainWindowKeeper } from './window/mainWindow';
import { createNotifyGuard } from './window/notifyGuard';
import { createPowerSave } from './window/powerSave';

/** Why the graphics card isn't forced in this run; null when it is. */
function gpuForceRefusal(platform: ShellPlatform, optedOut: boolean): { relaunch: string; switches: string } | null {
  if (platform.env.QEL_DISABLE_GPU_FORCE === '1')
    return {
      relaunch: '[gpu] QEL_DISABLE_GPU_FORCE=1: skipping the Linux PRIME relaunch',
      switches: '[gpu] QEL_DISABLE_GPU_FORCE=1: no switches or per-app preference',
    };
  if (optedOut)
    return {
      relaunch: '[gpu] player opted out of the GPU force; skipping the Linux PRIME relaunch',
      switches: '[gpu] player opted out of the discrete-GPU force; no switches or per-app preference',
    };
  return null;
}

/** Answers whether another process has taken this one's place. There is no log yet, so its words go to the console. */
function relaunched(platform: ShellPlatform): boolean {
  const { system, env, executable, commandLine } = platform;
  return relaunchForLinuxPrime({
    platform: system,
    env,
    executable,
    args: commandLine.slice(1),
    start: platform.startDetached,
    log: console,
  });
}

function claimDeepLinks(platform: ShellPlatform): void {
  const script = platform.runsAsScript ? platform.commandLine[1] : undefined;
  if (script) platform.claimScheme(DEEP_LINK_PROTOCOL, platform.executable, [resolve(script)]);
  else platform.claimScheme(DEEP_LINK_PROTOCOL);
}

function startPresence(platform: ShellPlatform, log: Logger, initiallyEnabled: boolean) {
  const { env, system, userId: uid, pid, clock } = platform;
  return createDiscordPresence({
    clientId: resolveDiscordClientId(env),
    connect: (path) => connect(path),
    statPath: (path) => statSync(path),
    uid,
    platform: system,
    env,
    pid,
    log,
    clampText,
    initiallyEnabled,
    now: clock.now,
    setTimeoutFn: clock.setTimeout,
    clearTimeoutFn: clock.clearTimeout,
    random: Math.random,
  });
}

export function startShell(platform: ShellPlatform): void {
  const { clock, env, packaged: isPackaged } = platform;
  const userDataFolder = join(platform.appDataFolder(), PRODUCT_NAME);
  // The runtime refuses a folder that isn't there, as at the very first start.
  mkdirSync(userDataFolder, { recursive: true });
  platform.setUserDataFolder(userDataFolder);
  const prefs = openPrefsStore(join(userDataFolder, DESKTOP_PREFS_FILENAME));

  const refusal = gpuForceRefusal(platform, prefs.values.gpuForceOptOut);
  if (refusal) console.info(refusal.relaunch);
  else if (relaunched(platform)) {
    platform.exit(0);
    return;
  }

  const devServerUrl = (!isPackaged && env[DEV_SERVER_VARIABLE]) || null;
  const appOrigins = appNavigationOrigins(APP_ORIGIN, devServerUrl);
  const trustedSender = (from: SendingFrame) => isTrustedSender(from, appOrigins);

  const packagedMetadata = readPackagedMetadata(platform.appFolder);
  const sources = { packagedMetadata, env, isPackaged };
  const desktopConfig = resolveDesktopConfig(sources);
  const { distribution, crashSubmitUrl, updaterEnabled, updateChannel } = desktopConfig;
  const apiOrigin = effectiveApiOrigin(desktopConfig);

  platform.startCrashReporter({
    productName: PRODUCT_NAME,
    companyName: PRODUCT_NAME,
    submitUrl: crashSubmitUrl,
    upload: crashSubmitUrl !== '',
    compress: true,
    rateLimit: true,
  });

  const { log, filePath: logFile } = initLogging(platform);
  if (platform.system === 'linux' && env[PRIME_RELAUNCH_MARKER] === '1')
    log.info('[gpu] running as PRIME-relaunched child (Linux discrete-GPU offload env active)');
  if (refusal) log.info(refusal.switches);
  else forceHighPerformanceGpu(platform, log);

  let shellStrings = { ...DEFAULT_SHELL_STRINGS };
  const getShellStrings = () => shellStrings;
  installProcessCrashGuards(platform, log, getShellStrings);

  platform.declareScheme(APP_SCHEME, APP_SCHEME_PRIVILEGES);
  if (platform.system !== 'darwin') platform.removeMenu();

  const powerSave = createPowerSave({
    start: platform.keepDisplayAwake,
    stop: platform.letDisplaySleep,
    setTimer: clock.setTimeout,
    clearTimer: clock.clearTimeout,
    now: clock.now,
  });
  const notifyGuard = createNotifyGuard({ now: clock.now });
  const presence = startPresence(platform, log, prefs.values.discordPresenceEnabled);

  const relays = createPageRelays(log);
  const window = createMainWindowKeeper({
    platform,
    log,
    prefs,
    powerSave,
    appOrigins,
    devServerUrl,
    strings: getShellStrings,
    onConsoleLine: relays.consoleLine,
  });
  const deepLinks = createDeepLinks({
    platform,
    apiOrigin,
    loginOrigin: desktopLoginOrigin(desktopConfig),
    push: window.send,
    focusMainWindow: window.focusMainWindow,
  });
  const loaders = libraryLoaders(platform.appFolder, isPackaged);
  registerBridgeHandlers({
    platform,
    log,
    desktopConfig,
    prefs,
    trustedSender,
    deepLinks,
    window,
    powerSave,
    notifyGuard,
    presence,
    steam: createSteamShell({
      ...sources,
      distribution,
      log,
      loadLibrary: () => platform.libraries.steam(loaders[loaders.length - 1]) as SteamLibrary,
    }),
    epic: createEpicShell({ ...sources, distribution, log, readArgv: () => [...platform.commandLine] }),
    setShellStrings(input) {
      shellStrings = sanitizeShellStrings(input, shellStrings);
    },
    onRendererError: relays.error,
  });

  claimDeepLinks(platform);
  // The one that holds the lock is told this process's command line, and does the rest.
  if (!platform.takeSingleInstanceLock()) {
    platform.quit();
    return;
  }

  function handleLinkIn(commandLine: readonly string[]): void {
    const link = deepLinkIn(commandLine);
    if (link) deepLinks.handleDeepLink(link);
  }
  platform.on('secondInstance', (commandLine) => {
    window.focusMainWindow();
    handleLinkIn(commandLine);
  });
  if (platform.system === 'darwin') platform.on('urlOpened', deepLinks.handleDeepLink);

  function startUpdates(): void {
    try {
      const send = (event: unknown) => void window.send('updateEvent', event);
      if (updaterEnabled && initUpdater({ platform, log, send, trustedSender, apiOrigin, updateChannel })) return;
    } catch (error) {
      log.error('[updater] init failed', error);
    }
    try {
      platform.answer('installUpdate', (from) => {
        if (trustedSender(from)) log.warn('[updater] install requested but auto-update is unavailable on this build');
        return null;
      });
    } catch (error) {
      log.warn('[updater] disabled-install handler already registered', messageOf(error));
    }
  }

  platform.on('ready', () => {
    log.info('[shell] starting', {
      version: platform.appVersion,
      ...platform.versions,
      platform: platform.system,
      arch: platform.arch,
      packaged: isPackaged,
      distribution,
      updaterEnabled,
      updateChannel,
      crashUpload: crashSubmitUrl !== '',
      crashDumpDir: platform.crashDumpFolder(),
      logFile,
    });
    registerAppProtocol(platform, apiOrigin);
    lockDownPermissions(platform);
    window.createMainWindow();
    platform.on('displayChanged', window.sendDisplayChange);
    startUpdates();
    handleLinkIn(platform.commandLine);
    platform.on('activated', () => {
      if (platform.windowCount() === 0) window.createMainWindow();
      else window.focusMainWindow();
    });
  });
  platform.on('allWindowsClosed', () => {
    if (platform.system !== 'darwin') platform.quit();
  });
  platform.on('quitting', () => {
    powerSave.shutdown();
    presence.dispose();
  });
}
