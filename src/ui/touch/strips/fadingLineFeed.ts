import { append } from '../../kit/elements';

/** Short lines that come one under the other and fade by themselves. */
export class FadingLineFeed {
  constructor(
    private readonly container: HTMLElement,
    private readonly maxLines = 3,
    private readonly lineMs = 2600,
    private readonly fadeMs = 400,
  ) {}

  show(text: string): void {
    const line = append(this.container, 'div', 'feed-line on-world', text);
    while (this.container.childElementCount > this.maxLines) this.container.firstElementChild?.remove();
    setTimeout(() => {
      line.classList.add('fading');
      setTimeout(() => line.remove(), this.fadeMs);
    }, this.lineMs);
  }
}
