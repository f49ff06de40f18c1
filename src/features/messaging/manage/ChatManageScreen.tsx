import { StyleSheet, View } from 'react-native';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { ChatScreenRoute } from '@/routes/messaging';
import { getErrorMessage } from '@/http/getErrorMessage';
import { Banner } from '@/ui/display/Banner';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { Spinner } from '@/ui/display/Spinner';
import { FormField } from '@/ui/form/FormField';
import { StayingOpen } from '@/ui/form/StayingOpen';
import { TextField } from '@/ui/form/TextField';
import { useForm, useSelected } from '@/ui/form/useForm';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { Screen } from '@/ui/Screen';
import { TSLSelector } from '@/ui/selection/TSLSelector';
import { TextLink } from '@/ui/TextLink';
import { useCloseSaved } from '@/ui/useCloseSaved';
import type { ChatScreenProps } from '../ChatNavigation';
import { chatService } from '../chatService';
import { recipientsOf } from '../recipientsOf';
import { useRoomReach } from './useRoomReach';
import { readRoom, useSaveRoom } from './useSaveRoom';

/** Makes a room, or changes the name and the people of one. */
export function ChatManageScreen({ route, navigation }: ChatScreenProps<ChatScreenRoute.Manage>) {
  const { t } = useTranslation();
  const room = route.params?.room;
  const { data: filters, ...filtersRead } = useRead({
    ...chatService.getChatFilters.query(),
  });
  const { run, isRunning } = useSaveRoom(room, {
    onCreated: (roomId) => navigation.replace(ChatScreenRoute.Room, { roomId }),
    onChanged: useCloseSaved(),
  });
  const form = useForm({
    initialValues: readRoom(room),
    // A name of blanks would stand in place of who takes part.
    onSubmit: ({ customName, ...recipients }, seen) =>
      run({ customName: customName.trim() && customName, ...recipients }, seen),
  });
  const body = useSelected(form, ({ values }) => values);
  const reach = useRoomReach(body);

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
        onPress={form.submitForm}
      />
      {isForGroups && <Reach reach={reach} chosen={body.memberIds.length} />}
      <View style={styles.name}>
        <FormField form={form} name="customName">
          <TextField textAffix={t('chat:editRoomPlaceholder')} />
        </FormField>
      </View>
      {filters ? (
        <TSLSelector
          selection={{
            selectedMemberIds: body.memberIds,
            selectedTeamIds: body.teamIds,
            selectedSkillIds: body.skillIds,
            selectedLocationIds: body.locationIds,
          }}
          onChangeSelection={(selection) => form.setFieldValues(recipientsOf(selection))}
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
      {isRunning && <StayingOpen />}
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
