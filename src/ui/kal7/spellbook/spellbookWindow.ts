import '../../../game/language/en/kal7/names';
import '../../../game/language/en/kal7/spellbook';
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
import { formatNumber, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { delegate } from '../../kit/repaint';
import { abilityDisplayName } from '../../tooltips/phrases';
import type { SpellbookRow } from '../../windows/spellbook/spellbookModel';
import { SpellbookWindow } from '../../windows/spellbook/spellbookWindow';
import { kal7GoodsIconHtml } from '../goodsIcons';
import './spellbook.css';

const TOMES = ['knowledgeTomeCommon', 'knowledgeTomeRare', 'knowledgeTomeEpic', 'knowledgeTomeLegendary'] as const;

/** His class's skills, each with the tome that raises it. */
export class Kal7SpellbookWindow extends SpellbookWindow {
  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    delegate(root, 'click', '.spell-upgrade-btn', ({ dataset }) => {
      soundEffects.click();
      hud.world().kal7UpgradeSkill(Number(dataset.skill), Number(dataset.level));
      this.refreshIfChanged();
    });
  }

  protected override rows(): SpellbookRow[] {
    const { known } = this.hud.world();
    const classId = this.hud.world().kal7PlayerState()?.classId;
    if (classId === undefined) return known.map((entry) => ({ def: entry.def, known: entry }));
    const ids = kal7ClassSkills(classId).map(({ skillId }) => kal7SkillAbilityId(skillId));
    return [...ids, kal7UltimateAbilityId(classId)].flatMap((id) => {
      const def = kal7SkillAbilityById(id);
      return def ? [{ def, known: known.find((entry) => entry.def.id === id) ?? null }] : [];
    });
  }

  protected override className(): string {
    const key = kal7ClassById(this.hud.world().kal7PlayerState()?.classId ?? 0)?.key;
    return key ? translate(`classes.${key}` as TextKey) : super.className();
  }

  /** His blows are struck by the skills themselves. */
  protected override attackRowHtml(): string {
    return '';
  }

  protected override signature(): string {
    const materials = this.hud.world().kal7PlayerState()?.kal7Materials;
    return `${super.signature()} ${TOMES.map((tome) => materials?.[tome] ?? -1)}`;
  }

  protected override moreHtml({ def, rank }: KnownAbility): string {
    const state = this.hud.world().kal7PlayerState();
    const skillId = kal7SkillIdOf(def.id);
    if (!state || skillId === undefined) return '';
    const preview = kal7SkillUpgradePreview(state.classId, skillId, rank, state.kal7Materials);
    const { cost, nextLevel: level } = preview ?? {};
    if (!preview || !cost || level === undefined) return '';
    const tome = translate(`hudChrome.kal7.materials.${cost.key}`);
    const counts = { tome, held: formatNumber(preview.held), needed: formatNumber(cost.count) };
    return `<span class="spell-upgrade">
      <span class="spell-upgrade-cost${preview.canUpgrade ? '' : ' short'}" title="${textHtml('hudChrome.kal7.skillUpgrade.cost', counts)}">
        ${kal7GoodsIconHtml(cost.key)} ${counts.held}/${counts.needed}</span>
      <button type="button" class="btn spell-upgrade-btn" data-ability-id="${def.id}" data-skill="${skillId}"
        data-level="${preview.currentLevel}" data-focus-key="upgrade-${def.id}"${preview.canUpgrade ? '' : ' disabled'}
        aria-label="${textHtml('hudChrome.kal7.skillUpgrade.aria', { skill: abilityDisplayName(def.id), level })}">${textHtml(
          'hudChrome.kal7.skillUpgrade.label',
          { level },
        )}</button></span>`;
  }
}
