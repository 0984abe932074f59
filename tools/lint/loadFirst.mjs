// Loads each of some modules as the first of all. The rules are made anew for each; the tables, which know none, are shared.
import { posix } from 'node:path';
import { SourceTextModule } from 'node:vm';
import { parentPort, workerData } from 'node:worker_threads';

const { sources, firsts } = workerData;
const compiled = new Map();
const tables = new Map();

function create(identifier) {
  const module = new SourceTextModule(sources.get(identifier), { identifier, cachedData: compiled.get(identifier) });
  if (!compiled.has(identifier)) compiled.set(identifier, module.createCachedData());
  return module;
}

const faults = [];
for (const first of firsts) {
  const rules = new Map();
  const load = (name) => {
    const loaded = name.includes('/sim/') ? rules : tables;
    if (!loaded.has(name)) loaded.set(name, create(name));
    return loaded.get(name);
  };
  try {
    const module = load(first);
    await module.link((specifier, { identifier }) => load(posix.join(posix.dirname(identifier), specifier)));
    await module.evaluate();
  } catch (error) {
    faults.push(`${first}: ${error.stack.split('\n', 2).join('')}`);
  }
}
parentPort.postMessage(faults);
