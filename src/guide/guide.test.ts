// @vitest-environment happy-dom
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { localeLoaders } from '../game/language/localeLoaders';
import { getLanguage, setLanguage } from '../game/language/translate';
import {
  kal7ArcQuestCatalog,
  kal7CampaignRegions,
  kal7ClassCatalog,
  kal7EquipmentRanks,
  kal7OpenDungeons,
  kal7TicketedDungeons,
} from './facts';
import { GuideApp } from './guideApp';
import { skillName } from './names';
import { miningBands } from './pages/gearPage';
import { guidePath, guideRoutes, matchGuideRoute } from './routes';
import { buildGuideSearchIndex, groupGuideResults, searchGuideIndex } from './search/entries';
import { highlightGuideMatch } from './search/searchBox';

let app: GuideApp;
/** A page listens as long as it lives, and each test opens one of its own. */
const listen = vi.spyOn(document, 'addEventListener');

function openGuide(path: string): void {
  for (const [type, listener] of listen.mock.calls) document.removeEventListener(type, listener);
  listen.mockClear();
  history.replaceState({}, '', path);
  document.body.innerHTML = '<div id="guide-app"></div>';
  app = new GuideApp(document.getElementById('guide-app') as HTMLElement);
  app.start();
}

const main = () => document.getElementById('guide-main') as HTMLElement;
const shown = (): string | undefined => document.body.dataset.guideRoute;
const input = () => document.getElementById('guide-search-input') as HTMLInputElement;

function type(query: string): string[] {
  input().value = query;
  input().dispatchEvent(new Event('input'));
  return [...document.querySelectorAll('.guide-search-opt-label')].map(({ textContent }) => textContent ?? '');
}
const press = (key: string) =>
  input().dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }));

beforeEach(() => {
  localStorage.clear();
  setLanguage('en');
});

describe('a walk through all pages', () => {
  const texts = new Map<string, string>();
  const ids = new Map<string, string[]>();
  const links: string[] = [];

  it('shows words, and nothing that only the code should see', () => {
    for (const { id, sub } of guideRoutes) {
      const path = guidePath(sub);
      openGuide(path);
      texts.set(id, main().innerHTML.replace(/<[^>]*>/g, '\n'));
      ids.set(
        path,
        Array.from(document.querySelectorAll('[id]'), (element) => element.id),
      );
      links.push(
        ...Array.from(document.querySelectorAll('a'), (link) => new URL(link.href, location.href)).map(
          ({ pathname, hash }) => pathname + hash,
        ),
      );
    }
    const faults = [...texts].flatMap(([page, text]) =>
      (
        text.match(
          /\{\w*\}|\[\[|undefined|NaN|\b(guide|hud|hudChrome|[iI]tem[uU]i|classDetails|entities|sim)\.\w+\.\w+|\bm\d\d-[\w-]+|metal[A-Z]\w+/g,
        ) ?? []
      ).map((found) => `${page}: ${found}`),
    );
    expect(faults).toEqual([]);
    for (const [path, all] of ids) expect(new Set(all).size, path).toBe(all.length);
  });

  it('leads every link and every search entry to something that exists', () => {
    const isDead = (href: string): boolean => {
      const [path, hash] = href.split('#');
      if (path === '/play' || path === '/editor') return false;
      return !matchGuideRoute(path) || (hash !== undefined && !ids.get(path)?.includes(decodeURIComponent(hash)));
    };
    const found = buildGuideSearchIndex().map(({ href }) => href);
    expect([...new Set([...links, ...found])].filter(isDead)).toEqual([]);
  });

  it('leaves out nothing that the game has', () => {
    const missing = (page: string, names: string[]) => names.filter((name) => !texts.get(page)?.includes(name));
    const skills = kal7ClassCatalog.flatMap((row) => row.skills.map(skillName));
    expect(missing('classes', skills)).toEqual([]);
    expect(
      missing(
        'world',
        kal7CampaignRegions.flatMap(({ name, people }) => [name, ...people.map((row) => row.name)]),
      ),
    ).toEqual([]);
    expect(
      missing(
        'quests',
        kal7ArcQuestCatalog.flatMap(({ title, questId }) => [title, questId]),
      ),
    ).toEqual([]);
    expect(
      missing(
        'dungeons',
        kal7OpenDungeons.map(({ name }) => name),
      ),
    ).toEqual([]);
    app.renderRoute('/wiki/dungeons');
    const cards = () => main().querySelectorAll('.guide-card').length;
    expect(cards()).toBe(kal7OpenDungeons.length + kal7TicketedDungeons.length);
    app.renderRoute('/wiki/gear');
    expect(main().querySelectorAll('[data-quality]').length).toBe(kal7EquipmentRanks.length);
  });
});

it('tells each region in two sentences of its own', () => {
  openGuide('/wiki/world');
  const told = [...main().querySelectorAll('.guide-region > div p:last-child')].map(
    ({ textContent }) => textContent ?? '',
  );
  expect(told.length).toBe(kal7CampaignRegions.length);
  expect(told.filter((text) => (text.match(/\.( |$)/g) ?? []).length !== 2)).toEqual([]);
  expect(new Set(told).size).toBe(told.length);
});

describe('addresses', () => {
  it.each([
    ['/wiki', 'home'],
    ['/wiki/', 'home'],
    ['/wiki/gear?lang=de_DE#sec-2', 'gear'],
    ['/wiki/quests/more', 'quests'],
    ['/wiki/nowhere', undefined],
    ['/wikipedia', undefined],
  ])('%s is the page %s', (path, id) => {
    expect(matchGuideRoute(path)?.route.id).toBe(id);
  });

  it('goes to a shared link’s card at once, and marks it', () => {
    const scrolled = vi.spyOn(Element.prototype, 'scrollIntoView');
    openGuide('/wiki/quests#quest-M12-Q03');
    expect(scrolled.mock.contexts.map((element) => (element as Element).id)).toEqual(['quest-M12-Q03']);
    expect(document.querySelector('.is-target')?.id).toBe('quest-M12-Q03');
    scrolled.mockRestore();
  });

  it('follows its own links, and leaves all other clicks to the browser', () => {
    openGuide('/wiki/gear');
    const isFollowed = (link: string, init: MouseEventInit = {}): boolean => {
      main().insertAdjacentHTML('beforeend', link);
      let followed = false;
      const look = (event: Event): void => {
        followed = event.defaultPrevented;
        event.preventDefault();
      };
      window.addEventListener('click', look, { once: true });
      main().lastElementChild?.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true, ...init }));
      return followed;
    };
    const others: [string, MouseEventInit?][] = [
      ['<a href="/wiki/faq">x</a>', { ctrlKey: true }],
      ['<a href="/wiki/faq">x</a>', { button: 1 }],
      ['<a href="/wiki/faq" download>x</a>'],
      ['<a href="/wiki/faq" target="_blank">x</a>'],
      ['<a href="/play">x</a>'],
      ['<a href="/wikipedia">x</a>'],
      ['<a href="https://example.com/wiki">x</a>'],
      ['<a href="#sec-1">x</a>'],
      ['<a href="/wiki/gear#sec-1">x</a>'],
    ];
    expect(others.filter(([link, init]) => isFollowed(link, init))).toEqual([]);
    expect(shown()).toBe('gear');
    expect(isFollowed('<a href="/wiki/faq#sec-2"><b>x</b></a>')).toBe(true);
    expect([shown(), location.pathname]).toEqual(['faq', '/wiki/faq']);
  });

  it('keeps the language of a shared address, and follows a link on the page that has one, without a page load', () => {
    setLanguage('de_DE');
    openGuide('/wiki/gear?lang=de_DE');
    const follow = (href: string): boolean => {
      main().insertAdjacentHTML('beforeend', `<a href="${href}">x</a>`);
      return !main().lastElementChild?.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }));
    };
    expect(follow('/wiki/quests')).toBe(true);
    expect(location.pathname + location.search).toBe('/wiki/quests?lang=de_DE');
    expect(follow('/wiki/quests#quest-M12-Q03')).toBe(true);
    expect(location.search + location.hash).toBe('?lang=de_DE#quest-M12-Q03');
    expect(document.querySelector('.is-target')?.id).toBe('quest-M12-Q03');
  });

  it('has a menu on the page that does not exist, and no breadcrumbs for search engines', () => {
    openGuide('/wiki/nowhere');
    expect(shown()).toBe('notfound');
    expect(document.querySelectorAll('.guide-menu a').length).toBe(guideRoutes.length - 1);
    const graph = JSON.parse(document.getElementById('guide-structured-data')?.textContent ?? '')['@graph'];
    expect(graph.map((node: Record<string, string>) => node['@type'])).toEqual(['WebSite', 'WebPage']);
  });
});

describe('the search', () => {
  it('finds by keys alone what was typed without its accents', () => {
    openGuide('/wiki');
    document.body.dispatchEvent(new KeyboardEvent('keydown', { key: '/', bubbles: true, cancelable: true }));
    expect(document.activeElement).toBe(input());
    expect(type('ossario')[0]).toBe('Galerias do Ossário');
    expect(document.querySelector('.guide-search-opt mark')?.textContent).toBe('Ossário');
    press('ArrowDown');
    press('Enter');
    expect([shown(), location.hash]).toEqual(['world', '#map-m07-galerias-do-ossario']);
    expect(document.querySelector('.is-target')?.id).toBe('map-m07-galerias-do-ossario');
    expect([input().value, input().getAttribute('aria-expanded')]).toEqual(['', 'false']);

    // Whoever chooses none means the first, even if a click beside the list has closed it.
    expect(type('piercing spear')[0]).toBe('Piercing Spear');
    document.body.click();
    press('Enter');
    expect([shown(), document.querySelector('.is-target h3')?.textContent]).toEqual(['classes', 'Lancer']);

    type('quest');
    press('ArrowUp');
    expect(document.querySelector('.is-active')).toBe([...document.querySelectorAll('.guide-search-opt')].at(-1));
  });

  it.each(['<b>x</b>', '(', '\\', '"><img src=x>'])('answers %s with no results, and nothing else', (query) => {
    openGuide('/wiki');
    type(query);
    expect(document.getElementById('guide-search-results')?.innerHTML).toMatch(
      /^<p class="guide-search-empty">No results[^<]*<\/p>$/,
    );
    type('  ');
    expect(document.getElementById('guide-search-results')?.hidden).toBe(true);
  });

  it('answers a question by its telling words, and marks them', () => {
    openGuide('/wiki');
    expect(type('Which class heals?')[0]).toBe('Taoist');
    expect(type('scroll')[0]).toBe('Forging and enhancing');
    expect(type('where is the xyzzy')).toEqual([]);
    expect(type('m03-q06')[0]).toBe('Old Root Stands Up');
    expect(highlightGuideMatch('A Greater Heal', 'a class that heals')).toBe('A Greater <mark>Heal</mark>');
  });

  it('puts what begins with the query before what only holds it, and groups by the best', () => {
    const index = ['A long sword', 'Sword', 'Broadsword', 'Blade'].map((label, place) => ({
      label,
      type: place === 1 ? 'Skill' : 'Page',
      href: '',
      haystack: `${label} sword`.toLowerCase(),
    }));
    const found = searchGuideIndex(index, ' SWORD ');
    expect(found.map(({ label }) => label)).toEqual(['Sword', 'A long sword', 'Broadsword', 'Blade']);
    expect(groupGuideResults(found).map(({ type: name }) => name)).toEqual(['Skill', 'Page']);
  });

  it.each([
    ['Ruínas & Véu', 'ruinas', '<mark>Ruínas</mark> &amp; Véu'],
    ['Ruínas & Véu', 'veu rui', '<mark>Ruí</mark>nas &amp; <mark>Véu</mark>'],
    ['A <b>', 'b', 'A &lt;<mark>b</mark>&gt;'],
  ])('marks in %s what %s found', (label, query, html) => {
    expect(highlightGuideMatch(label, query)).toBe(html);
  });
});

it('changes its language as often as one likes, and keeps page, anchor and one set of everything', async () => {
  openGuide('/wiki/quests#quest-M01-Q02');
  for (const code of ['de_DE', 'ja_JP', 'en', 'de_DE'] as const) await app.changeLanguage(code);
  expect([getLanguage(), document.documentElement.lang, location.search]).toEqual(['de_DE', 'de-DE', '?lang=de_DE']);
  expect([shown(), document.querySelector('.is-target')?.id]).toEqual(['quests', 'quest-M01-Q02']);
  expect(document.querySelectorAll('link[rel=alternate]').length).toBe(23);
  expect(document.querySelectorAll('#guide-structured-data, #guide-lang-select').length).toBe(2);
  expect(document.querySelector('h1')?.textContent).toBe('Quests');
});

it('sets the choice back when a language cannot be loaded', async () => {
  openGuide('/wiki/faq');
  vi.spyOn(localeLoaders, 'sv_SE').mockRejectedValueOnce(new Error('offline'));
  const select = document.getElementById('guide-lang-select') as HTMLSelectElement;
  select.value = 'sv_SE';
  await app.changeLanguage('sv_SE');
  expect([select.value, getLanguage()]).toEqual(['en', 'en']);
});

it('joins mining steps in a row that yield the same', () => {
  const steps = ['a', 'a', 'b', 'a'].map((metal, index) => ({ sequence: index + 1, metals: [metal] }));
  expect(miningBands(steps).map(({ first, last }) => [first, last])).toEqual([
    [1, 2],
    [3, 3],
    [4, 4],
  ]);
});
