/** The switches beside the phone. The first option of each is what a plain address means. */
export const SWITCHES = {
  participant: {
    label: 'Participant',
    options: {
      everything: 'Everything',
      almostNothing: 'Almost nothing',
      extreme: 'Extreme',
      restricted: 'Restricted',
    },
  },
  userType: { label: 'User type', options: { RI: 'Retail', RP: 'Retail plus' } },
  services: {
    label: 'Services',
    options: { normal: 'Normal', slow: 'Slow', failing: 'Failing', silent: 'Silent' },
  },
  phone: { label: 'Phone', options: { regular: 'Regular', small: 'Small' } },
  textSize: { label: 'Text size', options: { '100': '100%', '130': '130%', '200': '200%' } },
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
  const chosen = Object.entries(SWITCHES).map(([name, { options }]) => {
    const option = query.get(name) ?? '';
    return [name, Object.hasOwn(options, option) ? option : Object.keys(options)[0]];
  });
  return Object.fromEntries(chosen) as Situation;
}
