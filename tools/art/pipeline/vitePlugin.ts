import { createHash } from 'node:crypto';
import { copyFileSync, createReadStream, mkdirSync, readdirSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { dirname, extname, join } from 'node:path';
import type { Plugin, ViteDevServer } from 'vite';
import { isFetchedFirst } from '../../page/worldChunk.ts';
import { BUILD_MARK } from '../../realm/builtGame.ts';
import { PROJECT_ROOT, writeAtomically } from './bundles.ts';
import { type ContentMarks, markAll, markOf, marksModule, withMarks } from './contentMarks.ts';
import { packWell } from './packWell.ts';
import { makeParcels, type Parcel } from './parcels.ts';
import { MODEL_INDEX_PATH, modelIndex, Workshop } from './workshop.ts';

const CONTENT_TYPES: Record<string, string> = {
  '.glb': 'model/gltf-binary',
  '.ktx2': 'image/ktx2',
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.mp3': 'audio/mpeg',
  '.ogg': 'audio/ogg',
  '.woff2': 'font/woff2',
  '.json': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.txt': 'text/plain; charset=utf-8',
};
const ART_URL = /^\/((fonts|ui|textures)\/|loading-screen\.jpg(\?|$))/;
const MARKS_MODULE = /\/game\/files\/artMarks\.ts$/;
const parcelPath = (name: string): string => `/parcels/${name}.parcel`;
/** Seconds of work from which a file is begun with the server, before the page asks for it. */
const HEAD_START_COST = 20;

/** Art on demand in development, all of it in a build. */
export function artPlugin(): Plugin {
  const workshop = new Workshop();
  /** Only in a build. */
  let site: { marks: ContentMarks; parcels: ReadonlyMap<string, Parcel> } | undefined;

  async function prepareSite() {
    const files = await workshop.makeAllForPage();
    const films = readdirSync(join(PROJECT_ROOT, 'public/film')).map(
      (name) => [`/film/${name}`, join(PROJECT_ROOT, 'public/film', name)] as const,
    );
    const [marks, parcels] = await Promise.all([markAll([...files, ...films]), makeParcels(new Map(files))]);
    for (const [name, { bytes }] of parcels) marks.set(parcelPath(name), markOf(bytes));
    return { marks, parcels };
  }

  async function serve(server: ViteDevServer, request: IncomingMessage, response: ServerResponse): Promise<boolean> {
    const path = new URL(request.url ?? '/', 'http://localhost').pathname;
    const type = CONTENT_TYPES[extname(path)];
    if (!type) return false;
    const catalogue = await workshop.catalogue();
    if (path === MODEL_INDEX_PATH) {
      for (const fault of catalogue.faults) server.config.logger.error(`[art] ${fault.message}`);
      response.writeHead(200, { 'Content-Type': type, 'Cache-Control': 'no-store' }).end(modelIndex(catalogue));
      return true;
    }
    const entry = catalogue.entries.get(path);
    if (!entry) return false;
    const file = await workshop.makeForPage(entry);
    // Its folders are named after all that decides its bytes.
    const tag = createHash('sha256').update(file).digest('hex').slice(0, 16);
    const headers = { 'Content-Type': type, 'Cache-Control': 'no-cache', ETag: `"${tag}"` };
    if (request.headers['if-none-match'] === headers.ETag) response.writeHead(304, headers).end();
    else createReadStream(file).pipe(response.writeHead(200, headers));
    return true;
  }

  return {
    name: 'art',

    // Style sheets name fonts and pictures that no folder of the project holds: they are written beside the bundle.
    config: () => ({ build: { rolldownOptions: { external: ART_URL } } }),

    configureServer(server) {
      workshop.onWork = (paths) => server.ws.send('art:making', paths);
      server.middlewares.use((request, response, next) => {
        serve(server, request, response).then(
          (served) => served || next(),
          (error: Error) => {
            server.config.logger.error(`[art] ${error.message}`);
            response.writeHead(500, { 'Content-Type': 'text/plain' }).end(error.message);
          },
        );
      });
      server.httpServer?.once('listening', () => {
        // A maker that fails says so again when the page asks for its file.
        workshop.makeAll(({ cost = 0 }) => cost >= HEAD_START_COST).catch(() => {});
      });
    },

    /** Before any code is bundled, which needs the marks: half a gigabyte of it would lie there until all art is made. */
    async buildStart() {
      if (this.environment.mode === 'build') site = await prepareSite();
    },

    load(id) {
      if (!site || !MARKS_MODULE.test(id)) return null;
      const { marks, parcels } = site;
      const contents = Object.fromEntries(Array.from(parcels, ([name, { paths }]) => [name, paths]));
      return `${marksModule(marks)}\nexport const parcelContents = ${JSON.stringify(contents)};`;
    },

    // Before style sheets are named after their content.
    transform: {
      filter: { id: /\.css$/ },
      order: 'pre',
      handler: (code) => (site ? withMarks(code, site.marks) : null),
    },

    transformIndexHtml: {
      order: 'post',
      handler: (html) => (site ? withMarks(html, site.marks) : html),
    },

    async writeBundle({ dir = 'dist' }, bundle) {
      const startedAt = performance.now();
      const catalogue = await workshop.catalogue();
      if (catalogue.faults.length > 0) throw new AggregateError(catalogue.faults, catalogue.faults.join('\n'));
      const made = await workshop.makeAllForPage();
      for (const [path, file] of made) {
        mkdirSync(dirname(join(dir, path)), { recursive: true });
        copyFileSync(file, join(dir, path));
      }
      const parcels = Array.from(site?.parcels ?? [], ([name, { bytes }]) => {
        writeAtomically(join(dir, parcelPath(name)), bytes);
        return parcelPath(name);
      });
      const scripts = Object.keys(bundle).filter((name) => isFetchedFirst(name));
      await Promise.all([...parcels, ...scripts].map((path) => packWell(join(dir, path))));
      writeAtomically(join(dir, BUILD_MARK), '');
      this.info(`${made.length} files in ${((performance.now() - startedAt) / 1000).toFixed(1)} s`);
    },
  };
}
