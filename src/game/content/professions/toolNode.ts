import { GATHER_REACH, nodeKinds } from '../items/materials';
import { distXZ, type Point } from '../shared/geometry';
import type { ResourceNode } from './nodes';
import { resourceNodesOf } from './worldNodes';

/** What a tool that is used from here goes to work on: a ready node beats a nearer one that isn't. */
export function nodeForTool(
  professionId: string,
  from: Point,
  isReady: (node: ResourceNode) => boolean,
): ResourceNode | undefined {
  const distance = (node: ResourceNode) => distXZ(from, node.pos);
  return resourceNodesOf()
    .filter((node) => nodeKinds[node.type].professionId === professionId && distance(node) <= GATHER_REACH)
    .sort((a, b) => Number(isReady(b)) - Number(isReady(a)) || distance(a) - distance(b))[0];
}
