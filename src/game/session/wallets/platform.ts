import { type PhoneProvider, phoneProviders } from './phoneWallet';

export type PlatformKind = 'desktop-web' | 'ios-web' | 'android-web';

export function platformKind({
  userAgent,
  maxTouchPoints,
}: Pick<Navigator, 'userAgent' | 'maxTouchPoints'>): PlatformKind {
  if (/android/i.test(userAgent)) return 'android-web';
  // A tablet of that house calls itself a desktop computer, none of which has a touch screen.
  const isTablet = /macintosh/i.test(userAgent) && maxTouchPoints > 1;
  return isTablet || /iphone|ipad|ipod/i.test(userAgent) ? 'ios-web' : 'desktop-web';
}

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
