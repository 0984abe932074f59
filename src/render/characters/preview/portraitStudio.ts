import { DirectionalLight, HemisphereLight, MathUtils, PerspectiveCamera, Scene, Vector3, WebGLRenderer } from 'three';
import { fullLookKey } from '../../../game/content/models/appearance';
import type { Entity } from '../../../game/sim/world/entity';
import { installGrade } from '../../look/grade';
import { registerWebglRenderer } from '../../registerWebglRenderer';
import { whenDrawn } from '../../whenDrawn';
import { type CharacterVisual, createEntityVisual, entityAssetCheck } from '../characterVisual';
import { entityBody } from '../definitions';
import { createMotionState } from '../motion/motionState';

interface Framing {
  fov: number;
  targetYFromFeetFrac: number;
  extentFrac: number;
}

/** Radians. Player and target look towards each other across the bars. */
const PLAYER_TURN = 0.35;
const CREATURE_TURN = -0.6;
const AIR_ROUND_FACE = 1.3;
const STANDING = createMotionState();

/** Equal for units that would give the same picture. */
export function portraitKey(unit: Entity): string {
  const { key, look } = entityBody(unit);
  return `${unit.kind}|${key}|${unit.skin}|${unit.color}|${look ? fullLookKey(look.app, look.worn) : ''}`;
}

/** Photographs units, one at a time, in a small 3D context that is made for the first of them. */
export class PortraitStudio {
  private renderer: WebGLRenderer | null = null;
  private readonly scene = new Scene();
  private readonly camera = new PerspectiveCamera(26, 1, 0.1, 100);
  private queue: Promise<unknown> = Promise.resolve();

  constructor() {
    const key = new DirectionalLight(0xfff2dd, 2.1);
    const rim = new DirectionalLight(0xcfe0ff, 1);
    key.position.set(2.5, 3, 4);
    rim.position.set(-3, 2, -2);
    this.scene.add(new HemisphereLight(0xffffff, 0x666055, 1.5), key, rim);
  }

  capture(unit: Entity, framing: Framing, size: number): Promise<ImageBitmap | null> {
    const key = portraitKey(unit);
    const picture = this.queue.then(() => this.photograph(unit, key, framing, size));
    this.queue = picture.catch(() => {});
    return picture;
  }

  private async photograph(unit: Entity, key: string, framing: Framing, size: number): Promise<ImageBitmap | null> {
    await entityAssetCheck(unit);
    // Turned into a sheep meanwhile, the unit must not lend that face to all its kind.
    const visual = portraitKey(unit) === key ? createEntityVisual(unit) : null;
    if (!visual) return null;
    try {
      const renderer = this.ensureRenderer();
      renderer.setSize(size, size, false);
      visual.root.rotation.y = unit.kind === 'player' ? PLAYER_TURN : CREATURE_TURN;
      this.scene.add(visual.root);
      visual.update(0.4, STANDING, true);
      this.aim(visual, framing);
      await renderer.compileAsync(this.scene, this.camera);
      renderer.render(this.scene, this.camera);
      await whenDrawn(renderer.getContext() as WebGL2RenderingContext);
      return await createImageBitmap(renderer.domElement);
    } finally {
      visual.root.removeFromParent();
      visual.dispose();
    }
  }

  private ensureRenderer(): WebGLRenderer {
    if (this.renderer && !this.renderer.getContext().isContextLost()) return this.renderer;
    this.renderer?.dispose();
    this.renderer = new WebGLRenderer({ alpha: true, antialias: true, preserveDrawingBuffer: true });
    this.renderer.debug.checkShaderErrors = import.meta.env.DEV;
    installGrade(this.renderer);
    registerWebglRenderer(this.renderer);
    return this.renderer;
  }

  /** A close framing goes by the face, wherever the creature carries it; a wide one by the whole height. */
  private aim(visual: CharacterVisual, { fov, targetYFromFeetFrac, extentFrac }: Framing): void {
    const target = new Vector3(0, visual.height * targetYFromFeetFrac, 0);
    const halfExtent = extentFrac < 1 ? visual.headPosition(target) * AIR_ROUND_FACE : (visual.height * extentFrac) / 2;
    const distance = halfExtent / Math.tan(MathUtils.degToRad(fov / 2));
    this.camera.fov = fov;
    this.camera.position.set(target.x, target.y + distance * 0.06, target.z + distance);
    this.camera.lookAt(target);
    this.camera.updateProjectionMatrix();
  }
}
