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

const isSeen = (container: HTMLElement | null): boolean => container?.isConnected === true && container.clientWidth > 0;

/** One 3D context for every window that shows a character: its canvas moves to whichever asked last. */
export class SharedPreview {
  private preview: HudPreview | null = null;
  private shown = '';

  private container: HTMLElement | null = null;
  private borrower: HTMLElement | null = null;
  /** Puts the same figure back, after the context it stood in has gone. */
  private mountAgain: (() => void) | null = null;

  constructor(private readonly hud: Pick<HudServices, 'picture' | 'portraitUrl'>) {}

  get isMounted(): boolean {
    return this.preview !== null;
  }

  get isOnScreen(): boolean {
    return isSeen(this.container);
  }

  /** A creature stands on it in another window: the character sheet, painted anew, must not take it away. */
  get isLent(): boolean {
    return this.container === this.borrower && isSeen(this.borrower);
  }

  /** The sheet has just been opened: its figure is what the player wants to see now. */
  endLoan(): void {
    this.borrower = null;
  }

  private moveTo(container: HTMLElement): HudPreview {
    this.container = container;
    if (this.preview) this.preview.setContainer(container);
    else
      this.preview = this.hud.picture.createPreview(container, container.appendChild(document.createElement('canvas')));
    return this.preview;
  }

  /** A creature in place of a person. */
  mountCreature(container: HTMLElement, visualKey: string, templateId?: string): void {
    const preview = this.moveTo(container);
    this.borrower = container;
    this.mountAgain = () => this.mountCreature(container, visualKey, templateId);
    const look = `${visualKey} ${templateId}`;
    if (look === this.shown && !preview.isEmpty) return;
    this.shown = look;
    preview.setCreature(visualKey, templateId);
  }

  mount(
    container: HTMLElement,
    cls: PlayerClass,
    unit: PreviewedUnit,
    framing: 'sheet' | 'inspect',
    worn = wornArmorOf(cls, unit.equippedItems, unit.helmHidden),
  ): void {
    const preview = this.moveTo(container);
    this.mountAgain = () => this.mount(container, cls, unit, framing, worn);
    const { modularAppearance, mainhandItemId: mainhand, offhandItemId: offhand, skin, skinCatalog } = unit;
    // Of another player only the skin that he shows is known.
    const weaponSkin =
      framing === 'inspect' ? unit.weaponSkinId : selectWeaponSkin(cls, mainhand, unit.weaponSkinLoadout, skinCatalog);
    // A window is painted far more often than its character changes clothes, and dressing is the costly part.
    const dress = [cls, modularAppearance, worn, mainhand, offhand, skin, skinCatalog, weaponSkin, framing];
    const look = JSON.stringify(dress);
    if (look === this.shown && !preview.isEmpty) return;
    this.shown = look;
    if (skinCatalog === 'mech')
      preview.setAppearance({ cls, skin, skinCatalog, mainhandItemId: mainhand, offhandItemId: offhand });
    else if (modularAppearance) preview.setModular(sanitizeAppearance(modularAppearance), worn, cls, mainhand, offhand);
    else preview.setClass(cls, mainhand, offhand);
    preview.setSkin(skin);
    preview.setWeaponSkin(weaponSkin);
    preview.setFraming(framing);
    preview.armOpen(createPreviewPlaceholder(this.hud, container, { cls, skin }));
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

  /** Whichever window the figure stands in. */
  restore(): void {
    if (this.isOnScreen) this.mountAgain?.();
  }
}
