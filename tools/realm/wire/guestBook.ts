// What the keeper reads of who comes and goes: a line at once, and then one every few seconds at most, however many they are.
const BETWEEN_LINES_MS = 5000;
const NAMES_IN_A_LINE = 5;

function inWords(names: readonly string[], done: string, realm: string): string {
  const shown = names.length > NAMES_IN_A_LINE ? names.slice(0, NAMES_IN_A_LINE) : names.slice(0, -1);
  const last = names.length > shown.length + 1 ? `${names.length - shown.length} others` : names[names.length - 1];
  const who = shown.length > 0 ? `${shown.join(', ')} and ${last}` : last;
  return `${who} ${names.length > 1 ? 'have' : 'has'} ${done} ${realm}.`;
}

export class GuestBook {
  private readonly came: string[] = [];
  private readonly left: string[] = [];
  private quietUntilMs = 0;

  constructor(
    private readonly realm: string,
    private readonly log: (line: string) => void,
  ) {}

  comes(name: string): void {
    this.came.push(name);
  }

  leaves(name: string): void {
    this.left.push(name);
  }

  /** In every tick. `present`: how many are there now. */
  write(nowMs: number, present: number): void {
    if (nowMs < this.quietUntilMs || this.came.length + this.left.length === 0) return;
    this.quietUntilMs = nowMs + BETWEEN_LINES_MS;
    const news = [
      ...(this.came.length > 0 ? [inWords(this.came.splice(0), 'come to', this.realm)] : []),
      ...(this.left.length > 0 ? [inWords(this.left.splice(0), 'left', this.realm)] : []),
    ];
    this.log(`${news.join(' ')} Players there now: ${present}.`);
  }
}
