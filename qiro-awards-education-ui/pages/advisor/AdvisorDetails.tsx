/*
 * Shows an advisor's contact data in a modal window, with links, a card to download and a form to
 * share it. `AdvisorDetails` draws the backdrop and the dialog from the same `isOpen`, and
 * `Content` fills the dialog. The caller owns the open state and does the sharing; only the fold
 * of the share form is kept here. Fields that are missing leave out their part.
 */
import { safeAddress } from '@zek/responsive-common-ui/safe-content';
import { useState } from 'react';
import { CloseButton } from '#core/controls/CloseButton.tsx';
import { ModalDialog } from '#core/controls/ModalDialog.tsx';
import { Icon } from '#core/icons/Icon.tsx';
import type { Advisor } from './advisor.ts';
import { t } from './advisorTexts.ts';
import { ShareContactForm } from './ShareContactForm.tsx';

/**
 * Merges into the browser's own `Window` type. The function is optional, so the button calls it
 * with `?.()` and a click does nothing where the host page has not defined it.
 */
declare global {
  interface Window {
    /** Explains the broker check, on host pages that offer this. */
    openFinraPopUp?: () => void;
  }
}

interface AdvisorDetailsProps {
  advisor: Advisor;
  /**
   * Drives backdrop and dialog together, so neither stands without the other.
   */
  isOpen: boolean;
  onClose: () => void;
  /**
   * Handed on unchanged to the share form, which supplies both values.
   */
  onShare: (emailTo: string, subject: string) => void;
}

/** Everything about an advisor, in a window. */
export const AdvisorDetails = ({ advisor, isOpen, onClose, onShare }: AdvisorDetailsProps) => (
  <>
    {isOpen && <div className="pb__backDrop" />}
    <ModalDialog
      isOpen={isOpen}
      onClose={onClose}
      isLarge
      returnsFocus
      className="pb__modalWindow"
      aria-label={advisor.card.faOrTeamName}
    >
      <Content advisor={advisor} onClose={onClose} onShare={onShare} />
    </ModalDialog>
  </>
);

/**
 * Does not need `isOpen`, which is settled by the dialog around it.
 */
function Content({ advisor, onClose, onShare }: Omit<AdvisorDetailsProps, 'isOpen'>) {
  // While this is true, the form takes the place of the Close button. The form's cancel is wired
  // to `onClose`, so it closes the whole window and does not just fold the form.
  const [isSharing, setIsSharing] = useState(false);
  const { card, profile, imagePath, cardAddress } = advisor;
  // Cuts the text at its link tags so that a real button can stand in the middle: "See <a>this</a>
  // now" gives "See ", "this" and " now". A translation has to keep exactly one such pair, as
  // pieces after the third are dropped.
  const [before, check, after] = t('faPortlet.viewInformation').split(/<\/?a>/);
  // Filtering before joining avoids stray blanks: a city "Austin" without a state and with zip
  // "78701" gives "Austin 78701". With nothing known it is empty, and the next step drops it too.
  const town = [card.City, card.State, card.zip].filter(Boolean).join(' ');
  // Joined by line breaks, which HTML shows as blanks unless the style sheet preserves them. If
  // all parts are missing, the result is empty and the address row disappears.
  const address = [card.address1, card.Address2, town].filter(Boolean).join('\n');
  return (
    <div className="pb__modalContent">
      <CloseButton id="closeBtn" data-qa="btnCloseModal" onClick={onClose} />
      {imagePath && <img data-qa="imgAdvisor" src={`/DRAVWebApp${imagePath}`} alt="" />}
      <h2>{card.faOrTeamName}</h2>
      {card.designation && (
        <p className="designation">{[card.designation, card.companyDivision].filter(Boolean).join(',')}</p>
      )}
      {card.linkedInURL && (
        <a href={safeAddress(card.linkedInURL)} target="_blank" rel="noopener" data-qa="lnkLinkedIn">
          LinkedIn
        </a>
      )}
      {profile && (
        <a href={safeAddress(profile)} target="_blank" rel="noopener" data-qa="lnkFAProfile">
          {t('faPortlet.ShareVCard.KOL_PROFILE')}
        </a>
      )}
      <p>
        {before}
        <button
          type="button"
          className="pb__link"
          data-qa="lnkFINRA"
          onClick={() => window.openFinraPopUp?.()}
        >
          {check}
        </button>
        {after}
        <svg className="pb__newWindow" viewBox="0 0 16 16" aria-hidden="true">
          <path d="M7 3H3v10h10V9M10 3h3v3M13 3L7.5 8.5" />
        </svg>
      </p>
      <dl className="contact__info">
        <ContactRow label="Direct Phone" value={card.directPhone} />
        <ContactRow label="Toll Free" value={card.tollFree} />
        <ContactRow label="Fax" value={card.fax} />
        <ContactRow label="Address" value={address} />
        <ContactRow label={t('faPortlet.ViewDetailsForm.Email')} value={card.eMail1} isEmail />
      </dl>
      <a href={cardAddress} download>
        {t('faPortlet.ShareVCard.DownloadVCard')}
      </a>
      <button
        type="button"
        className="sectionTitle"
        data-qa={`lnk${t('faPortlet.ShareVCard.SHARE_VCARD')}`}
        aria-expanded={isSharing}
        onClick={() => setIsSharing(!isSharing)}
      >
        {t('faPortlet.ShareVCard.SHARE_VCARD')}
        <Icon iconType="arrowdown" />
      </button>
      {isSharing ? (
        <ShareContactForm onCancel={onClose} onShare={onShare} />
      ) : (
        <button type="button" className="message__button viewDetails_close" onClick={onClose}>
          Close
        </button>
      )}
    </div>
  );
}

/**
 * Draws one term and its value for the list above. An undefined or empty value draws nothing, so
 * callers pass fields without checking them first.
 */
const ContactRow = ({
  label,
  value,
  isEmail,
}: {
  label: string;
  value: string | undefined;
  /**
   * Turns the value into a mail link, aimed at the top window in case the page sits in a frame.
   */
  isEmail?: boolean;
}) =>
  value && (
    <div>
      <dt className="contactTitle">{label}</dt>
      <dd className="contactInfo">
        {isEmail ? (
          <a href={`mailto:${value}`} target="_top" data-qa="lnkEmailFA">
            {value}
          </a>
        ) : (
          value
        )}
      </dd>
    </div>
  );
