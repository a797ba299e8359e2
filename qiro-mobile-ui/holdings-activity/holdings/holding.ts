import type { Id, Row } from '@zek/responsive-common-ui/resources';

/** What an award and a lot of shares have in common. */
export type Holding = Row & { id: Id; hasRestrictions: boolean };

/** What names a holding in addresses. One without an id is known by all of its members. */
export const addressOf = (holding: Holding) => String(holding.id) || JSON.stringify(holding);
