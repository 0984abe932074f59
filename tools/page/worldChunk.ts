// Modules that exactly the same parts of the program share get a file of their own. That makes hundreds of small files, each
// with a journey to the server. What everybody needs who enters the world, and nobody before, travels in one instead.

interface ModuleGraph {
  getModuleInfo(id: string): { importers: string[]; dynamicImporters: string[]; isEntry: boolean } | null;
}

const THE_WORLD = /\/src\/game\/start\/(startWorld|localWorld)\.ts$/;
/** The editor shows the world as well. */
const WITHOUT_WORLD = /(?<!editor)\.html$|\/src\/(admin|guide|game\/start\/(screens|online|secondGame))\b/;

/** Whatever is fetched for itself and brings this module with it. */
function bringersOf(id: string, graph: ModuleGraph): string[] {
  const above = new Set([id]);
  for (const module of above) for (const importer of graph.getModuleInfo(module)?.importers ?? []) above.add(importer);
  return [...above].filter((module) => {
    const info = graph.getModuleInfo(module);
    return info && (info.isEntry || info.dynamicImporters.length > 0);
  });
}

/** Names the file that a module goes into, or answers null where the bundler is to decide. */
export function worldChunk(id: string, graph: ModuleGraph): string | null {
  const bringers = bringersOf(id, graph);
  const isOfWorld = bringers.some((bringer) => THE_WORLD.test(bringer));
  return isOfWorld && !bringers.some((bringer) => WITHOUT_WORLD.test(bringer)) ? 'world' : null;
}
