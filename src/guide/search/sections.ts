// What stands on the pages, found by any of its words and shown at its heading.
import { frameText } from '../language/guideText';
import { guidePageFor } from '../pages/pageTable';
import { guidePath, guideRoutes } from '../routes';
import { type GuideSearchEntry, playersWords } from './entries';
import { normalizeGuideSearchText } from './plainText';

/** But for cards that `entries` lead to already. A whole section that they lead to keeps its name and kind. */
export function readGuideSections(entries: readonly GuideSearchEntry[]): GuideSearchEntry[] {
  const known = new Map(entries.map((entry) => [entry.href, entry]));
  const page = document.createElement('template');
  return guideRoutes.flatMap(({ id, sub, navKey }) => {
    page.innerHTML = guidePageFor(id).render({ params: [], sub, titleKey: navKey });
    for (const card of page.content.querySelectorAll('.guide-card[id], .guide-page-card')) card.remove();
    return [...page.content.querySelectorAll('.guide-section')].map((section): GuideSearchEntry => {
      const href = `${guidePath(sub)}#${section.id}`;
      const label = section.querySelector('h2')?.textContent ?? '';
      // Nothing else keeps the words of two paragraphs or cells apart.
      for (const part of section.querySelectorAll('*')) part.append(' ');
      const text = normalizeGuideSearchText(section.textContent ?? '');
      const found = { label, type: frameText(navKey), href, haystack: normalizeGuideSearchText(label) };
      return { words: playersWords(`${id}.${section.id}`), ...found, ...known.get(href), text };
    });
  });
}
