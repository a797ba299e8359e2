export { textsOf } from '@zek/dev/testing';
