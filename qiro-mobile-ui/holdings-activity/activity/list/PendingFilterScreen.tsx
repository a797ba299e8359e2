/*
 * Renders the NotYetBuilt placeholder and ignores the props it gets.
 */
import { NotYetBuilt } from '../../../wizards/NotYetBuilt.tsx';

export function FilterScreen(_: { actionPrefix: string; handleFilterClose: () => void }) {
  return <NotYetBuilt />;
}
