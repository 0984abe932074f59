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

/** Leaves are painted brighter than white, and a seam of fire keeps distances in its colours: packed they would be clipped. */
const hasPlainColours = (document: Document): boolean =>
  document
    .getRoot()
    .listMeshes()
    .flatMap((mesh) => mesh.listPrimitives())
    .every((primitive) => {
      const colours = primitive.getAttribute('COLOR_0');
      return !colours || (Math.min(...colours.getMin([])) >= 0 && Math.max(...colours.getMax([])) <= 1);
    });

/** The copy of a model that travels. */
export async function pack(model: Uint8Array): Promise<Uint8Array> {
  await MeshoptEncoder.ready;
  const document = (await io.readBinary(model)).setLogger(new Logger(Logger.Verbosity.ERROR));
  await document.transform(
    reorder({ encoder: MeshoptEncoder }),
    quantize({
      pattern: hasPlainColours(document) ? /^(TEXCOORD|WEIGHTS|COLOR)_/ : /^(TEXCOORD|WEIGHTS)_/,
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
