import { type ClockingAdjustParams, ClockingAdjustRoute } from '@/routes/clocking';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import { ClockingAdjustScreen } from './adjust/ClockingAdjustScreen';

export default createModalNavigator<ClockingAdjustParams, ClockingAdjustRoute.Adjust>(
  ClockingAdjustRoute.Adjust,
  ClockingAdjustScreen,
  'clocking:adjustClocking.title',
);
