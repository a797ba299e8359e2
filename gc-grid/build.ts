import type { GcGridRecord } from './model/record.ts';

/** In what the builds of the grid differ. */
export interface GridBuild {
  version: string;
  /** The unique value of the record that this one is connected to. */
  partnerOf: (record: GcGridRecord) => unknown;
  /** A unique value in the form in which the two are compared. */
  identityOf: (value: unknown) => unknown;
  /** The tooltip of the last header cell always opens to the left. */
  opensLastTooltipLeft: boolean;
}

export const currentBuild: GridBuild = {
  version: 'v2.0.1-20190313',
  partnerOf: (record) => record.linkId,
  identityOf: (value) => value,
  opensLastTooltipLeft: true,
};

const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : value);

export const betaBuild: GridBuild = {
  version: 'v2.0.0-beta.7-20190203',
  partnerOf: (record) => trimmed(record.connected),
  identityOf: trimmed,
  opensLastTooltipLeft: false,
};
