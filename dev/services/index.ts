export type { Participant } from './participant.ts';
export { type ParticipantName, participants } from './participants/index.ts';
export { createServices, type ServiceReply, type ServiceRequest, type Services } from './services.ts';
