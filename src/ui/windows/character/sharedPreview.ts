import { selectWeaponSkin } from '../../../game/content/items/weaponSkins';
import { sanitizeAppearance } from '../../../game/content/models/appearance';
import { wornArmorOf } from '../../../game/content/models/worn';
import type { PlayerClass } from '../../../game/content/shared/constants';
import type { Entity } from '../../../game/sim/world/entity';
import { createPreviewPlaceholder } from '../../frames/previewPlaceholder';
import type { CloseupOrder, HudPreview, HudServices } from '../../hud/services';

export type PreviewedUnit = Pick<
  Entity,
  | 'modularAppearance'
  | 'equippedItems'
  | 'helmHidden'
  | 'mainhandItemId'
  | 'offhandItemId'
  | 'skin'
  | 'skinCatalog'
  | 'weaponSkinId'
  | 'weaponSkinLoadout'
>;

/** One 3D context for every window that shows a character: its canvas moves to whichever asked last. */
export class SharedPreview {
  private preview: HudPreview | null = null;
  private shown = '';

  private container: HTMLElement | null = null;

  constructor(private readonly hud: Pick<HudServices, 'picture' | 'portraitUrl'>) {}

  get isMounted(): boolean {
    return this.preview !== null;
  }

  get isOnScreen(): boolean {
    return this.container?.isConnected === true && this.container.clientWidth > 0;
  }

  mount(container: HTMLElement, cls: PlayerClass, unit: PreviewedUnit, framing: 'sheet' | 'inspect'): void {
    this.container = container;
    if (this.preview) this.preview.setContainer(container);
    else
      this.preview = this.hud.picture.createPreview(container, container.appendChild(document.createElement('canvas')));

    const { modularAppearance, mainhandItemId: mainhand, offhandItemId: offhand, skin, skinCatalog } = unit;
    const worn = wornArmorOf(cls, unit.equippedItems, unit.helmHidden);
    // Of another player only the skin that he shows is known.
    const weaponSkin =
      framing === 'inspect' ? unit.weaponSkinId : selectWeaponSkin(cls, mainhand, unit.weaponSkinLoadout, skinCatalog);
    // A window is painted far more often than its character changes clothes, and dressing is the costly part.
    const dress = [cls, modularAppearance, worn, mainhand, offhand, skin, skinCatalog, weaponSkin, framing];
    const look = JSON.stringify(dress);
    if (look === this.shown) return;
    this.shown = look;
    if (skinCatalog === 'mech')
      this.preview.setAppearance({ cls, skin, skinCatalog, mainhandItemId: mainhand, offhandItemId: offhand });
    else if (modularAppearance)
      this.preview.setModular(sanitizeAppearance(modularAppearance), worn, cls, mainhand, offhand);
    else this.preview.setClass(cls, mainhand, offhand);
    this.preview.setSkin(skin);
    this.preview.setWeaponSkin(weaponSkin);
    this.preview.setFraming(framing);
    this.preview.armOpen(createPreviewPlaceholder(this.hud, container, { cls, skin }));
  }

  async captureCloseup(order: CloseupOrder): Promise<HTMLCanvasElement> {
    if (!this.preview) throw new Error('No character is shown');
    return this.preview.captureCloseup(order);
  }

  async prewarm(skins?: readonly number[]): Promise<void> {
    await this.preview?.prewarm(skins);
  }

  /** The next mount makes a new context. */
  reset(): void {
    this.preview?.destroy();
    this.preview = null;
    this.shown = '';
  }
}
