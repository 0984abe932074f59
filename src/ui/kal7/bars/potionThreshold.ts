import { formatPercent } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { makeElement } from '../../kit/elements';
import { uiIconHtml } from '../../kit/uiIcons';
import { POTION_KINDS, type PotionKind } from './toolsModel';

export const THRESHOLD_STEPS = { min: '10', max: '90', step: '5' };

/** How much of the slider is filled, for its style. */
export const thresholdShare = (percent: number): string =>
  `${(100 * (percent - Number(THRESHOLD_STEPS.min))) / (Number(THRESHOLD_STEPS.max) - Number(THRESHOLD_STEPS.min))}%`;

export const potionWords = (kind: PotionKind) => ({
  potion: translate(`hudChrome.kal7.actionTools.${kind}Potion`),
  resource: translate(`hudChrome.kal7.actionTools.${kind}Resource`),
});

export interface PotionThresholdDeps {
  root: HTMLElement;
  slots: readonly { kind: PotionKind; seat: HTMLElement }[];
  thresholds(): Readonly<Record<PotionKind, number>>;
  setThreshold(kind: PotionKind, percent: number): void;
  hideTooltip(): void;
}

/** A small button on each potion's seat, and the slider that it opens. */
export function mountPotionThresholdPopover({
  root,
  slots,
  thresholds,
  setThreshold,
  hideTooltip,
}: PotionThresholdDeps) {
  let kind: PotionKind = POTION_KINDS[0];
  const title = makeElement('strong');
  const closeButton = makeElement('button', { type: 'button', class: 'kal7-potion-threshold-close x-btn' });
  closeButton.innerHTML = uiIconHtml('close');
  const description = makeElement('p');
  const slider = makeElement('input', { type: 'range', ...THRESHOLD_STEPS });
  const value = makeElement('output', { class: 'kal7-potion-threshold-value' });
  const popover = makeElement(
    'div',
    { class: 'kal7-potion-threshold-popover panel', role: 'dialog', hidden: '' },
    makeElement('div', { class: 'kal7-potion-threshold-header' }, title, closeButton),
    description,
    makeElement('div', { class: 'kal7-potion-threshold-range' }, slider, value),
  );
  root.append(popover);

  const configButtons = slots.map(({ kind: own, seat }) => {
    const button = makeElement('button', { type: 'button', class: `kal7-potion-config potion-${own}-config` });
    button.innerHTML = uiIconHtml('meters');
    button.addEventListener('click', (event) => {
      event.stopPropagation();
      if (!popover.hidden && kind === own) close();
      else open(own);
    });
    seat.append(button);
    return { own, button };
  });

  function refreshTexts(): void {
    const words = potionWords(kind);
    const percent = formatPercent(Number(slider.value));
    title.textContent = translate('hudChrome.kal7.actionTools.thresholdTitle', words);
    popover.setAttribute('aria-label', title.textContent);
    description.textContent = translate('hudChrome.kal7.actionTools.thresholdDescription', words);
    slider.setAttribute('aria-label', translate('hudChrome.kal7.actionTools.thresholdSliderAria', words));
    slider.setAttribute('aria-valuetext', percent);
    slider.style.setProperty('--at', thresholdShare(Number(slider.value)));
    value.textContent = percent;
  }

  function open(wanted: PotionKind): void {
    kind = wanted;
    slider.value = String(thresholds()[kind]);
    refreshTexts();
    popover.hidden = false;
    hideTooltip();
    slider.focus();
  }

  function close(): void {
    popover.hidden = true;
  }

  function relocalize(): void {
    closeButton.setAttribute('aria-label', translate('hudChrome.kal7.actionTools.thresholdClose'));
    for (const { own, button } of configButtons) {
      button.setAttribute(
        'aria-label',
        translate('hudChrome.kal7.actionTools.thresholdConfigureAria', potionWords(own)),
      );
    }
    refreshTexts();
  }

  slider.addEventListener('input', refreshTexts);
  slider.addEventListener('change', () => {
    setThreshold(kind, Number(slider.value));
    refreshTexts();
  });
  closeButton.addEventListener('click', close);
  popover.addEventListener('keydown', (event) => {
    // These move the slider or close it. All others stay the game's, for he may be in a fight.
    if (/^(Arrow|Home|End|Page|Escape)/.test(event.key)) event.stopPropagation();
    if (event.key !== 'Escape') return;
    close();
    configButtons.find(({ own }) => own === kind)?.button.focus();
  });
  relocalize();

  return {
    get isOpen() {
      return !popover.hidden;
    },
    close,
    relocalize,
  };
}
