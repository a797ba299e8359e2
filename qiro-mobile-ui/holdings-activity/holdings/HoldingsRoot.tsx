import { NotYetBuilt } from '../../wizards/NotYetBuilt.tsx';

export default function HoldingsRoot() {
  return <NotYetBuilt />;
}
