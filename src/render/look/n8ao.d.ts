// The package brings no types: these are the parts of it that we use.
declare module 'n8ao' {
  import type { Camera, Scene } from 'three';
  import { Pass } from 'three/addons/postprocessing/Pass.js';

  export class N8AOPass extends Pass {
    constructor(scene: Scene, camera: Camera, width: number, height: number);
    configuration: Record<string, unknown>;
    autoDetectTransparency: boolean;
    setQualityMode(mode: 'Low' | 'Medium'): void;
  }
}
