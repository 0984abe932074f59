import { escapeHtml } from '../../game/language/format';
import { type TextKey, translate } from '../../game/language/translate';
import type { HudServices } from '../hud/services';

export interface PromptWording {
  /** With `{name}` for who asks. */
  question: TextKey;
  yes: TextKey;
  no: TextKey;
  sound(): void;
  answer(yes: boolean): void;
}

/**
 * A yes or no that stands for as long as the world waits for it. It follows a reading and no event, so it is there
 * again after a reload, and goes when the question lapses.
 */
export class StandingPrompt {
  /** Tells one question from the next. */
  private askedUntil: number | undefined;
  private element: HTMLElement | null = null;

  constructor(
    private readonly hud: HudServices,
    private readonly wording: PromptWording,
  ) {}

  sync(question: { fromName: string; expiresAt: number } | null): void {
    if (question?.expiresAt === this.askedUntil) return;
    this.askedUntil = question?.expiresAt;
    this.element?.remove();
    this.element = null;
    if (!question) return;
    const { wording } = this;
    this.element = this.hud.showPrompt(
      escapeHtml(translate(wording.question, { name: question.fromName })),
      translate(wording.yes),
      () => wording.answer(true),
      () => wording.answer(false),
      { declineText: translate(wording.no), standing: true },
    );
    wording.sound();
  }
}
