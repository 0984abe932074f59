import type { TextKey } from '../../game/language/translate';
import { translate } from '../../game/language/translate';
import { maxNameLength } from '../document/mapDocument';
import { editorButton, editorElement, keepKeys } from '../kit/elements';
import type { ViewMode } from './inspector';

export interface TopBarActions {
  onNameChange(name: string): void;
  onNew(): void;
  onOpen(): void;
  onSave(): void;
  onSaveAs(): void;
  onToggleAutosave(): void;
  onFork(): void;
  onImport(): void;
  onExport(): void;
  onUploadAsset(): void;
  onQuests(): void;
  onPlaytest(): void;
  onViewMode(mode: ViewMode): void;
  onUndo(): void;
  onRedo(): void;
  onHelp(): void;
}

export class EditorTopBar {
  readonly root = editorElement('header', 'ed-topbar');
  private readonly name = editorElement('input', 'ed-map-name');
  private readonly dirtyMark = editorElement('span', 'ed-dirty', '•');
  private readonly state = editorElement('span', 'ed-save-state');
  private readonly offline = editorElement('span', 'ed-offline', translate('editor.topbar.offline'));
  private readonly buttons: Record<
    'save' | 'autosave' | 'fork' | 'upload' | 'quests' | 'undo' | 'redo' | '2d' | '3d',
    HTMLButtonElement
  >;

  constructor(parent: HTMLElement, actions: TopBarActions) {
    const make = (key: TextKey, action: () => void, classes = '', tooltip?: string) =>
      editorButton(translate(key), action, `small ${classes}`, tooltip);
    const sign = (mark: string, key: TextKey, action: () => void) => {
      const button = editorButton(mark, action, 'small', translate(key));
      button.setAttribute('aria-label', translate(key));
      return button;
    };
    this.buttons = {
      save: make('editor.topbar.save', actions.onSave, 'ed-save'),
      autosave: make('editor.topbar.autosave', actions.onToggleAutosave, '', translate('editor.topbar.autosaveHint')),
      fork: make('editor.topbar.fork', actions.onFork, '', translate('editor.topbar.forkHint')),
      upload: make('editor.topbar.upload', actions.onUploadAsset, '', translate('editor.topbar.uploadHint')),
      quests: make('editor.topbar.quests', actions.onQuests),
      undo: sign('↶', 'editor.topbar.undo', actions.onUndo),
      redo: sign('↷', 'editor.topbar.redo', actions.onRedo),
      '2d': editorButton('2D', () => actions.onViewMode('2d'), 'small'),
      '3d': editorButton('3D', () => actions.onViewMode('3d'), 'small'),
    };
    const { save, autosave, fork, upload, quests, undo, redo } = this.buttons;
    const { name, dirtyMark, state, offline } = this;
    name.type = 'text';
    name.maxLength = maxNameLength;
    name.setAttribute('aria-label', translate('editor.topbar.mapName'));
    keepKeys(name);
    name.addEventListener('input', () => actions.onNameChange(name.value));
    dirtyMark.title = translate('editor.topbar.unsaved');
    offline.title = translate('editor.topbar.offlineHint');
    state.setAttribute('aria-live', 'polite');

    const group = (...parts: HTMLElement[]): HTMLElement => {
      const element = editorElement('div', 'ed-topbar-group');
      element.append(...parts);
      return element;
    };
    const views = group(this.buttons['2d'], this.buttons['3d']);
    views.classList.add('ed-view-modes');
    this.root.append(
      group(name, dirtyMark, state, offline),
      group(
        make('editor.topbar.new', actions.onNew),
        make('editor.topbar.open', actions.onOpen),
        save,
        make('editor.topbar.saveAs', actions.onSaveAs),
        autosave,
        fork,
      ),
      group(make('editor.topbar.import', actions.onImport), make('editor.topbar.export', actions.onExport), upload),
      group(undo, redo),
      views,
      quests,
      group(
        make('editor.topbar.playtest', actions.onPlaytest, 'primary ed-playtest'),
        make('editor.topbar.help', actions.onHelp),
      ),
    );
    this.setDirty(false);
    parent.append(this.root);
  }

  setMapName(text: string): void {
    if (this.name.value !== text) this.name.value = text;
  }
  setDirty(isDirty: boolean): void {
    this.dirtyMark.hidden = !isDirty;
    this.buttons.save.classList.toggle('calls', isDirty);
  }
  setSaveState(text: string): void {
    this.state.textContent = text;
    this.state.title = text;
  }
  setSaving(isSaving: boolean): void {
    this.buttons.save.disabled = isSaving;
    this.root.classList.toggle('is-saving', isSaving);
  }
  setAutosave(isOn: boolean): void {
    this.press('autosave', isOn);
  }
  setOffline(isOffline: boolean): void {
    this.offline.hidden = !isOffline;
    this.buttons.upload.disabled = isOffline;
  }
  setForkEnabled(isEnabled: boolean): void {
    this.buttons.fork.disabled = !isEnabled;
  }
  setHistory(canUndo: boolean, canRedo: boolean): void {
    this.buttons.undo.disabled = !canUndo;
    this.buttons.redo.disabled = !canRedo;
  }
  setViewMode(mode: ViewMode): void {
    this.press('2d', mode === '2d');
    this.press('3d', mode === '3d');
  }
  setViewModeEnabled(mode: ViewMode, isEnabled: boolean): void {
    this.buttons[mode].disabled = !isEnabled;
  }
  setQuestEditorVisible(isVisible: boolean): void {
    this.press('quests', isVisible);
  }

  private press(button: keyof EditorTopBar['buttons'], isOn: boolean): void {
    this.buttons[button].classList.toggle('active', isOn);
    this.buttons[button].setAttribute('aria-pressed', String(isOn));
  }
}
