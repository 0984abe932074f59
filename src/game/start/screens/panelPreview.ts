import type { CharacterPreview } from '../../../render/characters/preview/characterPreview';
import { makeElement } from '../../../ui/kit/elements';
import type { ModularAppearance } from '../../content/models/appearance';
import type { WornArmor } from '../../content/models/bodyParts';
import type { PlayerClass } from '../../content/shared/constants';
import type { LookTab } from '../lookEditor/customizer';

export interface Figure {
  playerClass: PlayerClass;
  look: ModularAppearance;
  worn: WornArmor;
  /** Absent: what the class starts with. Null: an empty hand. */
  mainhand?: string | null;
  offhand?: string | null;
  weaponSkinId?: string | null;
  /** The page of the look editor that is open; most of them are about the head. */
  tab?: LookTab;
}

/** The one figure of the start screens. Its canvas moves to whichever panel asked last. */
class PanelPreview {
  private preview: CharacterPreview | null = null;
  private loading: Promise<void> | null = null;
  private wanted: { container: HTMLElement; figure: Figure } | null = null;
  private container: HTMLElement | null = null;
  private closed = false;

  show(container: HTMLElement, figure: Figure): void {
    if (this.closed) return;
    this.wanted = { container, figure };
    this.loading ??= this.load().catch((error) => console.warn('The character preview is not available', error));
    this.dress();
  }

  /** Gives the preview's graphics memory to the world. */
  close(): void {
    this.closed = true;
    this.preview?.destroy();
    this.preview = null;
  }

  private dress(): void {
    const { preview, wanted } = this;
    if (!preview || !wanted) return;
    if (wanted.container !== this.container) preview.setContainer(wanted.container);
    this.container = wanted.container;
    const { playerClass, look, worn, mainhand, offhand, weaponSkinId = null, tab = 'body' } = wanted.figure;
    const whole = tab === 'body';
    // From close by a staff would stand before the face.
    preview.setModular(look, worn, playerClass, whole ? mainhand : null, whole ? offhand : null);
    preview.setWeaponSkin(weaponSkinId);
    preview.setPose(whole ? 'bearing' : 'pose');
    preview.setFraming(whole ? 'stage' : 'face');
  }

  /** The 3D library comes only now: the first page doesn't wait for it. */
  private async load(): Promise<void> {
    const modules = Promise.all([
      import('../../../render/characters/preview/characterPreview'),
      import('../../../render/characters/definitions'),
      import('../../../render/characters/preview/paintedSquare'),
    ]);
    const [{ CharacterPreview }, { preloadPreviewAssets }, { standInSquare }] = await modules.catch((error) => {
      // The next panel asks again.
      this.loading = null;
      throw error;
    });
    // Who fails here may still find the body later, when the player changes something.
    await preloadPreviewAssets().catch((error) => console.warn(error));
    if (this.closed || !this.wanted) return;
    this.container = this.wanted.container;
    const canvas = this.container.appendChild(makeElement('canvas', { 'aria-hidden': 'true' }));
    this.preview = new CharacterPreview(this.container, canvas);
    standInSquare(this.preview);
    this.dress();
  }
}

export const panelPreview = new PanelPreview();
