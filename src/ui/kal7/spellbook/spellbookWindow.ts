/*
 * Fits the general spellbook to a class's skills, adding a switch for automatic use, an upgrade
 * paid in tomes and, on mobile layouts, sliders for the potion thresholds. It works by overriding
 * methods of `SpellbookWindow` that supply rows, texts and extra markup. The markup carries skill
 * ids, levels and potion kinds in data attributes, and the listeners set up in the constructor
 * read them back and call the world. After an upgrade or a switch, `refreshIfChanged` is called,
 * and `signature` therefore covers the tomes and the disabled skills.
 */
import '../../../game/language/en/kal7/names';
import '../../../game/language/en/kal7/spellbook';
import '../../../game/language/en/kal7/tools';
import { soundEffects } from '../../../game/audio/soundEffects';
import type { KnownAbility } from '../../../game/content/abilities/ability';
import { kal7ClassById } from '../../../game/content/kal7/classes';
import { kal7SkillUpgradePreview } from '../../../game/content/kal7/growth/skillUpgrades';
import {
  kal7SkillAbilityById,
  kal7SkillAbilityId,
  kal7SkillIdOf,
  kal7UltimateAbilityId,
} from '../../../game/content/kal7/skills/skillAbilities';
import { kal7ClassSkills } from '../../../game/content/kal7/skills/skills';
import { formatNumber, formatPercent, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import type { HudServices } from '../../hud/services';
import { delegate } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { abilityDisplayName } from '../../tooltips/phrases';
import type { SpellbookRow } from '../../windows/spellbook/spellbookModel';
import { SpellbookWindow } from '../../windows/spellbook/spellbookWindow';
import { potionWords, THRESHOLD_STEPS, thresholdShare } from '../bars/potionThreshold';
import { POTION_KINDS, type PotionKind } from '../bars/toolsModel';
import { kal7GoodsIconHtml } from '../goodsIcons';
import './spellbook.css';

const TOMES = ['knowledgeTomeCommon', 'knowledgeTomeRare', 'knowledgeTomeEpic', 'knowledgeTomeLegendary'] as const;

/** His class's skills, each with the tome that raises it. */
export class Kal7SpellbookWindow extends SpellbookWindow {
  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    delegate(root, 'click', '.spell-upgrade-btn', ({ dataset }) => {
      soundEffects.click();
      // `data-level` holds the level the skill had when the button was drawn, not the one being
      // bought.
      hud.world().kal7UpgradeSkill(Number(dataset.skill), Number(dataset.level));
      this.refreshIfChanged();
    });
    delegate(root, 'click', '.kal7-auto-skill-toggle', (toggle) => {
      soundEffects.click();
      // Asks for the opposite of the drawn state: `aria-pressed="true"` sends false, anything else
      // sends true.
      hud.world().setKal7AutoSkillEnabled(Number(toggle.dataset.skill), toggle.getAttribute('aria-pressed') !== 'true');
      this.refreshIfChanged();
    });
    // `input` fires throughout a drag and changes only what is shown. The world hears of the value
    // on `change`, once the slider is let go.
    delegate(root, 'input', '[data-potion-threshold]', (slider) => showPercent(slider as HTMLInputElement));
    delegate(root, 'change', '[data-potion-threshold]', (slider) => {
      const { dataset, value } = slider as HTMLInputElement;
      hud.world().setKal7AutoPotionThreshold(dataset.potionThreshold as PotionKind, Number(value));
    });
  }

  protected override rows(): SpellbookRow[] {
    const { known } = this.hud.world();
    const classId = this.hud.world().kal7PlayerState()?.classId;
    // Without a class the known abilities are listed as they are.
    if (classId === undefined) return known.map((entry) => ({ def: entry.def, known: entry }));
    const ids = kal7ClassSkills(classId).map(({ skillId }) => kal7SkillAbilityId(skillId));
    // Keeps the order of the class's skills, with the ultimate last. A skill not yet learned still
    // gets a row, with `known` null, while an id without a definition gets none.
    return [...ids, kal7UltimateAbilityId(classId)].flatMap((id) => {
      const def = kal7SkillAbilityById(id);
      return def ? [{ def, known: known.find((entry) => entry.def.id === id) ?? null }] : [];
    });
  }

  protected override className(): string {
    // Falls back to class id 0 when there is no state; if no key is found for it, the general name
    // is used.
    const key = kal7ClassById(this.hud.world().kal7PlayerState()?.classId ?? 0)?.key;
    return key ? translate(`classes.${key}` as TextKey) : super.className();
  }

  /** His blows are struck by the skills themselves. */
  protected override attackRowHtml(): string {
    return '';
  }

  protected override signature(): string {
    const { kal7Materials: materials, kal7DisabledAutoSkills: off = [] } = this.hud.world().kal7PlayerState() ?? {};
    // Adds what the extra markup depends on to the base signature. A tome missing from the
    // materials counts as -1, so it differs from having 0: holding just 3 common ones gives
    // `3,-1,-1,-1`. The layout is included because the sliders come and go with it.
    return `${super.signature()} ${TOMES.map((tome) => materials?.[tome] ?? -1)} ${off} ${this.hud.isMobileLayout()}`;
  }

  /** The bar has sliders of its own, but not for thumbs. */
  protected override belowRowsHtml(): string {
    if (!this.hud.isMobileLayout()) return '';
    const thresholds = this.hud.world().kal7AutoPotionThresholds();
    const { min, max, step } = THRESHOLD_STEPS;
    const rows = POTION_KINDS.map((kind) => {
      const words = potionWords(kind);
      const percent = formatPercent(thresholds[kind]);
      // The percentage stands in the markup three ways: as `--at` for the style, as
      // `aria-valuetext` and in the `output`. `showPercent` keeps the same three up to date during
      // a drag.
      return `<label class="spell-potion"><span>${textHtml('hudChrome.kal7.actionTools.thresholdTitle', words)}</span>
        <input type="range" min="${min}" max="${max}" step="${step}" value="${thresholds[kind]}"
          data-potion-threshold="${kind}" data-focus-key="potion-${kind}" style="--at: ${thresholdShare(thresholds[kind])}" aria-valuetext="${percent}"
          aria-label="${textHtml('hudChrome.kal7.actionTools.thresholdSliderAria', words)}"><output>${percent}</output></label>`;
    });
    return `<div class="spell-potions">${rows.join('')}</div>`;
  }

  /**
   * Adds nothing for an ability that has no skill id or while there is no player state.
   */
  protected override moreHtml({ def, rank }: KnownAbility): string {
    const state = this.hud.world().kal7PlayerState();
    const skillId = kal7SkillIdOf(def.id);
    if (!state || skillId === undefined) return '';
    return (
      autoSkillHtml(def.id, skillId, !state.kal7DisabledAutoSkills?.includes(skillId)) +
      upgradeHtml(state, def.id, skillId, rank)
    );
  }
}

/** Whether fighting by oneself may use it, for who has no bar to say so on. */
function autoSkillHtml(abilityId: string, skillId: number, on: boolean): string {
  // Gives `skillAutomaticUseOnAria` or `skillAutomaticUseOffAria`. `as const` keeps the two exact
  // keys in the type instead of widening them to a string.
  const label = `hudChrome.kal7.actionTools.skillAutomaticUse${on ? 'On' : 'Off'}Aria` as const;
  return `<button type="button" class="kal7-auto-skill-toggle${on ? ' active' : ''}" data-skill="${skillId}"
    data-focus-key="auto-${abilityId}" aria-pressed="${on}" title="${textHtml('hudChrome.kal7.actionTools.skillAutomaticUse')}"
    aria-label="${textHtml(label, { ability: abilityDisplayName(abilityId) })}">${uiIconHtml('arena')}</button>`;
}

function showPercent(slider: HTMLInputElement): void {
  const percent = formatPercent(Number(slider.value));
  slider.setAttribute('aria-valuetext', percent);
  slider.style.setProperty('--at', thresholdShare(Number(slider.value)));
  // Relies on the `output` coming directly after the slider in the markup; an element put between
  // them would receive the text instead.
  if (slider.nextElementSibling) slider.nextElementSibling.textContent = percent;
}

function upgradeHtml(state: Kal7ProfilePayload, id: string, skillId: number, rank: number): string {
  const preview = kal7SkillUpgradePreview(state.classId, skillId, rank, state.kal7Materials);
  const { cost, nextLevel: level } = preview ?? {};
  // Without a preview, a cost or a next level there is nothing to buy, so no button appears. Too
  // few tomes is another case: the button is drawn but disabled, and the cost is marked `short`.
  if (!preview || !cost || level === undefined) return '';
  const tome = translate(`hudChrome.kal7.materials.${cost.key}`);
  // Formatted once for both the tooltip and the visible count, so 3 held of 5 needed reads 3/5 in
  // the row.
  const counts = { tome, held: formatNumber(preview.held), needed: formatNumber(cost.count) };
  // The label and the data differ on purpose of use: at level 4 with 5 next, the button reads 5
  // but `data-level` is 4, which is what the click handler passes on.
  return `<span class="spell-upgrade">
      <span class="spell-upgrade-cost${preview.canUpgrade ? '' : ' short'}" title="${textHtml('hudChrome.kal7.skillUpgrade.cost', counts)}">
        ${kal7GoodsIconHtml(cost.key)} ${counts.held}/${counts.needed}</span>
      <button type="button" class="btn spell-upgrade-btn" data-ability-id="${id}" data-skill="${skillId}"
        data-level="${preview.currentLevel}" data-focus-key="upgrade-${id}"${preview.canUpgrade ? '' : ' disabled'}
        aria-label="${textHtml('hudChrome.kal7.skillUpgrade.aria', { skill: abilityDisplayName(id), level })}">${textHtml(
          'hudChrome.kal7.skillUpgrade.label',
          { level },
        )}</button></span>`;
}
