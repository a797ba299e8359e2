/** Who advises a participant. */
export type Advisors = 'individual' | 'team' | 'none' | 'disabled';

/**
 * `advisorCard` takes the name, phone and first email from here, so that the card agrees with the
 * summary.
 */
const individualAdvisor = {
  faType: 'FA',
  faName: 'Elena Marsh',
  faDesignation: 'Senior Financial Advisor',
  faDivision: 'Workplace Wealth',
  faPhone: '212-555-0148',
  faFax: '212-555-0149',
  faTollFreeNumber: '800-555-0150',
  faEmail1: 'elena.marsh@advisors.example',
  faEmail2: '',
  faAddress1: '18 Harbor Street',
  faAddress2: 'Floor 12',
  faCity: 'New York',
  faState: 'NY',
  faZip: '10004',
  faImagePath: '/advisors/elena-marsh.svg',
  faLinkedIn: 'https://network.example/elena-marsh',
  faProfileLink: 'https://advisors.example/elena-marsh',
  teamSanitizedId: 'marsh_group',
};

/**
 * The name and emails keep the `fa` prefix while the other members begin with `zun`; the card
 * reads `faFriendlyName` and `faEmail1`.
 */
const zunAdvisor = {
  faFriendlyName: 'Advisor Service Team',
  zunPhone: '212-555-0160',
  zunTollFreeNumber: '800-555-0161',
  zunScheduleAppointment: 'https://advisors.example/appointments',
  zunImagePath: '/advisors/service-team.svg',
  zunProfileLink: 'https://advisors.example/service-team',
  zunAddress1: '18 Harbor Street',
  zunAddress2: '',
  zunCity: 'New York',
  zunState: 'NY',
  zunZip: '10004',
  faEmail1: 'service.team@advisors.example',
  faEmail2: '',
};

/**
 * At most one of the two advisors is set. With 'none' both are null but `faEnabled` stays true;
 * with 'disabled' both are null and it is false.
 */
export const advisorSummary = (advisors: Advisors) => ({
  faEnabled: advisors !== 'disabled',
  individualAdvisor: advisors === 'individual' ? individualAdvisor : null,
  zunAdvisor: advisors === 'team' ? zunAdvisor : null,
});

/** The file of an advisor's contact data. */
export function advisorCard(fileName: string): string {
  // Any name but "zun.vcf" gives the individual advisor's card.
  const [name, phone, email] =
    fileName === 'zun.vcf'
      ? [zunAdvisor.faFriendlyName, zunAdvisor.zunPhone, zunAdvisor.faEmail1]
      : [individualAdvisor.faName, individualAdvisor.faPhone, individualAdvisor.faEmail1];
  // Lines of a vCard end in CRLF; the empty last item puts one after END:VCARD too.
  return ['BEGIN:VCARD', 'VERSION:3.0', `FN:${name}`, `TEL:${phone}`, `EMAIL:${email}`, 'END:VCARD', ''].join(
    '\r\n',
  );
}

/** A portrait, drawn from the initials in its name: "/elena-marsh.svg". */
export function advisorPortrait(file: string): string {
  // Takes each lower-case letter at the start or after a slash or hyphen: "elena-marsh.svg" gives
  // EM. A dot is not among these separators, so the extension adds nothing. An empty name still
  // gives a picture, only without letters.
  const initials = [...file.matchAll(/(?:^|[/-])([a-z])/g)]
    .map(([, letter = '']) => letter.toUpperCase())
    .join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96">
  <path d="M0 0h96v96H0z" fill="#e3eee9"/>
  <circle cx="48" cy="38" r="17" fill="#8fb5a6"/><path d="M14 96c0-44 68-44 68 0z" fill="#1d5c4b"/>
  <text x="48" y="90" font-family="Arial, sans-serif" font-size="13" fill="#fff" text-anchor="middle">${initials}</text>
</svg>`;
}
