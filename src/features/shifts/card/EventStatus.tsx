import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { makeLegible, numberToHexColor } from '@/model/organisation/colors';
import { EventText } from '@/model/scheduling/event/EventText';
import type { EventUiProperties } from '@/model/scheduling/event/EventUiProperties';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { EventTexts } from '../texts/EventTexts';

const { black, highlight } = theme.colors;

const colorOf = (color: number | null | undefined, ground: string) =>
  color == null ? black : makeLegible(numberToHexColor(color), ground);

const isSettled = (text: EventText | undefined) =>
  text === EventText.PAID_DURATION || text === EventText.ABSENT_VALIDATED;

interface Props {
  uiProperties: EventUiProperties;
  texts: EventTexts;
  /** The colour that it stands on. */
  ground: string;
}

/** In which state the shift is, and below it that of its publication on the job portal. */
export const EventStatus = ({ uiProperties, texts, ground }: Props) => (
  <StatusLine
    icon={isSettled(uiProperties.text) ? 'material/check-circle' : undefined}
    iconColor={highlight.good}
  >
    {!!texts.status && (
      <Text size={13} weight="semiBold" color={colorOf(uiProperties.textColor, ground)}>
        {texts.status}
      </Text>
    )}
    {!!texts.marketStatus && (
      <Text size={13} weight="semiBold" color={colorOf(uiProperties.marketTextColor, ground)}>
        {texts.marketStatus}
      </Text>
    )}
  </StatusLine>
);

interface LineProps {
  icon?: string;
  iconColor: string;
  children: ReactNode;
}

export const StatusLine = ({ icon, iconColor, children }: LineProps) => (
  <View style={styles.line}>
    {icon && <Icon inText name={icon} size={12} color={iconColor} />}
    <View style={styles.texts}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  texts: { flexShrink: 1 },
});
