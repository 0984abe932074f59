import { soundEffects } from '../../game/audio/soundEffects';
import { formatMoney } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { Reactions } from '../hud/events/reaction';
import { delveName, tierLabel } from './delveWords';

const BONUS_COLOR = '#7fdc4f';

export const delveReactions = {
  delveEntered: ({ delveId, tierId }, { hud }) => hud.showBanner(delveName(delveId), [tierLabel(tierId)]),
  // The rules' own line says what rises where the boss has fallen.
  delveObjectiveComplete: () => soundEffects.play('ui_achievement', { gain: 0.6 }),
  delveComplete({ delveId }, { hud }) {
    hud.showBanner(translate('delveUi.complete.banner', { delve: delveName(delveId) }));
    soundEffects.play('ui_achievement');
  },
  delveFailed({ delveId }, { hud }) {
    hud.showBanner(translate('delveUi.complete.failed'), [delveName(delveId)]);
    soundEffects.error();
  },
  lockpickBonus({ marks, copper }, { hud }) {
    if (marks <= 0 && copper <= 0) return;
    const values = { marks, copper: formatMoney(copper) };
    hud.log(translate(marks > 0 ? 'delveUi.loot.bonus' : 'delveUi.loot.bonusCopper', values), BONUS_COLOR);
    soundEffects.play('lockpick_bonus');
  },
  // Their windows open on these.
  delveChestLoot: () => {},
  delveRiteChoosePrompt: () => {},
  lockpickOffer: () => {},
  lockpickSession: () => {},
  lockpickStep: () => {},
  lockpickEnd: () => {},
  // Heard and seen where the shrines stand.
  delveRiteFeedback: () => {},
  delveRitePulse: () => {},
} satisfies Partial<Reactions>;
