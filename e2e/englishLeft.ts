import type { Page } from 'playwright-core';
import { installWorld } from '../src/game/content/activeWorld';
import { deedTable } from '../src/game/content/deeds/deedTable';
import { delveDefs } from '../src/game/content/instances/delves/delveDefs';
import { dungeonDefs } from '../src/game/content/instances/dungeonDefs';
import { itemDefs } from '../src/game/content/items/itemDefs';
import { profileWorldContent } from '../src/game/content/kal7/arc/campaignWorld';
import { mobTemplates } from '../src/game/content/zones/allMobs';
import { questDefs } from '../src/game/content/zones/allQuests';
import { npcDefs } from '../src/game/content/zones/allZones';
import { english } from '../src/game/language/en/english';
import { dialectBase, type Language, type LocaleTable } from '../src/game/language/languages';
import { localeLoaders } from '../src/game/language/localeLoaders';
import { classicStories } from '../src/game/language/testStories';
import { kal7Stories } from '../src/ui/kal7/testStories';

const sideTables = import.meta.glob<{ table: LocaleTable }>([
  '../src/game/language/locales/*/*.{ts,json}',
  '!../src/game/language/locales/*/game.ts',
]);

/** As it is printed on a key or a pad. */
const PRINTED = ['Enter', 'Back', 'Start'];

/** Whole English texts that a player of that language should never read: he has other words for them. */
export async function englishTexts(language: Language): Promise<ReadonlySet<string>> {
  if (language === 'en' || language === 'en_CA') return new Set();
  const base = dialectBase[language] ?? language;
  await Promise.all(Object.values(import.meta.glob('../src/game/language/en/**/*.ts')).map((load) => load()));
  const sides = Object.entries(sideTables).filter(([path]) => path.includes(`/${base}/`));
  const tables = [
    await localeLoaders[language](),
    ...(await Promise.all(sides.map(async ([, load]) => (await load()).table))),
  ];
  // Names and words that both languages have.
  const own = new Set([...PRINTED, ...tables.flatMap(Object.values<string>)]);
  installWorld(profileWorldContent());
  const secondGame = kal7Stories();
  installWorld(null);
  const named = [deedTable, delveDefs, dungeonDefs, itemDefs, mobTemplates, npcDefs, questDefs];
  const texts = [
    ...Object.values<string>(english),
    ...named.flatMap((table) => Object.values<{ name: string }>(table)).map(({ name }) => name),
    ...[...classicStories(), ...secondGame].map((story) => story.english),
  ];
  return new Set(texts.filter((text) => /[a-z]{3}/i.test(text) && !own.has(text)));
}

/** All that stands on the page, seen or read out, each text whole. */
export function wordsOn(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    const words = new Set<string>();
    const walker = document.createTreeWalker(document.querySelector('#ui') ?? document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const { textContent, parentElement } = walker.currentNode;
      if (parentElement?.checkVisibility()) words.add(textContent?.trim() ?? '');
    }
    for (const name of ['title', 'aria-label', 'placeholder', 'alt'])
      for (const element of document.querySelectorAll(`#ui [${name}]`)) words.add(element.getAttribute(name) ?? '');
    return [...words];
  });
}
