import { useTranslation } from '@/i18n/useTranslation';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import { TabPages } from '@/ui/selection/TabPages';
import { CandidateApplicationsList } from '../applications/CandidateApplicationsList';
import { CandidateActivityTab } from '../kept/CandidateActivityTab';
import { CandidateManagerFiles } from '../kept/CandidateManagerFiles';
import { CandidateManagerNotes } from '../kept/CandidateManagerNotes';

/** What the candidate has sent, and what managers keep about them. */
export function CandidateDetailTabs({ candidate }: { candidate: CandidateDetail }) {
  const { t } = useTranslation();
  return (
    <TabPages
      tabs={[
        {
          name: 'LIST',
          title: t('event:candidateDetail.tabs.LIST'),
          content: <CandidateApplicationsList candidate={candidate} />,
        },
        {
          name: 'FILES',
          title: t('event:candidateDetail.tabs.FILES'),
          content: <CandidateManagerFiles candidate={candidate} />,
        },
        {
          name: 'NOTES',
          title: t('event:candidateDetail.tabs.NOTES'),
          content: <CandidateManagerNotes candidate={candidate} />,
        },
        {
          name: 'ACTIVITY',
          title: t('event:candidateDetail.tabs.ACTIVITY'),
          content: <CandidateActivityTab candidate={candidate} />,
        },
      ]}
    />
  );
}
