// One client's snapshot while it is put together, from pieces of JSON that many clients share.

function list(name: string, pieces: readonly string[]): string {
  return pieces.length === 0 ? '' : `,"${name}":[${pieces.join()}]`;
}

/** The members are those of `SnapFrame` and its `self`. */
export class SnapshotParts {
  went: string[] = [];
  came: string[] = [];
  changed: string[] = [];
  near: string[] = [];
  far: string[] = [];
  events: string[] = [];
  place = '';
  units: string[] = [];
  /** Each `"name":value`. */
  readings: string[] = [];

  /** `head` is the frame's JSON without these parts, and without its closing brace. */
  write(head: string): string {
    const self =
      (this.place && `,"place":${this.place}`) +
      list('units', this.units) +
      (this.readings.length === 0 ? '' : `,"readings":{${this.readings.join()}}`);
    return (
      head +
      list('went', this.went) +
      list('came', this.came) +
      list('changed', this.changed) +
      list('near', this.near) +
      list('far', this.far) +
      (self && `,"self":{${self.slice(1)}}`) +
      list('events', this.events) +
      '}'
    );
  }
}
