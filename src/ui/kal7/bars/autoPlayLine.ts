import '../../../game/language/en/kal7/tools';
import { soundEffects } from '../../../game/audio/soundEffects';
import { kal7CurrentStage } from '../../../game/content/kal7/arc/arcQuests';
import { distXZ, type Point } from '../../../game/content/shared/geometry';
import { translate } from '../../../game/language/translate';
import { simMessage } from '../../../game/language/worldText';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import { kal7Messages } from '../../../game/sim/kal7/progress/messages';
import type { Entity } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import type { HudOverlay, HudServices } from '../../hud/services';
import { append, byId } from '../../kit/elements';
import { ownsBetterKal7Piece, unseenBetterKal7Pieces } from '../character/ownedGear';
import { kal7StepText } from '../quests/questTexts';
import { kal7WindowOfStage } from '../quests/questWindows';
import './tools.css';

/** Between two fights nobody needs to be told that there is none. */
const PATIENCE_MS = 2000;
const STILL_THERE = 3; // yards

/** Of the quest that plays itself, and in which window it is done. */
function stepOf(state: Kal7ProfilePayload | null): string {
  const quest = state?.kal7ArcQuests?.[state.kal7AutoQuest?.questId ?? ''];
  const stage = quest && kal7CurrentStage(quest);
  if (!stage) return '';
  const step = kal7StepText(quest) ?? '';
  const window = kal7WindowOfStage(stage);
  return window ? `${step} (${translate(window.name)})` : step;
}

/** Over the bars: why a character who plays by himself stands still, and that better gear would help him. */
export class AutoPlayLine implements HudOverlay {
  private readonly root = append(byId('bottom-center'), 'div', 'kal7-auto-play');
  private readonly gear = append(this.root, 'button', 'kal7-gear-call');
  private readonly gearText = append(this.gear, 'span', '');
  private readonly gearKey = append(this.gear, 'kbd', '');
  private readonly status = append(this.root, 'div', 'kal7-battle-status');
  private readonly at: Point;
  private stillSince = Number.NEGATIVE_INFINITY;
  /** Where his journey has ended before its time; null once he has gone on. */
  private gaveUpAt: Point | null = null;

  constructor(private readonly hud: HudServices) {
    const { x, z } = hud.world().player.pos;
    this.at = { x, z };
    this.status.setAttribute('role', 'status');
    this.gear.addEventListener('click', () => {
      soundEffects.click();
      hud.withWindow('bags', (bags) => bags.open());
    });
  }

  onEvent(event: WorldEvent): void {
    if (event.type === 'error' && event.text === kal7Messages.journeyGivenUp)
      this.gaveUpAt = { ...this.hud.world().player.pos };
  }

  everyTenth(now: number): void {
    const world = this.hud.world();
    this.watch(world.player, now);
    this.hud.writer.setText(this.status, this.statusText(world, now - this.stillSince >= PATIENCE_MS));
  }

  everyQuarter(): void {
    const { bindings, writer } = this.hud;
    const calls = this.callsForGear(this.hud.world());
    writer.setAttr(this.gear, 'hidden', calls ? null : '');
    if (!calls) return;
    writer.setText(this.gearText, translate('hudChrome.kal7.actionTools.betterGear'));
    writer.setText(this.gearKey, bindings.shortcutLabel('bags'));
  }

  private watch({ pos, inCombat, castingAbility }: Entity, now: number): void {
    const { at, gaveUpAt } = this;
    if (inCombat || castingAbility || pos.x !== at.x || pos.z !== at.z) this.stillSince = now;
    if (gaveUpAt && distXZ(pos, gaveUpAt) > STILL_THERE) this.gaveUpAt = null;
    at.x = pos.x;
    at.z = pos.z;
  }

  /** Until he has looked; and once more when he has got no further without. */
  private callsForGear(world: GameWorld): boolean {
    if (this.gaveUpAt) return ownsBetterKal7Piece(world);
    return (world.kal7AutoQuestActive() || world.kal7AutoBattleActive()) && unseenBetterKal7Pieces(world).length > 0;
  }

  private statusText(world: GameWorld, stands: boolean): string {
    const { player, entities } = world;
    const journeys = world.kal7AutoQuestActive();
    const battles = world.kal7AutoBattleActive() && !journeys;
    if (journeys || battles) this.gaveUpAt = null;
    if (player.dead) return '';
    if (this.gaveUpAt) return simMessage('kal7.journeyGivenUp');
    if (!journeys && !battles) return '';
    const state = world.kal7PlayerState();
    if (battles && state?.autoBattle?.suspended) return translate('hudChrome.kal7.actionTools.battlePaused');
    const waitsFor = state?.kal7WaitsFor;
    if (waitsFor === 'lesson') return translate('hudChrome.kal7.actionTools.journeyWaiting', { step: stepOf(state) });
    if (waitsFor === 'ticket') return simMessage('kal7.noTickets');
    if (!stands || state?.kal7NarrativeDialogue) return '';
    if (waitsFor === 'hold') return stepOf(state);
    // Whoever follows a friend meanwhile is strong again before his journey is asked anew.
    if (waitsFor === 'strength' && player.hp < player.maxHp) return translate('hudChrome.kal7.actionTools.recovering');
    const hasFoe = entities.get(player.targetId ?? -1)?.hostile === true;
    return battles && !hasFoe ? translate('hudChrome.kal7.actionTools.battleWaiting') : '';
  }
}
