// What stands on the pages, found by any of its words and shown at its heading.
import { frameText } from '../language/guideText';
import { guidePageFor } from '../pages/pageTable';
import { guidePath, guideRoutes } from '../routes';
import type { GuideSearchEntry } from './entries';
import { normalizeGuideSearchText } from './plainText';

/** But for what `entries` lead to already, be it a whole section or a card of it. */
export function readGuideSections(entries: readonly GuideSearchEntry[]): GuideSearchEntry[] {
  const known = new Set(entries.map(({ href }) => href));
  const page = document.createElement('template');
  return guideRoutes.flatMap(({ id, sub, navKey }) => {
    page.innerHTML = guidePageFor(id).render({ params: [], sub, titleKey: navKey });
    for (const card of page.content.querySelectorAll('.guide-card[id], .guide-page-card')) card.remove();
    return [...page.content.querySelectorAll('.guide-section')].flatMap((section): GuideSearchEntry[] => {
      const href = `${guidePath(sub)}#${section.id}`;
      if (known.has(href)) return [];
      const label = section.querySelector('h2')?.textContent ?? '';
      // Nothing else keeps the words of two paragraphs or cells apart.
      for (const part of section.querySelectorAll('*')) part.append(' ');
      const text = normalizeGuideSearchText(section.textContent ?? '');
      return [{ label, type: frameText(navKey), href, haystack: normalizeGuideSearchText(label), text }];
    });
  });
}
