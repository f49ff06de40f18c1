/*
 * Lays out the four tabs of a candidate's file, in the order of the array given to TabPages. A
 * small builder turns a tab's name and its component into a page with a translated title, and each
 * component gets the same candidate.
 */
import type { ComponentType } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import { TabPages } from '@/ui/layout/TabPages';
import { CandidateApplicationsList } from '../applications/CandidateApplicationsList';
import { CandidateActivityTab } from '../kept/CandidateActivityTab';
import { CandidateManagerFiles } from '../kept/CandidateManagerFiles';
import { CandidateManagerNotes } from '../kept/CandidateManagerNotes';

/**
 * The values are also the last part of translation keys: FILES gives
 * event:candidateDetail.tabs.FILES. Changing a value therefore needs new texts as well.
 */
enum CandidateDetailTab {
  LIST = 'LIST',
  FILES = 'FILES',
  NOTES = 'NOTES',
  ACTIVITY = 'ACTIVITY',
}

interface Props {
  candidate: CandidateDetail;
}

/** What the candidate has sent, and what managers keep about them. */
export function CandidateDetailTabs({ candidate }: Props) {
  const { t } = useTranslation();
  const page = (name: CandidateDetailTab, Content: ComponentType<Props>) => ({
    name,
    title: t(`event:candidateDetail.tabs.${name}`),
    content: <Content candidate={candidate} />,
  });
  return (
    <TabPages
      tabs={[
        page(CandidateDetailTab.LIST, CandidateApplicationsList),
        page(CandidateDetailTab.FILES, CandidateManagerFiles),
        page(CandidateDetailTab.NOTES, CandidateManagerNotes),
        page(CandidateDetailTab.ACTIVITY, CandidateActivityTab),
      ]}
    />
  );
}
