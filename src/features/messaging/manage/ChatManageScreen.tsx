import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { ChatScreenRoute } from '@/routes/messaging';
import { getErrorMessage } from '@/http/getErrorMessage';
import { Banner } from '@/ui/display/Banner';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { Spinner } from '@/ui/display/Spinner';
import { TextField } from '@/ui/form/TextField';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { Screen } from '@/ui/Screen';
import { TSLSelector } from '@/ui/selection/TSLSelector';
import type { TSLSelection } from '@/ui/selection/tslEntities';
import { TextLink } from '@/ui/TextLink';
import { useCloseScreen } from '@/ui/useCloseScreen';
import type { ChatScreenProps } from '../ChatNavigation';
import { chatService } from '../chatService';
import { recipientsOf } from '../recipientsOf';
import { useRoomReach } from './useRoomReach';
import { useSaveRoom } from './useSaveRoom';

/** Makes a room, or changes the name and the people of one. */
export function ChatManageScreen({ route, navigation }: ChatScreenProps<ChatScreenRoute.Manage>) {
  const { t } = useTranslation();
  const close = useCloseScreen();
  const room = route.params?.room;
  const [name, setName] = useState(room?.customName ?? '');
  const [selection, setSelection] = useState<TSLSelection>({
    selectedMemberIds: room?.memberIds ?? [],
    selectedTeamIds: room?.teamIds ?? [],
    selectedSkillIds: room?.skillIds ?? [],
    selectedLocationIds: room?.locationIds ?? [],
  });
  const { data: filters, ...filtersRead } = useRead({
    ...chatService.getChatFilters.query(),
  });
  const body = { customName: name, ...recipientsOf(selection) };
  const reach = useRoomReach(body);
  const { run: save, isRunning } = useSaveRoom(room, ({ _id: roomId }) => {
    if (room) close();
    else navigation.replace(ChatScreenRoute.Room, { roomId });
  });

  const isForGroups = [body.teamIds, body.skillIds, body.locationIds].some((ids) => ids.length);
  const hasNoTeams = filters?.teams.length === 0;
  return (
    <Screen>
      <NavigationOptions
        navigationOptions={{
          title: t(room ? 'chat:edit.title' : 'chat:create.title'),
        }}
      />
      <HeaderCheck
        label={t(room ? 'shared:actions.save' : 'shared:actions.create')}
        loading={isRunning}
        onPress={() => void save(body)}
      />
      {isForGroups && <Reach reach={reach} chosen={body.memberIds.length} />}
      <View style={styles.name}>
        <TextField textAffix={t('chat:editRoomPlaceholder')} value={name} onTextChange={setName} />
      </View>
      {filters ? (
        <TSLSelector
          initialValues={selection}
          onChangeSelection={setSelection}
          members={filters.members}
          teams={filters.teams}
          skills={filters.skills}
          locations={filters.locations}
          hideTeams={hasNoTeams}
          hideSkills={hasNoTeams}
          hideLocations={hasNoTeams}
        />
      ) : (
        <NotLoaded {...filtersRead} />
      )}
      {isRunning && <LoadingOverlay />}
    </Screen>
  );
}

interface ReachProps {
  reach: ReturnType<typeof useRoomReach>;
  /** How many members are chosen by name. */
  chosen: number;
}

function Reach({ reach: { data, error, refresh }, chosen }: ReachProps) {
  const { t } = useTranslation();
  if (data) {
    const { total: count } = data;
    return count + chosen > 0 && <Banner>{t('chat:membersCount', { count })}</Banner>;
  }
  if (!error)
    return (
      <Banner>
        <Spinner size={16} />
      </Banner>
    );
  return (
    <Banner severity="warning">
      {getErrorMessage(error)}{' '}
      <TextLink onPress={() => void refresh()}>{t('shared:actions.refresh')}</TextLink>
    </Banner>
  );
}

const styles = StyleSheet.create({ name: { padding: 12 } });
