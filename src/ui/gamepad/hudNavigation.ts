import type { HudController } from '../hud/hudController';
import { controlsIn, isSeen, PadNavigation, reachableIn } from './padNavigation';

/** What is open over the world and wants an answer, from the front to the back: one alone counts. */
const ABOVE_ALL = ['#ctx-menu', '[aria-modal=true]', '#emote-wheel'];
/** A card of its own: nobody can play before he has read it. */
const BRIEFING = '#vcup-briefing';
const DEATH = '#death-panel';
/** Waits at the edge of the screen until the player asks for it. A race is begun by the button that acts on things. */
const WAITING =
  '#reconnect-overlay, #prompt-stack > *, .loot-roll, #fiesta-augments, #race-start-btn.is-cancel, [data-unasked]';
/** What lies about the screen all the time. */
const PANELS =
  '#petbar, #kal7-tools, .mt-panel, #target-auras-window, #right-tracker-stack, #aura-bars, #minimap-wrap, #vcup-bets, #bg-scoreboard, .store-promo-card, .status-line, #desktop-update-toast, #qel-diagnostics-panel, #perf-monitor';
/** Its cells are walked over while they are being moved about, with the world going on or beside open windows. */
const ARRANGED = '#cross-hotbar.editing';

/** In the world the focus is in what holds the player up, or in what he has turned to. */
export class HudNavigation extends PadNavigation {
  /** What the player has turned to although it doesn't hold the world up: all that this selector finds. */
  private turnedTo: string | null = null;

  constructor(private readonly hud: HudController) {
    super();
  }

  override isPointerMode(): boolean {
    if (this.turnedTo && !this.beside().length) this.turnedTo = null;
    return this.turnedTo !== null || super.isPointerMode();
  }

  /** Puts the focus on a prompt, a roll or the way back to one's body. False when none waits. */
  answerWaiting(): boolean {
    return this.turnTo(this.hud.world().player.ghost ? `${WAITING}, ${DEATH}` : WAITING);
  }

  /** To the pet's orders, meters, quests and auras. */
  turnToPanels(): void {
    this.turnTo(PANELS);
  }

  override leave(): void {
    this.turnedTo = null;
    super.leave();
  }

  override controls(): HTMLElement[] {
    const arranged = document.querySelector<HTMLElement>(ARRANGED);
    return arranged && this.surfaces().length === 0 ? reachableIn([arranged]) : super.controls();
  }

  protected surfaces(): HTMLElement[] {
    for (const selector of ABOVE_ALL) {
      const front = [...document.querySelectorAll<HTMLElement>(selector)].filter(isSeen).at(-1);
      if (front) return [front];
    }
    // A ghost walks: its way back is one of the things that wait.
    const cards = this.hud.world().player.ghost ? [BRIEFING] : [BRIEFING, DEATH];
    // One by one, for an id is found at once, and a list of selectors only by going through the whole page.
    const shown = cards.flatMap((card) => document.querySelector<HTMLElement>(card) ?? []);
    const windows = this.hud.openWindows().filter(({ dataset }) => !dataset.unasked);
    const open = [...this.beside(), ...[...shown, ...windows].filter(isSeen).reverse()];
    const arranged = open.length > 0 && document.querySelector<HTMLElement>(ARRANGED);
    return arranged ? [...open, arranged] : open;
  }

  protected closeFront(): void {
    this.hud.closeAll();
  }

  protected override back(): void {
    const isBeside = !this.grabbed && this.beside().some((panel) => panel.contains(this.current));
    if (!isBeside) super.back();
    else if (!this.escape()) this.leave();
  }

  private turnTo(selector: string): boolean {
    this.turnedTo = selector;
    if (this.beside().length === 0) this.turnedTo = null;
    return this.turnedTo !== null;
  }

  private beside(): HTMLElement[] {
    if (!this.turnedTo) return [];
    return [...document.querySelectorAll<HTMLElement>(this.turnedTo)].filter(
      (each) => isSeen(each) && controlsIn(each).some(isSeen),
    );
  }
}
