import type { Plugin } from 'vite';

const PLAY_PATH = /^\/play(\/|\.html)?(?=\?|$)/;

const asPlayPage = (html: string): string => html.replace('data-page="home"', 'data-page="play"');

/** The page at /play is the start page for the realm alone: the same markup, told so by its body. */
export function playPage(): Plugin {
  return {
    name: 'play-page',
    enforce: 'post',
    configureServer(server) {
      server.middlewares.use((request, _, next) => {
        request.url = request.url?.replace(PLAY_PATH, '/index.html');
        next();
      });
    },
    transformIndexHtml: (html, { originalUrl = '' }) => (PLAY_PATH.test(originalUrl) ? asPlayPage(html) : html),
    generateBundle(_, bundle) {
      const start = bundle['index.html'];
      if (start?.type === 'asset')
        this.emitFile({ type: 'asset', fileName: 'play.html', source: asPlayPage(String(start.source)) });
    },
  };
}
