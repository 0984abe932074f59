import { abilityDefs } from '../content/abilities/abilityDefs';
import { own } from '../content/shared/records';
import { abilityImpact, abilityPulse, releaseMoment, spiritMoment, windupMoment } from './abilityLayers';
import { type AbilityPhase, abilityCueEnabled } from './cues';
import type { SoundStage } from './soundStage';
import type { Layer, Synthesizer } from './synthesis';

export interface AbilityAudioOptions {
  archetype?: string;
  abilityId?: string;
  /** Quieter, and without weight. */
  lite?: boolean;
  /** Of the figure of a `spirit` phase. */
  name?: string;
  finisher?: boolean;
}

const VOICES = 8;
const LEVEL = 0.5;
const RELEASE_MARGIN = 0.2; // seconds
const SILENT_RELEASES = new Set(['heal', 'buff', 'cc']);

interface Moment {
  /** Seconds. */
  cooldown: number;
  layers(palette: string, power: number, options: AbilityAudioOptions): Layer[];
}

/** A critical hit always has its recording. */
const MOMENTS: Record<Exclude<AbilityPhase, 'crit'>, Moment> = {
  windup: { cooldown: 0.4, layers: windupMoment },
  release: { cooldown: 0.07, layers: (_, power) => releaseMoment(power) },
  impact: {
    cooldown: 0.07,
    layers: (palette, power, { lite = false, finisher = false }) => abilityImpact(palette, power, lite, finisher),
  },
  pulse: { cooldown: 0.12, layers: abilityPulse },
  spirit: { cooldown: 0.5, layers: spiritMoment },
};

/** Synthesises the moments of abilities that no recording covers. */
export class AbilitySounds {
  private readonly voiceEnds = new Float64Array(VOICES);

  constructor(
    private readonly stage: SoundStage,
    private readonly synthesizer: Synthesizer,
  ) {}

  play(
    phase: AbilityPhase,
    palette: string,
    power: number,
    x: number,
    y: number,
    z: number,
    options: AbilityAudioOptions,
  ): void {
    const { stage, voiceEnds } = this;
    const { archetype = '', abilityId = '', lite, name = '' } = options;
    if (phase === 'crit' || stage.tooFar(x, z) || (phase === 'release' && SILENT_RELEASES.has(archetype))) return;
    const def = own(abilityDefs, abilityId);
    if (abilityCueEnabled(phase, { school: def?.school, isProjectile: def?.projectile, archetype, abilityId })) return;
    const cooldownKey = `abl:${phase}:${phase === 'spirit' ? name : palette}`;
    const now = stage.ctx.currentTime;
    const voice = voiceEnds.findIndex((end) => end <= now);
    if (voice < 0 || stage.isCoolingDown(cooldownKey, MOMENTS[phase].cooldown)) return;
    const layers = MOMENTS[phase].layers(palette, power, options);
    if (layers.length === 0) return;

    const volume = new GainNode(stage.ctx, { gain: LEVEL * (lite ? 0.6 : 1) });
    const panner = stage.makePanner(x, y, z);
    volume.connect(panner);
    voiceEnds[voice] = this.synthesizer.play(volume, layers);
    stage.startCooldown(cooldownKey);
    setTimeout(
      () => {
        volume.disconnect();
        panner.disconnect();
      },
      (voiceEnds[voice] - now + RELEASE_MARGIN) * 1000,
    );
  }
}
