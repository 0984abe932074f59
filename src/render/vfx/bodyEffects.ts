// What the state of a body does to its look and its surroundings: a glowing blade, a shadowy form, splashes and dust.
import { Vector3 } from 'three';
import { engineClipKeys } from '../../game/audio/mountEngines';
import type { FootingMap } from '../../game/content/terrain/footing';
import { currentWaterLevel } from '../../game/content/terrain/water';
import { auraOfKind } from '../../game/sim/auras/find';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { CharacterVisual } from '../characters/characterVisual';
import type { EntityView } from '../entityView';
import type { Recipes } from './recipes';
import { lookupSpellVisualSpec, visualOfAura } from './visuals/visualDefs';

const NEAR = 35; // yards
const KICK_EVERY = 0.35; // seconds
const HARD_FALL = 4; // yards
const [SNOW, DIRT] = [0xffffff, 0xc9b28c];
/** They coat the blade, and no grip. */
const POISONS: ReadonlySet<string> = new Set(['instant_poison', 'deadly_poison', 'crippling_poison']);
const at = new Vector3();
const hands = [new Vector3(), new Vector3()] as const;

export class BodyEffects {
  private readonly before = new WeakMap<
    EntityView,
    { wet: boolean; mounted: boolean; airborne: boolean; peak: number; kickIn: number }
  >();

  constructor(
    private readonly recipes: Recipes,
    private readonly world: Pick<GameWorld, 'entities'>,
    private readonly footing: Pick<FootingMap, 'at'>,
  ) {}

  sync(view: EntityView, visual: CharacterVisual, dt: number): void {
    let imbue: number | null = null;
    let isStone = false;
    let isOil = false;
    let shadowform = false;
    let moonkin = false;
    let ascended = false;
    let runeTint: number | null = null;
    let soulRend = false;
    for (const aura of view.entity.auras) {
      if (aura.kind === 'imbue') {
        imbue = visualOfAura(aura).color;
        isStone = aura.id === 'rockbiter_weapon';
        isOil = POISONS.has(aura.id);
      }
      shadowform ||= aura.kind === 'form_shadow';
      moonkin ||= aura.kind === 'form_moonkin';
      soulRend ||= aura.id === 'nythraxis_soul_rend';
      ascended ||= aura.kind === 'divine_ascension';
      if (aura.id === 'rune_of_power') runeTint = visualOfAura(aura).color;
    }
    const { castingAbility, channeling } = view.entity;
    view.motion.spinning =
      channeling && castingAbility !== null && lookupSpellVisualSpec(castingAbility)?.spin === true;
    visual.setWeaponAura(imbue, isStone ? 'stonebound' : 'glow', isOil);
    visual.setSoulRend(soulRend);
    visual.setShadowform(shadowform);
    visual.setEffect('moonkin', moonkin);
    visual.setEffect('ascended', ascended);
    visual.setEffect('runeTint', runeTint);
    visual.setEffect('ferocityStage', this.ferocityOf(view));
    if (visual.metamorphHandWorldPositions(...hands)) for (const hand of hands) this.recipes.soulFire(hand, dt);
    if (view.distance < NEAR && !view.entity.ghost) this.stir(view, dt);
    else this.before.delete(view);
  }

  /** The hunter holds the count, and his beast shows it. */
  private ferocityOf({ entity: { ownerId, dead } }: EntityView): number {
    const hunter = dead ? undefined : this.world.entities.get(ownerId ?? -1);
    const ferocity = hunter && auraOfKind(hunter, 'hunter_ferocity');
    return ferocity ? (ferocity.stacks ?? 1) : 0;
  }

  private stir(view: EntityView, dt: number): void {
    const { swimming, wading, submerged, airborne, mounted, speed } = view.motion;
    const wet = swimming || wading;
    const { y } = at.copy(view.group.position);
    const before = this.before.get(view) ?? { wet, mounted, airborne, peak: y, kickIn: 0 };
    this.before.set(view, before);
    const fallen = (before.peak - y) / HARD_FALL;
    before.kickIn -= dt;
    if (wet && !before.wet) this.recipes.waterSplash(at.setY(currentWaterLevel()), 1 + 1.6 * fallen);
    else if (wet && !submerged && speed > 1 && before.kickIn <= 0) {
      before.kickIn = KICK_EVERY;
      this.recipes.waterSplash(at.setY(currentWaterLevel()), 0.5);
    } else if (!wet && !airborne && before.airborne && fallen > 0.15)
      this.recipes.groundPuff(at, fallen, this.footing.at(at) === 'snow' ? SNOW : DIRT);
    if (view.mount && engineClipKeys(view.mount.def.key))
      this.recipes.mountExhaust(view.group.position, view.group.rotation.y, dt, view.motion.moving);
    if (mounted !== before.mounted) this.recipes.play('mountSummonGlow', view.entity.id);
    before.mounted = mounted;
    before.wet = wet;
    before.airborne = airborne;
    before.peak = airborne ? Math.max(before.peak, y) : y;
  }
}
