// What anybody may ask about the realm.
import * as v from 'valibot';
import type { NewsEntry, ProjectStats, RealmList, StatusAnswer } from '../../../src/game/session/api/records';
import releases from '../releases.json';
import { standInNames } from '../standIns/standIns';
import { openRoute, text } from './route';

const DEFAULT_RELEASES = 20;
/** Each open page sends one every 45 s, and a whole school may share an address. */
const PINGS_A_MINUTE = 120;

const shortText = v.pipe(text, v.maxLength(256));

export const realmRoutes = [
  openRoute(
    'GET status',
    null,
    ({ settings, realm, realms, money }): StatusAnswer => ({
      realm: realm.name,
      players_online: realms.at(realm.name)?.onlineCount ?? 0,
      players_cap: settings.cap,
      standIns: settings.standIns ? standInNames : [],
      tokenMint: money?.chain.mints.qel ?? null,
    }),
  ),

  openRoute('GET realms', null, ({ settings, store, account, realms }): RealmList => {
    const counts = new Map<string, number>();
    for (const { realm } of account ? store.characters.ofAccount(account.id) : [])
      counts.set(realm, (counts.get(realm) ?? 0) + 1);
    const listed = realms.names.map(({ name, profile }) => ({ name, url: '', type: 'Normal', profile }));
    return { current: settings.name, realms: listed, characters: Object.fromEntries(counts) };
  }),

  openRoute(
    'GET project-stats',
    null,
    ({ store }): ProjectStats => ({ characters_created: store.characters.everCreated() }),
  ),

  openRoute('GET releases', null, ({ query }): { releases: NewsEntry[] } => {
    const limit = Number(query.limit);
    return { releases: releases.slice(0, limit > 0 ? limit : DEFAULT_RELEASES) };
  }),

  openRoute(
    'POST site-presence',
    { visitorId: shortText, page: shortText },
    ({ body, openPages }) => void openPages.note(body.visitorId, body.page),
    { ownLimit: PINGS_A_MINUTE },
  ),
];
