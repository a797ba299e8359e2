/*
 * Sends the storms to the screens of the earlier release line, once the phones are prepared.
 */
import { preparePhones } from '../openPhone.ts';
import { sendStorms } from './sendStorms.ts';

preparePhones();

sendStorms('earlier');
