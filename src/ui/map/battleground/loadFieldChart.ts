let chart: typeof import('./fieldChart') | undefined;
let asked = false;

/** Fetched when somebody on the battleground first looks at a map; undefined until it has come. */
export function fieldChart(): typeof chart {
  if (!chart && !asked) {
    asked = true;
    import('./fieldChart').then(
      (module) => (chart = module),
      () => (asked = false),
    );
  }
  return chart;
}
