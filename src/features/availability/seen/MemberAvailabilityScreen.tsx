import { useTranslation } from '@/i18n/useTranslation';
import { type AvailabilityModalRoute, type AvailabilityParams } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { RefreshScrollView } from '@/ui/list/RefreshScrollView';
import { Screen } from '@/ui/Screen';
import { useCurrentAvailability } from '../useCurrentAvailability';
import { WeeksList } from '../weeks/WeeksList';

/** When a member can work, and what changes soon. */
export function MemberAvailabilityScreen({
  route: { params },
}: ScreenProps<AvailabilityParams, AvailabilityModalRoute.List>) {
  const { t } = useTranslation();
  const { currentAvailability, read } = useCurrentAvailability(params.forMemberId ?? '');
  return (
    <Screen>
      <NavigationOptions navigationOptions={{ title: t('availability:list.title') }} />
      {currentAvailability === undefined ? (
        <NotLoaded {...read} />
      ) : (
        <RefreshScrollView onRefresh={read.refresh}>
          <WeeksList weeks={currentAvailability?.weeks ?? []} />
        </RefreshScrollView>
      )}
    </Screen>
  );
}
