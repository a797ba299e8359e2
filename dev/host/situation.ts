/** The switches beside the phone. The first option of each is what a plain address means. */
export const SWITCHES = {
  participant: {
    label: 'Participant',
    options: { everything: 'Everything', almostNothing: 'Almost nothing', extreme: 'Extreme' },
  },
  services: {
    label: 'Services',
    options: { normal: 'Normal', slow: 'Slow', failing: 'Failing', silent: 'Silent' },
  },
  // The phone app opens this one by itself, for a participant of the chosen type.
  identityCheck: {
    label: 'Identity check',
    options: { none: 'None', RI: 'Retail ineligible', RE: 'Retail eligible', RP: 'Retail plus' },
  },
  // These too the phone app opens by itself.
  partner: {
    label: 'Partner page',
    options: {
      none: 'None',
      yt_sigfig_iframe: 'Guidance',
      fastlink: 'Account linking',
      pfm: 'Personal finance',
    },
  },
  line: { label: 'Release line', options: { current: 'Current', earlier: 'Earlier' } },
  pages: { label: 'Pages', options: { live: 'Live', built: 'Built' } },
} as const;

type Switches = typeof SWITCHES;
export type SwitchName = keyof Switches;

/** One option of each switch. */
export type Situation = { [Name in SwitchName]: keyof Switches[Name]['options'] };

/** Reads a situation from the page's own address, "?participant=extreme&services=slow". */
export function readSituation(search: string): Situation {
  const query = new URLSearchParams(search);
  const chosen = <Name extends SwitchName>(name: Name, plain: Situation[Name]): Situation[Name] => {
    const value = query.get(name);
    return isOption(name, value) ? value : plain;
  };
  return {
    participant: chosen('participant', 'everything'),
    services: chosen('services', 'normal'),
    identityCheck: chosen('identityCheck', 'none'),
    partner: chosen('partner', 'none'),
    line: chosen('line', 'current'),
    pages: chosen('pages', 'live'),
  };
}

function isOption<Name extends SwitchName>(name: Name, value: string | null): value is Situation[Name] {
  return value !== null && Object.hasOwn(SWITCHES[name].options, value);
}
