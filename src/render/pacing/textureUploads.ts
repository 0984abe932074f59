// Large pictures go to the card a band of rows at a time, in the page's idle moments.
import { DataTexture, type Object3D, RGBAFormat, type Texture } from 'three';
import { materialsOf } from '../assets/materials';
import { GPU_PRIORITY } from './gpuPriority';
import { type GpuWorkQueue, yieldToMain } from './gpuWorkQueue';
import { cooperativeIdleWait, IDLE_TIMEOUT_MS } from './idle';

interface TextureUploader {
  initTexture(texture: Texture): void;
  /** What the 3D library keeps for each texture. */
  readonly properties?: { get(texture: Texture): unknown };
}

const MAX_CHUNK_BYTES = 512 * 1024;
const CHANNELS = 4; // all that the library can write in parts

/** Answers in how many pieces it went. */
export async function uploadTextureInChunks(
  renderer: TextureUploader,
  texture: Texture,
  {
    uploadChunk = (one: Texture): unknown => renderer.initTexture(one),
    beforeChunk = (): unknown => undefined,
    maxChunkBytes = MAX_CHUNK_BYTES,
  } = {},
): Promise<number> {
  const { width = 0, height = 0, data = null } = (texture.image ?? {}) as Partial<DataTexture['image']>;
  const isRaw = texture instanceof DataTexture && texture.format === RGBAFormat && !texture.generateMipmaps;
  if (!isRaw || !data || !(width > 0 && height > 0) || data.length !== width * height * CHANNELS) {
    await beforeChunk();
    await uploadChunk(texture);
    return 1;
  }
  const rowLength = width * CHANNELS;
  const rowBytes = rowLength * Math.max(1, data.BYTES_PER_ELEMENT);
  const rowsPerChunk = Math.max(1, Math.floor(Math.max(rowBytes, maxChunkBytes) / rowBytes));
  texture.clearUpdateRanges();
  let chunks = 0;
  for (let first = 0; first < height; first += rowsPerChunk) {
    await beforeChunk();
    const end = Math.min(height, first + rowsPerChunk);
    for (let row = first; row < end; row++) texture.addUpdateRange(row * rowLength, rowLength);
    texture.needsUpdate = true;
    await uploadChunk(texture);
    chunks++;
  }
  return chunks;
}

/** Whole textures, one after another, for as long as there is time. */
export class TextureUploadDrain {
  private readonly textures: Texture[];
  private next = 0;

  constructor(
    textures: Iterable<Texture>,
    private readonly upload: (texture: Texture) => void,
    private readonly now = () => performance.now(),
    private readonly pause = () => new Promise<void>((resolve) => setTimeout(resolve)),
  ) {
    this.textures = [...new Set(textures)];
  }

  get remaining(): Texture[] {
    return this.textures.slice(this.next);
  }

  get progress() {
    const planned = this.textures.length;
    return { initialized: this.next, planned, trimmed: this.next < planned };
  }

  admitOneBefore(deadline: number): boolean {
    if (this.next >= this.textures.length || this.now() >= deadline) return false;
    this.upload(this.textures[this.next++]);
    return true;
  }

  async drainBefore(deadline: number, batch: number): Promise<TextureUploadDrain['progress']> {
    const size = Math.max(1, Math.floor(batch) || 1);
    while (this.next < this.textures.length && this.now() < deadline) {
      for (let done = 0; done < size && this.admitOneBefore(deadline); done++);
      if (this.next < this.textures.length && this.now() < deadline) await this.pause();
    }
    return this.progress;
  }
}

export function texturesUnder(root: Object3D): Texture[] {
  const found = new Set<Texture>();
  root.traverse((object) => {
    for (const material of materialsOf(object))
      for (const value of Object.values(material))
        if ((value as Texture | null)?.isTexture) found.add(value as Texture);
  });
  return [...found];
}

/** For a small scene with a renderer of its own, which no queue paces: the page runs in between. */
export async function uploadSceneTextures(
  renderer: TextureUploader,
  root: Object3D,
  isCancelled: () => boolean,
): Promise<void> {
  for (const texture of texturesUnder(root)) {
    if (isCancelled()) return;
    if (!texture.image) continue;
    renderer.initTexture(texture);
    await yieldToMain();
  }
}

/** What one renderer has put onto the card ahead of need. */
export class TextureUploads {
  private readonly gpuReadyTextures = new WeakSet<Texture>();
  private readonly textureUploadTasks = new Map<Texture, Promise<void>>();

  constructor(
    private readonly renderer: TextureUploader,
    private readonly work: GpuWorkQueue,
  ) {}

  get pending(): Promise<void>[] {
    return [...this.textureUploadTasks.values()];
  }

  /** Whether it has been sent ahead, or drawn with. */
  isReady(texture: Texture): boolean {
    if (this.gpuReadyTextures.has(texture)) return true;
    const sent = this.renderer.properties?.get(texture) as { __version?: number } | undefined;
    return sent?.__version === texture.version;
  }

  prewarmTextureInIdle(
    texture: Texture | null | undefined,
    priority: number = GPU_PRIORITY.VISIBLE_PREWARM,
  ): Promise<void> {
    // A picture that is still loading has nothing to send.
    if (!texture?.image) return Promise.resolve();
    // Asked first, for the card counts it as sent from the first piece on.
    const known = this.textureUploadTasks.get(texture);
    if (known || this.isReady(texture)) return known ?? Promise.resolve();
    const upload = uploadTextureInChunks(this.renderer, texture, {
      beforeChunk: () => cooperativeIdleWait(IDLE_TIMEOUT_MS),
      uploadChunk: (one) => this.work.run(() => this.renderer.initTexture(one), priority, 'texture-chunk-upload'),
    })
      .then(() => void this.gpuReadyTextures.add(texture))
      .finally(() => this.textureUploadTasks.delete(texture));
    this.textureUploadTasks.set(texture, upload);
    return upload;
  }

  upload(texture: Texture): void {
    this.renderer.initTexture(texture);
    this.gpuReadyTextures.add(texture);
  }

  /** Those of a thing that is about to be shown: whole, and without waiting for an idle moment. */
  async uploadUnder(root: Object3D, priority: number): Promise<void> {
    const missing = texturesUnder(root).filter((texture) => texture.image && !this.isReady(texture));
    for (const texture of missing) await this.work.run(() => this.upload(texture), priority, 'texture-upload');
  }
}
