// "A group is ready", wherever the player is and whatever he has open.
import { soundEffects } from '../../../game/audio/soundEffects';
import { finderActivityOf, GROUP_ROLES } from '../../../game/content/instances/finderActivities';
import { textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { DungeonFinderInfo } from '../../../game/sim/finder/dungeonFinder';
import type { HudServices } from '../../hud/services';
import { byId, makeElement } from '../../kit/elements';
import { delegate, repaint } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { answerButtonsHtml, proposalTitleHtml, roleIconHtml, roleName, setTextIfChanged } from './words';

export function proposalRoleCounts(info: DungeonFinderInfo | null) {
  const proposal = info?.proposal;
  const activity = proposal && finderActivityOf(proposal.activityId);
  const composition = activity?.composition;
  if (!proposal || !composition) return null;
  const slots = GROUP_ROLES.map((role) => ({
    role,
    total: composition[role],
    accepted: Math.min(composition[role], proposal.acceptedByRole[role]),
    mine: role === proposal.role,
  }));
  const { id, myResponse, remaining } = proposal;
  return { activity, slots, myResponse, remaining, sig: JSON.stringify([id, myResponse, slots]) };
}

export class DungeonFinderProposalPopup {
  private readonly root = makeElement('div', {
    id: 'dfinder-proposal-popup',
    class: 'panel ridge',
    role: 'alert',
    'aria-live': 'assertive',
  });
  private lastSig = '';

  constructor(private readonly hud: HudServices) {
    delegate(this.root, 'click', '[data-dfp]', (button) => {
      hud.world().dungeonFinderRespond(button.dataset.dfp === 'accept');
      soundEffects.click();
      this.render();
    });
  }

  get isOpen(): boolean {
    return this.root.isConnected;
  }

  /** By the world's state alone, so that it is there again after a lost connection. */
  render(): void {
    const view = proposalRoleCounts(this.hud.world().dungeonFinderInfo);
    if (!view) {
      this.root.remove();
      this.lastSig = '';
      return;
    }
    if (!this.isOpen) {
      byId('prompt-stack').append(this.root);
      soundEffects.duelChallenge();
    }
    if (view.sig !== this.lastSig) this.paint(view);
    const seconds = String(view.remaining);
    setTextIfChanged(this.root.querySelector('[data-dfp-clock]'), translate('hudChrome.finder.remaining', { seconds }));
  }

  relocalize(): void {
    this.lastSig = '';
    this.render();
  }

  private paint({ activity, slots, myResponse, sig }: NonNullable<ReturnType<typeof proposalRoleCounts>>): void {
    this.lastSig = sig;
    const slotsHtml = slots.map(({ role, total, accepted, mine }) => {
      const label = textHtml('hudChrome.finder.slotState', { role: roleName(role), accepted, total });
      return `<div class="df-seat${mine ? ' mine' : ''}${accepted === total ? ' full' : ''}" role="img" title="${label}" aria-label="${label}">
        ${roleIconHtml(role)}${textHtml('hudChrome.finder.slots', { size: accepted, capacity: total })}</div>`;
    });
    repaint(
      this.root,
      `<div class="df-line df-head">${uiIconHtml('gate')}${proposalTitleHtml(activity)}</div>
      <div class="df-seats">${slotsHtml.join('')}</div>
      <div class="muted" role="timer" data-dfp-clock></div>
      ${answerButtonsHtml('dfp', myResponse === 'pending')}`,
    );
  }
}
