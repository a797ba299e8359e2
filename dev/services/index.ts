export type { Participant } from './participant.ts';
export { type ParticipantName, participants } from './participants/index.ts';
export { shortPath, toServiceRequest } from './requests.ts';
export {
  createServices,
  isServicePath,
  type ServiceReply,
  type ServiceRequest,
  type Services,
} from './services.ts';
