import { flag, number, oneOf } from '../world/checks';
import { command } from '../world/command';
import { partyAccept, partyDecline, partyInvite } from './invitations';
import { setLootMethod } from './lootMethod';
import { clearMarker, setMarker } from './markers';
import { partyKick, partyLeave, partyPromote } from './membership';
import { LOOT_THRESHOLDS, RAID_GROUPS } from './party';
import { convertPartyToRaid, convertRaidToParty, moveRaidMember } from './raid';
import { answerReadyCheck, startReadyCheck } from './readyCheck';

const ID = ['id', number] as const;
/** A group may have changed while the command was on its way, and that is nobody's fault. */
const QUIET = { quiet: true } as const;

export const groupCommands = {
  partyInvite: command([ID], partyInvite, QUIET),
  partyAccept: command([], partyAccept),
  partyDecline: command([], partyDecline, QUIET),
  partyKick: command([ID], partyKick, QUIET),
  partyLeave: command([], partyLeave, QUIET),
  partyPromote: command([ID], partyPromote, QUIET),
  convertPartyToRaid: command([], convertPartyToRaid),
  convertRaidToParty: command([], convertRaidToParty),
  moveRaidMember: command([ID, ['group', oneOf(RAID_GROUPS)]], moveRaidMember, QUIET),
  startReadyCheck: command([], startReadyCheck),
  answerReadyCheck: command([['ready', flag]], answerReadyCheck, QUIET),
  setLootMethod: command(
    [
      ['master', flag],
      ['looter', number],
      ['threshold', oneOf(LOOT_THRESHOLDS)],
    ],
    setLootMethod,
    QUIET,
  ),
  setMarker: command([ID, ['marker', number]], setMarker),
  clearMarker: command([ID], clearMarker),
};
