// What the book of fixtures shows, as a plain record.

import { type SportRole, sportRoles } from '../../../game/content/abilities/sport';
import { isNation, type NationId, valeCupCrestIds } from '../../../game/content/contests/crests';
import { CUP_BRACKETS, type CupBracket, KEEPER_BRACKET } from '../../../game/content/contests/vcup';
import type { Id } from '../../../game/content/shared/constants';
import type { PartyInfoView } from '../../../game/sim/groups/partyView';
import type { ValeCupInfo } from '../../../game/sim/world/views';

export interface QueueChoice {
  info: ValeCupInfo | null;
  playerId: Id;
  party: Pick<PartyInfoView, 'leader' | 'members'> | null;
  selectedBracket: CupBracket;
  selectedNation: NationId | null;
  selectedRole: SportRole;
  practiceAvailable: boolean;
  enterAsGuild: boolean;
}

export const minutesAndSeconds = (seconds: number) => {
  const whole = Math.max(0, Math.floor(seconds));
  return { minutes: Math.floor(whole / 60), seconds: whole % 60 };
};

const isBracket = (size: number): size is CupBracket => CUP_BRACKETS.some((bracket) => bracket === size);

function bracketOf({ match, bracket }: ValeCupInfo, selected: CupBracket): CupBracket {
  const playing = match ? Math.max(match.teamA.length, match.teamB.length) : 0;
  if (isBracket(playing)) return playing;
  return bracket ?? selected;
}

function actionOf(choice: QueueChoice, info: ValeCupInfo, bracket: CupBracket, nation: NationId | null) {
  const { party, playerId } = choice;
  if (info.match) return { kind: 'in-match' } as const;
  if (info.deserterFor > 0) return { kind: 'deserter', seconds: Math.ceil(info.deserterFor) } as const;
  if (info.queued && info.bracket) {
    const queueSize = info.queueSizes[info.bracket] ?? 0;
    return { kind: 'queued', bracket: info.bracket, position: info.position, queueSize } as const;
  }
  const block = !nation
    ? ('nation' as const)
    : (party?.members.length ?? 1) > bracket
      ? ('party-size' as const)
      : party && party.leader !== playerId
        ? ('not-leader' as const)
        : null;
  return { kind: 'idle', queueDisabled: block !== null, block } as const;
}

export function valeCupQueueModel(choice: QueueChoice) {
  const { info, selectedNation, selectedRole, practiceAvailable, enterAsGuild, party } = choice;
  if (!info) return { kind: 'offline' } as const;
  const isBusy = info.match !== null || info.queued;
  const bracket = bracketOf(info, choice.selectedBracket);
  const nation = info.queued && info.nation && isNation(info.nation) ? info.nation : selectedNation;
  const role = isBusy ? info.role : selectedRole;
  const { live } = info;
  const view = {
    kind: 'live',
    bracket,
    /** The selections follow the queue or the match. */
    commitSelections: isBusy,
    canSwitchBracket: !isBusy,
    brackets: CUP_BRACKETS.map((size) => ({
      bracket: size,
      active: size === bracket,
      locked: isBusy && size !== bracket,
      waiting: info.queueSizes[size] ?? 0,
    })),
    nations: valeCupCrestIds.map((id) => ({ id, selected: id === nation, disabled: isBusy })),
    nation,
    roles: sportRoles.map((id) => ({ id, selected: id === role, disabled: info.match !== null })),
    role,
    smallBracketRoles: bracket < KEEPER_BRACKET,
    standing: info.standing,
    action: actionOf(choice, info, bracket, nation),
    live: live && {
      nationA: live.nationA,
      nationB: live.nationB,
      awayPalette: live.nationA === live.nationB,
      scoreA: live.scoreA,
      scoreB: live.scoreB,
      ...minutesAndSeconds(live.clock),
    },
    board: info.board,
    guildBoard: info.guildBoard,
    guildEntry: !isBusy && info.myGuild ? { guildName: info.myGuild, on: enterAsGuild } : null,
    guildStanding: info.guildStanding,
    practicing: info.practicing,
    practice: practiceAvailable && !isBusy,
  } as const;
  return { ...view, sig: JSON.stringify([view, live?.id, party?.leader, party?.members.length]) };
}

export type ValeCupQueueView = ReturnType<typeof valeCupQueueModel>;
