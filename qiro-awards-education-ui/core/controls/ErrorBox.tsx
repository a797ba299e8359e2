import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigate, useParams } from 'react-router';
import { eventsTracking } from '#core/analytics/analytics.ts';
import { hideError, type PortalError, portalErrors } from '#core/errors/portalError.ts';
import { Icon } from '#core/icons/Icon.tsx';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { line } from '#line';
import './ErrorBox.css';

export interface ErrorBoxProps {
  error: PortalError;
  /** Where closing leads to, if the page behind cannot be shown. */
  previousPath: string;
}

/** Tells at the top of the page what went wrong. */
export function ErrorBox({ error, previousPath }: ErrorBoxProps) {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const navigate = useNavigate();
  const { id = '', articleId = '' } = useParams();
  const dashboardName = useAppSelector(({ dashboard }) => dashboard?.name ?? '');
  const hasStarted = useAppSelector(({ dashboard }) => dashboard !== null);
  const [focused] = useState(() => document.activeElement);
  const canClose = hasStarted || line.startsAnewAfterFailure;

  // Content services may keep this message under another key than the one that reports name.
  const text = t(error) || (error === 'error.article.notloaded' && t('error.article.loaded'));

  const reportError = useEffectEvent(() => {
    const [eventAction, eventName] = reports[error];
    eventsTracking({
      eventName,
      eventAction,
      type: 'error',
      id: articleId,
      primaryCategory: dashboardName,
      subCategory1: id,
      eventType: 'error',
    });
  });
  // An error that takes the place of another one is not reported.
  useEffect(() => reportError(), []);

  function close() {
    if (error === 'error.default') {
      location.reload();
      return;
    }
    dispatch(hideError());
    if (portalErrors[error].leadsBack) navigate(previousPath);
    // Else the focus would go with the button.
    if (focused instanceof HTMLElement) focused.focus({ preventScroll: true });
  }

  return (
    <div className="errorBox__base" role="alert">
      <Icon iconType="alert" />
      <p className="errorBox__text">{text || t('error.default')}</p>
      {canClose && (
        <button
          type="button"
          className="errorBox__close"
          aria-label={t('global.close.label') || 'Close'}
          onClick={close}
        >
          <Icon iconType="mediumclose" />
        </button>
      )}
    </div>
  );
}

/** Action and name under which each error is reported. */
const reports: Readonly<Record<PortalError, readonly [action: string, name: string]>> = {
  'error.default': ['initial_load', 'error.initialload'],
  'error.article.notfound': ['initial_load', '404'],
  'error.article.notloaded': ['article_loading_error', 'error.article.notloaded'],
  'error.favorites.notfavorited': ['favoriting_error', 'error.favorites.notfavorited'],
  'error.favorites.notunfavorited': ['unfavoriting_error', 'error.favorites.notunfavorited'],
  'error.searchfailed': ['search_error', 'error.searchfailed'],
};
