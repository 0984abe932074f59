// The console's addresses: all it shows stands in the query, so that a link in a new tab lands on the same page.
import { ADMIN_PAGE_IDS, type AdminPageId } from '../rights';

export interface AdminRoute {
  page: AdminPageId;
  ip?: string;
  guildId?: number;
}

export function parseAdminRoute(address: URL): AdminRoute {
  const page = address.searchParams.get('page');
  const ip = address.searchParams.get('ip')?.trim() ?? '';
  if (ip && (page === 'ip' || page === null)) return { page: 'ip', ip };
  if (page === 'guilds') {
    const guildId = Number(address.searchParams.get('guildId'));
    return Number.isSafeInteger(guildId) && guildId > 0 ? { page, guildId } : { page };
  }
  return { page: ADMIN_PAGE_IDS.find((id) => id === page) ?? 'overview' };
}

export const currentAdminRoute = (): AdminRoute => parseAdminRoute(new URL(location.href));

export function adminRouteHref({ page, ip, guildId }: AdminRoute): string {
  const query = new URLSearchParams({ page, ...(ip && { ip }), ...(guildId && { guildId: String(guildId) }) });
  return `${location.pathname}?${query}`;
}

/** Any other click is the browser's: a new tab, a new window, a menu. */
export function isPlainClick(event: MouseEvent): boolean {
  return event.button === 0 && !event.metaKey && !event.ctrlKey && !event.shiftKey && !event.altKey;
}
