import { translate } from '../../game/language/translate';
import { editorTools, type ToolId } from '../tools';
import { editorElement } from './elements';
import { toolIcon } from './toolIcon';

export class EditorToolbar {
  readonly root = editorElement('nav', 'ed-toolbar');
  readonly buttons = new Map<ToolId, HTMLButtonElement>();

  constructor(parent: HTMLElement, onChoose: (tool: ToolId) => void) {
    this.root.setAttribute('aria-label', translate('editor.tool.listLabel'));
    for (const { tool, labelKey, key, icon, startsGroup } of editorTools) {
      if (startsGroup) {
        const line = editorElement('span', 'ed-toolbar-sep');
        line.setAttribute('aria-hidden', 'true');
        this.root.append(line);
      }
      const button = editorElement('button', 'ed-tool');
      const letter = editorElement('span', 'ed-tool-key', key.toUpperCase());
      letter.setAttribute('aria-hidden', 'true');
      button.type = 'button';
      button.dataset.tool = tool;
      button.title = translate('editor.tool.keyHint', { name: translate(labelKey), key: key.toUpperCase() });
      button.setAttribute('aria-label', button.title);
      button.setAttribute('aria-pressed', 'false');
      button.append(toolIcon(icon), letter);
      button.addEventListener('click', () => onChoose(tool));
      this.buttons.set(tool, button);
      this.root.append(button);
    }
    parent.append(this.root);
  }

  setActive(active: ToolId): void {
    for (const [tool, button] of this.buttons) {
      button.classList.toggle('active', tool === active);
      button.setAttribute('aria-pressed', String(tool === active));
    }
  }
}
