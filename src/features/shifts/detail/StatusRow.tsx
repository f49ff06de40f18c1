import { makeLegible, numberToHexColor } from '@/model/organisation/colors';
import { EventText } from '@/model/scheduling/event/EventText';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { EventActionButtons } from '../card/EventActionButtons';
import type { EventActionItem } from '../card/arrangeActions';
import { useEventDisplayTexts } from '../texts/useEventDisplayTexts';
import { InfoRow } from './InfoRow';

interface Props {
  event: ScheduleEventWithRelations;
  actions: readonly EventActionItem[];
  hasPermissionToEdit: boolean;
}

/** In which state the shift is, and what can be decided about that. */
export function StatusRow({ event, actions, hasPermissionToEdit }: Props) {
  const texts = useEventDisplayTexts(event);
  const { marketTextColor, text, textColor } = event.uiProperties ?? {};
  const isWorked = text === EventText.PAID_DURATION || text === EventText.ABSENT_VALIDATED;
  const hasText = !!texts.status && !isWorked;
  if (!hasText && !texts.marketStatus && (isWorked || !actions.length)) return null;
  return (
    <InfoRow leftIcon="custom/notification" iconAlign={actions.length ? 'flex-start' : 'center'}>
      {hasText && <State color={textColor}>{texts.status}</State>}
      {texts.marketStatus && <State color={marketTextColor}>{texts.marketStatus}</State>}
      {actions.length > 0 && (
        <EventActionButtons
          event={event}
          actions={actions}
          hasPermissionToEdit={hasPermissionToEdit}
          style={{ marginTop: 10 }}
        />
      )}
    </InfoRow>
  );
}

const { grey, white } = theme.colors;

const State = ({ color, children }: { color?: number; children?: string }) => (
  <Text weight="medium" color={color ? makeLegible(numberToHexColor(color), white) : grey[800]}>
    {children}
  </Text>
);
