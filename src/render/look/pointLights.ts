// The number of point lights is part of every lit program. So the scene holds a fixed few, and any number of
// torches take turns in lending them their place, colour and strength.
import { Light, type Object3D, PointLight, Scene, ShaderChunk, Vector3 } from 'three';
import { flickerFactor } from './nightLights';

const RANGE = 45; // yards
const RERANK_FRAMES = 10;
const SKIP_MARK = '// dark point lights cost nothing';

/** Most of the time most of the fixed lights are dark, and needn't be worked out. */
export function patchPointLightShader(chunk: string): string {
  if (chunk.includes(SKIP_MARK)) return chunk;
  const patched = chunk.replace(
    /getPointLightInfo\([\s\S]*?RE_Direct\([^;]*;/,
    (lighting) => `${SKIP_MARK}\nif (pointLight.color != vec3(0.0)) {\n${lighting}\n}`,
  );
  if (patched === chunk) throw new Error('The point light chunk has changed');
  return patched;
}

interface Candidate {
  light: PointLight;
  at: Vector3;
  distance: number;
}

export class PointLightBudget {
  /** How many the governor allows; 0 before the first frame. */
  active = 0;
  private readonly lights: PointLight[];
  private readonly rank: Candidate[] = [];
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
    if (!this.rank.some((known) => known.light === light)) this.rank.push({ light, at: new Vector3(), distance: 0 });
    this.framesToRerank = 0;
  }

  adoptAllIn(root: Object3D): void {
    root.traverse((object) => {
      if (object instanceof PointLight) this.adopt(object);
      else if (object instanceof Light)
        console.error(`"${root.name}" holds a ${object.type}: only point lights are budgeted`);
    });
  }

  releaseAllIn(root: Object3D): void {
    root.traverse((object) => {
      const index = object instanceof PointLight ? this.rank.findIndex(({ light }) => light === object) : -1;
      if (index >= 0) this.rank.splice(index, 1);
    });
  }

  /** `share` is the governor's lighting level. */
  sync(focus: Vector3, share: number, time: number): void {
    const { rank, lights } = this;
    if (this.framesToRerank-- <= 0) {
      this.framesToRerank = RERANK_FRAMES;
      for (const candidate of rank) {
        const { light } = candidate;
        const { x, z } = light.getWorldPosition(candidate.at);
        // A weapon's is hidden from the start, so that it enters no program before it is adopted.
        const isLit = isShown(light.userData.budgetDynamic ? light.parent : light);
        candidate.distance = isLit ? Math.hypot(x - focus.x, z - focus.z) : Number.MAX_VALUE;
      }
      rank.sort(nearerFirst);
    }
    const live = Math.max(1, Math.round(lights.length * share));
    this.active = live;
    for (let slot = 0; slot < lights.length; slot++) {
      const shown = lights[slot];
      shown.intensity = 0;
      if (slot >= live || slot >= rank.length || rank[slot].distance >= RANGE) continue;
      const { light, at, distance } = rank[slot];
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
