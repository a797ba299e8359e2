/** The states that every field can show. */
export interface FieldStates {
  isError?: boolean;
  isHighlighted?: boolean;
  isTransparent?: boolean;
  isDisabled?: boolean;
}

/** The states as field.module.css reads them. */
export const stateAttributes = ({ isError, isHighlighted, isTransparent, isDisabled }: FieldStates) => ({
  'data-error': isError || undefined,
  'data-highlighted': isHighlighted || undefined,
  'data-transparent': isTransparent || undefined,
  'data-disabled': isDisabled || undefined,
});
