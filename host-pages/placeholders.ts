/** What the phone app replaces in the text of each page, by the name under which the page reads the value. */
export const placeholders = {
  yt_sigfig_iframe: {
    cookie: '<cookie-value>',
    'frame-address': '{sigfigGuidanceHtmlString}',
    'partner-origin': '{sendMessageTargetOrigin}',
    'logout-address': '{sigfigLogoutString}',
  },
  fastlink: {
    cookie: '<cookie-value>',
    'frame-address': '<fastlinkUrl>',
    'partner-origin': '<yodleeRelayStateURL>',
  },
  pfm: {
    cookie: 'cookie-value',
    'frame-address': 'pfmServiceBaseString',
    tab: '<tab-id>',
    'native-handler': '<webview-handler>',
  },
} as const;

export type HostPage = keyof typeof placeholders;

export type ValueName = { [Page in HostPage]: keyof (typeof placeholders)[Page] }[HostPage];
