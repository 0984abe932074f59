import { byId, makeElement, within } from '../../../ui/kit/elements';
import { formatDate } from '../../language/format';
import { type TextKey, translate } from '../../language/translate';
import type { ReleaseNote } from '../../session/api/records';
import { showTopView } from '../screens/topViews';
import { api } from './api';
import { mount, text } from './markup';

const RELEASES_SHOWN = 20;

const MARKUP = `<section id="news-view" class="top-view page-view panel ridge front" hidden>
  ${text('h2', 'news.title', 'class="auth-title"')}
  <div id="news-feed" class="news-feed" tabindex="0"></div>
</section>`;

const note = (key: TextKey) => makeElement('p', { class: 'list-note', 'data-i18n': key }, translate(key));

function article({ version, title, publishedAt, notes }: ReleaseNote): HTMLElement {
  const day = formatDate(new Date(publishedAt), { dateStyle: 'medium', timeZone: 'UTC' });
  return makeElement(
    'article',
    {},
    makeElement('h3', {}, title),
    makeElement('time', { datetime: publishedAt }, `${day} · ${version}`),
    makeElement('ul', {}, ...notes.map((point) => makeElement('li', {}, point))),
  );
}

/** What the feed shows stays until the answer has come. */
export async function fillNewsFeed(feed: HTMLElement): Promise<void> {
  if (!feed.querySelector('article')) feed.replaceChildren(note('news.loading'));
  try {
    const releases = await api.releases(RELEASES_SHOWN);
    feed.replaceChildren(...(releases.length > 0 ? releases.map(article) : [note('news.empty')]));
  } catch {
    feed.replaceChildren(note('news.failed'));
  }
}

export function openNews(): void {
  if (!document.getElementById('news-view')) mount(within(byId('start-screen'), 'main'), MARKUP);
  showTopView('#news-view');
  void fillNewsFeed(byId('news-feed'));
}
