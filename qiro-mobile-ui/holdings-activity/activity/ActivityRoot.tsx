import { NotYetBuilt } from '../../wizards/NotYetBuilt.tsx';

export default function ActivityRoot() {
  return <NotYetBuilt />;
}
