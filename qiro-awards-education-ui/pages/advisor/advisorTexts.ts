/** The advisor's texts are part of the portal. They are English everywhere. */
const texts = {
  'faPortlet.faTile.FAPortletTitle': 'My Financial Advisor',
  'faPortlet.faTile.ViewDetails': 'View Details',
  'faPortlet.faTile.ScheduleAppointment': 'Schedule an Appointment',
  'faPortlet.faTile.US': 'US: ',
  'faPortlet.faTile.OutsideUS': 'Outside US: ',
  'faPortlet.faTile.FAPortletHeader': 'KOL Service Center',
  'faPortlet.faTile.SUCCESS_TOASTER': 'Shared contact card successfully.',
  'faPortlet.faTile.FAILED_TOASTER':
    'Error. Contact card could not be shared at the moment. Please try again.',
  'faPortlet.ShareVCard.DownloadVCard': 'Download The v card',
  'faPortlet.ShareVCard.KOL_PROFILE': 'KOL Profile',
  'faPortlet.ShareVCard.SHARE_VCARD': 'Share This vCard',
  'faPortlet.viewInformation': 'View <a>FINRA BrokerCheck</a> Information',
  'faPortlet.ViewDetailsForm.Email': 'E-Mail',
  'faPortlet.ViewDetailsForm.From': 'From: ',
  'faPortlet.ViewDetailsForm.To': 'To:',
  'faPortlet.ViewDetailsForm.ToHelperMessage':
    'You can separate multiple addresses with commas. These addresses will not be shared with anyone.',
  'faPortlet.ViewDetailsForm.Subject': 'Subject: ',
  'faPortlet.ViewDetailsForm.Message': 'Message: ',
  'faPortlet.ViewDetailsForm.optional': '(Optional)',
  'faPortlet.ViewDetailsForm.VFsuccessLable': 'Share Contact',
  'faPortlet.ViewDetailsForm.Cancel': 'Cancel',
} as const;

/**
 * Looks a text up by its key. The key type admits just the keys listed above, so a misspelt key
 * fails to compile and no fallback is needed here. The text comes back as it stands: 'From: '
 * keeps its trailing space, and the <a> in 'faPortlet.viewInformation' is plain characters that
 * the caller has to turn into a link. Unlike a hook, it can be called outside a component.
 */
export const t = (key: keyof typeof texts): string => texts[key];
