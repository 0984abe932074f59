// Discord and GitHub as pages of ours that believe whatever they are told. Nobody has to have an account there.

import { plainPage } from '../routes/plainPage';
import { openRoute, type Route } from '../routes/route';
import type { VisitedService } from '../routes/signingIn/outsideAccounts';
import type { Profile } from '../store/profiles';

const MAX_NAME_LENGTH = 32;
const MOST = 1_000_000;

interface Asked {
  name: VisitedService['name'];
  title: string;
  /** Beside a name, the one number that the game makes use of. */
  number: string;
  profileOf(name: string, amount: number): Partial<Profile>;
}

const FIELD =
  'box-sizing:border-box;width:100%;padding:10px;font:inherit;background:#221c15;color:inherit;border:1px solid #6b5a3c;border-radius:6px';
const BUTTON = `${FIELD};flex:1;cursor:pointer;background:#4a3a1e`;

function standIn({ name, title, number, profileOf }: Asked): { service: VisitedService; page: Route } {
  const page = openRoute(`GET stand-ins/${name}`, null, ({ query }) => {
    // Only what a state is made of, since it goes back into markup.
    const state = /^[0-9a-f]{64}$/.exec(query.state ?? '')?.[0] ?? '';
    return plainPage(
      200,
      `<form action="/api/auth/${name}/callback" style="display:grid;gap:16px;width:min(360px,90vw);text-align:left">
<h1 style="margin:0;font-size:24px">${title}, pretended</h1>
<p style="margin:0;font-size:16px">This realm doesn't speak to the real one. Be whoever you like.</p>
<input type="hidden" name="state" value="${state}">
<label style="display:grid;gap:6px">Name<input name="name" maxlength="${MAX_NAME_LENGTH}" autofocus autocomplete="off" style="${FIELD}"></label>
<label style="display:grid;gap:6px">${number}<input name="amount" type="number" min="0" max="${MOST}" value="0" style="${FIELD}"></label>
<span style="display:flex;gap:12px"><button style="${BUTTON}">Allow</button>
<button name="cancel" value="1" style="${BUTTON}">Cancel</button></span></form>`,
    );
  });
  const service: VisitedService = {
    name,
    pagePath: (state) => `/api/stand-ins/${name}?state=${state}`,
    accountIn({ name: typed = '', amount, cancel }) {
      const known = typed.replace(/\p{C}/gu, '').trim().slice(0, MAX_NAME_LENGTH);
      if (!known || cancel) return null;
      const whole = Math.min(MOST, Math.max(0, Math.floor(Number(amount)) || 0));
      return { subject: `stand-in:${known.toLowerCase()}`, name: known, profile: profileOf(known, whole) };
    },
  };
  return { service, page };
}

export const discord = standIn({
  name: 'discord',
  title: 'Discord',
  number: 'Community points',
  profileOf: (discordName, points) => ({ discordName, discordJoined: Date.now(), points, lifetimePoints: points }),
});

export const github = standIn({
  name: 'github',
  title: 'GitHub',
  number: 'Merged pull requests',
  profileOf: (githubLogin, mergedPrs) => ({ githubLogin, mergedPrs }),
});
