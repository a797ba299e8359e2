/*
 * Finds the record that the address names and hands it to the details view of its listing, with a
 * button below for each action it allows. The name of the open tab travels up from that view
 * through onTab and goes into the options of the actions. Going back leads to the listing's own
 * address, not to the previous entry of the history.
 */
import { Button } from '@zek/responsive-common-ui';
import { useState } from 'react';
import { useNavigate, useParams } from 'react-router';
import { Guarded } from '#core/errors/Guarded.tsx';
import { filterRecords } from '#core/filters/filterRecords.ts';
import { titleOf } from '#core/holdings/holdingSummary.ts';
import { holdingsFilters } from '#core/holdings/holdingsFilters.ts';
import { InfoMessage } from '#core/lists/InfoMessage.tsx';
import { useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { useRecordActions } from '../actions/useRecordActions.ts';
import { addressOf, type Holding } from '../holding.ts';
import type { HoldingPageProps } from '../holdingsFamily.ts';
import { HOLDINGS_ROUTE } from '../holdingsRoutes.ts';
import styles from './DetailsPage.module.css';
import { DetailsStackHeader } from './DetailsStackHeader.tsx';

/** One award or one lot of shares, with buttons for its actions. */
export function DetailsPage<Item extends Holding>({ family, listingId, listing }: HoldingPageProps<Item>) {
  const { DetailsView, buttons, dateOf, header } = listing;
  const navigate = useNavigate();
  const { recordId } = useParams();
  const actionsOf = useRecordActions(family);
  // Empty until the details view names its first tab; from then on the actions are built with the
  // current name.
  const [tabName, setTabName] = useState('');
  const criteria = holdingsFilters[listingId];
  // The filter of the listing may hide the record, but not its details.
  const records = filterRecords(criteria, criteria.defaults, useAppSelector(listing.selectRecords));
  // The parameter arrives decoded, so it is compared with the plain result of addressOf, for
  // example "RA-1==".
  const record = records.find((holding) => addressOf(holding) === recordId);
  const goBack = () => navigate(HOLDINGS_ROUTE.PRODUCT(family.route, listingId));

  // An empty list of records ends here too, as does an address that matches none. The way back
  // stays available.
  if (!record) {
    return (
      <div className={styles.page}>
        <DetailsStackHeader title={t(titleOf(listingId))} handleOnClick={goBack} />
        <InfoMessage label={t('common.empty')} />
      </div>
    );
  }

  // Built anew on each render, since both the record and the tab name may have changed.
  const actions = actionsOf(record, { eventType: 'DETAILS_ACTION_CLICK', table: buttons, tabName });
  return (
    <div className={styles.page}>
      <DetailsStackHeader
        title={`${t(header.date)}: `}
        date={dateOf(record)}
        identifier={{ label: t(header.identifier), value: family.identify(record) }}
        handleOnClick={goBack}
      />
      <div className={styles.view}>
        <Guarded>
          <DetailsView listingId={listingId} record={record} onTab={setTabName} />
        </Guarded>
      </div>
      {actions.length > 0 && (
        <div className={styles.buttons}>
          {actions.map(({ name, label, handler }) => (
            <Button key={name} label={label} onClick={handler} />
          ))}
        </div>
      )}
    </div>
  );
}
