import '../../game/language/en/contestWindows';
import { soundEffects } from '../../game/audio/soundEffects';
import { fiestaAugments, fiestaAugmentsById } from '../../game/content/contests/fiesta';
import { escapeHtml, textHtml } from '../../game/language/format';
import { addEnglish, type TextKey, translate, translateOptional } from '../../game/language/translate';
import type { FiestaFighterView, FiestaMatchView } from '../../game/sim/world/views';
import { iconImageUrl } from '../../icons/images';
import type { HudServices } from '../hud/services';
import { type UiIconName, uiIconHtml } from '../kit/uiIcons';
import './fiesta.css';

const CONFETTI = { pieces: 36, ms: 2800, mine: '#1b9fff', theirs: '#ff2d66', others: ['#ffffff', '#ffd24a'] };
const PARTS = ['fiesta-score', 'fiesta-respawn', 'fiesta-augments', 'fiesta-pending'] as const;
type Part = (typeof PARTS)[number];

type Category = 'might' | 'magic' | 'guard' | 'speed' | 'healing' | 'bounty';
const GLYPHS: Record<Category, UiIconName> = {
  might: 'arena',
  magic: 'enchant-rune',
  guard: 'tank',
  speed: 'mount',
  healing: 'healer',
  bounty: 'skull',
};

const nameKey = (id: string) => `fiesta.augment.${id}.name`;
const descriptionKey = (id: string) => `fiesta.augment.${id}.desc`;
for (const { id, name, description } of fiestaAugments)
  addEnglish({ [nameKey(id)]: name, [descriptionKey(id)]: description });

const augmentName = (id: string): string => translateOptional(nameKey(id)) ?? id;
const augmentDescription = (id: string): string => translateOptional(descriptionKey(id)) ?? '';

/** By what it gives first. */
function categoryOf(id: string): Category {
  const { effect, special } = fiestaAugmentsById[id] ?? { effect: {}, special: {} };
  if (special.scorePerKill) return 'bounty';
  if (effect.global?.healPct) return 'healing';
  if (effect.global?.meleeDmgPct) return special.moveSpeedPct ? 'speed' : 'might';
  if (effect.global?.spellDmgPct) return 'magic';
  if (special.moveSpeedPct) return 'speed';
  if (effect.stats?.maxHpPct || effect.stats?.armor) return 'guard';
  return special.lifestealPct ? 'healing' : 'might';
}

/** Over the match: the score with all four faces, the wait of who is down, and what he may choose. */
export class ArenaFiestaHud {
  private scoreSeen = { A: -1, B: -1 };
  private offerKey = '';
  private activeSeen = false;
  private wasDown = false;
  private readonly parts = new Map<Part, HTMLElement>();

  constructor(private readonly hud: HudServices) {}

  isActive(): boolean {
    const match = this.hud.world().arenaInfo?.match;
    return match?.fiesta !== undefined && match.state === 'active';
  }

  update(): void {
    const match = this.hud.world().arenaInfo?.match;
    if (!match?.fiesta || match.state !== 'active') {
      if (this.activeSeen) this.teardown();
      return;
    }
    this.activeSeen = true;
    this.paintScore(match.fiesta);
    this.paintRespawn(match.fiesta);
    this.paintOffer(match.fiesta);
    this.paintPending(match.fiesta);
  }

  relocalize(): void {
    for (const part of this.parts.values()) part.dataset.sig = '';
    this.offerKey = '';
    this.update();
  }

  private part(id: Part): HTMLElement {
    let element = this.parts.get(id);
    if (!element) {
      element = document.createElement('div');
      element.id = element.className = id;
      element.hidden = true;
      if (id === 'fiesta-score') element.setAttribute('role', 'status');
      document.getElementById('ui')?.append(element);
      this.parts.set(id, element);
    }
    return element;
  }

  /** Writes a part only when what it says has changed. */
  private write(id: Part, sig: string, html: () => string): boolean {
    const element = this.part(id);
    if (element.dataset.sig === sig) return false;
    element.dataset.sig = sig;
    element.hidden = sig === '';
    element.innerHTML = sig === '' ? '' : html();
    return true;
  }

  private paintScore(view: FiestaMatchView): void {
    const [mine, theirs] = view.team === 'A' ? [view.teamA, view.teamB] : [view.teamB, view.teamA];
    const kills = (side: FiestaFighterView[]) => side.map((face) => `${face.kills}${face.down ? 'd' : ''}`).join();
    const { myScore, theirScore, scoreLimit: limit, wave, totalWaves } = view;
    const sig = [myScore, theirScore, limit, wave, kills(mine), kills(theirs)].join('|');
    const dots = Array.from({ length: totalWaves }, (_, at) => `<i class="${at < wave ? 'lit' : ''}"></i>`).join('');
    const painted = this.write(
      'fiesta-score',
      sig,
      () => `${facesHtml(mine)}<div class="fs-core"><b>${myScore}</b>
        <span class="fs-title">${textHtml('fiesta.score.title')}<span class="fs-waves">${dots}</span><small>${textHtml('fiesta.score.toWin', { n: limit })}</small></span>
        <b>${theirScore}</b></div>${facesHtml(theirs)}`,
    );
    if (!painted) return;
    const bar = this.part('fiesta-score');
    bar.setAttribute('aria-label', translate('fiesta.score.aria', { mine: myScore, theirs: theirScore, limit }));
    const { A, B } = this.scoreSeen;
    const [mineSeen, theirsSeen] = view.team === 'A' ? [A, B] : [B, A];
    const wasSeen = A >= 0 && B >= 0;
    this.scoreSeen = { A: view.scoreA, B: view.scoreB };
    if (!wasSeen || (myScore === mineSeen && theirScore === theirsSeen)) return;
    const isMine = myScore > mineSeen;
    soundEffects.fiestaScorePing(isMine);
    bar.classList.remove('flash-mine', 'flash-theirs');
    void bar.offsetWidth; // lets the animation begin anew
    bar.classList.add(isMine ? 'flash-mine' : 'flash-theirs');
    if (isMine) throwConfetti(CONFETTI.mine);
    if (theirScore > theirsSeen) throwConfetti(CONFETTI.theirs);
  }

  private paintRespawn({ down, respawnIn }: FiestaMatchView): void {
    const waits = down && respawnIn > 0;
    this.write(
      'fiesta-respawn',
      waits ? String(respawnIn) : '',
      () =>
        `<span>${textHtml('fiesta.respawn.title')}</span><b>${respawnIn}</b><small>${textHtml('fiesta.respawn.sub')}</small>`,
    );
    if (waits && !this.wasDown) soundEffects.fiestaDown();
    if (!waits && this.wasDown) soundEffects.fiestaRevive();
    this.wasDown = waits;
  }

  private paintOffer({ offer }: FiestaMatchView): void {
    const key = offer ? `${offer.wave}:${offer.choices}` : '';
    if (key === this.offerKey) return;
    this.offerKey = key;
    if (!offer) {
      this.closeAugments();
      return;
    }
    const cards = offer.choices.map((id) => {
      const [name, description] = [augmentName(id), augmentDescription(id)];
      const category = categoryOf(id);
      const word = translate(`fiesta.category.${category}`);
      const label = textHtml('fiesta.augment.cardAria', { name, category: word, description });
      return `<button type="button" class="fa-card" data-augment="${escapeHtml(id)}" aria-label="${label}">
        <span class="fa-glyph">${uiIconHtml(GLYPHS[category])}</span><b>${escapeHtml(name)}</b>
        <span>${escapeHtml(description)}</span><small>${escapeHtml(word)}</small></button>`;
    });
    const tier = textHtml(`fiesta.tier.${offer.tier}` as TextKey);
    this.write(
      'fiesta-augments',
      key,
      () =>
        `<div class="fa-head">${textHtml('fiesta.augment.choose')} <span>${tier}</span></div><div class="fa-cards">${cards.join('')}</div>`,
    );
    const part = this.part('fiesta-augments');
    part.className = `fiesta-augments ${offer.tier}`;
    soundEffects.fiestaAugment();
    for (const card of part.querySelectorAll<HTMLElement>('[data-augment]'))
      card.addEventListener('click', () => {
        soundEffects.click();
        this.hud.world().arenaAugmentPick(card.dataset.augment ?? '');
        this.closeAugments();
      });
  }

  closeAugments(): void {
    this.write('fiesta-augments', '', () => '');
  }

  private paintPending({ augmentPending, offer, down }: FiestaMatchView): void {
    const waits = augmentPending > 0 && !offer && !down;
    this.write(
      'fiesta-pending',
      waits ? String(augmentPending) : '',
      () => `<i class="gem"></i>${textHtml('fiesta.pending.label')}`,
    );
  }

  teardown(): void {
    for (const id of PARTS) this.write(id, '', () => '');
    this.scoreSeen = { A: -1, B: -1 };
    this.offerKey = '';
    this.activeSeen = this.wasDown = false;
  }
}

function facesHtml(side: readonly FiestaFighterView[]): string {
  const faces = side.map(({ cls, kills, me, down, name }) => {
    const crest = iconImageUrl('crest', `class_${cls}`);
    return `<span class="fs-face ${me ? 'me' : ''} ${down ? 'down' : ''}" title="${escapeHtml(name)}"><img src="${crest}" alt="" draggable="false"><b>${kills}</b></span>`;
  });
  return `<div class="fs-side" aria-hidden="true">${faces.join('')}</div>`;
}

function throwConfetti(colour: string): void {
  const ui = document.getElementById('ui');
  if (!ui) return;
  const box = document.createElement('div');
  box.className = 'fiesta-confetti';
  const colours = [colour, ...CONFETTI.others];
  for (let i = 0; i < CONFETTI.pieces; i++) {
    const piece = document.createElement('i');
    piece.style.cssText = `left:${Math.random() * 100}%;background:${colours[i % 3]};animation-delay:${Math.random() * 0.5}s;animation-duration:${1.4 + Math.random() * 1.1}s;rotate:${Math.random() * 360}deg`;
    box.append(piece);
  }
  ui.append(box);
  setTimeout(() => box.remove(), CONFETTI.ms);
}
