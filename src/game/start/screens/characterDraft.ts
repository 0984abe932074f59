import { within } from '../../../ui/kit/elements';
import { type ModularAppearance, sanitizeAppearance } from '../../content/models/appearance';
import { defaultArmorSet } from '../../content/models/classDress';
import { checkCharacterName } from '../../content/shared/characterName';
import type { PlayerClass } from '../../content/shared/constants';
import { isComposingKey } from '../../input/keyCodes';
import { registerRelocalizer } from '../../language/page';
import { translate } from '../../language/translate';
import { readJson, writeJson } from '../../settings/storage';
import type { GameProfile } from '../../sim/world/worldContext';
import { AppearanceCustomizer, type LookTab } from '../lookEditor/customizer';
import { iconButton } from '../lookEditor/rows';
import type { ClassCatalog, ClassChoice } from './classCatalog';
import { classicClasses } from './classicClasses';
import { ClassPicker } from './classPicker';
import { drawName } from './drawnName';
import { panelPreview } from './panelPreview';
import { onPanelShown, showStartPanel } from './panels';
import { buildSkinRow, markSkin, skinOf } from './skinRow';

export interface DraftedCharacter {
  name: string;
  /** Whose body he has. */
  playerClass: PlayerClass;
  /** His class, by the name that the chosen game has for it. */
  profileClass: string;
  profile: GameProfile;
  skin: number;
  look: ModularAppearance;
  helmShown: boolean;
}

/** Both panels work on one look, and that of the last visit comes back. */
const working = { look: sanitizeAppearance(readJson('qel_appearance')), helmShown: true };

/** A panel in which a character is made, offline or for the realm: class, look, name, and the figure that shows him. */
export class CharacterDraft {
  private readonly panel: HTMLElement;
  private readonly picker: ClassPicker;
  private readonly name: HTMLInputElement;
  private choice: ClassChoice = classicClasses.choices[0];
  private tab: LookTab = 'body';
  private editor: AppearanceCustomizer | null = null;

  /** The panel's primary button, or Enter in the name, calls `onDone` once the name will do. */
  constructor(
    private readonly selector: '#offline-select' | '#charcreate-panel',
    onDone: (character: DraftedCharacter) => void,
  ) {
    this.panel = within(document.body, selector);
    this.name = this.part('.name-field input');
    this.picker = new ClassPicker(this.part('.mini-class-row'), this.part('.class-details'), (choice) => {
      this.choice = choice;
      this.mountSkinRow();
      this.refreshPanelPreview();
    });
    const done = this.part('.btn-primary');
    done.addEventListener('click', () => {
      const checked = checkCharacterName(this.name.value);
      this.markNameError(checked.ok ? '' : translate(checked.error));
      const { visualClass: playerClass, key: profileClass } = this.choice;
      const { name } = checked.ok ? checked : { name: '' };
      if (name)
        onDone({ ...working, name, playerClass, profileClass, profile: this.profile, skin: skinOf(working.look) });
    });
    this.name.addEventListener('input', () => this.markNameError(''));
    this.name.addEventListener('keydown', (event) => event.key === 'Enter' && !isComposingKey(event) && done.click());
    this.name.after(this.buildNameDraw());
    onPanelShown(selector, () => this.refreshPanelPreview());
    registerRelocalizer(selector, () => {
      this.mountAppearanceEditor();
      this.mountSkinRow();
    });
  }

  /** The game whose classes are shown. */
  get profile(): GameProfile {
    return this.picker.profile;
  }

  open(classes: ClassCatalog): void {
    this.mountAppearanceEditor();
    this.offer(classes);
    showStartPanel(this.selector, this.part('.mini-class.sel'));
  }

  /** `complaint`: why it isn't the game that was asked for. */
  offer(classes: ClassCatalog, complaint = ''): void {
    this.markNameError('');
    this.part('.field-error').textContent = complaint;
    this.picker.offer(classes);
  }

  private part<Part extends HTMLElement>(selector: string): Part {
    return within<Part>(this.panel, selector);
  }

  private buildNameDraw(): HTMLButtonElement {
    const label = translate('auth.drawName');
    const followed = { 'data-i18n-aria': 'auth.drawName', 'data-i18n-title': 'auth.drawName' };
    return iconButton('dice', { class: 'dice', 'aria-label': label, title: label, ...followed }, () => {
      this.name.value = drawName(working.look.gender);
      this.markNameError('');
    });
  }

  private markNameError(text: string): void {
    this.part('.field-error').textContent = text;
    this.name.classList.toggle('user-invalid-fallback', text !== '');
    this.name.setAttribute('aria-invalid', String(text !== ''));
    if (text) this.name.focus();
  }

  private mountAppearanceEditor(): void {
    this.editor?.destroy();
    this.editor = new AppearanceCustomizer(this.part('.look-editor'), {
      value: working.look,
      helm: working.helmShown,
      onChange: (look) => this.wear(look),
      onHelm: (shown) => {
        working.helmShown = shown;
        this.refreshPanelPreview(shown);
      },
      onTab: (tab) => {
        this.tab = tab;
        this.refreshPanelPreview(tab === 'finery' && working.helmShown);
      },
    });
  }

  private mountSkinRow(): void {
    buildSkinRow(this.part('.skin-row'), this.choice.visualClass, (outfit) => {
      this.editor?.set({ outfit });
      this.wear({ ...working.look, outfit });
    });
    markSkin(this.part('.skin-row'), working.look);
  }

  private wear(look: ModularAppearance): void {
    working.look = look;
    writeJson('qel_appearance', look);
    markSkin(this.part('.skin-row'), look);
    this.refreshPanelPreview();
  }

  /** Nobody starts with a helm. One is tried on beside its switch, and comes off when something under it is changed. */
  private refreshPanelPreview(withHelm = false): void {
    if (this.panel.hidden) return;
    const { tab } = this;
    const { visualClass: playerClass, mainhand } = this.choice;
    const worn = { ...this.choice.worn };
    if (withHelm) worn.head = defaultArmorSet(playerClass);
    panelPreview.show(this.part('.preview'), { playerClass, look: working.look, worn, mainhand, tab });
  }
}
