import { isComposingKey } from '../../../game/input/keyCodes';
import '../../../game/language/en/socialWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { isoDay } from '../../../game/content/community/realmDays';
import { textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { CalendarResult } from '../../../game/sim/social/socialInfo';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import type { HudServices } from '../../hud/services';
import { within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { keepingWork } from '../../kit/patchList';
import { delegate, repaint, wireGridKeys } from '../../kit/repaint';
import { titleBarHtml } from '../goodsWindow';
import { PlainWindow } from '../plainWindow';
import { dayPaneHtml, monthHtml } from './calendarMarkup';
import { calendarMonthGrid, typedHour } from './monthGrid';
import './calendar.css';

export class GuildCalendarWindow extends PlainWindow {
  private year = 1970;
  /** From 0. */
  private month = 0;
  private selectedIso = '';
  private lastSig = '';

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    const onClick = (selector: string, act: (data: DOMStringMap) => void) =>
      delegate(root, 'click', selector, ({ dataset }) => {
        soundEffects.click();
        act(dataset);
        this.refreshIfChanged();
      });
    onClick('[data-cal-nav]', ({ calNav }) => this.showMonthOf(Date.UTC(this.year, this.month + Number(calNav))));
    onClick('[data-cal-day]', ({ calDay = '' }) => {
      this.selectedIso = calDay;
    });
    onClick('[data-cal-del]', ({ calDel }) => hud.world().guildEventRemove(Number(calDel)));
    onClick('#cal-ev-add', () => this.book());
    delegate(root, 'keydown', '.cal-form input', (_, event) => {
      if (event.key !== 'Enter' || isComposingKey(event) || event.repeat) return;
      event.stopPropagation();
      this.book();
    });
    wireGridKeys(root);
  }

  onEvent(event: WorldEvent): void {
    if (event.type === 'calendarResult') this.onCalendarResult(event.code);
  }

  onCalendarResult(code: CalendarResult): void {
    if (code !== 'created') return;
    // The next event often begins at the same hour.
    for (const field of this.root.querySelectorAll<HTMLInputElement>('#cal-ev-title, #cal-ev-note')) field.value = '';
  }

  refreshIfChanged(): void {
    if (this.signature() !== this.lastSig) this.render();
  }

  render(): void {
    const { root, selectedIso } = this;
    const guild = this.hud.world().socialInfo?.guild;
    const grid = calendarMonthGrid(this.year, this.month, isoDay(Date.now()), guild?.events ?? []);
    const selected = grid.cells.find(({ iso }) => iso === selectedIso);
    const html = `${titleBarHtml(`<span>${textHtml('hudChrome.calendar.title')}</span>`, translate('hudChrome.calendar.close'))}
      <div class="cal-body">${monthHtml(grid, selectedIso)}
        <div id="cal-day-pane" class="cal-day-pane">${selected ? dayPaneHtml(selected, guild?.rank) : ''}</div></div>`;
    this.lastSig = this.signature();
    setDialogA11y(root, { label: translate('hudChrome.calendar.title') });
    keepingWork(root, () => repaint(root, html));
  }

  protected begin(): void {
    this.showMonthOf(Date.now());
    this.selectedIso = isoDay(Date.now());
    this.root.replaceChildren();
    this.render();
    soundEffects.bagOpen();
  }

  private showMonthOf(ms: number): void {
    const date = new Date(ms);
    [this.year, this.month] = [date.getUTCFullYear(), date.getUTCMonth()];
  }

  /** With his rank and the day, on which the form depends. */
  private signature(): string {
    const guild = this.hud.world().socialInfo?.guild;
    return JSON.stringify([this.year, this.month, this.selectedIso, guild?.events, guild?.rank, isoDay(Date.now())]);
  }

  private book(): void {
    const [title, note, hour] = ['title', 'note', 'hour'].map((name) =>
      within<HTMLInputElement>(this.root, `#cal-ev-${name}`).value.trim(),
    );
    if (title) this.hud.world().guildEventCreate(this.selectedIso, typedHour(hour), title, note);
    else this.hud.showError(translate('hudChrome.calendar.result.badInput'));
  }
}
