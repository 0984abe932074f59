// The number of point lights is part of every lit program. So the scene holds a fixed few, and any number of
// torches take turns in lending them their place, colour and strength.
import { Light, type Object3D, PointLight, REVISION, Scene, ShaderChunk, Vector3 } from 'three';
import { flickerFactor } from './nightLights';

const RANGE = 45; // yards
const RERANK_FRAMES = 10;
const SKIP_MARK = '// dark point lights cost nothing';

/** Most of the time most of the fixed lights are dark, and the others reach only a small part of the picture. */
export function patchPointLightShader(chunk: string): string {
  if (chunk.includes(SKIP_MARK)) return chunk;
  const [points, ...others] = chunk.split(/(?=#if \( NUM_SPOT_LIGHTS)/);
  const parts = /^([\s\S]*)(getPointLightInfo\([^;]*;)([\s\S]*)(RE_Direct\([^;]*;)([\s\S]*)$/.exec(points);
  if (!parts || others.length === 0) throw new Error(`three r${REVISION} point-light chunk anchor order changed`);
  const [, before, measure, between, shine, after] = parts;
  return [
    `${before}${SKIP_MARK}\nif (pointLight.color != vec3(0.0)) {\n${measure}${between}`,
    // Elsewhere it costs less than the question.
    `#ifdef STANDARD\nif (directLight.visible)\n#endif\n{ ${shine} }\n}${after}`,
    ...others,
  ].join('');
}

interface Candidate {
  light: PointLight;
  at: Vector3;
  distance: number;
}

export class PointLightBudget {
  /** How many the governor allows; 0 before the first frame. */
  effectivePointLights = 0;
  private readonly lights: PointLight[];
  private readonly lightRank: Candidate[] = [];
  private framesToRerank = 0;

  constructor(scene: Scene, visibleCount: number) {
    ShaderChunk.lights_fragment_begin = patchPointLightShader(ShaderChunk.lights_fragment_begin);
    this.lights = Array.from({ length: visibleCount }, () => new PointLight(0xffffff, 0));
    for (const light of this.lights) scene.add(light);
  }

  /**
   * The light stays where it is in its tree but is never drawn itself; its owner may go on driving it.
   * It flickers like a fire unless `userData.budgetDynamic` is set.
   */
  adopt(light: PointLight): void {
    light.layers.disableAll();
    if (!this.lightRank.some((known) => known.light === light))
      this.lightRank.push({ light, at: new Vector3(), distance: 0 });
    this.framesToRerank = 0;
  }

  adoptAllIn(root: Object3D): void {
    root.traverse((object) => {
      if (object instanceof PointLight) this.adopt(object);
      else if (object instanceof Light)
        console.error(
          `"${root.name}" holds a ${object.type} inside a cull-toggled group; this lift only covers point lights, so its light count is unpinned`,
        );
    });
  }

  releaseAllIn(root: Object3D): void {
    root.traverse((object) => {
      const index = object instanceof PointLight ? this.lightRank.findIndex(({ light }) => light === object) : -1;
      if (index >= 0) this.lightRank.splice(index, 1);
    });
  }

  /** `share` is the governor's lighting level. */
  sync(focus: Vector3, share: number, time: number): void {
    const { lightRank, lights } = this;
    if (this.framesToRerank-- <= 0) {
      this.framesToRerank = RERANK_FRAMES;
      for (const candidate of lightRank) {
        const { light } = candidate;
        const { x, z } = light.getWorldPosition(candidate.at);
        // A weapon's is hidden from the start, so that it enters no program before it is adopted.
        const isLit = isShown(light.userData.budgetDynamic ? light.parent : light);
        candidate.distance = isLit ? Math.hypot(x - focus.x, z - focus.z) : Number.MAX_VALUE;
      }
      lightRank.sort(nearerFirst);
    }
    const live = Math.max(1, Math.round(lights.length * share));
    this.effectivePointLights = live;
    for (let slot = 0; slot < lights.length; slot++) {
      const shown = lights[slot];
      shown.intensity = 0;
      if (slot >= live || slot >= lightRank.length || lightRank[slot].distance >= RANGE) continue;
      const { light, at, distance } = lightRank[slot];
      const dynamic = light.userData.budgetDynamic === true;
      shown.position.copy(dynamic ? light.getWorldPosition(at) : at);
      shown.color.copy(light.color);
      shown.distance = light.distance;
      shown.decay = light.decay;
      const fade = Math.min(1, (RANGE - distance) / 10);
      shown.intensity = light.intensity * fade * (dynamic ? 1 : flickerFactor(time, at.x, at.z, 1));
    }
  }
}

const nearerFirst = (a: Candidate, b: Candidate): number => a.distance - b.distance;

/** What has left the scene, or waits in a pool, is dark. */
function isShown(object: Object3D | null): boolean {
  if (!object?.visible) return false;
  return object instanceof Scene || isShown(object.parent);
}
