/** The details of a page view. */
export interface PageDetails {
  businessDivision: string;
  channel: string;
  pageCountry: string;
  pageURL: string;
  timeStamp: string;
  pageLanguage: string;
  pageName: string;
  referringURL: string;
}

/** The clock's time as HTTP headers write it: "Tue, 05 Mar 2024 14:30:00 GMT". */
export function getDate(clock: { now(): number } = Date): string {
  return new Date(clock.now()).toUTCString();
}

/** The details of a view of the page that has the given route. */
export function pagesMapper(path: string): PageDetails {
  return {
    businessDivision: 'ozm',
    channel: '',
    pageCountry: 'us',
    pageURL: path,
    timeStamp: getDate(),
    pageLanguage: 'en',
    pageName: '',
    referringURL: window.location.href,
  };
}
