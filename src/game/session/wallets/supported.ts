/** What a shell is asked about its wallets; each kind of shell has one of the two. */
export interface WalletBridge {
  solanaMobileCapabilities?(): Promise<{ distribution?: string; device?: string; mwaAvailable?: boolean }>;
  walletConnectionSupported?(): Promise<boolean>;
}

interface Surroundings {
  /** Whoever built the page wants none. */
  disabled: boolean;
  nativeApp: boolean;
  desktopApp: boolean;
  bridge?: WalletBridge;
}

/** A shop for apps may forbid them, so a shell that can't be asked counts as one that forbids. */
export async function walletSupported({ disabled, nativeApp, desktopApp, bridge }: Surroundings): Promise<boolean> {
  if (disabled) return false;
  try {
    if (nativeApp) {
      const { distribution, device, mwaAvailable } = (await bridge?.solanaMobileCapabilities?.()) ?? {};
      return distribution === 'solana-dapp-store' && device === 'seeker' && mwaAvailable === true;
    }
    return !desktopApp || (await bridge?.walletConnectionSupported?.()) === true;
  } catch {
    return false;
  }
}
