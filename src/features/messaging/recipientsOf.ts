import type { ChatRecipients } from '@/model/scheduling/chat/endpoints';
import type { TSLSelection } from '@/ui/selection/tslEntities';

/** Those who are chosen, as the service is told. */
export const recipientsOf = ({
  selectedMemberIds: memberIds = [],
  selectedTeamIds: teamIds = [],
  selectedSkillIds: skillIds = [],
  selectedLocationIds: locationIds = [],
}: Partial<TSLSelection> = {}): ChatRecipients => ({ memberIds, teamIds, skillIds, locationIds });
