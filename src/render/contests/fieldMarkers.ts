// What of a battleground's match is drawn beside its runes and flags: rings under the fighters, wards before the gates and
// about a graveyard, and the sparks when a flag changes hands.

import {
  BufferAttribute,
  BufferGeometry,
  Color,
  CylinderGeometry,
  DoubleSide,
  Group,
  InstancedMesh,
  Matrix4,
  Mesh,
  MeshBasicMaterial,
  NormalBlending,
  PlaneGeometry,
  Quaternion,
  ShaderMaterial,
  Vector3,
} from 'three';
import {
  battlegroundOrigin,
  battlegroundSlotAt,
  bgRuneTypes,
  fieldTeams,
  RUNE_TYPES,
} from '../../game/content/contests/battleground';
import { BG_GATE_WIDTH, bgFieldGates, bgFieldYards } from '../../game/content/contests/field/places';
import type { Id } from '../../game/content/shared/constants';
import type { Pos } from '../../game/content/shared/geometry';
import { groundHeight } from '../../game/content/terrain/height';
import type { BattlegroundFlagView, BattlegroundMatchView } from '../../game/sim/world/views';
import { sharedUniforms } from '../assets/air';
import type { EntityView } from '../entityView';
import type { Stage } from '../stage';
import { buildDashedRing } from './dashedRing';
import type { FlagMarker } from './fieldMarkerBodies';

export interface MarkerEffects {
  burst(at: Pos, colours: readonly number[], count: number, scale: number): void;
  swirl(id: Id, colour: number): void;
}

// Yards.
const RING = { inner: 0.82, outer: 0.98, dashes: 16, duty: 0.62, segments: 5, phase: 0, lift: 0.09 };
const UNDERLAY = { margin: 0.055, duty: 0.1 };
/** Neither side wears these colours: one may be of the red team, and fight the blue one. */
const ALLY = 0x74ff8e;
const ENEMY = 0xffa820;
const MOST_FIGHTERS = 24;

const SWIRL_EVERY = 0.8; // seconds
const ACCENTS = { pickup: 0xffe08a, capture: 0xfff4c0, return: 0xc8f4ff };
/** On the carrier's back: how far it tilts, and where it hangs. */
const CARRIED = { tilt: 0.34, back: 0.34, lift: 0.42 };

const TEAMS = [0, 1] as const;
/** Whose flag goes home may lose sight of it before he hears that it did: so many frames later it is too late for sparks. */
const LOST_FRAMES = 12;

interface FlagTrack extends Pos {
  state: BattlegroundFlagView['state'];
  yaw: number;
  /** Frames in which it wasn't seen. */
  unseen: number;
}
type FlagChange = 'pickup' | 'capture' | 'return';

export function flagChange(before: FlagTrack['state'] | null, now: FlagTrack['state']): FlagChange | null {
  if (before === null || before === now) return null;
  if (now === 'carried') return 'pickup';
  if (now !== 'home') return null;
  return before === 'carried' ? 'capture' : 'return';
}

function ringGeometry(grown = 0, duty = RING.duty): BufferGeometry {
  const shape = {
    ...RING,
    inner: RING.inner - grown,
    outer: RING.outer + grown,
    duty,
    phase: (RING.duty - duty) * 0.2,
  };
  const { positions, indices } = buildDashedRing(shape);
  return new BufferGeometry()
    .setAttribute('position', new BufferAttribute(positions, 3))
    .setIndex(new BufferAttribute(indices, 1));
}

function ringMaterial(color: number, opacity: number): MeshBasicMaterial {
  return new MeshBasicMaterial({
    color,
    opacity,
    transparent: true,
    depthWrite: false,
    blending: NormalBlending,
    side: DoubleSide,
    forceSinglePass: true,
    fog: false,
    polygonOffset: true,
    polygonOffsetFactor: -2,
  });
}

/** A curtain of light that one sees through, with threads that rise in it. */
function wardMaterial(colour: number, opacity: number): ShaderMaterial {
  return new ShaderMaterial({
    name: 'battleground-ward',
    uniforms: { uTime: sharedUniforms.uTime, uColour: { value: new Color(colour) }, uOpacity: { value: opacity } },
    vertexShader: /* glsl */ `
      varying vec2 vAt;
      varying vec3 vPlace;
      void main() {
        vAt = uv;
        vPlace = position;
        gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0);
      }`,
    fragmentShader: /* glsl */ `
      uniform float uTime, uOpacity;
      uniform vec3 uColour;
      varying vec2 vAt;
      varying vec3 vPlace;
      float wave(float x, float pace) { return max(0.0, 0.5 + 0.5 * sin(x + pace * uTime)); }
      void main() {
        float along = vPlace.x * 1.0 + vPlace.z * 1.7;
        float threads = pow(wave(6.0 * along + 1.6 * sin(1.3 * vPlace.y - 0.9 * uTime), 0.4), 6.0);
        float bands = pow(wave(2.4 * vPlace.y + sin(2.0 * along), -2.2), 8.0);
        float foot = pow(max(0.0, 1.0 - vAt.y), 3.0), fade = smoothstep(1.0, 0.72, vAt.y);
        float light = 0.34 + 0.4 * threads + 0.34 * bands + 0.7 * foot;
        gl_FragColor = vec4(uColour * light * 1.25, uOpacity * fade * min(1.0, 0.42 + 0.5 * light));
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    side: DoubleSide,
    forceSinglePass: true,
  });
}

const GATE_HEIGHT = 6.6; // yards
const YARD_WARD = { margin: 1.5, height: 3.4 };

interface WardState {
  countdown: boolean;
  myTeam: number;
  /** He has fallen, and waits for the next wave. */
  ghost: boolean;
}

/** Gates are shut by light until the battle begins, and the fallen wait behind theirs. */
class Wards {
  readonly group = Object.assign(new Group(), { name: 'battleground-wards' });
  private readonly gates: Mesh[];
  private readonly yards: Mesh[];

  constructor() {
    const plane = new PlaneGeometry(BG_GATE_WIDTH, GATE_HEIGHT);
    this.gates = bgFieldGates.map(({ x, z }, team) => {
      const ward = new Mesh(plane, wardMaterial(fieldTeams[team].color, 0.72));
      ward.position.set(x, GATE_HEIGHT / 2, z);
      return ward;
    });
    this.yards = bgFieldYards.map(({ x, z, hw, hd }, team) => {
      const radius = Math.max(hw, hd) + YARD_WARD.margin;
      const ward = new Mesh(
        new CylinderGeometry(radius, radius, YARD_WARD.height, 32, 1, true),
        wardMaterial(fieldTeams[team].color, 0.5),
      );
      ward.position.set(x, YARD_WARD.height / 2 - 0.2, z);
      return ward;
    });
    for (const ward of [...this.gates, ...this.yards]) {
      ward.visible = false;
      ward.renderOrder = 6;
      this.group.add(ward);
    }
  }

  setState({ countdown, myTeam, ghost }: WardState): void {
    for (const gate of this.gates) gate.visible = countdown;
    for (const [team, yard] of this.yards.entries()) yard.visible = ghost && myTeam === team;
  }

  dispose(): void {
    for (const ward of [...this.gates, ...this.yards]) {
      ward.geometry.dispose();
      (ward.material as ShaderMaterial).dispose();
    }
    this.group.removeFromParent();
  }
}

const [place, turn, up, normal, size] = [
  new Matrix4(),
  new Quaternion(),
  new Vector3(0, 1, 0),
  new Vector3(),
  new Vector3(1, 1, 1),
];
const at = new Vector3();

export class BattlegroundMarkerVisuals {
  readonly group = new Group();
  private readonly wards = new Wards();
  private readonly rings: { ally: InstancedMesh; enemy: InstancedMesh; under: InstancedMesh };
  private readonly tracks: [FlagTrack | null, FlagTrack | null] = [null, null];
  private readonly isSeen: [boolean, boolean] = [false, false];
  private readonly lastSwirl = new Map<Id, number>();
  private match: BattlegroundMatchView | null = null;

  constructor(
    private readonly stage: Stage,
    private readonly effects: MarkerEffects,
  ) {
    const ring = (geometry: BufferGeometry, color: number, opacity: number, order: number) => {
      const mesh = new InstancedMesh(geometry, ringMaterial(color, opacity), MOST_FIGHTERS);
      return Object.assign(mesh, { count: 0, frustumCulled: false, renderOrder: order });
    };
    const dashes = ringGeometry();
    this.rings = {
      under: ring(ringGeometry(UNDERLAY.margin, RING.duty + UNDERLAY.duty), 0x10141c, 0.5, 2),
      ally: ring(dashes, ALLY, 0.92, 3),
      enemy: ring(dashes, ENEMY, 0.95, 3),
    };
    this.group.name = 'battleground-markers';
    this.group.visible = false;
    this.group.add(this.wards.group, ...Object.values(this.rings));
  }

  /** Whenever the match has been looked at anew. */
  show(match: BattlegroundMatchView | null, time: number): void {
    this.match = match;
    this.group.visible = match !== null;
    if (!match) {
      this.tracks.fill(null);
      this.lastSwirl.clear();
      return;
    }
    const { sim } = this.stage;
    const { x, z } = battlegroundOrigin(battlegroundSlotAt(sim.player.pos.z));
    this.wards.group.position.set(x, 0, z);
    const me = match.players.find(({ pid }) => pid === sim.playerId);
    const { state, myTeam } = match;
    this.wards.setState({ countdown: state === 'countdown', myTeam, ghost: state === 'active' && me?.dead === true });
    this.runeAuraSwirls(match, time);
  }

  /** Every frame. */
  update(): void {
    const { match } = this;
    if (!match) return;
    this.teamRingPass(match);
    this.isSeen.fill(false);
    for (const view of this.stage.views.values()) {
      const marker = view.object?.root.userData.bg as FlagMarker | undefined;
      if (marker?.kind !== 'flag') continue;
      this.follow(view, marker, match);
      this.isSeen[marker.team] = true;
    }
    for (const team of TEAMS) if (!this.isSeen[team]) this.loseSight(team, match);
  }

  dispose(): void {
    this.wards.dispose();
    for (const mesh of Object.values(this.rings)) {
      mesh.geometry.dispose();
      (mesh.material as MeshBasicMaterial).dispose();
      mesh.dispose();
    }
    this.group.removeFromParent();
  }

  /** Whoever has taken a rune is seen to have it. */
  private runeAuraSwirls({ players }: BattlegroundMatchView, time: number): void {
    for (const { pid, dead } of players) {
      const auras = this.stage.sim.entities.get(pid)?.auras;
      const type = auras && !dead && RUNE_TYPES.find((name) => auras.some(({ id }) => id === bgRuneTypes[name].aura));
      if (!type) this.lastSwirl.delete(pid);
      else if (time - (this.lastSwirl.get(pid) ?? Number.NEGATIVE_INFINITY) >= SWIRL_EVERY) {
        this.lastSwirl.set(pid, time);
        this.effects.swirl(pid, bgRuneTypes[type].color);
      }
    }
  }

  /** Lies on the slope under each fighter's feet. */
  private teamRingPass({ players, myTeam }: BattlegroundMatchView): void {
    const { ally, enemy, under } = this.rings;
    ally.count = enemy.count = under.count = 0;
    const { views, seed } = this.stage;
    for (const { pid, team, dead } of players) {
      const view = views.get(pid);
      if (!view || dead || under.count >= MOST_FIGHTERS || !view.group.visible) continue;
      const { x, y, z } = view.group.position;
      const half = RING.outer;
      normal.set(
        groundHeight(x - half, z, seed) - groundHeight(x + half, z, seed),
        2 * half,
        groundHeight(x, z - half, seed) - groundHeight(x, z + half, seed),
      );
      turn.setFromUnitVectors(up, normal.normalize());
      place.compose(at.set(x, y + RING.lift, z), turn, size);
      under.setMatrixAt(under.count++, place);
      const mesh = team === myTeam ? ally : enemy;
      mesh.setMatrixAt(mesh.count++, place);
    }
    ally.instanceMatrix.needsUpdate = enemy.instanceMatrix.needsUpdate = under.instanceMatrix.needsUpdate = true;
  }

  private loseSight(team: 0 | 1, { flags }: BattlegroundMatchView): void {
    const track = this.tracks[team];
    if (!track) return;
    const { state } = flags[team];
    this.celebrate(team, track, state);
    track.state = state;
    if (++track.unseen > LOST_FRAMES) this.tracks[team] = null;
  }

  /** Where it was seen last. */
  private celebrate(team: 0 | 1, { state, x, y, z }: FlagTrack, now: FlagTrack['state']): void {
    const change = flagChange(state, now);
    if (change === 'capture')
      this.effects.burst({ x, y: y + 2, z }, [fieldTeams[1 - team].color, ACCENTS.capture], 60, 1.5);
    if (change === 'return')
      this.effects.burst({ x, y: y + 1.2, z }, [fieldTeams[team].color, ACCENTS.return], 14, 0.6);
  }

  private follow({ group }: EntityView, { team, color, lean }: FlagMarker, match: BattlegroundMatchView): void {
    const flag = match.flags[team];
    const before = this.tracks[team];
    let yaw = 0;
    if (flag.state === 'carried') {
      const carrier = flag.carrierPid === null ? undefined : this.stage.views.get(flag.carrierPid)?.group;
      yaw = carrier ? carrier.rotation.y - group.rotation.y : (before?.yaw ?? 0);
      lean.rotation.set(-CARRIED.tilt, yaw, 0, 'YXZ');
      if (carrier) at.copy(carrier.position).sub(group.position).applyAxisAngle(up, -group.rotation.y);
      else at.set(0, 0, 0);
      lean.position.set(at.x - Math.sin(yaw) * CARRIED.back, at.y + CARRIED.lift, at.z - Math.cos(yaw) * CARRIED.back);
    } else {
      lean.rotation.set(0, 0, 0);
      lean.position.set(0, 0, 0);
    }
    const { x, y, z } = group.position;
    if (flagChange(before?.state ?? null, flag.state) === 'pickup')
      this.effects.burst({ x, y: y + 1.4, z }, [color, ACCENTS.pickup], 20, 0.8);
    if (before) this.celebrate(team, before, flag.state);
    this.tracks[team] = { state: flag.state, x, y, z, yaw, unseen: 0 };
  }
}
