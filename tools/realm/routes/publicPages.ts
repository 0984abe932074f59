// Two pages for people who aren't playing yet: a character's, and a published card's. `html` escapes all that goes in.
import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import { classDefs } from '../../../src/game/content/classes/classDefs';
import { CARD_HEIGHT, CARD_WIDTH } from '../../../src/game/content/community/cards';
import { cssColor } from '../../../src/game/content/shared/colors';
import type { PublicSheet } from '../../../src/game/session/api/records';
import { Download } from '../download';
import type { Card } from '../store/cards';
import { publicSheetOf } from './roster';
import type { App } from './router';
import type { Services } from './services';

const STYLE = `
body{margin:0;min-height:100vh;display:grid;place-items:center;color:#eadfc8;font:19px/1.5 Georgia,serif;
background:radial-gradient(circle at 50% 20%,#2b2216,#0d0b08 70%)}
main{box-sizing:border-box;width:min(960px,100%,max(560px,(100vh - 270px)*1.9));padding:20px;text-align:center;overflow-wrap:anywhere}
header{color:#b8a67e;font-size:15px;letter-spacing:.4em;text-transform:uppercase}
h1{margin:.2em 0 0;color:#f3cf73;font-size:2.4em;font-weight:400;line-height:1.2}
p{margin:.2em 0}.guild{color:#63d88b}.quiet{color:#a89a7e;font-size:.85em}
img{display:block;width:100%;height:auto;margin-top:20px;border-radius:6px;box-shadow:0 12px 48px #000}
a{display:inline-block;margin-top:24px;padding:10px 40px;border:1px solid #ffe9a8;border-radius:4px;color:#241804;
background:linear-gradient(#f3cf73,#b8852a);font-weight:700;text-decoration:none}`;

const HEADERS = {
  'Cache-Control': 'no-cache',
  'Content-Security-Policy': "default-src 'none'; img-src 'self' data:; style-src 'unsafe-inline'",
};

type Markup = ReturnType<typeof html> | '';

const page = (title: string, head: Markup, body: Markup, wayIn = '/') => html`<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,"><title>${title}</title>${head}<style>${raw(STYLE)}</style>
<main><header>Ostravel</header>${body}<a href="${wayIn}">Play Ostravel</a></main></html>`;

function characterPage(sheet: PublicSheet, card: Card | undefined, address: string, link: Services['link']) {
  const { name, level, spec, classLabel, guild, zone, realm } = sheet;
  const calling = ['Level', level, spec, classLabel].filter(Boolean).join(' ');
  const title = `${name}, ${calling}`;
  const description = `${name} plays Ostravel on ${realm}. Come along: it runs in your browser.`;
  // The time makes a new card a new address, for the sites that keep a preview.
  const picture = card && `/p/${card.slug}/card.png?v=${card.publishedAt}`;

  const pictureTags = picture
    ? html`<meta property="og:image" content="${link(picture)}">
<meta property="og:image:width" content="${CARD_WIDTH}"><meta property="og:image:height" content="${CARD_HEIGHT}">
<meta property="og:locale" content="${card.lang}"><meta name="twitter:card" content="summary_large_image">`
    : '';
  const head = html`<meta name="description" content="${description}"><meta property="og:type" content="website">
<meta property="og:title" content="${title}"><meta property="og:description" content="${description}">
<meta property="og:url" content="${link(address)}">${pictureTags}`;
  const body = html`<h1>${name}</h1>${guild ? html`<p class="guild">&lt;${guild}&gt;</p>` : ''}
<p style="color:${cssColor(classDefs[sheet.class].color)}">${calling}</p><p class="quiet">${zone} · ${realm}</p>
${picture ? html`<img src="${picture}" width="${CARD_WIDTH}" height="${CARD_HEIGHT}" alt="The card of ${name}">` : ''}`;
  return page(title, head, body, card && `/?ref=${card.slug}`);
}

export function servePublicPages(app: App, services: Services): void {
  const { cards, characters, files, people } = services.store;
  const nobody = (exchange: Context) =>
    exchange.html(page('Ostravel', '', html`<h1>Nobody is here</h1>`), 404, HEADERS);
  const cardAt = (slug: string) => (/^[a-z0-9-]+$/.test(slug) ? cards.bySlug(slug) : undefined);

  app.get('/c/:name', async (exchange) => {
    const sheet = await publicSheetOf(services, exchange.req.param('name'));
    if (!sheet) return nobody(exchange);
    const card = cardAt(cards.slugOf(characters.named(sheet.name)?.id ?? 0) ?? '');
    return exchange.html(
      characterPage(sheet, card, `/c/${encodeURIComponent(sheet.name)}`, services.link),
      200,
      HEADERS,
    );
  });

  app.get('/p/:slug', async (exchange) => {
    const card = cardAt(exchange.req.param('slug'));
    const sheet = card && (await publicSheetOf(services, people.byId(card.characterId)?.name ?? ''));
    if (!sheet) return nobody(exchange);
    return exchange.html(characterPage(sheet, card, `/p/${card.slug}`, services.link), 200, HEADERS);
  });

  app.get('/p/:slug/card.png', (exchange) => {
    const card = cardAt(exchange.req.param('slug'));
    if (!card) return nobody(exchange);
    // Only its first bytes were looked at: no browser may take the rest for anything but a picture.
    const headers = { ...HEADERS, 'Content-Type': 'image/png', 'X-Content-Type-Options': 'nosniff' };
    return exchange.env.sendFile(new Download(files.pathOf(card.file), headers, `"${card.file}"`));
  });
}
