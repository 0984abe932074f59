// The programs of one renderer: compiled ahead of need for colour and for shadows, and kept for as long as it lives.
import {
  BackSide,
  DoubleSide,
  FrontSide,
  type Material,
  type Mesh,
  MeshDepthMaterial,
  type MeshStandardMaterial,
  type Object3D,
  OrthographicCamera,
  type PerspectiveCamera,
  type Scene,
  type Side,
  type WebGLProgram,
  type WebGLRenderer,
  WebGLRenderTarget,
} from 'three';
import { type CompileOutcome, CompileQueue, type MaterialRecords, waitForProgramsReady } from './compileQueue';
import { GPU_PRIORITY } from './gpuPriority';
import type { GpuWorkQueue } from './gpuWorkQueue';
import { meshVariantKey, programKeysUnder } from './programKeys';
import { TextureUploads } from './textureUploads';

const PIECE_LIMIT_MS = 8000;
const MOST_UNSETTLED = 3;
const TARGET_SIZE = 8;
const SHADOW_SIDE: Record<number, Side> = { [FrontSide]: BackSide, [BackSide]: FrontSide, [DoubleSide]: DoubleSide };
const REACH = 1e4; // yards: from anywhere all is in view of the camera that touches programs

export interface ProgramStage {
  readonly webgl: WebGLRenderer;
  readonly scene: Scene;
  readonly camera: PerspectiveCamera;
  /** What the scene is drawn into: null for the canvas itself. */
  readonly target: WebGLRenderTarget | null;
  /** Whether programs link in the background. */
  readonly linksInBackground: boolean;
}

const shadowSideOf = (material: Material): Side => material.shadowSide ?? SHADOW_SIDE[material.side];

export class Programs {
  private readonly liveCompileGates: CompileQueue;
  readonly uploads: TextureUploads;
  private readonly prewarmDepthMaterials = new Map<string, MeshDepthMaterial>();
  /** Of all that has been compiled once. */
  private readonly linkedKeys = new Set<string>();
  /** By key, what is on its way, and how urgently. */
  private readonly linking = new Map<string, { work: Promise<CompileOutcome>; priority: number }>();
  private readonly kept = new WeakSet<WebGLProgram>();
  private keptCount = 0;
  /** Compiles in a row that never settled. */
  private unsettled = 0;
  private target: WebGLRenderTarget | null = null;
  private readonly touchCamera = new OrthographicCamera(-REACH, REACH, REACH, -REACH, 0, 2 * REACH);

  constructor(
    private readonly stage: ProgramStage,
    private readonly work: GpuWorkQueue,
  ) {
    this.liveCompileGates = new CompileQueue(work, (label, limitMs) =>
      console.warn(`Compiling never settled after ${limitMs}ms, going on: ${label}`),
    );
    this.uploads = new TextureUploads(stage.webgl, work);
    this.touchCamera.rotation.x = -Math.PI / 2;
  }

  get count(): number {
    return this.stage.webgl.info.programs?.length ?? 0;
  }

  /**
   * The library lets a program go with its last material, and would link it anew for the next ghost. There are few, and
   * they go with the renderer.
   */
  keepAll(): void {
    const { programs } = this.stage.webgl.info;
    if (!programs || programs.length === this.keptCount) return;
    for (const program of programs) {
      if (this.kept.has(program)) continue;
      this.kept.add(program);
      program.usedTimes++;
    }
    this.keptCount = programs.length;
  }

  /** Whether nothing under it needs a program that hasn't been linked before. */
  isLinked(root: Object3D): boolean {
    return programKeysUnder(root).every((key) => this.linkedKeys.has(key));
  }

  /** Starts linking, in the state in which real frames draw. Answers the materials whose programs are on their way. */
  startColorPrograms(root: Object3D): Set<Material> {
    const { webgl, camera, scene, target } = this.stage;
    const before = webgl.getRenderTarget();
    webgl.setRenderTarget(target);
    try {
      return webgl.compile(root, camera, scene);
    } finally {
      webgl.setRenderTarget(before);
      this.keepAll();
    }
  }

  /**
   * The same for the shadow pass, where the library draws each caster with a material of its own. What throws none is left
   * out: without the air it would get a program that no frame asks for.
   */
  startShadowPrograms(root: Object3D): Set<Material> {
    const { webgl, camera, scene } = this.stage;
    const swapped: [mesh: Mesh, own: Material | Material[]][] = [];
    const casts = ({ isMesh, castShadow }: Mesh) => isMesh && castShadow;
    if (webgl.shadowMap.enabled)
      root.traverse((object) => {
        const { material } = object as Mesh;
        if (material) swapped.push([object as Mesh, material]);
      });
    if (!swapped.some(([mesh]) => casts(mesh))) return new Set();
    for (const [mesh, own] of swapped)
      mesh.material = casts(mesh) ? [own].flat().map((material) => this.depthMaterialFor(mesh, material)) : [];
    const { fog } = scene;
    const before = webgl.getRenderTarget();
    scene.fog = null;
    webgl.setRenderTarget(this.smallTarget());
    try {
      return webgl.compile(root, camera, scene);
    } finally {
      webgl.setRenderTarget(before);
      scene.fog = fog;
      for (const [mesh, own] of swapped) mesh.material = own;
      this.keepAll();
    }
  }

  async compilePrewarmColorPrograms(root: Object3D, token = { fired: false }): Promise<void> {
    await this.settled(this.startColorPrograms(root), token);
  }

  async compileShadowPrograms(root: Object3D, token = { fired: false }): Promise<void> {
    await this.settled(this.startShadowPrograms(root), token);
  }

  /**
   * All that a hidden thing needs before it may be shown: programs linked, pictures on the card, and each program drawn
   * with once, since some drivers finish it only then. Of forty things that need the same, one does the work and the
   * others wait for it, unless it takes its time in the background. Reports a failure in place of failing.
   */
  async prepare(root: Object3D, priority: number = GPU_PRIORITY.LIVE_VIEW, label = 'gate'): Promise<CompileOutcome> {
    const missing = programKeysUnder(root).filter((key) => !this.linkedKeys.has(key));
    const isUnderWay = (key: string) => (this.linking.get(key)?.priority ?? -1) >= priority;
    const strange = missing.filter((key) => !isUnderWay(key));
    const others = missing.filter(isUnderWay).flatMap((key) => this.linking.get(key)?.work ?? []);
    const own = strange.length > 0 ? this.link(root, strange, priority, `${label}:${root.name || root.type}`) : null;
    if (own) this.noteUnderWay(strange, { work: own, priority });
    const outcomes = await Promise.all([...new Set(others), ...(own ? [own] : [])]);
    // Its programs may be there already, and its own pictures not.
    if (!own && !this.work.isClosed) await this.uploads.uploadUnder(root, priority).catch(() => {});
    return {
      failed: outcomes.some(({ failed }) => failed),
      timedOut: outcomes.some(({ timedOut }) => timedOut),
    };
  }

  private async link(root: Object3D, keys: readonly string[], priority: number, name: string): Promise<CompileOutcome> {
    const isLoose = !root.parent;
    try {
      const pieces = [
        { id: 'color', run: (token: { fired: boolean }) => this.compilePrewarmColorPrograms(root, token) },
        { id: 'shadow', run: (token: { fired: boolean }) => this.compileShadowPrograms(root, token) },
      ];
      const outcome = await this.liveCompileGates.runPieces(pieces, PIECE_LIMIT_MS, { priority, label: name });
      if (outcome.failed) console.warn(`Compiling failed: ${name}`);
      if (outcome.timedOut) this.unsettled++;
      else if (!this.isSilent) this.unsettled = 0;
      if (outcome.failed || outcome.timedOut) return outcome;
      await this.uploads.uploadUnder(root, priority);
      await this.work.run(() => this.touch(root, isLoose), priority, 'touch');
      for (const key of keys) this.linkedKeys.add(key);
      return outcome;
    } catch (error) {
      // The queue has been closed: whatever waits is going anyway.
      if (!this.work.isClosed) console.warn(`Compiling failed: ${name}`, error);
      return { failed: true, timedOut: false };
    }
  }

  private noteUnderWay(keys: readonly string[], own: { work: Promise<CompileOutcome>; priority: number }): void {
    for (const key of keys) this.linking.set(key, own);
    void own.work.then(() => {
      for (const key of keys) if (this.linking.get(key) === own) this.linking.delete(key);
    });
  }

  /** Notes what has been drawn in a rehearsal, and so needs no compile. */
  noteLinked(root: Object3D): void {
    for (const key of programKeysUnder(root)) this.linkedKeys.add(key);
    this.keepAll();
  }

  /**
   * Draws one thing of the scene, hidden or not, into a few pixels; whatever stands beside it is left out. What is loose,
   * as a body that somebody is about to put on, hangs in the scene meanwhile.
   */
  touch(root: Object3D, isLoose = false): void {
    const { webgl, scene } = this.stage;
    const isGuest = isLoose && !root.parent;
    if (isGuest) scene.add(root);
    const path: Object3D[] = [];
    for (let object: Object3D | null = root; object && object !== scene; object = object.parent) path.push(object);
    if (path[path.length - 1]?.parent !== scene) return; // not there yet, or gone meanwhile
    const changed: [object: Object3D, visible: boolean][] = [];
    const show = (object: Object3D, visible: boolean) => {
      if (object.visible !== visible) changed.push([object, object.visible]);
      object.visible = visible;
    };
    for (const object of path) {
      show(object, true);
      for (const beside of object.parent?.children ?? [])
        if (beside !== object && !('isLight' in beside)) show(beside, false);
    }
    root.updateWorldMatrix(true, false);
    this.touchCamera.position.setFromMatrixPosition(root.matrixWorld).y += REACH;
    this.touchCamera.updateMatrixWorld();
    const { shadowMap } = webgl;
    const { autoUpdate, needsUpdate } = shadowMap;
    const before = webgl.getRenderTarget();
    shadowMap.autoUpdate = shadowMap.needsUpdate = false;
    webgl.setRenderTarget(this.smallTarget());
    try {
      webgl.render(scene, this.touchCamera);
    } finally {
      webgl.setRenderTarget(before);
      Object.assign(shadowMap, { autoUpdate, needsUpdate });
      for (const [object, visible] of changed) object.visible = visible;
      if (isGuest) root.removeFromParent();
      this.keepAll();
    }
  }

  dispose(): void {
    this.target?.dispose();
    for (const material of this.prewarmDepthMaterials.values()) material.dispose();
  }

  /** For a driver that never says when it is done nobody waits any more: nothing may stay hidden for seconds each time. */
  private get isSilent(): boolean {
    return this.unsettled >= MOST_UNSETTLED;
  }

  private async settled(materials: Set<Material>, token: { fired: boolean }): Promise<void> {
    if (!this.stage.linksInBackground) return;
    const { properties } = this.stage.webgl as unknown as { properties: MaterialRecords };
    const isSilent = () => this.isSilent;
    const patience = {
      get fired() {
        return token.fired || isSilent();
      },
    };
    const { settled, ready } = await waitForProgramsReady(properties, materials, patience);
    // It was only busy, or the page was hidden.
    if (this.isSilent && settled && ready > 0) this.unsettled = 0;
  }

  private smallTarget(): WebGLRenderTarget {
    this.target ??= new WebGLRenderTarget(TARGET_SIZE, TARGET_SIZE);
    return this.target;
  }

  private depthMaterialFor(mesh: Mesh, source: Material): Material {
    if (mesh.customDepthMaterial) return mesh.customDepthMaterial;
    const { map, alphaMap, alphaTest, alphaToCoverage } = source as MeshStandardMaterial;
    const isCut = alphaTest > 0 || alphaToCoverage;
    const side = shadowSideOf(source);
    const key = [meshVariantKey(mesh), side, isCut && !!map, isCut && !!alphaMap, isCut].join(':');
    let material = this.prewarmDepthMaterials.get(key);
    if (!material) {
      material = new MeshDepthMaterial({
        side,
        map: isCut ? map : null,
        alphaMap: isCut ? alphaMap : null,
        alphaTest: alphaToCoverage ? 0.5 : alphaTest,
      });
      material.name = `prewarm-depth:${key}`;
      this.prewarmDepthMaterials.set(key, material);
    }
    return material;
  }
}
