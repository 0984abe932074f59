// Modules that exactly the same parts of the program share get a file of their own. That makes hundreds of small files, each
// with a journey to the server. What everybody needs who enters the world, and nobody before, travels in one instead.

interface ModuleGraph {
  getModuleInfo(id: string): { importers: string[]; dynamicImporters: string[]; isEntry: boolean } | null;
}

const THE_WORLD = /\/src\/game\/start\/(startWorld|localWorld)\.ts$/;
/** Code that reads some of the world's tables on pages that may never enter it. */
const READERS = {
  // Crests and the second game's classes come a little later, with the world.
  screens: /\/src\/game\/start\/screens\/(?!classIcons|kal7Classes)/,
  online: /\/src\/game\/start\/(online|secondGame)/,
  guide: /\/wiki\.html$|\/src\/guide\//,
  console: /\/admin\.html$|\/src\/admin\//,
  small: /\/wallet-[a-z]+\.html$/,
};

/** Whatever is fetched for itself and brings this module with it. */
function bringersOf(id: string, graph: ModuleGraph): string[] {
  const above = new Set([id]);
  for (const module of above) for (const importer of graph.getModuleInfo(module)?.importers ?? []) above.add(importer);
  return [...above].filter((module) => {
    const info = graph.getModuleInfo(module);
    return info && (info.isEntry || info.dynamicImporters.length > 0);
  });
}

const START_PAGE = /\/index\.html$/;
const SMALL_PAGES = /\/(admin|wallet-[a-z]+|server-unavailable)\.html$/;
const GUIDE_OR_EDITOR = /\/(wiki|editor)\.html$|\/src\/(guide|editor)\//;
/** Far larger than all else that every page has, and not needed by all. */
const LARGE = /\/src\/game\/(language|files)\//;

/**
 * Names the file that a module goes into, or answers null where the bundler is to decide. What several pages share is
 * parted by who they are, so that none gets much that it doesn't need.
 */
export function worldChunk(id: string, graph: ModuleGraph): string | null {
  const bringers = bringersOf(id, graph);
  const isFor = (part: RegExp) => bringers.some((bringer) => part.test(bringer));
  if (isFor(START_PAGE)) {
    // Styles that travelled with scripts would dress pages that never asked for them.
    if (id.endsWith('.css')) return bringers.every((bringer) => START_PAGE.test(bringer)) ? 'start' : null;
    if (isFor(SMALL_PAGES)) return LARGE.test(id) ? null : 'basics';
    if (isFor(GUIDE_OR_EDITOR)) return 'common';
    // Its file holds the page's own beginning, which runs wherever that file is fetched.
    return bringers.every((bringer) => START_PAGE.test(bringer)) ? 'start' : 'start-world';
  }
  if (!isFor(THE_WORLD)) return null;
  return ['world', ...Object.entries(READERS).flatMap(([name, part]) => (isFor(part) ? name : []))].join('-');
}

/** The large scripts that everybody gets on his way into the world, by the names of their files. */
export const isFetchedFirst = (file: string): boolean =>
  /\/(basics|common|start|translate|world|ground)[\w-]*\.js$/.test(file);
