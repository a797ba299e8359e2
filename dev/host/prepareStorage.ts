import type { Situation } from './situation.ts';

/** What the phone app puts into the web view's storage before it loads a page. */
export function prepareStorage({ userType, participant }: Pick<Situation, 'userType' | 'participant'>): void {
  // Requests go through the phone; a page that is opened by itself later asks this server.
  localStorage.setItem('proxy', 'true');
  localStorage.setItem('baseurl', location.origin);
  localStorage.setItem('assetsBaseurl', location.origin);
  localStorage.setItem('userType', userType);
  sessionStorage.setItem('access_token', 'stand-in-access');
  sessionStorage.setItem('token_type', 'Bearer');
  sessionStorage.setItem('refresh_token', 'stand-in-refresh');
  sessionStorage.setItem('baseUrl', location.origin);
  const library = participant === 'extreme' ? 1000 : 'sample';
  sessionStorage.setItem('qiro.kc.aembaseurl', `${location.origin}/education-content/${library}`);
}
