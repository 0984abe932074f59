// The choice that a quest of the trades is taken with, and what would come of it.
import { amendsRequired, craftsOfPair, defaultHobby, professionChoices } from '../../game/content/professions/standing';
import type { QuestDef } from '../../game/content/zones/quest';
import { escapeHtml, textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { craftName, pairCrestUrl, pairTitle, pictureHtml } from '../tooltips/craftWords';

function optionLabel(choice: string): string {
  const [craftA, craftB] = craftsOfPair(choice)?.map(craftName) ?? [];
  if (!craftA) return craftName(choice);
  return translate('hudChrome.crafting.pairOptionLabel', { pair: pairTitle(choice), craftA, craftB });
}

function previewText({ craftingIdentity, craftSkills }: GameWorld, choice: string | undefined): string {
  if (!choice) return translate('hudChrome.crafting.noProfessionChoice');
  const [majorA, majorB] = craftsOfPair(choice)?.map(craftName) ?? [];
  if (!majorA) return translate('hudChrome.crafting.hobbyPreview', { hobby: craftName(choice) });
  const hobby = craftName(defaultHobby(choice, craftSkills));
  // A return raises the price of the next one.
  const returns = craftingIdentity.switchCount + Number(craftingIdentity.attunedPairs.includes(choice));
  return [
    translate('hudChrome.crafting.attunementPreview', { title: pairTitle(choice), majorA, majorB, hobby }),
    translate('hudChrome.crafting.attunementReturnCost', { cost: amendsRequired(returns) }),
  ].join(' ');
}

/** No quest leaves more than one choice open, so the first is the one previewed. */
export function tradeChoiceHtml(world: GameWorld, { completionEffect }: QuestDef): string {
  const choices = professionChoices(completionEffect, world.craftingIdentity);
  const label = textHtml('hudChrome.crafting.professionChoice');
  const options = choices.map((id) => `<option value="${escapeHtml(id)}">${escapeHtml(optionLabel(id))}</option>`);
  const select = `<label class="qd-profession-choice"><span class="section">${label}</span>
    <select class="field" data-profession-selection data-focus-key="trade" aria-label="${label}">${options.join('')}</select></label>`;
  return `${choices.length > 0 ? select : ''}
    <div class="qd-profession-preview" data-profession-preview aria-live="polite" aria-atomic="true">
      ${pictureHtml('qd-profession-crest', pairCrestUrl(choices[0] ?? null))}
      <span class="qd-profession-preview-copy">${escapeHtml(previewText(world, choices[0]))}</span></div>`;
}
