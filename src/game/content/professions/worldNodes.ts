// Where one gathers in the world that is being played.
import { activeWorld, hasCustomTopology } from '../activeWorld';
import type { WorldAssembly } from '../zones/assembly';
import { type ResourceNode, resourceNodes, resourceNodesById } from './nodes';

const NONE: readonly ResourceNode[] = [];
const tables = new WeakMap<readonly ResourceNode[], ReadonlyMap<string, ResourceNode>>();

/** The built-in ones belong to the built-in land. */
export function resourceNodesOf(world: WorldAssembly = activeWorld()): readonly ResourceNode[] {
  return world.resourceNodes ?? (hasCustomTopology(world) ? NONE : resourceNodes);
}

export function resourceNode(id: string, world: WorldAssembly = activeWorld()): ResourceNode | undefined {
  const nodes = resourceNodesOf(world);
  if (nodes === resourceNodes) return resourceNodesById.get(id);
  let table = tables.get(nodes);
  if (!table) {
    table = new Map(nodes.map((node) => [node.id, node]));
    tables.set(nodes, table);
  }
  return table.get(id);
}
