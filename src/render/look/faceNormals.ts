import { REVISION, ShaderChunk } from 'three';

const PLAIN = /vec3 normal = normalize\( cross\( fdx, fdy \) \);/;
const SAFE = 'vec3 normal = cross( fdx, fdy );\n\tnormal *= inversesqrt( max( dot( normal, normal ), 1e-30 ) );';

/** A face that is seen edge on lies on one line, and facets of the library would get 0 / 0 for the way that it looks. */
export function keepFaceNormalsFinite(): void {
  const chunk = ShaderChunk.normal_fragment_begin;
  if (chunk.includes(SAFE)) return;
  if (!PLAIN.test(chunk)) throw new Error(`three r${REVISION} works out the normals of faces in another way`);
  ShaderChunk.normal_fragment_begin = chunk.replace(PLAIN, SAFE);
}
