// What a glowing skin adds to the weapons that a body holds. The code that makes it comes with the first that is seen.
import type { Object3D } from 'three';
import { createKeyedRetry } from '../../../game/files/keyedRetry';
import type { PointLightBudget } from '../../look/pointLights';
import type { EffectMaterials } from '../surfaces/effectMaterials';
import type { AimedBow } from './aimedBow';
import type { WeaponSkinVfx } from './weaponSkinVfx';

/** The picture's budget of point lights, in which a glowing weapon takes part. */
export type WornLights = Pick<PointLightBudget, 'adopt' | 'releaseAllIn'>;

const attempts = createKeyedRetry();

export class SkinGlow {
  /** Settles when it glows. */
  lit: Promise<void> = Promise.resolve();
  private skinId: string | null = null;
  private isBuilt = false;
  private readonly vfx: WeaponSkinVfx[] = [];
  private bows: AimedBow[] = [];
  private pixels = 0;
  private lights: WornLights | null = null;

  constructor(
    private readonly model: Object3D,
    private readonly effects: EffectMaterials,
  ) {}

  /** Whether he holds a bow that has to be turned to where he shoots. */
  get aims(): boolean {
    return this.bows.length > 0;
  }

  /** Whenever other weapons have come into his hands. */
  follow(skinId: string | null): void {
    this.dispose();
    this.skinId = skinId;
    this.light();
  }

  private light(): void {
    const { skinId } = this;
    if (skinId && !this.isBuilt)
      this.lit = attempts.request(`the glow of ${skinId} on ${this.model.uuid}`, performance.now(), () =>
        this.build(skinId),
      );
  }

  private async build(skinId: string): Promise<boolean> {
    const [{ weaponVfxOf }, { aimedBowsOf }] = await Promise.all([import('./heldVfx'), import('./aimedBow')]);
    if (skinId !== this.skinId || this.isBuilt) return true;
    this.isBuilt = true;
    this.bows = aimedBowsOf(this.model, skinId);
    this.vfx.push(...weaponVfxOf(this.model, skinId, this.effects));
    for (const vfx of this.vfx) {
      vfx.setPixelScale(this.pixels || innerHeight);
      this.lights?.adopt(vfx.light);
    }
    return true;
  }

  update(dt: number): void {
    this.light();
    for (const vfx of this.vfx) vfx.update(dt);
  }

  turnBows(owner: Object3D, dt: number, isShooting: boolean): void {
    for (const bow of this.bows) bow.turn(owner, dt, isShooting);
  }

  setLights(lights: WornLights): void {
    this.lights = lights;
    for (const { light } of this.vfx) lights.adopt(light);
  }

  setPixelScale(pixels: number): void {
    if (pixels === this.pixels) return;
    this.pixels = pixels;
    for (const vfx of this.vfx) vfx.setPixelScale(pixels);
  }

  dispose(): void {
    this.skinId = null;
    this.isBuilt = false;
    this.bows = [];
    for (const vfx of this.vfx.splice(0)) {
      this.lights?.releaseAllIn(vfx.light);
      vfx.dispose();
    }
  }
}
