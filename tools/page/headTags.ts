import type { HtmlTagDescriptor, IndexHtmlTransformContext, Plugin } from 'vite';
import { supportedLanguages } from '../../src/game/language/languages.ts';

/** Runs before any module, so that the stored language's chunk is fetched while they parse. */
const preloadStoredLocale = (chunks: Record<string, string>): string => `try {
  const href = ${JSON.stringify(chunks)}[localStorage.getItem('locale')];
  if (typeof href === 'string') document.head.append(Object.assign(document.createElement('link'), { rel: 'modulepreload', crossOrigin: 'anonymous', href }));
} catch {}`;

/** First of all: whatever reads the address afterwards, the analytics tag above all, must not find the token in it. */
const takeResetToken = `{
  const address = new URL(location.href);
  if (address.searchParams.has('reset')) {
    window.resetLinkToken = address.searchParams.get('reset');
    address.searchParams.delete('reset');
    history.replaceState(null, '', address);
  }
}`;

const loadAnalyticsTag = (
  src: string,
  id: string,
): string => `if (!['localhost', '127.0.0.1', '[::1]'].includes(location.hostname)) {
  document.head.append(Object.assign(document.createElement('script'), { async: true, src: ${JSON.stringify(src)} }));
  window.dataLayer ??= [];
  const queue = window.queueAnalytics = function () { dataLayer.push(arguments); };
  queue('js', new Date());
  queue('config', ${JSON.stringify(id)});
}`;

function localeChunks({ bundle = {} }: IndexHtmlTransformContext): Record<string, string> {
  const found = Object.values(bundle).flatMap((file) => {
    const code = file.type === 'chunk' && /language\/locales\/(\w+)\/game\.ts$/.exec(file.facadeModuleId ?? '')?.[1];
    return code ? [[code, `/${file.fileName}`]] : [];
  });
  return Object.fromEntries(found);
}

const inlineScript = (children: string): HtmlTagDescriptor => ({ tag: 'script', children, injectTo: 'head' });

function alternateLink(hreflang: string, href: string): HtmlTagDescriptor {
  return { tag: 'link', attrs: { rel: 'alternate', hreflang, href }, injectTo: 'head' };
}

/** What a page's head can only get from the build: its languages and, for the game's, the deployment's analytics tag. */
export function headTags(): Plugin {
  let env: Record<string, string | undefined> = {};
  return {
    name: 'head-tags',
    configResolved(config) {
      env = config.env;
    },
    transformIndexHtml: {
      order: 'post',
      handler(_, context) {
        const preload = preloadStoredLocale(localeChunks(context));
        if (context.path === '/wiki.html') return [inlineScript(preload)];
        if (context.path !== '/index.html') return [];
        const scripts = [takeResetToken, preload];
        if (env.VITE_ANALYTICS_SCRIPT && env.VITE_ANALYTICS_ID)
          scripts.push(loadAnalyticsTag(env.VITE_ANALYTICS_SCRIPT, env.VITE_ANALYTICS_ID));
        return [
          ...scripts.map(inlineScript),
          ...supportedLanguages.map((code) =>
            alternateLink(code.replace('_', '-'), code === 'en' ? '/' : `/?lang=${code}`),
          ),
          alternateLink('x-default', '/'),
        ];
      },
    },
  };
}
