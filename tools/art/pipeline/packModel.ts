import { Logger, NodeIO, type Primitive, PropertyType } from '@gltf-transform/core';
import { EXTMeshoptCompression, KHRMeshQuantization } from '@gltf-transform/extensions';
import { dedup, prune, quantize, reorder, weld } from '@gltf-transform/functions';
import { MeshoptEncoder } from 'meshoptimizer';
import { MeshoptWithPlaces } from './packPlaces.ts';

const io = new NodeIO()
  .registerExtensions([EXTMeshoptCompression, KHRMeshQuantization])
  .registerDependencies({ 'meshopt.encoder': MeshoptEncoder });

/** As many as the art's own colours have. */
const COLOUR_BITS = 10;
/** As a multiple of white. */
const BRIGHTEST_LEAF = 2;

/**
 * A seam of fire keeps distances in its colours. No colour may be so far from white, so they travel under a name of their own,
 * and `unpackAttributes` makes them colours again.
 */
function nameDistances(primitives: readonly Primitive[]): void {
  for (const primitive of primitives) {
    const colour = primitive.getAttribute('COLOR_0');
    if (!colour || (Math.max(...colour.getMax([])) <= BRIGHTEST_LEAF && Math.min(...colour.getMin([])) >= 0)) continue;
    primitive.setAttribute('COLOR_0', null).setAttribute('_DISTANCES', colour);
  }
}

/**
 * Leaves are painted brighter than white, which no model may be: it says by how much, and `unpackAttributes` gives it back.
 */
function keepColoursWithinWhite(primitives: readonly Primitive[]): void {
  const colours = new Set(primitives.flatMap((primitive) => primitive.getAttribute('COLOR_0') ?? []));
  const brightness = Math.max(1, ...Array.from(colours, (accessor) => Math.max(...accessor.getMax([]))));
  if (brightness === 1) return;
  for (const accessor of colours)
    accessor.setArray(new Float32Array(accessor.getArray() ?? []).map((value) => value / brightness));
  for (const primitive of primitives) primitive.setExtras({ ...primitive.getExtras(), brightness });
}

/** The copy of a model that travels. */
export async function pack(model: Uint8Array): Promise<Uint8Array> {
  await MeshoptEncoder.ready;
  const document = (await io.readBinary(model)).setLogger(new Logger(Logger.Verbosity.ERROR));
  const primitives = document
    .getRoot()
    .listMeshes()
    .flatMap((mesh) => mesh.listPrimitives());
  nameDistances(primitives);
  keepColoursWithinWhite(primitives);
  await document.transform(
    weld(),
    reorder({ encoder: MeshoptEncoder }),
    quantize({
      pattern: /^(TEXCOORD|WEIGHTS|COLOR)_/,
      patternTargets: /^$/,
      quantizeColor: COLOUR_BITS,
      // It would take the skeletons of files that only hold clips.
      cleanup: false,
    }),
    // What glows or burns is known by its material's name.
    dedup({ keepUniqueNames: true }),
    prune({ propertyTypes: [PropertyType.ACCESSOR], keepAttributes: true, keepIndices: true }),
  );
  // Packing keeps directions in whole numbers, which a file may do that says so.
  if (primitives.length > 0) document.createExtension(KHRMeshQuantization).setRequired(true);
  document
    .createExtension(MeshoptWithPlaces)
    .packPlaces(document)
    .setRequired(true)
    .setEncoderOptions({ method: EXTMeshoptCompression.EncoderMethod.FILTER });
  return io.writeBinary(document);
}
