import { type NationId, valeCupCrestById } from '../../game/content/contests/crests';
import { cssColor } from '../../game/content/shared/colors';
import { escapeHtml, textHtml } from '../../game/language/format';
import { EMBLEM_BOX, emblemPath } from '../../icons/emblems/nationEmblems';
import './cupFlag.css';

/** A nation's banner; nothing for an unknown one. Away, its colours change places. */
export function valeCupFlagHtml(nation: string, { away = false, extra = '' } = {}): string {
  const crest = valeCupCrestById(nation);
  if (!crest) return '';
  const [field, accent] = away ? [crest.secondary, crest.primary] : [crest.primary, crest.secondary];
  const colours = `--vcup-field:${cssColor(field)};--vcup-accent:${cssColor(accent)}`;
  return `<span class="vcup-flag ${escapeHtml(extra)}" style="${colours}" aria-hidden="true"><svg viewBox="0 0 ${EMBLEM_BOX} ${EMBLEM_BOX}"><path d="${emblemPath(crest.emblem)}"/></svg></span>`;
}

export const nationHtml = (nation: NationId): string => textHtml(`hudChrome.vcup.nation.${nation}`);
