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

type PageModule = Promise<{ default: ComponentType<{ route: AdminRoute }> }>;

/** The menu's groups in their order, each with the page that its heading leads to. */
const groups = {
  overview: { defaultPage: 'overview' },
  people: { labelKey: 'nav.people', defaultPage: 'accounts' },
  moderation: { labelKey: 'nav.moderation', defaultPage: 'moderation' },
  detection: { labelKey: 'nav.detection', defaultPage: 'suspicious-players' },
  addresses: { labelKey: 'nav.addresses', defaultPage: 'shared-ips' },
  server: { labelKey: 'nav.server', defaultPage: 'tick-perf' },
} satisfies Record<string, Pick<AdminNavSection, 'labelKey' | 'defaultPage'>>;

/** Each with its group of the menu, in which the pages have the order of `ADMIN_PAGE_IDS`. */
const pages: {
  [Id in AdminPageId]: [group: Id extends ListedPage ? keyof typeof groups : null, load: () => PageModule];
} = {
  overview: ['overview', () => import('../pages/overviewPage')],
  accounts: ['people', () => import('../pages/accountsPage')],
  characters: ['people', () => import('../pages/charactersPage')],
  'online-players': ['people', () => import('../pages/onlinePlayersPage')],
  usage: ['server', () => import('../pages/providerUsagePage')],
  'tick-perf': ['server', () => import('../pages/tickPerfPage')],
  moderation: ['moderation', () => import('../pages/moderationQueuePage')],
  'moderation-history': ['moderation', () => import('../pages/moderationHistoryPage')],
  'suspicious-players': ['detection', () => import('../pages/suspiciousPlayersPage')],
  'detection-calibration': ['detection', () => import('../pages/detectionCalibrationPage')],
  'antibot-config': ['detection', () => import('../pages/antibotConfigPage')],
  'shared-ips': ['addresses', () => import('../pages/sharedIpsPage')],
  'chat-filter': ['moderation', () => import('../pages/chatFilterPage')],
  'blocked-ips': ['addresses', () => import('../pages/blockedIpsPage')],
  'bug-reports': ['moderation', () => import('../pages/bugReportsPage')],
  'unstuck-reports': ['moderation', () => import('../pages/unstuckReportsPage')],
  staff: ['server', () => import('../pages/staffPage')],
  guilds: ['people', () => import('../pages/guildsPage')],
  ip: [null, () => import('../pages/ipPage')],
};

export const loadPage = (id: AdminPageId): PageModule => pages[id][1]();

export const adminNavigation: readonly AdminNavSection[] = Object.entries(groups).map(([id, group]) => ({
  id,
  ...group,
  items: adminPages.filter((page) => pages[page.id][0] === id),
}));

/** Null while the rights are unknown, and for who may see no page at all. */
export function resolveAdminRoute(route: AdminRoute, can: (permission: string) => boolean): AdminRoute | null {
  if (can(`${route.page}.view`)) return route;
  const first = adminPages.find(({ permission }) => can(permission));
  return first ? { page: first.id } : null;
}
