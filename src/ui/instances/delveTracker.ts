import '../../game/language/en/delveWindows';
import { soundEffects } from '../../game/audio/soundEffects';
import { delveAffixes } from '../../game/content/instances/delves/affixes';
import { cssColor } from '../../game/content/shared/colors';
import { own } from '../../game/content/shared/records';
import { escapeHtml, formatNumber, textHtml } from '../../game/language/format';
import { translate, translateOptional } from '../../game/language/translate';
import type { DelveRiteView, DelveRunView } from '../../game/sim/instances/delves/views';
import { auraIconUrl, currencyIconHtml, hasAuraArt } from '../../icons/art';
import type { HudServices } from '../hud/services';
import { makeElement } from '../kit/elements';
import { delegate } from '../kit/repaint';
import { affixLabel, delveName, objectiveText, roomName, tierLabel } from './delveWords';

const UNKNOWN_COLOUR = '#888';
const line = (html: string, more = '') => `<div class="qt-obj${more}">${html}</div>`;
const hint = (html: string) => `<div class="it-hint">${html}</div>`;

function riteText({ phase, current, total }: DelveRiteView): string {
  if (phase === 'choose') return translate('delveUi.tracker.riteChoose');
  if (phase === 'playback') return translate('delveUi.tracker.ritePlayback');
  return phase === 'input'
    ? translate('delveUi.tracker.riteInput', { current, total })
    : translate('delveUi.tracker.riteOpen');
}

function affixColour(id: string): string {
  const affix = own(delveAffixes, id);
  return affix ? cssColor(affix.color) : UNKNOWN_COLOUR;
}

function affixHtml(id: string): string {
  const label = escapeHtml(affixLabel(id));
  const source = hasAuraArt(id) ? auraIconUrl(id) : null;
  const open = `class="it-affix" data-affix="${escapeHtml(id)}" role="img" tabindex="0" aria-label="${label}"`;
  return source
    ? `<span ${open}><img src="${escapeHtml(source)}" alt="" draggable="false"></span>`
    : `<span ${open} style="background: ${affixColour(id)}"></span>`;
}

function trackerHtml(run: DelveRunView, marks: number): string {
  const { moduleIndex, moduleCount, modules, objective, rite } = run;
  const room = roomName(modules[moduleIndex]);
  const complete = objective.complete || run.completed ? ` (${translate('delveUi.tracker.complete')})` : '';
  const place = translate('delveUi.tracker.module', { current: moduleIndex + 1, total: moduleCount });
  const isLast = moduleIndex >= moduleCount - 1;
  return `<h3 class="section">${textHtml('delveUi.tracker.title')}</h3>
    <div class="it-title">${escapeHtml(`${delveName(run.delveId)} · ${tierLabel(run.tierId)}${complete}`)}</div>
    ${line(escapeHtml(room ? `${place}: ${room}` : place))}
    ${line(`${textHtml('delveUi.tracker.objective')}: ${escapeHtml(objectiveText(run))}`, objective.complete ? ' done' : '')}
    ${rite ? hint(escapeHtml(riteText(rite))) : ''}
    ${
      isLast
        ? ''
        : run.exitPortalOpen
          ? hint(textHtml('delveUi.tracker.exitHintOpen'))
          : `<div class="it-locked">${textHtml('delveUi.tracker.exitHintLocked')}</div>`
    }
    ${line(`${currencyIconHtml('delve_mark')} ${textHtml('delveUi.tracker.marks', { count: formatNumber(marks) })}`, ' it-marks')}
    ${run.affixes.length > 0 ? `<div class="it-affixes">${textHtml('delveUi.tracker.affix')} ${run.affixes.map(affixHtml).join('')}</div>` : ''}
    <button type="button" class="btn it-leave">${textHtml('delveUi.tracker.leave')}</button>`;
}

/** The run at the edge of the picture, and the one way out of it that is always there. */
export class DelveTracker {
  private readonly root = makeElement('div', { id: 'delve-tracker', class: 'on-world', 'data-covers-world': '' });
  private lastSignature = '';

  constructor(
    private readonly hud: HudServices,
    stack: HTMLElement,
  ) {
    stack.append(this.root);
    delegate(this.root, 'click', '.it-leave', () => this.askToLeave());
  }

  update(): void {
    const world = this.hud.world();
    const run = world.delveRun;
    const signature = run ? JSON.stringify([run, world.delveMarks]) : '';
    if (signature === this.lastSignature) return;
    this.lastSignature = signature;
    document.body.classList.toggle('in-delve', run !== null);
    this.root.innerHTML = run ? trackerHtml(run, world.delveMarks) : '';
    for (const icon of this.root.querySelectorAll<HTMLElement>('.it-affix')) this.wireAffix(icon);
  }

  relocalize(): void {
    this.lastSignature = '-';
    this.update();
  }

  private wireAffix(icon: HTMLElement): void {
    const id = icon.dataset.affix ?? '';
    const picture = icon.querySelector('img');
    // Without its picture it is a square of its colour.
    picture?.addEventListener(
      'error',
      () => {
        picture.remove();
        icon.style.background = affixColour(id);
      },
      { once: true },
    );
    this.hud.attachTooltip(icon, () => {
      const text = translateOptional(`delveUi.affixText.${id}`);
      return `<div class="tt-title">${escapeHtml(affixLabel(id))}</div>${text ? `<div>${escapeHtml(text)}</div>` : ''}`;
    });
  }

  private askToLeave(): void {
    const { hud } = this;
    soundEffects.click();
    hud.confirmDialog(
      translate('delveUi.tracker.leaveTitle'),
      translate('delveUi.tracker.leaveBody'),
      translate('delveUi.tracker.leave'),
      translate('delveUi.tracker.leaveStay'),
      () => hud.world().leaveDelve(),
    );
  }
}
