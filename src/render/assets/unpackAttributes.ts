import { BufferAttribute, type InterleavedBufferAttribute, Mesh, type Object3D } from 'three';

type Attribute = BufferAttribute | InterleavedBufferAttribute;

const isPacked = (attribute: Attribute) => attribute.normalized || !(attribute instanceof BufferAttribute);

/** Whole numbers from -1 or 0 to 1, as a card would read them. Leaves are brighter than a model's colours may be. */
function unpacked(packed: Attribute, brightness = 1): BufferAttribute {
  const { array, itemSize, count, normalized } = packed;
  const [stride, offset] = packed instanceof BufferAttribute ? [itemSize, 0] : [packed.data.stride, packed.offset];
  const isWhole = !normalized && !(array instanceof Float32Array);
  const length = count * itemSize;
  // Joints stay the numbers that they are.
  const plain = isWhole ? new Uint16Array(length) : new Float32Array(length);
  const most = normalized
    ? 2 ** (8 * array.BYTES_PER_ELEMENT - (array instanceof Int8Array || array instanceof Int16Array ? 1 : 0)) - 1
    : 1;
  for (let item = 0, to = 0; item < count; item++) {
    const from = offset + item * stride;
    for (let part = 0; part < itemSize; part++) plain[to++] = Math.max(-1, array[from + part] / most) * brightness;
  }
  return new BufferAttribute(plain, itemSize);
}

/** Models travel with directions and colours in whole numbers. Whoever merges or shapes them wants plain arrays of floats. */
export function unpackAttributes(model: Object3D): void {
  // Meshes may share them.
  const known = new Map<Attribute, BufferAttribute>();
  model.traverse((mesh) => {
    if (!(mesh instanceof Mesh)) return;
    const { attributes, userData } = mesh.geometry;
    if (attributes._distances) {
      attributes.color = attributes._distances;
      delete attributes._distances;
    }
    for (const [name, attribute] of Object.entries<Attribute>(attributes)) {
      if (!isPacked(attribute)) continue;
      const plain = known.get(attribute) ?? unpacked(attribute, name === 'color' ? userData.brightness : 1);
      known.set(attribute, plain);
      attributes[name] = plain;
    }
  });
}
