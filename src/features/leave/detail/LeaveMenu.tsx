import { useTranslation } from '@/i18n/useTranslation';
import type { LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import { type LeaveRequestParams, LeaveRequestRoute } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { useDialogsContext } from '@/http/DialogsContext';
import { HeaderMenu } from '@/ui/header/HeaderMenu';
import type { ActionSheetOption } from '@/ui/overlay/useActionSheet';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { useDeleteLeave } from './useDecideLeave';

interface Props extends Pick<
  ScreenProps<LeaveRequestParams, LeaveRequestRoute.Detail>,
  'navigation'
> {
  leaveRequest: LeaveRequest;
  rights: { canEdit: boolean; canDelete: boolean };
}

/** Changes a request or takes it back, from the header of its screen. */
export function LeaveMenu({ leaveRequest, rights, navigation }: Props) {
  const { t } = useTranslation();
  const { confirm } = useDialogsContext();
  const { run, isRunning } = useDeleteLeave(leaveRequest, useCloseScreen());
  const edit: ActionSheetOption = {
    text: t('leaveRequests:detail.edit'),
    handler: () =>
      navigation.navigate(LeaveRequestRoute.Edit, { leaveRequestId: leaveRequest._id }),
  };
  const remove: ActionSheetOption = {
    text: t('leaveRequests:detail.delete'),
    deleteOption: true,
    handler: () =>
      confirm(() => void run(), {
        title: t('actionsheet.confirm'),
        message: t('leaveRequests:detail.delete'),
        okLabel: t('shared:actions.confirm'),
        variant: 'error',
      }),
  };
  return (
    <HeaderMenu
      loading={isRunning}
      options={[...(rights.canEdit ? [edit] : []), ...(rights.canDelete ? [remove] : [])]}
    />
  );
}
