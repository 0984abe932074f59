// A creature's model as a ghost: clear in the middle, bright at its outline, and moved by the creature's own clips.
import {
  type AnimationAction,
  type AnimationClip,
  AnimationMixer,
  Box3,
  Color,
  FrontSide,
  Group,
  LoopOnce,
  type Object3D,
} from 'three';
import { cloneRigged, meshesOf, skeletonsOf } from '../../characters/skinning';
import { overBodiesShader } from '../draw/bodiesInSight';
import { shineShader, type VfxUniforms, vfxMaterial } from '../draw/vfxMaterial';
import { SPIRIT_MODELS, type SpiritModel } from './spiritModels';

const vertexShader = /* glsl */ `
#include <skinning_pars_vertex>
varying vec3 vNormal, vToEye, vOnScreen;
void main() {
  #include <skinbase_vertex>
  #include <beginnormal_vertex>
  #include <skinnormal_vertex>
  #include <begin_vertex>
  #include <skinning_vertex>
  #include <project_vertex>
  vNormal = normalMatrix * objectNormal;
  vToEye = -mvPosition.xyz;
  vOnScreen = gl_Position.xyw;
}`;

/**
 * The rim term is 0 where the surface faces the eye and 1 at the silhouette; squaring draws it
 * outwards, so 0.5 becomes 0.25. The normal is in view space, so `above` means towards the top of
 * the screen, not the sky.
 */
const fragmentShader = /* glsl */ `
uniform vec3 uColor;
uniform float uOpacity;
varying vec3 vNormal, vToEye;
${shineShader}
${overBodiesShader}
void main() {
  vec3 normal = normalize(vNormal);
  float edge = 1.0 - abs(dot(normal, normalize(vToEye))), above = 0.5 + 0.5 * normal.y;
  edge *= edge;
  // Paler than the spell, or it would be lost among that one's sparks.
  gl_FragColor = shine(uColor + 0.22, vec3(0.1 + 0.3 * above + 0.6 * edge, 0.1 * above + edge, 0.3 + 0.7 * edge), uOpacity * overBodies());
}`;

/**
 * Names in order of preference: Walk serves only where the model has no Run.
 */
const CLIPS = { move: ['Run', 'Walk'], idle: ['Idle'], attack: ['Attack'] };
const ATTACK_TEMPO = 1.15;
const CROSS_FADE = { in: 0.08, out: 0.12 }; // seconds

export class SpiritPuppet {
  /** Its feet stand on this one's origin. */
  readonly holder = new Group();
  /**
   * This object and `opacity` are passed to the material as its uniforms, so change their `value`
   * from outside and keep the objects.
   */
  readonly colour = { value: new Color() };
  readonly opacity = { value: 0 };
  private readonly material;
  private readonly mixer: AnimationMixer;
  private readonly actions: Record<keyof typeof CLIPS, AnimationAction | undefined>;
  private currentLoop: AnimationAction | undefined;

  constructor(
    readonly model: SpiritModel,
    { scene, animations }: { scene: Object3D; animations: AnimationClip[] },
    uniforms: VfxUniforms,
  ) {
    const root = cloneRigged(scene);
    const own = { ...uniforms, uColor: this.colour, uOpacity: this.opacity };
    this.material = Object.assign(vfxMaterial('vfx-spirit', own, vertexShader, fragmentShader), { side: FrontSide });
    for (const mesh of meshesOf(root)) {
      Object.assign(mesh, { material: this.material, frustumCulled: false, renderOrder: 9, castShadow: false });
      mesh.userData.renderCategory = 'vfx';
    }
    // The precise box measures vertices as their bones pose them, so the bones' world matrices
    // must be current first. A wolf 4 units high gets scale 1.15 / 4 = 0.2875, and if its lowest
    // point is at -1 it is lifted by 0.2875.
    root.updateMatrixWorld(true);
    const { min, max } = new Box3().setFromObject(root, true);
    const fitted = new Group().add(root);
    fitted.scale.setScalar(SPIRIT_MODELS[model].height / Math.max(0.001, max.y - min.y));
    fitted.position.y = -min.y * fitted.scale.y;
    // With this order the pitch in `rotation.x` tilts the nose about the body's own sideways axis,
    // whatever its heading.
    this.holder.add(fitted).rotation.order = 'YXZ';

    this.mixer = new AnimationMixer(root);
    const action = (names: string[]) => {
      const [clip] = names.flatMap((wanted) => animations.filter(({ name }) => name === wanted));
      return clip && this.mixer.clipAction(clip);
    };
    this.actions = { move: action(CLIPS.move), idle: action(CLIPS.idle), attack: action(CLIPS.attack) };
    const { attack } = this.actions;
    if (!attack) return;
    // The attack holds its last pose when it ends, which gives the returning loop something to
    // fade from. The loops repeat without end, so `finished` can come only from the attack.
    Object.assign(attack.setLoop(LoopOnce, 1), { clampWhenFinished: true, timeScale: ATTACK_TEMPO });
    this.mixer.addEventListener('finished', () =>
      this.currentLoop?.reset().play().crossFadeFrom(attack, CROSS_FADE.out),
    );
  }

  /**
   * A puppet is used again for later casts, so whatever its last one left playing or clamped is
   * stopped first. A model with just one of the two loops uses that for both.
   */
  start(moves: boolean): void {
    const { move, idle } = this.actions;
    this.mixer.stopAllAction();
    this.currentLoop = (moves ? (move ?? idle) : (idle ?? move))?.reset().play();
  }

  /**
   * Without an attack clip nothing happens and the loop runs on.
   */
  fireAtk(): void {
    const attack = this.actions.attack?.reset().play();
    if (attack) this.currentLoop?.crossFadeTo(attack, CROSS_FADE.in);
  }

  /**
   * The model's tempo multiplies the attack's own: a wolf's attack runs at 1.15 * 1.15, about 1.32
   * times the clip's speed.
   */
  advance(seconds: number): void {
    this.mixer.update(seconds * SPIRIT_MODELS[this.model].tempo);
  }

  dispose(): void {
    this.mixer.stopAllAction();
    this.holder.removeFromParent();
    this.material.dispose();
    for (const skeleton of skeletonsOf(this.holder)) skeleton.dispose();
    // The loader keeps the geometries for others; this frees only what the card holds of them.
    for (const { geometry } of meshesOf(this.holder)) geometry.dispose();
  }
}
