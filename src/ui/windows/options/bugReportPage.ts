import '../../../game/language/en/onlineScreens';
import '../../../game/language/en/refusals';
import { own } from '../../../game/content/shared/records';
import { formatNumber } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { MAX_BUG_DESCRIPTION } from '../../../game/session/api/records';
import { refusals } from '../../../game/session/api/refusals';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { BugReportService } from '../../hud/services';
import { makeElement } from '../../kit/elements';
import type { OptionsPage, PageContent, PageHost } from './page';
import { toggleRow } from './rows';

const IDLE_PATIENCE_MS = 500;
const REFUSAL_KEYS: Record<string, TextKey> = {
  [refusals.tooManyAttempts]: 'hudChrome.bugReport.tooMany',
  [refusals.notAuthenticated]: 'hudChrome.bugReport.signedOut',
  [refusals.noRoom]: 'errors.api.noRoom',
};

function localizeBugReportError(error: unknown): string {
  return translate((error instanceof Error && own(REFUSAL_KEYS, error.message)) || 'hudChrome.bugReport.failed');
}

export function bugReportInfo({ realm, player }: GameWorld) {
  return { realmKnown: Boolean(realm), realm, characterName: player.name, pos: player.pos };
}

function infoBlock({ realmKnown, realm, characterName, pos }: ReturnType<typeof bugReportInfo>): HTMLElement {
  // Rounded first, or a place just below zero would read "-0".
  const whole = (yards: number) => formatNumber(Math.round(yards) || 0, { useGrouping: false });
  const row = (label: TextKey, value: string) =>
    makeElement(
      'div',
      { class: 'bug-info-row' },
      makeElement('span', { class: 'bug-info-label' }, translate(label)),
      makeElement('b', { class: 'bug-info-val' }, value),
    );
  return makeElement(
    'div',
    { class: 'bug-info' },
    row('hudChrome.bugReport.realm', realmKnown ? realm : translate('hudChrome.bugReport.unknown')),
    row('hudChrome.bugReport.character', characterName),
    row('hudChrome.bugReport.position', [pos.x, pos.y, pos.z].map(whole).join(', ')),
  );
}

/** The page is drawn first: reading the picture back stalls everything for a moment. */
function whenIdle(): Promise<unknown> {
  return new Promise((resolve) =>
    'requestIdleCallback' in globalThis
      ? requestIdleCallback(resolve, { timeout: IDLE_PATIENCE_MS })
      : setTimeout(resolve),
  );
}

/** One report, from the first drawing of its page until that is left: the page may be worded anew meanwhile. */
class ReportForm {
  readonly description = makeElement('textarea', {
    id: 'bug-desc',
    class: 'bug-desc field',
    maxlength: String(MAX_BUG_DESCRIPTION),
    'aria-describedby': 'bug-error',
    'data-focus-key': 'bug-desc',
  });
  readonly shot = makeElement('div', { class: 'bug-shot', hidden: '' });
  readonly error = makeElement('p', { id: 'bug-error', class: 'report-error', role: 'alert' });
  readonly submit = makeElement('button', { type: 'button', class: 'btn btn-primary' });
  private included = true;
  private readonly image = makeElement('img', { class: 'bug-shot-img' });
  private readonly screenshot: Promise<string | null>;

  constructor(
    private readonly host: PageHost,
    private readonly service: BugReportService,
  ) {
    this.screenshot = whenIdle()
      .then(() => service.capture())
      .catch(() => null);
    void this.screenshot.then((source) => {
      if (!source) return;
      this.image.src = source;
      this.drawShot();
      this.shot.hidden = false;
    });
    this.submit.addEventListener('click', () => this.send());
    // The first Escape only leaves the field: closing the window would throw away what was written.
    this.description.addEventListener('keydown', (event) => {
      if (event.key !== 'Escape') return;
      event.stopPropagation();
      this.submit.focus();
    });
  }

  relocalize(): void {
    this.description.placeholder = translate('hudChrome.bugReport.descriptionPlaceholder');
    this.submit.textContent = translate('hudChrome.bugReport.submit');
    this.drawShot();
  }

  private drawShot(): void {
    const { shot, image, included } = this;
    const hadFocus = shot.contains(document.activeElement);
    image.alt = translate('hudChrome.bugReport.screenshotAlt');
    image.hidden = !included;
    const choose = (on: boolean): void => {
      this.included = on;
      this.drawShot();
    };
    shot.replaceChildren(toggleRow('hudChrome.bugReport.includeScreenshot', included, choose), image);
    if (hadFocus) shot.querySelector('button')?.focus();
  }

  private async send(): Promise<void> {
    const { host, service } = this;
    const description = this.description.value.trim();
    this.error.textContent = description ? '' : translate('hudChrome.bugReport.describeFirst');
    if (!description) return;
    this.submit.disabled = true;
    const captured = await this.screenshot;
    if (!this.submit.isConnected) return;
    const screenshot = this.included ? captured : null;
    try {
      const { screenshotStored } = await service.submit({ description, screenshot, meta: service.collectMeta() });
      host.hud.log(
        translate(`hudChrome.bugReport.${screenshot && !screenshotStored ? 'submittedNoShot' : 'submitted'}`),
      );
      host.showMenu();
    } catch (error) {
      this.submit.disabled = false;
      this.error.textContent = localizeBugReportError(error);
    }
  }
}

export class BugReportPage implements OptionsPage {
  readonly titleKey = 'hudChrome.bugReport.menuButton';
  private form: ReportForm | null = null;

  constructor(
    private readonly host: PageHost,
    private readonly service: BugReportService,
  ) {}

  draw(): PageContent {
    this.form ??= new ReportForm(this.host, this.service);
    this.form.relocalize();
    const { description, shot, error, submit } = this.form;
    const label = makeElement(
      'label',
      { for: 'bug-desc', class: 'bug-label' },
      translate('hudChrome.bugReport.description'),
    );
    return {
      body: [infoBlock(bugReportInfo(this.host.hud.world())), label, description, shot],
      foot: [makeElement('div', { class: 'report-actions' }, error, submit)],
    };
  }

  leave(): void {
    this.form = null;
  }
}
