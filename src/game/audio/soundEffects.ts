import { clamp } from '../content/shared/numbers';
import { type AudioEngine, audioEngine, type PlayOptions } from './audioEngine';

/** `handling` is the sound of the interface itself, `feedback` its answer to what the player did. Both can be switched off. */
type CueKind = 'always' | 'handling' | 'feedback';

// Seconds.
const ERROR_COOLDOWN = 0.4;
/** A button and the window that it opens may both click at one press. */
const CLICK_COOLDOWN = 0.03;
/** A pack that falls at one blow leaves all its spoils at once. */
const SPOILS_COOLDOWN = 0.08;
const NODE_TYPES = new Set(['ore', 'wood', 'herb']);
const RARE_TIERS = new Set(['rare', 'epic', 'legendary']);

/** The interface's sounds, by what they mean. */
export class SoundEffects {
  volume = 1;
  feedbackEnabled = true;
  interfaceEnabled = true;

  readonly click = this.cue('handling', 'ui_click', { cooldown: CLICK_COOLDOWN });
  readonly bagOpen = this.cue('handling', 'ui_bag_open');
  readonly bagClose = this.cue('handling', 'ui_bag_close');

  readonly achievement = this.cue('always', 'ui_achievement');
  readonly cosmeticUnlock = this.cue('always', 'ui_cosmetic_unlock');
  readonly readyCheck = this.cue('always', 'ui_ready_check');
  readonly weaponSheathe = this.cue('always', 'ui_weapon_sheathe');
  readonly weaponUnsheathe = this.cue('always', 'ui_weapon_unsheathe');
  readonly duelChallenge = this.cue('always', 'ui_duel_challenge');
  readonly duelStart = this.cue('always', 'ui_duel_start');
  readonly duelEnd = this.cue('always', 'ui_duel_end');
  readonly vcupKickoff = this.cue('always', 'ui_vcup_kickoff');
  readonly fiestaWave = this.cue('always', 'ui_fiesta_wave');
  readonly fiestaAugment = this.cue('always', 'ui_fiesta_augment');
  readonly fiestaDown = this.cue('always', 'ui_fiesta_down');
  readonly fiestaRevive = this.cue('always', 'ui_fiesta_revive');
  readonly cardPlay = this.cue('always', 'ui_card_play');
  readonly cardReveal = this.cue('always', 'ui_card_reveal');
  readonly cardRoundPush = this.cue('always', 'ui_card_round_push');
  readonly cardShuffle = this.cue('always', 'ui_card_shuffle');
  readonly fishBite = this.cue('always', 'ui_fish_bite');
  readonly duelCountdownTick = this.cue('always', 'ui_duel_countdown');

  readonly coin = this.cue('feedback', 'ui_coin', { cooldown: SPOILS_COOLDOWN });
  readonly levelUp = this.cue('feedback', 'ui_level_up');
  readonly lootItem = this.cue('feedback', 'ui_loot_item', { cooldown: SPOILS_COOLDOWN });
  readonly questDone = this.cue('feedback', 'ui_quest_done');
  readonly whisper = this.cue('feedback', 'ui_whisper');
  readonly death = this.cue('feedback', 'ui_death');
  readonly arenaLoss = this.cue('feedback', 'ui_arena_loss');
  readonly fishCast = this.cue('feedback', 'ui_fish_cast');
  readonly fishReel = this.cue('feedback', 'ui_fish_reel');
  readonly craftCast = this.cue('feedback', 'ui_craft_cast');
  readonly masterwork = this.cue('feedback', 'ui_masterwork');
  readonly disenchant = this.cue('feedback', 'ui_craft_disenchant');
  readonly salvage = this.cue('feedback', 'ui_craft_salvage');
  readonly enchant = this.cue('feedback', 'ui_craft_enchanting');
  readonly invitePrompt = this.cue('feedback', 'ui_duel_challenge');
  readonly partyInvite = this.cue('feedback', 'quest_ready');
  readonly error = this.cue('feedback', 'ui_error', { cooldown: ERROR_COOLDOWN });

  constructor(private readonly engine: Pick<AudioEngine, 'init' | 'setVolume' | 'playUi' | 'hasVariants'>) {}

  init(): void {
    this.engine.setVolume(this.volume);
    this.engine.init();
  }

  setVolume(volume: number): void {
    this.volume = clamp(volume, 0, 1);
    this.engine.setVolume(this.volume);
  }

  setFeedbackEnabled(on: boolean): void {
    this.feedbackEnabled = on;
  }

  play(key: string, options?: Pick<PlayOptions, 'cooldown' | 'rate' | 'gain'>): void {
    this.engine.playUi(key, { ...options, jitter: false });
  }

  playFeedback(key: string, options?: PlayOptions): void {
    if (this.feedbackEnabled) this.play(key, options);
  }

  playerDeath(key = 'player_death'): void {
    this.play(key);
  }

  gatherCast(nodeType = ''): void {
    this.playFeedback(NODE_TYPES.has(nodeType) ? `ui_gather_cast_${nodeType}` : 'ui_gather_cast');
  }

  gather(nodeType: string): void {
    if (NODE_TYPES.has(nodeType)) this.playFeedback(`ui_gather_${nodeType}`);
  }

  gatherRareTier(tier: string): void {
    if (RARE_TIERS.has(tier)) this.playFeedback(`ui_gather_${tier}`);
  }

  craftSuccess(family: string): void {
    const key = `ui_craft_${family}`;
    this.playFeedback(this.engine.hasVariants(key) ? key : 'ui_loot_item');
  }

  fiestaWord(index: number): void {
    this.play(`ui_fiesta_word_${Number.isFinite(index) ? clamp(Math.floor(index), 0, 3) : 0}`);
  }

  fiestaScorePing(mine: boolean): void {
    this.play(mine ? 'ui_fiesta_score_mine' : 'ui_fiesta_score_other');
  }

  bgFlagTaken(): void {
    this.play('ui_duel_challenge', { rate: 0.58 });
    this.play('ui_duel_challenge', { rate: 0.87, gain: 0.7 });
    this.play('ui_duel_start', { gain: 0.85 });
  }

  bgCapture(): void {
    this.achievement();
    this.duelStart();
  }

  private cue(kind: CueKind, key: string, options?: PlayOptions): () => void {
    return () => {
      if (kind === 'feedback') this.playFeedback(key, options);
      else if (kind === 'always' || this.interfaceEnabled) this.play(key, options);
    };
  }
}

export const soundEffects = new SoundEffects(audioEngine);
