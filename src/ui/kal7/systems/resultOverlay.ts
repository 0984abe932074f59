import { soundEffects } from '../../../game/audio/soundEffects';
import { translate } from '../../../game/language/translate';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import { makeElement } from '../../kit/elements';
import { applyUiIcons } from '../../kit/uiIcons';
import { type Kal7Collection, type Kal7ResultCard, kal7ResultCard, kal7ResultDetail } from './resultCard';
import './results.css';

/** Cards that wait. Whoever fuses on and on doesn't want to see the last of them a minute later. */
const CAPACITY = 6;
const SHOWN_MS = 2600;
const GREAT_SHOWN_MS = 4200;

interface Callbacks {
  mountCollectionPreview(element: HTMLElement, collection: Kal7Collection, id: string): void;
  restoreCollectionPreview(): void;
}

function playCue({ kind, tone }: Kal7ResultCard): void {
  if (kind === 'mission') return;
  if (tone === 'danger' || tone === 'failure') soundEffects.error();
  else if (kind === 'enhancement') soundEffects.enchant();
  else soundEffects.achievement();
}

/** Over everything: how a risk turned out, one card after another. */
export class Kal7ResultOverlay {
  private readonly root = makeElement('section', {
    id: 'kal7-result-overlay',
    class: 'kal7-result-overlay',
    'aria-live': 'polite',
    'aria-atomic': 'true',
  });
  private readonly queue: Kal7ResultCard[] = [];
  private live: Kal7ResultCard | null = null;
  private hideTimer: ReturnType<typeof setTimeout> | undefined;
  private previewBorrowed = false;

  constructor(
    page: Document,
    private readonly callbacks: Callbacks,
  ) {
    page.body.append(this.root);
  }

  /** Answers whether the event is a result. */
  handle(event: WorldEvent): boolean {
    const card = kal7ResultCard(event);
    if (!card) return false;
    if (!this.live) this.show(card);
    else if (this.queue.length < CAPACITY) this.queue.push(card);
    return true;
  }

  /** Answers whether there was a card to skip. */
  skip(): boolean {
    if (!this.live) return false;
    this.advance();
    return true;
  }

  dispose(): void {
    this.queue.length = 0;
    this.putAway();
    this.root.remove();
  }

  private show(card: Kal7ResultCard): void {
    this.live = card;
    const { kind, tone, icon, titleKey, collection, collectionId } = card;
    const element = makeElement(
      'div',
      {
        class: `kal7-result-card tone-${tone} kind-${kind}`,
        role: tone === 'danger' || tone === 'failure' ? 'alert' : 'status',
      },
      makeElement('div', { class: 'kal7-result-rays', 'aria-hidden': 'true' }),
    );
    const model =
      kind === 'collection' && collection === 'spirit' && collectionId
        ? makeElement('div', { class: 'kal7-result-model' })
        : null;
    if (model) element.append(model);
    const skip = makeElement(
      'button',
      { type: 'button', class: 'kal7-result-skip' },
      translate('hudChrome.kal7.results.skip'),
    );
    skip.addEventListener('click', () => {
      soundEffects.click();
      this.skip();
    });
    element.append(
      makeElement('div', { class: 'kal7-result-ring', 'data-icon': icon }),
      makeElement('strong', { class: 'kal7-result-title' }, translate(titleKey)),
      makeElement('p', { class: 'kal7-result-detail' }, kal7ResultDetail(card)),
      skip,
    );
    applyUiIcons(element);
    this.root.replaceChildren(element);
    this.root.classList.add('is-visible');
    if (model && collectionId) {
      this.callbacks.mountCollectionPreview(model, 'spirit', collectionId);
      this.previewBorrowed = true;
    }
    playCue(card);
    this.hideTimer = setTimeout(() => this.advance(), tone === 'great' ? GREAT_SHOWN_MS : SHOWN_MS);
  }

  private advance(): void {
    this.putAway();
    const next = this.queue.shift();
    if (next) this.show(next);
  }

  private putAway(): void {
    clearTimeout(this.hideTimer);
    this.live = null;
    this.root.classList.remove('is-visible');
    this.root.replaceChildren();
    if (this.previewBorrowed) this.callbacks.restoreCollectionPreview();
    this.previewBorrowed = false;
  }
}
