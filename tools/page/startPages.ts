import type { Plugin } from 'vite';

/** The start page for one purpose: the same markup, told so by its body. */
const PAGES = ['play', 'desktop-login'];

const asPage = (html: string, name: string): string => html.replace('data-page="home"', `data-page="${name}"`);

const pageAt = (url = ''): string | undefined =>
  PAGES.find((name) => new RegExp(`^/${name}(/|\\.html)?(?=\\?|$)`).test(url));

export function startPages(): Plugin {
  return {
    name: 'start-pages',
    enforce: 'post',
    configureServer(server) {
      server.middlewares.use((request, _, next) => {
        if (pageAt(request.url)) request.url = request.url?.replace(/^[^?]*/, '/index.html');
        next();
      });
    },
    transformIndexHtml: (html, { originalUrl }) => asPage(html, pageAt(originalUrl) ?? 'home'),
    generateBundle(_, bundle) {
      const start = bundle['index.html'];
      if (start?.type !== 'asset') return;
      for (const name of PAGES)
        this.emitFile({ type: 'asset', fileName: `${name}.html`, source: asPage(String(start.source), name) });
    },
  };
}
