import { lookupAdminText } from '../language/adminText';

export interface ChartPoint {
  label: string;
  value: number;
  title?: string;
  secondaryValue?: number;
}

interface ChartProps {
  points: readonly ChartPoint[];
  valueSuffix?: string;
}

const WIDTH = 560;
const BASE = 164;
const TALLEST = 156;
const LABEL_Y = 176;
const MOST_LABELS = 10;
/** Nearer to an edge, the middle of a label can't stand under its point. */
const LABEL_REACH = 24;

const heightOf = (value: number, top: number): number => Math.max(1, Math.round((value / top) * TALLEST));
const titleOf = ({ title, label, value }: ChartPoint, suffix: string): string => title ?? `${label}: ${value}${suffix}`;

const anchorAt = (x: number) => (x < LABEL_REACH ? 'start' : x > WIDTH - LABEL_REACH ? 'end' : 'middle');

/** Of many labels only so many that they can be read. */
function Labels({ points, xAt }: { points: readonly ChartPoint[]; xAt: (index: number) => number }) {
  const step = Math.max(1, Math.ceil(points.length / MOST_LABELS));
  return (
    <>
      {points.map(
        ({ label }, index) =>
          index % step === 0 && (
            <text key={`${index}`} x={xAt(index)} y={LABEL_Y} text-anchor={anchorAt(xAt(index))}>
              {label}
            </text>
          ),
      )}
    </>
  );
}

export function BarChart({ points, valueSuffix = '' }: ChartProps) {
  if (points.length === 0) return <p class="hint">{lookupAdminText('charts.noData')}</p>;
  const top = Math.max(1, ...points.map(({ value }) => value));
  const pitch = WIDTH / points.length;
  const width = Math.max(1, pitch - 2);
  return (
    <svg
      class="chart"
      viewBox={`0 0 ${WIDTH} 180`}
      role="img"
      aria-label={points.map((p) => titleOf(p, valueSuffix)).join(', ')}
    >
      {points.map((point, index) => {
        const height = heightOf(point.value, top);
        return (
          <rect key={`${index}`} x={index * pitch} y={BASE - height} width={width} height={height}>
            <title>{titleOf(point, valueSuffix)}</title>
          </rect>
        );
      })}
      <Labels points={points} xAt={(index) => index * pitch + width / 2} />
      <text x={0} y={10}>
        {top}
        {valueSuffix}
      </text>
    </svg>
  );
}

export function LineChart({ points, valueSuffix = '' }: ChartProps) {
  if (points.length === 0) return <p class="hint">{lookupAdminText('charts.noData')}</p>;
  const top = Math.max(1, ...points.flatMap(({ value, secondaryValue = 0 }) => [value, secondaryValue]));
  const xAt = (index: number) => (points.length === 1 ? WIDTH / 2 : (index / (points.length - 1)) * WIDTH);
  const yOf = (value: number) => BASE - heightOf(value, top);
  const line = (pick: (point: ChartPoint) => number) =>
    points.map((point, index) => `${xAt(index)},${yOf(pick(point))}`).join(' ');
  return (
    <svg
      class="chart"
      viewBox={`0 0 ${WIDTH} 180`}
      role="img"
      aria-label={points.map((p) => titleOf(p, valueSuffix)).join(', ')}
    >
      <text x={0} y={10}>
        {top}
        {valueSuffix}
      </text>
      {points.every(({ secondaryValue }) => secondaryValue !== undefined) && (
        <polyline class="secondary" points={line(({ secondaryValue = 0 }) => secondaryValue)} />
      )}
      <polyline points={line(({ value }) => value)} />
      {points.map((point, index) => (
        <circle key={`${index}`} cx={xAt(index)} cy={yOf(point.value)} r={3}>
          <title>{titleOf(point, valueSuffix)}</title>
        </circle>
      ))}
      <Labels points={points} xAt={xAt} />
    </svg>
  );
}
