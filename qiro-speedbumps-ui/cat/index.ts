import { fetchCatIdentifierAvailable } from './requests/catQueries.ts';
import { USER_TYPE } from './userType.ts';

export { CatReporting, type CatReportingProps } from './CatReporting.tsx';

/** Asked by an embedding micro-frontend before it shows `CatReporting`. */
export const catQueries = { fetchCatIdentifierAvailable };

export const constants = { USER_TYPE };
