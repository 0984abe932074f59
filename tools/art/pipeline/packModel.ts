import { type Document, Logger, NodeIO, PropertyType } from '@gltf-transform/core';
import { EXTMeshoptCompression, KHRMeshQuantization } from '@gltf-transform/extensions';
import { dedup, prune, quantize, reorder } from '@gltf-transform/functions';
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
 * Leaves are painted brighter than white, which no model may be: it says by how much, and `unpackAttributes` gives it back.
 * A seam of fire keeps distances in its colours. They stay as they are, for they would be clipped; that is answered by false.
 */
function keepColoursWithinWhite(document: Document): boolean {
  const primitives = document
    .getRoot()
    .listMeshes()
    .flatMap((mesh) => mesh.listPrimitives());
  const colours = new Set(primitives.flatMap((primitive) => primitive.getAttribute('COLOR_0') ?? []));
  const brightness = Math.max(1, ...Array.from(colours, (accessor) => Math.max(...accessor.getMax([]))));
  const darkest = Math.min(0, ...Array.from(colours, (accessor) => Math.min(...accessor.getMin([]))));
  if (brightness > BRIGHTEST_LEAF || darkest < 0) return false;
  if (brightness === 1) return true;
  for (const accessor of colours)
    accessor.setArray(new Float32Array(accessor.getArray() ?? []).map((value) => value / brightness));
  for (const primitive of primitives) primitive.setExtras({ ...primitive.getExtras(), brightness });
  return true;
}

/** The copy of a model that travels. */
export async function pack(model: Uint8Array): Promise<Uint8Array> {
  await MeshoptEncoder.ready;
  const document = (await io.readBinary(model)).setLogger(new Logger(Logger.Verbosity.ERROR));
  const hasPlainColours = keepColoursWithinWhite(document);
  await document.transform(
    reorder({ encoder: MeshoptEncoder }),
    quantize({
      pattern: hasPlainColours ? /^(TEXCOORD|WEIGHTS|COLOR)_/ : /^(TEXCOORD|WEIGHTS)_/,
      patternTargets: /^$/,
      quantizeColor: COLOUR_BITS,
      // It would take the skeletons of files that only hold clips.
      cleanup: false,
    }),
    // What glows or burns is known by its material's name.
    dedup({ keepUniqueNames: true }),
    prune({ propertyTypes: [PropertyType.ACCESSOR], keepAttributes: true, keepIndices: true }),
  );
  document
    .createExtension(MeshoptWithPlaces)
    .packPlaces(document)
    .setRequired(true)
    .setEncoderOptions({ method: EXTMeshoptCompression.EncoderMethod.FILTER });
  return io.writeBinary(document);
}
