import { zoneAt } from '../../../game/content/activeWorld';
import { isInJail } from '../../../game/content/instances/jail';
import { isInstanceSpace } from '../../../game/content/instances/space';
import { zoneQuests } from '../../../game/content/zones/allQuests';
import { contentText } from '../../../game/language/contentText';
import { translate } from '../../../game/language/translate';
import { levelsText } from '../../map/levelsText';
import type { HudOverlay, HudServices } from '../services';

/** Names the land that the player walks into. */
export class ZoneHerald implements HudOverlay {
  private lastZoneId = '';
  private readonly welcomed = new Set<string>();
  /** A land greets in the player's language, which comes after the first step. */
  private canGreet = false;
  private greetingZoneId = '';

  constructor(private readonly hud: HudServices) {}

  everyTenth(): void {
    const { player, time, questLog, questsDone } = this.hud.world();
    // A dungeon greets by its own words.
    if (isInstanceSpace(player.pos.x) || isInJail(player.pos.x, player.pos.z)) return;
    const zone = zoneAt(player.pos.x, player.pos.z);
    // Until the world runs the loading screen stands before it, and nobody would read the name.
    if (zone.id === this.lastZoneId || time === 0) return;
    this.lastZoneId = zone.id;
    const name = contentText({ kind: 'zone', id: zone.id, field: 'name' });
    this.hud.showBanner(name, [levelsText(zone)]);
    this.hud.log(translate('hud.zone.entered', { name }));
    // The greeting sends him to somebody, from whom he may have his errand already.
    const errands = zone.welcomeQuestId ? [zone.welcomeQuestId] : Object.keys(zoneQuests[zone.id]?.quests ?? {});
    const hasBegun = errands.some((id) => questLog.has(id) || questsDone.has(id));
    const isNew = !this.welcomed.has(zone.id) && !hasBegun;
    this.welcomed.add(zone.id);
    this.greetingZoneId = isNew && zone.welcome ? zone.id : '';
    this.greet();
  }

  /** Not whenever the words change: they do for thumbs, too, before the first step. */
  allowGreeting(): void {
    this.canGreet = true;
    this.greet();
  }

  private greet(): void {
    if (!this.canGreet || !this.greetingZoneId) return;
    this.hud.log(contentText({ kind: 'zone', id: this.greetingZoneId, field: 'welcome' }));
    this.greetingZoneId = '';
  }
}
