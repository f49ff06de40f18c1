import { operation } from '@/http/service';
import { invitationEndpoints, swapEndpoints } from './endpoints';

/** Answering what a shift asks of people, and what the service has against it. */
export const eventAnswerApi = {
  updateAnswer: operation(invitationEndpoints.answer),
  answerSwap: operation(swapEndpoints.answer),
  getAffinities: operation(invitationEndpoints.getAffinities),
  getAffinity: operation(invitationEndpoints.getAffinity),
};
