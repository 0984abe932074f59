import { abilityDefs } from '../content/abilities/abilityDefs';
import { own } from '../content/shared/records';
import { CHANNEL_CASTS, type MobTemplate } from '../content/zones/mob';
import { contentText } from './contentText';
import { translateOptional } from './translate';
import { localizeSimLabel } from './worldText';

/**
 * What a cast bar says, wherever it is shown. `node`: what is being gathered. Things that are handled like a vein say in
 * it what is done with them: "kal7-object:examining:812".
 */
export function castLabelFor(kind: string, template?: MobTemplate, node = ''): string {
  const { bigCast, breathCone, deathZoneCast, deathZoneStrike, infernoChannel, channelHeal } = template ?? {};
  const mechanic = [
    { ...bigCast },
    { ...breathCone },
    { ...deathZoneCast },
    { ...deathZoneStrike },
    { ...infernoChannel, castId: CHANNEL_CASTS.infernoChannel },
    { ...channelHeal, castId: CHANNEL_CASTS.channelHeal },
  ].find((block) => block.castId === kind);
  if (mechanic?.name) return localizeSimLabel(mechanic.name);
  const deed = node.split(':').at(-2);
  const label = (deed && translateOptional(`abilityUi.cast.${deed}`)) || translateOptional(`abilityUi.cast.${kind}`);
  if (label) return label;
  if (own(abilityDefs, kind)) return contentText({ kind: 'ability', id: kind, field: 'name' });
  // What a creature casts has no row of its own: its id is its name.
  return localizeSimLabel(kind.replaceAll('_', ' ').replace(/\b[a-z]/g, (letter) => letter.toUpperCase()));
}
