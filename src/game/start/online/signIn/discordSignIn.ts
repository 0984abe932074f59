import { byId } from '../../../../ui/kit/elements';
import { api } from '../api';
import { onClick } from '../forms';

/** The button shows only where the realm answers for Discord. */
export async function offerDiscordSignIn(): Promise<void> {
  if (!(await api.standIns()).includes('discord')) return;
  onClick('btn-login-discord', async () => (await import('../links/discordLink')).startDiscordOAuth('login'));
  byId('btn-login-discord').hidden = byId('auth-or-divider').hidden = false;
}
