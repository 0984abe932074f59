// Downloads that come from the game's site keep themselves up to date. An offer made for other servers is never fetched.
import { libraryLoaders, loadOptional } from '../libraries';
import type { Logger } from '../logging';
import type { SendingFrame, ShellPlatform } from '../platform';
import { type Fields, isRecord, messageOf } from '../records';
import { shouldNotifyProgress, type UpdateEvent, updateEventPayload } from './updateEvents';
import { evaluateUpdateOffer } from './updateGuard';

export const FIRST_CHECK_DELAY_MS = 15_000;
export const RECHECK_INTERVAL_MS = 4 * 60 * 60 * 1000;

export interface Updater {
  channel: string | null;
  allowDowngrade: boolean;
  autoDownload: boolean;
  autoInstallOnAppQuit: boolean;
  logger: unknown;
  on(event: string, listener: (given: unknown) => void): unknown;
  checkForUpdates(): Promise<unknown>;
  downloadUpdate(): Promise<unknown>;
  quitAndInstall(): void;
}

const isUpdater = (library: unknown): library is Updater => typeof Object(library).checkForUpdates === 'function';

export function loadAutoUpdater({ appFolder, packaged, libraries }: ShellPlatform): Updater | null {
  const open = (load: (name: string) => unknown) => Object(libraries.updater(load)).autoUpdater;
  return loadOptional(libraryLoaders(appFolder, packaged), open, isUpdater);
}

export interface UpdaterOptions {
  platform: ShellPlatform;
  log: Logger;
  /** Hands the event to the page, if there is one. */
  send: (event: UpdateEvent) => void;
  trustedSender: (from: SendingFrame) => boolean;
  apiOrigin: string;
  updateChannel: string;
}

export function initUpdater({
  platform,
  log,
  send,
  trustedSender,
  apiOrigin,
  updateChannel,
}: UpdaterOptions): Updater | null {
  const { clock } = platform;
  const updater = loadAutoUpdater(platform);
  if (!updater) {
    log.warn('[updater] the updater module is missing; automatic updates are off for this run');
    return null;
  }
  if (updateChannel) updater.channel = updateChannel;
  // Choosing a channel has allowed them.
  updater.allowDowngrade = false;
  updater.autoDownload = false;
  updater.autoInstallOnAppQuit = true;
  updater.logger = log;

  let lastPercent = -1;
  function tell(type: UpdateEvent['type'], raw?: Fields): void {
    const event = updateEventPayload(type, raw);
    if (event) send(event);
  }
  const on = (event: string, listener: (given: Fields) => void) =>
    updater.on(event, (given) => listener(isRecord(given) ? given : {}));

  on('checking-for-update', () => {
    log.info('[updater] checking for updates');
    tell('checking');
  });
  on('update-available', (offer) => {
    const { version } = offer;
    const { ok, stamped, offeredOrigin, expectedOrigin } = evaluateUpdateOffer({ apiOrigin, info: offer });
    if (!ok) {
      const refused = { version, offeredOrigin, expectedOrigin };
      log.error('[updater] REFUSED update: baked for another API origin; not downloading', refused);
      // Or the page would show for ever that it is looking.
      tell('error');
      return;
    }
    const originStamp = stamped ? 'match' : 'absent (pre-split feed file)';
    log.info('[updater] update available', { version, originStamp });
    lastPercent = -1;
    tell('available', offer);
    updater.downloadUpdate().catch((error) => {
      log.warn('[updater] download failed', messageOf(error));
      tell('error');
    });
  });
  on('update-not-available', ({ version }) => {
    log.info('[updater] up to date', { version });
    tell('not-available');
  });
  on('download-progress', (progress) => {
    const event = shouldNotifyProgress(lastPercent, progress.percent) && updateEventPayload('progress', progress);
    if (!event || !('percent' in event)) return;
    lastPercent = event.percent;
    send(event);
  });
  on('update-downloaded', (offer) => {
    log.info('[updater] update downloaded; will install on quit or restart', { version: offer.version });
    tell('downloaded', offer);
  });
  updater.on('error', (error) => {
    log.warn('[updater] error (will retry on the next check)', messageOf(error));
    tell('error');
  });

  platform.answer('installUpdate', (from) => {
    if (!trustedSender(from)) return null;
    log.info('[updater] player chose restart-to-update');
    // After the answer has gone out.
    clock.setTimeout(() => updater.quitAndInstall(), 0);
    return null;
  });

  const check = (): void => {
    updater.checkForUpdates().catch((error) => log.warn('[updater] check failed', messageOf(error)));
  };
  clock.setTimeout(check, FIRST_CHECK_DELAY_MS);
  clock.setInterval(check, RECHECK_INTERVAL_MS);
  return updater;
}
