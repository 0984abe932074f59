import { deflateSync } from 'node:zlib';
import { createDefaultContainer, KHR_SUPERCOMPRESSION_ZLIB, VK_FORMAT_R8G8_UNORM, write } from 'ktx-parse';
import {
  BoxGeometry,
  Group,
  type Material,
  Mesh,
  MeshLambertMaterial,
  MeshStandardMaterial,
  ShaderLib,
  Texture,
  TextureLoader,
  type WebGLRenderer,
} from 'three';
import { describe, expect, it, vi } from 'vitest';
import { readKtx2 } from './ktx2';
import { loadTexture } from './loaders';
import { cachedStandardMaterial, disposeTree, materialForInstances } from './materials';
import { awaitAssetPreloads, registerAssetPreload } from './preloads';
import { addBoxProjectedUv, surfaceSemanticForMaterial } from './surfaceAtlasMaterial';
import { applyWorldMaterialPatch, FOE_LIGHT, patchRim, type ShaderSource } from './worldMaterial';

describe('loading', () => {
  it('shares one load a file and options, and forgets a failure', async () => {
    const load = vi.spyOn(TextureLoader.prototype, 'loadAsync').mockRejectedValueOnce('404');
    await expect(loadTexture('/a.png')).rejects.toThrow('texture load failed: /a.png');
    load.mockImplementation(async () => new Texture());
    expect(loadTexture('/a.png')).toBe(loadTexture('a.png'));
    expect(await loadTexture('/a.png', { srgb: true })).not.toBe(await loadTexture('/a.png'));
    expect(load).toHaveBeenCalledTimes(3);
  });

  it('asks again for what was lost on the way', async () => {
    vi.useFakeTimers();
    const lost = new TypeError('Failed to fetch');
    const load = vi.spyOn(TextureLoader.prototype, 'loadAsync').mockRejectedValueOnce(lost).mockRejectedValueOnce(lost);
    const picture = loadTexture('/b.png');
    await vi.runAllTimersAsync();
    vi.useRealTimers();
    expect(await picture).toBe(await load.mock.results.at(-1)?.value);
  });

  it('lets a large picture go once the card has it, and has it again for the next renderer', async () => {
    const pixels = Uint8Array.of(1, 2, 3, 4);
    const file = write({
      ...createDefaultContainer(),
      vkFormat: VK_FORMAT_R8G8_UNORM,
      typeSize: 1,
      pixelWidth: 2,
      pixelHeight: 1,
      levelCount: 1,
      supercompressionScheme: KHR_SUPERCOMPRESSION_ZLIB,
      levels: [{ levelData: deflateSync(pixels), uncompressedByteLength: 4 }],
    });
    const texture = await readKtx2(new Blob([file as Uint8Array<ArrayBuffer>]), true);
    expect(texture.image).toEqual({ data: pixels, width: 2, height: 1 });
    const { version } = texture;
    texture.onUpdate?.(texture);
    expect(texture.image.data).toHaveLength(0);
    expect([texture.source.dataReady, texture.version]).toEqual([false, version]);
    texture.onUpdate?.(texture);
    await vi.waitFor(() => expect(texture.image.data).toEqual(pixels));
    expect([texture.source.dataReady, texture.version]).toEqual([true, version + 1]);
  });

  it('waits for every preload before it names those that failed', async () => {
    registerAssetPreload(() => Promise.reject('no wolf'));
    registerAssetPreload(() => new Promise((resolve) => setTimeout(resolve, 5)));
    const progress = vi.fn();
    await expect(awaitAssetPreloads(progress)).rejects.toThrow('asset preload failed (1): no wolf');
    expect(progress.mock.calls).toEqual([
      [1, 2],
      [2, 2],
    ]);
  });
});

describe('materials', () => {
  it('frees what a tree owns once, and leaves shared materials alone', () => {
    const shared = cachedStandardMaterial({ color: 0x123456 });
    expect(cachedStandardMaterial({ color: 0x123456 })).toBe(shared);
    const geometry = new BoxGeometry();
    const materials = [shared, materialForInstances(shared), shared.clone()];
    const tree = new Group().add(...materials.map((material) => new Mesh(geometry, material)));
    expect(disposeTree(tree)).toEqual({ geometries: 1, materials: 1 });
  });

  it.each([
    [() => new MeshStandardMaterial(), ShaderLib.standard],
    [() => new MeshLambertMaterial(), ShaderLib.lambert],
  ])("finds its places in the library's shader, once however often it is applied", (create, source) => {
    const material: Material = applyWorldMaterialPatch(applyWorldMaterialPatch(create()));
    const shader = { ...source, uniforms: {} } as ShaderSource;
    material.onBeforeCompile(shader, {} as WebGLRenderer);
    expect(shader.vertexShader.match(/airBetween\(fromEye/g)).toHaveLength(1);
    expect(shader.fragmentShader).toMatch(/vec3 nightLightAt[\s\S]*nightLightAt\(vWorldPlace[\s\S]*\* vAirThrough/);
    expect(material.customProgramCacheKey()).toBe(applyWorldMaterialPatch(create()).customProgramCacheKey());
    expect(material.customProgramCacheKey()).not.toBe(
      applyWorldMaterialPatch(patchRim(create())).customProgramCacheKey(),
    );
    const [friend, foe] = [FOE_LIGHT.none, FOE_LIGHT.full].map((light) => patchRim(create(), light));
    expect(foe.customProgramCacheKey()).toBe(friend.customProgramCacheKey());
  });

  it('lays a model into the cell that its name asks for', () => {
    const semantic = surfaceSemanticForMaterial('Painted_Wood');
    expect(semantic).toBe('cobaltPaintedPlanks');
    const { uv } = addBoxProjectedUv(new BoxGeometry(), semantic).attributes;
    // The third cell of the second row from the top.
    for (const value of uv.array) expect(Math.floor(value * 4)).toBe(2);
  });
});
