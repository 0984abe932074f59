import '../../language/en/onlineScreens';
import { byId, makeElement, within } from '../../../ui/kit/elements';
import { registerRelocalizer, unregisterRelocalizer } from '../../language/page';
import { type TextKey, translate } from '../../language/translate';
import type { NewsEntry } from '../../session/api/records';
import { read, write } from '../../settings/storage';
import { showTopView } from '../screens/topViews';
import { api } from './api';
import { mount, text } from './markup';
import { newsCollapsedHtml, newsEntryHtml } from './newsMarkdown';

const RELEASES_SHOWN = 20;
/** The others are a line each, until they are opened. */
const SHOWN_WHOLE = 2;

const MARKUP = `<section id="news-view" class="top-view page-view panel ridge front" hidden>
  ${text('h2', 'news.title', 'class="auth-title"')}
  <div id="news-feed" class="news-feed" tabindex="0"></div>
</section>`;

const note = (key: TextKey) => makeElement('p', { class: 'list-note', 'data-i18n': key }, translate(key));

/** Marks what has come since the reader's last look, and remembers this one. */
function withNovelty(releases: NewsEntry[]): NewsEntry[] {
  const seen = read('qel_news_seen') ?? releases[1]?.publishedAt ?? '';
  const latest = releases[0]?.publishedAt;
  if (latest) write('qel_news_seen', latest);
  return releases.map((entry) => ({ ...entry, isNew: (entry.publishedAt ?? '') > seen }));
}

function feedHtml(releases: NewsEntry[]): string {
  return releases
    .map((entry, at) =>
      at < SHOWN_WHOLE ? newsEntryHtml(entry, { isNew: entry.isNew === true }) : newsCollapsedHtml(entry),
    )
    .join('');
}

/** What the feed shows stays until the answer has come. */
export async function fillNewsFeed(feed: HTMLElement): Promise<void> {
  if (!feed.querySelector('article')) feed.replaceChildren(note('news.loading'));
  const releases = await api.releases(RELEASES_SHOWN).catch(() => null);
  if (!releases?.length) {
    unregisterRelocalizer(feed.id);
    feed.replaceChildren(note(releases ? 'news.empty' : 'news.failed'));
    return;
  }
  const marked = withNovelty(releases);
  const paint = () => {
    feed.innerHTML = feedHtml(marked);
  };
  paint();
  registerRelocalizer(feed.id, paint);
}

export function openNews(): void {
  if (!document.getElementById('news-view')) mount(within(byId('start-screen'), 'main'), MARKUP);
  showTopView('#news-view');
  void fillNewsFeed(byId('news-feed'));
}
