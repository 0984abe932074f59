// Every page of the console, with its name and its right. Each is fetched when it is first shown.
import type { ComponentType } from 'preact';
import type { AdminTextKey } from '../language/adminText';
import { ADMIN_PAGE_IDS, type AdminPageId, type AdminPermission } from '../rights';
import type { AdminRoute } from './route';

type ListedPage = (typeof ADMIN_PAGE_IDS)[number];

export interface AdminPageEntry {
  id: ListedPage;
  labelKey: AdminTextKey;
  permission: AdminPermission;
}

export interface AdminNavSection {
  id: string;
  labelKey?: AdminTextKey;
  defaultPage: ListedPage;
  items: readonly AdminPageEntry[];
}

export const adminPages: readonly AdminPageEntry[] = ADMIN_PAGE_IDS.map((id) => ({
  id,
  labelKey: `nav.page.${id}`,
  permission: `${id}.view`,
}));

const entries = (...ids: ListedPage[]): AdminPageEntry[] =>
  ids.flatMap((id) => adminPages.find((page) => page.id === id) ?? []);

export const adminNavigation: readonly AdminNavSection[] = [
  { id: 'overview', defaultPage: 'overview', items: entries('overview') },
  {
    id: 'people',
    labelKey: 'nav.people',
    defaultPage: 'accounts',
    items: entries('accounts', 'characters', 'online-players', 'guilds'),
  },
  {
    id: 'moderation',
    labelKey: 'nav.moderation',
    defaultPage: 'moderation',
    items: entries('moderation', 'moderation-history', 'chat-filter', 'bug-reports', 'unstuck-reports'),
  },
  {
    id: 'detection',
    labelKey: 'nav.detection',
    defaultPage: 'suspicious-players',
    items: entries('suspicious-players', 'detection-calibration', 'antibot-config'),
  },
  {
    id: 'addresses',
    labelKey: 'nav.addresses',
    defaultPage: 'shared-ips',
    items: entries('shared-ips', 'blocked-ips'),
  },
  { id: 'server', labelKey: 'nav.server', defaultPage: 'tick-perf', items: entries('tick-perf', 'usage', 'staff') },
];

type PageModule = Promise<{ default: ComponentType<{ route: AdminRoute }> }>;

export const pageLoaders: Record<AdminPageId, () => PageModule> = {
  overview: () => import('../pages/overviewPage'),
  accounts: () => import('../pages/accountsPage'),
  characters: () => import('../pages/charactersPage'),
  'online-players': () => import('../pages/onlinePlayersPage'),
  usage: () => import('../pages/providerUsagePage'),
  'tick-perf': () => import('../pages/tickPerfPage'),
  moderation: () => import('../pages/moderationQueuePage'),
  'moderation-history': () => import('../pages/moderationHistoryPage'),
  'suspicious-players': () => import('../pages/suspiciousPlayersPage'),
  'detection-calibration': () => import('../pages/detectionCalibrationPage'),
  'antibot-config': () => import('../pages/antibotConfigPage'),
  'shared-ips': () => import('../pages/sharedIpsPage'),
  'chat-filter': () => import('../pages/chatFilterPage'),
  'blocked-ips': () => import('../pages/blockedIpsPage'),
  'bug-reports': () => import('../pages/bugReportsPage'),
  'unstuck-reports': () => import('../pages/unstuckReportsPage'),
  staff: () => import('../pages/staffPage'),
  guilds: () => import('../pages/guildsPage'),
  ip: () => import('../pages/ipPage'),
};

/** Null while the rights are unknown, and for who may see no page at all. */
export function resolveAdminRoute(route: AdminRoute, can: (permission: string) => boolean): AdminRoute | null {
  if (can(`${route.page}.view`)) return route;
  const first = adminPages.find(({ permission }) => can(permission));
  return first ? { page: first.id } : null;
}
