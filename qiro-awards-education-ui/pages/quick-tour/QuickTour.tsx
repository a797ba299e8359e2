/*
 * Shows the quick tour in a modal whose open state lives in the store, while only the tick against
 * showing it again is local. Without a page it offers the tour on mounting; with one it waits
 * until the store says that the tour is open. Both buttons and the dialog itself end in the same
 * closing function, which reports, records the participant's choice and then closes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { eventsTracking } from '#core/analytics/analytics.ts';
import { CloseButton } from '#core/controls/CloseButton.tsx';
import { ModalDialog } from '#core/controls/ModalDialog.tsx';
import { Icon } from '#core/icons/Icon.tsx';
import { directLinks } from '#core/links.ts';
import { hideQuickTour } from '#core/participant/actions.ts';
import { offerQuickTour } from '#core/quick-tour/offerQuickTour.ts';
import { closeQuickTour, dismissQuickTour } from '#core/quick-tour/quickTour.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { SafeContent } from '../later.tsx';
import './QuickTour.css';

export interface QuickTourProps {
  /** The page of an award type, whose tour opens on request. Without it, the tour of the dashboard opens by itself. */
  page?: { title: string; htmlContent: string };
}

/** Introduces a newcomer to the dashboard or to an award type. */
export function QuickTour({ page }: QuickTourProps) {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const dashboard = useAppSelector((state) => state.dashboard);
  // An award type in the store takes the place of the dashboard: name, text and the choice of
  // hiding all depend on it.
  const { isOpen, ofAwardType } = useAppSelector(({ quickTour }) => quickTour);
  const [isUnwanted, setIsUnwanted] = useState(false);

  const isOfDashboard = !page;
  // Depends on the boolean and not on the page object, since a new object with each render would
  // run the cleanup and close an open tour.
  useEffect(() => {
    if (isOfDashboard) dispatch(offerQuickTour());
    // The open state outlives this component in the store, so leaving the page has to reset it, or
    // the next page with a tour would start with it open.
    return () => void dispatch(closeQuickTour());
  }, [dispatch, isOfDashboard]);

  const label = t('quicktour.elementtitle.label');
  const name = ofAwardType?.name ?? dashboard?.name ?? '';
  const title = page?.title ?? name;
  const report = (action: 'open' | 'close') =>
    eventsTracking({
      eventName: `${label} ${name}`,
      eventAction: action,
      type: 'quicktour_popup',
      subCategory1: page?.title,
      subCategory6: 'quick tour',
      eventType: action === 'open' ? 'popupOpen' : 'popupClose',
    });
  // Reads the current names without making them dependencies. An opening is thus reported once,
  // and not again when the dashboard's name changes meanwhile.
  const reportOpening = useEffectEvent(() => report('open'));
  useEffect(() => {
    if (isOpen) reportOpening();
  }, [isOpen]);

  // Hiding is stored under the id of the dashboard, so the tick is offered only where its own tour
  // is shown.
  const canBeHidden = isOfDashboard && !ofAwardType;
  function close() {
    report('close');
    if (isOfDashboard) dispatch(dismissQuickTour());
    // The tick is sent only on closing. Ticking and unticking before that leaves no trace, and so
    // does leaving the page without closing.
    if (canBeHidden && isUnwanted && dashboard) dispatch(hideQuickTour(dashboard.id));
    dispatch(closeQuickTour());
  }
  // Shared by both buttons, which therefore have the same accessible name. The const assertion
  // keeps the type as the literal 'button', which the props of a button require.
  const closing = {
    type: 'button',
    onClick: close,
    'aria-label': 'Popup close',
    'data-analytics-linktype': 'Popup',
    'data-analytics-linkname': 'Popup close',
  } as const;

  return (
    <ModalDialog isOpen={isOpen} onClose={close} isLarge aria-labelledby="quickTourTitle">
      <header className="message__header">
        <h1 id="quickTourTitle" className="message__title">
          <span className="message__titleLabel">{label}</span> {title}
        </h1>
        <CloseButton {...closing} unique="btn_overlayclose" />
      </header>
      <SafeContent
        className="message__content"
        markup={(page ?? ofAwardType ?? dashboard)?.htmlContent ?? ''}
        prepare={directLinks}
        hasPlacedParts
        tabIndex={0}
      />
      <footer className="message__footer message__footer--withChoice">
        {canBeHidden && (
          <label className="message__choice">
            <input
              id="messageCheckbox"
              data-unique="chk_disableQuickTour"
              type="checkbox"
              checked={isUnwanted}
              onChange={({ target }) => setIsUnwanted(target.checked)}
            />
            <Icon iconType="check" unique="btn_overlaycheck" />
            {t('quicktour.suppressoverlay.checkbox.label', title)}
          </label>
        )}
        <button {...closing} className="message__button" data-unique="btn_closeQuickTour">
          {t('global.close.label')}
        </button>
      </footer>
    </ModalDialog>
  );
}
