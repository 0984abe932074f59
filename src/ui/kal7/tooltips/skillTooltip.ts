import '../../../game/language/en/kal7/skills';
import type { KnownAbility } from '../../../game/content/abilities/ability';
import { kal7SkillIdOf, kal7UltimateClassOf } from '../../../game/content/kal7/skills/skillAbilities';
import { kal7SkillById } from '../../../game/content/kal7/skills/skills';
import { kal7SentencesOfSkill, kal7SentencesOfUltimate } from '../../../game/content/kal7/skills/skillTexts';
import { fillTextTemplate } from '../../../game/content/texts';
import { escapeHtml, formatNumber } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { kal7AbilityDamageEstimate, kal7BurnEstimate } from '../../../game/sim/kal7/combat/damageEstimate';
import type { Entity } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { castTimeText, cooldownTexts, costTexts, rangeTexts } from '../../tooltips/abilityNumbers';
import { abilityDisplayName, formatTooltipNumber } from '../../tooltips/phrases';
import '../../tooltips/ability.css';

const line = (className: string, text: string) => `<div class="${className}">${escapeHtml(text)}</div>`;
const statLine = (entries: string[]) =>
  entries.length > 0
    ? `<div class="tt-stat">${entries.map((entry) => `<span>${escapeHtml(entry)}</span>`).join(' &nbsp; ')}</div>`
    : '';

/** Put together anew, since the record speaks English; with the figures that follow from the reader's own power. */
export function kal7AbilityDescription({ def, rank }: KnownAbility, player: Entity): string {
  const { attackPower, spellPower, kal7 } = player;
  const damage = kal7AbilityDamageEstimate(def.id, rank, attackPower, spellPower, kal7?.skillDamageBps ?? 0);
  const skill = kal7SkillById(kal7SkillIdOf(def.id) ?? 0);
  const burn = skill && kal7BurnEstimate(skill, spellPower);
  const burning = {
    burnPerTick: formatTooltipNumber(burn?.perTick ?? 0),
    burnTotal: formatTooltipNumber(burn?.total ?? 0),
  };
  const sentences = skill
    ? kal7SentencesOfSkill(skill, rank)
    : kal7SentencesOfUltimate(kal7UltimateClassOf(def.id) ?? 0);
  const text = sentences.map(({ key, values }) => {
    const figures = Object.entries(values).map(([name, value]) => [name, formatNumber(value)]);
    return translate(key, { ...Object.fromEntries(figures), ...burning });
  });
  text.push(translate('hudChrome.kal7.skillCooldownDisclosure'));
  return fillTextTemplate(text.join(' '), { damage: damage === null ? undefined : formatTooltipNumber(damage) });
}

export function kal7AbilityTooltip(known: KnownAbility, { player }: GameWorld): string | null {
  const { def, rank } = known;
  const isUltimate = kal7UltimateClassOf(def.id) !== undefined;
  if (!isUltimate && kal7SkillIdOf(def.id) === undefined) return null;
  return [
    line('tt-title', abilityDisplayName(def.id)),
    line(
      'tt-sub',
      isUltimate ? translate('hudChrome.kal7.ultimate.label') : translate('abilityUi.tooltip.rank', { rank }),
    ),
    statLine([...costTexts(known), ...rangeTexts(known)]),
    statLine([castTimeText(known), ...cooldownTexts(known)]),
    line('tt-desc', kal7AbilityDescription(known, player)),
  ].join('');
}
