import { escapeHtml } from '../../game/language/format';
import { guideFacts } from '../facts';
import { frameText, guideText } from '../language/guideText';
import { formatLocaleNumber, proseHtml } from '../prose';
import { guidePagePath, guidePath, guideSequence } from '../routes';
import { guideCard, guideGrid } from './markup';
import type { GuidePage } from './page';

type Section = 'facts' | 'journey' | 'systems' | 'pages';

const section = (name: Section, body: string): string =>
  `<section class="guide-section" id="${name}"><h2 class="guide-section-h">${proseHtml(`home.${name}`)}</h2>${body}</section>`;

const told = (name: 'journey' | 'systems'): string =>
  section(name, `<p class="guide-section-sub">${proseHtml(`home.${name}Body`)}</p>`);

function hero(): string {
  return `<section class="guide-hero" aria-labelledby="guide-hero-title">
    <div class="guide-hero-inner">
      <p class="guide-eyebrow">${proseHtml('home.eyebrow')}</p>
      <h1 class="guide-hero-title" id="guide-hero-title">${proseHtml('home.title')}</h1>
      <p class="guide-hero-sub">${proseHtml('home.lead')}</p>
      <p class="guide-hero-cta">
        <a class="guide-cta" href="/play">${proseHtml('home.play')}</a>
        <a class="guide-cta guide-cta-ghost" href="${guidePagePath('how-to-play')}">${proseHtml('home.learn')}</a>
      </p>
    </div>
  </section>`;
}

function pageCards(): string {
  const cards = guideSequence.map(({ sub, navKey, descKey }) => {
    const [name, description] = [frameText(navKey), descKey ? frameText(descKey) : ''];
    return `<a class="guide-card guide-page-card" href="${guidePath(sub)}"><h3>${escapeHtml(name)}</h3><p class="guide-card-meta">${escapeHtml(description)}</p></a>`;
  });
  return section('pages', guideGrid(cards));
}

export const GuideHomePage: GuidePage = {
  render() {
    const facts = (
      [
        ['factClasses', guideFacts.classCount],
        ['factMaps', guideFacts.mapCount],
        ['factQuests', guideFacts.questCount],
        ['factCap', guideFacts.levelCap],
      ] as const
    ).map(([label, value]) => guideCard(guideText(`home.${label}`), formatLocaleNumber(value)));
    return (
      hero() +
      section('facts', `<div class="guide-facts">${guideGrid(facts)}</div>`) +
      told('journey') +
      told('systems') +
      pageCards()
    );
  },
};
