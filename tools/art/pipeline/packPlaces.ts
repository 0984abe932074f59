import type { Accessor, Document, WriterContext } from '@gltf-transform/core';
import { EXTMeshoptCompression } from '@gltf-transform/extensions';
import { MeshoptEncoder } from 'meshoptimizer';

/** Of a model's size, and at most a millimetre: less than a pixel, however near one stands. */
const FINEST_PART = 2 ** -13;
const LARGEST_STEP = 2 ** -10;

const farthest = (values: ArrayLike<number>): number =>
  Array.from(values).reduce((most, value) => Math.max(most, Math.abs(value)), 0);

/**
 * The library packs places as the floats that they are. Here they travel as whole numbers of one step, the same for the whole
 * model, so that no seam opens; a page gets plain floats all the same.
 */
export class MeshoptWithPlaces extends EXTMeshoptCompression {
  private readonly bounds = new Map<Accessor, { min: number[]; max: number[] }>();

  packPlaces(document: Document): this {
    const primitives = document
      .getRoot()
      .listMeshes()
      .flatMap((mesh) => mesh.listPrimitives());
    const places = new Set(primitives.flatMap((primitive) => primitive.getAttribute('POSITION') ?? []));
    const offsets = new Set(
      primitives
        .flatMap((primitive) => primitive.listTargets())
        .flatMap((target) => target.getAttribute('POSITION') ?? []),
    );
    // A list of the few that move is kept as it is, and so takes more room than all of them packed.
    for (const accessor of offsets) accessor.setSparse(false);
    const size = farthest(Array.from(places, (accessor) => farthest(accessor.getArray() ?? [])));
    const step = Math.min(LARGEST_STEP, 2 ** Math.ceil(Math.log2(size)) * FINEST_PART);
    for (const accessor of [...places, ...offsets]) {
      const stepped = new Float32Array(accessor.getArray() ?? []).map((value) => Math.round(value / step) * step);
      accessor.setArray(stepped);
      this.bounds.set(accessor, { min: accessor.getMin([]), max: accessor.getMax([]) });
      // As many as the farthest place takes, so that nothing more is lost.
      const bits = Math.max(1, Math.ceil(Math.log2(farthest(stepped) / step + 1)) + 1);
      const packed = MeshoptEncoder.encodeFilterExp(stepped, accessor.getCount(), 12, bits, 'SharedComponent');
      accessor.setArray(new Float32Array(packed.buffer, packed.byteOffset, stepped.length));
    }
    return this;
  }

  override write(context: WriterContext): this {
    super.write(context);
    const { accessors = [], animations = [], bufferViews = [] } = context.jsonDoc.json;
    for (const [accessor, bounds] of this.bounds) {
      const written = Object.assign(accessors[context.accessorIndexMap.get(accessor) as number], bounds);
      const packing = bufferViews[written.bufferView as number].extensions?.[this.extensionName];
      Object.assign(packing as object, { filter: 'EXPONENTIAL' });
    }
    // Every reader takes these for granted, and clips would say them by the thousand.
    for (const accessor of accessors) if (accessor.byteOffset === 0) delete accessor.byteOffset;
    for (const { samplers } of animations)
      for (const sampler of samplers) if (sampler.interpolation === 'LINEAR') delete sampler.interpolation;
    return this;
  }
}
