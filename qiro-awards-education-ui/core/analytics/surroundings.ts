import { buildSetting, readStorage } from '@zek/responsive-common-ui/host';

/** Whether content comes from the production services. */
export function environment(): 'Prod' | 'Test' {
  const domain = buildSetting('PRODUCTION_DOMAIN');
  return domain && readStorage('qiro.kc.aembaseurl', 'session')?.includes(domain) ? 'Prod' : 'Test';
}

/** Now, in UTC and as the clock on the wall shows it. */
export function times() {
  const now = new Date();
  const onTheWall = new Date(now.getTime() - now.getTimezoneOffset() * 60_000);
  return { dateTimeUTC: now.toISOString(), dateTimeLocal: onTheWall.toISOString().slice(0, -1) };
}

/** "Mobile|Portrait" */
export function deviceAndOrientation(): string {
  const { userAgent } = navigator;
  const device = /mobile/i.test(userAgent)
    ? 'Mobile'
    : /ipad|android|touch/i.test(userAgent)
      ? 'Tablet'
      : 'Desktop';
  return `${device}|${window.innerHeight > window.innerWidth ? 'Portrait' : 'Landscape'}`;
}

/** What the participant has agreed to, from a cookie that must be there exactly once. */
export function cookieSettings(cookies = document.cookie): string {
  const [, value, another] = `; ${cookies}`.split('; kol_cookie_settings_1.1=');
  return another === undefined ? (value?.split(';')[0] ?? '') : '';
}
