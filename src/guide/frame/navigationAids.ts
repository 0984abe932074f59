// What helps one find the way on a page: where it belongs, what comes before and after it, and what is on it.
import { escapeHtml } from '../../game/language/format';
import { frameText } from '../language/guideText';
import { type GuideGroup, type GuideRoute, guideHomePath, guidePath, guideSequence } from '../routes';

export const guideGroupLabel = (group: GuideGroup): string => frameText(`guide.group.${group}`);

const linkTo = ({ sub, navKey }: GuideRoute): string =>
  `<a href="${guidePath(sub)}">${escapeHtml(frameText(navKey))}</a>`;

export function guideBreadcrumbsHtml(route: GuideRoute, isDetail: boolean, detailTitle: string): string {
  const here = isDetail ? detailTitle : frameText(route.navKey);
  const crumbs = [
    `<li><a href="${guideHomePath}">${escapeHtml(frameText('guide.breadcrumb.home'))}</a></li>`,
    route.group && `<li>${escapeHtml(guideGroupLabel(route.group))}</li>`,
    isDetail && `<li>${linkTo(route)}</li>`,
    `<li aria-current="page">${escapeHtml(here)}</li>`,
  ];
  const label = escapeHtml(frameText('guide.breadcrumb.label'));
  return `<nav class="guide-breadcrumb" aria-label="${label}"><ol>${crumbs.filter(Boolean).join('')}</ol></nav>`;
}

function sequenceSide(route: GuideRoute | undefined, side: 'prev' | 'next'): string {
  if (!route) return '<span class="guide-seq-spacer"></span>';
  const direction = escapeHtml(frameText(`guide.seq.${side}`));
  const name = escapeHtml(frameText(route.navKey));
  return `<a class="guide-seq-link guide-seq-${side}" href="${guidePath(route.sub)}"><span class="guide-seq-dir">${direction}</span><span class="guide-seq-name">${name}</span></a>`;
}

export function guideSequenceNavHtml({ id }: GuideRoute): string {
  const place = guideSequence.findIndex((route) => route.id === id);
  const [before, after] = [guideSequence[place - 1], guideSequence[place + 1]];
  if (place < 0 || (!before && !after)) return '';
  const label = escapeHtml(frameText('guide.seq.label'));
  return `<nav class="guide-seq" aria-label="${label}">${sequenceSide(before, 'prev')}${sequenceSide(after, 'next')}</nav>`;
}

const FEWEST_HEADINGS = 3;
const WIDE = '(min-width: 1240px)';
const READING_ZONE = '-15% 0px -75% 0px';

/** Beside a wide page, and on a narrow one under its title. Answers how to take it away again. */
export function buildGuideToc(main: HTMLElement): (() => void) | undefined {
  const article = main.querySelector<HTMLElement>('.guide-article');
  const headings = [...(article?.querySelectorAll<HTMLElement>(':scope > h2, :scope > section > h2') ?? [])];
  if (!article || headings.length < FEWEST_HEADINGS) return undefined;

  const toc = document.createElement('nav');
  toc.className = 'guide-toc';
  toc.setAttribute('aria-label', frameText('guide.toc.heading'));
  const items = headings.map((heading, index) => {
    heading.id ||= `sec-${index + 1}`;
    const id = escapeHtml(heading.id);
    return `<li><a href="#${id}" data-toc="${id}">${escapeHtml(heading.textContent ?? '')}</a></li>`;
  });
  toc.innerHTML = `<p class="guide-toc-h">${escapeHtml(frameText('guide.toc.heading'))}</p><ul>${items.join('')}</ul>`;

  const wide = window.matchMedia?.(WIDE);
  const place = (): void => {
    const isRail = wide?.matches === true;
    toc.classList.toggle('guide-toc-rail', isRail);
    main.classList.toggle('guide-has-toc-rail', isRail);
    const title = article.querySelector('h1');
    if (isRail) main.prepend(toc);
    else if (title) title.after(toc);
    else article.prepend(toc);
  };
  place();
  wide?.addEventListener('change', place);

  const links = [...toc.querySelectorAll<HTMLElement>('[data-toc]')];
  const observer =
    'IntersectionObserver' in window
      ? new IntersectionObserver(
          (seen) => {
            const id = seen.find(({ isIntersecting }) => isIntersecting)?.target.id;
            if (id) for (const link of links) link.classList.toggle('is-active', link.dataset.toc === id);
          },
          { rootMargin: READING_ZONE },
        )
      : undefined;
  for (const heading of headings) observer?.observe(heading);

  return () => {
    observer?.disconnect();
    wide?.removeEventListener('change', place);
    main.classList.remove('guide-has-toc-rail');
  };
}
