import { type ComponentProps, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { LeaveRequestType } from '@/model/scheduling/leave/LeaveRequestType';
import type { LeaveRequestWithRelations } from '@/model/scheduling/leave/LeaveRequestWithRelations';
import { Button } from '@/ui/Button';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import type { LeaveRequestFormValues } from './LeaveRequestFormValues';
import type { useLeaveLists } from './useLeaveLists';

type Place = Pick<LeaveRequestFormValues, 'teamId' | 'skillId' | 'locationId'>;

interface Props {
  places: ReturnType<typeof useLeaveLists>['places'];
  /** Where these come from. */
  read: ComponentProps<typeof ChoiceTile>['read'];
  /** The request that is changed: it names its own places whatever else is known. */
  stored?: Pick<LeaveRequestWithRelations, 'team' | 'skill' | 'location'>;
  chosen: Place;
  type?: LeaveRequestType;
  onChoose: (choice: Place) => void;
}

/** For which team, position and location the leave counts; most requests need none. */
export function LeaveRequestTslSection({ places, read, stored, chosen, type, onChoose }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { teamId, skillId, locationId } = chosen;
  const [isOpen, setIsOpen] = useState(!!type?.forceTSL || (!!teamId && !!skillId && !!locationId));
  const [formerTypeId, setFormerTypeId] = useState(type?._id);
  if (type?._id !== formerTypeId) {
    setFormerTypeId(type?._id);
    // This kind of leave wants to know.
    if (type?.forceTSL) setIsOpen(true);
  }
  return (
    <>
      <Button
        variant="text"
        color={isOpen ? 'neutral' : 'primary'}
        fullWidth={false}
        icon={isOpen ? 'material-community/chevron-up' : 'material-community/chevron-down'}
        onPress={() => setIsOpen(!isOpen)}
      >
        {t(isOpen ? 'showLess' : 'showMore')}
      </Button>
      {isOpen && (
        <>
          <PlaceTile
            title={t('tsl.team')}
            options={places.teams}
            stored={stored?.team}
            read={read}
            describe={nameOf}
            chosenId={teamId}
            onChoose={(id) => onChoose({ teamId: id })}
          />
          <PlaceTile
            title={t('tsl.skill')}
            options={places.skills}
            stored={stored?.skill}
            read={read}
            describe={nameOf}
            chosenId={skillId}
            onChoose={(id) => onChoose({ skillId: id })}
          />
          <PlaceTile
            title={t('tsl.location')}
            options={places.locations}
            stored={stored?.location}
            read={read}
            describe={(location) => location.getName()}
            chosenId={locationId}
            onChoose={(id) => onChoose({ locationId: id })}
          />
        </>
      )}
    </>
  );
}

interface TileProps<Option> extends Pick<Props, 'read'> {
  title: string;
  options: readonly Option[];
  stored: Option | undefined;
  describe: (option: Option) => string;
  chosenId: string | undefined;
  onChoose: (id: string) => void;
}

function PlaceTile<Option extends { _id: string }>({
  chosenId,
  stored,
  onChoose,
  ...tile
}: TileProps<Option>) {
  const chosen = [...tile.options, stored].find((option) => option?._id === chosenId);
  return (
    <ChoiceTile
      {...tile}
      hasArrow
      label={chosen ? tile.describe(chosen) : chosenId && '…'}
      isMarked={({ _id }) => _id === chosenId}
      searchable
      onChoose={({ _id }) => onChoose(_id)}
    />
  );
}
