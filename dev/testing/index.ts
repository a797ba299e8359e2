export { isInReach } from './isInReach.ts';
export { listen } from './listen.ts';
export { moveTo } from './moveTo.ts';
export { reply, replyWith, type StandInPhone, sayAsPhone, standIn } from './standIn.ts';
export { textsOf } from './textsOf.ts';
