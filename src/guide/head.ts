// What browsers, search engines and link previews read of a page.
import { supportedLanguages } from '../game/language/languages';
import { getLanguage, languageTag } from '../game/language/translate';
import { frameText } from './language/guideText';
import { guideQuestions } from './pages/faqPage';
import { type GuideRoute, guidePath } from './routes';

export interface GuideHead {
  /** None for the page that doesn't exist. */
  readonly route?: GuideRoute;
  readonly title: string;
}

const GRAPH_ID = 'guide-structured-data';

export const guideSiteOrigin = (): string => import.meta.env.VITE_SITE_URL ?? location.origin;
export const guideCanonicalUrl = (sub: string): string => guideSiteOrigin() + guidePath(sub);

/** `name` or `property` is what the tag goes by; a missing one is made. */
function setMetaContent(attribute: 'name' | 'property', name: string, content: string): void {
  let meta = document.head.querySelector<HTMLMetaElement>(`meta[${attribute}="${name}"]`);
  if (!meta) {
    meta = document.createElement('meta');
    meta.setAttribute(attribute, name);
    document.head.append(meta);
  }
  meta.content = content;
}

function addLink(rel: string, href: string): HTMLLinkElement {
  const link = document.createElement('link');
  link.rel = rel;
  link.href = href;
  document.head.append(link);
  return link;
}

function setCanonicalLink(url: string): void {
  const link = document.head.querySelector<HTMLLinkElement>('link[rel=canonical]');
  if (link) link.href = url;
  else addLink('canonical', url);
}

export function setGuideMeta({ route, title }: GuideHead): void {
  const sub = route?.sub ?? '';
  const url = guideCanonicalUrl(sub);
  const description = frameText(route?.descKey ?? 'guide.tagline');
  document.title = title;
  setMetaContent('name', 'description', description);
  setMetaContent('property', 'og:url', url);
  setMetaContent('property', 'og:title', title);
  setMetaContent('property', 'og:description', description);
  setMetaContent('name', 'twitter:title', title);
  setMetaContent('name', 'twitter:description', description);
  setCanonicalLink(url);
  setGuideAlternateLinks(sub);
  setGuideStructuredData(route, url, title, description);
}

export function setGuideAlternateLinks(sub: string): void {
  for (const link of document.head.querySelectorAll('link[rel=alternate][hreflang]')) link.remove();
  const url = guideCanonicalUrl(sub);
  for (const code of supportedLanguages) {
    addLink('alternate', code === 'en' ? url : `${url}?lang=${code}`).hreflang = languageTag(code);
  }
  addLink('alternate', url).hreflang = 'x-default';
}

type GraphNode = Readonly<Record<string, unknown>>;

export function setGuideStructuredData(
  route: GuideRoute | undefined,
  url: string,
  title: string,
  description: string,
): void {
  const inLanguage = languageTag(getLanguage());
  const site = { '@type': 'WebSite', name: frameText('guide.brand'), url: guideCanonicalUrl('') };
  const graph: GraphNode[] = [
    { ...site, inLanguage },
    { '@type': 'WebPage', '@id': url, url, name: title, description, inLanguage, isPartOf: site },
  ];
  if (route && route.id !== 'home') graph.push(breadcrumbs([site.name, site.url], [title, url]));
  if (route?.id === 'faq') graph.push({ '@type': 'FAQPage', mainEntity: guideQuestions().map(questionNode) });
  if (route?.id === 'home') {
    graph.push({
      '@type': 'VideoGame',
      name: site.name,
      url: `${guideSiteOrigin()}/play`,
      image: `${guideSiteOrigin()}/ostravel-logo.png`,
      description,
      inLanguage,
    });
  }

  let holder = document.getElementById(GRAPH_ID);
  if (!holder) {
    holder = document.createElement('script');
    holder.id = GRAPH_ID;
    holder.setAttribute('type', 'application/ld+json');
    document.head.append(holder);
  }
  holder.textContent = JSON.stringify({ '@context': 'https://schema.org', '@graph': graph });
}

const breadcrumbs = (...steps: [name: string, item: string][]): GraphNode => ({
  '@type': 'BreadcrumbList',
  itemListElement: steps.map(([name, item], index) => ({ '@type': 'ListItem', position: index + 1, name, item })),
});

const questionNode = ({ question, answer }: ReturnType<typeof guideQuestions>[number]): GraphNode => ({
  '@type': 'Question',
  name: question,
  acceptedAnswer: { '@type': 'Answer', text: answer },
});
