import { expect, it, vi } from 'vitest';
import { GuideDungeonsPage } from './pages/dungeonsPage';
import { GuideGearPage } from './pages/gearPage';
import { GuideHomePage } from './pages/homePage';
import type { GuidePage } from './pages/page';
import { GuideQuestsPage } from './pages/questsPage';
import { GuideWorldPage } from './pages/worldPage';
import { buildGuideSearchIndex, searchGuideIndex } from './search/entries';

vi.mock(import('../game/content/kal7/arc/arcQuests'), async (load) => {
  const tables = await load();
  const errand = tables.kal7ArcQuests.find(({ group }) => group === 'side');
  const further = errand ? [{ ...errand, questId: 'M01-Q99', title: 'The Ninety-Ninth Goose' }] : [];
  return { ...tables, kal7ArcQuests: [...tables.kal7ArcQuests, ...further] };
});
vi.mock(import('../game/content/kal7/gear/ranks'), async (load) => {
  const tables = await load();
  const dearer = tables.kal7EquipmentRanks.map((rank) => ({ ...rank, darksteelCost: rank.darksteelCost + 7 }));
  return { ...tables, kal7EquipmentRanks: dearer };
});
vi.mock(import('../game/content/kal7/arc/dungeonSources'), async (load) => {
  const tables = await load();
  return { ...tables, Kal7TicketRules: { ...tables.Kal7TicketRules, defaultMax: 44 } as never };
});

it('follows the tables with its pages, counts, sentences and search', () => {
  const show = (page: GuidePage) =>
    page.render({ params: [], sub: '', titleKey: 'guide.brand' }).replace(/<[^>]*>/g, ' ');
  expect(show(GuideHomePage)).toContain(' 231 ');
  expect(show(GuideQuestsPage)).toMatch(/Side quests · 91 .*The Ninety-Ninth Goose/s);
  expect(show(GuideWorldPage)).toContain('The Ninety-Ninth Goose');
  expect(searchGuideIndex(buildGuideSearchIndex(), 'goose ninety').map(({ href }) => href)).toEqual([
    '/wiki/quests#quest-M01-Q99',
  ]);
  expect(show(GuideGearPage)).toContain('50 Uncommon Metal and 1,007 darksteel');
  expect(show(GuideDungeonsPage)).toContain('You have 44 of them');
});
