import { readStorage } from './storage.ts';

/** The path with which the addresses of a REST service begin, in the version that the phone app asks for. */
export const servicePrefix = (service: string) => `/QIROVA/${service}/${readStorage('apiVersion') || 'v1'}`;
