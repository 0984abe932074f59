// One client's snapshot while it is put together, from pieces of JSON that many clients share.

/** Keeps its room from tick to tick: two hundred clients' lists, grown anew each time, keep the collector busy. */
class Pieces {
  private readonly pieces: string[] = [];
  private count = 0;

  constructor(
    private readonly opening: string,
    private readonly closing = ']',
  ) {}

  push(piece: string): void {
    this.pieces[this.count++] = piece;
  }

  /** The member with a comma before it, or an empty text. It is empty afterwards. */
  take(): string {
    const { pieces, count } = this;
    if (count === 0) return '';
    this.count = 0;
    if (pieces.length !== count) pieces.length = count;
    return this.opening + pieces.join() + this.closing;
  }
}

/** The members are those of `SnapFrame` and its `self`. */
export class SnapshotParts {
  readonly went = new Pieces(',"went":[');
  readonly came = new Pieces(',"came":[');
  readonly changed = new Pieces(',"changed":[');
  readonly near = new Pieces(',"near":[');
  readonly far = new Pieces(',"far":[');
  readonly events = new Pieces(',"events":[');
  place = '';
  readonly units = new Pieces(',"units":[');
  /** Each `"name":value`. */
  readonly readings = new Pieces(',"readings":{', '}');
  party = '';

  /** Writes the frame, and begins the next. `head` is its JSON without these parts, and without its closing brace. */
  take(head: string): string {
    const self =
      (this.place && `,"place":${this.place}`) +
      this.units.take() +
      this.readings.take() +
      (this.party && `,"party":${this.party}`);
    this.place = this.party = '';
    return (
      head +
      this.went.take() +
      this.came.take() +
      this.changed.take() +
      this.near.take() +
      this.far.take() +
      (self && `,"self":{${self.slice(1)}}`) +
      this.events.take() +
      '}'
    );
  }
}
