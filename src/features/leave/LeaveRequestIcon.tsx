import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import {
  type LeaveRequestType,
  LeaveRequestTypeIcon,
} from '@/model/scheduling/leave/LeaveRequestType';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';

const { error, highlight, secondary, warning } = theme.colors;

const icons: Record<LeaveRequestTypeIcon, string> = {
  [LeaveRequestTypeIcon.MONEY]: 'material/money-off',
  [LeaveRequestTypeIcon.HOSPITAL]: 'material-community/hospital-box',
  [LeaveRequestTypeIcon.WORK]: 'material-community/briefcase-off',
  [LeaveRequestTypeIcon.COVID]: 'material-community/virus-outline',
  [LeaveRequestTypeIcon.EMERGENCY]: 'material-community/medical-bag',
  [LeaveRequestTypeIcon.INJURY]: 'material-community/account-injury-outline',
  [LeaveRequestTypeIcon.VOLUNTEERING]: 'material-community/hand-heart',
  [LeaveRequestTypeIcon.CONSTRUCTION]: 'material-community/hammer-screwdriver',
};

/** What became of a request, where many stand beside each other. */
export const leaveColors: Record<LeaveRequestApprobation, string> = {
  [LeaveRequestApprobation.DECLINED]: highlight.high,
  [LeaveRequestApprobation.PENDING]: highlight.medium,
  [LeaveRequestApprobation.APPROVED]: secondary[400],
};

/** The ground below what stands in these colours. */
export const leaveGrounds: Record<LeaveRequestApprobation, string> = {
  [LeaveRequestApprobation.DECLINED]: error[50],
  [LeaveRequestApprobation.PENDING]: warning[50],
  [LeaveRequestApprobation.APPROVED]: secondary[50],
};

interface Props {
  size: number;
  type?: LeaveRequestType;
  approbation?: LeaveRequestApprobation;
  /** Where nothing is to be decided. */
  iconColor?: string;
}

/** Tells the kind of leave, and by its colour what became of the request. */
export const LeaveRequestIcon = ({ size, type, approbation, iconColor }: Props) => (
  <Icon
    // A newer service may know more kinds than this app.
    name={(type?.icon && icons[type.icon]) ?? 'material/beach-access'}
    size={size}
    color={(approbation && leaveColors[approbation]) ?? iconColor}
  />
);
