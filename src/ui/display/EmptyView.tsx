import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { theme } from '../theme';
import { EmptyBase } from './EmptyBase';

const { colors } = theme;

interface Props {
  icon?: ReactNode;
  text: string;
  subText?: string;
  /** What can be done about it. */
  actionComponent?: ReactNode;
}

/** In place of rows when there are none. */
export const EmptyView = ({ icon, text, subText, actionComponent }: Props) => (
  <EmptyBase
    picture={
      icon ? (
        <View style={styles.circle}>{icon}</View>
      ) : (
        <Icon name="material-community/help-circle-outline" size={85} color={colors.grey[400]} />
      )
    }
  >
    <Text size={25} weight="medium" color={colors.grey[700]} style={styles.text}>
      {text}
    </Text>
    {!!subText && (
      <Text color={colors.grey[700]} style={styles.text}>
        {subText}
      </Text>
    )}
    {actionComponent}
  </EmptyBase>
);

const styles = StyleSheet.create({
  circle: {
    width: 120,
    height: 120,
    borderRadius: 60,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.grey[100],
  },
  text: { textAlign: 'center' },
});
