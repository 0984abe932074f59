import { DirectionalLight, HemisphereLight, MathUtils, PerspectiveCamera, Scene, Vector3, WebGLRenderer } from 'three';
import { classDefs } from '../../../game/content/classes/classDefs';
import { fullLookKey, type ModularLook } from '../../../game/content/models/appearance';
import { modularVisualKey } from '../../../game/content/models/visualKeys';
import type { PlayerClass } from '../../../game/content/shared/constants';
import type { Entity } from '../../../game/sim/world/entity';
import { installGrade } from '../../look/grade';
import { recordBuild } from '../../measuring/buildLedger';
import { linkAside } from '../../pacing/linkAside';
import { uploadSceneTextures } from '../../pacing/textureUploads';
import { registerWebglRenderer } from '../../registerWebglRenderer';
import { CharacterVisual, createEntityVisual } from '../characterVisual';
import { entityAssetCheck, entityBody, skinAssetCheck, visualAssetCheck } from '../definitions';
import { classAttachments } from '../definitionTable';
import { createMotionState } from '../motion/motionState';
import { type CapturePath, PortraitSnapshot } from './portraitSnapshot';

interface Framing {
  fov: number;
  targetYFromFeetFrac: number;
  extentFrac: number;
}

/** Somebody who needn't be in the world. */
interface ClassFigure {
  cls: PlayerClass;
  skin?: number;
  catalog?: 'class' | 'mech';
  look?: ModularLook | null;
}
type Subject = Entity | ClassFigure;

/** Radians. Player and target look towards each other across the bars. */
const PLAYER_TURN = 0.35;
const CREATURE_TURN = -0.6;
const AIR_ROUND_FACE = 1.3;
const STANDING = createMotionState();

const isFigure = (subject: Subject): subject is ClassFigure => 'cls' in subject;

function bodyOfFigure({ cls, catalog, look }: ClassFigure): { key: string; look: ModularLook | null } {
  if (catalog === 'mech') return { key: 'player_mech', look: null };
  return look ? { key: modularVisualKey(cls), look } : { key: `player_${cls}`, look: null };
}

/** Equal for subjects that would give the same picture. */
export function portraitKey(subject: Subject): string {
  const { key, look } = isFigure(subject) ? bodyOfFigure(subject) : entityBody(subject);
  const lookKey = look ? fullLookKey(look.app, look.worn) : '';
  if (isFigure(subject)) return `class|${key}|${subject.skin ?? 0}||${lookKey}`;
  return `${subject.kind}|${key}|${subject.skin}|${subject.color}|${lookKey}`;
}

function filesOf(subject: Subject): Promise<void> | null {
  if (!isFigure(subject)) return entityAssetCheck(subject);
  const { startWeapon, startOffhand = null } = classDefs[subject.cls];
  return visualAssetCheck(bodyOfFigure(subject).key, startWeapon, startOffhand);
}

/** Taken too early, all skins would have the same face. One whose paint cannot be had is better than none. */
async function awaitSkin(subject: Subject): Promise<void> {
  const { key } = isFigure(subject) ? bodyOfFigure(subject) : entityBody(subject);
  await skinAssetCheck(key, subject.skin ?? 0)?.catch(() => undefined);
}

function visualOf(subject: Subject): CharacterVisual | null {
  if (!isFigure(subject)) return createEntityVisual(subject);
  const { key, look } = bodyOfFigure(subject);
  const { startWeapon, startOffhand = null } = classDefs[subject.cls];
  const attach = subject.catalog === 'mech' ? classAttachments(subject.cls) : null;
  return new CharacterVisual(key, 0xffffff, subject.skin ?? 0, startWeapon, attach, startOffhand, look);
}

/** Photographs people and creatures, one at a time, in a small 3D context that is made for the first of them. */
export class PortraitStudio {
  private renderer: WebGLRenderer | null = null;
  private unregister = () => {};
  private readonly snapshot = new PortraitSnapshot();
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

  async capture(
    subject: Subject,
    framing: Framing,
    size: number,
    how: CapturePath,
  ): Promise<ImageBitmap | ImageData | null> {
    const key = portraitKey(subject);
    // Whoever's files are slow to come holds up nobody else.
    await Promise.all([filesOf(subject), awaitSkin(subject)]);
    const picture = this.queue.then(() => this.photograph(subject, key, framing, size, how));
    this.queue = picture.catch(() => {});
    return picture;
  }

  /** The next picture makes a new context. */
  release(): void {
    this.queue = this.queue.then(() => {
      this.renderer?.forceContextLoss();
      this.letGo();
    });
  }

  private letGo(): void {
    this.unregister();
    this.renderer?.dispose();
    this.renderer = null;
    this.snapshot.reset();
  }

  private async photograph(
    subject: Subject,
    key: string,
    framing: Framing,
    size: number,
    how: CapturePath,
  ): Promise<ImageBitmap | ImageData | null> {
    // Turned into a sheep meanwhile, the unit must not lend that face to all its kind.
    const visual = portraitKey(subject) === key ? visualOf(subject) : null;
    if (!visual) return null;
    try {
      const renderer = this.getPortraitRenderer();
      renderer.setSize(size, size, false);
      visual.root.rotation.y = isFigure(subject) || subject.kind === 'player' ? PLAYER_TURN : CREATURE_TURN;
      this.scene.add(visual.root);
      await visual.facePainted;
      visual.update(0.4, STANDING, true);
      this.framePortraitModel(visual, framing);
      await uploadSceneTextures(renderer, visual.root, () => renderer.getContext().isContextLost());
      await linkAside(renderer, this.scene, this.camera, 'a portrait');
      const startedAt = performance.now();
      renderer.render(this.scene, this.camera);
      recordBuild('portrait', startedAt);
      return await this.snapshot.take(renderer, size, how);
    } finally {
      visual.root.removeFromParent();
      visual.dispose();
    }
  }

  private getPortraitRenderer(): WebGLRenderer {
    if (this.renderer && !this.renderer.getContext().isContextLost()) return this.renderer;
    this.letGo();
    this.renderer = new WebGLRenderer({ alpha: true, antialias: true, preserveDrawingBuffer: true });
    this.renderer.debug.checkShaderErrors = import.meta.env.DEV;
    installGrade(this.renderer);
    this.unregister = registerWebglRenderer(this.renderer);
    return this.renderer;
  }

  /** A close framing goes by the face, wherever the creature carries it; a wide one by the whole height. */
  private framePortraitModel(visual: CharacterVisual, { fov, targetYFromFeetFrac, extentFrac }: Framing): void {
    const target = new Vector3(0, visual.height * targetYFromFeetFrac, 0);
    const halfExtent = extentFrac < 1 ? visual.headPosition(target) * AIR_ROUND_FACE : (visual.height * extentFrac) / 2;
    const distance = halfExtent / Math.tan(MathUtils.degToRad(fov / 2));
    this.camera.fov = fov;
    this.camera.position.set(target.x, target.y + distance * 0.06, target.z + distance);
    this.camera.lookAt(target);
    this.camera.updateProjectionMatrix();
  }
}
