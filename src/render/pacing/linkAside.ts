import type { Camera, Scene, WebGLRenderer } from 'three';
import { withinTime } from './gpuWorkQueue';

const LIMIT_MS = 4000;
/** Those whose driver never says when it has linked: they aren't kept waiting again. */
const unanswered = new WeakSet<WebGLRenderer>();

/** Links the programs of a small scene, such as a portrait's, so that drawing it holds up no frame. */
export async function linkAside(webgl: WebGLRenderer, scene: Scene, camera: Camera, what: string): Promise<void> {
  if (unanswered.has(webgl)) {
    webgl.compile(scene, camera);
    return;
  }
  const linked = webgl.compileAsync(scene, camera);
  if (!(await withinTime(linked, LIMIT_MS, `Linking ${what}`))) unanswered.add(webgl);
}
