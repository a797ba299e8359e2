import { line, picture } from '@zek/responsive-common-ui/icon';

const LINK = '#007099';

export const pictures = {
  eye: picture(
    24,
    `${line('M2 12s4-6.5 10-6.5S22 12 22 12s-4 6.5-10 6.5S2 12 2 12z', LINK)}<circle cx="12" cy="12" r="3" stroke="${LINK}" stroke-width="1.5"/>`,
  ),
  up: picture(16, line('M8 13V3M4 7l4-4 4 4', '#3d7a3a')),
  down: picture(16, line('M8 3v10M4 9l4 4 4-4', '#e60000')),
};
