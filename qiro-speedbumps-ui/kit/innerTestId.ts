/** The test id of a control's inner element: none where the control has none. */
export const innerTestId = (controlTestId: string | undefined, suffix: string) =>
  controlTestId && `${controlTestId}${suffix}`;
