import { soundEffects } from '../../../game/audio/soundEffects';
import { craftTier } from '../../../game/content/professions/standing';
import type { Id } from '../../../game/content/shared/constants';
import { formatNumber } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { craftName, skillIconUrl } from '../../tooltips/craftWords';
import { professionName } from '../../tooltips/gatherNode';
import type { EventStage } from './reaction';

const CELEBRATION = 'var(--chat-celebration)';

/** Skills rise without an event; they are noticed by comparing. What a character brings along is not celebrated. */
export class SkillUps {
  private levels = new Map<string, number>();
  /** Who watches somebody sees that one's skills. */
  private whose: Id | null = null;

  celebrate(stage: EventStage): void {
    const first = this.whose !== stage.world.playerId;
    if (first) this.levels = new Map();
    this.whose = stage.world.playerId;
    for (const skills of [stage.world.craftSkills, stage.world.gatheringProficiency]) {
      for (const [id, value] of skills) {
        const before = this.levels.get(id) ?? 0;
        const level = Math.floor(value);
        this.levels.set(id, level);
        if (!first && level > before) tellSkillUp(stage, id, before, level);
      }
    }
  }
}

/** Every point gets its line and rises from the player, but only a tier gets a banner: a point comes with nearly every stone. */
function tellSkillUp(
  { hud, world, banners, float, announce }: EventStage,
  id: string,
  before: number,
  level: number,
): void {
  const gathering = professionName(id);
  const skill = gathering ?? craftName(id);
  const line = translate('hudChrome.crafting.skillUpToast', { skill, level });
  hud.log(line, CELEBRATION);
  float(world.playerId, { kind: 'self-note', text: `${skill} ${formatNumber(level)}` });
  const tier = craftTier(level);
  if (tier === craftTier(before)) return;
  const title = gathering ?? translate('hudChrome.crafting.tierUpToast', { craft: skill, tier });
  if (!gathering) hud.log(title, CELEBRATION);
  const subtext = [translate('hudChrome.crafting.skillUpSubtext', { level })];
  banners.show(title, { bannerClass: 'deed', variant: 'skill', subtext, decorativeIconUrl: skillIconUrl(id) });
  announce(gathering ? line : title);
  soundEffects.achievement();
}
