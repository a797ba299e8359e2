import type { Situation } from './situation.ts';

/** What the phone app puts into the web view's storage before it loads a page. */
export function prepareStorage({ identityCheck }: Pick<Situation, 'identityCheck'>): void {
  // Requests go through the phone; a page that is opened by itself later asks this server.
  localStorage.setItem('proxy', 'true');
  localStorage.setItem('baseurl', location.origin);
  localStorage.setItem('assetsBaseurl', location.origin);
  localStorage.setItem('userType', identityCheck === 'none' ? '' : identityCheck);
  sessionStorage.setItem('access_token', 'stand-in-access');
  sessionStorage.setItem('token_type', 'Bearer');
  sessionStorage.setItem('refresh_token', 'stand-in-refresh');
  sessionStorage.setItem('baseUrl', location.origin);
}
