import '../../../../game/language/en/craftWindows';
import { craftTier, SKILL_PER_TIER } from '../../../../game/content/professions/standing';
import { escapeHtml, formatMoney, textHtml } from '../../../../game/language/format';
import { translate } from '../../../../game/language/translate';
import type { Entity } from '../../../../game/sim/world/entity';
import type { WorldEvent } from '../../../../game/sim/world/worldEvent';
import { unitName } from '../../../frames/unitWords';
import type { HudServices } from '../../../hud/services';
import { wireGridKeys } from '../../../kit/repaint';
import { craftName, pictureHtml, skillIconUrl } from '../../../tooltips/craftWords';
import { itemDisplayName, itemNameHtml, tooltipLine } from '../../../tooltips/itemParts';
import { socketHtml } from '../craftsWindow';
import { feeHtml, StationWindow } from './stationWindow';
import { PendingLearnTracker, type Pupil, stationCraftRows, type TrainerRow } from './trainerModel';

function rowHtml({ recipe, state, pending, feeCopper, affordable }: TrainerRow): string {
  const { id, resultItemId: itemId, professionId, skillReq } = recipe;
  const name = itemDisplayName(itemId);
  const requirement = { craft: craftName(professionId), skill: craftTier(skillReq) * SKILL_PER_TIER };
  const content = `${socketHtml(itemId, recipe.resultCount)}
    <span class="vi-name">${itemNameHtml(itemId)}${state === 'locked' ? tooltipLine('vi-sub', 'hudChrome.training.requirement', requirement) : ''}</span>
    ${state === 'known' ? '' : feeHtml(feeCopper, affordable)}
    <span class="train-state">${textHtml(pending ? 'hudChrome.training.statePending' : `hudChrome.training.state.${state}`)}</span>`;
  const common = `class="vendor-item train-row train-${state}" data-item="${itemId}"`;
  if (state === 'known') return `<div ${common}>${content}</div>`;
  const button = `<button type="button" ${common} data-cell data-focus-key="learn:${id}"`;
  if (state === 'locked') return `${button} aria-disabled="true">${content}</button>`;
  const label = textHtml(`hudChrome.training.${pending ? 'pendingAria' : 'trainAria'}`, {
    name,
    fee: formatMoney(feeCopper, 'long'),
  });
  return `${button} data-learn="${id}" aria-label="${label}" aria-disabled="${pending || !affordable}">${content}</button>`;
}

function listHtml(rows: readonly TrainerRow[]): string {
  const heading = (craftId: string) =>
    `<h3 class="section vendor-section-title">${pictureHtml('crafts-icon', skillIconUrl(craftId))}${escapeHtml(craftName(craftId))}</h3>`;
  return rows
    .map((row, index) => {
      const { professionId } = row.recipe;
      return (professionId === rows[index - 1]?.recipe.professionId ? '' : heading(professionId)) + rowHtml(row);
    })
    .join('');
}

export class TrainerWindow extends StationWindow {
  private readonly learns = new PendingLearnTracker();

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    wireGridKeys(root);
    this.onPress('[data-learn]', ({ learn = '' }) => {
      if (this.learns.begin(learn, performance.now())) hud.world().trainRecipe(learn);
      this.render();
      this.acted();
    });
  }

  onEvent(event: WorldEvent): void {
    if (event.type === 'trainResult') this.learns.resolve(event.recipeId, event.ok);
  }

  protected signature(): unknown {
    const { knownRecipes, craftSkills, copper, pendingRecipes, confirmedRecipes } = this.pupil();
    return [knownRecipes, [...craftSkills], copper, [...pendingRecipes], [...confirmedRecipes]];
  }

  protected paintFor(master: Entity): void {
    const list = listHtml(stationCraftRows(master.templateId, this.pupil()));
    this.paintPage({
      title: translate('hudChrome.training.title', { name: unitName(master) }),
      closeLabel: 'hudChrome.training.close',
      body: `<div class="crafts-list" data-scroll>${list || tooltipLine('vendor-empty', 'hudChrome.training.empty')}</div>${this.purseHtml()}`,
    });
  }

  private pupil(): Pupil {
    const { stationPlacements: stations, craftingIdentity, craftSkills, copper } = this.hud.world();
    const { knownRecipes } = craftingIdentity;
    const pendingRecipes = this.learns.pendingIds(performance.now());
    return {
      stations,
      knownRecipes,
      craftSkills,
      copper,
      pendingRecipes,
      confirmedRecipes: this.learns.confirmedIds(knownRecipes),
    };
  }
}
