import { escapeHtml, textHtml } from '../../../../game/language/format';
import { type TextKey, translate } from '../../../../game/language/translate';
import { craftName, pairCrestUrl, pairTitle, pictureHtml } from '../../../tooltips/craftWords';
import { formatFixed, tooltipLine as line } from '../../../tooltips/itemParts';
import { type IdentityState, type Nudge, type SkillRow, standingChipsHtml } from '../identityState';

function summaryHtml({ summary }: IdentityState): string {
  const { pairId, majors, hobbyCraft, attunedPairCount: pairs, returnCount: returns, returnCost: cost } = summary;
  if (!pairId || !majors) return line('muted', 'hudChrome.crafting.identity.unattuned');
  const entry = (key: TextKey, text: string) => `<dt>${textHtml(key)}</dt><dd>${escapeHtml(text)}</dd>`;
  return `<dl class="profession-identity-summary">
    ${entry('hudChrome.crafting.identity.titleLabel', pairTitle(pairId))}
    ${entry('hudChrome.crafting.identity.majorsLabel', majors.map(craftName).join(' + '))}
    ${entry('hudChrome.crafting.identity.hobbyLabel', craftName(hobbyCraft))}
    ${entry('hudChrome.crafting.identity.historyLabel', translate('hudChrome.crafting.identity.history', { pairs, returns }))}
    </dl>${line('profession-identity-returncost', 'hudChrome.crafting.attunementReturnCost', { cost })}`;
}

function nudgeHtml({ type, craftId, ...rest }: Nudge): string {
  return `<li>${textHtml(`hudChrome.crafting.identity.${type}`, { craft: craftName(craftId), ...rest })}</li>`;
}

function skillRowHtml(row: SkillRow, withChips: boolean): string {
  const craft = craftName(row.craftId);
  const label = textHtml('hudChrome.crafting.identity.skillAria', {
    craft,
    skill: row.skill,
    tier: row.tier,
    role: translate(`hudChrome.crafting.role.${row.role}`),
    ceiling: translate(`hudChrome.crafting.ceiling.${row.ceiling}`),
  });
  return `<li class="profession-skill-row prof-craft-row role-${row.role}" aria-label="${label}">
    <span>${escapeHtml(craft)}</span><b>${formatFixed(row.skill)}</b>${withChips ? standingChipsHtml(row) : ''}</li>`;
}

function skillListHtml({ skills, uniform }: IdentityState): string {
  const rows = skills.map((row) => skillRowHtml(row, !uniform)).join('');
  if (!uniform)
    return `<ul class="profession-skill-list" tabindex="0" data-focus-key="skills"
      aria-label="${textHtml('hudChrome.crafting.identity.skillListAria')}">${rows}</ul>`;
  return `<ul class="profession-skill-list uniform-collapsed">
    <li class="profession-skill-uniform role-${uniform.role}" aria-hidden="true">
      <span>${textHtml('hudChrome.crafting.identity.allCrafts')}</span>${standingChipsHtml(uniform)}</li>${rows}</ul>`;
}

export function professionIdentityCard(identity: IdentityState): string {
  const { state, summary, tutorial, nudges } = identity;
  const title = textHtml('hudChrome.crafting.identity.title');
  const syncing = state === 'syncing';
  const main = syncing
    ? [line('muted', 'hudChrome.crafting.identity.syncing')]
    : [
        summaryHtml(identity),
        tutorial &&
          line('profession-identity-tutorial', 'hudChrome.crafting.identity.tutorial', { skill: tutorial.targetSkill }),
        nudges.length > 0 && `<ul class="profession-identity-nudges">${nudges.map(nudgeHtml).join('')}</ul>`,
      ];
  return `<section class="profession-identity-card" role="region" aria-label="${title}" data-scroll>
    <div class="profession-identity-main">
      <div class="profession-identity-heading">${pictureHtml('profession-archetype-crest', pairCrestUrl(summary.pairId))}
        <h2 class="section">${title}</h2></div>${main.filter(Boolean).join('')}</div>
    ${syncing ? '' : skillListHtml(identity)}</section>`;
}
