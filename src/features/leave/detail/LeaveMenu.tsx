import { useTranslation } from '@/i18n/useTranslation';
import { type LeaveRequestParams, LeaveRequestRoute } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { useDialogsContext } from '@/session/DialogsContext';
import { LoadingIconButton } from '@/ui/header/LoadingIconButton';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { useActionSheet } from '@/ui/overlay/useActionSheet';
import { theme } from '@/ui/theme';
import { useDeleteLeave } from './useDecideLeave';

interface Props extends Pick<
  ScreenProps<LeaveRequestParams, LeaveRequestRoute.Detail>,
  'navigation'
> {
  leaveRequestId: string;
  rights: { canEdit: boolean; canDelete: boolean };
}

/** Changes a request or takes it back, from the header of its screen. */
export function LeaveMenu({ leaveRequestId, rights, navigation }: Props) {
  const { t } = useTranslation();
  const { confirm } = useDialogsContext();
  const { showActionSheet } = useActionSheet();
  const { run, isRunning } = useDeleteLeave(leaveRequestId, navigation.goBack);
  const showMenu = () =>
    showActionSheet({
      options: [
        { text: t('actionsheet.cancel'), cancelOption: true },
        ...(rights.canEdit
          ? [
              {
                text: t('leaveRequests:detail.edit'),
                handler: () => navigation.navigate(LeaveRequestRoute.Edit, { leaveRequestId }),
              },
            ]
          : []),
        ...(rights.canDelete
          ? [
              {
                text: t('leaveRequests:detail.delete'),
                deleteOption: true,
                handler: () =>
                  confirm(() => void run(), {
                    title: t('actionsheet.confirm'),
                    message: t('leaveRequests:detail.delete'),
                    okLabel: t('shared:actions.confirm'),
                    variant: 'error',
                  }),
              },
            ]
          : []),
      ],
    });
  return (
    <NavigationOptions
      navigationOptions={{
        headerRight: () =>
          (rights.canEdit || rights.canDelete) && (
            <LoadingIconButton
              icon="material-community/dots-vertical"
              label={t('shared:actions.actions')}
              color={theme.colors.white}
              loading={isRunning}
              onPress={showMenu}
            />
          ),
      }}
    />
  );
}
