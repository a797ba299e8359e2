import type { HostPage } from '../../host-pages/placeholders.ts';

/** What the phone app writes into each host page in a session with the partner at `partnerOrigin`. */
export function sessionValues(partnerOrigin: string) {
  return {
    yt_sigfig_iframe: {
      '<cookie-value>': 'guidance=sample; path=/',
      '{sigfigGuidanceHtmlString}': 'relay.html',
      '{sendMessageTargetOrigin}': partnerOrigin,
      '{sigfigLogoutString}': `${partnerOrigin}/logout`,
    },
    fastlink: {
      '<cookie-value>': 'aggregation=sample; path=/',
      '<fastlinkUrl>': `${partnerOrigin}/widget`,
      '<yodleeRelayStateURL>': partnerOrigin,
    },
    pfm: {
      'cookie-value': 'finance=sample; path=/',
      pfmServiceBaseString: `${partnerOrigin}/service`,
      '<tab-id>': 'budget',
      '<webview-handler>': 'FinanceWebViewHandler',
    },
  } satisfies Record<HostPage, Record<string, string>>;
}

/** The document that starts a guidance session. It shares the host page's origin. */
export function relayDocument(partnerOrigin: string): string {
  return `<!doctype html>
<form name="SigFigRelayForm" method="post" action="${partnerOrigin}/guidance">
  <input type="hidden" name="token" value="sample">
  <input type="submit" name="submit" value="Continue">
</form>`;
}
