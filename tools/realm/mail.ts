// A realm sends no mail: it writes each letter into its data folder, for whoever runs it to pass on.
import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { crowdsAround } from './households';
import type { Addresses } from './store/addresses';

/** To one account, to all of a household, and to all. The links in older ones have long run out. */
const KEPT_LETTERS = { one: 20, household: 200, all: 2000 };
const NOT_YOU = 'If that was not you, choose a new password at once.';

/** `detail` is the link to open, or the address that the letter is about. */
const letters = {
  passwordReset: (detail: string) => [
    'Reset your password',
    `Open this link within an hour to choose a new password:\n\n${detail}\n\nIf you did not ask for it, do nothing.`,
  ],
  confirmEmail: (detail: string) => [
    'Confirm your new email address',
    `Open this link within a day to make this the address of your account:\n\n${detail}`,
  ],
  emailChanging: (detail: string) => [
    'Your email address is about to change',
    `Somebody has asked to change the address of your account to ${detail}. ${NOT_YOU}`,
  ],
  dataExported: () => ['Your data was downloaded', `A copy of your account and characters was downloaded. ${NOT_YOU}`],
};

interface Addressee {
  id: number;
  username: string;
  email: string;
}

interface KeptLetter {
  name: string;
  to: number;
  /** The household for which it counts; empty where none is known. */
  home: string;
}

export class Mail {
  private written = 0;
  /** The earliest first. */
  private kept: KeptLetter[];

  constructor(
    private readonly folder: string,
    private readonly addresses: Addresses,
    private readonly now: () => number,
    private readonly log: (line: string) => void,
    private readonly onSent: () => void = () => {},
  ) {
    const files = existsSync(folder) ? readdirSync(folder).sort() : [];
    this.kept = files.filter((file) => file.endsWith('.txt')).map((file) => this.letterIn(file));
  }

  /** An account without an address gets none. */
  send(kind: keyof typeof letters, { id, username, email }: Addressee, detail = ''): void {
    if (!email) return;
    const [subject, text] = letters[kind](detail);
    const date = new Date(this.now());
    // The names sort by time, and hold nothing that a player has typed.
    const serial = `${String(++this.written).padStart(4, '0')}-${randomBytes(2).toString('hex')}`;
    const name = `${date.toISOString().replace(/[:.]/g, '-')}-${serial}-account${id}-${kind}.txt`;
    const file = join(this.folder, name);
    mkdirSync(this.folder, { recursive: true, mode: 0o700 });
    const head = `To: ${email}\nDate: ${date.toUTCString()}\nSubject: Ostravel: ${subject}`;
    writeFileSync(file, `${head}\n\nHello ${username},\n\n${text}\n`, { mode: 0o600 });
    this.clear(this.letterIn(name));
    this.log(`Mail for ${username}: ${file}`);
    this.onSent();
  }

  private letterIn(name: string): KeptLetter {
    const to = Number(/-account(\d+)-/.exec(name)?.[1]);
    return { name, to, home: this.addresses.homeOf(to) ?? '' };
  }

  /** The oldest letters, once there are too many. */
  private clear(newest: KeptLetter): void {
    const kept = [...this.kept, newest];
    const beyond = (most: number, isAmong: (letter: KeptLetter) => boolean) => kept.filter(isAmong).slice(0, -most);
    const tooMany = [
      beyond(KEPT_LETTERS.one, ({ to }) => to === newest.to),
      ...(newest.home ? crowdsAround(newest.home) : []).map(({ first, last, worth }) =>
        beyond(worth * KEPT_LETTERS.household, ({ home }) => first <= home && home <= last),
      ),
      beyond(KEPT_LETTERS.all, () => true),
    ];
    const old = new Set(tooMany.flat());
    for (const { name } of old) rmSync(join(this.folder, name), { force: true });
    this.kept = kept.filter((letter) => !old.has(letter));
  }
}
