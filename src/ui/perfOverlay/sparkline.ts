interface Sparkline {
  cssW: number;
  cssH: number;
  /** Anything that a canvas takes. */
  color: string;
  samples: readonly number[];
  targetMs: number;
}

/** The graph reaches to three times the target, or to its highest frame when that is more, up to ten times. */
const HEADROOM = { least: 3, most: 10 };

export function drawPerfSparkline(
  ctx: CanvasRenderingContext2D,
  { cssW, cssH, color, samples, targetMs }: Sparkline,
): void {
  ctx.clearRect(0, 0, cssW, cssH);
  if (samples.length < 2) return;
  const top = Math.min(Math.max(HEADROOM.least * targetMs, ...samples), HEADROOM.most * targetMs);
  const yOf = (ms: number) => cssH - 1 - (Math.min(ms, top) / top) * (cssH - 2);
  const trace = (): void => {
    for (const [i, ms] of samples.entries()) ctx.lineTo((i / (samples.length - 1)) * cssW, yOf(ms));
  };
  ctx.strokeStyle = ctx.fillStyle = color;

  ctx.globalAlpha = 0.28;
  ctx.lineWidth = 1;
  ctx.setLineDash([3, 3]);
  ctx.beginPath();
  ctx.moveTo(0, yOf(targetMs));
  ctx.lineTo(cssW, yOf(targetMs));
  ctx.stroke();
  ctx.setLineDash([]);

  ctx.globalAlpha = 0.14;
  ctx.beginPath();
  ctx.moveTo(0, cssH);
  trace();
  ctx.lineTo(cssW, cssH);
  ctx.closePath();
  ctx.fill();

  ctx.globalAlpha = 0.85;
  ctx.lineWidth = 1.25;
  ctx.beginPath();
  trace();
  ctx.stroke();
  ctx.globalAlpha = 1;
}
