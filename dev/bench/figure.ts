/** One measured line of the report. */
export interface Figure {
  name: string;
  unit: 'KB' | 'ms' | 'rows' | 'files';
  value: number;
  /** The value of the plainest page that does the job, measured in turn with it. */
  baseline?: number;
  /** The most that the value may be. */
  limit?: number;
  /** The most that it may be as a multiple of the baseline. */
  ratioLimit?: number;
}

/** The figure as a row of the report: how it compares, and whether its limit holds. */
export function describe(figure: Figure): Record<string, string> {
  const { name, unit, value, baseline = Number.NaN, limit = Infinity, ratioLimit = Infinity } = figure;
  const write = (amount: number) =>
    Number.isFinite(amount) ? `${Number.isInteger(amount) ? amount : amount.toFixed(1)} ${unit}` : '';
  // What could not be measured is within no limit.
  const isWithin = (amount: number, most: number) => most === Infinity || amount <= most;
  const hasLimit = Number.isFinite(Math.min(limit, ratioLimit));
  const holds = isWithin(value, limit) && isWithin(value / baseline, ratioLimit);
  return {
    figure: name,
    measured: write(value),
    baseline: write(baseline),
    ratio: Number.isNaN(baseline) ? '' : (value / baseline).toFixed(2),
    limit: write(limit) || (Number.isFinite(ratioLimit) ? `${ratioLimit} times` : ''),
    result: hasLimit ? (holds ? 'holds' : 'FAILED') : '',
  };
}
