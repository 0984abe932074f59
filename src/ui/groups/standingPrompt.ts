import { escapeHtml } from '../../game/language/format';
import { type TextKey, translate } from '../../game/language/translate';
import type { HudServices } from '../hud/services';

interface Question {
  fromName: string;
  /** Also tells one question from the next. */
  expiresAt: number;
}

export interface PromptWording {
  /** With `{name}` for who asks. */
  question: TextKey;
  yes: TextKey;
  no: TextKey;
  sound(): void;
  answer(yes: boolean): void;
  /** Where no answer isn't a no. */
  ignore?(): void;
}

/** It follows a reading and no event: it is there again after a reload, and goes when the question lapses. */
export class StandingPrompt {
  private question: Question | null = null;
  private element: HTMLElement | null = null;

  constructor(
    private readonly hud: HudServices,
    private readonly wording: PromptWording,
  ) {}

  sync(question: Question | null): void {
    if (question?.expiresAt === this.question?.expiresAt) return;
    this.question = question && { ...question };
    this.show();
    if (question) this.wording.sound();
  }

  /** One that he has answered doesn't come back. */
  relocalize(): void {
    if (this.element?.isConnected) this.show();
  }

  private show(): void {
    const { question, wording } = this;
    this.element?.remove();
    this.element = null;
    if (!question) return;
    this.element = this.hud.showPrompt(
      escapeHtml(translate(wording.question, { name: question.fromName })),
      translate(wording.yes),
      () => wording.answer(true),
      () => wording.answer(false),
      { declineText: translate(wording.no), onTimeout: wording.ignore },
    );
  }
}
