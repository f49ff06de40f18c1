/*
 * Wraps the details of one candidate in a modal navigator of its own, with a translated title and
 * white passed last.
 */
import { type CandidateParams, CandidateScreenRoute } from '@/routes/staffing';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import { CandidateDetailScreen } from './detail/CandidateDetailScreen';

export default createModalNavigator<CandidateParams, CandidateScreenRoute.CANDIDATE>(
  CandidateScreenRoute.CANDIDATE,
  CandidateDetailScreen,
  'event:candidateDetail.title',
  'white',
);
