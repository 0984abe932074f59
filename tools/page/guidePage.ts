import { type Plugin, runnerImport, type ViteDevServer } from 'vite';
import { isGuidePath } from './guidePaths.ts';

const PAGE = '/wiki.html';
const NUMBER_WORDS = ['no', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten'];

type Facts = typeof import('../../src/guide/facts.ts');

/** The guide answers under all its addresses, and says in its head how much there is in the game. */
export function guidePage(): Plugin {
  const rewrite = ({ middlewares }: Pick<ViteDevServer, 'middlewares'>): void => {
    middlewares.use((request, _, next) => {
      if (isGuidePath(request.url)) request.url = request.url?.replace(/^[^?]*/, PAGE);
      next();
    });
  };
  return {
    name: 'guide-page',
    configureServer: rewrite,
    configurePreviewServer: rewrite,
    transformIndexHtml: {
      order: 'pre',
      async handler(html, { path }) {
        if (path !== PAGE) return html;
        const { guideFacts } = (await runnerImport<Facts>('./src/guide/facts.ts')).module;
        const { classCount, mapCount, questCount } = guideFacts;
        return html
          .replace('{classes}', NUMBER_WORDS[classCount] ?? String(classCount))
          .replace('{regions}', String(mapCount))
          .replace('{quests}', String(questCount));
      },
    },
  };
}
