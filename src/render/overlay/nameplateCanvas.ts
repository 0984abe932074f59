// All nameplates are painted on one canvas over the picture. A plate is a stack that grows upward from its anchor.
import { clamp } from '../../game/content/shared/formulas';
import { drawLootBagGlyph, TextSpriteCache, type TextSpriteStyle } from '../../icons/textSpriteCache';
import { NameplateImageCache } from './nameplateImages';
import type { NameplateBadge, NameplateRecord } from './nameplateRecord';

const FACE = "'Alegreya Sans', 'Segoe UI', system-ui, sans-serif";
const textStyle = (size: number, lineWidth = 3): TextSpriteStyle => ({
  font: `800 ${size}px ${FACE}`,
  fill: '',
  lineWidth,
});

/** Heights of the rows, in CSS pixels. */
const ROW = { cast: 10, health: 7, guild: 12, targetGuild: 14, title: 11, marker: 26, combo: 9, raid: 31, emote: 47 };
const MARKER_WIDTH = 14;
const GUILD = '#cfe6c4';
const TITLE = '#ffe9a8';
const AI_TAG = '#8fb7ff';
const CHEATER_TAG = '#ff7a6a';
const GOLD = '#f2c84b';
const MARKER_COLOURS: Partial<Record<NameplateRecord['markerTone'], string>> = {
  active: '#b9b9b9',
  repeat: '#0070dd',
  cooldown: '#0070dd',
};
const DASHED = [2, 2];

type Size = { width: number; height: number };
type SystemColour = 'Canvas' | 'CanvasText' | 'Highlight';

function healthColour(plate: NameplateRecord): string {
  if (plate.threat) return '#d93632';
  if (plate.myPet) return '#4080ff';
  if (plate.friendlyPet) return '#76b653';
  return plate.hostile ? '#e12c2c' : '#2dab46';
}

const healthWidth = (plate: NameplateRecord): number => (plate.frame === 'boss' ? 100 : 80);

function healthEdge(plate: NameplateRecord): string {
  if (plate.frame) return plate.frame === 'boss' ? '#ff5555' : GOLD;
  if (plate.currentTarget) return '#ffffffaa';
  return plate.hostile ? '#2e0000' : '#00000088';
}

function nameRowHeight(plate: NameplateRecord): number {
  let height = plate.currentTarget ? 18 : 16;
  for (const badge of plate.badges) height = Math.max(height, badge.size);
  return height;
}

const guildRowHeight = (plate: NameplateRecord): number =>
  plate.guildLabel ? (plate.currentTarget ? ROW.targetGuild : ROW.guild) : 0;

const barsHeight = (plate: NameplateRecord): number =>
  (plate.castVisible ? ROW.cast : 0) + (plate.hpVisible ? ROW.health : 0);

/** From the anchor to the top of the name. */
function textStackHeight(plate: NameplateRecord): number {
  return barsHeight(plate) + guildRowHeight(plate) + (plate.title ? ROW.title : 0) + nameRowHeight(plate);
}

const nameColourOf = (plate: NameplateRecord): string =>
  plate.deadEnemy ? '#bbb' : plate.hostile ? '#ff5555' : plate.nameColor;

export class NameplateCanvas {
  private readonly canvas = document.createElement('canvas');
  private readonly pen: CanvasRenderingContext2D;
  private readonly text = new TextSpriteCache(512, 12 * 1024 * 1024);
  private readonly images = new NameplateImageCache();
  private readonly forcedColors = window.matchMedia?.('(forced-colors: active)') ?? null;
  private readonly styles = {
    name: textStyle(14),
    targetName: textStyle(17),
    devName: textStyle(14, 4),
    targetDevName: textStyle(17, 4),
    level: textStyle(13),
    small: textStyle(11),
    guild: textStyle(12),
    targetGuild: textStyle(13),
    marker: textStyle(30, 4),
    cast: textStyle(10, 2),
  };
  private forced = this.forcedColors?.matches ?? false;
  private width = 0;
  private height = 0;

  constructor(layer: HTMLElement) {
    const pen = this.canvas.getContext('2d');
    if (!pen) throw new Error('Nameplate canvas requires a 2D context');
    this.pen = pen;
    this.canvas.className = 'nameplate-canvas';
    this.canvas.setAttribute('aria-hidden', 'true');
    this.canvas.style.cssText = 'position:absolute;inset:0;pointer-events:none;z-index:1';
    layer.append(this.canvas);
    this.forcedColors?.addEventListener('change', this.readForced);
    document.fonts?.addEventListener('loadingdone', this.clearTextCache);
    document.fonts?.load(this.styles.name.font).then(this.clearTextCache, this.clearTextCache);
    // A driver that starts anew has emptied every canvas.
    globalThis.addEventListener?.('contextrestored', this.clearTextCache, true);
  }

  readonly clearTextCache = (): void => this.text.clear();
  private readonly readForced = ({ matches }: MediaQueryListEvent): void => {
    this.forced = matches;
  };

  dispose(): void {
    this.forcedColors?.removeEventListener('change', this.readForced);
    document.fonts?.removeEventListener('loadingdone', this.clearTextCache);
    globalThis.removeEventListener?.('contextrestored', this.clearTextCache, true);
    this.canvas.remove();
  }

  beginFrame(width: number, height: number, devicePixelRatio: number): void {
    const { canvas, pen } = this;
    const ratio = clamp(devicePixelRatio || 1, 1, 2);
    const deviceWidth = Math.max(1, Math.ceil(width * ratio));
    if (deviceWidth !== canvas.width || width !== this.width || height !== this.height) {
      canvas.width = deviceWidth;
      canvas.height = Math.max(1, Math.ceil(height * ratio));
      canvas.style.width = `${width}px`;
      canvas.style.height = `${height}px`;
      this.width = width;
      this.height = height;
    }
    this.text.setPixelRatio(ratio);
    pen.setTransform(ratio, 0, 0, ratio, 0, 0);
    pen.clearRect(0, 0, width, height);
    this.text.beginRedraw();
    this.images.beginFrame();
  }

  /** How much room `drawBase` will take, in full and in brief. Answers the height of the name's middle. */
  measure(plate: NameplateRecord, full: Size, brief: Size): number {
    const { styles } = this;
    const name = this.advance(plate.name, plate.currentTarget ? styles.targetName : styles.name, nameColourOf(plate));
    const guild = this.advance(plate.guildLabel, plate.currentTarget ? styles.targetGuild : styles.guild, GUILD);
    const raid = plate.raidMarkerUrl ? ROW.raid : 0;
    const marks = (plate.marker ? ROW.marker : 0) + (plate.comboPips > 0 ? ROW.combo : 0) + raid + 2;
    brief.width = (plate.hpVisible ? healthWidth(plate) : MARKER_WIDTH) + 4;
    brief.height = barsHeight(plate) + marks;
    let row = name + (plate.level ? 20 : 0);
    for (const badge of plate.badges) row += badge.size + 3;
    row +=
      this.advance(plate.aiLabel, styles.small, AI_TAG, 3) +
      this.advance(plate.cheaterLabel, styles.small, CHEATER_TAG, 3);
    const title = this.advance(plate.title, styles.small, TITLE);
    full.width = Math.max(brief.width, row + 4, guild + 4, title + 4);
    full.height = textStackHeight(plate) + marks;
    return textStackHeight(plate) - nameRowHeight(plate) / 2;
  }

  drawBase(plate: NameplateRecord, x: number, y: number): void {
    let top = y;
    this.pen.globalAlpha = plate.opacity;
    if (plate.castVisible) {
      top -= ROW.cast;
      this.drawCast(plate, x, top);
    }
    if (plate.hpVisible) {
      top -= ROW.health;
      this.drawHealth(plate, x, top);
    }
    if (!plate.brief) top = this.drawTexts(plate, x, top);
    top -= ROW.marker;
    if (plate.marker) this.drawMarker(plate, x, top);
    if (plate.comboPips > 0) {
      top -= ROW.combo;
      // Without a marker the pips would float over an empty slot.
      this.drawCombo(plate.comboPips, x, plate.marker ? top : top + ROW.marker);
    }
    this.drawImage(plate.raidMarkerUrl, x - 15, (plate.marker ? top : top + ROW.marker) - ROW.raid, 30);
    this.pen.globalAlpha = 1;
  }

  drawEmote(plate: NameplateRecord, x: number, y: number, alone = false): void {
    if (!plate.emoteIconUrl || !plate.emoteLabel) return;
    const { pen } = this;

    const marks = ROW.marker + (plate.comboPips > 0 ? ROW.combo : 0) + (plate.raidMarkerUrl ? ROW.raid : 0);
    const top = y - (alone ? 0 : textStackHeight(plate) + marks) - ROW.emote;
    const labelWidth = Math.min(56, this.advance(plate.emoteLabel, this.styles.guild, '#ffe9a8'));
    const width = Math.max(62, 49 + labelWidth);
    const left = x - width / 2;
    this.box(left, top, width, 42, 21);
    this.fill('#20160d', 'Canvas', this.forced ? '' : '#ffd65a66', 12);
    this.stroke('#f2d27a', 'CanvasText', 2);
    this.drawImage(plate.emoteIconUrl, left + 4, top + 4, 34);
    pen.save();
    this.box(left + 43, top, Math.max(1, width - 47), 42, 0);
    pen.clip();
    this.write(plate.emoteLabel, left + 43 + labelWidth / 2, top + 26, this.styles.guild, '#ffe9a8');
    pen.restore();
  }

  /** Guild, title and name, from the bottom up. Answers their top. */
  private drawTexts(plate: NameplateRecord, x: number, bottom: number): number {
    const { styles } = this;
    let top = bottom - guildRowHeight(plate);
    if (plate.currentTarget) this.write(plate.guildLabel, x, top + 11, styles.targetGuild, GUILD);
    else this.write(plate.guildLabel, x, top + 10, styles.guild, GUILD);
    if (plate.title) {
      top -= ROW.title;
      this.write(plate.title, x, top + 9, styles.small, TITLE);
    }
    return top - this.drawNameRow(plate, x, top);
  }

  /** Badges, tags, level and name side by side. Answers the row's height. */
  private drawNameRow(plate: NameplateRecord, x: number, bottom: number): number {
    const { styles } = this;
    const height = nameRowHeight(plate);
    const nameStyle = plate.currentTarget ? styles.targetName : styles.name;
    const nameColour = nameColourOf(plate);
    const nameWidth = this.advance(plate.name, nameStyle, nameColour);
    const levelWidth = this.advance(plate.level, styles.level, plate.levelColor, 6);
    const aiWidth = this.advance(plate.aiLabel, styles.small, AI_TAG, 3);
    const cheaterWidth = this.advance(plate.cheaterLabel, styles.small, CHEATER_TAG, 3);
    let total = nameWidth + levelWidth + aiWidth + cheaterWidth;
    for (const badge of plate.badges) total += badge.size + 3;
    let left = x - total / 2;
    const top = bottom - height;

    if (plate.border) {
      this.box(left - 5, top - 1, total + 10, height + 1, 6);
      this.stroke(plate.border.edge, 'Canvas', 3);
      this.stroke(plate.border.frame, 'CanvasText', 1.5);
      this.box(left - 3, top + 1, total + 6, height - 3, 4);
      this.stroke(plate.border.glow, 'Canvas', 1);
    }
    for (const badge of plate.badges) {
      this.drawBadge(badge, left, top + (height - badge.size) / 2);
      left += badge.size + 3;
    }
    this.write(plate.cheaterLabel, left + (cheaterWidth - 3) / 2, bottom - 3, styles.small, CHEATER_TAG);
    left += cheaterWidth;
    this.write(plate.aiLabel, left + (aiWidth - 3) / 2, bottom - 3, styles.small, AI_TAG);
    left += aiWidth;
    this.write(plate.level, left + (levelWidth - 6) / 2, bottom - 2, styles.level, plate.levelColor);
    left += levelWidth;
    if (plate.devOutline) {
      const halo = this.coloured(plate.currentTarget ? styles.targetDevName : styles.devName, nameColour);
      halo.stroke = this.forced ? 'Highlight' : plate.devOutline;
      this.text.draw(this.pen, plate.name, left + nameWidth / 2, bottom - 3, halo);
    }
    this.write(plate.name, left + nameWidth / 2, bottom - 3, nameStyle, nameColour);
    return height;
  }

  private drawMarker({ marker, markerTone, opacity }: NameplateRecord, x: number, top: number): void {
    const { pen, forced } = this;
    if (markerTone === 'loot') {
      drawLootBagGlyph(pen, x, top + 14, forced ? 'CanvasText' : GOLD, forced ? 'Canvas' : '#1b1205');
      return;
    }
    const colour = MARKER_COLOURS[markerTone] ?? GOLD;
    pen.save();
    if (markerTone === 'cooldown') pen.globalAlpha = opacity * 0.55;
    this.write(marker, x, top + 21, this.styles.marker, colour);
    // Where colour says nothing, a line tells these two apart from a new quest.
    if (forced && (markerTone === 'repeat' || markerTone === 'cooldown')) {
      const half = this.advance(marker, this.styles.marker, colour) / 2;
      if (markerTone === 'cooldown') pen.setLineDash(DASHED);
      pen.beginPath();
      pen.moveTo(x - half, top + 24);
      pen.lineTo(x + half, top + 24);
      this.stroke(colour, 'CanvasText', 2);
    }
    pen.restore();
  }

  private drawHealth(plate: NameplateRecord, x: number, y: number): void {
    const width = healthWidth(plate);
    const left = x - width / 2;
    this.box(left, y, width, 4, 2);
    this.fill('#2a0000', 'Canvas', plate.threat ? '#c0392b' : '', 8);
    if (plate.hpFill > 0) {
      this.box(left, y, width * Math.min(1, plate.hpFill), 4, 2);
      this.fill(healthColour(plate), 'Highlight');
    }
    this.box(left - 0.5, y - 0.5, width + 1, 5, 2);
    this.stroke(healthEdge(plate), 'CanvasText', plate.frame === 'boss' ? 2 : 1);
  }

  private drawCast(plate: NameplateRecord, x: number, y: number): void {
    this.box(x - 40, y, 80, 8, 2);
    this.fill('#1a1205', 'Canvas');
    this.stroke('#000', 'CanvasText', 1);
    if (plate.castFill > 0) {
      this.box(x - 39, y + 1, Math.max(1, 78 * Math.min(1, plate.castFill)), 6, 1);
      this.fill(plate.castChannel ? '#48a4e8' : '#e4ac2c', 'Highlight');
    }
    this.write(plate.castLabel, x, y + 7, this.styles.cast, '#fff');
  }

  private drawCombo(pips: number, x: number, y: number): void {
    for (let pip = 0; pip < 5; pip++) {
      this.box(x - 23.5 + pip * 10, y, 7, 7, 3.5);
      this.fill(pip < pips ? '#e8453a' : '#3a1010', pip < pips ? 'Highlight' : 'Canvas');
      this.stroke(pip < pips ? '#5a0c08' : '#000', 'CanvasText', 1);
    }
  }

  private drawBadge({ url, size, circular, border, glow }: NameplateBadge, x: number, y: number): void {
    const { pen } = this;
    pen.save();
    if (glow) {
      pen.shadowColor = glow;
      pen.shadowBlur = 5;
    }
    if (circular) {
      this.box(x, y, size, size, size / 2);
      pen.clip();
    }
    this.drawImage(url, x, y, size);
    pen.restore();
    if (!circular || !border) return;
    this.box(x + 0.75, y + 0.75, size - 1.5, size - 1.5, size / 2);
    this.stroke(border, 'CanvasText', 1.5);
  }

  private drawImage(url: string, x: number, y: number, size: number): void {
    const image = this.images.get(url);
    if (image) this.pen.drawImage(image, x, y, size, size);
  }

  private coloured(style: TextSpriteStyle, fill: string): TextSpriteStyle {
    style.fill = this.forced ? 'CanvasText' : fill;
    style.stroke = this.forced ? 'Canvas' : '#000';
    return style;
  }

  private write(text: string, x: number, y: number, style: TextSpriteStyle, fill: string): void {
    if (text) this.text.draw(this.pen, text, x, y, this.coloured(style, fill));
  }

  private advance(text: string, style: TextSpriteStyle, fill: string, gap = 0): number {
    return text ? this.text.measureAdvance(text, this.coloured(style, fill)) + gap : 0;
  }

  private box(x: number, y: number, width: number, height: number, radius: number): void {
    this.pen.beginPath();
    this.pen.roundRect(x, y, width, height, radius);
  }

  private fill(colour: string, forced: SystemColour, glow = '', blur = 0): void {
    const { pen } = this;
    pen.fillStyle = this.forced ? forced : colour;
    if (glow) {
      pen.shadowColor = this.forced ? 'CanvasText' : glow;
      pen.shadowBlur = blur;
    }
    pen.fill();
    if (glow) pen.shadowColor = 'transparent';
  }

  private stroke(colour: string, forced: SystemColour, width: number): void {
    this.pen.strokeStyle = this.forced ? forced : colour;
    this.pen.lineWidth = width;
    this.pen.stroke();
  }
}
