// Proves whose Epic account this is: by the code with which Epic's launcher starts the game, or through an adapter.
import { type BuildSources, buildStampOf, type Distribution } from '../desktopConfig';
import type { Logger } from '../logging';
import type { Environment } from '../platform';
import { isRecord, messageOf } from '../records';

interface EpicIds {
  productId: string;
  deploymentId: string;
  clientId: string;
}
interface ProofHandle {
  proof?: unknown;
  cancel?(): void;
}
interface EpicClient {
  getLinkProof?(): Promise<unknown>;
}
interface EpicAdapter {
  init?(ids: EpicIds): unknown;
}

/**
 * The Epic build always has it; any other only when run unpackaged with the variable set to 1.
 */
export function epicIntegrationEnabled(distribution: Distribution, env: Environment, isPackaged: boolean): boolean {
  return distribution === 'epic' || (!isPackaged && env.QEL_EPIC_DEV === '1');
}

/**
 * Each id is picked on its own, so one may come from the stamp and another from the environment.
 * One found nowhere is an empty string.
 */
export function resolveEpicIds({ packagedMetadata, env = {}, isPackaged }: BuildSources): EpicIds {
  const stamp = buildStampOf(packagedMetadata);
  const pick = (key: string, variable: string): string => {
    // The stamp goes first. In a packaged build the environment has no say, whatever it holds.
    const candidates = [stamp[key], isPackaged === true ? '' : env[variable]];
    const texts = candidates.map((text) => (typeof text === 'string' ? text.trim() : ''));
    return texts.find(Boolean) ?? '';
  };
  return {
    productId: pick('epicProductId', 'QEL_EPIC_PRODUCT_ID'),
    deploymentId: pick('epicDeploymentId', 'QEL_EPIC_DEPLOYMENT_ID'),
    clientId: pick('epicClientId', 'QEL_EPIC_CLIENT_ID'),
  };
}

/** The launcher starts the game with `-AUTH_TYPE=exchangecode -AUTH_PASSWORD=<code>`. */
export function parseLauncherExchangeCode(argv: unknown): string | null {
  if (!Array.isArray(argv)) return null;
  const given: Record<string, string> = {};
  for (const arg of argv) {
    // The value is all that follows the first equals sign, so -AUTH_PASSWORD=ab=c gives ab=c. An
    // argument of another form yields no key and is passed over.
    const [, key, value] = /^--?([a-z_]+)=([\s\S]*)$/i.exec(typeof arg === 'string' ? arg : '') ?? [];
    // Keys are compared in capitals, and of a repeated key the last one counts.
    if (key) given[key.toUpperCase()] = value;
  }
  // A password of any other type is not returned, and an empty one counts as none.
  return given.AUTH_TYPE?.toLowerCase() === 'exchangecode' ? given.AUTH_PASSWORD || null : null;
}

interface EpicShellOptions extends BuildSources {
  distribution: Distribution;
  log: Logger;
  /** None is shipped: the launcher's code is enough. */
  loadAdapter?: () => EpicAdapter | Promise<EpicAdapter>;
  readArgv?: () => unknown;
}

export function createEpicShell({
  distribution,
  log,
  loadAdapter,
  readArgv = () => process.argv,
  ...sources
}: EpicShellOptions) {
  const enabled = epicIntegrationEnabled(distribution, sources.env ?? {}, sources.isPackaged === true);
  const ids = resolveEpicIds(sources);
  // Kept once init has given an object. After a failure it stays null, so the next request tries
  // again.
  let client: EpicClient | null = null;
  // The handle whose proof was handed out last, held so that it can be cancelled.
  let live: ProofHandle | null = null;

  async function getClient(): Promise<EpicClient | null> {
    if (client || !loadAdapter) return client;
    try {
      const made = await (await loadAdapter()).init?.(ids);
      if (isRecord(made)) client = made as EpicClient;
    } catch (error) {
      // Not fatal: without a client the proof falls back to the launcher's arguments.
      log.warn('[epic] init failed (adapter missing or launcher session?)', messageOf(error));
    }
    return client;
  }

  function cancel(handle: ProofHandle | null): void {
    try {
      handle?.cancel?.();
    } catch {}
  }

  function cancelLinkProof(): void {
    const handle = live;
    // Cleared before the call, so a second cancel finds nothing to do.
    live = null;
    cancel(handle);
  }

  // An adapter may answer with a bare string, which leaves nothing to cancel, or with a handle.
  // Anything else, or an empty proof, becomes null.
  async function proofOfAdapter(): Promise<string | null> {
    const answer = await (await getClient())?.getLinkProof?.();
    if (typeof answer === 'string') return answer || null;
    if (!isRecord(answer)) return null;
    const handle = answer as ProofHandle;
    if (typeof handle.proof === 'string' && handle.proof) {
      live = handle;
      return handle.proof;
    }
    // The caller never gets to see this handle, so it is released here.
    cancel(handle);
    return null;
  }

  return {
    enabled,
    ...ids,
    cancelLinkProof,
    async getLinkProof(): Promise<string | null> {
      try {
        // The earlier proof is given up before a new one is asked for, so at most one handle is
        // held between requests made in turn.
        cancelLinkProof();
        if (!enabled) return null;
        // The adapter goes first, and the arguments are read only when it gives null.
        return (await proofOfAdapter()) ?? parseLauncherExchangeCode(readArgv());
      } catch (error) {
        // A rejection from the adapter's getLinkProof ends here with null and without a look at
        // the arguments, unlike a failed init.
        log.warn('[epic] link proof failed', messageOf(error));
        return null;
      }
    },
  };
}

export type EpicShell = ReturnType<typeof createEpicShell>;
