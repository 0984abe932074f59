import { createHash } from 'node:crypto';
import { type Accessor, NodeIO, VertexLayout } from '@gltf-transform/core';

/** Stores equal arrays of a model once: a shape that is worn in several colours, or the joints of stiff parts. */
export async function withSharedArrays(glb: Uint8Array): Promise<Uint8Array> {
  const io = new NodeIO().setVertexLayout(VertexLayout.SEPARATE);
  const document = await io.readBinary(glb);
  const root = document.getRoot();
  const known = new Map<string, Accessor>();
  for (const accessor of root.listAccessors()) {
    const array = accessor.getArray();
    if (!array) continue;
    const bytes = new Uint8Array(array.buffer, array.byteOffset, array.byteLength);
    const key = `${accessor.getType()} ${accessor.getComponentType()} ${createHash('sha256').update(bytes).digest('hex')}`;
    const twin = known.get(key);
    if (!twin) {
      known.set(key, accessor);
      continue;
    }
    for (const user of accessor.listParents()) if (user !== root) user.swap(accessor, twin);
    accessor.dispose();
  }
  return io.writeBinary(document);
}
