import { soundEffects } from '../../game/audio/soundEffects';
import { LOG_COLORS } from '../../game/content/shared/colors';
import { escapeHtml, textHtml } from '../../game/language/format';
import { type TextKey, translate } from '../../game/language/translate';
import type { Reactions } from '../hud/events/reaction';

/** Markup for a prompt: the text, with the names in it bold. */
export function withBoldNames(key: TextKey, names: Record<string, string>): string {
  return textHtml(key).replace(/\{(\w+)\}/g, (_, slot) => `<b>${escapeHtml(names[slot] ?? '')}</b>`);
}

export const communityReactions = {
  // Read from the world's state.
  socialNews() {},
  guildInvite({ fromName, guildName }, { hud, world }) {
    const question = withBoldNames('hud.prompts.guildInvite', { name: fromName, guild: `<${guildName}>` });
    soundEffects.invitePrompt();
    hud.showPrompt(
      question,
      translate('hud.prompts.joinGuild'),
      () => world.guildAccept(),
      () => world.guildDecline(),
    );
  },
  calendarResult({ code }, { hud }) {
    const text = translate(`hudChrome.calendar.result.${code}`);
    if (code === 'created' || code === 'removed') hud.log(text, LOG_COLORS.guild);
    else hud.showError(text);
  },
} satisfies Partial<Reactions>;
