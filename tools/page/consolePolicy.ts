import { createHash } from 'node:crypto';
import type { Plugin } from 'vite';

const PAGE = 'admin.html';

/**
 * The console shows what players write, and an operator's token lies in its storage. So nothing runs there but its own
 * files, and the one script in its head that knows the theme. The dev server puts scripts of its own into every page.
 */
export function consolePolicy(): Plugin {
  return {
    name: 'console-policy',
    apply: 'build',
    enforce: 'post',
    transformIndexHtml: {
      order: 'post',
      handler(html, { path }) {
        if (!path.endsWith(PAGE)) return;
        const hashes = Array.from(html.matchAll(/<script>([\s\S]*?)<\/script>/g), ([, script]) => {
          const digest = createHash('sha256').update(script).digest('base64');
          return ` 'sha256-${digest}'`;
        });
        const policy = [
          "default-src 'none'",
          `script-src 'self'${hashes.join('')}`,
          "style-src 'self'",
          "img-src 'self' blob:",
          "connect-src 'self'",
          "base-uri 'none'",
          "form-action 'none'",
        ].join('; ');
        return [
          {
            tag: 'meta',
            attrs: { 'http-equiv': 'Content-Security-Policy', content: policy },
            injectTo: 'head-prepend',
          },
        ];
      },
    },
  };
}
