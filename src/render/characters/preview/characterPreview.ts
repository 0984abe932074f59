import { classDefs } from '../../../game/content/classes/classDefs';
import { appearanceLookKey, type ModularAppearance, type ModularLook } from '../../../game/content/models/appearance';
import type { WornArmor } from '../../../game/content/models/bodyParts';
import { modularVisualKey } from '../../../game/content/models/visualKeys';
import type { PlayerClass } from '../../../game/content/shared/constants';
import { own } from '../../../game/content/shared/records';
import { drawsInSoftware, graphicsProfile } from '../../../game/settings/graphics';
import { recordRendererWatchdog } from '../../pacing/watchdog';
import { variantKey } from '../bodies/bodyRows';
import { CharacterVisual } from '../characterVisual';
import { visualAssetCheck } from '../definitions';
import { classAttachments, hasVisualDefinition, visualDefinitions } from '../definitionTable';
import { loadVisualDefinition } from '../loadedVisual';
import type { Posing } from '../motion/animator';
import { createMotionState } from '../motion/motionState';
import type { AttachOverride } from '../visualDefinition';
import { PreviewOpenGate } from './openGate';
import { canvasFromPixels, type PreviewFraming, PreviewStage, yieldToPage } from './stage';

export interface PreviewCover {
  show(): void;
  hide(): void;
}

export interface PreviewAppearance {
  cls: PlayerClass;
  skin?: number;
  skinCatalog?: string;
  weaponSkinId?: string | null;
  mainhandItemId?: string | null;
  offhandItemId?: string | null;
}

/** Begins a preview's compiling when the world's own leaves room for it. */
export type CompileTurn = (compile: () => Promise<unknown>) => Promise<unknown>;

export interface CloseupOptions {
  poseClips?: readonly string[];
  poseFraction?: number;
  width?: number;
  height?: number;
  angle?: number;
}

type Item = string | null;

const LONGEST_STEP = 0.1; // seconds
/** Drawn in software at the screen's rate, one breathing figure would take every core from the page. */
const SOFTWARE_FRAME_MS = 80;
/** Radians: a beast shows itself from the side. */
const CREATURE_TURN = 0.75;
const HOVER_SHARE = 0.3; // of its height
const PREWARM_SIZE = [320, 400] as const;
const STANDING = createMotionState();

/** What a class's bearing asks for besides its clip. */
const bearings: Readonly<Record<string, { turned?: number; emptyHanded?: boolean }>> = {
  [modularVisualKey('rogue')]: { turned: -1.7 }, // radians
  [modularVisualKey('mage')]: { emptyHanded: true },
};

/** One character in a viewer of its own, for the start screen and the character sheet. It fetches what it needs. */
export class CharacterPreview {
  readonly stage: PreviewStage;
  /** At rest it draws nothing, and nobody breathes. */
  isResting = false;
  /** The weapon is up, to be looked at. */
  isOnGuard = false;
  /** Radians; square from the front everybody looks flat. */
  facing = 0.3;
  /** Before each picture, with the seconds since the last. */
  beforeDraw: ((dt: number) => void) | null = null;
  private readonly gate = new PreviewOpenGate();
  private readonly resizes = new ResizeObserver(() => this.syncSize());
  private readonly closeups = new Map<string, HTMLCanvasElement>();
  private visual: CharacterVisual | null = null;
  private pose: Posing = null;
  private signature: string | null = null;
  /** Of the last request; it differs from `signature` while that one's files are on their way. */
  private wanted: string | null = null;
  private arriving: Promise<void> | null = null;
  private look: ModularLook | null = null;
  private creature: string | null = null;
  private skin = 0;
  private weaponSkinId: string | null = null;
  private cover: PreviewCover | null = null;
  /** What went off the screen before it could be drawn, to be made ready again when it is back. */
  private interrupted: { cover: PreviewCover | null } | null = null;
  private captures: Promise<unknown> = Promise.resolve();
  private readonly leastFrameMs = drawsInSoftware() ? SOFTWARE_FRAME_MS : 0;
  private frameRequest = 0;
  private lastFrameAt: number | null = null;
  private prewarming = false;
  private destroyed = false;

  constructor(
    private container: HTMLElement,
    private readonly canvas: HTMLCanvasElement,
    private readonly inTurn: CompileTurn = (compile) => compile(),
  ) {
    this.stage = new PreviewStage(canvas, graphicsProfile().constrainedMemory);
    this.stage.resize(container.clientWidth, container.clientHeight);
    this.resizes.observe(container);
    this.frameRequest = requestAnimationFrame(this.animate);
  }

  /** Nobody stands there or is on his way: the files of the last one could not be had. */
  get isEmpty(): boolean {
    return this.wanted === null;
  }

  /** Settles when the character that was asked for last is there, or has failed. */
  async whenShown(): Promise<void> {
    while (this.arriving) await this.arriving;
  }

  /** Weapons that aren't given are those the class starts with; null is an empty hand. */
  setClass(
    cls: PlayerClass,
    mainhand: Item = classDefs[cls].startWeapon,
    offhand: Item = classDefs[cls].startOffhand ?? null,
  ): void {
    this.setVisualKey(`player_${cls}`, mainhand, null, offhand);
  }

  setModular(
    app: ModularAppearance,
    worn: WornArmor = {},
    cls: PlayerClass = 'warrior',
    mainhand: Item = classDefs[cls].startWeapon,
    offhand: Item = classDefs[cls].startOffhand ?? null,
    attach: AttachOverride | null = null,
  ): void {
    this.look = { app, worn };
    this.setVisualKey(modularVisualKey(cls), mainhand, attach, offhand);
    if (this.signature === this.wanted) this.visual?.applyModularSliders(app);
    this.closeups.clear();
  }

  setAppearance({
    cls,
    skin = 0,
    skinCatalog,
    weaponSkinId = null,
    mainhandItemId = null,
    offhandItemId = null,
  }: PreviewAppearance): void {
    const mech = skinCatalog === 'mech';
    this.setSkin(skin);
    this.setWeaponSkin(weaponSkinId);
    this.setVisualKey(
      mech ? 'player_mech' : `player_${cls}`,
      mainhandItemId,
      mech ? classAttachments(cls) : null,
      offhandItemId,
    );
  }

  /** Somebody other than a hero: seen whole, and not before he can be drawn without a stall. */
  setCreature(visualKey: string, templateId = ''): void {
    const variant = variantKey(templateId);
    const key = hasVisualDefinition(variant) ? variant : visualKey;
    if (key !== this.creature) this.show(null, null);
    this.creature = key;
    this.setVisualKey(key);
    this.armOpen();
  }

  setVisualKey(key: string, mainhand: Item = null, attach: AttachOverride | null = null, offhand: Item = null): void {
    const look = visualDefinitions[key]?.modular ? this.look : null;
    const signature = JSON.stringify([key, mainhand, attach, offhand, look && appearanceLookKey(look.app, look.worn)]);
    if (this.destroyed || signature === this.wanted) return;
    this.wanted = signature;
    const stillWanted = () => !this.destroyed && this.wanted === signature;
    const fail = (error: unknown) => {
      if (!stillWanted()) return;
      console.error(`Failed to load preview character visual for ${key}:`, error);
      this.show(null, null);
    };
    const build = () => {
      if (!stillWanted()) return;
      try {
        this.show(
          new CharacterVisual(key, 0xffffff, this.skin, mainhand, attach, offhand, look && this.look),
          signature,
        );
      } catch (error) {
        fail(error);
      }
    };
    // A weapon that is late, or lost, comes by itself.
    const body = () => visualAssetCheck(key);
    this.arriving = visualAssetCheck(key, mainhand, offhand)?.catch(body).then(build, fail) ?? null;
    if (!this.arriving) build();
  }

  private show(visual: CharacterVisual | null, signature: string | null): void {
    // Trying on a hair colour must not swing the head away from where the player turned it.
    if (visual?.key !== this.visual?.key) this.stage.turntable.rotation.y = 0;
    const breath = this.visual?.animator.current?.time;
    this.visual?.dispose();
    this.visual = visual;
    this.signature = this.wanted = signature;
    this.arriving = null;
    this.closeups.clear();
    this.gate.forgetLinked();
    if (!visual) return;
    this.strikePose(visual);
    if (visual.animator.current && breath !== undefined) visual.animator.current.time = breath;
    if (visual.key === this.creature) this.frameCreature(visual);
    visual.setWeaponSkin(this.weaponSkinId);
    visual.animator.setOnGuard(this.isOnGuard);
    visual.update(0, STANDING, true);
    this.stage.turntable.add(visual.root);
  }

  /** Whom one looks at; null until his files are here. */
  get figure(): CharacterVisual | null {
    return this.visual;
  }

  setPose(pose: Posing): void {
    if (pose === this.pose) return;
    this.pose = pose;
    if (this.visual) this.strikePose(this.visual);
  }

  private strikePose(visual: CharacterVisual): void {
    const { turned = 0, emptyHanded = false } = (this.pose === 'bearing' && own(bearings, visual.key)) || {};
    visual.root.rotation.y = visual.key === this.creature ? CREATURE_TURN : this.facing + turned;
    visual.setWeaponStowed(emptyHanded);
    if (this.pose) visual.animator.strikePose(this.pose);
  }

  private frameCreature({ key, height, root }: CharacterVisual): void {
    const { def, outline } = loadVisualDefinition(key);
    // What floats high in the world stays near its pedestal here.
    const hover = Math.min(def.hover ?? 0, height * HOVER_SHARE);
    root.position.y = hover - (def.hover ?? 0);
    this.stage.frameCreature({
      top: hover + height,
      reach: Math.max(outline.front, outline.back, outline.side),
    });
  }

  setSkin(index: number): void {
    if (index === this.skin) return;
    this.skin = index;
    this.closeups.clear();
    this.visual?.setSkin(index);
  }

  setWeaponSkin(id: string | null): void {
    if (id === this.weaponSkinId) return;
    this.weaponSkinId = id;
    this.closeups.clear();
    this.gate.forgetLinked();
    this.visual?.setWeaponSkin(id);
  }

  setFraming(name: PreviewFraming): void {
    this.creature = null;
    this.stage.setFraming(name);
  }

  playEmote(id: string): void {
    this.visual?.animator.playEmote(id);
  }

  setContainer(container: HTMLElement): void {
    if (this.destroyed) return;
    this.resizes.disconnect();
    this.container = container;
    container.append(this.canvas);
    this.syncSize();
    this.resizes.observe(container);
  }

  private get onScreen(): boolean {
    return this.canvas.isConnected && this.container.clientWidth > 0 && this.container.clientHeight > 0;
  }

  syncSize(): void {
    if (this.destroyed || this.prewarming) return;
    if (this.onScreen) this.stage.resize(this.container.clientWidth, this.container.clientHeight);
    else this.standDown();
    this.drawIfAllowed();
  }

  /** A window has opened on the preview: `cover` is shown until the character can be drawn without a stall. */
  armOpen(cover: PreviewCover | null = null): void {
    const { gate, signature, arriving } = this;
    if (this.destroyed) return;
    this.interrupted = null;
    if (arriving) {
      // Until his files are here nobody stands there, or whoever was looked at before.
      this.swapCover(cover);
      void arriving.then(() => this.cover === cover && this.armOpen(cover));
    } else if (gate.arm(signature, performance.now())) {
      this.swapCover(cover);
      void this.prepareOpen(gate.beginWarm() ?? 0, signature);
    } else this.swapCover(null);
  }

  /** Something new stands on the stage, with programs of its own. */
  armAnew(): void {
    this.gate.forgetLinked();
    this.armOpen();
  }

  private async prepareOpen(token: number, signature: string | null): Promise<void> {
    try {
      await this.visual?.weaponLit;
      await this.inTurn(async () => {
        if (!this.destroyed) await this.stage.compile();
      });
      await this.stage.uploadTextures();
    } catch (error) {
      console.warn('[preview] cold-open warm failed', error);
    }
    if (this.destroyed || !this.gate.finishWarm(token, signature)) return;
    this.swapCover(null);
    this.drawIfAllowed();
  }

  private swapCover(cover: PreviewCover | null): void {
    this.cover?.hide();
    this.cover = cover;
    cover?.show();
  }

  private standDown(): void {
    this.lastFrameAt = null;
    if (!this.gate.isArmed && !this.cover) return;
    this.interrupted = { cover: this.cover };
    this.gate.cancel();
    this.swapCover(null);
  }

  private drawIfAllowed(): void {
    if (this.destroyed || this.prewarming || this.isResting || !this.onScreen) return;
    const ageMs = this.gate.takeEscape(performance.now());
    if (ageMs !== null) {
      recordRendererWatchdog({ kind: 'gate-timeout', key: 'preview', ageMs });
      this.swapCover(null);
    }
    if (!this.gate.isArmed) this.stage.draw();
  }

  private readonly animate = (now: number): void => {
    this.frameRequest = requestAnimationFrame(this.animate);
    if (!this.onScreen || this.isResting) {
      this.standDown();
      return;
    }
    if (this.interrupted) this.armOpen(this.interrupted.cover);
    if (this.lastFrameAt !== null && now - this.lastFrameAt < this.leastFrameMs) return;
    const dt = Math.min(LONGEST_STEP, (now - (this.lastFrameAt ?? now)) / 1000);
    this.lastFrameAt = now;
    this.visual?.setWeaponVfxPixelScale(this.canvas.height);
    this.visual?.update(dt, STANDING, true);
    this.beforeDraw?.(dt);
    this.drawIfAllowed();
  };

  /** Compiles and uploads in the background, so that a later opening is instant. */
  async prewarm(skins: readonly number[] = [this.skin]): Promise<void> {
    await this.whenShown();
    const { stage, signature } = this;
    if (this.destroyed || this.prewarming || !this.visual) return;
    const pixelRatio = stage.renderer.getPixelRatio();
    this.prewarming = true;
    try {
      stage.renderer.setPixelRatio(1);
      stage.resize(...PREWARM_SIZE);
      if (!this.gate.isLinked(signature)) await stage.compile();
      for (const skin of new Set(skins)) {
        this.visual?.setSkin(skin);
        await stage.uploadTextures();
        if (this.destroyed) return;
        stage.draw();
        await yieldToPage();
      }
      if (signature === this.signature) this.gate.noteLinked(signature);
    } finally {
      this.prewarming = false;
      this.visual?.setSkin(this.skin);
      if (!this.destroyed) stage.renderer.setPixelRatio(pixelRatio);
      this.syncSize();
    }
  }

  async prewarmCloseupPoses(poses: readonly { clips: readonly string[]; fraction: number }[]): Promise<void> {
    for (const { clips, fraction } of poses) {
      if (this.destroyed || !this.visual) return;
      await this.captureCloseup({ poseClips: clips, poseFraction: fraction });
      await yieldToPage();
    }
  }

  /** Captures run one at a time; one that fails doesn't stop the next. */
  captureCloseup(options: CloseupOptions = {}): Promise<HTMLCanvasElement> {
    const order = { ...options, poseClips: [...(options.poseClips ?? [])] };
    const capture = this.captures.then(() => this.whenShown()).then(() => this.captureNow(order));
    this.captures = capture.catch(() => undefined);
    return capture;
  }

  private async captureNow({
    poseClips = [],
    poseFraction = 0.5,
    angle = -0.42,
    ...size
  }: CloseupOptions): Promise<HTMLCanvasElement> {
    if (this.destroyed) throw new Error('character-preview: capture after destroy');
    const width = Math.max(1, Math.round(size.width ?? 540));
    const height = Math.max(1, Math.round(size.height ?? 720));
    const key = poseClips.length ? JSON.stringify([width, height, angle, poseClips, poseFraction]) : null;
    const known = key && this.closeups.get(key);
    if (known) return known;

    const { visual } = this;
    const frozen = visual?.poseFreeze(poseClips, poseFraction);
    let reading: Promise<Uint8Array>;
    try {
      reading = this.stage.readCloseup(width, height, angle);
    } finally {
      if (frozen) visual?.clearPose();
    }
    const pixels = await reading;
    if (this.destroyed) throw new Error('character-preview: destroyed during capture');
    const canvas = canvasFromPixels(pixels, width, height);
    if (key && visual === this.visual) this.closeups.set(key, canvas);
    return canvas;
  }

  destroy(): void {
    if (this.destroyed) return;
    this.destroyed = true;
    cancelAnimationFrame(this.frameRequest);
    this.resizes.disconnect();
    this.standDown();
    this.show(null, null);
    this.stage.dispose();
  }
}
