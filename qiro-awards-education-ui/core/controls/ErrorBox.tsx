import { isReachable } from '@zek/responsive-common-ui/reachable';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation, useNavigate, useParams } from 'react-router';
import { eventsTracking } from '#core/analytics/analytics.ts';
import { hideError, type PortalError, portalErrors } from '#core/errors/portalError.ts';
import { Icon } from '#core/icons/Icon.tsx';
import { routes } from '#core/routes.ts';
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
  const isLedBack = useLocation().state?.isLedBack;
  const { id: awardTypeId, articleId } = useParams();
  const dashboard = useAppSelector((state) => state.dashboard);
  const [focused] = useState(() => document.activeElement);
  const canClose = dashboard !== null || line.startsAnewAfterFailure;

  // The content service has this message under either key.
  const text = t(error) || (error === 'error.article.notloaded' && t('error.article.loaded'));

  const reportError = useEffectEvent(() =>
    eventsTracking({
      ...portalErrors[error].report,
      type: 'error',
      id: articleId,
      primaryCategory: dashboard?.name,
      subCategory1: awardTypeId,
      eventType: 'error',
    }),
  );
  // An error that takes the place of another one is not reported.
  useEffect(() => reportError(), []);

  async function close() {
    if (error === 'error.default') {
      // Without a connection, the browser's own error page would take the place of this one.
      if (await isReachable()) location.reload();
      return;
    }
    dispatch(hideError());
    if (portalErrors[error].leadsBack) {
      // The second page in a row that fails would only lead to the first one again.
      navigate(isLedBack ? routes.dashboard : previousPath, { replace: true, state: { isLedBack: true } });
    }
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
