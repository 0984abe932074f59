import { borderPaletteOf } from '../../game/content/community/borders';
import type { Id } from '../../game/content/shared/constants';
import { titleName } from '../../game/language/communityText';
import { translate } from '../../game/language/translate';
import { isFoe } from '../../game/sim/pvp/opponents';
import type { Entity } from '../../game/sim/world/entity';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId, onActivateKey, within } from '../kit/elements';
import { PooledAuraIcons } from './auraIcons';
import { CastBarPainter, restingLabelKey } from './castBarPainter';
import { petMenuItems, petOfPlayer } from './petMenu';
import './frames.css';
import { MovableFrame } from './movableFrame';
import { PortraitDrawer } from './portraitDrawer';
import { UnitFramePainter, UnitFrameView, updateUnitFrameView } from './unitFrame';
import { threatColor } from './unitWords';

const LOW_HEALTH = 0.3;

class Frame {
  readonly root;
  readonly view = new UnitFrameView();
  readonly title;
  readonly face;
  private readonly painter;
  unit: Entity | undefined;
  /** Whose face was last asked for. */
  faceOf: Entity | undefined;

  constructor(
    private readonly hud: HudServices,
    id: string,
    shownDisplay?: string,
  ) {
    this.root = byId(id);
    this.title = this.root.querySelector<HTMLElement>('.uf-title');
    this.face = within(this.root, 'canvas') as HTMLCanvasElement;
    this.painter = new UnitFramePainter(hud.writer, this.root, shownDisplay);
    this.view.tellsShield = this.root.querySelector('.bar-absorb') !== null;
  }

  show(unit: Entity | undefined): void {
    this.unit = unit;
    this.painter.paint(updateUnitFrameView(this.view, unit, unit && this.hud.picture.shownHealth(unit)));
  }
}

/** What I am, what I do, to whom: the frames of player, target and pet with their cast bars and effects. */
export class UnitFrames implements HudOverlay {
  private hovered: Frame | null = null;
  readonly castBar;
  private readonly player;
  private readonly target;
  private readonly targetOfTarget;
  private readonly pet;
  private readonly targetCastBar;
  private readonly buffs;
  private readonly debuffs;
  private readonly targetAuras;
  private readonly portraits;
  private readonly movers;
  private readonly all;
  private readonly auraBars = byId('aura-bars');
  private readonly restSign = byId('pf-rest');
  private readonly combo = byId('tf-combo');
  private readonly pips = [...this.combo.children];

  constructor(private readonly hud: HudServices) {
    this.player = new Frame(hud, 'player-frame');
    this.target = new Frame(hud, 'target-frame');
    this.targetOfTarget = new Frame(hud, 'totarget-frame', 'flex');
    this.pet = new Frame(hud, 'pet-frame', 'flex');
    this.castBar = new CastBarPainter(hud.writer, byId('castbar'));
    this.targetCastBar = new CastBarPainter(hud.writer, byId('tf-castbar'));
    this.buffs = new PooledAuraIcons(hud, byId('buff-bar'), 'buffs');
    this.debuffs = new PooledAuraIcons(hud, byId('debuff-bar'), 'debuffs');
    this.targetAuras = new PooledAuraIcons(hud, byId('tf-debuffs'), 'all');
    this.portraits = new PortraitDrawer(hud);
    this.movers = { player: this.makeMovable('player'), target: this.makeMovable('target') };
    this.all = [this.player, this.target, this.targetOfTarget, this.pet];
    for (const frame of this.all) this.wire(frame);
  }

  /** The unit whose frame the pointer is over: a heal may go there without changing the target. */
  get hoveredId(): Id | null {
    return this.hovered?.unit?.id ?? null;
  }

  everyFrame(now: number): void {
    const world = this.hud.world();
    const { player } = world;
    const { values } = this.hud.settings;
    const target = this.targetOf(player);
    const switched = target !== this.target.unit;
    this.player.show(player);
    this.target.show(target);
    this.targetOfTarget.show(target && !target.dead && values.showTargetOfTarget ? this.targetOf(target) : undefined);
    this.pet.show(values.showPetFrame ? petOfPlayer(world) : undefined);
    this.castBar.paint(player, now);
    this.targetCastBar.paint(target === player ? undefined : target, now);
    if (switched) this.paintTargetDetails();
    for (const frame of this.all) if (frame.unit !== frame.faceOf) this.paintFace(frame);
  }

  everyTenth(): void {
    const { writer } = this.hud;
    const { player } = this.hud.world();
    this.buffs.paint(player.auras);
    this.debuffs.paint(player.auras);
    const resting = restingLabelKey(player);
    writer.setText(this.restSign, resting ? translate(resting) : '');
    writer.toggleClass(this.player.root, 'in-combat', player.inCombat);
    this.paintHonours(this.player);
    writer.toggleClass(this.player.root, 'low-health', !player.dead && player.hp < player.maxHp * LOW_HEALTH);
    this.paintTargetDetails();
  }

  everyQuarter(): void {
    for (const frame of this.all) this.paintFace(frame);
  }

  /** After the screen, its scale or a setting changed. */
  layOut(): void {
    this.movers.player.reapplyPosition();
    this.movers.target.reapplyPosition();
  }

  reset(): void {
    this.movers.player.reset();
    this.movers.target.reset();
  }

  relocalize(): void {
    this.movers.player.relocalize();
    this.movers.target.relocalize();
    for (const frame of [this.target, this.targetOfTarget]) frame.view.unitId = 0;
    for (const bar of [this.castBar, this.targetCastBar]) bar.relocalize();
  }

  private paintFace(frame: Frame): void {
    frame.faceOf = frame.unit;
    if (frame.unit) this.portraits.draw(frame.face, frame.unit);
  }

  private paintHonours({ root, title, unit }: Frame): void {
    const { writer } = this.hud;
    if (title) writer.setText(title, titleName(unit?.title));
    const palette = borderPaletteOf(unit?.border ?? null);
    writer.setAttr(root, 'data-border', palette && (unit?.border ?? null));
    writer.setStyleProp(root, '--border-accent-frame', palette?.frame ?? '');
    writer.setStyleProp(root, '--border-accent-edge', palette?.edge ?? '');
    writer.setStyleProp(root, '--border-accent-glow', palette?.glow ?? '');
  }

  private targetOf(unit: Entity): Entity | undefined {
    const id = unit.kind === 'mob' ? unit.aggroTargetId : unit.targetId;
    return id === null ? undefined : this.hud.world().entities.get(id);
  }

  private paintTargetDetails(): void {
    const { unit, root } = this.target;
    if (!unit) return;
    const world = this.hud.world();
    const { writer } = this.hud;
    const { comboPoints, resourceType } = world.player;
    this.paintHonours(this.target);
    const hostile = isFoe(world, unit);
    writer.toggleClass(root, 'hostile', hostile);
    writer.toggleClass(root, 'elite', Boolean(unit.mobElite || unit.mobBoss));
    writer.setStyleProp(root, '--level-color', hostile ? threatColor(unit, world) : '');
    writer.setDisplay(this.combo, hostile && (comboPoints > 0 || resourceType === 'energy') ? 'flex' : 'none');
    for (const [index, pip] of this.pips.entries()) writer.toggleClass(pip, 'lit', index < comboPoints);
    this.targetAuras.paint(unit.auras);
  }

  private makeMovable(name: 'player' | 'target'): MovableFrame {
    return new MovableFrame({
      frame: this[name].root,
      storageKey: `qel_frame_${name}`,
      unlockLabelKey: `hudChrome.${name}Frame.unlock`,
      lockLabelKey: `hudChrome.${name}Frame.lock`,
      fallbackSize: { width: 292, height: 72 },
      uiScale: () => this.hud.uiScale(),
      isMobileLayout: () => this.hud.isMobileLayout(),
      onPositioned: () => this.applyAuraAnchor(),
    });
  }

  private applyAuraAnchor(): void {
    const onFrame = this.hud.settings.get('aurasOnPlayerFrame') && this.movers.player.isDetached;
    document.body.classList.toggle('auras-on-frame', onFrame);
    const parent = onFrame ? this.player.root : byId('ui');
    if (this.auraBars.parentElement !== parent) parent.append(this.auraBars);
  }

  private wire(frame: Frame): void {
    const { root } = frame;
    const select = () => frame.unit && this.hud.world().targetEntity(frame.unit.id);
    const isOnFrameItself = (event: Event) => !(event.target as Element).closest('button, .aura');
    root.addEventListener('click', (event) => {
      if (!isOnFrameItself(event) || root.classList.contains('tf-unlocked')) return;
      select();
      // Nothing else tells thumbs that a friend has a menu, and the target is selected already.
      const { unit } = frame;
      const isFriend = frame === this.target && unit?.kind === 'player' && !isFoe(this.hud.world(), unit);
      if (isFriend && this.hud.isMobileLayout()) this.openMenu(frame, event.clientX, event.clientY);
    });
    // The target is selected already, and not every keyboard has a key for menus.
    onActivateKey(root, () => {
      const { left, top } = root.getBoundingClientRect();
      if (frame === this.target) this.openMenu(frame, left, top);
      else select();
    });
    root.addEventListener('pointerenter', () => {
      this.hovered = frame;
    });
    root.addEventListener('pointerleave', () => {
      this.hovered = null;
    });
    root.addEventListener('contextmenu', (event) => {
      event.preventDefault();
      if (isOnFrameItself(event)) this.openMenu(frame, event.clientX, event.clientY);
    });
  }

  private openMenu(frame: Frame, x: number, y: number): void {
    const pet = petOfPlayer(this.hud.world());
    if (pet && frame.unit === pet) {
      this.hud.openMenu(pet.name, petMenuItems(this.hud, pet), x, y);
      return;
    }
    // For thumbs each frame has its place.
    const button = this.hud.isMobileLayout() ? null : frame.root.querySelector<HTMLElement>('.tf-move-btn');
    if (!frame.unit) return;
    const more = button
      ? [
          { label: button.title, run: () => button.click() },
          { label: translate('hudChrome.frames.reset'), run: () => this.hud.resetUnitFrames() },
        ]
      : [];
    this.hud.openUnitMenu({ name: frame.view.name, unit: frame.unit, x, y, more });
  }
}
