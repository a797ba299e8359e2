export { reply, type StandInPhone, sayAsPhone, standIn } from './standIn.ts';
export { textsOf } from './textsOf.ts';
