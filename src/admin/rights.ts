// Which pages the console has, and who may do what on them. The realm goes by this too.

/** In the order of the navigation. Whoever may not see the page that he asks for is led to the first that he may. */
export const ADMIN_PAGE_IDS = [
  'overview',
  'accounts',
  'characters',
  'online-players',
  'tick-perf',
  'usage',
  'moderation',
  'moderation-history',
  'suspicious-players',
  'detection-calibration',
  'antibot-config',
  'shared-ips',
  'chat-filter',
  'blocked-ips',
  'bug-reports',
  'unstuck-reports',
  'staff',
  'guilds',
] as const;

/** One address has a page as well, though no entry in the navigation. */
export type AdminPageId = (typeof ADMIN_PAGE_IDS)[number] | 'ip';
export type AdminPermission =
  `${AdminPageId}.view` | 'moderation.act' | 'accounts.password' | 'antibot.edit' | 'staff.manage';

const EVERY_PAGE: readonly AdminPageId[] = [...ADMIN_PAGE_IDS, 'ip'];
const ADDRESS_PAGES: readonly AdminPageId[] = ['shared-ips', 'blocked-ips', 'ip'];

const viewsBut = (...left: readonly AdminPageId[]): AdminPermission[] =>
  EVERY_PAGE.filter((page) => !left.includes(page)).map((page): AdminPermission => `${page}.view`);

export const ADMIN_ROLES = {
  viewer: viewsBut('staff', 'antibot-config', ...ADDRESS_PAGES),
  moderator: [...viewsBut('staff'), 'moderation.act'],
  admin: ['*'],
} satisfies Record<string, readonly (AdminPermission | '*')[]>;
export type AdminRole = keyof typeof ADMIN_ROLES;

export const isAdminRole = (name: string): name is AdminRole => Object.hasOwn(ADMIN_ROLES, name);

export function hasAdminPermission(granted: readonly string[], wanted: string): boolean {
  return granted.includes('*') || granted.includes(wanted);
}
