// Solid things, set down anew in each frame: one draw call for each form in use, and one program for all.
import {
  DynamicDrawUsage,
  Group,
  InstancedBufferGeometry,
  InstancedInterleavedBuffer,
  InterleavedBufferAttribute,
  Mesh,
  type ShaderMaterial,
} from 'three';
import { daylightUniforms } from '../../../assets/air';
import { mountBatch, type VfxUniforms, vfxMaterial } from '../../draw/vfxMaterial';
import { declaredForms, type Form, shaded } from './forms';
import type { Paint } from './paints';
import type { Place } from './place';

/**
 * Six vec4s make one piece of 24 floats, in this order: `put` writes the matrix rows at 0 to 11,
 * the paint from 12 and the alpha at 23, which is `aFinish.w`. A change of order here must be made
 * there too.
 */
const ATTRIBUTES = ['aRowX', 'aRowY', 'aRowZ', 'aColor', 'aGlow', 'aFinish'];
const STRIDE = 4 * ATTRIBUTES.length;
const RENDER_ORDER = { opaque: 2, clear: 5 };

/**
 * The matrix comes as three rows, so a vector times `mat3x4` gives its dot product with each. No
 * model matrix is applied: places are in world space, and moving the mesh or its group shifts
 * nothing. The cross products keep normals right under uneven scale without a division: at scale
 * (2, 1, 1) the normal (1, 1, 0) becomes (1, 2, 0).
 */
const vertexShader = /* glsl */ `
attribute vec4 aShade, aRowX, aRowY, aRowZ;
attribute vec4 aColor; // and cover
attribute vec4 aGlow; // and gloss
attribute vec4 aFinish; // lit, rim, soft, alpha
varying vec3 vNormal, vToEye;
varying vec4 vColor, vGlow, vFinish;
void main() {
  vec3 place = vec4(position, 1.0) * mat3x4(aRowX, aRowY, aRowZ);
  mat3 axes = transpose(mat3(aRowX.xyz, aRowY.xyz, aRowZ.xyz));
  vNormal = mat3(cross(axes[1], axes[2]), cross(axes[2], axes[0]), cross(axes[0], axes[1])) * normal;
  vToEye = cameraPosition - place;
  vColor = vec4(aColor.rgb * aShade.rgb, aColor.a);
  vGlow = vec4(aGlow.rgb * aShade.rgb, aGlow.a);
  vFinish = vec4(aFinish.xyz, aFinish.w * aShade.a);
  gl_Position = projectionMatrix * viewMatrix * vec4(place, 1.0);
}`;

/**
 * The normal is turned toward the eye, so a back face is lit like a front one, and the 1e-12 keeps
 * a normal of length 0 from dividing by zero. Pieces fade close to the camera: half gone at 1.55
 * yards, wholly at 0.6. The colour leaves here already multiplied by alpha.
 */
const fragmentShader = /* glsl */ `
uniform vec3 uSunlight, uSunward, uFillSky, uFillGround;
uniform float uGain;
varying vec3 vNormal, vToEye;
varying vec4 vColor, vGlow, vFinish;
void main() {
  float away = length(vToEye);
  vec3 toEye = vToEye / away, normal = vNormal / max(length(vNormal), 1e-12);
  normal = faceforward(normal, -toEye, normal);
  float facing = clamp(dot(normal, toEye), 0.0, 1.0), outline = pow(max(0.0, 1.0 - facing), 2.5);
  float alpha = vFinish.w * (1.0 + vFinish.y * outline) * mix(1.0, facing * facing, vFinish.z);
  alpha = min(alpha, 1.0) * smoothstep(0.6, 2.5, away);
  if (alpha < 0.004) discard;
  // A lamp that belongs to the effect keeps its facets apart at night.
  float lamp = 0.5 + 0.5 * dot(normal, vec3(0.48, 0.74, -0.47));
  vec3 day = mix(uFillGround, uFillSky, 0.5 + 0.5 * normal.y) + uSunlight * max(dot(normal, uSunward), 0.0);
  float gleam = pow(max(dot(reflect(-toEye, normal), uSunward), 0.0), 14.0) + 0.5 * outline;
  vec3 lit = vColor.rgb * (0.22 * day + 0.2 * lamp * lamp) + (vGlow.rgb * (0.2 + lamp * lamp) + vGlow.a * gleam * sqrt(max(vColor.rgb, 0.0)) * 0.6) * uGain;
  gl_FragColor = vec4(mix(vColor.rgb * uGain, lit, vFinish.x), vColor.a) * alpha;
}`;

class Instances {
  readonly mesh: Mesh<InstancedBufferGeometry, ShaderMaterial>;
  count = 0;
  readonly data: Float32Array;
  private readonly buffer: InstancedInterleavedBuffer;
  private readonly upload = { start: 0, count: 0 };

  constructor(form: Form, material: ShaderMaterial) {
    const shape = form.build();
    if (!shape.hasAttribute('aShade')) shaded(shape);
    // Room for `most` pieces is set aside once and doesn't grow, which is why `put` turns away the
    // surplus.
    this.data = new Float32Array(form.most * STRIDE);
    this.buffer = new InstancedInterleavedBuffer(this.data, STRIDE);
    this.buffer.setUsage(DynamicDrawUsage);
    const geometry = new InstancedBufferGeometry().setIndex(shape.index);
    for (const name of ['position', 'normal', 'aShade']) geometry.setAttribute(name, shape.attributes[name]);
    for (const [k, name] of ATTRIBUTES.entries())
      geometry.setAttribute(name, new InterleavedBufferAttribute(this.buffer, 4, 4 * k));
    geometry.instanceCount = 0;
    this.mesh = new Mesh(geometry, material);
    this.mesh.visible = false;
    mountBatch(this.mesh, 'vfx-solid', RENDER_ORDER[form.opaque ? 'opaque' : 'clear']);
  }

  /**
   * Sends just the front of the array that this frame filled: 3 pieces make 72 floats. With none,
   * the mesh is hidden and the old data stays, unsent and undrawn.
   */
  commit(): void {
    this.mesh.geometry.instanceCount = this.count;
    this.mesh.visible = this.count > 0;
    if (this.count === 0) return;
    this.upload.count = this.count * STRIDE;
    this.buffer.updateRanges[0] = this.upload;
    this.buffer.needsUpdate = true;
  }
}

export class Solids {
  readonly group = new Group();
  /** By the form's index. */
  private readonly instances: Instances[] = [];
  private readonly clear: ShaderMaterial;
  private readonly opaque: ShaderMaterial;

  constructor({ uGain }: VfxUniforms) {
    const material = () => vfxMaterial('vfx-solids', { uGain, ...daylightUniforms }, vertexShader, fragmentShader);
    this.clear = material();
    this.opaque = Object.assign(material(), { depthWrite: true });
  }

  /** Builds the forms that were declared since the last call. */
  catchUp(): void {
    // Goes on where the last call stopped: with 5 built and 7 declared, indices 5 and 6 follow.
    // This needs a form's index to be its position in `declaredForms`.
    for (const form of declaredForms.slice(this.instances.length)) {
      this.instances.push(new Instances(form, form.opaque ? this.opaque : this.clear));
      this.group.add(this.instances[form.index].mesh);
    }
  }

  beginFrame(): void {
    for (const instances of this.instances) instances.count = 0;
  }

  /** One more than its form has room for is left out. */
  put(form: Form, { matrix: { elements } }: Place, paint: Paint, alpha = 1): void {
    // A form that `catchUp` hasn't built yet has no entry, and the next line would throw.
    const instances = this.instances[form.index];
    // Put this way round, the test turns away a NaN alpha as well as 0.
    if (instances.count === form.most || !(alpha > 0)) return;
    const { data } = instances;
    const at = STRIDE * instances.count++;
    // three.js keeps a matrix column by column and the shader wants rows, so this transposes it
    // and leaves out the constant last row: the x of the position goes from element 12 to offset
    // 3.
    for (let row = 0; row < 3; row++) for (let k = 0; k < 4; k++) data[at + 4 * row + k] = elements[4 * k + row];
    for (let k = 0; k < paint.length; k++) data[at + 12 + k] = paint[k];
    data[at + STRIDE - 1] = alpha;
  }

  countOf(form: Form): number {
    return this.instances[form.index].count;
  }

  /** One unseen piece of each form, so that no buffer is first sent in the middle of a fight. */
  rehearse(): void {
    for (const instances of this.instances) {
      // A form in use is skipped, as the fill would wipe its first piece. The count of 1 lasts
      // until the next `beginFrame`, so this has to run between that and `commit`.
      if (instances.count > 0) continue;
      instances.data.fill(0, 0, STRIDE);
      instances.count = 1;
    }
  }

  commit(): void {
    for (const instances of this.instances) instances.commit();
  }

  dispose(): void {
    for (const { mesh } of this.instances) mesh.geometry.dispose();
    this.clear.dispose();
    this.opaque.dispose();
  }
}
