import '../../../game/language/en/groupWindows';
import '../../../game/language/en/refusals';
import { LOG_COLORS } from '../../../game/content/shared/colors';
import type { Id } from '../../../game/content/shared/constants';
import { own } from '../../../game/content/shared/records';
import { textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { MAX_REPORT_DETAILS, REPORT_REASONS, type ReportReason } from '../../../game/session/api/records';
import { refusals } from '../../../game/session/api/refusals';
import { buildDropdown } from '../../hud/popups/dropdown';
import type { HudServices, HudWindow } from '../../hud/services';
import { within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { titleBarHtml } from '../goodsWindow';
import './report.css';

const REASON_KEYS: Record<ReportReason, TextKey> = {
  harassment: 'hud.report.reasons.harassment',
  spam: 'hud.report.reasons.spam',
  cheating: 'hud.report.reasons.cheating',
  offensive_name_or_chat: 'hud.report.reasons.offensiveNameOrChat',
  other: 'hud.report.reasons.other',
};
const REFUSAL_KEYS: Record<string, TextKey> = {
  [refusals.reportReason]: 'hud.report.chooseReason',
  [refusals.reportTarget]: 'hud.report.invalidTarget',
  [refusals.reportTargetOffline]: 'hud.report.targetOffline',
  [refusals.reportTargetMissing]: 'hud.report.targetMissing',
  [refusals.reportSelf]: 'hud.report.cannotReportSelf',
  [refusals.reportRepeated]: 'hud.report.alreadyReported',
  [refusals.reporterMissing]: 'hud.report.reportingCharacterMissing',
  [refusals.noRoom]: 'errors.api.noRoom',
};

function localizeReportError(error: unknown): string {
  return translate((error instanceof Error && own(REFUSAL_KEYS, error.message)) || 'hud.report.failed');
}

interface ReportTarget {
  name: string;
  /** Null: he is known by his name alone. */
  pid: Id | null;
}

function formHtml(name: string): string {
  const title = `<span id="report-title">${textHtml('hud.report.title', { name })}</span>`;
  return `${titleBarHtml(title, translate('hud.report.cancel'))}
    <div class="report-body">
      <label class="report-label" for="report-reason">${textHtml('hud.report.reason')}</label>
      <div id="report-reason-slot"></div>
      <label class="report-label" for="report-details">${textHtml('hud.report.details')}</label>
      <textarea id="report-details" class="field" rows="8" maxlength="${MAX_REPORT_DETAILS}" aria-describedby="report-error"
        placeholder="${textHtml('hud.report.detailsPlaceholder')}"></textarea>
      <div id="report-error" class="report-error" role="alert" aria-live="polite"></div>
      <div class="report-actions">
        <button type="button" id="report-submit" class="btn btn-primary">${textHtml('hud.report.submit')}</button>
        <button type="button" class="btn" data-close>${textHtml('hud.report.cancel')}</button>
      </div>
    </div>`;
}

export class ReportWindow implements HudWindow {
  private target: ReportTarget | null = null;

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
    setDialogA11y(root, { labelledBy: 'report-title' });
    // The game's keys, Escape among them, rest while he types.
    root.addEventListener('keydown', (event) => {
      if (event.key !== 'Escape') return;
      event.stopPropagation();
      this.close();
    });
  }

  get isOpen(): boolean {
    return this.root.style.display === 'block';
  }

  open(target: ReportTarget): void {
    const { hud, root } = this;
    if (!hud.optionsHooks?.reports) return;
    hud.closeOtherWindows(root);
    this.target = target;
    this.drawForm('harassment', '');
    root.style.display = 'block';
    within(root, '#report-reason').focus();
  }

  close(): void {
    this.root.style.display = 'none';
  }

  /** What he has chosen and written stays. */
  relocalize(): void {
    const { root } = this;
    if (!this.isOpen) return;
    this.drawForm(
      within(root, '.ui-dd').dataset.value ?? '',
      within<HTMLTextAreaElement>(root, '#report-details').value,
    );
  }

  private drawForm(chosen: string, written: string): void {
    const { hud, root, target } = this;
    const reports = hud.optionsHooks?.reports;
    if (!reports || !target) return;
    root.innerHTML = formHtml(target.name);
    const options = REPORT_REASONS.map((value) => ({ value, label: translate(REASON_KEYS[value]) }));
    const reasons = buildDropdown(options, chosen, undefined, '', { ariaLabel: translate('hud.report.reason') });
    within(reasons, 'button').id = 'report-reason';
    within(root, '#report-reason-slot').replaceWith(reasons);

    const submit = within<HTMLButtonElement>(root, '#report-submit');
    const details = within<HTMLTextAreaElement>(root, '#report-details');
    const errorLine = within(root, '#report-error');
    details.value = written;
    submit.addEventListener('click', async () => {
      const reason = reasons.dataset.value ?? 'other';
      submit.disabled = true;
      try {
        if (target.pid === null) await reports.submitByName(target.name, reason, details.value);
        else await reports.submit(target.pid, reason, details.value);
        // By now the window may hold a report of somebody else.
        if (submit.isConnected) this.close();
        hud.log(translate('hud.report.submitted', { name: target.name }), LOG_COLORS.notice);
      } catch (error) {
        submit.disabled = false;
        errorLine.textContent = localizeReportError(error);
      }
    });
  }
}
