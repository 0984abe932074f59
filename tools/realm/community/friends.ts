// Friendships, which take two; and ignoring and blocking, which take one.
import type { Person } from '../store/people';
import type { Hall } from './hall';
import type { Resident } from './resident';

const MOST_FRIENDS = 100;
const MOST_REQUESTS = 50;
const MOST_SHUNNED = 100;

export type ShunList = 'ignored' | 'blocked';

export function friendAdd(hall: Hall, asker: Resident, name: string): boolean {
  const { people } = hall.store;
  const other = hall.other(asker, name);
  if (!other) return false;
  const player = other.name;
  if (asker.friendIds.has(other.id)) return hall.refuse(asker, 'alreadyFriends', { player });
  if (people.has(asker.id, 'blocked', other.id)) return hall.refuse(asker, 'unblockFirst', { player });
  if (people.has(asker.id, 'request', other.id)) return befriend(hall, asker, other);
  if (asker.friendIds.size >= MOST_FRIENDS) return hall.refuse(asker, 'friendsFull');

  if (hall.requests.refusal(asker.id, other.id)) return hall.refuse(asker, 'tooHasty');

  hall.requests.knock(asker.id, other.id);
  // Asking twice is answered like asking once, and so like asking somebody by whom one is blocked.
  const comesToNothing = people.has(other.id, 'request', asker.id) || people.has(other.id, 'blocked', asker.id);
  if (!comesToNothing) {
    if (people.count(other.id, 'request') >= MOST_REQUESTS) return hall.refuse(asker, 'requestsFull', { player });
    people.tie(other.id, 'request', asker.id);
    hall.tellLists(other.id);
    hall.say(hall.residents.get(other.id), 'requestReceived', { player: asker.record.name });
  }
  return hall.say(asker, 'requestSent', { player });
}

/** On entering: nothing else would send him to the window in which they wait. */
export function recallRequests(hall: Hall, resident: Resident): void {
  const names = hall.store.people.tiedTo(resident.id, 'request').map(({ name }) => name);
  if (names.length > 0) hall.say(resident, 'requestsWaiting', { text: names.join(', ') });
}

export function friendAccept(hall: Hall, asker: Resident, name: string): boolean {
  const other = hall.other(asker, name);
  if (!other) return false;
  if (!hall.store.people.has(asker.id, 'request', other.id))
    return hall.refuse(asker, 'noRequest', { player: other.name });
  return befriend(hall, asker, other);
}

function befriend(hall: Hall, asker: Resident, { id, name: player }: Person): boolean {
  const { people } = hall.store;
  if (asker.friendIds.size >= MOST_FRIENDS) return hall.refuse(asker, 'friendsFull');
  if (people.count(id, 'friend') >= MOST_FRIENDS) return hall.refuse(asker, 'theirFriendsFull', { player });
  people.befriend(asker.id, id);
  hall.requests.accept(id, asker.id);
  hall.tellLists(asker.id, id);
  hall.say(hall.residents.get(id), 'nowFriends', { player: asker.record.name });
  return hall.say(asker, 'nowFriends', { player });
}

export function friendDecline(hall: Hall, asker: Resident, name: string): boolean {
  const other = hall.other(asker, name);
  if (!other) return false;
  const player = other.name;
  if (!hall.store.people.untie(asker.id, 'request', other.id)) return hall.refuse(asker, 'noRequest', { player });
  hall.tellLists(asker.id);
  return hall.say(asker, 'requestDeclined', { player });
}

export function friendRemove(hall: Hall, asker: Resident, name: string): boolean {
  const other = hall.other(asker, name);
  if (!other) return false;
  if (!asker.friendIds.has(other.id)) return hall.refuse(asker, 'notFriends', { player: other.name });
  hall.store.people.estrange(asker.id, other.id);
  hall.tellLists(asker.id, other.id);
  return hall.say(asker, 'friendRemoved', { player: other.name });
}

export function shun(hall: Hall, asker: Resident, list: ShunList, name: string): boolean {
  const { db, people } = hall.store;
  const other = hall.other(asker, name);
  if (!other) return false;
  const player = other.name;
  if (people.has(asker.id, list, other.id)) return hall.refuse(asker, `${list}Already`, { player });
  if (people.count(asker.id, list) >= MOST_SHUNNED) return hall.refuse(asker, `${list}Full`);
  db.transaction(() => {
    people.tie(asker.id, list, other.id);
    if (list === 'blocked') people.estrange(asker.id, other.id);
  });
  hall.tellLists(asker.id, other.id);
  return hall.say(asker, `${list}Added`, { player });
}

export function stopShunning(hall: Hall, asker: Resident, list: ShunList, name: string): boolean {
  const other = hall.other(asker, name);
  if (!other) return false;
  const player = other.name;
  if (!hall.store.people.untie(asker.id, list, other.id)) return hall.refuse(asker, `${list}Not`, { player });
  hall.tellLists(asker.id);
  return hall.say(asker, `${list}Removed`, { player });
}

export function listShunned(hall: Hall, asker: Resident, list: ShunList): boolean {
  const names = hall.store.people.tiedTo(asker.id, list).map(({ name }) => name);
  return hall.say(asker, names.length > 0 ? `${list}List` : `${list}None`, { text: names.join(', ') });
}
