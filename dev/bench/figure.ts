/** One measured line of the report. */
export interface Figure {
  name: string;
  unit: 'KB' | 'ms' | 'rows' | 'files';
  value: number;
  /** The same on the plainest page that does the job, measured in turn with it. */
  baseline?: number;
  /** The most that the value may be; where there is a baseline, as a multiple of it. */
  limit?: number;
}

/** The figure as a row of the report: how it compares, and whether its limit holds. */
export function describe({ name, unit, value, baseline, limit }: Figure): Record<string, string> {
  const write = (amount: number) => `${Number.isInteger(amount) ? amount : amount.toFixed(1)} ${unit}`;
  const ratio = baseline === undefined ? undefined : value / baseline;
  return {
    figure: name,
    measured: write(value),
    baseline: baseline === undefined ? '' : write(baseline),
    ratio: ratio === undefined ? '' : ratio.toFixed(2),
    limit: limit === undefined ? '' : ratio === undefined ? write(limit) : String(limit),
    result: limit === undefined ? '' : (ratio ?? value) <= limit ? 'holds' : 'EXCEEDED',
  };
}
