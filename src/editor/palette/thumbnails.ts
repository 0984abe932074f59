// The pictures on the palette's tiles: a drawn stand-in at once, and the model itself when there is time.

import {
  Box3,
  type Color,
  DirectionalLight,
  HemisphereLight,
  Mesh,
  type Object3D,
  PerspectiveCamera,
  Scene,
  Sphere,
  Vector3,
  WebGLRenderer,
} from 'three';
import { fnv1aHash } from '../../game/content/shared/random';
import { materialsOf } from '../../render/assets/materials';
import { lookAtModel, type PlacedModel } from '../../render/placed/loadPlacedModel';
import { registerWebglRenderer } from '../../render/registerWebglRenderer';
import { LEAFY } from '../../render/terrain/plants/plantSurfaces';
import { plantedLeaves } from '../../render/terrain/plants/trees';
import type { EditorAsset } from './assetCatalog';
import { AssetThumbnailCache } from './assetThumbnailCache';

const thumbnailCacheCap = 400;
const thumbnailConcurrency = 2;
const thumbnailSize = { width: 144, height: 108 };
const thumbnailDisplaySize = { width: 72, height: 54 };
const thumbnailFov = 35;

export const thumbnailCache = new AssetThumbnailCache(thumbnailCacheCap, thumbnailConcurrency);

export interface ThumbnailRequest {
  isWanted(): boolean;
  onReady(canvas: HTMLCanvasElement): void;
}
const requests = new Map<string, ThumbnailRequest>();

interface ThumbnailRenderer {
  webgl: WebGLRenderer;
  scene: Scene;
  camera: PerspectiveCamera;
}
let renderer: ThumbnailRenderer | null = null;
let isLost = false;

/** None on a machine without WebGL, and once it was lost: the tiles then keep their stand-ins. */
export function getThumbnailRenderer(): ThumbnailRenderer | null {
  if (isLost || renderer) return isLost ? null : renderer;
  try {
    const canvas = document.createElement('canvas');
    const context = canvas.getContext('webgl2', { antialias: true, powerPreference: 'low-power' });
    if (!context) {
      isLost = true;
      return null;
    }
    const webgl = new WebGLRenderer({ canvas, context, alpha: true });
    webgl.setSize(thumbnailSize.width, thumbnailSize.height, false);
    webgl.setClearColor(0x000000, 0);
    webgl.domElement.addEventListener('webglcontextlost', (event) => {
      event.preventDefault();
      isLost = true;
    });
    registerWebglRenderer(webgl);
    const scene = new Scene();
    const sun = new DirectionalLight(0xffffff, 2.2);
    sun.position.set(2.5, 4, 2);
    scene.add(new HemisphereLight(0xffffff, 0xffffff, 1.1), sun);
    const camera = new PerspectiveCamera(thumbnailFov, thumbnailSize.width / thumbnailSize.height, 0.01, 500);
    renderer = { webgl, scene, camera };
  } catch {
    isLost = true;
  }
  return renderer;
}

const hueOf = (id: string): number => fnv1aHash(id) % 360;

export function placeholderThumbnail({ id, label, category }: EditorAsset): HTMLCanvasElement {
  const canvas = sizedCanvas(thumbnailDisplaySize.width, thumbnailDisplaySize.height);
  const pen = canvas.getContext('2d');
  if (!pen) return canvas;
  const hue = hueOf(id);
  const { width, height } = canvas;
  const ground = pen.createLinearGradient(0, 0, 0, height);
  ground.addColorStop(0, `hsl(${hue}, 32%, 24%)`);
  ground.addColorStop(1, `hsl(${hue}, 40%, 12%)`);
  pen.fillStyle = ground;
  pen.fillRect(0, 0, width, height);
  pen.strokeStyle = `hsl(${hue}, 45%, 38%)`;
  pen.lineWidth = 2;
  pen.strokeRect(1, 1, width - 2, height - 2);
  pen.textAlign = 'center';
  pen.textBaseline = 'middle';
  pen.fillStyle = `hsl(${hue}, 60%, 78%)`;
  pen.font = '700 22px system-ui, sans-serif';
  pen.fillText(label.charAt(0).toUpperCase() || '?', 36, 23);
  pen.fillStyle = 'rgba(255,255,255,0.55)';
  pen.font = '600 8px system-ui, sans-serif';
  pen.fillText(category.toUpperCase().slice(0, 10), 36, 46);
  return canvas;
}

function sizedCanvas(width: number, height: number): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  return canvas;
}

/** Never rejects. */
export async function renderAssetThumbnail(id: string): Promise<void> {
  try {
    await lookAtModel(id, (model) => photograph(id, model));
  } catch {
    thumbnailCache.markFailed(id);
  } finally {
    requests.delete(id);
  }
}

function photograph(id: string, model: PlacedModel | null): void {
  const studio = model && getThumbnailRenderer();
  if (!studio) {
    if (!model) thumbnailCache.markFailed(id);
    return;
  }
  const { webgl, scene, camera } = studio;
  const body = model.copy();
  if (model.kind === 'plant') colourLeaves(body, id);
  scene.add(body);
  try {
    const ball = new Box3().setFromObject(body).getBoundingSphere(new Sphere());
    if (!(ball.radius > 0)) throw new Error(`Nothing to be seen of ${id}`);
    fitCameraToSphere(camera, ball);
    webgl.render(scene, camera);
    const canvas = sizedCanvas(thumbnailSize.width, thumbnailSize.height);
    canvas.style.width = `${thumbnailDisplaySize.width}px`;
    canvas.style.height = `${thumbnailDisplaySize.height}px`;
    const pen = canvas.getContext('2d');
    if (!pen) throw new Error('No canvas to paint on');
    paintBackdrop(pen, id);
    pen.drawImage(webgl.domElement, 0, 0);
    thumbnailCache.put(id, canvas);
    const request = requests.get(id);
    if (request?.isWanted()) request.onReady(canvas);
  } finally {
    scene.remove(body);
    // The copy is this picture's own: what the 3D view draws has other geometry.
    body.traverse((mesh) => {
      if (!(mesh instanceof Mesh)) return;
      mesh.geometry.dispose();
      for (const material of materialsOf(mesh)) material.dispose();
    });
  }
}

/** White in the file, for each land to colour: here they are the vale's. */
function colourLeaves(body: Object3D, id: string): void {
  const leaves = plantedLeaves(id.slice(id.indexOf('/') + 1).split('_')[0], 'vale');
  body.traverse((mesh) => {
    if (!(mesh instanceof Mesh)) return;
    for (const material of materialsOf(mesh)) {
      if (LEAFY.has(material.name) && 'color' in material) (material.color as Color).setHex(leaves);
    }
  });
}

function fitCameraToSphere(camera: PerspectiveCamera, { center, radius }: Sphere): void {
  const away = (1.05 * radius) / Math.sin((thumbnailFov * Math.PI) / 360);
  camera.position.copy(new Vector3(0.62, 0.42, 0.85).normalize().multiplyScalar(away).add(center));
  camera.lookAt(center);
  camera.updateMatrixWorld();
}

function paintBackdrop(pen: CanvasRenderingContext2D, id: string): void {
  const { width, height } = thumbnailSize;
  const light = pen.createRadialGradient(width / 2, height * 0.42, 4, width / 2, height / 2, width * 0.7);
  light.addColorStop(0, `hsl(${hueOf(id)}, 14%, 34%)`);
  light.addColorStop(1, `hsl(${hueOf(id)}, 20%, 13%)`);
  pen.fillStyle = light;
  pen.fillRect(0, 0, width, height);
}

/** What a tile shows now. A better picture may follow, as long as the tile still wants it. */
export function thumbnailFor(asset: EditorAsset, request: ThumbnailRequest): HTMLCanvasElement {
  const { id } = asset;
  const known = thumbnailCache.get(id);
  if (known) return copyOf(known);
  if (!thumbnailCache.isFailed(id)) {
    requests.set(id, { ...request, onReady: (canvas) => request.onReady(copyOf(canvas)) });
    thumbnailCache.enqueue(id);
    driveThumbnails();
  }
  return placeholderThumbnail(asset);
}

/** A canvas stands in one place only. */
function copyOf(canvas: HTMLCanvasElement): HTMLCanvasElement {
  const copy = canvas.cloneNode() as HTMLCanvasElement;
  copy.getContext('2d')?.drawImage(canvas, 0, 0);
  return copy;
}

function driveThumbnails(): void {
  while (thumbnailCache.canStart) {
    const id = thumbnailCache.takeNext((next) => requests.get(next)?.isWanted() ?? false);
    if (id === null) return;
    void renderAssetThumbnail(id).then(() => {
      thumbnailCache.settle(id);
      driveThumbnails();
    });
  }
}
