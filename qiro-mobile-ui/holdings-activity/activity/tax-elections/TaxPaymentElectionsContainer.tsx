import { NotYetBuilt } from '../../../wizards/NotYetBuilt.tsx';

export default function TaxPaymentElectionsContainer() {
  return <NotYetBuilt />;
}
