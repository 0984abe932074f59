export interface BotChallenge {
  token(): string;
  /** A token is good for one call. */
  renew(): void;
}

let widget: BotChallenge | null = null;

/** Empty where the build names no challenge, and until its widget has an answer. */
export const botChallenge: BotChallenge = {
  token: () => widget?.token() ?? '',
  renew: () => widget?.renew(),
};

/** The deployment's own module wraps its provider: `export function mount(container, siteKey): BotChallenge`. */
export async function mountBotChallenge(container: HTMLElement): Promise<void> {
  const { VITE_BOT_CHALLENGE_MODULE: address, VITE_BOT_CHALLENGE_SITE_KEY: siteKey } = import.meta.env;
  if (!address || !siteKey) return;
  const provider: { mount(container: HTMLElement, siteKey: string): BotChallenge } = await import(
    /* @vite-ignore */ address
  );
  widget = provider.mount(container, siteKey);
}
