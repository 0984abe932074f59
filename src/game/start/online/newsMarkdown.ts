// Release notes are written in a little Markdown. All of it is escaped first, so no other markup gets into the page.
import '../../language/en/onlineScreens';
import { escapeHtml, formatDate, textHtml } from '../../language/format';
import type { NewsEntry } from '../../session/api/records';

const INLINE = /\[([^\]]+)\]\((https?:\/\/[^\s)]+)\)|`([^`]+)`|\*\*(.+?)\*\*|(?<!\*)\*([^*]+)\*/g;

/** `text` is escaped already. */
function inlineHtml(text: string): string {
  return text.replace(INLINE, (_, label, address, code, bold, italic) => {
    if (address) return `<a href="${address}" target="_blank" rel="noopener noreferrer">${inlineHtml(label)}</a>`;
    if (code) return `<code>${code}</code>`;
    return bold ? `<strong>${inlineHtml(bold)}</strong>` : `<em>${italic}</em>`;
  });
}

export function renderNewsMarkdown(text: string): string {
  const html: string[] = [];
  let paragraph: string[] = [];
  let inList = false;
  const line = (source: string) => inlineHtml(escapeHtml(source));
  const closeParagraph = (): void => {
    if (paragraph.length > 0) html.push(`<p>${line(paragraph.join(' '))}</p>`);
    paragraph = [];
  };
  const closeList = (): void => {
    if (inList) html.push('</ul>');
    inList = false;
  };
  for (const source of text.replace(/\r\n?/g, '\n').split('\n')) {
    const [, signs, heading] = /^(#{1,6})\s+(.+)$/.exec(source) ?? [];
    const [, item] = /^\s*[-*]\s+(.+)$/.exec(source) ?? [];
    if (heading) {
      closeParagraph();
      closeList();
      const level = Math.min(3, signs.length);
      html.push(`<h${level}>${line(heading)}</h${level}>`);
    } else if (item) {
      closeParagraph();
      if (!inList) html.push('<ul>');
      inList = true;
      html.push(`<li>${line(item)}</li>`);
    } else if (source.trim() === '') {
      closeParagraph();
      closeList();
    } else {
      closeList();
      paragraph.push(source.trim());
    }
  }
  closeParagraph();
  closeList();
  return html.join('');
}

const badge = (key: 'news.new' | 'news.prerelease'): string => `<span class="news-badge">${textHtml(key)}</span>`;

function dateHtml({ publishedAt }: NewsEntry): string {
  if (!publishedAt) return '';
  const day = formatDate(new Date(publishedAt), { dateStyle: 'medium', timeZone: 'UTC' });
  return `<time datetime="${escapeHtml(publishedAt)}">${escapeHtml(day)}</time>`;
}

export function newsEntryHtml(entry: NewsEntry, { isNew }: { isNew: boolean }): string {
  const { name, tag, body, prerelease } = entry;
  const meta = [
    tag && `<span>${escapeHtml(tag)}</span>`,
    isNew && badge('news.new'),
    prerelease && badge('news.prerelease'),
    dateHtml(entry),
  ];
  return `<article class="news-item">
    <header><h3>${escapeHtml(name || tag || '')}</h3><p class="news-meta">${meta.filter(Boolean).join(' ')}</p></header>
    ${renderNewsMarkdown(body)}
  </article>`;
}

/** For what is older: its title alone, until it is opened. */
export function newsCollapsedHtml(entry: NewsEntry): string {
  const { name, tag, body, isNew } = entry;
  return `<details class="news-collapsed">
    <summary><b>${escapeHtml(name || tag || '')}</b> ${isNew ? badge('news.new') : ''} ${dateHtml(entry)}</summary>
    ${renderNewsMarkdown(body)}
  </details>`;
}
