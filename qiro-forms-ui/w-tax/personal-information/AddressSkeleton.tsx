import { SkeletonPreloader } from '@zek/responsive-common-ui';
import page from '../wizardPage.module.css';

const ROWS = [1, 2, 3];

/** Stands in place of the fields until the list of countries is there. */
export function AddressSkeleton() {
  return [1, 2].map((group) => (
    <div key={group} className={page.fields}>
      {ROWS.map((row) => (
        <SkeletonPreloader key={row} style={{ height: 64 }} />
      ))}
    </div>
  ));
}
