import '../../game/language/en/touchControls';
import { dropEchoes } from '../../game/input/touch/tapBinders';
import type { TouchControls } from '../../game/input/touch/touchControls';
import { setHandsInUse, translate } from '../../game/language/translate';
import { SETTINGS_CHANGE_EVENT } from '../../game/settings/settings';
import type { HudController } from '../hud/hudController';
import type { BarAction, HudOverlay } from '../hud/services';
import { byId } from '../kit/elements';
import { ChromeFade } from './chromeFade';
import { TouchItemDrag } from './itemDragging';
import { applyMobileHudLayout } from './mobileHudLayout';
import { MobileActionRing } from './ring/actionRing';
import { ConsumableSeat } from './ring/consumableSeat';
import { StanceRadial } from './ring/stanceRadial';
import { makeRoomForKeyboard } from './screenKeyboard';
import { FadingLineFeed } from './strips/fadingLineFeed';
import { MobileMenuStrip } from './strips/menuStrip';
import { MobileQuestStrip } from './strips/questStrip';
import { TouchPresses } from './touchPresses';
import './touch.css';
import './touchControls.css';
import './touchWindows.css';

export { buildTouchPage } from './markup';

export interface TouchHost {
  controls: TouchControls;
  /** Does what a key's action does. */
  act(action: string): void;
  jump(): void;
  nextTarget(): void;
  attackNearest(): void;
  /** Turns on the nearest enemy if the action needs one and none is chosen. */
  autoTarget(action: BarAction): void;
}

const ACTIONS = {
  'mobile-menu-mount': 'mount',
  'mobile-menu-map': 'map',
  'mobile-menu-bags': 'bags',
  'mobile-social': 'social',
  'mobile-quest': 'questlog',
  'mobile-menu-char': 'char',
  'mobile-menu-spellbook': 'spellbook',
  'mobile-menu': 'options',
  'mobile-more': 'moreDrawer',
  'mobile-interact': 'interact',
};

/** The whole HUD for thumbs. Fetched when it is first wanted, and idle while the player has a mouse in hand. */
export class TouchLayer implements HudOverlay {
  private readonly ring;
  private readonly stances;
  private readonly seat;
  private readonly menu;
  private readonly quests;
  private readonly drag;
  private readonly fade;
  private readonly feed = new FadingLineFeed(byId('mobile-line-feed'));
  private readonly deathPanel = byId('death-panel');
  private hadFallen = false;
  private isOn = false;

  constructor(
    private readonly hud: HudController,
    private readonly host: TouchHost,
  ) {
    this.ring = new MobileActionRing({
      hud,
      attackNearest: () => host.attackNearest(),
      autoTarget: (action) => host.autoTarget(action),
    });
    this.stances = new StanceRadial(hud);
    this.seat = new ConsumableSeat(hud);
    this.menu = new MobileMenuStrip(hud);
    this.quests = new MobileQuestStrip(hud);
    this.drag = new TouchItemDrag(hud);
    this.fade = new ChromeFade(hud);
    new TouchPresses(hud);
    makeRoomForKeyboard();
    dropEchoes(byId('mobile-controls'));
    this.bindButtons();
    this.relocalize();
    for (const type of ['resize', SETTINGS_CHANGE_EVENT]) addEventListener(type, () => this.applyLayout());
    for (const type of ['blur', 'orientationchange', 'pagehide']) addEventListener(type, () => this.letGo());
    document.addEventListener('visibilitychange', () => document.hidden && this.letGo());
  }

  setActive(on: boolean): void {
    if (on === this.isOn) return;
    this.isOn = on;
    this.letGo();
    this.fade.wake();
    this.host.controls.setActive(on);
    this.hud.showProgressIn(on ? (text) => this.feed.show(text) : null);
    setHandsInUse(on ? 'touch' : 'keys');
    this.hud.bindings.areOutOfReach = on;
    if (on) this.reachRewards();
    if (on) this.hud.chat.closeInput();
    else this.hud.loadedWindow('moreDrawer')?.close();
    this.applyLayout();
    this.hud.layOut();
    this.hud.relocalize();
  }

  everyFrame(now: number): void {
    if (!this.isOn) return;
    this.ring.everyFrame();
    this.seat.everyFrame(now);
  }

  everyTenth(now: number): void {
    if (!this.isOn) return;
    this.host.controls.followRun();
    this.stances.everyTenth();
    this.seat.everyTenth();
    this.quests.everyTenth(now);
    this.fade.everyTenth(now, this.isMenuOpen);
    this.showDeath();
    this.hud.writer.toggleClass(document.body, 'mobile-chat-open', this.hud.chat.isInputOpen);
  }

  everyQuarter(): void {
    if (!this.isOn) return;
    applyMobileHudLayout();
    this.ring.everyQuarter();
  }

  relocalize(): void {
    for (const piece of [this.ring, this.stances, this.seat, this.quests]) piece.relocalize();
    for (const name of ['jump', 'interact', 'target'] as const)
      byId(`mobile-${name}`).setAttribute('aria-label', translate(`hudChrome.mobile.${name}`));
    byId('mobile-drop-world').textContent = translate('hudChrome.mobile.dropToDestroy');
  }

  /** Escape, or a pad's way back. */
  dismiss(): boolean {
    const wasOpen = this.isMenuOpen;
    this.letGo();
    return wasOpen;
  }

  /** Windows hide the whole picture here, and so hid from one that he had died in it. */
  private showDeath(): void {
    const hasFallen = !this.deathPanel.hidden;
    if (hasFallen && !this.hadFallen) this.hud.closeOtherWindows();
    this.hadFallen = hasFallen;
  }

  private get isMenuOpen(): boolean {
    return [this.menu, this.seat, this.ring, this.stances].some(({ gesture }) => gesture.isOpen);
  }

  /** In the phone's own app, with a wallet in it, the rewards lie among the controls. */
  private reachRewards(): void {
    const chest = document.querySelector('#mobile-daily-rewards');
    if (chest && document.body.classList.contains('seeker-wallet-enabled'))
      byId('mobile-combat-controls').append(chest);
  }

  private letGo(): void {
    this.ring.letGo();
    for (const { gesture } of [this.stances, this.seat, this.menu]) gesture.cancelDrag();
    this.drag.end();
  }

  private applyLayout(): void {
    const { style } = document.documentElement;
    const { leftHandedTouch, mobileCameraJoystick, touchOpacity, joystickScale, actionButtonScale } =
      this.hud.settings.values;
    document.body.classList.toggle('left-handed', this.isOn && leftHandedTouch);
    document.body.classList.toggle('camera-stick', this.isOn && mobileCameraJoystick);
    style.setProperty('--touch-opacity', String(touchOpacity));
    style.setProperty('--joystick-scale', String(joystickScale));
    style.setProperty('--button-scale', String(actionButtonScale));
    applyMobileHudLayout();
    if (this.isOn) this.quests.measureSeat();
  }

  private bindButtons(): void {
    const { hud, host } = this;
    const { controls } = host;
    for (const [id, action] of Object.entries(ACTIONS)) {
      controls.bindButton(id, () => host.act(action));
    }
    controls.bindButton('mobile-jump', () => host.jump(), { pressFirst: true });
    controls.bindButton('mobile-target', () => host.nextTarget(), { pressFirst: true });
    controls.bindChatButton('mobile-menu-chat', () => {
      document.body.classList.remove('mobile-chatlog-peek');
      hud.chat.openInput();
    });
  }
}
