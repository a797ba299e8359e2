import { preparePhones } from '../openPhone.ts';
import { formsPage } from '../pages/forms.ts';
import { tap } from '../pages/tap.ts';
import { type Screen, walkThrough } from './walkThrough.ts';

preparePhones();

const at = 'qiro-forms-ui/index.html';

const emptyForm = (title: string, shows: string): Screen => ({
  name: title,
  at,
  open: (page) => formsPage(page).add(title),
  shows,
});

walkThrough(
  [
    { name: 'the forms', at, shows: 'Date submitted' },
    { name: 'a form on file', at, open: tap('View'), shows: 'Tax status' },
    emptyForm('Form W-8BEN', 'Personal information'),
    emptyForm('Form W-9', 'Personal information'),
    emptyForm('ACH Transfer Form', 'Participant Information'),
    emptyForm('Non-U.S. Financial Institution Wire', 'Participant Information'),
    emptyForm('Electronic Share Transfer', 'Participant Information'),
  ],
  { lines: ['current'] },
);
