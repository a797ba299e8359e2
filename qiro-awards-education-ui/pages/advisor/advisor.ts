import { postToWebApplication, readSessionHeaders, readStorage } from '@zek/responsive-common-ui/host';
import { type Row, readRecord, readText } from '@zek/responsive-common-ui/resources';

/** Who advises the participant: a person, or the firm's team. */
export interface Advisor {
  isPerson: boolean;
  /** "ZUN" for the team. */
  type: string;
  /** The number on the tile. */
  tilePhone: string;
  imagePath: string;
  profile: string;
  appointment: string;
  /** Where their contact card lies. */
  cardAddress: string;
  /** What is shared of them, under the names that the service expects; what is not known of them is left out. */
  card: Card;
}

type Card = Readonly<
  Record<
    | 'faOrTeamName'
    | 'designation'
    | 'companyDivision'
    | 'address1'
    | 'Address2'
    | 'City'
    | 'State'
    | 'zip'
    | 'directPhone'
    | 'fax'
    | 'tollFree'
    | 'eMail1'
    | 'eMail2'
    | 'teamURL'
    | 'linkedInURL'
    | 'faType'
    | 'sanitizedId',
    string | undefined
  >
>;

const CARDS = '/DRAVWebApp/downloadFile.do?fileSource=';

/** Reads members of a reply as texts: missing ones as empty, or as not known. */
const readersOf = (row: Row) => ({
  text: (name: string) => readText(row[name]),
  known: (name: string) => (row[name] == null ? undefined : readText(row[name])),
});

function readPerson(row: Row): Advisor {
  const { text, known } = readersOf(row);
  return {
    isPerson: true,
    type: text('faType'),
    tilePhone: text('faPhone') || text('faTollFreeNumber'),
    imagePath: text('faImagePath'),
    profile: text('faProfileLink'),
    appointment: text('zunScheduleAppointment'),
    cardAddress: `${CARDS}faTeamImages&fileName=${encodeURIComponent(text('teamSanitizedId'))}.vcf`,
    card: {
      faOrTeamName: known('faName'),
      designation: known('faDesignation'),
      companyDivision: known('faDivision'),
      address1: known('faAddress1'),
      Address2: known('faAddress2'),
      City: known('faCity'),
      State: known('faState'),
      zip: known('faZip'),
      directPhone: known('faPhone'),
      fax: known('faFax'),
      tollFree: known('faTollFreeNumber'),
      eMail1: known('faEmail1'),
      eMail2: known('faEmail2'),
      teamURL: '',
      linkedInURL: known('faLinkedIn'),
      faType: known('faType'),
      sanitizedId: known('teamSanitizedId'),
    },
  };
}

function readTeam(row: Row): Advisor {
  const { text, known } = readersOf(row);
  return {
    isPerson: false,
    type: 'ZUN',
    tilePhone: text('zunTollFreeNumber') || text('zunPhone'),
    imagePath: text('zunImagePath'),
    profile: text('zunProfileLink'),
    appointment: text('zunScheduleAppointment'),
    cardAddress: `${CARDS}faPortletFolder&fileName=zun.vcf`,
    card: {
      faOrTeamName: known('faFriendlyName'),
      designation: '',
      companyDivision: '',
      address1: known('zunAddress1'),
      Address2: known('zunAddress2'),
      City: known('zunCity'),
      State: known('zunState'),
      zip: known('zunZip'),
      directPhone: known('zunPhone'),
      fax: '',
      tollFree: known('zunTollFreeNumber'),
      eMail1: known('faEmail1'),
      eMail2: known('faEmail2'),
      teamURL: '',
      linkedInURL: '',
      faType: 'ZUN',
      sanitizedId: '',
    },
  };
}

/** Who advises the participant; null where only the service centre does, undefined where nobody is to show. */
export async function fetchAdvisor(): Promise<Advisor | null | undefined> {
  const response = await ask({ requestUri: '/participant-action/advisor-summary', method: 'GET' });
  const { faEnabled, individualAdvisor, zunAdvisor } = readRecord(await response.json());
  if (faEnabled !== true) return undefined;
  if (individualAdvisor) return readPerson(readRecord(individualAdvisor));
  return zunAdvisor ? readTeam(readRecord(zunAdvisor)) : null;
}

/** Sends an advisor's contact card by e-mail, and fails unless the service says that it has. */
export async function shareCard({ card }: Advisor, emailTo: string, mailSubject: string): Promise<void> {
  const body = JSON.stringify({ emailTo, ...card, mailSubject });
  const response = await ask({ requestUri: '/participant-action/email-attachment', body });
  if (!response.ok || !(await response.json())) throw new Error('The contact card was not shared');
}

const ask = (body: object) =>
  postToWebApplication('/api.do', body, {
    headers: readSessionHeaders(),
    prefix: readStorage('DEV_API_URL', 'session') ?? '',
  });
