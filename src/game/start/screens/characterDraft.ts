import type { CharacterPreview } from '../../../render/characters/preview/characterPreview';
import { byId, makeElement } from '../../../ui/kit/elements';
import { type ModularAppearance, sanitizeAppearance } from '../../content/models/appearance';
import { outfitList } from '../../content/models/bodyParts';
import { outfitSwatches } from '../../content/models/outfits';
import { defaultArmorSet, normalizeArmorSet } from '../../content/models/worn';
import { cssColor } from '../../content/shared/colors';
import type { PlayerClass } from '../../content/shared/constants';
import { registerRelocalizer } from '../../language/page';
import { translate } from '../../language/translate';
import { graphicsProfile } from '../../settings/graphics';
import { readJson, writeJson } from '../../settings/storage';
import { AppearanceCustomizer, type LookTab } from '../lookEditor/customizer';
import { markSelected, swatchButton } from '../lookEditor/rows';

/** The character being made, with the three things that show him: the editor, the row of outfits and the preview. */
export class CharacterDraft {
  playerClass: PlayerClass = 'warrior';
  /** The look of the last visit comes back: an offline world saves nothing else. */
  look: ModularAppearance = sanitizeAppearance(readJson('qel_appearance'));
  helmShown = true;
  private tab: LookTab = 'body';
  private editor: AppearanceCustomizer | null = null;
  private preview: CharacterPreview | null = null;
  private previewLoad: Promise<void> | null = null;
  private closed = false;

  /** A skin is a set of colours for the clothes. */
  get skin(): number {
    return (outfitList as readonly string[]).indexOf(this.look.outfit);
  }

  chooseClass(playerClass: PlayerClass): void {
    this.playerClass = playerClass;
    if (!this.editor) this.mountAppearanceEditor();
    this.buildSkinRow();
    this.refreshPanelPreview();
  }

  /** Gives the preview's graphics memory to the world. */
  close(): void {
    this.closed = true;
    this.preview?.destroy();
    this.preview = null;
  }

  private mountAppearanceEditor(): void {
    this.editor?.destroy();
    this.editor = new AppearanceCustomizer(byId('offline-appearance'), {
      value: this.look,
      helm: this.helmShown,
      onChange: (look) => this.wear(look),
      onHelm: (shown) => {
        this.helmShown = shown;
        this.refreshPanelPreview(shown);
      },
      onTab: (tab) => {
        this.tab = tab;
        this.refreshPanelPreview();
      },
    });
    registerRelocalizer('offline-appearance', () => {
      this.mountAppearanceEditor();
      this.buildSkinRow();
    });
  }

  private wear(look: ModularAppearance): void {
    this.look = look;
    writeJson('qel_appearance', look);
    this.markSkin();
    this.refreshPanelPreview();
  }

  private buildSkinRow(): void {
    const swatches = outfitList.map((outfit, skin) => {
      const colours = outfitSwatches(defaultArmorSet(this.playerClass), outfit).map(cssColor);
      const tone = colours.length > 1 ? `linear-gradient(135deg, ${colours[0]} 45%, ${colours.at(-1)} 0)` : colours[0];
      const swatch = swatchButton(translate(`auth.look.outfit.${outfit}`), tone);
      swatch.className = 'skin-swatch';
      swatch.dataset.skin = String(skin);
      swatch.addEventListener('click', () => {
        this.editor?.set({ outfit });
        this.wear({ ...this.look, outfit });
      });
      return swatch;
    });
    byId('offline-skin-row').replaceChildren(...swatches);
    this.markSkin();
  }

  private markSkin(): void {
    for (const [skin, swatch] of [...byId('offline-skin-row').children].entries())
      markSelected(swatch, skin === this.skin);
  }

  /** A helm would hide what the editor changes, so it is shown only when it has just been asked for. */
  private refreshPanelPreview(withHelm = false): void {
    this.previewLoad ??= this.loadPreview().catch((error) =>
      console.warn('The character preview is not available', error),
    );
    const worn = normalizeArmorSet(defaultArmorSet(this.playerClass));
    if (!withHelm) worn.head = null;
    const whole = this.tab === 'body';
    // From close by a staff would stand before the face.
    const weapon = whole ? undefined : null;
    this.preview?.setModular(this.look, worn, this.playerClass, weapon, weapon);
    this.preview?.setFraming(whole ? 'sheet' : 'face');
  }

  /** The 3D library comes only now: the first page doesn't wait for it. */
  private async loadPreview(): Promise<void> {
    const { CharacterPreview } = await import('../../../render/characters/preview/characterPreview');
    if (this.closed) return;
    const container = byId('offline-preview-container');
    const canvas = container.appendChild(makeElement('canvas', { 'aria-hidden': 'true' }));
    this.preview = new CharacterPreview(container, canvas, { constrainedMemory: graphicsProfile().constrainedMemory });
    this.refreshPanelPreview();
  }
}
