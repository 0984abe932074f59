// Text that is drawn every frame is painted once and then copied.
import { clamp } from '../game/content/shared/numbers';

/**
 * All four fields take part in the cache key. Leaving out stroke means no outline and is cached as
 * such, whereas an empty string for fill or stroke keeps the sprite out of the cache.
 */
export interface TextSpriteStyle {
  font: string;
  fill: string;
  stroke?: string;
  lineWidth?: number;
}

interface TextSprite {
  /**
   * The bitmap is sized in device pixels, unlike the measurements beside it.
   */
  canvas: HTMLCanvasElement;
  /** The anchor inside the sprite, and its size, in CSS pixels. */
  originX: number;
  originY: number;
  width: number;
  height: number;
  /**
   * The measured text width without outline or padding, for callers that lay out text.
   */
  advance: number;
  bytes: number;
}

/**
 * An entry sits in two structures at once: the innermost map finds it by text, and the linked list
 * ranks it by last use. Adding or evicting one has to update both.
 */
interface Entry {
  sprite: TextSprite;
  text: string;
  /**
   * The map that holds this entry, kept so that eviction can delete it without going through the
   * font, fill, stroke and width levels again.
   */
  owner: Map<string, Entry>;
  /**
   * Points towards the oldest entry, next towards the newest; null marks the end of the list.
   */
  prev: Entry | null;
  next: Entry | null;
}

type Pen = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;
type ByWidth = Map<number, Map<string, Entry>>;
/**
 * Used both for painting and for the key, so a style without lineWidth shares its sprite with one
 * that asks for 3.
 */
const DEFAULT_OUTLINE = 3;
/**
 * Caps how far a sharp stroke corner can stick out, at lineWidth * MITER_LIMIT / 2 from the
 * outline. The padding is worked out from the same constant, so the two have to change together.
 */
const MITER_LIMIT = 2;
const MARGIN = 1;

/**
 * Returns the map stored under key, creating and storing an empty one on first use. Nested calls
 * walk down the levels of the cache one key at a time.
 */
function inner<K, V extends Map<unknown, unknown>>(outer: Map<K, V>, key: K): V {
  let map = outer.get(key);
  if (!map) {
    map = new Map() as V;
    outer.set(key, map);
  }
  return map;
}

/**
 * Measures the text, sizes a canvas to fit it with its outline, then paints it there. With a 12px
 * font, an advance of 20, the default outline and no bounding boxes, the pad is 4, the anchor (14,
 * 16) and the size 28 by 24; at ratio 1.5 that makes a canvas of 42 by 36 pixels, or 6048 bytes.
 * Returns null when there is no 2D context.
 */
function renderTextSprite(text: string, style: TextSpriteStyle, ratio: number): TextSprite | null {
  const canvas = document.createElement('canvas');
  const pen = canvas.getContext('2d');
  if (!pen) return null;
  const setType = (): void => {
    pen.font = style.font;
    pen.textAlign = 'center';
    pen.textBaseline = 'alphabetic';
  };
  // The font has to be set before measuring, and so does the centre alignment, because the
  // bounding box distances are taken from the alignment point.
  setType();
  const metrics = pen.measureText(text);
  // A metric that is missing or NaN would turn Math.max into NaN and spoil the canvas size, so the
  // floor stands in for it.
  const atLeast = (floor: number, value: number) => (Number.isFinite(value) ? Math.max(floor, value) : floor);
  const advance = atLeast(0, metrics.width);
  // Takes the number in front of px, so "bold 14px serif" gives 14; a font given in another unit
  // counts as 12. It serves as the least ascent and, times 0.3, the least descent.
  const size = Number(/([\d.]+)px/.exec(style.font)?.[1] ?? 12);
  const lineWidth = style.lineWidth ?? DEFAULT_OUTLINE;
  // For an outline of 3 this is ceil(3 * 2 / 2) + 1 = 4 CSS pixels on each side, so that the
  // stroke isn't cut off at the canvas edge.
  const pad = Math.ceil((lineWidth * MITER_LIMIT) / 2) + MARGIN;
  const originX = Math.ceil(atLeast(advance / 2, metrics.actualBoundingBoxLeft)) + pad;
  const originY = Math.ceil(atLeast(size, metrics.actualBoundingBoxAscent)) + pad;
  const width = originX + Math.ceil(atLeast(advance / 2, metrics.actualBoundingBoxRight)) + pad;
  const height = originY + Math.ceil(atLeast(size * 0.3, metrics.actualBoundingBoxDescent)) + pad;

  // Rounded up so that a fractional ratio doesn't cut the last column: 29 CSS pixels at 1.5 are
  // 43.5, which becomes 44.
  canvas.width = Math.ceil(width * ratio);
  canvas.height = Math.ceil(height * ratio);
  // Must follow the resize, which resets the transform as well. From here on, coordinates and line
  // width are in CSS pixels.
  pen.scale(ratio, ratio);
  setType(); // resizing reset the context
  // The outline goes first, so that the fill covers the half of the stroke that falls inside the
  // letters.
  if (style.stroke) {
    pen.strokeStyle = style.stroke;
    pen.lineWidth = lineWidth;
    pen.miterLimit = MITER_LIMIT;
    pen.strokeText(text, originX, originY);
  }
  pen.fillStyle = style.fill;
  pen.fillText(text, originX, originY);
  // Four bytes per device pixel, counted from the canvas because its rounded size is the one that
  // takes memory.
  return { canvas, originX, originY, width, height, advance, bytes: canvas.width * canvas.height * 4 };
}

/**
 * Keeps painted text with the least recently used at the front of the eviction queue. Nested maps
 * find a sprite by style and text, and a doubly linked list holds the order of use. A repaint
 * calls beginRedraw first to trim what is over the limits, then draw for each text. The number of
 * linked entries equals size, and the sum of their sprites' bytes equals bytes.
 */
export class TextSpriteCache {
  size = 0;
  bytes = 0;
  /** Font, fill, stroke, outline width, text: nested, so that no key is built per draw. */
  private readonly fonts = new Map<string, Map<string, Map<string | undefined, ByWidth>>>();
  /**
   * Eviction starts here and new or reused entries join at newest. Both are null when the cache is
   * empty.
   */
  private oldest: Entry | null = null;
  private newest: Entry | null = null;
  /**
   * Applies to every cached sprite and is not part of the key, which is why a change empties the
   * cache.
   */
  private pixelRatio = 1;
  private readonly spriteLimit: number;
  private readonly byteLimit: number;

  /**
   * Fractions are rounded down and the sprite limit is at least 1. The byte limit may be 0, in
   * which case no sprite is retained; one that isn't finite means no byte limit.
   */
  constructor(spriteLimit = 384, byteLimit = Infinity) {
    this.spriteLimit = Math.max(1, Math.floor(spriteLimit));
    this.byteLimit = Number.isFinite(byteLimit) ? Math.max(0, Math.floor(byteLimit)) : Infinity;
  }

  clear(): void {
    this.fonts.clear();
    this.oldest = this.newest = null;
    this.size = this.bytes = 0;
  }

  /**
   * A ratio that isn't finite counts as 1. The comparison uses the clamped value, so going from 3
   * to 4 keeps the sprites, while a real change drops them because they were painted at the old
   * resolution.
   */
  setPixelRatio(ratio: number): void {
    const clamped = Number.isFinite(ratio) ? clamp(ratio, 1, 3) : 1;
    if (clamped === this.pixelRatio) return;
    this.pixelRatio = clamped;
    this.clear();
  }

  /** Call before each repaint. Within one, the count may pass its limit, so that nothing shown is painted twice. */
  beginRedraw(): void {
    // Evicts from the oldest end until both limits hold, or until the list is empty.
    while (this.oldest && (this.size > this.spriteLimit || this.bytes > this.byteLimit)) {
      const entry = this.oldest;
      // Moves oldest on to the next entry, without which the loop would meet the same entry again.
      this.unlink(entry);
      entry.owner.delete(entry.text);
      this.size--;
      this.bytes -= entry.sprite.bytes;
    }
  }

  /** Centred on x, with its baseline at y. */
  draw(pen: Pen, text: string, x: number, y: number, style: TextSpriteStyle): void {
    const sprite = this.sprite(text, style);
    if (!sprite) return;
    const ratio = this.pixelRatio;
    // Rounds in device pixels and converts back, so the copy isn't blurred across pixel borders.
    // This relies on the pen's own transform scaling by the same ratio.
    const left = Math.round((x - sprite.originX) * ratio) / ratio;
    const top = Math.round((y - sprite.originY) * ratio) / ratio;
    // The target size comes from the canvas and not from sprite.width, because the canvas was
    // rounded up: 44 pixels at 1.5 are drawn 29.33 wide, which maps them one to one.
    pen.drawImage(sprite.canvas, left, top, sprite.canvas.width / ratio, sprite.canvas.height / ratio);
  }

  /**
   * Goes through the cache like draw, so measuring a new text also paints and stores it, and
   * measuring a known one counts as a use. Empty text, or a failed render, gives 0.
   */
  measureAdvance(text: string, style: TextSpriteStyle): number {
    return this.sprite(text, style)?.advance ?? 0;
  }

  /**
   * Finds or paints the sprite for a text and marks it as the most recently used. Returns null for
   * empty text or when rendering fails.
   */
  private sprite(text: string, style: TextSpriteStyle): TextSprite | null {
    if (!text) return null;
    // An empty colour is one whose style sheet hasn't arrived yet.
    if (style.fill === '' || style.stroke === '') return renderTextSprite(text, style, this.pixelRatio);
    // A missing stroke is a key of its own here, undefined, so plain and outlined text don't share
    // a sprite.
    const byWidth = inner(inner(inner(this.fonts, style.font), style.fill), style.stroke);
    const owner = inner(byWidth, style.lineWidth ?? DEFAULT_OUTLINE);
    const known = owner.get(text);
    if (known) {
      // A hit moves to the newest end, which is what protects text in steady use from eviction.
      this.unlink(known);
      this.append(known);
      return known.sprite;
    }
    const sprite = renderTextSprite(text, style, this.pixelRatio);
    // A failure isn't stored, so the next draw of the same text tries again.
    if (!sprite) return null;
    const entry = { sprite, text, owner, prev: null, next: null };
    owner.set(text, entry);
    this.append(entry);
    this.size++;
    this.bytes += sprite.bytes;
    // A finite byte limit is enforced right after each new sprite instead of waiting for the next
    // repaint. The new entry may itself be evicted, but the local reference still lets the caller
    // draw it.
    if (this.byteLimit < Infinity) this.beginRedraw();
    return sprite;
  }

  /**
   * Overwrites both links, so an entry already in the list has to be unlinked first. In an empty
   * list the entry becomes oldest as well as newest.
   */
  private append(entry: Entry): void {
    entry.prev = this.newest;
    entry.next = null;
    if (this.newest) this.newest.next = entry;
    else this.oldest = entry;
    this.newest = entry;
  }

  /**
   * Closes the gap between the neighbours and moves oldest or newest when the entry was at an end;
   * a lone entry leaves both null. The entry's own links stay as they were, so it must then be
   * appended again or dropped.
   */
  private unlink({ prev, next }: Entry): void {
    if (prev) prev.next = next;
    else this.oldest = next;
    if (next) next.prev = prev;
    else this.newest = prev;
  }
}

/**
 * Draws a small bag with a plus beside it straight onto the pen, without the sprite cache. The
 * shape is laid out around (x, y) and has a fixed size in the pen's units.
 */
export function drawLootBagGlyph(pen: Pen, x: number, y: number, fill: string, stroke: string): void {
  // Together with the restore at the end, keeps the translation, colours and line settings from
  // leaking into the caller's drawing.
  pen.save();
  pen.translate(x, y);
  pen.lineJoin = pen.lineCap = 'round';
  pen.lineWidth = 1.5;
  pen.fillStyle = fill;
  pen.strokeStyle = stroke;
  pen.beginPath();
  pen.moveTo(-6, -3);
  pen.quadraticCurveTo(-9, 3, -5, 6);
  pen.quadraticCurveTo(0, 8, 5, 6);
  pen.quadraticCurveTo(9, 3, 6, -3);
  pen.closePath();
  // Filled before the other parts join the path, so the fill colour covers the body alone. With no
  // new beginPath after it, the single stroke at the end outlines the body, neck, knot and plus
  // together.
  pen.fill();
  pen.moveTo(-5, -3); // the neck
  pen.quadraticCurveTo(0, 1, 5, -3);
  pen.lineTo(0, -6);
  pen.closePath();
  // Starts at the arc's own first point, 1.25 to the right of its centre, so that no line is drawn
  // from the neck to the circle.
  pen.moveTo(1.25, 1); // the knot
  pen.arc(0, 1, 1.25, 0, 2 * Math.PI);
  // Two strokes crossing at (7, -5), each reaching 2 units either way from there.
  pen.moveTo(7, -7); // a plus
  pen.lineTo(7, -3);
  pen.moveTo(5, -5);
  pen.lineTo(9, -5);
  pen.stroke();
  pen.restore();
}
