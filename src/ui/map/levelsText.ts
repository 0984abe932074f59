import type { ZoneDef } from '../../game/content/zones/zoneDef';
import { translate } from '../../game/language/translate';

export function levelsText({ levelRange: [from, to] }: ZoneDef): string {
  return from === to
    ? translate('hudChrome.continentMap.level', { level: to })
    : translate('hud.zone.levels', { from, to });
}
