export interface LabelText {
  /** Labels for the value or for its chunks. */
  labelData?: Record<string, string>;
  /** Separator at which the value is cut into chunks. */
  splitPattern?: string;
  /** Positions of chunks that are shown as they are. */
  skipChunkTranslationIndex?: number[];
  /** `skipChunkTranslationIndex` under an older name. */
  skipChunkTransaltionIndex?: number[];
  /** Text that follows one of the chunks. */
  chunkConcat?: { chunkIndex: number; chunkText: string };
}

/** The label of `value`, or its chunks' labels joined as the value was; empty where there is none. */
export function labelText(
  value: string,
  {
    labelData = {},
    splitPattern,
    skipChunkTranslationIndex = [],
    skipChunkTransaltionIndex = [],
    chunkConcat,
  }: LabelText,
): string {
  const labelOf = (key: string) => (Object.hasOwn(labelData, key) ? labelData[key] : undefined);
  if (!splitPattern) return labelOf(value) ?? '';

  const skipped = skipChunkTranslationIndex.length ? skipChunkTranslationIndex : skipChunkTransaltionIndex;
  return value
    .split(splitPattern)
    .map((chunk, index) => {
      const piece = skipped.includes(index) ? chunk : (labelOf(chunk) ?? chunk);
      return chunkConcat?.chunkIndex === index ? piece + chunkConcat.chunkText : piece;
    })
    .join(splitPattern);
}
