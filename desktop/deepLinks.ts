// Signing in and paying happen in the player's own browser, which comes back by a link of the app's own. The link brings
// a code, which waits here until the page takes it.
import { DEEP_LINK_PROTOCOL } from './identity';
import type { ShellPlatform } from './platform';
import { buildWalletHandoffBrowserUrl, codeOfDeepLink, parseWalletHandoffDeepLink } from './walletHandoff';

interface DeepLinkOptions {
  platform: ShellPlatform;
  loginOrigin: string;
  apiOrigin: string;
  /** To the page; answers whether there is a window to bring forward. */
  push: (channel: string, code: string) => boolean;
  focusMainWindow: () => void;
}

export function createDeepLinks({ platform, loginOrigin, apiOrigin, push, focusMainWindow }: DeepLinkOptions) {
  let pendingLoginCode: string | null = null;
  let pendingWalletHandoffCode: string | null = null;

  function hand(channel: string, code: string): void {
    if (push(channel, code)) focusMainWindow();
  }

  function deliverLoginCode(code: string): void {
    pendingLoginCode = code;
    hand('loginCode', code);
  }

  function deliverWalletHandoffCode(code: string): void {
    pendingWalletHandoffCode = code;
    // The browser keeps the focus there unless it is taken.
    if (platform.system === 'darwin') platform.focusApp();
    hand('walletHandoffCode', code);
  }

  return {
    handleDeepLink(url: unknown): void {
      const wallet = parseWalletHandoffDeepLink(url);
      const loginCode = codeOfDeepLink(url, 'desktop-login');
      if (wallet) deliverWalletHandoffCode(wallet.code);
      else if (loginCode) deliverLoginCode(loginCode);
    },
    takeLoginCode(): string | null {
      const code = pendingLoginCode;
      pendingLoginCode = null;
      return code;
    },
    takeWalletHandoffCode(): string | null {
      const code = pendingWalletHandoffCode;
      pendingWalletHandoffCode = null;
      return code;
    },
    openDesktopLogin(): void {
      // Throws where that origin is no address, so that the page can say that signing in has failed.
      const { href } = new URL('/desktop-login', loginOrigin);
      // Nobody waits for the browser, and the page has no use for its troubles.
      platform.openExternal(href).catch(() => {});
    },
    async openDesktopWalletHandoff(code: unknown): Promise<void> {
      await platform.openExternal(buildWalletHandoffBrowserUrl(apiOrigin, code));
    },
  };
}

export type DeepLinks = ReturnType<typeof createDeepLinks>;

export function deepLinkIn(commandLine: readonly string[]): string | undefined {
  return commandLine.find((arg) => arg.startsWith(`${DEEP_LINK_PROTOCOL}://`));
}
