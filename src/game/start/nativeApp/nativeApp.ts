// The shell of the mobile app, as its pages see it. None is built yet; whoever builds one puts this object on them.

/** Both kinds of shells: some answer at once, some with a promise. */
export interface ListenerHandle {
  remove(): unknown;
}

export interface OtaPlugin {
  addListener(
    event: 'download' | 'downloadComplete' | 'downloadFailed',
    listener: (report: { percent?: unknown }) => void,
  ): ListenerHandle | Promise<ListenerHandle>;
  /** Starts the page anew with what was downloaded; answers whether it could. */
  apply(): Promise<boolean>;
}

export interface StoreUpdateOffer {
  storeVersion?: string;
  storeUrl?: string;
}

export interface NativeApp {
  /** Told when the app goes to the background and comes back. */
  onAppState?(listener: (state: { isActive: boolean }) => void): ListenerHandle | Promise<ListenerHandle>;
  /** By name. */
  plugins?: Record<string, unknown>;
  solanaMobileCapabilities?(): Promise<{ distribution?: string; device?: string; mwaAvailable?: boolean }>;
  /** Shows an outside service's page beside the game, and answers the code with which it ended. */
  visitForCode?(url: string): Promise<string>;
  updates?: OtaPlugin;
  /** Null while the store has nothing newer. */
  storeUpdate?(): Promise<StoreUpdateOffer | null>;
  openStore?(url?: string): Promise<unknown>;
}

export function findNativeApp(scope: object = globalThis): NativeApp | undefined {
  const shell = Reflect.get(scope, 'qelNativeApp');
  return typeof shell === 'object' && shell !== null ? shell : undefined;
}

interface Recovery {
  /** Answers whether an update is on its way that makes the refusal moot. */
  handleIncompatibleDisconnect(reason: string): boolean;
}

/** Null in every browser. */
export const otaRecovery: { current: Recovery | null } = { current: null };
