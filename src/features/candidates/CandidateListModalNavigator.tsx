/*
 * Wraps the list of candidates in a modal navigator whose only route given here is the list, under
 * a translated title.
 */
import { type CandidateListParams, CandidateListScreenRoute } from '@/routes/staffing';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import { CandidateListScreen } from './list/CandidateListScreen';

export default createModalNavigator<CandidateListParams, CandidateListScreenRoute.List>(
  CandidateListScreenRoute.List,
  CandidateListScreen,
  'event:candidateList.title',
);
