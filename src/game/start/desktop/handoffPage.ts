// The page at /desktop-login: the usual way to sign in, and then one click that takes the player back to the desktop app.
import '../../language/en/desktop';
import { byId } from '../../../ui/kit/elements';
import { markText } from '../../language/page';
import { translate } from '../../language/translate';
import { api } from '../online/api';
import { MessageLine, onClick } from '../online/forms';
import { button, messageLine, mountPanel, text } from '../online/markup';
import { forgetAccount } from '../online/signedIn';
import { openLogin } from '../online/signIn/loginPanel';
import { showStartPanel } from '../screens/panels';

const DEEP_LINK = 'ostravel://desktop-login';

const MARKUP = `<section id="handoff-panel" class="start-panel auth-panel panel" hidden>
  ${text('h2', 'desktop.handoff.title', 'class="auth-title"')}
  <div class="auth-body">
    ${text('p', 'desktop.handoff.body', 'id="handoff-body" class="auth-hint"')}
    <button type="button" id="btn-handoff" class="btn btn-primary"></button>
    ${text('a', 'desktop.handoff.again', 'id="handoff-again" class="link" hidden')}
    ${messageLine('id="handoff-error"')}
  </div>
  <p class="auth-links">${button('desktop.handoff.other', 'id="btn-handoff-other"', 'link')}</p>
</section>`;

const line = new MessageLine('handoff-error');

function mount(): void {
  mountPanel(MARKUP);
  // Only a click may do it: any page can bring a player here.
  onClick('btn-handoff', async () => {
    try {
      const link = `${DEEP_LINK}?${new URLSearchParams({ code: await api.desktopLoginCode() })}`;
      const again = byId<HTMLAnchorElement>('handoff-again');
      again.href = link;
      again.hidden = false;
      markText(byId('handoff-body'), 'desktop.handoff.sent');
      location.href = link;
    } catch (error) {
      line.fail(error);
    }
  });
  onClick('btn-handoff-other', () => {
    void api.logout();
    forgetAccount();
    openLogin();
  });
}

export function openHandoff(): void {
  if (!document.getElementById('handoff-panel')) mount();
  byId('btn-handoff').textContent = translate('desktop.handoff.continue', { name: api.username });
  showStartPanel('#handoff-panel', byId('btn-handoff'));
}
