/*
 * Collects the recipients and the subject for sharing a contact card and hands both to its parent,
 * sending nothing itself. Both fields are held in state, so the submit button can be judged anew
 * on every change: it stays disabled until areEmailAddresses accepts the recipients and the
 * subject is not empty.
 */
import { readStorage } from '@zek/responsive-common-ui/host';
import { useState } from 'react';
import { t } from './advisorTexts.ts';
import { areEmailAddresses } from './emailAddresses.ts';

interface ShareContactFormProps {
  onCancel: () => void;
  onShare: (emailTo: string, subject: string) => void;
}

/** Asks to whom an advisor's contact card goes. The message is not sent: the service takes none. */
export function ShareContactForm({ onCancel, onShare }: ShareContactFormProps) {
  const [emailTo, setEmailTo] = useState('');
  const [subject, setSubject] = useState('');
  return (
    <form
      name="pb__vD__mailer"
      className="pb__shareForm"
      onSubmit={(event) => {
        // Without this, the browser would submit the form itself and load the page anew. A
        // disabled submit button also blocks submitting with the Enter key, so onShare gets
        // checked values.
        event.preventDefault();
        onShare(emailTo, subject);
      }}
    >
      <p>
        {t('faPortlet.ViewDetailsForm.From')}
        {readStorage('companyEmail', 'session') ?? 'contact@company.example'}
      </p>
      <label>
        {t('faPortlet.ViewDetailsForm.To')}
        <input
          name="emailTo"
          value={emailTo}
          aria-describedby="emailToHelp"
          onChange={({ target }) => setEmailTo(target.value)}
        />
      </label>
      <p id="emailToHelp">{t('faPortlet.ViewDetailsForm.ToHelperMessage')}</p>
      <label>
        {t('faPortlet.ViewDetailsForm.Subject')}
        <input name="mailSubject" value={subject} onChange={({ target }) => setSubject(target.value)} />
      </label>
      <label>
        {t('faPortlet.ViewDetailsForm.Message')}
        {t('faPortlet.ViewDetailsForm.optional')}
        <textarea name="feedback" rows={4} cols={50} />
      </label>
      <div className="message__footer">
        <button type="button" className="message__button" onClick={onCancel}>
          {t('faPortlet.ViewDetailsForm.Cancel')}
        </button>
        <button
          type="submit"
          className="message__button"
          disabled={!areEmailAddresses(emailTo) || subject === ''}
        >
          {t('faPortlet.ViewDetailsForm.VFsuccessLable')}
        </button>
      </div>
    </form>
  );
}
