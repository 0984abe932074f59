import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

const FOLDER = join('looks', 'diagnostics');
const LARGEST_BYTES = 4 * 1024 * 1024;

/** Keeps the reports that a performance scan leaves with the dev server. No build has it. */
export function diagnosticsCapture(): Plugin {
  return {
    name: 'diagnostics-capture',
    apply: 'serve',
    configureServer({ middlewares }) {
      middlewares.use('/__diagnostics/capture', async (request, response) => {
        const isLocal = /^(::1|(::ffff:)?127\.)/.test(request.socket.remoteAddress ?? '');
        const answer = (status: number): void => void response.writeHead(status).end();
        // A page of another site could send a plain text, but never say that it comes from here.
        const isOwn = request.headers.origin === `http://${request.headers.host}`;
        if (request.method !== 'POST' || !isLocal || !isOwn) return answer(403);
        const chunks: Buffer[] = [];
        let bytes = 0;
        try {
          for await (const chunk of request) {
            bytes += chunk.length;
            if (bytes > LARGEST_BYTES) return answer(413);
            chunks.push(chunk);
          }
          mkdirSync(FOLDER, { recursive: true });
          writeFileSync(join(FOLDER, `${new Date().toISOString().replace(/[:.]/g, '-')}.md`), Buffer.concat(chunks));
          answer(204);
        } catch {
          answer(500);
        }
      });
    },
  };
}
