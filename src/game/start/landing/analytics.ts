import { parseAddress } from '../../settings/outsideAddress';

declare global {
  interface Window {
    /** The analytics tag's queue. It exists only where the build names a tag. */
    queueAnalytics?(command: 'event', name: string, properties: object): void;
  }
}

const TRACKED_SITES = { 'github.com': 'GitHubClick', 'discord.com': 'DiscordClick', 'discord.gg': 'DiscordClick' };

export function trackAnalyticsEvent(name: string, properties: object = {}, eventId?: string): void {
  window.queueAnalytics?.('event', name, eventId ? { ...properties, event_id: eventId } : properties);
}

/** Covers the links that are in the page now. */
export function trackOutboundLinks(): void {
  for (const link of document.querySelectorAll<HTMLAnchorElement>('a[href]')) {
    const url = parseAddress(link.href);
    const site = Object.entries(TRACKED_SITES).find(([domain]) => `.${url?.hostname}`.endsWith(`.${domain}`));
    if (url && site)
      link.addEventListener('click', () => trackAnalyticsEvent(site[1], { url: url.href, path: url.pathname }));
  }
}
