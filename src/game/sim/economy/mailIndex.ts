// The letters of each recipient, so that no question about one player looks through the whole post.
import type { MailRecord } from './postOffice';

const NONE: readonly MailRecord[] = [];

export class MailIndex {
  /** By recipient key, in the order of booking. */
  private readonly buckets = new Map<string, MailRecord[]>();
  /** Delivered and not yet read. */
  private readonly unread = new Map<string, number>();
  readonly undelivered = new Set<MailRecord>();

  bucketFor(key: string): readonly MailRecord[] {
    return this.buckets.get(key) ?? NONE;
  }

  unreadFor(key: string): number {
    return this.unread.get(key) ?? 0;
  }

  track(letter: MailRecord, now: number): void {
    const { recipientKey: key } = letter;
    const bucket = this.buckets.get(key);
    if (bucket) bucket.push(letter);
    else this.buckets.set(key, [letter]);
    if (letter.deliverAt > now) this.undelivered.add(letter);
    else if (!letter.read) this.countUnread(key, 1);
  }

  untrack(letter: MailRecord): void {
    const { recipientKey: key } = letter;
    const bucket = this.buckets.get(key);
    const at = bucket?.indexOf(letter) ?? -1;
    if (!bucket || at < 0) return;
    bucket.splice(at, 1);
    if (bucket.length === 0) this.buckets.delete(key);
    if (!this.undelivered.delete(letter) && !letter.read) this.countUnread(key, -1);
  }

  rekey(letter: MailRecord, key: string, now: number): void {
    this.untrack(letter);
    letter.recipientKey = key;
    this.track(letter, now);
  }

  markRead(letter: MailRecord): void {
    if (letter.read) return;
    letter.read = true;
    if (!this.undelivered.has(letter)) this.countUnread(letter.recipientKey, -1);
  }

  /** Answers how many have arrived. */
  deliverDue(now: number): number {
    let delivered = 0;
    for (const letter of this.undelivered) {
      if (letter.deliverAt > now) continue;
      this.undelivered.delete(letter);
      if (!letter.read) this.countUnread(letter.recipientKey, 1);
      delivered++;
    }
    return delivered;
  }

  rebuild(letters: readonly MailRecord[], now: number): void {
    for (const table of [this.buckets, this.unread, this.undelivered]) table.clear();
    for (const letter of letters) this.track(letter, now);
  }

  private countUnread(key: string, by: number): void {
    const count = this.unreadFor(key) + by;
    if (count > 0) this.unread.set(key, count);
    else this.unread.delete(key);
  }
}
