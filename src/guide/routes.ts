// The guide's pages, their addresses and the order in which one reads them.
import type { FrameTextKey } from './language/guideText';

export type GuidePageId =
  'home' | 'how-to-play' | 'classes' | 'gear' | 'companions' | 'world' | 'quests' | 'dungeons' | 'faq';
export type GuideGroup = 'begin' | 'character' | 'world' | 'help';

export interface GuideRoute {
  readonly id: GuidePageId;
  /** Its name, in the menu and as a title. */
  readonly navKey: FrameTextKey;
  /** Its path below the guide's own. */
  readonly sub: string;
  readonly group?: GuideGroup;
  /** What search engines and previews say of it. */
  readonly descKey?: FrameTextKey;
}

const row = (id: Exclude<GuidePageId, 'home'>, group: GuideGroup): GuideRoute => ({
  id,
  navKey: `guide.nav.${id}`,
  sub: id,
  group,
  descKey: `guide.description.${id}`,
});

export const guideRoutes: readonly GuideRoute[] = [
  { id: 'home', navKey: 'guide.nav.home', sub: '', descKey: 'guide.description.home' },
  row('how-to-play', 'begin'),
  row('classes', 'character'),
  row('gear', 'character'),
  row('companions', 'character'),
  row('world', 'world'),
  row('quests', 'world'),
  row('dungeons', 'world'),
  row('faq', 'help'),
];

export const guideSequence: readonly GuideRoute[] = guideRoutes.filter(({ id }) => id !== 'home');

export const guideHomePath = '/wiki';

export const guidePath = (sub: string): string => (sub ? `${guideHomePath}/${sub}` : guideHomePath);

export const guidePagePath = (id: GuidePageId): string =>
  guidePath(guideRoutes.find((route) => route.id === id)?.sub ?? '');

export interface GuideRouteMatch {
  readonly route: GuideRoute;
  /** What the address has beyond the page's own path. */
  readonly params: readonly string[];
}

/** The path may carry a query and a hash. */
export function matchGuideRoute(path: string): GuideRouteMatch | undefined {
  const [base, ...segments] = path
    .replace(/[?#].*$/s, '')
    .split('/')
    .filter(Boolean);
  if (`/${base}` !== guideHomePath) return undefined;
  const [sub = '', ...params] = segments;
  const route = guideRoutes.find((each) => each.sub === sub);
  return route && { route, params };
}
