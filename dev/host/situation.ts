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

/**
 * Wide enough for other tables than SWITCHES, so that readSwitches can serve them too.
 */
type SwitchTable = Readonly<Record<string, { label: string; options: Readonly<Record<string, string>> }>>;

/** One option of each switch. */
export type Chosen<Switches extends SwitchTable> = {
  /**
   * Turns each switch into the union of its option keys: for SWITCHES, line becomes 'current' |
   * 'earlier'.
   */
  [Name in keyof Switches]: keyof Switches[Name]['options'];
};

export type SwitchName = keyof typeof SWITCHES;
export type Situation = Chosen<typeof SWITCHES>;

/** Reads from a page's own address, "?participant=extreme&services=slow", how its switches stand. */
export function readSwitches<Switches extends SwitchTable>(
  switches: Switches,
  search: string,
): Chosen<Switches> {
  const query = new URLSearchParams(search);
  const chosen = Object.entries(switches).map(([name, { options }]) => {
    const option = query.get(name) ?? '';
    // A missing or unknown option falls back to the first: "?services=slow&line=old" gives slow
    // services and the current line. hasOwn also refuses inherited names such as "toString". Keys
    // that look like whole numbers are listed in ascending order wherever they are written, so a
    // text size of '80' would become the default in place of '100'.
    return [name, Object.hasOwn(options, option) ? option : Object.keys(options)[0]];
  });
  // fromEntries forgets which names went in; the cast restores them, and holds because each switch
  // has yielded one of its own options.
  return Object.fromEntries(chosen) as Chosen<Switches>;
}

export const readSituation = (search: string): Situation => readSwitches(SWITCHES, search);
