import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Shield } from '../overlay/Shield';
import { theme } from '../theme';
import { LoadingIconButton } from './LoadingIconButton';
import { NavigationOptions } from './NavigationOptions';

type Props = Pick<
  ComponentProps<typeof LoadingIconButton>,
  'label' | 'loading' | 'disabled' | 'onPress'
> & {
  /** Another button before it. */
  before?: ReactNode;
};

/** The check in the bar above the screen that it stands in: it saves, sends or confirms what is there. */
export const HeaderCheck = ({ before, ...button }: Props) => (
  <NavigationOptions
    navigationOptions={{
      headerRight: () => (
        <View style={styles.buttons}>
          {before}
          <LoadingIconButton
            {...button}
            icon="material-community/check"
            color={theme.colors.white}
          />
          <ShieldInFront />
        </View>
      ),
    }}
  />
);

/** The check of a screen that has just closed was in the same place: pressed twice, it would send this one. */
const ShieldInFront = () => useIsFocused() && <Shield />;

const styles = StyleSheet.create({ buttons: { flexDirection: 'row' } });
