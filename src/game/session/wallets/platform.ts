import { type PhoneProvider, phoneProviders } from './phoneWallet';

export type PlatformKind = 'desktop-web' | 'phone-web';

/** A phone's wallet apps, except one in whose own browser the page runs: that announces itself. */
export function offeredWallets(
  platform: PlatformKind,
  foundNames: readonly string[],
  standalone: boolean,
): { providers: PhoneProvider[]; kit: boolean } {
  if (platform === 'desktop-web') return { providers: [], kit: true };
  if (standalone) return { providers: [], kit: false };
  const providers = (Object.keys(phoneProviders) as PhoneProvider[]).filter(
    (provider) => !foundNames.includes(phoneProviders[provider].name),
  );
  return { providers, kit: true };
}
