import '../../game/language/en/groupWindows';
import type { Id } from '../../game/content/shared/constants';
import { translate } from '../../game/language/translate';
import { PARTY_SIZE } from '../../game/sim/groups/party';
import type { PartyInfoView, PartyMemberView } from '../../game/sim/groups/partyView';
import type { Entity } from '../../game/sim/world/entity';
import { MovableFrame } from '../frames/movableFrame';
import type { HudServices } from '../hud/services';
import { append, byId, makeElement } from '../kit/elements';
import { uiIconHtml } from '../kit/uiIcons';
import { PartyBelowTargetPainter } from './belowTarget';
import { type MemberHandlers, PartyMemberFrame } from './memberFrame';
import './partyFrames.css';
import { isOutOfRange, type PartyFrameOptions, partyFrameOptions, partyMemberOrder } from './partyRows';

const PET_SEARCH_MS = 1000;
const NO_MEMBERS: readonly PartyMemberView[] = [];

/** The frames of a party or a raid. They are painted ten times a second; only what differs reaches the page. */
export class PartyFrames {
  readonly root = makeElement('div', { id: 'party-frames', role: 'group', 'data-covers-world': '' });
  private readonly collapse = append(this.root, 'button', 'party-collapse mm');
  private readonly rows = append(this.root, 'div', 'party-rows');
  /** By place; those past `shown` wait for the group to grow. */
  private readonly frames: PartyMemberFrame[] = [];
  private shown = 0;
  /** By the owner's id. */
  private readonly petIds = new Map<Id, Id>();
  private petSearchAt = 0;
  private readonly mover;
  private readonly partyBelowTargetPainter;
  private options: PartyFrameOptions;

  private readonly handlers: MemberHandlers = {
    onTarget: (id, name) => {
      const world = this.hud.world();
      if (this.mover.isUnlocked) return;
      if (world.entities.has(id)) world.targetEntity(id);
      else this.hud.showError(translate('hudChrome.party.outOfSight', { name }));
    },
    onContextMenu: (name, x, y) => this.hud.openUnitMenu({ name, x, y }),
  };

  constructor(private readonly hud: HudServices) {
    const { root, collapse } = this;
    byId('ui').prepend(root);
    collapse.innerHTML = uiIconHtml('friends');
    collapse.addEventListener('click', () => {
      collapse.setAttribute('aria-expanded', String(!root.classList.toggle('collapsed')));
    });
    this.partyBelowTargetPainter = new PartyBelowTargetPainter(hud, root);
    this.mover = new MovableFrame({
      frame: root,
      storageKey: 'qel_frame_party',
      unlockLabelKey: 'hudChrome.partyFrame.unlock',
      lockLabelKey: 'hudChrome.partyFrame.lock',
      fallbackSize: { width: 200, height: 200 },
      uiScale: () => hud.uiScale(),
      isMobileLayout: () => hud.isMobileLayout(),
    });
    this.options = partyFrameOptions(hud.settings.values);
    this.layOut();
    this.relocalize();
  }

  get hoveredId(): Id | null {
    return this.frames.find((frame) => frame.hoveredId !== null)?.hoveredId ?? null;
  }

  update(party: PartyInfoView | null, now: number): void {
    const { writer } = this.hud;
    const { player, entities } = this.hud.world();
    const { root, options, petIds } = this;
    const members = party ? partyMemberOrder(party, player.id, options) : NO_MEMBERS;
    writer.setDisplay(root, party ? 'block' : 'none');
    writer.toggleClass(root, 'shown', party !== null);
    this.showFrames(members.length);
    if (!party) return;

    const compact = options.presentation === 'raid' || (options.presentation === 'automatic' && party.raid);
    writer.toggleClass(root, 'party-style-raid', compact);
    if (now >= this.petSearchAt) this.findPets(entities, now);
    for (const [place, member] of members.entries()) {
      const state = {
        unit: entities.get(member.pid),
        pet: options.showPets ? entities.get(petIds.get(member.pid) ?? -1) : undefined,
        outOfRange: isOutOfRange(member, player.id, player.pos),
        leads: member.pid === party.leader,
        inRaid: party.raid,
        compact,
      };
      this.frames[place].paint(member, state, options);
    }
    this.arrange(members, compact, party.raid);
    this.partyBelowTargetPainter.update(members.length);
  }

  /** After the screen, its scale or a setting changed. */
  layOut(): void {
    const { values } = this.hud.settings;
    const { root } = this;
    this.options = partyFrameOptions(values);
    root.style.setProperty('--party-scale', String(values.partyFrameScale));
    root.style.setProperty('--party-width', `${values.partyFrameWidth}px`);
    root.style.setProperty('--party-height', `${values.partyFrameHeight}px`);
    root.style.setProperty('--party-spacing', `${values.partyFrameSpacing}px`);
    root.classList.toggle('with-trays', this.options.showAuras || this.options.showPets);
    this.mover.reapplyPosition();
    this.partyBelowTargetPainter.invalidate();
  }

  resetPosition(): void {
    this.mover.reset();
  }

  relocalize(): void {
    this.root.setAttribute('aria-label', translate('hudChrome.unitFrame.partyLabel'));
    this.collapse.setAttribute('aria-label', translate('hudChrome.party.collapse'));
    this.mover.relocalize();
    for (const frame of this.frames) frame.relocalize();
  }

  private showFrames(count: number): void {
    for (; this.shown < count; this.shown++) {
      this.frames[this.shown] ??= new PartyMemberFrame(this.hud, this.handlers);
      this.rows.append(this.frames[this.shown].root);
    }
    while (this.shown > count) this.frames[--this.shown].retire();
  }

  /** Whose pet a unit is, it says itself; guardians come and go too fast for a bar. */
  private findPets(entities: ReadonlyMap<Id, Entity>, now: number): void {
    const { petIds } = this;
    this.petSearchAt = now + PET_SEARCH_MS;
    petIds.clear();
    for (const unit of entities.values()) {
      const { kind, ownerId } = unit;
      if (kind === 'mob' && ownerId !== null && !unit.guardianState && !petIds.has(ownerId))
        petIds.set(ownerId, unit.id);
    }
  }

  /** Column after column. Compact frames take two by themselves, and then each raid group has its own. */
  private arrange(members: readonly PartyMemberView[], compact: boolean, raid: boolean): void {
    const { writer, settings } = this.hud;
    const asked = settings.get('partyFrameColumns');
    const touch = this.hud.isMobileLayout();
    const byGroup = compact && raid && this.options.sort === 'group' && asked <= 2 && !touch;
    const wide = Math.max(asked, compact ? Math.ceil(members.length / PARTY_SIZE) : 1);
    // Between one's own frame and the joystick there is room for two rows, of a raid for three.
    const columns = touch ? (members.length < PARTY_SIZE ? 2 : 3) : wide;
    const perColumn = Math.ceil(members.length / columns);
    let column = 0;
    let row = 0;
    for (const [place, { group }] of members.entries()) {
      const own = byGroup ? group - members[0].group : Math.floor(place / perColumn);
      row = own === column ? row + 1 : 1;
      column = own;
      writer.setStyleProp(this.frames[place].root, 'grid-area', `${row} / ${column + 1}`);
    }
  }
}
