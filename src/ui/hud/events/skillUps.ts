import { soundEffects } from '../../../game/audio/soundEffects';
import { translate } from '../../../game/language/translate';
import { professionName } from '../../tooltips/gatherNode';
import type { EventStage } from './reaction';

/** Every point gets its line, but only these steps get a banner: a point comes with nearly every stone. */
const MILESTONE = 25;

/** Skills rise without an event; they are noticed by comparing. What a character brings along is not celebrated. */
export class SkillUps {
  private levels: Map<string, number> | null = null;

  celebrate({ world, hud, banners, announce }: EventStage): void {
    const first = this.levels === null;
    this.levels ??= new Map();
    for (const [id, value] of world.gatheringProficiency) {
      const before = this.levels.get(id) ?? 0;
      const level = Math.floor(value);
      this.levels.set(id, level);
      if (first || level <= before) continue;
      const skill = professionName(id) ?? id;
      const line = translate('hudChrome.crafting.skillUpToast', { skill, level });
      hud.log(line, 'var(--chat-celebration)');
      if (Math.floor(level / MILESTONE) === Math.floor(before / MILESTONE)) continue;
      const subtext = [translate('hudChrome.crafting.skillUpSubtext', { level })];
      banners.show(skill, { bannerClass: 'deed', variant: 'skill', subtext });
      announce(line);
      soundEffects.achievement();
    }
  }
}
