// Where the time from Enter World to the first step goes.
import { rounded } from './samples';

export interface Span {
  name: string;
  startTime: number;
  duration: number;
}

export interface SpanNode {
  span: Span;
  children: SpanNode[];
}

export interface SpanPhase {
  name: string;
  ms: number;
  /** How many spans of the name there were. */
  count: number;
  startMs: number;
  children: SpanPhase[];
  /** Without its children. */
  selfMs: number;
}

export interface LoadSummary {
  totalMs: number;
  phases: SpanPhase[];
  unattributedMs: number;
}

/** Two clocks never quite agree on an end. */
const TOLERANCE_MS = 0.001;
const endOf = ({ startTime, duration }: Span): number => startTime + duration;

/** A span that lies within another hangs beneath it. */
export function buildSpanTree(spans: readonly Span[]): SpanNode[] {
  const roots: SpanNode[] = [];
  // The chain of spans that may still hold the next one, outermost first.
  const open: SpanNode[] = [];
  // Of two spans with the same start the longer comes first, so that a parent is always placed
  // before its children.
  for (const span of spans.toSorted((a, b) => a.startTime - b.startTime || b.duration - a.duration)) {
    const node: SpanNode = { span, children: [] };
    // Spans that end before this one can't hold it. With A from 0 to 100, B from 10 to 40 and C
    // from 30 to 60, C outlasts B, so B is dropped and C hangs beneath A, next to B.
    while (open.length > 0 && endOf(span) > endOf(open[open.length - 1].span) + TOLERANCE_MS) open.pop();
    (open.at(-1)?.children ?? roots).push(node);
    open.push(node);
  }
  return roots;
}

/**
 * Merges siblings of the same name and then does the same with their pooled children. Two siblings
 * of 30 and 20 ms become one phase of 50 ms with a count of 2. A span that began before origin
 * gets a negative startMs.
 */
export function aggregateSpanPhases(nodes: readonly SpanNode[], origin: number): SpanPhase[] {
  const names = new Set(nodes.map(({ span }) => span.name));
  const phases = [...names].map((name): SpanPhase => {
    const group = nodes.filter(({ span }) => span.name === name);
    const ms = group.reduce((sum, { span }) => sum + span.duration, 0);
    const children = aggregateSpanPhases(
      group.flatMap((node) => node.children),
      origin,
    );
    // Children may overlap and add up to more than their parent, which is why selfMs is held at
    // zero or above.
    const inChildren = children.reduce((sum, child) => sum + child.ms, 0);
    return {
      name,
      ms: rounded(ms),
      count: group.length,
      startMs: rounded(Math.min(...group.map(({ span }) => span.startTime)) - origin),
      children,
      selfMs: rounded(Math.max(0, ms - inChildren)),
    };
  });
  return phases.sort((a, b) => a.startMs - b.startMs);
}

function findNode(nodes: readonly SpanNode[], name: string): SpanNode | null {
  for (const node of nodes) {
    const found = node.span.name === name ? node : findNode(node.children, name);
    if (found) return found;
  }
  return null;
}

/** Splits one span into its phases; what lies outside it is listed too. */
export function attributeSpanPhases(spans: readonly Span[], name: string): LoadSummary {
  const tree = buildSpanTree(spans);
  const whole = spans.find((span) => span.name === name);
  // Without the named span there is no origin, so start times stay on the page's clock.
  if (!whole) return { totalMs: 0, phases: aggregateSpanPhases(tree, 0), unattributedMs: 0 };
  const node = findNode(tree, name);
  const origin = whole.startTime;
  const own = aggregateSpanPhases(node?.children ?? [], origin);
  const others = tree.filter((root) => root !== node);
  // Only direct children count; the roots listed beside them leave the rest untouched. A span of
  // 1000 ms with children of 600 and 300 has 100 ms unattributed.
  const attributed = own.reduce((sum, { ms }) => sum + ms, 0);
  return {
    totalMs: rounded(whole.duration),
    phases: [...aggregateSpanPhases(others, origin), ...own].sort((a, b) => a.startMs - b.startMs),
    unattributedMs: rounded(Math.max(0, whole.duration - attributed)),
  };
}

export type LoadPhase =
  | 'sim-build'
  | 'realm-connect'
  | 'assets'
  | 'scene-build'
  | 'zones'
  | 'prewarm'
  | 'first-frame-wait'
  | 'settle-cover'
  | 'curtain-fade';

/** Each phase ends where the next begins. */
export class LoadProfile {
  private readonly startedAt = performance.now();
  private current: { phase: LoadPhase; start: number } | null = null;

  begin(phase: LoadPhase): void {
    this.endPhase();
    this.current = { phase, start: performance.now() };
  }

  finish(): LoadSummary {
    // The last phase has to be closed before 'entry' is measured, or it would outlast the span it
    // should lie in.
    this.endPhase();
    performance.measure('entry', { start: this.startedAt });
    // Takes in the whole timeline, so measures made elsewhere on the page show up among the phases
    // too.
    return attributeSpanPhases(performance.getEntriesByType('measure'), 'entry');
  }

  private endPhase(): void {
    if (!this.current) return;
    const { phase, start } = this.current;
    // With no end given, the measure runs up to this moment.
    performance.measure(phase, { start });
    this.current = null;
  }
}
