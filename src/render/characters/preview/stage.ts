import {
  DirectionalLight,
  Group,
  HemisphereLight,
  MathUtils,
  NeutralToneMapping,
  PerspectiveCamera,
  Scene,
  SRGBColorSpace,
  WebGLRenderer,
  WebGLRenderTarget,
} from 'three';
import { linkAside } from '../../pacing/linkAside';
import { uploadSceneTextures } from '../../pacing/textureUploads';
import { registerWebglRenderer } from '../../registerWebglRenderer';

/** Camera x, y and z, the height it looks at, and its zoom: a face is seen through a long lens, or its nose would swell. */
const framings = {
  sheet: [0, 1.2, 3, 0.95],
  inspect: [0, 1.2, 3, 0.95],
  /** Leaves room under the feet for the name. */
  stage: [0, 1.2, 3.3, 0.84],
  face: [0, 1.74, 2.1, 1.6, 2.7],
  closeup: [-0.1, 1.62, 4.6, 1.55],
} as const;
export type PreviewFraming = keyof typeof framings;

const EXPOSURE = 1.4; // as bright as the same figure looks at noon in the world
const WARM_GROUND = 0x9a8070; // under a grey one, nose and chin look dirty
const AIR_ROUND_CREATURE = 1.1;
const SEEN_OF_LENGTH = 0.86; // half turned away, and the nearer half is the larger
const FEET_BELOW_MIDDLE = 0.66; // of half the picture
const SEEN_FROM_ABOVE = 0.16; // of the distance
const TURN_PER_PIXEL = 0.01; // radians
const CLOSEUP_GROWTH = 1.55; // so that a figure fills the close-up's frame

export const yieldToPage = () => new Promise<void>((resume) => setTimeout(resume));

/** Yards. */
export interface CreatureSize {
  readonly top: number;
  /** From its middle to the end of its nose or tail. */
  readonly reach: number;
}

/** A small scene with a 3D context of its own, whose figure turns when dragged. */
export class PreviewStage {
  readonly renderer: WebGLRenderer;
  readonly scene = new Scene();
  readonly camera = new PerspectiveCamera(45, 1, 0.1, 100);
  readonly turntable = new Group();
  /** Of a bright day. */
  readonly lights = {
    sky: new HemisphereLight(0xffffff, WARM_GROUND, 1.4),
    key: new DirectionalLight(0xffffff, 1.6),
    back: new DirectionalLight(0xffffff, 0.8),
  };
  private framing: PreviewFraming = 'sheet';
  /** Of a creature that is seen whole, in place of a framing made for people. */
  private creature: CreatureSize | null = null;
  private target: WebGLRenderTarget | null = null;
  private readonly listening = new AbortController();
  private readonly unregister: () => void;

  constructor(
    private readonly canvas: HTMLCanvasElement,
    constrainedMemory: boolean,
  ) {
    this.renderer = new WebGLRenderer({
      canvas,
      alpha: true,
      antialias: !constrainedMemory,
      preserveDrawingBuffer: !constrainedMemory,
    });
    this.renderer.toneMapping = NeutralToneMapping;
    this.renderer.toneMappingExposure = EXPOSURE;
    this.renderer.debug.checkShaderErrors = import.meta.env.DEV;
    this.renderer.setPixelRatio(Math.min(devicePixelRatio, constrainedMemory ? 1.5 : 2));
    this.unregister = registerWebglRenderer(this.renderer);
    const { sky, key, back } = this.lights;
    key.position.set(1.6, 3.6, 5);
    back.position.set(-3, 3, -4);
    this.scene.add(sky, key, back, this.turntable);
    this.setFraming('sheet');
    this.wireDragging();
  }

  private wireDragging(): void {
    // Sideways a finger turns the figure; up and down it still scrolls the window.
    Object.assign(this.canvas.style, { cursor: 'grab', touchAction: 'pan-y' });
    const options = { signal: this.listening.signal, passive: true };
    let lastX: number | null = null;
    const moveTo = (x: number) => {
      if (lastX === null) return;
      this.turntable.rotation.y += (x - lastX) * TURN_PER_PIXEL;
      lastX = x;
    };
    const startAt = (x: number | null) => {
      lastX = x;
    };
    this.canvas.addEventListener('mousedown', (event) => startAt(event.clientX), options);
    window.addEventListener('mousemove', (event) => moveTo(event.clientX), options);
    window.addEventListener('mouseup', () => startAt(null), options);
    this.canvas.addEventListener(
      'touchstart',
      ({ touches }) => touches.length === 1 && startAt(touches[0].clientX),
      options,
    );
    window.addEventListener('touchmove', ({ touches }) => touches.length === 1 && moveTo(touches[0].clientX), options);
    for (const end of ['touchend', 'touchcancel']) window.addEventListener(end, () => startAt(null), options);
  }

  setFraming(name: PreviewFraming): void {
    const [x, y, z, lookHeight, zoom = 1]: readonly number[] = framings[name];
    this.creature = null;
    this.camera.zoom = zoom;
    this.camera.updateProjectionMatrix();
    this.framing = name;
    this.camera.position.set(x, y, z);
    this.camera.lookAt(x, lookHeight, 0);
  }

  /** Steps back as far as its size and the window's shape ask for. All of them stand on one spot of the picture. */
  frameCreature(size: CreatureSize): void {
    this.creature = size;
    const { camera } = this;
    const half =
      Math.max(size.top / (1 + FEET_BELOW_MIDDLE), (size.reach * SEEN_OF_LENGTH) / camera.aspect) * AIR_ROUND_CREATURE;
    const away = half / Math.tan(MathUtils.degToRad(camera.fov / 2)) + size.reach / 2;
    const middle = half * FEET_BELOW_MIDDLE;
    camera.zoom = 1;
    camera.position.set(0, middle + away * SEEN_FROM_ABOVE, away);
    camera.lookAt(0, middle, 0);
    camera.updateProjectionMatrix();
  }

  private setAspect(aspect: number): void {
    this.camera.aspect = aspect;
    if (this.creature) this.frameCreature(this.creature);
    else this.camera.updateProjectionMatrix();
  }

  resize(width: number, height: number): void {
    this.renderer.setSize(Math.max(1, width), Math.max(1, height), false);
    this.setAspect(width && height ? width / height : 1);
  }

  draw(): void {
    this.renderer.render(this.scene, this.camera);
  }

  compile(): Promise<unknown> {
    return linkAside(this.renderer, this.scene, this.camera, 'a preview');
  }

  uploadTextures(): Promise<void> {
    return uploadSceneTextures(this.renderer, this.scene, () => this.listening.signal.aborted);
  }

  /** Draws off screen, puts everything back at once, and only then waits for the pixels: rows from the bottom up. */
  readCloseup(width: number, height: number, angle: number): Promise<Uint8Array> {
    const { renderer, turntable, framing } = this;
    const { aspect } = this.camera;
    const turn = turntable.rotation.y;
    this.target ??= new WebGLRenderTarget(width, height, { colorSpace: SRGBColorSpace, samples: 4 });
    this.target.setSize(width, height);
    try {
      this.setFraming('closeup');
      this.setAspect(width / height);
      turntable.rotation.y = angle;
      turntable.scale.setScalar(CLOSEUP_GROWTH);
      renderer.setRenderTarget(this.target);
      this.draw();
      const pixels = new Uint8Array(width * height * 4);
      return renderer.readRenderTargetPixelsAsync(this.target, 0, 0, width, height, pixels).then(
        () => pixels,
        (cause: unknown) => Promise.reject(new Error('character-preview: capture readback unavailable', { cause })),
      );
    } finally {
      renderer.setRenderTarget(null);
      turntable.rotation.y = turn;
      turntable.scale.setScalar(1);
      turntable.updateMatrixWorld();
      this.setAspect(aspect);
      this.setFraming(framing);
    }
  }

  /** The browser keeps only so many contexts, and would take the world's first: this one is given back by force. */
  dispose(): void {
    this.listening.abort();
    this.target?.dispose();
    this.unregister();
    this.renderer.dispose();
    this.renderer.forceContextLoss();
    this.canvas.remove();
  }
}

export function canvasFromPixels(pixels: Uint8Array, width: number, height: number): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('character-preview: could not create capture canvas');
  const image = pen.createImageData(width, height);
  const row = width * 4;
  for (let y = 0; y < height; y++) image.data.set(pixels.subarray(y * row, (y + 1) * row), (height - 1 - y) * row);
  pen.putImageData(image, 0, 0);
  return canvas;
}
