import { GROUP_ROLES, LISTING_TAGS } from '../../content/instances/finderActivities';
import { flag, key, listOf, number, oneOf } from '../world/checks';
import { command } from '../world/command';
import { answerApplication, applyToListing, closeOwnListing, createListing, withdrawApplication } from './listings';
import { answerProposal, joinQueue, leaveQueue } from './queue';
import { setRoles } from './roles';

const ACCEPT = ['accept', flag] as const;

export const finderCommands = {
  dungeonFinderSetRoles: command([['roles', listOf(oneOf(GROUP_ROLES))]], setRoles),
  dungeonFinderQueueJoin: command([['activities', listOf(key)]], joinQueue),
  dungeonFinderQueueLeave: command([], leaveQueue),
  dungeonFinderRespond: command([ACCEPT], answerProposal),
  dungeonFinderListingCreate: command(
    [
      ['activity', key],
      ['tags', listOf(oneOf(LISTING_TAGS))],
    ],
    createListing,
  ),
  dungeonFinderListingClose: command([], closeOwnListing),
  dungeonFinderApply: command([['listing', number]], applyToListing),
  dungeonFinderApplyCancel: command([], withdrawApplication),
  dungeonFinderApplicationRespond: command([['id', number], ACCEPT], answerApplication),
};
