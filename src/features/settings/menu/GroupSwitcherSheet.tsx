import type { Group } from '@/model/organisation/Group';
import { sortByText } from '@/model/collections/sortByText';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { useUserSessionData } from '@/session/useUserSessionData';
import { useTranslation } from '@/i18n/useTranslation';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { GroupAvatar } from '@/ui/group/GroupAvatar';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { OptionList } from '@/ui/selection/OptionList';

interface Props {
  visible: boolean;
  onChoose: (group: Group) => void;
  onDismiss: () => void;
}

/** The person's companies, one of which opens with a press. */
export function GroupSwitcherSheet({ visible, onChoose, onDismiss }: Props) {
  const { t, i18n } = useTranslation();
  const { data, ...read } = useUserSessionData();
  const current = useCurrentGroup();
  const nameOf = (group: Group) => group.getLocalizedName(i18n.language);
  const choose = (group: Group) => {
    onChoose(group);
    onDismiss();
  };
  return (
    <BottomSheet visible={visible} title={t('settings:selectGroup')} onDismiss={onDismiss} hasList>
      {data ? (
        <OptionList
          kind="radio"
          options={sortByText(data.groups ?? [], nameOf, i18n.language)}
          label={nameOf}
          picture={(group) => <GroupAvatar group={group} size={40} />}
          isMarked={({ _id }) => _id === current?._id}
          searchable
          onPress={choose}
        />
      ) : (
        <NotLoaded {...read} />
      )}
    </BottomSheet>
  );
}
