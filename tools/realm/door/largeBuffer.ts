// Megabytes that come and go. What the allocator frees, it mostly keeps. But a buffer whose size can change has pages of its own,
// and they go back to the system.

/** As Node has it, and the language's types not yet. */
interface ResizableBuffer extends ArrayBuffer {
  readonly resizable: boolean;
  resize(bytes: number): void;
}
const ResizableBuffer = ArrayBuffer as unknown as new (
  bytes: number,
  options: { maxByteLength: number },
) => ResizableBuffer;

/** What is smaller is cheaper the common way. */
const LARGE_BYTES = 64 * 1024;

/** At once. The collector would come for it only after some more. */
export function letGo({ buffer }: Uint8Array): void {
  const { resizable } = buffer as ResizableBuffer;
  if (resizable) (buffer as ResizableBuffer).resize(0);
}

/** A body that grows with what comes of it. */
export class GrowingBody {
  length = 0;
  private pieces: Buffer[] = [];
  private large: Buffer | null = null;

  constructor(private readonly mostBytes: number) {}

  add(piece: Buffer): void {
    let at = this.large?.length ?? 0;
    this.pieces.push(piece);
    this.length += piece.length;
    if (this.length < LARGE_BYTES) return;
    const buffer = (this.large?.buffer as ResizableBuffer) ?? new ResizableBuffer(0, { maxByteLength: this.mostBytes });
    buffer.resize(this.length);
    this.large = Buffer.from(buffer, 0, this.length);
    for (const each of this.pieces.splice(0)) at += each.copy(this.large, at);
  }

  /** Whoever has taken it lets go of it. */
  take(): Buffer {
    const whole = this.large ?? Buffer.concat(this.pieces);
    this.pieces = [];
    this.large = null;
    return whole;
  }
}
