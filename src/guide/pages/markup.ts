// What the pages are put together from. Titles and short lines come as text and are escaped here; bodies are markup.
import { type EntityTextRef, entityTextKey } from '../../game/content/textKeys';
import { contentTranslation } from '../../game/language/contentTranslation';
import { escapeHtml } from '../../game/language/format';
import { translateMarked } from '../../game/language/page';
import { speakAlso, translateOptional } from '../../game/language/translate';
import { type FrameTextKey, frameText, type GuideTextKey, guideText } from '../language/guideText';
import { paragraphsHtml, proseHtml } from '../prose';
import type { GuidePageId } from '../routes';

export type ArticlePageId = Exclude<GuidePageId, 'home'>;

export const guideArticle = (body: string): string => `<article class="guide-article">${body}</article>`;

export function guidePageHeader(id: ArticlePageId): string {
  const title = escapeHtml(frameText(`guide.nav.${id}` satisfies FrameTextKey));
  return `<header class="guide-page-header"><h1>${title}</h1><p class="guide-lead">${proseHtml(`${id}.lead`)}</p></header>`;
}

/** By its id the search leads to it, so it has one of its own on the page. */
export function guideSection(id: string, title: string, body: string): string {
  return `<section class="guide-section"${idAttribute(id)}><h2>${escapeHtml(title)}</h2>${body}</section>`;
}

export const guideGrid = (cards: readonly string[]): string => `<div class="guide-grid">${cards.join('')}</div>`;

interface CardLook {
  readonly id?: string;
  /** Markup before the title. */
  readonly figure?: string;
  /** The quality whose colour it wears. */
  readonly quality?: string;
}

export function guideCard(
  title: string,
  meta: string,
  body = '',
  { id = '', figure = '', quality }: CardLook = {},
): string {
  const wears = quality ? ` data-quality="${escapeHtml(quality)}"` : '';
  const metaLine = meta && `<p class="guide-card-meta">${escapeHtml(meta)}</p>`;
  return `<div class="guide-card"${idAttribute(id)}${wears}>${figure}<h3>${escapeHtml(title)}</h3>${metaLine}${body}</div>`;
}

/**
 * What stands in the second game's stories. Their table is large, so only who reads of them fetches it, by
 * `mount: fetchStories`; until it is there this is English.
 */
export const storyHtml = (ref: EntityTextRef, english: string): string =>
  `<span data-i18n="${escapeHtml(entityTextKey(ref))}">${escapeHtml(contentTranslation(ref) ?? english)}</span>`;

export function fetchStories(main: HTMLElement): undefined {
  speakAlso('kal7Stories').then(() => translateMarked(main));
}

const idAttribute = (id: string): string => (id ? ` id="${escapeHtml(id)}"` : '');

type ProseSection<Page extends string, Key = GuideTextKey> = Key extends `${Page}.${infer Section}.body`
  ? Section
  : never;

/** A heading with a paragraph or two, and perhaps more below them. */
export function guideTextSection<Page extends ArticlePageId>(
  page: Page,
  section: ProseSection<Page>,
  below = '',
): string {
  const key = `${page}.${section}`;
  const title = guideText(`${key}.title` as GuideTextKey);
  return guideSection(section, title, paragraphsHtml(`${key}.body` as GuideTextKey) + below);
}

/** What a class's row in the game's table is called: its weapon, the kind of its damage, how far it reaches. */
export function guideValueLabel(kind: 'weapons' | 'damage' | 'range', value: string): string {
  const word = kind === 'range' ? value.replace(/-range$|^melee-(?=extended)/, '') : value;
  return translateOptional(`classDetails.kal7.${kind}.${word}`) ?? value;
}
