import { NotYetBuilt } from '../../../wizards/NotYetBuilt.tsx';

export default function EsppElectionsContainer() {
  return <NotYetBuilt />;
}
