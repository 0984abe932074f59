// Proves to the game's server whose Steam account this is. Nothing of Steam is loaded before the first proof is asked for.
import { type BuildSources, buildStampOf, type Distribution } from '../desktopConfig';
import type { Logger } from '../logging';
import type { Environment } from '../platform';
import { messageOf } from '../records';

/** Steam's public test application. */
export const SPACEWAR_APP_ID = 480;
/** The server checks the ticket against the same text. */
export const LINK_TICKET_IDENTITY = 'qel-link';

interface Ticket {
  getBytes?(): Uint8Array | null | undefined;
  cancel?(): void;
}
interface SteamClient {
  auth?: { getAuthTicketForWebApi?(identity: string): Promise<Ticket> };
}
export interface SteamLibrary {
  init(appId: number): SteamClient;
}

export function steamIntegrationEnabled(distribution: Distribution, env: Environment, isPackaged: boolean): boolean {
  return distribution === 'steam' || (!isPackaged && env.QEL_STEAM_DEV === '1');
}

function positiveId(value: unknown): number | null {
  const id = typeof value === 'string' && /^[0-9]+$/.test(value) ? Number(value) : value;
  return Number.isInteger(id) && (id as number) > 0 ? (id as number) : null;
}

export function resolveSteamAppId({ packagedMetadata, env = {}, isPackaged }: BuildSources): number {
  const stamped = positiveId(buildStampOf(packagedMetadata).steamAppId);
  const given = isPackaged === true ? null : positiveId(String(env.QEL_STEAM_APP_ID ?? ''));
  return stamped ?? given ?? SPACEWAR_APP_ID;
}

interface SteamShellOptions extends BuildSources {
  distribution: Distribution;
  log: Logger;
  loadLibrary: () => SteamLibrary;
}

export function createSteamShell({ distribution, log, loadLibrary, ...sources }: SteamShellOptions) {
  const enabled = steamIntegrationEnabled(distribution, sources.env ?? {}, sources.isPackaged === true);
  const appId = resolveSteamAppId(sources);
  let client: SteamClient | null = null;
  let live: Ticket | null = null;

  /** A failure isn't remembered: the player may start Steam and ask again. */
  function getClient(): SteamClient | null {
    if (!enabled) return null;
    try {
      client ??= loadLibrary().init(appId);
    } catch (error) {
      log.warn('[steam] init failed (is Steam running?)', messageOf(error));
    }
    return client;
  }

  function cancel(ticket: Ticket | null): void {
    try {
      ticket?.cancel?.();
    } catch {}
  }

  function cancelLinkTicket(): void {
    const ticket = live;
    live = null;
    cancel(ticket);
  }

  return {
    enabled,
    appId,
    cancelLinkTicket,
    async getLinkTicket(): Promise<string | null> {
      try {
        cancelLinkTicket();
        const ticket = await getClient()?.auth?.getAuthTicketForWebApi?.(LINK_TICKET_IDENTITY);
        const bytes = ticket?.getBytes?.();
        if (!ticket || !bytes?.length) {
          cancel(ticket ?? null);
          return null;
        }
        live = ticket;
        return Buffer.from(bytes).toString('hex');
      } catch (error) {
        log.warn('[steam] link ticket failed', messageOf(error));
        return null;
      }
    },
  };
}

export type SteamShell = ReturnType<typeof createSteamShell>;
