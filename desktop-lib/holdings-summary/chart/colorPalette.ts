/** The colours of holdings, from the first one that a chart shows. */
export const colorPalette = [
  '#585148',
  '#D7C2AA',
  '#A36650',
  '#E8C880',
  '#BEBEBE',
  '#9A3D37',
  '#F1E4BA',
  '#919191',
  '#D4AD9C',
  '#427C99',
] as const;
