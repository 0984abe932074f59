/*
 * Lets the player change the look of an existing character while the roster's preview follows each
 * step. open sets up one Redesign object, which the customizer and the skin row write to through a
 * single change function, and whose presence marks the dialog as open. save sends its look and
 * helm setting to the realm; close discards it together with the editor and listeners. Preview,
 * saving and refreshing are passed in as functions, so characterSelect needn't be imported from
 * here.
 */
import '../../../language/en/onlineScreens';
import { byId } from '../../../../ui/kit/elements';
import { type ModularAppearance, sanitizeAppearance } from '../../../content/models/appearance';
import { registerRelocalizer, unregisterRelocalizer } from '../../../language/page';
import { translate } from '../../../language/translate';
import type { Character } from '../../../session/api/records';
import { AppearanceCustomizer, type LookTab } from '../../lookEditor/customizer';
import type { Figure } from '../../screens/panelPreview';
import { buildSkinRow, markSkin } from '../../screens/skinRow';
import { MessageLine, onClick, whileBusy } from '../forms';
import { figureOf } from './rosterModel';

interface RerollDeps {
  preview(figure: Figure): void;
  /** Shows the selected character as he is again. */
  restoreStage(): void;
  saveAppearance(characterId: number, look: ModularAppearance, helmHidden: boolean): Promise<unknown>;
  refreshRoster(): Promise<void>;
}

interface Redesign {
  character: Character;
  look: ModularAppearance;
  helmHidden: boolean;
  tab: LookTab;
  returnFocus: Element | null;
}

/** Gives a character who exists another look. It takes the place of the news, and tries things on in his own gear. */
export class RerollDialog {
  private readonly panel = byId('charselect-reroll');
  private readonly line = new MessageLine('charselect-reroll-error');
  private redesign: Redesign | null = null;
  private editor: AppearanceCustomizer | null = null;

  constructor(private readonly deps: RerollDeps) {
    onClick('btn-reroll-save', () => this.save());
    onClick('btn-reroll-cancel', () => this.close(true));
  }

  get isOpen(): boolean {
    return this.redesign !== null;
  }

  open(character: Character, returnFocus = document.activeElement): void {
    // Clears away an earlier redesign, so there is never more than one editor. The default
    // returnFocus was read when the call began, before this can move the focus.
    this.close(false);
    const look = sanitizeAppearance(character.appearance);
    const redesign: Redesign = { character, look, helmHidden: character.helmHidden, tab: 'body', returnFocus };
    this.redesign = redesign;
    this.line.clear();
    this.showPanel(true);
    this.mountCustomizer(redesign);
    // The same object is mounted again, so a change of language keeps the unsaved look and helm
    // setting.
    registerRelocalizer('reroll', () => this.mountCustomizer(redesign));
    document.addEventListener('keydown', this.closeOnEscape);
    this.panel.querySelector<HTMLElement>('button')?.focus();
  }

  /**
   * Does nothing when no redesign is open, so callers needn't ask first. They pass true when the
   * stored look has to come back, as after Cancel or Escape, and false when they see to the
   * preview themselves.
   */
  close(restoreStage: boolean): void {
    const { redesign } = this;
    if (!redesign) return;
    document.removeEventListener('keydown', this.closeOnEscape);
    unregisterRelocalizer('reroll');
    this.editor?.destroy();
    this.editor = this.redesign = null;
    this.showPanel(false);
    if (redesign.returnFocus instanceof HTMLElement) redesign.returnFocus.focus();
    if (restoreStage) this.deps.restoreStage();
  }

  save(): Promise<void> {
    return whileBusy(byId<HTMLButtonElement>('btn-reroll-save'), this.line, async () => {
      const { redesign } = this;
      if (!redesign) return;
      await this.deps.saveAppearance(redesign.character.id, redesign.look, redesign.helmHidden);
      // During the request the dialog may have been closed, or opened for another character;
      // comparing the objects keeps that newer redesign open. The roster is refreshed either way,
      // as the new look is already saved.
      if (redesign === this.redesign) this.close(false);
      await this.deps.refreshRoster();
    });
  }

  /**
   * An arrow function in a field keeps its 'this' and stays the same function, which
   * removeEventListener needs in order to find it.
   */
  private readonly closeOnEscape = (event: KeyboardEvent): void => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    this.close(true);
  };

  private showPanel(shown: boolean): void {
    this.panel.hidden = !shown;
    byId('charselect-news').hidden = shown;
    byId('charselect-panel').classList.toggle('redesigning', shown);
  }

  private drivePreview({ character, look, helmHidden, tab }: Redesign): void {
    // A helm would hide the face that is being worked on.
    this.deps.preview({ ...figureOf(character, helmHidden || tab === 'face' || tab === 'hair'), look, tab });
  }

  private mountCustomizer(redesign: Redesign): void {
    const skins = byId('charselect-reroll-skins');
    // Writes into the object that this.redesign holds, so save finds the latest values, and then
    // brings skin marks and preview up to date.
    const change = (values: Partial<Redesign>): void => {
      Object.assign(redesign, values);
      markSkin(skins, redesign.look);
      this.drivePreview(redesign);
    };
    byId('charselect-reroll-title').textContent = translate('character.redesignTitle', {
      name: redesign.character.name,
    });
    // The editor is told of the outfit as well, so that the looks it reports later carry it too.
    buildSkinRow(skins, redesign.character.class, (outfit) => {
      this.editor?.set({ outfit });
      change({ look: { ...redesign.look, outfit } });
    });
    this.editor?.destroy();
    this.editor = new AppearanceCustomizer(byId('charselect-reroll-host'), {
      value: redesign.look,
      helm: !redesign.helmHidden,
      onChange: (look) => change({ look }),
      onHelm: (shown) => change({ helmHidden: !shown }),
      onTab: (tab) => change({ tab }),
    });
  }
}
