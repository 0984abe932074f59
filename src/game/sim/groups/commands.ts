import { ITEM_QUALITIES } from '../../content/items/item';
import { flag, key, listOf, number, oneOf } from '../world/checks';
import { closed } from '../world/command';

const ID = ['id', number] as const;
const ACCEPT = ['accept', flag] as const;

export const groupCommands = {
  partyInvite: closed('invitations', [ID]),
  partyAccept: closed('invitations', []),
  partyDecline: closed('invitations', []),

  partyKick: closed('party', [ID]),
  partyLeave: closed('party', []),
  partyPromote: closed('party', [ID]),
  convertPartyToRaid: closed('party', []),
  convertRaidToParty: closed('party', []),
  moveRaidMember: closed('party', [ID, ['group', oneOf([1, 2])]]),
  startReadyCheck: closed('party', []),
  answerReadyCheck: closed('party', [['ready', flag]]),
  setLootMethod: closed('party', [
    ['master', flag],
    ['looter', number],
    ['threshold', oneOf(ITEM_QUALITIES)],
  ]),
  setMarker: closed('party', [ID, ['marker', number]]),
  clearMarker: closed('party', [ID]),

  dungeonFinderQueueJoin: closed('dungeonFinder', [['activities', listOf(key)]]),
  dungeonFinderQueueLeave: closed('dungeonFinder', []),
  dungeonFinderSetRoles: closed('dungeonFinder', [['roles', listOf(oneOf(['tank', 'healer', 'dps']))]]),
  dungeonFinderRespond: closed('dungeonFinder', [ACCEPT]),
  dungeonFinderListingCreate: closed('dungeonFinder', [
    ['activity', key],
    ['tags', listOf(key)],
  ]),
  dungeonFinderListingClose: closed('dungeonFinder', []),
  dungeonFinderApply: closed('dungeonFinder', [['listing', number]]),
  dungeonFinderApplyCancel: closed('dungeonFinder', []),
  dungeonFinderApplicationRespond: closed('dungeonFinder', [ID, ACCEPT]),
};
