// The Armory's stage: a weapon skin in the player's own hand, or alone and turning, by day, at dusk and at night.
import {
  Box3,
  CircleGeometry,
  type DirectionalLight,
  Group,
  type Material,
  Mesh,
  MeshBasicMaterial,
  type Object3D,
  Vector3,
} from 'three';
import { weaponsByKind } from '../../../game/content/items/tables/weaponKinds';
import { weaponKindOf, weaponSkinsById } from '../../../game/content/items/weaponSkins';
import type { ModularLook } from '../../../game/content/models/appearance';
import { weaponModelUrl } from '../../../game/content/models/weaponModels';
import type { PlayerClass } from '../../../game/content/shared/constants';
import { own } from '../../../game/content/shared/records';
import { classAttachments } from '../definitionTable';
import { fetchModel, storedModel } from '../modelStore';
import { cloneRigged, findNode, meshesOf } from '../skinning';
import { weaponVfxSpecs } from '../weaponSkins/skinSpecs';
import { softDot } from '../weaponSkins/softDot';
import { createWeaponSkinVfx, type WeaponSkinVfx } from '../weaponSkins/weaponSkinVfx';
import { CharacterPreview, type CompileTurn } from './characterPreview';

export interface ArmoryFigure {
  cls: PlayerClass;
  skin: number;
  skinCatalog: string;
  mainhandItemId: string | null;
  /** Null for who looks like his class. */
  look?: ModularLook | null;
}
export type ArmoryScene = 'day' | 'dusk' | 'night';
export type ArmoryMode = 'character' | 'weapon';

type Light = readonly [colour: number, strength: number];
const sceneLights: Record<ArmoryScene, { sky: Light; ground: number; key: Light; back: Light; keyFrom: Vector3 }> = {
  day: {
    sky: [0xffffff, 1.4],
    ground: 0x9a8070,
    key: [0xffffff, 1.6],
    back: [0xffffff, 0.8],
    keyFrom: new Vector3(1.6, 3.6, 5),
  },
  dusk: {
    sky: [0xb8a0d8, 0.75],
    ground: 0x6a4236,
    key: [0xffa35c, 1.9],
    back: [0x8a74ff, 0.9],
    keyFrom: new Vector3(-4, 1.6, 3.4),
  },
  night: {
    sky: [0x6a80c4, 0.7],
    ground: 0x1c1f3a,
    key: [0xb4c8ff, 0.8],
    back: [0x9cb0ff, 1.2],
    keyFrom: new Vector3(2, 4, 3),
  },
};

const WEAPON_SIZE = 1.75; // yards, its longest side
const WEAPON_HEIGHT = 1.12;
const WEAPON_LEAN = -0.3; // radians
const TURN_SPEED = 0.55; // radians a second

/** Something of the skin's kind to hold: the skin covers it. */
function tryOnItem(skinId: string, mainhand: string | null): string | null {
  const { weaponType } = weaponSkinsById[skinId];
  if (weaponType === 'bow' || weaponType === 'crossbow') return null;
  return weaponKindOf(mainhand) === weaponType ? mainhand : weaponsByKind[weaponType][0];
}

export class ArmoryPreview {
  private readonly preview: CharacterPreview;
  private readonly pedestal = new Group();
  private shown: { holder: Group; materials: Material[]; vfx: WeaponSkinVfx | null } | null = null;
  private mode: ArmoryMode = 'character';
  private scene: ArmoryScene = 'day';
  private skinId: string | null = null;
  private disposed = false;

  constructor(
    stage: HTMLElement,
    private readonly canvas: HTMLCanvasElement,
    private figure: ArmoryFigure,
    inTurn: CompileTurn,
  ) {
    this.preview = new CharacterPreview(stage, canvas, inTurn);
    this.preview.isOnGuard = true;
    // A raised blade shows its flat to who stands beside its owner.
    this.preview.facing = 0.95;
    this.preview.stage.scene.add(this.pedestal, shadowDisc());
    this.preview.beforeDraw = (dt) => {
      this.pedestal.rotation.y += TURN_SPEED * dt;
      this.shown?.vfx?.setPixelScale(this.canvas.height);
      this.shown?.vfx?.update(dt);
    };
    this.setScene('day');
  }

  setActive(active: boolean): void {
    this.preview.isResting = !active;
  }

  setAppearance(figure: ArmoryFigure): void {
    this.figure = figure;
    void this.dress();
  }

  setScene(scene: ArmoryScene): void {
    this.scene = scene;
    const { sky, ground, key, back, keyFrom } = sceneLights[scene];
    const { lights } = this.preview.stage;
    const set = (light: Pick<DirectionalLight, 'color' | 'intensity'>, [colour, strength]: Light) => {
      light.color.set(colour);
      light.intensity = strength;
    };
    set(lights.sky, sky);
    lights.sky.groundColor.set(ground);
    set(lights.key, key);
    set(lights.back, back);
    lights.key.position.copy(keyFrom);
    this.shown?.vfx?.setBackdropVisible(scene !== 'day');
  }

  setMode(mode: ArmoryMode): void {
    this.mode = mode;
    this.present();
  }

  setSkin(skinId: string): void {
    if (skinId === this.skinId) return;
    this.skinId = skinId;
    void this.dress();
    this.present();
  }

  dispose(): void {
    this.disposed = true;
    this.clearPedestal();
    this.preview.destroy();
  }

  private async dress(): Promise<void> {
    const { preview, skinId } = this;
    if (!skinId) return;
    // It is in his hand when he first shows himself. If its file is lost, he shows himself without.
    await fetchModel(weaponModelUrl(skinId)).catch(() => {});
    if (this.disposed || skinId !== this.skinId) return;
    const { figure } = this;
    const { cls, skin, skinCatalog, look } = figure;
    const item = tryOnItem(skinId, figure.mainhandItemId);
    // Whoever doesn't shoot by trade is lent a hunter's grip, and a hunter somebody else's.
    const attach = item === null ? classAttachments('hunter') : cls === 'hunter' ? classAttachments('warrior') : null;
    preview.setWeaponSkin(skinId);
    preview.setSkin(skin);
    if (skinCatalog === 'mech') preview.setVisualKey('player_mech', item, attach ?? classAttachments(cls));
    else if (look) preview.setModular(look.app, look.worn, cls, item, null, attach);
    else preview.setVisualKey(`player_${cls}`, item, attach);
    preview.armOpen();
  }

  /** Shows what the mode asks for. The weapon's file is fetched when it is first to be seen alone. */
  private present(): void {
    const { skinId } = this;
    const alone = this.mode === 'weapon';
    this.preview.stage.turntable.visible = !alone;
    this.clearPedestal();
    if (!alone || !skinId) return;
    const url = weaponModelUrl(skinId);
    fetchModel(url).then(
      () => {
        const isWanted = !this.disposed && this.mode === 'weapon' && skinId === this.skinId && !this.shown;
        if (isWanted) this.setDown(skinId, storedModel(url).scene);
      },
      (error: unknown) => console.warn(`No weapon to show for ${skinId}`, error),
    );
  }

  private setDown(skinId: string, model: Object3D): void {
    const copy = cloneRigged(model);
    // The file turns it for the hand. Here it stands as it was made.
    const weapon = findNode(copy, 'grip') ?? copy;
    weapon.position.set(0, 0, 0);
    weapon.quaternion.identity();
    weapon.scale.setScalar(1);
    const materials = meshesOf(weapon).map((mesh) => {
      const material = (mesh.material as Material).clone();
      mesh.material = material;
      return material;
    });
    const holder = new Group().add(weapon);
    const box = new Box3().setFromObject(holder);
    const size = box.getSize(new Vector3());
    const scale = WEAPON_SIZE / Math.max(size.x, size.y, size.z);
    weapon.position.copy(box.getCenter(new Vector3())).negate();
    holder.scale.setScalar(scale);
    holder.position.y = WEAPON_HEIGHT;
    // A crossbow lies along its bolt.
    holder.rotation.set(size.z > size.y ? -0.6 : 0, 0, WEAPON_LEAN);
    const spec = own(weaponVfxSpecs, skinId);
    const vfx = spec ? createWeaponSkinVfx(weapon, spec, { grounded: true }) : null;
    vfx?.setBackdropVisible(this.scene !== 'day');
    if (vfx) this.preview.stage.scene.add(vfx.sceneExtras);
    this.pedestal.add(holder);
    this.shown = { holder, materials, vfx };
    this.preview.armAnew();
  }

  private clearPedestal(): void {
    if (!this.shown) return;
    const { holder, materials, vfx } = this.shown;
    this.shown = null;
    vfx?.dispose();
    holder.removeFromParent();
    for (const material of materials) material.dispose();
  }
}

function shadowDisc(): Mesh {
  const material = new MeshBasicMaterial({
    map: softDot(),
    color: 0x000000,
    transparent: true,
    opacity: 0.55,
    depthWrite: false,
  });
  const disc = new Mesh(new CircleGeometry(0.75, 32).rotateX(-Math.PI / 2), material);
  disc.position.y = 0.005;
  return disc;
}

export const createArmoryPreview = (
  stage: HTMLElement,
  canvas: HTMLCanvasElement,
  figure: ArmoryFigure,
  inTurn: CompileTurn,
): ArmoryPreview => new ArmoryPreview(stage, canvas, figure, inTurn);
