// A walk from the first hill to the play test, and a page to look things up.

import '../../game/language/en/editor';
import { type TextKey, translate } from '../../game/language/translate';
import { editorModal } from '../kit/dialogs';
import { editorButton, editorElement, editorRow } from '../kit/elements';
import { toolIcon } from '../kit/toolIcon';
import { editorTools } from '../tools';
import { tutorialFlag } from './tutorialFlag';
import { TutorialRunner, type TutorialStep } from './tutorialRunner';

interface EditorStep extends TutorialStep {
  textKey: TextKey;
}

const tool = (id: string): string => `.ed-tool[data-tool="${id}"]`;

const steps: readonly EditorStep[] = [
  { anchor: '.ed-stage', textKey: 'editor.tutorial.welcome' },
  { anchor: tool('raise'), textKey: 'editor.tutorial.raise' },
  { anchor: '.ed-inspector', textKey: 'editor.tutorial.brush' },
  { anchor: tool('paint'), textKey: 'editor.tutorial.paint' },
  { anchor: tool('place'), textKey: 'editor.tutorial.place' },
  { anchor: tool('camp'), textKey: 'editor.tutorial.camp' },
  { anchor: tool('spawn'), textKey: 'editor.tutorial.spawn' },
  { anchor: '.ed-view-modes', textKey: 'editor.tutorial.views' },
  { anchor: '.ed-save', textKey: 'editor.tutorial.save' },
  { anchor: '.ed-playtest', textKey: 'editor.tutorial.playtest' },
];

const VISIBLE_SIDE = 4; // pixels
const GAP = 14;

function isAvailable({ anchor }: TutorialStep): boolean {
  const element = document.querySelector(anchor);
  if (!(element instanceof HTMLElement)) return false;
  const { width, height } = element.getBoundingClientRect();
  return width > VISIBLE_SIDE && height > VISIBLE_SIDE;
}

export class EditorTutorial {
  private readonly runner = new TutorialRunner(steps, tutorialFlag);
  private readonly card = editorElement('div', 'ed-tutorial');
  private readonly frame = editorElement('div', 'ed-tutorial-frame');
  private readonly place = (): void => this.render();

  constructor(private readonly root: HTMLElement) {
    this.card.setAttribute('role', 'dialog');
    this.card.setAttribute('aria-label', translate('editor.tutorial.title'));
    window.addEventListener('resize', this.place);
  }

  maybeAutoStart(): void {
    if (this.runner.shouldAutoStart()) this.start();
  }

  openHelp(): void {
    const modal = editorModal(this.root, translate('editor.help.title'), () => {});
    modal.panel.classList.add('ed-help');
    const columns = editorElement('div', 'ed-help-columns');
    const tools = list('editor.help.tools');
    for (const { labelKey, key, icon } of editorTools) {
      const row = editorElement('li');
      row.append(
        toolIcon(icon),
        editorElement('span', '', translate(labelKey)),
        editorElement('kbd', '', key.toUpperCase()),
      );
      tools.append(row);
    }
    columns.append(
      tools,
      list('editor.help.keys', [
        'editor.help.undo',
        'editor.help.save',
        'editor.help.duplicate',
        'editor.help.nudge',
        'editor.help.remove',
        'editor.help.brush',
        'editor.help.escape',
      ]),
      list('editor.help.mouse', [
        'editor.help.orbit',
        'editor.help.pan',
        'editor.help.zoom',
        'editor.help.fly',
        'editor.help.transform',
      ]),
    );
    const again = (): void => {
      modal.close();
      this.start();
    };
    const actions = editorElement('div', 'ed-modal-actions');
    actions.append(
      editorButton(translate('editor.help.again'), again),
      editorButton(translate('editor.help.close'), modal.close, 'primary'),
    );
    modal.panel.append(columns, actions);
  }

  dispose(): void {
    window.removeEventListener('resize', this.place);
    this.card.remove();
    this.frame.remove();
  }

  private start(): void {
    this.runner.start(isAvailable);
    this.render();
    this.card.querySelector<HTMLElement>('.primary')?.focus();
  }

  private render(): void {
    const { runner, card, frame } = this;
    const { step } = runner;
    if (!step) {
      card.remove();
      frame.remove();
      return;
    }
    const move = (act: () => void) => () => {
      act();
      this.render();
      this.card.querySelector<HTMLElement>('.primary')?.focus();
    };
    const isLast = !runner.hasNext(isAvailable);
    const back = editorButton(
      translate('editor.tutorial.back'),
      move(() => runner.back(isAvailable)),
      'small',
    );
    back.disabled = !runner.hasBack(isAvailable);
    card.replaceChildren(
      editorElement('h2', 'ed-section-title', translate('editor.tutorial.title')),
      editorElement('p', '', translate(step.textKey)),
      editorElement('p', 'ed-muted', translate('editor.tutorial.step', runner.position)),
      editorRow(
        editorButton(
          translate('editor.tutorial.skip'),
          move(() => runner.skip()),
          'small',
        ),
        back,
        editorButton(
          translate(isLast ? 'editor.tutorial.finish' : 'editor.tutorial.next'),
          move(() => runner.next(isAvailable)),
          'small primary',
        ),
      ),
    );
    this.root.append(frame, card);
    const box = document.querySelector(step.anchor)?.getBoundingClientRect();
    if (box) this.putBeside(box);
  }

  /** To its right if there is room, else below it, and never off the page. */
  private putBeside(box: DOMRect): void {
    const { card, frame } = this;
    Object.assign(frame.style, {
      left: `${box.left}px`,
      top: `${box.top}px`,
      width: `${box.width}px`,
      height: `${box.height}px`,
    });
    const { offsetWidth: width, offsetHeight: height } = card;
    const isLarge = box.width > innerWidth / 2;
    const right = box.right + GAP;
    const left = isLarge
      ? box.left + (box.width - width) / 2
      : right + width < innerWidth
        ? right
        : box.left - width - GAP;
    const top = isLarge ? box.bottom - height - 2 * GAP : right + width < innerWidth ? box.top : box.bottom + GAP;
    card.style.left = `${Math.max(GAP, Math.min(left, innerWidth - width - GAP))}px`;
    card.style.top = `${Math.max(GAP, Math.min(top, innerHeight - height - GAP))}px`;
  }
}

function list(titleKey: TextKey, lines: readonly TextKey[] = []): HTMLElement {
  const element = editorElement('ul', 'ed-help-list');
  element.append(editorElement('li', 'ed-section-title', translate(titleKey)));
  for (const line of lines) element.append(editorElement('li', '', translate(line)));
  return element;
}
