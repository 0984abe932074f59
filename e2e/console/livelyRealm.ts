// A realm on which something has happened, for whoever looks after it.
import { once } from 'node:events';
import { TOTP } from 'otpauth';
import { WebSocket } from 'ws';
import { WIRE_VERSION } from '../../src/game/session/version';
import type { TestCharacter, TestRealm } from '../../tools/realm/testRealm';
import { ownRealm } from '../realm';

export const STAFF = { username: 'Warden', password: 'wolves at the fence' };

/** A player without a page, who says what he is told to. */
export async function join(realm: TestRealm, character: TestCharacter) {
  // Replaces only the first `http`, so `https` becomes `wss` just as `http` becomes `ws`.
  const socket = new WebSocket(`${realm.url.replace('http', 'ws')}/ws`);
  await once(socket, 'open');
  const { token, characterId } = character;
  const hello = { t: 'hello', token, character: characterId, seed: 'console', profile: 'qel-classic', resume: false };
  socket.send(JSON.stringify({ ...hello, version: WIRE_VERSION }));
  // Resolves at the realm's first message, whatever it says; until then the caller can't make the
  // player talk.
  await once(socket, 'message');
  return { socket, say: (text: string) => socket.send(JSON.stringify({ cmd: 'chat', text })) };
}

export async function livelyRealm() {
  const realm = await ownRealm();
  const api = realm.client();
  await api.register(STAFF.username, STAFF.password, 'warden@example.org');
  const { secret } = await api.twoFactorSetup(STAFF.password);
  // A step is thirty seconds, the usual life of such a code: 0 gives the current one, 1 the one
  // after it. Callers get this function too, since signing in asks for another code.
  const codeAt = (steps: number) => new TOTP({ secret }).generate({ timestamp: Date.now() + steps * 30_000 });
  await api.twoFactorEnable(codeAt(0));
  const { accounts, chatFilter, observations } = realm.store;
  const staffId = accounts.byName(STAFF.username)?.id ?? 0;
  accounts.grant(staffId, 'admin');

  const names = ['Orla', 'Bran', 'Maren', 'Tilde', 'Gorm', 'Ysolde', 'Pim', 'Anselm'];
  const classes = ['mage', 'warrior', 'druid', 'priest', 'rogue', 'hunter', 'paladin', 'shaman'] as const;
  const characters = names.map((name, index) => {
    const character = realm.addCharacter(name, classes[index], { level: 3 + 2 * index });
    accounts.noteSignIn(character.accountId, `10.0.0.${Math.floor(index / 2) + 7}`);
    return character;
  });
  // The words have to be in the filter before Orla uses one of them at the end.
  chatFilter.add('stopped', 'grubber', 'grubber');
  chatFilter.add('masked', 'fudge', 'fudge');
  const [orla, bran] = characters;
  const report = { reporterCharacterId: bran.characterId, targetCharacterName: 'Orla', reason: 'harassment' };
  // Bran's token makes this client act for him, so the reports come from his account.
  const reporter = Object.assign(realm.client(), { token: bran.token });
  // The tags are there on purpose: the console's test expects to read them as plain text.
  await reporter.reportPlayer({ ...report, details: 'She follows me about and says <b>bad words</b>.' });
  await reporter.submitBugReport({
    description: 'The bridge has no floor.',
    screenshot: null,
    meta: { zone: 'eastbrook' },
  });
  const area = { id: 'eastbrook', kind: 'overworld', instanceId: '', slot: null };
  // Two reports fall into the same cell, `eastbrook,0,4`, and the third into `eastbrook,3,4`, at x
  // 30.
  for (const [outcome, at] of [
    ['completed', 0],
    ['completed', 0],
    ['cancelled', 3],
  ] as const)
    observations.noteUnstuck({
      accountId: orla.accountId,
      name: 'Orla',
      outcome,
      reason: '',
      area,
      cell: `eastbrook,${at},4`,
      place: { localX: 10 * at, localY: 2.5, localZ: 44, x: 10 * at, y: 2.5, z: 44 },
    });
  const people = [];
  // One after another and in order, so `people[n]` plays `characters[n]`. Ysolde, Pim and Anselm
  // stay away.
  for (const character of characters.slice(0, 5)) people.push(await join(realm, character));
  people[0].say('you grubber');
  return { realm, characters, people, staffId, codeAt };
}
