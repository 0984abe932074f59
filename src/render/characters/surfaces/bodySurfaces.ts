import { Group, type Material, Mesh, type Object3D } from 'three';
import { skinUrl } from '../definitions';
import { bodyMeshesOf, type FarBake } from '../farMesh';
import { fetchSkin, storedSkin } from '../modelStore';
import { meshesOf } from '../skinning';
import type { VisualDefinition } from '../visualDefinition';
import { EffectMaterials } from './effectMaterials';
import {
  baseMaterialOf,
  bodyTinting,
  type Claims,
  claimTintedMaterial,
  isSolid,
  releaseClaims,
  tintCharacterMaterials,
} from './materials';

/** All that one body is drawn with: tint, skin, effects and shadows, on the posed model and on its far mesh. */
export class BodySurfaces {
  readonly effects: EffectMaterials;
  readonly farWrap = Object.assign(new Group(), { name: 'character_far_wrap', visible: false });
  farMesh: Mesh | null = null;
  private farBake: FarBake | null = null;
  private claims: Claims = new Set();
  private shadowOn = true;
  private disposed = false;

  constructor(
    private readonly key: string,
    private readonly def: VisualDefinition,
    private readonly model: Object3D,
    host: Object3D,
    public color: number,
    public skin: number,
    public foe: boolean,
  ) {
    this.effects = new EffectMaterials(host);
  }

  /** After any change of meshes or colours. The new materials are claimed before the old ones go, so none is rebuilt. */
  repaint(): void {
    const url = skinUrl(this.key, this.skin);
    const atlas = storedSkin(url);
    const claims: Claims = new Set();
    const old = this.claims;
    this.claims = claims;
    this.effects.clear();
    const meshes = meshesOf(this.model).filter(isSolid);
    try {
      tintCharacterMaterials(this.model, this.def, this.color, atlas, claims, this.foe);
      if (this.farMesh) {
        this.farMesh.material = bodyMeshesOf(this.model).map((mesh, group): Material => {
          const skin = this.farBake?.isBody[group] ? atlas : null;
          const tinting = bodyTinting(this.def, this.color, skin, this.foe);
          return claimTintedMaterial(baseMaterialOf(mesh), tinting, claims, 'far', '');
        });
        meshes.push(this.farMesh);
      }
    } finally {
      releaseClaims(old);
    }
    this.effects.track(meshes);
    this.applyShadows();
    if (url && !atlas) this.awaitSkin(url, this.skin);
  }

  private awaitSkin(url: string, skin: number): void {
    fetchSkin(url).then(
      () => !this.disposed && this.skin === skin && this.repaint(),
      (error: unknown) => console.warn('failed to load skin atlas:', error),
    );
  }

  buildFarMesh(bake: FarBake): void {
    this.farBake = bake;
    this.farMesh = Object.assign(new Mesh(bake.geo, bake.mats), { name: 'character_far_mesh' });
    this.farWrap.add(this.farMesh);
    this.repaint();
  }

  setShadow(on: boolean): void {
    if (on === this.shadowOn) return;
    this.shadowOn = on;
    this.applyShadows();
  }

  private applyShadows(): void {
    for (const mesh of meshesOf(this.model)) mesh.castShadow = this.shadowOn && isSolid(mesh) && !mesh.userData.decal;
    if (this.farMesh) this.farMesh.castShadow = this.shadowOn;
  }

  dispose(): void {
    this.disposed = true;
    this.effects.clear();
    releaseClaims(this.claims);
  }
}
