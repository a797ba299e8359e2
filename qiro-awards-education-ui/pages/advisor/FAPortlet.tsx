import { useEffect, useState } from 'react';
import { CloseButton } from '#core/controls/CloseButton.tsx';
import { Icon } from '#core/icons/Icon.tsx';
import { AdvisorDetails } from './AdvisorDetails.tsx';
import { AdvisorTile } from './AdvisorTile.tsx';
import { type Advisor, fetchAdvisor, shareCard } from './advisor.ts';
import './advisor.css';
import { t } from './advisorTexts.ts';

/** How sharing a contact card ended, by the class of its message. */
const outcomes = {
  successBox: { icon: 'check', iconClass: undefined, text: 'faPortlet.faTile.SUCCESS_TOASTER' },
  failBox: { icon: 'alert', iconClass: 'errorIcon', text: 'faPortlet.faTile.FAILED_TOASTER' },
} as const;

/** Whom the participant can ask, with their contact card to keep or to share. */
export function FAPortlet({ isBoxed = false }: { isBoxed?: boolean }) {
  const [advisor, setAdvisor] = useState<Advisor | null>();
  const [isOpen, setIsOpen] = useState(false);
  const [outcome, setOutcome] = useState<keyof typeof outcomes>();
  useEffect(() => {
    // Without an answer, the page shows without an advisor.
    fetchAdvisor().then(setAdvisor, console.error);
  }, []);
  if (advisor === undefined) return null;

  function share(emailTo: string, subject: string) {
    setIsOpen(false);
    if (!advisor) return;
    // The message about a card that was shared before would look like the outcome of this one.
    setOutcome(undefined);
    shareCard(advisor, emailTo, subject).then(
      () => setOutcome('successBox'),
      () => setOutcome('failBox'),
    );
  }
  return (
    <div className={`fa__base fa__base--${isBoxed ? 'boxed' : 'unboxed'}`}>
      {outcome && <OutcomeMessage outcome={outcome} onClose={() => setOutcome(undefined)} />}
      <AdvisorTile advisor={advisor} onOpen={() => setIsOpen(true)} />
      {advisor && (
        <AdvisorDetails advisor={advisor} isOpen={isOpen} onClose={() => setIsOpen(false)} onShare={share} />
      )}
    </div>
  );
}

function OutcomeMessage({ outcome, onClose }: { outcome: keyof typeof outcomes; onClose: () => void }) {
  const { icon, iconClass, text } = outcomes[outcome];
  return (
    <div className={`pb__toasterMsg ${outcome}`} role="alert">
      <span className={iconClass} data-qa="icoWarning" aria-hidden="true">
        <Icon iconType={icon} />
      </span>
      <span>{t(text)}</span>
      <CloseButton data-qa="btnClose" onClick={onClose} />
    </div>
  );
}
