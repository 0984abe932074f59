import { expect, it } from 'vitest';
import { newsCollapsedHtml, newsEntryHtml, renderNewsMarkdown } from './newsMarkdown';

const link = (href: string, text: string) => `<a href="${href}" target="_blank" rel="noopener noreferrer">${text}</a>`;

it.each([
  ['# One\r\n#### Four\n####### Seven', '<h1>One</h1><h3>Four</h3><p>####### Seven</p>'],
  ['two\n lines\n\nand more', '<p>two lines</p><p>and more</p>'],
  ['text\n- a\n  * b\nafter', '<p>text</p><ul><li>a</li><li>b</li></ul><p>after</p>'],
  ['**bold** *slant* `c<d`', '<p><strong>bold</strong> <em>slant</em> <code>c&lt;d</code></p>'],
  ['[here](https://a.example/*x*?a=1&b=2)', `<p>${link('https://a.example/*x*?a=1&amp;b=2', 'here')}</p>`],
  ['[no](javascript:alert(1))', '<p>[no](javascript:alert(1))</p>'],
  [
    '[x](https://a.example/"onclick=1) <img src=x>',
    `<p>${link('https://a.example/&quot;onclick=1', 'x')} &lt;img src=x&gt;</p>`,
  ],
])('renders %j', (text, html) => expect(renderNewsMarkdown(text)).toBe(html));

it('heads an entry with what is known of it', () => {
  const entry = { name: '', tag: '1.0 <b>', body: 'Text', publishedAt: '2026-12-26T23:30:00Z', prerelease: true };
  const whole = newsEntryHtml(entry, { isNew: false });
  expect(whole).toContain('<h3>1.0 &lt;b&gt;</h3>');
  expect(whole).toContain('Test version');
  expect(whole).toContain('Dec 26, 2026');
  expect(whole).not.toContain('>New<');
  expect(newsCollapsedHtml({ ...entry, isNew: true })).toMatch(
    /<summary>.*New.*Dec 26, 2026.*<\/summary>\s*<p>Text<\/p>/s,
  );
});
