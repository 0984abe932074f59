// What the desktop shell puts on its pages as `qelDesktop`. An older shell may lack all but the first three, so whoever
// needs one of the others asks whether it is there.

export interface UpdateEvent {
  type: 'checking' | 'available' | 'progress' | 'downloaded' | 'not-available' | 'error';
  version?: string;
  percent?: number;
}

export interface DiscordActivity {
  details: string;
  /** Unix seconds. */
  timestamps?: { start: number };
}

/** The few texts that the shell shows by itself. */
export type ShellStrings = Record<
  'crashTitle' | 'crashBody' | 'crashReload' | 'crashQuit' | 'fatalTitle' | 'fatalBody',
  string
>;

export interface GpuStatus {
  softwareRendering: boolean;
  discreteInactive: boolean;
  adapter: string;
}

type Unsubscribe = () => void;

export interface DesktopBridge {
  openBrowserLogin(): Promise<null>;
  takeLoginCode(): Promise<string | null>;
  onLoginCode(listener: (code: string) => void): Unsubscribe;

  openWalletBrowser?(code: string): Promise<boolean>;
  takeWalletHandoffCode?(): Promise<string | null>;
  onWalletHandoffCode?(listener: (code: string) => void): Unsubscribe;
  walletConnectionSupported?(): Promise<boolean>;
  steamLinkSupported?(): Promise<boolean>;
  steamLinkTicket?(): Promise<string | null>;
  steamLinkSettled?(): Promise<null>;
  epicLinkSupported?(): Promise<boolean>;
  epicLinkProof?(): Promise<string | null>;
  epicLinkSettled?(): Promise<null>;

  setShellStrings?(strings: ShellStrings): Promise<null>;
  reportRendererError?(report: object): void;
  onUpdateEvent?(listener: (event: UpdateEvent) => void): Unsubscribe;
  installUpdate?(): Promise<null>;
  showNotification?(notice: { kind: 'update-ready' | 'party-invite'; title: string; body: string }): void;
  onGpuStatus?(listener: (status: GpuStatus) => void): Unsubscribe;
  onPresentationChanged?(listener: (state: { hidden: boolean }) => void): Unsubscribe;
  onDisplayChanged?(listener: (change: { scaleFactor: number }) => void): Unsubscribe;
  notifyGamepadActivity?(): void;

  /** Each answers whether the choice could be kept. */
  getDisplayMode?(): Promise<'borderless' | 'windowed'>;
  setDisplayMode?(mode: 'borderless' | 'windowed'): Promise<boolean>;
  getGpuForceOptOut?(): Promise<boolean>;
  setGpuForceOptOut?(optOut: boolean): Promise<boolean>;
  setDiscordActivity?(activity: DiscordActivity | null): void;
  setDiscordPresenceEnabled?(enabled: boolean): void;
}
