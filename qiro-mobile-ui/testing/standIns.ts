export { reply, type StandInPhone as StandIns, sayAsPhone, standIn } from '@zek/dev/testing';
